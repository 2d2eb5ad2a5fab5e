/*
 * Draws the player of a mock exam and ties its parts to the state that `useMockExamFlow` returns.
 * The flow sends through the page handle made here, and what the question's page reports comes
 * back through `reveal`, `on`, `resume` and `answerTo`. This component itself keeps just the
 * drawer's state and the notice's handle; place, time, photos and dialog belong to the flow. The
 * single value `dialog` picks the panel over the player, so two of them can't stand there at once.
 * The panels for confirming, pausing and the end of the time all hand in through the same
 * `submit`.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { AppConst } from '@/shared/constants/appConst';
import { TypeAnswer, TypeApp } from '@/shared/constants/playerEnums';
import { useBackButton } from '@/shared/hooks/useBackButton';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { NoticeModal, type NoticeModalHandle } from '@/shared/widgets/NoticeModal';
import { QuestionSkeleton } from '@/shared/widgets/QuestionSkeleton';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { OutlineButton } from '../shared/OutlineButton';
import { PlayerDialog } from '../shared/PlayerDialog';
import { PlayerFrame } from '../shared/PlayerFrame';
import { useKeyboardShown } from '../shared/playerHooks';
import {
  MOCK_EXAM_COLOR,
  MockExamQuestionWebView,
  type QuestionPageHandle,
} from '../shared/QuestionWebView';
import {
  DialogBox,
  MockExamPausePanel,
  MockExamTimeUpPanel,
  ModalConfirmSubmitCompetition,
} from './dialogs';
import { MockExamAudioBar } from './MockExamAudioBar';
import { MockExamHeader } from './MockExamHeader';
import { ModalSelectImage } from './ModalSelectImage';
import { ModalSubmitCompSuccess } from './ModalSubmitCompSuccess';
import { MockExamQuestionList } from './QuestionDrawer';
import { useMockExamFlow } from './useMockExamFlow';
import { WaitingPhotos } from './WaitingPhotos';

/** A pupil takes a test of a mock exam. Whoever opens this has had the server start it. */
export const ExamOnlinePlaying = ({ route }: ScreenProps<'ExamOnlinePlaying'>) => {
  // One handle with three users: the web view below fills it, while the flow and the keyboard hook
  // get it before the page is mounted. Until then `page.current` is null.
  const page = useRef<QuestionPageHandle>(null);
  const flow = useMockExamFlow(route.params, page);
  useKeyboardShown(page);
  // `place` counts from 0: the button back is missing at 0, and the drawer writes place 4 as "05".
  const { test, question, place, dialog, photos } = flow;
  const notice = useRef<NoticeModalHandle>(null);
  // Opened through `flow.afterFlush`, not straight from the press, so the drawer's cells are read
  // after the flush. It is drawn once `test` is there as well.
  const [isDrawerOpen, setDrawerOpen] = useState(false);
  // Only the pause button leads out.
  useBackButton(() => {});

  // All that the panel at the end of the time gets. Without `closeModal` and `onLeave` it has no
  // button but the one that hands in.
  const handingIn = { isSubmitting: flow.isSubmitting, submit: flow.submit };
  // For the two panels a pupil may close again. The name is an empty text as long as the test
  // isn't there, so the panels needn't check for it.
  const closable = {
    ...handingIn,
    name: test?.name ?? '',
    isTooEarly: flow.isTooEarly,
    closeModal: flow.close,
  };
  // There is no entry for 'success': that dialog brings its own box and is drawn apart below,
  // outside `DialogBox`. A new name in `MockExamDialog` needs an entry here and one in `backs`.
  const dialogs = {
    confirm: <ModalConfirmSubmitCompetition {...closable} />,
    pause: <MockExamPausePanel {...closable} onLeave={flow.leave} />,
    timeUp: <MockExamTimeUpPanel {...handingIn} />,
  };
  // What the back button does while a dialog is open. 'success' has no action, and the same entry
  // serves as the fallback when no dialog is set.
  const backs = {
    confirm: flow.close,
    pause: flow.close,
    // The end of the time can't be closed: back shows a notice over the panel, and the panel
    // stays.
    timeUp: () => notice.current?.setModalVisible(true, AppConst.description),
    success: undefined,
  };

  // The frame's `place` text changes with the question, with `isDone` and with the dialog: "3
  // false undefined" becomes "3 false pause". `DialogBox` has the dialog's name as its key, so
  // going from 'pause' to 'timeUp' mounts a new box, with a fresh entrance and none of the old
  // panel's steps. `flow.missing` takes precedence: while it is set the dialog is hidden. The
  // footer's button opens 'confirm' once `isDone` is true and calls `flow.next` before that, even
  // while it is grey.
  return (
    <PlayerFrame
      typeApp={TypeApp.Velmora}
      place={`${place} ${flow.isDone} ${dialog}`}
      header={
        <MockExamHeader
          backgroundColor={MOCK_EXAM_COLOR}
          tag="Thi Thử"
          time={flow.time}
          onOpenDrawer={() => flow.afterFlush(() => setDrawerOpen(true))}
          finishTestAction={() => flow.open('pause')}
        />
      }
      overlay={null}
      loading={false}
      busy={false}
      hasQuestion={Boolean(question)}
      question={
        <>
          {question?.entry.urlMedia ? (
            <MockExamAudioBar urlMedia={question.entry.urlMedia} isPause={dialog === 'confirm'} />
          ) : null}
          <MockExamQuestionWebView
            ref={page}
            currentQuestion={question}
            expectsEssay={test?.entries.some(
              ({ dataStandard }) => Number(dataStandard.typeAnswer) === TypeAnswer.NoAnswer,
            )}
            typeApp={TypeApp.Velmora}
            onDrawn={flow.reveal}
            on={flow.on}
            onMessage={flow.resume}
            answerTo={flow.answerTo}
          />
          {question && (
            <WaitingPhotos stepId={question.entry.dataStandard.stepId} photos={photos} />
          )}
          <QuestionSkeleton visible={flow.isShown} />
        </>
      }
      footer={
        flow.isShown && (
          <View style={styles.footer}>
            {place > 0 && (
              <RippleTouchable aria-label="Câu trước" onPress={flow.back} style={styles.back}>
                <Image source={images.arrow_left_S_light} style={styles.arrow} />
              </RippleTouchable>
            )}
            <OutlineButton
              title={flow.isDone ? 'NỘP BÀI' : 'CÂU TIẾP THEO'}
              color={COLORS.WHITE}
              backgroundColor={flow.isNextLocked && !flow.isDone ? '#ccc' : MOCK_EXAM_COLOR}
              borderWidth={0}
              borderRadius={8}
              style={styles.next}
              onPress={flow.isDone ? () => flow.open('confirm') : flow.next}
            />
          </View>
        )
      }
    >
      {isDrawerOpen && test && (
        <MockExamQuestionList
          data={flow.cells()}
          currentStepIndex={place}
          updateTest={flow.jump}
          closeDrawer={() => setDrawerOpen(false)}
        />
      )}
      <ModalSelectImage
        // The end of the time takes its place.
        visible={photos.isChoosing && dialog === undefined}
        selectImage={() => photos.take('library')}
        selectCamera={() => photos.take('camera')}
        onClose={photos.close}
      />
      <PlayerDialog
        visible={dialog !== undefined && !flow.missing}
        veil={0.6}
        onBack={backs[dialog ?? 'success']}
      >
        {dialog === 'success' ? (
          <ModalSubmitCompSuccess
            name={closable.name}
            goToResult={flow.showResult}
            goBack={flow.leave}
          />
        ) : (
          dialog && <DialogBox key={dialog}>{dialogs[dialog]}</DialogBox>
        )}
      </PlayerDialog>
      {flow.missing}
      <NoticeModal ref={notice} />
    </PlayerFrame>
  );
};

/**
 * `next` takes the width that is left: the whole row at the first question, less the 48 of `back`
 * and the gap of 8 at later ones.
 */
const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 },
  back: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
  arrow: { tintColor: COLORS._828282 },
  next: { flex: 1 },
});
