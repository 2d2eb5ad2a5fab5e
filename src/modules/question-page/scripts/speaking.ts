/*
 * Gives AIEnglish questions the speaking script, with its four pictures passed in as settings.
 * Other types, or a missing one, get `nothing`.
 */
import { TypeAnswer } from '@/shared/constants/playerEnums';
import { type Html, nothing, script } from '@/shared/pages/html';
import type { DataStandard } from '../contract/question';
import speaking from '../generated/scripts/speaking';
import { imageMicro, imageMicroActive, imageReplay, imageReplaying } from './speakingPictures';

type Speaking = {
  typeAnswer?: number;
  statusStep?: number;
  dataResultSpeaking?: DataStandard;
};

/**
 * Reads only `typeAnswer`; the other fields of `Speaking` do not affect the result.
 */
export const getSpeakingScript = ({ typeAnswer }: Speaking): Html =>
  typeAnswer === TypeAnswer.AIEnglish
    ? script(speaking, { imageMicro, imageMicroActive, imageReplay, imageReplaying })
    : nothing;
