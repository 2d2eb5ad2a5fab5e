/*
 * Draws one tile of the classroom tab: an icon with a title, a body and a link to the full screen.
 * The body follows from the list: a shimmer while it is null, a failure notice with a reload when
 * isUnanswered says so, and the given content otherwise. The link is there in all three states.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import type { PlainRoute } from '@/shared/navigation/routes';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LoadFailed } from '@/shared/widgets/NoData';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import { isUnanswered } from '@/store/digital-classroom/slice';

/**
 * The route is opened without parameters, which is why it has to be a PlainRoute.
 */
export type Section = {
  icon: ImageSourcePropType;
  title: string;
  /** All of what it shows. */
  screen: PlainRoute;
  /** The list as the store has it: null until the server has answered. */
  list: object | null;
  /**
   * The parent creates this element whatever the list holds, so its props must bear a null list;
   * it is mounted only once there is an answer.
   */
  content: ReactNode;
};
type Props = Section & { onReload: () => void };

/** One kind of school work. Its list stands or fails by itself. */
export const ClassroomSection = ({ icon, title, screen, list, content, onReload }: Props) => {
  const colors = useColors();
  const navigation = useScreenNavigation();
  // The theme's colour comes second and so overrides the dark blue of the base style.
  const more = [styles.moreText, { color: colors.text }];
  return (
    <View style={[styles.box, { backgroundColor: colors.backgroundTile }]}>
      <View style={styles.head}>
        <Image source={icon} />
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
      </View>
      {list === null ? (
        <ShimmerBar width={600} height={110} autoRun style={styles.waiting} />
      ) : isUnanswered(list) ? (
        <LoadFailed onReload={onReload} />
      ) : (
        content
      )}
      <Pressable
        role="link"
        aria-label={`Xem thêm ${title}`}
        hitSlop={8}
        onPress={() => navigation.navigate(screen)}
        style={styles.more}
      >
        <Text style={more}>Xem thêm</Text>
        <Image
          source={require('@/asserts/icon/classroom/icon_arrow.png')}
          style={{ tintColor: colors.text }}
        />
      </Pressable>
    </View>
  );
};

/**
 * The shimmer asks for a width of 600, and the maxWidth of 100% cuts it down to the tile.
 */
const styles = StyleSheet.create({
  box: { gap: 10, padding: 12, borderRadius: 16 },
  head: { alignItems: 'center', gap: 6 },
  title: { ...textStyle('bold', RFFonsize(16)), textAlign: 'center' },
  waiting: { maxWidth: '100%', borderRadius: 12 },
  more: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', gap: 4, padding: 6 },
  moreText: textStyle('bold', RFFonsize(13), COLORS.DARK_BLUE),
});
