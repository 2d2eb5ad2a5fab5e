import { useMemo, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import { useStatusBar } from '@/shared/hooks/useStatusBar';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { lessonPage } from './lessonPage';
import { PlusLessonPicker } from './PlusLessonPicker';

/** Plays a lesson of a Plus course, and the others of its chapter. */
export const VideoCourse1 = ({ navigation, route }: ScreenProps<'VideoCourse1'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  useStatusBar('light-content', COLORS.DARK_BLUE);
  const [lesson, setLesson] = useState(route.params.lesson);
  // Another colour mode must not begin the film anew.
  const [background] = useState(colors.background);
  const page = useMemo(() => lessonPage(lesson.urlLesson, background), [lesson, background]);

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <View style={{ height: top, backgroundColor: COLORS.DARK_BLUE }} />
      <HeaderBack navigation={navigation} />
      <View style={styles.row}>
        <Text style={[styles.label, { color: colors.text }]}>Bài đang xem</Text>
        <PlusLessonPicker
          listLesson={route.params.listLesson}
          lesson={lesson}
          selectLesson={setLesson}
        />
        <Image source={require('@/asserts/icon/icon_book_open.png')} />
      </View>
      <View style={styles.page}>
        <WebView source={page} scalesPageToFit />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 16, marginHorizontal: 16 },
  label: textStyle('bold', RFFonsize(14)),
  page: { height: 300, marginTop: 20 },
});
