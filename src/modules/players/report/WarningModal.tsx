import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { PlayerDialog } from '../shared/PlayerDialog';
import { PhotoForm } from './PhotoForm';
import { ProductForm } from './ProductForm';
import type { ReportedQuestion } from './types';

type Id = string | number;

export type WarningModalHandle = {
  show(question: { questionNumber: Id | undefined; subjectId: string | undefined }): void;
  /** A report that is on its way still goes out. */
  hide(): void;
};

const WITH_PHOTO: (TypeApp | undefined)[] = [TypeApp.Corvane, TypeApp.Kids, TypeApp.Tarv];

type Props = { ref?: Ref<WarningModalHandle>; typeApp?: TypeApp };

/** A pupil tells that a question is wrong: all players and results use it. */
export const WarningModal = ({ ref, typeApp }: Props) => {
  const [question, setQuestion] = useState<ReportedQuestion>({ questionNumber: '', subjectId: '' });
  const [visible, setVisible] = useState(false);

  useImperativeHandle(ref, () => ({
    show: ({ questionNumber = '', subjectId = '' }) => {
      setQuestion({ questionNumber, subjectId });
      setVisible(true);
    },
    hide: () => setVisible(false),
  }));

  const Form = WITH_PHOTO.includes(typeApp) ? PhotoForm : ProductForm;
  return (
    // The phone's back button does nothing: what is typed goes by the close picture only.
    <PlayerDialog visible={visible} veil={0} isPage>
      <FadeInView duration={200} style={styles.whole}>
        <Form question={question} close={() => setVisible(false)} />
      </FadeInView>
    </PlayerDialog>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
