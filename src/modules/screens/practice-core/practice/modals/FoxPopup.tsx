/*
 * Asks whether to stop the exercise, on a card with a fox above it. `useExit` holds the visibility
 * and the ways out; this component links them to its two buttons and hands `show` to the parent
 * through the ref. A system request to close goes to `stay`, not to `close`.
 */
import { type Ref, useImperativeHandle } from 'react';
import { Image, Modal, StyleSheet, Text, View } from 'react-native';
import { isIpad } from '@/shared/theme/playerSizing';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { OutlineButton } from '../../shared/OutlineButton';
import { type ExitModalHandle, stay, useExit } from './useExit';

export const FoxPopup = ({ ref }: { ref?: Ref<ExitModalHandle> }) => {
  const { visible, show, close, leave } = useExit();
  // Only opening is offered to the parent; closing and leaving belong to the buttons.
  useImperativeHandle(ref, () => ({ show }));
  // Shared by both buttons so that they look alike. The radius is half the height (30 of 60, 23 of
  // 46), which rounds the ends fully; change the two together.
  const button = {
    color: '#2B4182',
    fontWeight: '700',
    backgroundColor: '#DCEBFB',
    borderWidth: 0,
    ...(isIpad()
      ? { width: 180, height: 60, borderRadius: 30, fontSize: 20 }
      : { width: 120, height: 46, borderRadius: 23, fontSize: 16 }),
  } as const;
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={stay}>
      <View style={styles.veil}>
        <ZoomAnim style={styles.popup}>
          <Image
            source={require('@/modules/assets/images/kids/icon_fox_popup.png')}
            style={styles.fox}
          />
          <View style={[styles.card, isIpad() && styles.tall]}>
            <Text style={styles.question}>Bạn có chắc chắn muốn dừng bài tập này?</Text>
            <View style={styles.buttons}>
              <OutlineButton {...button} title="Thoát" onPress={leave} />
              <OutlineButton {...button} title="Ở lại" onPress={close} />
            </View>
          </View>
        </ZoomAnim>
      </View>
    </Modal>
  );
};

/**
 * The card is pulled up by 36 under the fox. It comes later and would cover the fox but for
 * `zIndex`. Its top padding of 52 leaves 16 free below the overlap, so a change to one of these
 * numbers calls for the other.
 */
const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  popup: { width: '100%', maxWidth: 480, alignItems: 'center' },
  fox: { zIndex: 1 },
  card: {
    width: '100%',
    marginTop: -36,
    paddingTop: 52,
    paddingBottom: 24,
    paddingHorizontal: 16,
    gap: 22,
    justifyContent: 'space-between',
    borderRadius: 24,
    backgroundColor: '#fff',
  },
  tall: { minHeight: 260 },
  question: {
    textAlign: 'center',
    fontFamily: 'Nunito-Bold',
    fontSize: 18,
    lineHeight: 26,
    color: '#2B4182',
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
