import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertErrApi } from '@/shared/alerts';
import { SCREEN_WIDTH } from '@/shared/constants/const';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadFailed } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { lessonSelfStudyApi } from '@/store/lesson/api';
import { getBookRequest } from '@/store/lesson/slice';
import type { BookGroupRecord } from '@/store/lesson/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { type BookSwitcherHandle, BookSwitcherModal } from './BookSwitcherModal';
import { BookEnumMap } from './bookSeries';
import { Cover } from './Cover';
import { dataOf } from './dataOf';
import { SeriesPicture } from './SeriesPicture';

type CardProps = { item: BookGroupRecord; onPress: () => void };

const BookCard = ({ item, onPress }: CardProps) => (
  <RippleTouchable aria-label={item.text} onPress={onPress}>
    <Cover source={require('@/asserts/images/self-learning/bg_book.png')} style={styles.card}>
      <View style={styles.band}>
        <Text numberOfLines={2} style={styles.name}>
          {item.text}
        </Text>
      </View>
      <SeriesPicture series={item} size={70} />
    </Cover>
  </RippleTouchable>
);

/** The textbook series of a subject. The server remembers which one the pupil follows. */
export const BookScreen = ({ navigation, route }: ScreenProps<'Book'>) => {
  const { item: subject, id: subjectId } = route.params;
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const gradeCode = useAppSelector(state => state.user.userJwt?.gradeId) ?? '';
  const {
    state,
    data: books = [],
    reload,
  } = useLoaded(`${subject.id}/${gradeCode}`, async () => {
    const payload = { subjectCode: subject.id, gradeCode };
    return asList(dataOf(await awaitRequest(dispatch, getBookRequest, payload)));
  });

  const modal = useRef<BookSwitcherHandle>(null);
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  const ask = useLatest();
  const [isBusy, setBusy] = useState(false);

  const forget = () => {
    ask();
    setBusy(false);
  };
  const choose = async ({ id: code, text: nameBook }: BookGroupRecord) => {
    const isNewest = ask();
    setBusy(true);
    const reply = await lessonSelfStudyApi.postBookApi({ subjectId, code }).catch(() => null);
    if (!isNewest()) return;
    setBusy(false);
    if (reply?.success !== true)
      return alertErrApi(
        undefined,
        'Chưa chọn được bộ sách này. Bạn hãy thử lại sau hoặc chọn bộ khác nhé.',
      );
    modal.current?.closeModal();
    leaving.current = setTimeout(() => {
      if (!navigation.isFocused()) return;
      const bgBook = BookEnumMap.get(code)?.color;
      navigation.navigate('LessonProblem', { subjectId, bgBook, nameBook });
    }, 500);
  };

  const empty = {
    waiting: <ActivityIndicator aria-label="Đang tải" color={COLORS.GRAY} />,
    failed: <LoadFailed onReload={reload} />,
    shown: <Text style={styles.empty}>Không có bộ sách nào.</Text>,
  };
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderBack
        viewDark
        title="Bài giảng"
        color={colors.text}
        backgroundColor={COLORS.TRANSPARENT}
        navigation={navigation}
      />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}
      >
        <Cover source={require('@/asserts/images/self-learning/banner.png')} style={styles.banner}>
          <Text role="heading" numberOfLines={1} style={styles.subject}>
            {subject.text}
          </Text>
        </Cover>
        {books.length > 0 ? (
          <View style={styles.books}>
            {books.map(item => (
              <BookCard
                key={String(item.id)}
                item={item}
                onPress={() => {
                  clearTimeout(leaving.current);
                  modal.current?.openModal(item);
                }}
              />
            ))}
          </View>
        ) : (
          empty[state]
        )}
      </ScrollView>
      <BookSwitcherModal ref={modal} isBusy={isBusy} onChoose={choose} onClose={forget} />
    </View>
  );
};

/** Two in a row, as large as the picture at most, but for tablets. */
const CARD_WIDTH = Math.min(240, (SCREEN_WIDTH - 45) / 2);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { alignItems: 'center', gap: 20 },
  banner: {
    width: Math.min(SCREEN_WIDTH - 30, 560),
    aspectRatio: 343 / 150,
    alignItems: 'center',
  },
  subject: {
    marginTop: 24,
    paddingHorizontal: 20,
    ...textStyle('bold', RFFonsize(24), COLORS.WHITE),
  },
  books: {
    width: 2 * CARD_WIDTH + 15,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 15,
  },
  card: {
    width: CARD_WIDTH,
    aspectRatio: 177 / 237,
    alignItems: 'center',
  },
  band: {
    width: '100%',
    height: '38%',
    justifyContent: 'center',
    marginBottom: 12,
    paddingHorizontal: 20,
  },
  name: { ...textStyle('bold', RFFonsize(16), COLORS.WHITE), textAlign: 'center' },
  empty: { ...textStyle('regular', RFFonsize(14), COLORS.GRAY), textAlign: 'center' },
});
