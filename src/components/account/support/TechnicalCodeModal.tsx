/*
 * Asks for a code in a dialog and opens SupportCenter when it equals the one technicalCodeOf gives
 * for the device's present date. The parent keeps the component mounted and opens it through the
 * ref, while visibility and typed text live in here. The send button and the keyboard's submit key
 * run the same check, which closes the dialog before it navigates or reports a wrong code.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { alertMessage } from '@/shared/alerts';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DialogShade } from '@/shared/widgets/DialogShade';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { technicalCodeOf } from './technicalCode';

type ButtonProps = { title: string; icon: IconName; color: string; onPress: () => void };

const Button = ({ title, icon, color, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({ pressed }) => [
      styles.button,
      { backgroundColor: color },
      pressed && { opacity: 0.7 },
    ]}
  >
    <Icon name={icon} size={14} color={COLORS.WHITE} />
    <Text style={styles.label}>{title}</Text>
  </Pressable>
);

/**
 * Opening is all that a parent can do; the dialog closes itself.
 */
export interface TechnicalCodeModalRef {
  show(): void;
}

/** Lets into the support centre who knows the code of the day: support staff tell it by phone. */
export const TechnicalCodeModal = ({ ref }: { ref?: Ref<TechnicalCodeModalRef> }) => {
  const navigation = useScreenNavigation();
  const [visible, setVisible] = useState(false);
  const [code, setCode] = useState('');
  const hide = () => setVisible(false);
  // The handle is made once, hence the empty dependency list. It uses nothing but state setters,
  // which React keeps the same for the life of the component, so it cannot go stale.
  useImperativeHandle(
    ref,
    () => ({
      show: () => {
        // Clearing on opening covers every way the dialog may have been closed before.
        setCode('');
        setVisible(true);
      },
    }),
    [],
  );

  // Hides first in both cases, so after a wrong code the user has to open the dialog again and
  // starts with an empty field.
  const check = () => {
    hide();
    // Upper-cased here because autoCapitalize only guides the on-screen keyboard. On a Sunday 5
    // March the month index 2 gives C, weekday 0 gives A and the day gives 05, so "ca05" is
    // accepted as CA05. The date is read at each check: a dialog left open past midnight wants the
    // new day's code.
    if (code.toUpperCase() === technicalCodeOf(new Date())) navigation.navigate('SupportCenter');
    else alertMessage('Thông báo', 'Mã không chính xác');
  };

  return (
    <DialogShade visible={visible} onClose={hide} padding={0} color="rgba(0,0,0,0.4)">
      <View role="dialog" aria-label="Mã số kỹ thuật" style={styles.panel}>
        <View style={styles.head}>
          <Text role="heading" style={styles.title}>
            Mã số kỹ thuật
          </Text>
        </View>
        <View style={styles.body}>
          <TextInput
            aria-label="Nhập mã code"
            placeholder="Nhập mã code"
            placeholderTextColor={COLORS._828282}
            value={code}
            onChangeText={setCode}
            autoFocus
            autoCorrect={false}
            autoComplete="off"
            autoCapitalize="characters"
            onSubmitEditing={check}
            style={styles.input}
          />
          <View style={styles.buttons}>
            <Button title="Thoát" icon="arrow-left" color="#999999" onPress={hide} />
            <Button title="Gửi đi" icon="location-arrow" color={COLORS.DARK_BLUE} onPress={check} />
          </View>
        </View>
      </View>
    </DialogShade>
  );
};

/**
 * The panel hides its overflow so that the coloured head follows the rounded corners. The buttons
 * may shrink: on a screen 320 wide the panel is 256, its padding leaves 216, and two buttons of
 * 120 with a gap of 10 would need 250.
 */
const styles = StyleSheet.create({
  panel: { width: '80%', maxWidth: 400, borderRadius: 12, overflow: 'hidden' },
  head: {
    minHeight: 80,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.DARK_BLUE,
  },
  title: textStyle('bold', RFFonsize(18), COLORS.WHITE),
  body: {
    minHeight: 180,
    justifyContent: 'space-evenly',
    gap: 20,
    padding: 20,
    backgroundColor: COLORS.WHITE,
  },
  input: {
    height: 48,
    borderBottomWidth: 1,
    borderColor: COLORS._C4C4C4,
    textAlign: 'center',
    ...textStyle('regular', RFFonsize(17), COLORS.TEXT_STRONG),
  },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly', gap: 10 },
  button: {
    width: 120,
    height: 44,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 22,
  },
  label: textStyle('bold', RFFonsize(14), COLORS.WHITE),
});
