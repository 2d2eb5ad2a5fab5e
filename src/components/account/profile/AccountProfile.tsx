import { useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { platformName } from '@/platform/device-info';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { BackButton } from '@/shared/widgets/BackButton';
import { useNativeDriver } from '@/shared/widgets/motion';
import { useAppSelector } from '@/store/hooks';
import { ProfileStatisticCard } from './ProfileStatisticCard';

const BAR = platformName === 'ios' ? 44 : 56;
/** The header is closed after so much scrolling. */
const WAY = 140;
/** Height of the name under the picture. */
const NAME = 52;

type RowProps = {
  icon: ImageSourcePropType;
  label: string;
  value?: string;
  onPress: () => void;
};

const MenuRow = ({ icon, label, value, onPress }: RowProps) => (
  <Pressable
    role="button"
    aria-label={label}
    onPress={onPress}
    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
  >
    <Image source={icon} style={styles.rowIcon} />
    <Text style={[styles.rowLabel, { color: useColors().text }]}>{label}</Text>
    {value && <Text style={styles.rowValue}>{value}</Text>}
  </Pressable>
);

/** Who is signed in. The picture shrinks into the title bar while the page scrolls. */
export const AccountProfile = ({ navigation }: ScreenProps<'AccountProfile'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const { displayName, userName, avatar, gradeId } = useAppSelector(s => s.user.userJwt) ?? {};
  const [offset] = useState(() => new Animated.Value(0));
  const follow = (inputRange: number[], outputRange: number[]) =>
    offset.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });

  const face = Math.min(width, height) * 0.27;
  const picture = top + Math.max(width, height) * 0.25;
  const small = BAR - 20;
  // The back button stands before it.
  const closed = { x: 76, y: top + BAR / 2 };

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <Animated.ScrollView
        showsVerticalScrollIndicator={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver,
        })}
        contentContainerStyle={{
          paddingTop: picture + face / 2,
          // The rows can always reach the bar, or the header would stop half open.
          minHeight: height + picture + face / 2 + NAME - top - BAR,
        }}
      >
        <Animated.Text
          numberOfLines={1}
          style={[styles.name, { color: colors.text, opacity: follow([0, 20, 50], [1, 0.5, 0]) }]}
        >
          {displayName || userName}
        </Animated.Text>
        <View style={styles.content}>
          <MenuRow
            icon={require('@/asserts/icon/icon_updatePass.png')}
            label="Đổi mật khẩu"
            value="********"
            onPress={() => navigation.navigate('ChangePassword', { statusbar: 'light-content' })}
          />
          <MenuRow
            icon={require('@/asserts/icon/icon_detailProfile.png')}
            label="Thông tin tài khoản"
            onPress={() =>
              navigation.navigate('ChangeProfileDetail', { statusbar: 'light-content' })
            }
          />
          <ProfileStatisticCard />
        </View>
      </Animated.ScrollView>

      <Animated.View
        style={[
          styles.picture,
          {
            height: picture,
            opacity: follow([0, WAY], [1, 0]),
            transform: [{ translateY: follow([0, picture], [0, -picture]) }],
          },
        ]}
      >
        <Image source={images.avatar_background} style={styles.cover} />
      </Animated.View>
      <Animated.View
        style={[styles.shade, { height: top + BAR, opacity: follow([0, WAY], [0, 1]) }]}
      />
      <View style={[styles.bar, { marginTop: top }]}>
        <BackButton onPress={navigation.goBack} />
        <Animated.Text
          numberOfLines={1}
          style={[styles.barName, { opacity: follow([0, 20, 50], [0, 0.5, 1]) }]}
        >
          {displayName}
        </Animated.Text>
        {gradeId && (
          <View style={styles.grade}>
            <Image source={require('@/asserts/icon/class_icon.png')} style={styles.gradeIcon} />
            <Text aria-label={`Lớp ${gradeId.slice(1)}`} style={styles.gradeNumber}>
              {gradeId.slice(1)}
            </Text>
          </View>
        )}
      </View>
      <Animated.View
        style={[
          styles.face,
          {
            top: -face / 2,
            left: -face / 2,
            transform: [
              { translateX: follow([0, 80, WAY], [width / 2, width / 2, closed.x]) },
              { translateY: follow([0, WAY], [picture, closed.y]) },
              { scale: follow([0, WAY], [1, small / face]) },
            ],
          },
        ]}
      >
        <Avatar avatar={avatar} text={displayName} size={face} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  name: {
    height: NAME,
    padding: 12,
    textAlign: 'center',
    ...textStyle('regular', 20),
  },
  content: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingBottom: 160,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 20,
    borderBottomWidth: 1,
    borderColor: '#E0E0E0',
  },
  pressed: { opacity: 0.6 },
  rowIcon: { width: 24, height: 24, resizeMode: 'contain' },
  rowLabel: { flex: 1, ...textStyle('bold', 16) },
  rowValue: textStyle('bold', 16, COLORS.DARK_BLUE),
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: COLORS.DARK_BLUE,
    pointerEvents: 'none',
  },
  cover: { width: '100%', height: '100%', resizeMode: 'cover' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: COLORS.DARK_BLUE },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: BAR,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  // Beside the small picture.
  barName: {
    flex: 1,
    marginLeft: 56,
    marginRight: 24,
    textAlign: 'center',
    ...textStyle('regular', RFFonsize(17), COLORS.WHITE),
  },
  grade: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  gradeIcon: { position: 'absolute', width: 28, height: 28, resizeMode: 'contain' },
  gradeNumber: textStyle('bold', 12, COLORS.WHITE),
  face: { position: 'absolute', pointerEvents: 'none' },
});
