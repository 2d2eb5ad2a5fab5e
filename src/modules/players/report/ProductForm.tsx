import { useState } from 'react';
import { ReportPage } from './ReportPage';
import type { ReportFormProps } from './types';
import { useReport } from './useReport';

/** The place tells the code, one less: the first entry chooses none. */
const CHOICES = [
  '--- Phân Loại lỗi ---',
  'Lỗi nội dung sai,đánh máy',
  'Đáp án câu hỏi sai',
  'Hình ảnh sai',
  'Nội dung học liệu sai',
];

const TEXTS = {
  title: 'BÁO LỖI CÂU HỎI',
  kind: 'Phân loại lỗi:',
  describe: 'Vui lòng mô tả lỗi gặp phải:',
  send: 'Gửi ngay',
};

export const ProductForm = ({ question, close }: ReportFormProps) => {
  const [choice, setChoice] = useState(1);
  const [description, setDescription] = useState('');
  const { isBusy, send } = useReport(question, close);

  return (
    <ReportPage
      texts={TEXTS}
      kinds={CHOICES}
      choice={choice}
      onChoose={setChoice}
      description={description}
      onDescribe={setDescription}
      isBusy={isBusy}
      onSend={() => send({ error: choice > 0 ? choice - 1 : undefined, description })}
      close={close}
    />
  );
};
