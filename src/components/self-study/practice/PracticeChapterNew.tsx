/*
 * Shows the chapters of one subject with a picker for the textbook, and above them the practice
 * left unfinished, if there is one. useChapters owns the data and the loading; the screen only
 * passes on the choice of a book and the wish to reload. A chapter leads to its list of practices
 * by navigation, whereas the recent practice is opened in place through usePracticeOpener, whose
 * modal has to be rendered here.
 */
import { useState } from 'react';
import { Image, Pressable, RefreshControl, StyleSheet, Text, View } from 'react-native';
import { usePracticeOpener } from '@/components/common/practice/usePracticeOpener';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { DropdownSelect } from '@/shared/widgets/DropdownSelect';
import { Icon } from '@/shared/widgets/Icon';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { ProgressCard } from '@/shared/widgets/ProgressCard';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import type { PracticeBookGroup, PracticeChapter, RecentPractice } from '@/store/practice/types';
import { BackTitleHeader } from '../BackTitleHeader';
import { ProgressList } from './ProgressList';
import { useChapters } from './useChapters';

type BookPickerProps = {
  books: PracticeBookGroup[];
  current?: PracticeBookGroup;
  onChoose: (book: PracticeBookGroup) => void;
};

/**
 * The current book is found by its id, which gives -1 when none is chosen or it isn't in the list,
 * and the label then falls back to the default. A place without a book is ignored, so onChoose
 * gets a real one. With no books the arrow is left out.
 */
const BookPicker = ({ books, current, onChoose }: BookPickerProps) => (
  <View style={styles.picker}>
    <Text style={styles.pickerLabel}>Bộ Sách: </Text>
    <DropdownSelect
      aria-label="Bộ sách"
      data={books.map(({ name }) => name)}
      selected={books.findIndex(({ id }) => id === current?.id)}
      label={current?.title ?? 'Mặc định'}
      onSelect={place => books[place] && onChoose(books[place])}
      accent={COLORS.DARK_BLUE}
      icon={books.length > 0 && <Icon name="angle-down" size={14} color={COLORS.DARK_BLUE} />}
      style={styles.field}
      textStyle={styles.fieldText}
    />
  </View>
);

type RecentProps = { recent: RecentPractice; onPress: () => void };

/** The practice that the pupil left last, if there is something left of it. */
const RecentPracticeCard = ({ recent, onPress }: RecentProps) => (
  <RippleTouchable aria-label={`Làm tiếp: ${recent.problemName ?? ''}`} onPress={onPress}>
    <ProgressCard
      textTitle={recent.problemName ?? ''}
      textHierachyName={recent.problemHiearchyName}
      progress={recent.process ?? 0}
    />
  </RippleTouchable>
);

/**
 * A missing process counts as 0, so a practice just begun is unfinished; 99 still is, 100 is not.
 * Without a chapter name the card is not shown at all, which also covers a recent practice with
 * nothing in it.
 */
const isUnfinished = ({ problemHiearchyName, process = 0 }: RecentPractice) =>
  Boolean(problemHiearchyName) && process < 100;

/**
 * Given to the list only when nothing is loading, so that it doesn't flash up before the first
 * chapters arrive.
 */
const NoChapters = ({ onReload }: { onReload: () => void }) => (
  <View style={styles.empty}>
    <Image source={images.Image_List_Empty_School} />
    <Text style={styles.emptyText}>Hiện tại không có học phần nào.</Text>
    <Pressable role="button" hitSlop={12} onPress={onReload}>
      <Text style={[styles.emptyText, styles.reload]}>Tải lại dữ liệu</Text>
    </Pressable>
  </View>
);

/** A subject's chapters, by textbook. */
export const PracticeChapterNew = ({ navigation, route }: ScreenProps<'PracticeChapter'>) => {
  const { subjectName } = route.params;
  const { books, current, chapters, recentPractice, isLoading, refresh, chooseBook } = useChapters(
    route.params,
  );
  // Tells a pull from a load that began by itself: the spinner of the list needs both this and
  // isLoading, so the first load shows the overlay alone. It stays true after the first pull.
  const [isPulled, setPulled] = useState(false);
  // While asked is set, the overlay covers the screen.
  const { openPractice, asked, practiceModal } = usePracticeOpener();

  const openChapter = ({ id, name }: PracticeChapter) =>
    navigation.navigate('PracticeProblem', {
      problemHiearchyId: id,
      title: name,
      statusbar: 'dark-content',
    });
  // The opener wants a problemCode, which the recent practice carries as problemId. Without one
  // the tap does nothing.
  const openRecent = () => {
    const { problemId: problemCode, problemName } = recentPractice;
    if (problemCode) openPractice({ problemCode, name: problemName });
  };

  // The overlay waits for chapters only while there are none. A reload with chapters on the screen
  // leaves them visible.
  return (
    <View style={styles.screen}>
      <BackTitleHeader title={subjectName} bgColor={COLORS.WHITE} viewDark />
      <BookPicker books={books} current={current} onChoose={chooseBook} />
      <ProgressList
        data={chapters}
        onPress={openChapter}
        header={
          isUnfinished(recentPractice) ? (
            <RecentPracticeCard recent={recentPractice} onPress={openRecent} />
          ) : undefined
        }
        empty={isLoading ? undefined : <NoChapters onReload={refresh} />}
        refreshControl={
          <RefreshControl
            refreshing={isPulled && isLoading}
            onRefresh={() => {
              // Set together with the reload, so the spinner belongs to this pull from the start.
              setPulled(true);
              refresh();
            }}
          />
        }
      />
      <LoadingOverlay
        isLoading={(isLoading && chapters.length === 0) || asked !== undefined}
        bgColor="transparent"
      />
      {practiceModal}
    </View>
  );
};

/**
 * Has to stand above the styles, which spread it as soon as the module loads.
 */
const text = textStyle('regular', RFFonsize(14), COLORS.DARK_BLUE);

/**
 * Where the shared text is spread, the keys after it win: emptyText replaces its colour, and
 * reload, later in the style array, replaces that one again.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  picker: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 30, paddingBottom: 8 },
  pickerLabel: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
  field: { flex: 1, height: 40, borderWidth: 1, borderColor: COLORS.DARK_BLUE },
  fieldText: { ...text, textAlign: 'left' },
  empty: { alignItems: 'center', gap: 12, paddingTop: 60 },
  emptyText: { ...text, color: COLORS.EXAM_TINT, textAlign: 'center' },
  reload: { color: COLORS.FADE_BLUE, textDecorationLine: 'underline' },
});
