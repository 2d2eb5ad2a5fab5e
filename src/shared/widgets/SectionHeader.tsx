import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { alertMessage } from '@/shared/alerts';
import { images } from '@/shared/images';
import type { PlainRoute } from '@/shared/navigation/routes';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';

type Props = {
  name?: string;
  /** Where the button leads. */
  screen?: PlainRoute;
  color?: string;
  /** The screen doesn't exist yet: the button says so. */
  pendding?: boolean;
  /** Leaves the button out. */
  extend?: boolean;
  /** 0 takes the space above away. */
  marginTop?: number;
  source?: ImageSourcePropType;
};

/** Screens with a light top; all others begin with the dark blue of headers. */
const LIGHT = new Set<PlainRoute>([
  'MyLesson',
  'PracticeSubject',
  'TestSubjects',
  'VideoScreen',
  'DigitalLesson',
  'DetailCourseWare',
]);

/** The title of a section of school work, with a way to all of it. */
export const SectionHeader = ({
  name,
  screen,
  color = COLORS.DARK_BLUE,
  pendding = false,
  extend = false,
  marginTop,
  source = images.icon_baikiemtraV3,
}: Props) => {
  const navigation = useScreenNavigation();
  const open = (to: PlainRoute) => {
    if (pendding) alertMessage('Tính năng đang phát triển', '');
    else navigation.navigate(to, { statusbar: LIGHT.has(to) ? 'dark-content' : 'light-content' });
  };
  return (
    <View style={[styles.row, marginTop === 0 && styles.noMargin]}>
      <View style={styles.title}>
        <Image source={source} style={styles.icon} />
        <Text role="heading" numberOfLines={1} style={[styles.name, { color }]}>
          {name}
        </Text>
      </View>
      {screen && !extend ? (
        <Pressable
          role="button"
          hitSlop={12}
          onPress={() => open(screen)}
          style={({ pressed }) => [styles.more, styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.label}> Xem thêm </Text>
        </Pressable>
      ) : (
        <View style={styles.more} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 20, paddingVertical: 18 },
  noMargin: { marginTop: 0 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, marginRight: 8 },
  icon: { width: 26, height: 26, resizeMode: 'contain' },
  name: { ...textStyle('bold', 16), flexShrink: 1 },
  more: { width: 86, height: 20 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS.PALE_BLUE,
  },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', 11, COLORS.DARK_BLUE),
});
