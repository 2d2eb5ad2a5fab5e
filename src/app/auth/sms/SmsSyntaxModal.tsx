/*
 * Tells the user which text message to send, and to which number, for an account command. The
 * parent opens it through the ref. From there the user can copy the text, open the messaging app
 * with it filled in, or close the guide; closing and sending both leave the screen underneath as
 * well.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { openAddress } from '@/platform/open-outside';
import { copyToClipboard } from '@/shared/clipboard';
import { isIpad, WINDOW } from '@/shared/constants/const';
import { images } from '@/shared/images';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { SMS_SHORT_NUMBER } from '@/shared/settings';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { BackArrow } from '../BackArrow';

export type SmsSyntaxHandle = { show(): void };

type Props = {
  ref: Ref<SmsSyntaxHandle>;
  /** The command that the service carries out. */
  syntaxSMS: string;
  /**
   * Explains the command below it; outside iOS the price of the message is added.
   */
  txtDesc: string;
  /**
   * Must belong to the screen that shows the guide, since `goBack` is called on it.
   */
  navigation: ScreenNavigation;
};

/**
 * Decides how the body is joined to the number in the address, and whether the price is shown.
 */
const isIos = platformName === 'ios';

/** The messaging apps take the text as it stands, blanks included. */
const composer = (message: string) => `sms:${SMS_SHORT_NUMBER}${isIos ? '&' : '?'}body=${message}`;

/** Shows the text message that signs up or resets a password; the user sends it. */
export const SmsSyntaxModal = ({ ref, syntaxSMS, txtDesc, navigation }: Props) => {
  const colors = useColors();
  const [isVisible, setVisible] = useState(false);
  // The parent can only open the guide. Closing stays in here, because it also has to navigate.
  useImperativeHandle(ref, () => ({ show: () => setVisible(true) }));

  // The same string is shown, copied and sent, so the three cannot differ. A command of "ABC"
  // gives "VELMORA ABC".
  const message = `VELMORA ${syntaxSMS}`;
  // Runs for the back arrow and for Android's back button, so both lead to the previous screen and
  // not to the bare one behind the modal.
  const close = () => {
    setVisible(false);
    navigation.goBack();
  };
  // Navigation does not wait for the messaging app. If that app cannot be opened, the error is
  // swallowed and the user still goes back.
  const send = () => {
    openAddress(composer(message)).catch(() => {});
    // The guide goes with its screen.
    navigation.goBack();
  };

  // Shared by the heading, the command and the price, so they change together with the colour
  // mode.
  const text = { color: colors.text };
  return (
    <Modal transparent visible={isVisible} animationType="fade" onRequestClose={close}>
      <View style={styles.veil}>
        <ZoomAnim
          style={[styles.card, shadowStyle.shadowBtn, { backgroundColor: colors.background }]}
        >
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.back}>
              <BackArrow color={colors.iconBack} onPress={close} />
            </View>
            <Image source={require('@/asserts/images/sms.png')} style={styles.picture} />
            <Text role="heading" style={[styles.heading, text]}>
              Nhắn tin theo cú pháp
            </Text>
            <View style={[styles.command, { backgroundColor: colors.backgroundChangeGrade }]}>
              <Text style={[styles.commandText, text]}>
                <Text style={styles.bold}>{message}</Text>
                {' gửi '}
                <Text style={styles.bold}>{SMS_SHORT_NUMBER}</Text>
              </Text>
              <Pressable
                role="button"
                aria-label="Sao chép"
                hitSlop={10}
                onPress={() => copyToClipboard(message)}
                style={({ pressed }) => pressed && styles.pressed}
              >
                <Image source={images.icon_copyZ} style={{ tintColor: colors.text }} />
              </Pressable>
            </View>
            <Text style={[styles.description, { color: colors.textIntro }]}>
              {txtDesc}
              {!isIos && (
                <>
                  (cước phí tin nhắn
                  <Text style={text}> 1.500đ</Text>)
                </>
              )}
            </Text>
            <ButtonSquare title="Gửi ngay" onPress={send} />
          </ScrollView>
        </ZoomAnim>
      </View>
    </Modal>
  );
};

/**
 * The card's width is worked out once, when the module loads: a window of 390 gives 350 on a
 * phone, and one of 800 gives 400 on an iPad. Its height stops at 90% of the screen, and longer
 * content scrolls inside. The negative margin moves the back arrow out into the padding, from 20
 * to 8 off the card's edges.
 */
const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: isIpad() ? WINDOW.width / 2 : WINDOW.width - 40,
    maxHeight: '90%',
    borderRadius: 10,
  },
  content: { padding: 20, alignItems: 'center', gap: 16 },
  back: { alignSelf: 'flex-start', margin: -12 },
  picture: { marginTop: -16 },
  heading: textStyle('bold', RFFonsize(16)),
  command: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 8,
  },
  commandText: { flex: 1, textAlign: 'center', ...textStyle('regular', RFFonsize(14)) },
  bold: textStyle('bold'),
  pressed: { opacity: 0.5 },
  description: { textAlign: 'center', ...textStyle('regular', RFFonsize(13)) },
});
