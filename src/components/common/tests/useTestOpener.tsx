import { useEffect, useRef, useState } from 'react';
import { useAskFirst } from '@/shared/hooks/useAskFirst';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useWasOpened } from '@/shared/hooks/useWasOpened';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { navigateTestPlaying } from '@/shared/navigation/testPlayer';
import { useColors } from '@/shared/theme/colorMode';
import { showBriefly } from '@/shared/widgets/Toast';
import { useAppStore } from '@/store/hooks';
import { TestStatus } from '@/store/test/status';
import { askTest, MARKING_TEXT } from './beginTest';
import { TestGuideModal } from './TestGuideModal';
import { type TestResultSummaryHandle, TestResultSummaryModal } from './TestResultSummaryModal';

export interface OpenedTest {
  testId: string;
  title?: string;
  /** A number; some replies carry it as text. */
  status?: number | string | null;
}

type Options = {
  /** Takes the place of the result summary. */
  onDone?: (test: OpenedTest) => void;
  onMarking?: () => void;
  /** For a state that asks for nothing. */
  onOther?: () => void;
  /** The server can't be asked for the state. */
  onUnknown?: () => void;
  /** One of the two modals was closed, by whatever button. */
  onClose?: () => void;
};

/**
 * What a tap on a test does, by the pupil's state of it: the guide, the player, the result or a
 * word that it is being marked. Draw `testModals` once in the screen.
 */
export const useTestOpener = ({
  onDone,
  onMarking = () => showBriefly(MARKING_TEXT),
  onOther,
  onUnknown = () => {},
  onClose,
}: Options = {}) => {
  const navigation = useScreenNavigation();
  const colors = useColors();
  const store = useAppStore();
  const { askFirst, asked } = useAskFirst();
  const result = useRef<TestResultSummaryHandle>(null);
  const [shown, setShown] = useState<'guide' | 'result' | null>(null);
  const [test, setTest] = useState<OpenedTest>({ testId: '' });
  const wasOpened = useWasOpened(shown !== null);

  useEffect(() => {
    if (shown === 'result') result.current?.update(test.testId);
  }, [shown, test]);

  const openTest = (next: OpenedTest) => {
    setTest(next);
    switch (String(next.status)) {
      case String(TestStatus.start):
        setShown('guide');
        return;
      case String(TestStatus.doing):
        navigateTestPlaying(navigation, next);
        return;
      case String(TestStatus.done):
        if (onDone) {
          onDone(next);
          return;
        }
        setShown('result');
        return;
      case String(TestStatus.marking):
        onMarking();
        return;
      default:
        onOther?.();
    }
  };

  /**
   * The same for whoever doesn't know the pupil's state, as lists that may be old: the server is asked
   * first. `unknown` is the state to go by when it can't tell. Of two taps only the later one opens
   * something.
   */
  const askAndOpenTest = (
    { testId, title }: OpenedTest,
    unknown?: OpenedTest['status'],
  ): Promise<void> =>
    askFirst(
      testId,
      () => askTest(store.getState().auth.token, testId),
      info =>
        openTest({ testId, title: title ?? info?.title, status: info ? info.status : unknown }),
      () => (unknown === undefined ? onUnknown() : openTest({ testId, title, status: unknown })),
    );

  const close = () => {
    setShown(null);
    onClose?.();
  };

  useOnLeave(() => {
    if (shown) close();
  });

  const testModals = wasOpened && (
    <>
      <TestGuideModal
        modalVisible={shown === 'guide'}
        closeModal={close}
        testId={test.testId}
        onOver={status => openTest({ ...test, status })}
      />
      <TestResultSummaryModal
        ref={result}
        modalVisible={shown === 'result'}
        closeModal={close}
        navigation={navigation}
        title={test.title}
        colors={colors}
      />
    </>
  );
  return { openTest, askAndOpenTest, asked, testModals };
};
