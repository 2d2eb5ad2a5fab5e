/** Makes the server's questions answerable and reports each answer. One script for all skills. */
import type { PageArgs } from '../../scripts';
import {
  scriptTypeView11,
  scriptTypeView13,
  scriptTypeView14,
  scriptTypeView60,
} from '../lib/choices';
import { scriptTypeView12, scriptTypeView15 } from '../lib/gaps';
import { startPage } from '../lib/start';
import { skill } from '../lib/step';

declare const args: PageArgs;

startPage(args.steps, {
  11: scriptTypeView11,
  12: scriptTypeView12,
  13: scriptTypeView13,
  14: scriptTypeView14,
  15: scriptTypeView15,
  60: skill === 'listening' ? scriptTypeView60 : undefined,
});
