import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  Keyboard,
  Modal,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
} from 'react-native';
import { platformName } from '@/platform/device-info';
import { WINDOW } from '@/shared/constants/const';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import { type LessonCodeTargets, useLessonCode } from './useLessonCode';

type Props = LessonCodeTargets & {
  showModal: boolean;
  setShowModal: (isShown: false) => void;
  backDropColor?: string;
};

const CLOSED_KEYBOARD = WINDOW.height / (platformName === 'ios' ? 1.65 : 1.85);
const OPEN_KEYBOARD = WINDOW.height / 4;

type SheetProps = { isBusy: boolean; onEnter: (code: string) => void; onClose: () => void };

const Sheet = ({ isBusy, onEnter, onClose }: SheetProps) => {
  const [code, setCode] = useState('');
  const [isRaised, setRaised] = useState(true);
  // A field that merely loses the focus to a button must not move that button away.
  useEffect(() => {
    const hidden = Keyboard.addListener('keyboardDidHide', () => setRaised(false));
    return () => hidden.remove();
  }, []);
  return (
    <>
      <Pressable
        aria-label="Đóng"
        onPress={onClose}
        style={{ height: isRaised ? OPEN_KEYBOARD : CLOSED_KEYBOARD }}
      />
      <SlideUpAnim width={300} duration={250} delay={1} style={styles.sheet}>
        <View style={styles.content}>
          <Text role="heading" style={styles.title}>
            Nhập mã bài học
          </Text>
          <TextInput
            aria-label="Mã bài học"
            autoFocus
            autoCapitalize="characters"
            autoCorrect={false}
            placeholder="Nhập mã bài học tại đây"
            placeholderTextColor={COLORS._828282}
            returnKeyType="go"
            value={code}
            onChangeText={setCode}
            onFocus={() => setRaised(true)}
            onSubmitEditing={() => onEnter(code)}
            style={styles.field}
          />
          <Text style={styles.hint}>
            * Nhập mã bài học được in trong sách bài tập Velmora để truy cập nhanh đến các bài tập
            liên quan trong ứng dụng.
          </Text>
          <View style={styles.buttons}>
            <Pressable
              role="button"
              onPress={onClose}
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            >
              <Text style={styles.leaveText}>Thoát</Text>
            </Pressable>
            <Pressable
              role="button"
              aria-label="Vào học"
              aria-busy={isBusy}
              onPress={() => onEnter(code)}
              style={({ pressed }) => [styles.button, styles.enter, pressed && styles.pressed]}
            >
              {isBusy ? (
                <ActivityIndicator color={COLORS.WHITE} />
              ) : (
                <Text style={styles.enterText}>Vào học</Text>
              )}
            </Pressable>
          </View>
        </View>
      </SlideUpAnim>
    </>
  );
};

/** Takes the code that a workbook prints beside a lesson. Each opening starts empty. */
export const LessonCodeModal = ({ showModal, setShowModal, backDropColor, ...targets }: Props) => {
  const close = () => setShowModal(false);
  const { enter, cancel, isBusy, onDismiss } = useLessonCode({ ...targets, close });
  const leave = () => {
    cancel();
    close();
  };
  useOnLeave(() => {
    if (showModal) leave();
  });
  return (
    <Modal
      visible={showModal}
      transparent
      animationType="fade"
      onRequestClose={leave}
      onDismiss={onDismiss}
    >
      <View style={[styles.screen, { backgroundColor: backDropColor }]}>
        {showModal && <Sheet isBusy={isBusy} onEnter={enter} onClose={leave} />}
      </View>
    </Modal>
  );
};

const buttonText = textStyle('bold', RFFonsize(14));

const styles = StyleSheet.create({
  screen: { flex: 1 },
  sheet: {
    flex: 1,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.WHITE,
  },
  content: { width: '100%', maxWidth: 480, alignSelf: 'center', gap: 14, padding: 20 },
  title: { ...textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE), textAlign: 'center' },
  field: {
    height: 48,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
    ...textStyle('regular', 16, COLORS.DARK_BLUE),
  },
  hint: textStyle('regular', RFFonsize(11), COLORS._828282),
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 20 },
  button: {
    width: 150,
    flexShrink: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: COLORS.FILL_FIELD,
  },
  enter: { backgroundColor: COLORS.TANGERINE },
  pressed: { opacity: 0.7 },
  leaveText: { ...buttonText, color: COLORS.DARK_BLUE },
  enterText: { ...buttonText, color: COLORS.WHITE },
});
