import {
  type ScriptedTemplate,
  TypeAnswer,
  TypeApp,
  type TypeView,
} from '@/shared/constants/playerEnums';
import type { KidsTemplate } from '../../generated/styles/kids';
import type { Sample } from '../sample';

/** A template with a script is a kind of its own; others share one. Each has a stylesheet. */
type Kind =
  | { typeView: typeof TypeView.ByTemplate; template: ScriptedTemplate & KidsTemplate }
  | { typeView: Exclude<TypeView, typeof TypeView.ByTemplate>; template: KidsTemplate };

type Kid = Kind & {
  /** The right answer. */
  right: (string | null)[];
  taps?: string[];
  explain?: string;
  typeAnswer?: TypeAnswer;
};

/** A question of the kids' edition. `body` is HTML as the content service sends it. */
export const kid = (body: string, { right, taps, explain = '', ...kind }: Kid): Sample => ({
  typeApp: TypeApp.Kids,
  question: {
    stepId: 600 + kind.template,
    typeAnswer: TypeAnswer.ManyText,
    questionNumber: 31000 + kind.template,
    index: 2,
    subjectId: 'NUMBROOK2',
    question: body,
    ...kind,
  },
  taps,
  answer: {
    isAnswer: true,
    typeAnswer: TypeAnswer.ManyText,
    content: body,
    answerFreeText: right,
    explain,
  },
});

/** A drawing that needs no file. */
export const picture = (sign: string, size = 96): string => {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}" viewBox="0 0 100 100"><text x="50" y="78" font-size="76" text-anchor="middle">${sign}</text></svg>`;
  return `<img alt="${sign}" src="data:image/svg+xml,${encodeURIComponent(drawing)}">`;
};

/** A second of silence. */
export const SOUND =
  'data:audio/wav;base64,UklGRiQAAABXQVZFZm10IBAAAAABAAEAQB8AAEAfAAABAAgAZGF0YQAAAAA=';

export const audioRow = `<div class="content-audio"><div class="play-audio" audio="${SOUND}"></div><div class="play-audio-slow"></div></div>`;

/** `config` is read back as JSON. */
export const config = (value: unknown): string =>
  `<div id="config" config='${JSON.stringify(value)}'></div>`;
