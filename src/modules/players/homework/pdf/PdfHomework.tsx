import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { EARLIER } from '@/components/common/assignments/lostHandIns';
import { openResult, resultOpenerOf } from '@/components/common/assignments/resultRoutes';
import { SchoolPause } from '@/components/common/assignments/SchoolPause';
import { alertErrApi } from '@/shared/alerts';
import { AssignmentType, TypePermissionViewResult } from '@/shared/constants/enums';
import { useAwake } from '@/shared/hooks/useAwake';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useSteady } from '@/shared/hooks/useSteady';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { delay } from '@/shared/time';
import { LoadingAnimation } from '@/shared/widgets/LoadingAnimation';
import { LoadFailed } from '@/shared/widgets/NoData';
import { QuestionSkeleton } from '@/shared/widgets/QuestionSkeleton';
import { getHomeWorkRequest } from '@/store/digital-classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import { PlayerDialog } from '../../shared/PlayerDialog';
import { useMissing } from '../../shared/useMissing';
import { OpenSheetButton } from '../shared/OpenSheetButton';
import { PlayerHeader } from '../shared/PlayerHeader';
import { AnswerInputSwitch } from './AnswerInputSwitch';
import { AnswerSheetQuestionStrip } from './AnswerSheetQuestionStrip';
import { HomeworkSubmittedOverlay, TimeEndSubmitModal } from './dialogs';
import { FORMS, type Form } from './forms';
import { AFTER_DIALOG, useSheetHandIn } from './handIn';
import { ModalAnswerPDF } from './ModalAnswerPDF';
import { PdfDocumentView } from './PdfDocumentView';
import { useSheetAnswers } from './useSheetAnswers';
import { useSheetLoad } from './useSheetLoad';

type Props = ScreenProps<'HomeWorkPDF2025' | 'HomeWorkPdf'> & { form: Form };

/** A PDF on the whole screen, and over it the sheet on which its questions are answered. */
const PdfHomework = ({ navigation, route, form }: Props) => {
  const { itemData } = route.params;
  const { assignId, assignmentType, title } = itemData;
  const dispatch = useAppDispatch();

  const sheet = useSheetLoad(assignId, form);
  const answers = useSheetAnswers(assignId, form, sheet);
  const { doing, questions, state } = sheet;
  const { question } = answers;
  const showQuestion = useSteady(answers.show);

  const [isOpen, setOpen] = useState(false);
  const [isPaused, setPaused] = useState(false);
  const [isTimeOver, setTimeOver] = useState(false);
  const [isDone, setDone] = useState(false);
  const timeOver = useRef(false);
  useOnLeave(() => setPaused(false));

  // However the pupil leaves, the lists behind show how far the homework has come.
  useEffect(
    () => () => {
      dispatch(getHomeWorkRequest({ size: 20 }));
    },
    [dispatch],
  );
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };
  const onDone = async (isWhole: boolean) => {
    const isHere = navigation.isFocused();
    setOpen(false);
    const { assignmentContentType } = doing ?? itemData;
    const opener = resultOpenerOf(assignmentContentType);
    // Whoever has gone elsewhere meanwhile is told on coming back.
    if (!isHere) setDone(true);
    else if (opener === 'gotoDetail') {
      const permissionViewResult = doing?.permissionViewResult ?? TypePermissionViewResult.view;
      openResult(navigation.replace, opener, { assignId, title, permissionViewResult });
    } else if (form.tellsHandedIn) setDone(true);
    else leave();
    if (isWhole || !isHere) return;
    await delay(AFTER_DIALOG);
    alertErrApi(undefined, EARLIER);
  };
  const missing = useMissing({ isTimeEnd: isTimeOver, onStay: () => {} });
  const { isSubmitting, submit } = useSheetHandIn(itemData, form, sheet, answers, {
    close: () => setPaused(false),
    onDone,
    leave,
    isTimeOver: () => timeOver.current,
    askMissing: missing.askMissing,
  });
  useAwake(isSubmitting && !missing.dialog);

  const endTime = async () => {
    timeOver.current = true;
    // As of when it was given: another device may have answered since.
    void sheet.keeper.current?.send();
    setPaused(false);
    setOpen(false);
    // The dialog has no way out, and an iPhone's swipe would be one.
    navigation.setOptions({ gestureEnabled: false });
    await delay(AFTER_DIALOG);
    setTimeOver(true);
  };

  const answer = async () => {
    if (!question || !(await answers.answer(question))) return;
    if (answers.current + 1 < questions.length) answers.show(answers.current + 1);
    else setOpen(false);
  };

  const isTimed =
    assignmentType === AssignmentType.exam && doing?.assignmentType === AssignmentType.exam;
  const finishers = Object.fromEntries(form.finishers.map(name => [name, submit]));

  return (
    <View style={styles.screen}>
      <PlayerHeader
        tag="Bài tập"
        endTime={isTimed && !isDone ? doing.startTime + doing.duration : undefined}
        onEnd={endTime}
        onPause={() => setPaused(true)}
      />
      <View style={styles.body}>
        <QuestionSkeleton visible={state !== 'waiting'} />
        {state !== 'waiting' && (
          <>
            <PdfDocumentView data={itemData.listFile} />
            <OpenSheetButton onPress={() => setOpen(true)} />
          </>
        )}
      </View>

      <ModalAnswerPDF visible={isOpen} onClose={() => setOpen(false)}>
        {question ? (
          <>
            <AnswerSheetQuestionStrip
              questionList={questions}
              current={answers.current}
              onPressQs={showQuestion}
            />
            <AnswerInputSwitch
              question={question}
              isOpen={isOpen}
              isLoading={answers.isWriting}
              onChange={part => answers.change(question, part)}
              onAnswer={answer}
              photos={answers.photosOf(question)}
            />
          </>
        ) : state === 'failed' ? (
          <LoadFailed onReload={sheet.reload} />
        ) : (
          <ActivityIndicator size="large" color={COLORS.SHEET_TEAL} style={styles.waiting} />
        )}
      </ModalAnswerPDF>

      {isPaused && (
        <SchoolPause
          modalVisible
          pauseModal
          assignId={assignId}
          title={title}
          assignmentType={assignmentType}
          assignmentContentType={itemData.assignmentContentType}
          dataQuestion={{ totalQuestion: questions.length, dataList: questions }}
          // What the pupil went on to answer while the homework is on its way would be lost.
          closeModal={() => !isSubmitting && setPaused(false)}
          {...finishers}
        />
      )}
      <TimeEndSubmitModal
        visible={isTimeOver && !isDone && !missing.dialog}
        isSubmit={isSubmitting}
        onPress={() => void submit()}
      />
      {/* Once something was missing the panel is gone, and what is answered now would be lost. */}
      <PlayerDialog
        visible={isSubmitting && !isPaused && !isTimeOver && !isDone && !missing.dialog}
        veil={0.6}
      >
        <LoadingAnimation />
      </PlayerDialog>
      <HomeworkSubmittedOverlay visible={isDone} onPress={leave} />
      {missing.dialog}
    </View>
  );
};

export const HomeWorkPDF2025 = (props: ScreenProps<'HomeWorkPDF2025'>) => (
  <PdfHomework {...props} form={FORMS.pdf2025} />
);
export const HomeWorkPdf = (props: ScreenProps<'HomeWorkPdf'>) => (
  <PdfHomework {...props} form={FORMS.pdf} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  body: { flex: 1 },
  waiting: { marginTop: 40 },
});
