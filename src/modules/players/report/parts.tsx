import { type ReactNode, useState } from 'react';
import {
  ActivityIndicator,
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';

export const DescriptionField = (props: TextInputProps) => (
  <TextInput
    multiline
    numberOfLines={4}
    placeholder="Nội dung lỗi bạn gặp phải"
    placeholderTextColor={COLORS.TEXT_HINT}
    {...props}
    style={[styles.field, props.style]}
  />
);

type KindSelectProps = {
  kinds: readonly string[];
  /** None yet: it reads as its name. */
  choice: number | undefined;
  onChoose: (place: number) => void;
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
  /** Of an entry. */
  entryStyle: StyleProp<ViewStyle>;
};

const NAME = 'Phân loại lỗi';

/**
 * The kind of fault, with its list in the form itself. A list of the usual sort is a modal, and an
 * iPhone whose form closes under one keeps an empty layer over the whole app.
 */
export const KindSelect = ({ kinds, choice, onChoose, icon, ...look }: KindSelectProps) => {
  const [isOpen, setOpen] = useState(false);
  const text = (choice !== undefined && kinds[choice]) || NAME;
  return (
    <>
      <Pressable
        role="combobox"
        aria-label={text === NAME ? NAME : `${NAME}: ${text}`}
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[styles.kind, look.style]}
      >
        <Text numberOfLines={1} style={[styles.chosen, look.textStyle]}>
          {text}
        </Text>
        {icon}
      </Pressable>
      {isOpen &&
        kinds.map((label, place) => (
          <Pressable
            key={label}
            role="menuitem"
            aria-selected={place === choice}
            onPress={() => {
              onChoose(place);
              setOpen(false);
            }}
            style={[styles.kind, look.entryStyle]}
          >
            <Text style={look.textStyle}>{label}</Text>
          </Pressable>
        ))}
    </>
  );
};

/**
 * Covers the whole form while it is sent. Not a modal of its own: an iPhone drops the alert that
 * follows if a modal is just going.
 */
export const Busy = ({
  children,
  isBusy,
  close,
}: {
  children: ReactNode;
  isBusy: boolean;
  /** A line that has died takes a minute to say so, and a test's clock runs on. */
  close: () => void;
}) => (
  <View style={styles.all}>
    {children}
    {isBusy && (
      <View role="progressbar" style={styles.veil}>
        <View style={styles.box}>
          <ActivityIndicator size="large" color={COLORS.DARK_BLUE} />
          <Pressable role="button" aria-label="Đóng" onPress={close} style={styles.close}>
            <Icon name="times" size={16} color={COLORS.BLACK} />
          </Pressable>
        </View>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  field: {
    minHeight: 110,
    padding: 12,
    textAlignVertical: 'top',
    ...textStyle('regular', 16, COLORS.TEXT),
  },
  kind: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  chosen: { flex: 1 },
  all: { flex: 1 },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  box: { padding: 44, borderRadius: 12, backgroundColor: COLORS.WHITE },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
