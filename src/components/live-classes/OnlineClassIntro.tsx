import { Image, RefreshControl, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIpad } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Registration } from './Registration';
import { TeacherCarousel } from './TeacherCarousel';

const POINTS = [
  [
    images.icon_textOnline1,
    'Học sinh được tương tác trực tiếp với thầy cô và các bạn thông qua máy tính, điện thoại, ipad có kết nối Internet.',
  ],
  [
    images.icon_textOnline2,
    'Học sinh chỉ cần ngồi ở nhà tham gia lớp học mà vẫn đảm bảo kiến thức',
  ],
  [images.icon_textOnline3, 'Kết nối học sinh và giáo viên trên khắp mọi miền đất nước'],
  [
    images.icon_textOnline4,
    'Mô hình lớp học nhóm nhỏ dưới 15 học sinh / 1 lớp tạo điều kiện tối đa để học sinh có thể tương tác trực tiếp với giáo viên.',
  ],
  [images.icon_textOnline5, 'Đội ngũ giáo viên nhiệt tình, tâm huyết, giàu kinh nghiệm giảng dạy'],
  [
    images.icon_textOnline6,
    'Nội dung kiến thức bám sát chương trình của Bộ với nhiều dạng bài tập phong phú',
  ],
] as const;

/** What live classes are, for a pupil who has none. */
export const OnlineClassIntro = ({ onRefresh }: { onRefresh: () => void }) => {
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      refreshControl={<RefreshControl refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={{ paddingBottom: bottom + 20 }}
    >
      <TeacherCarousel />
      <Text role="heading" style={[styles.heading, { color: colors.text }]}>
        Giới thiệu lớp học trực tuyến
      </Text>
      <View style={styles.register}>
        <Registration title="Đăng ký ngay" />
      </View>
      {POINTS.map(([icon, text]) => (
        <View key={text} style={styles.point}>
          <Image source={icon} style={{ tintColor: colors.text }} />
          <Text style={[styles.text, { color: colors.textDescription }]}>{text}</Text>
        </View>
      ))}
    </ScrollView>
  );
};

const fontSize = RFFonsize(isIpad() ? 14 : 12);

const styles = StyleSheet.create({
  heading: { textAlign: 'center', ...textStyle('bold', fontSize) },
  register: { alignItems: 'center', marginVertical: 12 },
  point: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginVertical: 8,
    marginHorizontal: 20,
  },
  text: { flex: 1, lineHeight: RFFonsize(16), ...textStyle('regular', fontSize) },
});
