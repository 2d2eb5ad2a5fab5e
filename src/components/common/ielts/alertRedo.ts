import { showAlert } from '@/platform/alert';

/** Work that is in lies one tap from being done again: the pupil has to mean it. */
export const alertRedo = (work: 'practice' | 'test', redo: () => void): void =>
  showAlert('Redo', `Do you want to do this ${work} again? You will begin with no answers.`, [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Redo', onPress: redo },
  ]);
