import { TypeAnswer, TypeApp, TypeView } from '@/shared/constants/playerEnums';
import { MOCK_EXAMS } from '@/shared/pages/formulas';
import type { SendAnswerPayload } from '../contract/messages';
import { type DataStandard, type Id, type OptionRecord, WebViewType } from '../contract/question';
import { isKids } from '../kinds';
import { renderHtml } from '../renderHtml';
import { renderWaitingPage } from '../renderWaitingPage';

/** A question as the files of mock exams have it. They give a code as number or text. */
export type MockExamQuestion = {
  stepId?: Id;
  typeAnswer?: number | string;
  typeView?: number | string | null;
  template?: number | string | null;
  /** A list, or a record by position. */
  options?: OptionRecord[] | Record<string, OptionRecord> | null;
  /** What an interaction begins with. */
  userOptionText?: (string | null)[] | null;
  typeMarking?: number | string | null;
};

type SavedAnswer = Pick<SendAnswerPayload, 'dataOptionId' | 'dataOptionText' | 'imageAnswer'>;

const codeOf = (code: number | string | null | undefined) =>
  code === null || code === undefined || code === '' ? undefined : Number(code);

/** Interactions that only these templates are laid out for. */
const TEMPLATES: Partial<Record<TypeView, number[]>> = {
  [TypeView.FindWords]: [0, 29, 36],
  [TypeView.DragItems]: [32],
  [TypeView.SortZone]: [35],
  [TypeView.ConnectCards]: [33, 40, 41, 42, 43],
};

/** Whose first value belongs to the second box. */
const SWAPPED = 12;

/** The parts of a question that bring their own inputs. */
const interaction = ({ userOptionText, ...question }: MockExamQuestion) => {
  const typeView = codeOf(question.typeView) as TypeView | undefined;
  const template = codeOf(question.template) ?? 0;
  const isLaidOut = TEMPLATES[typeView ?? TypeView.Inputs]?.includes(template) ?? true;
  const [first = null, second = null] = userOptionText ?? [];
  return {
    template,
    // One that none of our interactions has.
    typeView: isLaidOut ? typeView : (-1 as TypeView),
    userOptionText:
      template === SWAPPED && userOptionText?.length ? [second, first] : (userOptionText ?? []),
  };
};

/**
 * The page of one question of a mock exam. It speaks `ExamPageEvents` and hears `displayAnswer` and
 * `putImage`. Subject, bookmark, `type`, token and `allowClickNew` change nothing.
 */
export const renderMathJaxSchoolOnline = (
  question: MockExamQuestion,
  _subjectId: string,
  numberQuestion: Id,
  _isBookmark: boolean,
  content: string | undefined,
  materialHtml: string | null | undefined,
  _type: number,
  index: number,
  savedAnswer?: SavedAnswer | null,
  _token?: string | null,
  _allowClickNew = false,
  colorAnswer?: string,
): string => {
  const { stepId, options, typeMarking, userOptionText } = question;
  const typeAnswer = codeOf(question.typeAnswer) as TypeAnswer | undefined;
  const { dataOptionId, dataOptionText, imageAnswer } = savedAnswer ?? {};
  const begun = typeAnswer === TypeAnswer.TextOption ? userOptionText : undefined;
  const record: DataStandard = {
    stepId,
    typeAnswer,
    options: Object.values(options ?? {}),
    numberQuestion,
    index,
    question: content ?? '',
    userOptionId: dataOptionId,
    userOptionText: dataOptionText ?? begun ?? [],
    imageAnswer,
    dataMix: { contentHtml: materialHtml ?? undefined },
    ...(isKids(typeAnswer) && interaction(question)),
  };
  return renderHtml(record, TypeApp.Velmora, {
    webViewType: WebViewType.MockExam,
    typeMarking,
    colorAnswer,
  });
};

/** A page without a question that gets ready for one of a mock exam. */
export const renderMockExamWaitingPage = (expectsEssay = false): string =>
  renderWaitingPage(expectsEssay, MOCK_EXAMS);
