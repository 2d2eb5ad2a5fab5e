import { script } from '@/shared/pages/html';
import audio from '../generated/scripts/audio';
import header from '../generated/scripts/header';
import pictures from '../generated/scripts/pictures';
import ready from '../generated/scripts/ready';

export const getScriptAudioCommon = (questionUrlSpeech?: string) =>
  script(audio, { questionUrlSpeech: questionUrlSpeech ?? '' });

export const onReadyEvent = (isResult: boolean) => script(ready, { isResult });

export const getJsReplaceDataSrc = () => script(pictures);

/** Header and concept buttons, and the two functions that fold a long passage. */
export const getButtonEvent = () => script(header);
