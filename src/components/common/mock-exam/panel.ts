import { StyleSheet } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import type { MockExamTestInfo } from '@/store/mock-exam/types';

/** How the pupil stands with a test. */
export const MockExamStatus = { toDo: 0, doing: 1, done: 2, doneWithoutScores: 6 } as const;

export interface PanelProps {
  info: MockExamTestInfo;
  isStarting: boolean;
  /** Begins the test, goes on with it, or begins it again. */
  onStart: () => void;
  onClose: () => void;
}

/** A figure that isn't there gives no row. */
export const floorOf = (value: number | null | undefined): number | undefined =>
  value === undefined || value === null ? undefined : Math.floor(value);

export const panelStyles = StyleSheet.create({
  title: { ...textStyle('bold', RFFonsize(16)), textAlign: 'center' },
  text: { ...textStyle('regular', RFFonsize(14)), marginVertical: 8, textAlign: 'center' },
  picture: {
    width: 200,
    // On a small phone the buttons below would be out of sight, and nothing would tell of them.
    height: Math.max(80, Math.min(146, WINDOW.height - 580)),
    marginVertical: 8,
    alignSelf: 'center',
    resizeMode: 'contain',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 16 },
  button: { width: 120, marginBottom: 0 },
  leave: { backgroundColor: COLORS.ORANGE },
});
