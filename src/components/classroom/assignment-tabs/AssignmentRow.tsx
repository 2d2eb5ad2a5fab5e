import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { sectionFontSize } from '@/shared/theme/sectionSizing';
import { textStyle } from '@/shared/theme/text';
import { FadeInView } from '@/shared/widgets/FadeInView';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

type Props = {
  place: number;
  picture: ImageSourcePropType;
  name?: string;
  className?: string;
  end: string;
  onPress: () => void;
  /** Above the end: how the pupil stands. */
  children: ReactNode;
};

export const AssignmentRow = ({
  place,
  picture,
  name,
  className,
  end,
  onPress,
  children,
}: Props) => {
  const colors = useColors();
  const soft = [styles.soft, { color: colors.textDescription }];
  return (
    <FadeInView delay={place * 100}>
      <RippleTouchable onPress={onPress} style={styles.row}>
        <Image source={picture} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={[styles.name, { color: colors.text }]}>
            {name}
          </Text>
          <Text numberOfLines={1} style={soft}>
            {className}
          </Text>
        </View>
        <View style={styles.side}>
          {children}
          <Text style={soft}>{end}</Text>
        </View>
      </RippleTouchable>
    </FadeInView>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    borderRadius: 8,
    overflow: 'hidden',
  },
  picture: { width: 34, height: 34, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
  name: textStyle('bold', sectionFontSize(13)),
  soft: textStyle('regular', sectionFontSize(11)),
  side: { alignItems: 'flex-end', gap: 4 },
});
