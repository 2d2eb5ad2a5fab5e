/*
 * Lays out the full-screen modal for a finished test: a title with a cross, a scrolling body that
 * takes the figures as children, and a bar with the buttons to repeat the test or see its details.
 * It keeps no state, so visibility, the restart spinner and what a press does are up to the
 * parent. The overlay is rendered after the button bar and so can cover it as well.
 */
import type { ReactNode } from 'react';
import { Image, Modal, ScrollView, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { isIphoneXAbove, RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';

/**
 * The colour defaults apply when a prop is undefined, so a parent may pass an optional palette's
 * colour straight on without a fallback of its own.
 */
type Props = {
  /**
   * A press on the cross doesn't hide the sheet by itself; the parent has to turn this false in
   * `onClose`.
   */
  isVisible: boolean;
  title?: string;
  background?: string;
  closeColor?: string;
  titleStyle?: TextStyle;
  /** The figures. */
  children?: ReactNode;
  /** Lies over the sheet. */
  overlay?: ReactNode;
  /**
   * Reaches the "Làm lại" button alone. The cross and "Xem chi tiết" don't depend on it, so the
   * pupil can still leave during a restart.
   */
  isRestarting: boolean;
  onClose: () => void;
  onAgain: () => void;
  onDetail: () => void;
};

/** A finished test: its figures, and the ways on from it. */
export const TestResultSheet = ({
  isVisible,
  title,
  background = COLORS.WHITE,
  closeColor = 'red',
  titleStyle,
  children,
  overlay,
  isRestarting,
  onClose,
  onAgain,
  onDetail,
}: Props) => {
  // The sheet fills the whole screen, so it pads itself by the insets to keep the head and the
  // buttons out of the system bars.
  const { top, bottom } = useSafeAreaInsets();
  return (
    <Modal visible={isVisible} transparent animationType="fade" onRequestClose={onClose}>
      <View
        style={[
          styles.sheet,
          { paddingTop: top, paddingBottom: bottom, backgroundColor: background },
        ]}
      >
        <View style={styles.head}>
          <Text role="heading" numberOfLines={2} style={[styles.title, titleStyle]}>
            {title}
          </Text>
          <RippleTouchable aria-label="Đóng" onPress={onClose} style={styles.close}>
            <Icon name="times" size={22} color={closeColor} />
          </RippleTouchable>
        </View>
        <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
          <ZoomAnim style={styles.center}>
            <Image source={images.header_image_list_homework_modal} style={styles.picture} />
          </ZoomAnim>
          {children}
        </ScrollView>
        <View style={styles.buttons}>
          <ButtonSquare
            title="Làm lại"
            isLoading={isRestarting}
            onPress={onAgain}
            containerStyle={styles.button}
          />
          <ButtonSquare
            title="Xem chi tiết"
            onPress={onDetail}
            containerStyle={[styles.button, styles.detail]}
          />
        </View>
        {overlay}
      </View>
    </Modal>
  );
};

/**
 * The cross is taken out of the flow and reaches 8 + 40 = 48 in from the right, which the head's
 * side padding of 50 keeps free. The same padding on the left keeps the title centred. The
 * picture's height keeps a ratio of 230 to 168: at a width of 200 that is about 146.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1 },
  head: { minHeight: 64, justifyContent: 'center', paddingHorizontal: 50, paddingVertical: 8 },
  title: { ...textStyle('bold', RFFonsize(16)), textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
  scroll: { flex: 1, width: '100%', maxWidth: 640, alignSelf: 'center' },
  body: { paddingTop: isIphoneXAbove() ? 40 : 20, paddingHorizontal: 20, paddingBottom: 60 },
  center: { alignItems: 'center', marginBottom: 10 },
  picture: { width: 200, height: (200 * 168) / 230, resizeMode: 'contain' },
  buttons: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  button: { height: 42, marginBottom: 0 },
  detail: { backgroundColor: COLORS.ORANGE },
});
