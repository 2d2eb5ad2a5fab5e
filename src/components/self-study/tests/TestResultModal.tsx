import { useState } from 'react';
import { beginTest, MARKING_TEXT } from '@/components/common/tests/beginTest';
import { TestResultSheet } from '@/components/common/tests/TestResultSheet';
import type { OpenedTest } from '@/components/common/tests/useTestOpener';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { navigateTestPlaying, navigateTestResult } from '@/shared/navigation/testPlayer';
import { roundNumberTwo } from '@/shared/numbers';
import { getIconModal, getLabel, getTextColor, type StatLabelKey } from '@/shared/statistics';
import { COLORS } from '@/shared/theme/colors';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { StatLine } from '@/shared/widgets/ResultStatRow';
import { showBriefly } from '@/shared/widgets/Toast';
import { useAppDispatch } from '@/store/hooks';
import { awaitRequest } from '@/store/request/awaitRequest';
import { dispatchSync } from '@/store/request/dispatchSync';
import { getExamInfoRequest, startExamRequest } from '@/store/self-study-exams/slice';
import { TestStatus } from '@/store/test/status';
import type { TestInfo } from '@/store/test/types';

type Props = {
  /** The finished test that was tapped. */
  currentExam: OpenedTest;
  modalVisible: boolean;
  /** Of the title and of the sign that closes. */
  color?: string;
  closeModal: () => void;
};

/** Unlike the summary of the home tab, it takes the server's accuracy and leaves no figure out. */
export const figuresOf = (info: Partial<TestInfo>): [StatLabelKey, number][] => [
  ...(info.status === 2
    ? ([
        ['Total', info.countQuestion || 0],
        ['True', info.countCorrects || 0],
        ['False', info.countIncorrects || 0],
        ['Skip', info.countSkip || 0],
        ['Acur', info.accuracy || 0],
      ] satisfies [StatLabelKey, number][])
    : []),
  ['Time', info.duration || 0],
];

const TestResultStatRow = ({ type, number }: { type: StatLabelKey; number: number }) => (
  <BounceInView delay={200}>
    <StatLine
      icon={getIconModal(type)}
      label={getLabel(type)}
      value={roundNumberTwo(number)}
      color={getTextColor(type)}
      labelStyle={{ color: COLORS.BLACK }}
    />
  </BounceInView>
);

/** What the pupil got in a test of a self-study list. */
export const TestResultModal = ({ currentExam, modalVisible, color, closeModal }: Props) => {
  const { testId, title } = currentExam;
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const [isRestarting, setRestarting] = useState(false);
  const askStart = useLatest();

  const { data: info } = useLoaded(modalVisible ? testId : undefined, () =>
    awaitRequest(dispatch, getExamInfoRequest, { testId }),
  );

  const close = () => {
    askStart();
    setRestarting(false);
    closeModal();
  };
  const restart = async () => {
    const isWanted = askStart();
    setRestarting(true);
    const found = await beginTest({
      testId,
      seen: TestStatus.done,
      isWanted,
      start: () => dispatchSync(dispatch, startExamRequest, { testId }),
    }).catch(() => null);
    if (!isWanted()) return;
    setRestarting(false);
    if (!found) return;
    if (found.status === TestStatus.doing) navigateTestPlaying(navigation, found);
    else showBriefly(MARKING_TEXT);
    close();
  };
  const openDetail = () => {
    navigateTestResult(navigation, testId);
    close();
  };

  return (
    <TestResultSheet
      isVisible={modalVisible}
      title={title}
      closeColor={color}
      titleStyle={{ color: color ?? COLORS.BLACK }}
      isRestarting={isRestarting}
      onClose={close}
      onAgain={restart}
      onDetail={openDetail}
    >
      {info &&
        figuresOf(info).map(([key, number]) => (
          <TestResultStatRow key={key} type={key} number={number} />
        ))}
    </TestResultSheet>
  );
};
