import { COLORS } from '@/shared/theme/colors';
import { TitleCard } from '../../shared/dialogCards';
import { DialogButton, DialogButtons, DialogText } from '../../shared/dialogParts';

type Props = {
  isTimeEnd: boolean;
  /** The test itself is under way: whatever the pupil went on to answer would be lost. */
  isOnItsWay: boolean;
  loadingSubmit: boolean;
  onSubmit: () => void;
  onClose: () => void;
};

/** Asks before the test is handed in. Once the time is out there is no other way. */
export const ConfirmBody = ({ isTimeEnd, isOnItsWay, loadingSubmit, onSubmit, onClose }: Props) => (
  <TitleCard title="Nộp bài thi">
    <DialogText
      text={isTimeEnd ? 'Thời gian làm bài đã hết' : 'Bạn chắc chắn muốn nộp bài thi chứ?'}
    />
    <DialogButtons>
      {!isTimeEnd && !isOnItsWay && <DialogButton title="Ở lại" onPress={onClose} />}
      <DialogButton
        title="Nộp bài"
        backgroundColor={COLORS.DARK_BLUE}
        isBusy={loadingSubmit}
        onPress={onSubmit}
      />
    </DialogButtons>
  </TitleCard>
);
