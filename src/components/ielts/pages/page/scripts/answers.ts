/** Makes the server's questions answerable and reports each answer. One script for all skills. */
import type { PageArgs } from '../../scripts';
import { StepKind } from '../../stepKinds';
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
  [StepKind.Choice]: scriptTypeView11,
  [StepKind.DropDowns]: scriptTypeView12,
  [StepKind.Several]: scriptTypeView13,
  [StepKind.Table]: scriptTypeView14,
  [StepKind.Gaps]: scriptTypeView15,
  [StepKind.ChoiceLists]: skill === 'listening' ? scriptTypeView60 : undefined,
});
