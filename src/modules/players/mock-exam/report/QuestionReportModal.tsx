import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { showAlert } from '@/platform/alert';
import { tryReadClaims } from '@/shared/account/claims';
import { alertMessage } from '@/shared/alerts';
import { useLatest } from '@/shared/hooks/useLatest';
import { images } from '@/shared/images';
import { useAppSelector } from '@/store/hooks';
import { postWarningReport } from '@/store/practice/api';
import { ReportPage } from '../../report/ReportPage';
import { ModalFrame } from './ModalFrame';

/** The place tells the code, one less: the first entry chooses none. */
const warningList = [
  '--- Phân Loại lỗi ---',
  'Nội dung câu hỏi sai',
  'Đáp án câu hỏi sai',
  'Hình ảnh bị lỗi',
  'Video sai nội dung',
];

const TEXTS = {
  title: 'Báo lỗi câu hỏi',
  kind: 'Phân loại lỗi: ',
  describe: 'Vui lòng mô tả lỗi gặp phải : ',
  placeholder: 'Nội dung Lỗi bạn gặp phải',
  send: 'GỬI NGAY',
};

const SHORTEST = 12;

export type QuestionReportModalHandle = {
  /** The question's number in the question bank, as its page tells it. */
  show(numberQuestion: string): void;
  hide(): void;
};

type Props = { ref?: Ref<QuestionReportModalHandle>; subjectId: string };

/** A pupil tells what is wrong with a question of a mock exam, or with a marked one. */
export const QuestionReportModal = ({ ref, subjectId }: Props) => {
  const token = useAppSelector(state => state.auth.token);
  const [visible, setVisible] = useState(false);
  const [numberQuestion, setNumberQuestion] = useState('');
  // Stays for the next report.
  const [choice, setChoice] = useState(1);
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);
  const begin = useLatest();
  /** A thank-you that comes late must leave the next report alone. */
  const opening = useRef(0);

  const hide = () => {
    opening.current += 1;
    setText('');
    setSending(false);
    setVisible(false);
  };
  useImperativeHandle(ref, () => ({
    show: number => {
      setNumberQuestion(number);
      setVisible(true);
    },
    hide,
  }));

  const refuse = (fault: string, next?: () => void) =>
    showAlert('Thông báo', fault, [{ text: 'OK', onPress: next }]);

  const sendError = async () => {
    if (!text.trim()) return refuse('Nội dung không được để trống', () => setText(''));
    if (text.length < SHORTEST) return refuse('Nội dung phải bao gồm ít nhất 12 kí tự');
    if (choice === 0) return alertMessage('', 'Bạn chưa chọn kiểu lỗi !');
    const gradeId = tryReadClaims(token)?.GradeId;
    if (gradeId === undefined) return;

    const isNewest = begin();
    const own = opening.current;
    setSending(true);
    const { msg, status } = await postWarningReport({
      contentReport: text,
      error: choice - 1,
      file: null,
      gradeId,
      numberQuestion,
      subjectId,
    }).catch(() => ({ msg: undefined, status: undefined }));
    if (!isNewest()) return;
    const isOpen = own === opening.current;
    if (isOpen) setSending(false);
    if (msg !== 'OK' || status !== 200) return;
    if (isOpen) setText('');
    refuse('Cảm ơn bạn đã gửi thông báo lỗi', () => {
      if (own === opening.current) hide();
    });
  };

  return (
    <ModalFrame visible={visible} hideModal={hide}>
      <ReportPage
        texts={TEXTS}
        sign={images.icon_warning}
        kinds={warningList}
        choice={choice}
        onChoose={setChoice}
        description={text}
        onDescribe={setText}
        isBusy={isSending}
        onSend={sendError}
        close={hide}
      />
    </ModalFrame>
  );
};
