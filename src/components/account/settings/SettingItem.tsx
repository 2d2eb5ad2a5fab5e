/*
 * Draws the rows of the settings list in two kinds: one that is tapped as a whole, and one that
 * carries a switch. Both hand their icon and name to Face, which gives them the same look and puts
 * whatever they pass as end on the right. They keep no state; taps and switch changes go to the
 * caller through onPressItem.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  Pressable,
  type StyleProp,
  StyleSheet,
  Switch,
  Text,
  View,
} from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

type Row = {
  nameItem: string;
  iconItem: ImageSourcePropType;
  /**
   * Applied after the standard icon style, so it can override the size of 20.
   */
  iconLeftStyle?: StyleProp<ImageStyle>;
};

/**
 * The name takes all the free width, which pushes end to the right edge. An end of false or
 * undefined draws nothing.
 */
const Face = ({ nameItem, iconItem, iconLeftStyle, end }: Row & { end?: ReactNode }) => (
  <>
    <View style={styles.holder}>
      <Image source={iconItem} style={[styles.icon, iconLeftStyle]} />
    </View>
    <Text style={[styles.name, { color: useColors().text }]}>{nameItem}</Text>
    {end}
  </>
);

type ItemProps = Row & {
  /** Title of the section that begins with this row. */
  labelTitle?: string;
  /** Rows that lead elsewhere have an arrow. */
  isLeadingOn?: boolean;
  /**
   * Takes no argument here, whereas the switch row's handler of the same name receives the new
   * state.
   */
  onPressItem: () => void;
};

/**
 * The section title stands outside the Pressable, so tapping it does nothing. The spoken label is
 * trimmed because some names are passed with a trailing space.
 */
export const SettingItem = ({ labelTitle, isLeadingOn, onPressItem, ...row }: ItemProps) => (
  <>
    {labelTitle && (
      <Text role="heading" style={styles.section}>
        {labelTitle}
      </Text>
    )}
    <Pressable
      role="button"
      aria-label={row.nameItem.trim()}
      onPress={onPressItem}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Face
        {...row}
        end={isLeadingOn && <Image source={images.icon_right} style={styles.arrow} />}
      />
    </Pressable>
  </>
);

/**
 * The caller owns isEnabled and has to update it in onPressItem; the switch shows that value and
 * not its own.
 */
type SwitchProps = Row & { isEnabled: boolean; onPressItem: (isOn: boolean) => void };

/**
 * The row is a plain View, so the switch itself is what reacts, not the text beside it.
 */
export const SettingItemSwich = ({ isEnabled, onPressItem, ...row }: SwitchProps) => (
  <View style={styles.row}>
    <Face
      {...row}
      end={
        <Switch
          aria-label={row.nameItem}
          value={isEnabled}
          onValueChange={onPressItem}
          trackColor={{ false: '#767577', true: COLORS.DARK_BLUE }}
          thumbColor="#f4f3f4"
        />
      }
    />
  </View>
);

/**
 * The radius of 19 is half the holder's 38, which makes it a circle. Icons are tinted white to
 * stand out on it, so their own colours don't show.
 */
const styles = StyleSheet.create({
  section: {
    marginTop: 24,
    marginBottom: 4,
    textTransform: 'uppercase',
    ...textStyle('bold', RFFonsize(13), COLORS._828282),
  },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14 },
  pressed: { opacity: 0.6 },
  holder: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 19,
    backgroundColor: COLORS.DARK_BLUE,
  },
  icon: { width: 20, height: 20, resizeMode: 'contain', tintColor: COLORS.WHITE },
  name: { flex: 1, ...textStyle('regular', RFFonsize(15)) },
  arrow: { width: 16, height: 16, resizeMode: 'contain', tintColor: COLORS._828282 },
});
