import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAwake } from '@/shared/hooks/useAwake';
import { COLORS } from '@/shared/theme/colors';
import { delay } from '@/shared/time';
import { TitleCard } from './dialogCards';
import { DialogButton, DialogText } from './dialogParts';
import { PlayerDialog } from './PlayerDialog';

/** What may be missing at "Nộp bài". */
const MISSING = {
  photos: {
    question: 'Có ảnh chưa gửi được. Nếu nộp ngay, bài của bạn sẽ thiếu ảnh đó.',
    waiting: 'Đang gửi ảnh. Gửi xong, bài sẽ được nộp ngay.',
    without: 'Nộp thiếu ảnh',
  },
  files: {
    question: 'Có ảnh hoặc bài ghi âm chưa gửi được. Nếu nộp ngay, bài của bạn sẽ thiếu phần này.',
    waiting: 'Đang gửi ảnh và bài ghi âm. Gửi xong, bài sẽ được nộp ngay.',
    without: 'Nộp thiếu phần này',
  },
  /** Answers that this device has never seen. */
  earlier: {
    question:
      'Chưa tải được những câu bạn đã làm trước đó. Nếu nộp ngay, bài của bạn sẽ thiếu những câu này.',
    waiting: 'Đang tải phần bài làm đã lưu trước đó. Tải xong, bài sẽ được nộp ngay.',
    without: 'Nộp thiếu những câu này',
  },
  /** Another device may have changed something since. */
  look: {
    question:
      'Chưa xem được bạn có làm thêm trên máy khác không. Nếu chỉ làm trên máy này, bạn cứ nộp nhé.',
    waiting: 'Đang kiểm tra bài làm đã lưu. Kiểm tra xong, bài sẽ được nộp ngay.',
    without: 'Nộp luôn',
  },
};

/** Asleep, an iPhone sends nothing. */
const STAY = 'Bạn đừng thoát ứng dụng nhé.';

/** Milliseconds. A try that fails at once must be seen to have been one. */
const SHORTEST_WAIT = 1_000;

interface Question {
  what: keyof typeof MISSING;
  /** Takes as long as something is on its way. Tells whether all is there. */
  wait: () => Promise<boolean>;
  answer: (mayHandIn: boolean) => void;
}

/** Resolves with whether to hand in now: all has come, or the pupil does without. */
export type AskMissing = (what: Question['what'], wait: Question['wait']) => Promise<boolean>;

type Props = Question & { stay?: () => void; stayTitle: string };

const MissingDialog = ({ what, wait, answer, stay, stayTitle }: Props) => {
  const [isWaiting, setWaiting] = useState(false);
  // The question itself may stand there for hours.
  useAwake(isWaiting);
  const { question, waiting, without } = MISSING[what];
  const waitOn = async () => {
    setWaiting(true);
    const [hasAll] = await Promise.all([wait(), delay(SHORTEST_WAIT)]);
    if (hasAll) answer(true);
    else setWaiting(false);
  };
  return (
    <PlayerDialog visible veil={0.6} onBack={stay}>
      <TitleCard title="Nộp bài">
        {!stay && <DialogText text="Thời gian làm bài đã hết." />}
        <DialogText text={isWaiting ? `${waiting} ${STAY}` : question} />
        {/* Without the last of them the others move down, under a finger that was meant for it. */}
        <View key={stay && 'stay'} style={styles.buttons}>
          <DialogButton
            title="Chờ xong rồi nộp"
            width="100%"
            backgroundColor={COLORS.DARK_BLUE}
            isBusy={isWaiting}
            onPress={waitOn}
          />
          <DialogButton title={without} width="100%" onPress={() => answer(true)} />
          {stay && <DialogButton title={stayTitle} width="100%" onPress={stay} />}
        </View>
      </TitleCard>
    </PlayerDialog>
  );
};

interface Options {
  isTimeEnd: boolean;
  onStay: () => void;
  /** Where `onStay` leads elsewhere than to the work. */
  stayTitle?: string;
}

/**
 * Asks what to do where something that the pupil gave is missing at "Nộp bài". `dialog` takes the place of
 * the player's others: of two at once a screen reader finds neither.
 *
 *     const { askMissing, dialog } = useMissing({ isTimeEnd, onStay: () => setPaused(false) });
 *     if (!hasPhotos && !(await askMissing('photos', files.arrive))) return; // the pupil goes on
 */
export const useMissing = ({ isTimeEnd, onStay, stayTitle = 'Làm tiếp' }: Options) => {
  const [asked, setAsked] = useState<Question>();
  const open = useRef(asked);

  const show = (question?: Question) => {
    open.current = question;
    setAsked(question);
  };
  const askMissing: AskMissing = (what, wait) =>
    new Promise(resolve => {
      const question: Question = {
        what,
        wait,
        answer: mayHandIn => {
          if (open.current === question) show();
          resolve(mayHandIn);
        },
      };
      show(question);
    });
  /** The pupil goes on with the work, or there is time left after all. */
  const close = () => open.current?.answer(false);
  const stay = () => {
    close();
    onStay();
  };

  return {
    askMissing,
    close,
    // After the end of the time there is no way back to the work.
    dialog: asked && (
      <MissingDialog {...asked} stay={isTimeEnd ? undefined : stay} stayTitle={stayTitle} />
    ),
  };
};

const styles = StyleSheet.create({
  buttons: { gap: 12 },
});
