import { type Ref, useImperativeHandle, useState } from 'react';
import { Modal } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { PhotoForm } from './PhotoForm';
import { ProductForm } from './ProductForm';

type Id = string | number;

export type WarningModalHandle = {
  show(question: { questionNumber: Id | undefined; subjectId: string | undefined }): void;
};

export type ReportedQuestion = { questionNumber: Id; subjectId: string };

export type ReportFormProps = { question: ReportedQuestion; close: () => void };

const WITH_PHOTO: (TypeApp | undefined)[] = [TypeApp.Corvane, TypeApp.Kids, TypeApp.Tarv];

type Props = { ref?: Ref<WarningModalHandle>; typeApp?: TypeApp };

/** A pupil tells that a question is wrong: all players and results use it. */
export const WarningModal = ({ ref, typeApp }: Props) => {
  const [question, setQuestion] = useState<ReportedQuestion>({ questionNumber: '', subjectId: '' });
  const [visible, setVisible] = useState(false);
  // A form is used once: the next one begins empty.
  const [round, setRound] = useState(0);

  useImperativeHandle(ref, () => ({
    show: ({ questionNumber = '', subjectId = '' }) => {
      setQuestion({ questionNumber, subjectId });
      setVisible(true);
    },
  }));
  const close = () => {
    setVisible(false);
    setRound(round + 1);
  };

  const hasPhoto = WITH_PHOTO.includes(typeApp);
  const Form = hasPhoto ? PhotoForm : ProductForm;
  return (
    <Modal
      transparent={hasPhoto}
      visible={visible}
      animationType="fade"
      // What is typed goes by the close picture only.
      onRequestClose={() => {}}
    >
      <Form key={round} question={question} close={close} />
    </Modal>
  );
};
