import { type ReactNode, useEffect, useRef } from 'react';
import type { TypeApp } from '@/shared/constants/playerEnums';
import type { ResultQuestion } from '@/store/test-result/types';
import { WarningModal, type WarningModalHandle } from '../report/WarningModal';
import type { LoadingOverlayHandle } from './LogoLoadingOverlay';
import { PlayerFrame } from './PlayerFrame';
import type { StripCell } from './QuestionStrip';
import type { PageHandlers, TestResultWebView } from './QuestionWebView';
import { ResultQuestionStrip } from './ResultQuestionStrip';

type Props<Question extends ResultQuestion> = {
  typeApp: TypeApp;
  header: ReactNode;
  isBusy: boolean;
  /** None until all of them are there. */
  questions: Question[];
  currentQuestion: Question | null;
  /** How the player's kind of questions is drawn. */
  Page: typeof TestResultWebView;
  on?: PageHandlers<Question>;
  cellOf?: (question: Question) => StripCell;
  onSelect: (choice: { stepId: StripCell['stepId']; index: number }) => void;
  onReload?: () => void;
  /** Over the question. */
  children?: ReactNode;
};

/** What the results of all players have in common: one question, the row of all, a way to report. */
export const ResultFrame = <Question extends ResultQuestion>({
  typeApp,
  header,
  isBusy,
  questions,
  currentQuestion,
  Page,
  on,
  cellOf,
  onSelect,
  onReload,
  children,
}: Props<Question>) => {
  const overlay = useRef<LoadingOverlayHandle>(null);
  const warning = useRef<WarningModalHandle>(null);
  useEffect(() => {
    if (isBusy) overlay.current?.start();
    else overlay.current?.stop();
  }, [isBusy]);

  const shown = questions.length > 0 ? currentQuestion : null;
  return (
    <PlayerFrame
      typeApp={typeApp}
      place="result"
      header={header}
      overlay={overlay}
      loading={isBusy}
      busy={false}
      question={
        <>
          <Page
            currentQuestion={shown}
            typeApp={typeApp}
            on={{
              ...on,
              Warning: (_, { numberQuestion, subjectId }) =>
                warning.current?.show({ questionNumber: numberQuestion, subjectId }),
            }}
          />
          {children}
        </>
      }
      hasQuestion={shown !== null}
      onReload={onReload}
      footer={
        questions.length > 0 && (
          <ResultQuestionStrip questions={questions} cellOf={cellOf} onSelect={onSelect} />
        )
      }
    >
      <WarningModal ref={warning} typeApp={typeApp} />
    </PlayerFrame>
  );
};
