/*
 * Loads one test's info and shows its figures in `TestResultSheet`, with ways to repeat the test
 * or open its details. The parent names the test through the ref, which stores it in `asked`;
 * `useLoaded` fetches by that, and `figuresOf` turns the reply into rows. Until a test has been
 * named there is nothing to load or restart. A restart runs through `beginTest` under a token that
 * closing the sheet makes stale.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { navigateTestPlaying, navigateTestResult } from '@/shared/navigation/testPlayer';
import { checkIsNullWithZero } from '@/shared/numbers';
import type { StatLabelKey } from '@/shared/statistics';
import type { Palette } from '@/shared/theme/colors';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { ResultStatRow } from '@/shared/widgets/ResultStatRow';
import { showBriefly } from '@/shared/widgets/Toast';
import { testApi } from '@/store/test/api';
import { TestStatus } from '@/store/test/status';
import type { TestInfo } from '@/store/test/types';
import { testPlayingApi } from '@/store/test-playing/api';
import { beginTest, MARKING_TEXT } from './beginTest';
import { TestResultSheet } from './TestResultSheet';

export interface TestResultSummaryHandle {
  /** Shows another test: to be called when the modal is made visible. */
  update(testId: string): void;
  /**
   * Does the same as `update`, but also gives the token that the request for the info is sent
   * with.
   */
  getData(token: string, testId: string): void;
  /** "Làm lại" */
  onReset(): Promise<void>;
  /** "Xem chi tiết" */
  gotoDetail(): void;
}

type Props = {
  ref?: Ref<TestResultSummaryHandle>;
  modalVisible: boolean;
  closeModal: () => void;
  navigation: Pick<ScreenNavigation, 'navigate'>;
  title?: string;
  colors?: Palette;
};

/** Per cent, rounded down. */
export const accuracyOf = ({ countCorrects, countQuestion }: Partial<TestInfo>): string | 0 => {
  // 2 of 3 gives 66.67 and so "66%". Missing counts or 0 questions give NaN or Infinity, which end
  // as the number 0 without a per cent sign.
  const share = Math.floor((Number(countCorrects) / Number(countQuestion)) * 100);
  return Number.isFinite(share) ? `${share}%` : 0;
};

export const figuresOf = (info: Partial<TestInfo>): [StatLabelKey, string][] => {
  // Goes through `Number` because some replies carry the status as text, so '2' counts as finished
  // too.
  const isFinished = Number(info.status) === 2;
  // Despite its name, `checkIsNullWithZero` is true for a value that is there, 0 included. A
  // finished test with 0 of 5 correct thus keeps "True" as 0 and "Acur" as "0%", while a count
  // that is missing drops its row.
  const rows: [key: StatLabelKey, value: unknown, isShown: boolean][] = [
    ['Total', info.countQuestion, isFinished],
    ['True', info.countCorrects, isFinished],
    ['False', info.countIncorrects, isFinished],
    ['Skip', info.countSkip, isFinished],
    ['Acur', checkIsNullWithZero(info.countCorrects) ? accuracyOf(info) : null, isFinished],
    ['Time', info.duration, true],
  ];
  return rows.flatMap(([key, value, isShown]) =>
    isShown && checkIsNullWithZero(value) ? [[key, String(value)]] : [],
  );
};

/** What a pupil got in a finished test, with the ways to repeat it and to look closer. */
export const TestResultSummaryModal = ({
  ref,
  modalVisible,
  closeModal,
  navigation,
  title,
  colors,
}: Props) => {
  const [asked, setAsked] = useState<{ testId: string; token?: string }>();
  const [loadingStart, setLoadingStart] = useState(false);
  const askStart = useLatest();

  const testId = asked?.testId;

  // `asked` is a new object on each `update`, even for the same id, so showing a test again
  // differs from the last time and can load it afresh.
  const { data, isBusy } = useLoaded(testId, id => testApi.testInfo(asked?.token, id), asked);
  const update = (id: string) => setAsked({ testId: id });
  const getData = (token: string, id: string) => setAsked({ testId: id, token });

  const close = () => {
    askStart();
    setLoadingStart(false);
    closeModal();
  };

  // `seen` is done here, so a test that is still done is started anew, one already under way is
  // gone on with, and one being marked is only reported.
  const onReset = async () => {
    if (!testId) return;
    const isWanted = askStart();
    setLoadingStart(true);
    const found = await beginTest({
      testId,
      seen: TestStatus.done,
      isWanted,
      start: () => testPlayingApi.getTestStart({ params: { testId } }),
    }).catch(() => null);
    if (!isWanted()) return;
    if (!found) {
      setLoadingStart(false);
      return;
    }
    close();
    // `found` carries the id that the server gave the new attempt, which may differ from `testId`.
    // With `seen` done, the other branch can only mean marking.
    if (found.status === TestStatus.doing) navigateTestPlaying(navigation, found);
    else showBriefly(MARKING_TEXT);
  };

  const gotoDetail = () => {
    if (testId) navigateTestResult(navigation, testId);
    close();
  };

  // Without a dependency list the handle is renewed on each render, so its methods see the current
  // `testId`.
  useImperativeHandle(ref, () => ({ update, getData, onReset, gotoDetail }));

  return (
    <TestResultSheet
      isVisible={modalVisible}
      title={title}
      background={colors?.background}
      closeColor={colors?.text}
      titleStyle={{ color: colors?.text ?? COLORS.BLACK }}
      isRestarting={loadingStart}
      onClose={close}
      onAgain={onReset}
      onDetail={gotoDetail}
      overlay={<LoadingOverlay isLoading={isBusy} bgColor="transparent" />}
    >
      {figuresOf(data ?? {}).map(([key, value]) => (
        <ResultStatRow key={key} type={key} number={value} />
      ))}
    </TestResultSheet>
  );
};
