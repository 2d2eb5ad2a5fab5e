import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { onBackPress } from '@/platform/back-button';

type Props = {
  visible: boolean;
  /** How dark the player behind it gets, from 0 to 1. */
  veil: number;
  /** The phone's back button; without it the dialog stays. */
  onBack?: () => void;
  /** Fills the screen, under all other dialogs. */
  isPage?: boolean;
  children: ReactNode;
};

/**
 * Lies over the player as a part of it, not as a modal of the system: an iPhone shows only one of
 * those at a time, and the end of a test must never be the one that is left out. One that closes
 * under an open list or photo library stays there, empty, over the whole app.
 */
export const PlayerDialog = ({ visible, veil, onBack, isPage, children }: Props) => {
  const latest = useRef(onBack);
  useEffect(() => {
    latest.current = onBack;
  });
  useEffect(() => (visible ? onBackPress(() => latest.current?.()) : undefined), [visible]);

  if (!visible) return null;
  return (
    <View
      role="dialog"
      aria-modal
      accessibilityViewIsModal
      style={[
        styles.layer,
        isPage ? styles.page : styles.centred,
        { backgroundColor: `rgba(0, 0, 0, ${veil})` },
      ]}
    >
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  // The running strip lies over the question, this over both.
  centred: { zIndex: 2, alignItems: 'center', justifyContent: 'center', padding: 24 },
  page: { zIndex: 1 },
});
