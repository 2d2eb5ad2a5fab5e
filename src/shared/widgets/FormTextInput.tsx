import { type ComponentProps, useState } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  Text,
  TextInput,
  View,
} from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS, lightPalette } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Props = ComponentProps<typeof TextInput> & {
  label?: string;
  error?: string;
  /** The highlighted look. */
  changed?: boolean;
  /** "bottom" draws a line under the field instead of a frame. */
  formStyle?: string;
  suffixIcon?: ImageSourcePropType;
  suffixIconAction?: () => void;
  isShowPassword?: boolean;
};

/** A labelled field. What it doesn't know goes to the text input, a `ref` included. */
export const FormTextInput = ({
  label,
  error = '',
  changed,
  formStyle,
  suffixIcon,
  suffixIconAction,
  isShowPassword,
  onFocus,
  onBlur,
  ...input
}: Props) => {
  const colors = useColors();
  const [isFocused, setFocused] = useState(false);
  return (
    <View style={styles.whole}>
      <Text style={[styles.label, { color: changed ? COLORS.WHITE : colors.text }]}>{label}</Text>
      <View
        style={[
          styles.field,
          formStyle === 'bottom' ? styles.line : styles.frame,
          changed && styles.changed,
        ]}
      >
        <TextInput
          aria-label={label}
          autoCorrect={false}
          autoComplete="off"
          autoCapitalize="none"
          placeholderTextColor={changed ? COLORS.SLATE_BLUE : colors.placeholder}
          style={[
            styles.input,
            isFocused && styles.focused,
            { color: changed ? COLORS.SLATE_BLUE : colors.text },
          ]}
          onFocus={event => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={event => {
            setFocused(false);
            onBlur?.(event);
          }}
          {...input}
        />
        {suffixIcon && (
          <Pressable
            role="button"
            aria-label={input.secureTextEntry ? 'Hiện mật khẩu' : 'Ẩn mật khẩu'}
            onPress={suffixIconAction}
            style={({ pressed }) => [styles.suffix, pressed && styles.pressed]}
          >
            <Image
              source={suffixIcon}
              // The highlighted field is light in either mode.
              style={{
                tintColor: isShowPassword ? (changed ? lightPalette : colors).textHeading : 'red',
              }}
            />
          </Pressable>
        )}
      </View>
      {error !== '' && (
        <Text role="alert" style={styles.error}>
          {error}
        </Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { marginBottom: 20 },
  label: textStyle('bold', RFFonsize(16)),
  field: { height: 45, flexDirection: 'row', alignItems: 'center', borderColor: COLORS.DARK_BLUE },
  frame: { marginTop: 5, borderWidth: 0.5, borderRadius: 5 },
  line: { borderBottomWidth: 1 },
  changed: { backgroundColor: COLORS.PALE_BLUE },
  input: { flex: 1, height: '100%', paddingHorizontal: 10, ...textStyle('regular') },
  // Android asks the password keeper about a field that is laid out after it has joined the window.
  // Screens join with their fields laid out already: nothing was asked until one changed.
  focused: { paddingRight: 11 },
  suffix: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  error: { marginTop: 5, ...textStyle('regular', RFFonsize(13), 'orange') },
});
