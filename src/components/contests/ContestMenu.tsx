/*
 * Draws the menu of a contest, either AMC or Bebras: its logo, rounds and description, and below
 * them the entries that lead on. The contest's card arrives in the route params, and the pupil's
 * AMC group is worked out from the token in the store. `entriesOf` turns the two into a list of
 * titles with navigation targets, and a press hands the target's name and params to `navigate`.
 */
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { InternationalExamCard } from '@/shared/constants/contests';
import { InternationalType } from '@/shared/constants/enums';
import { amcGroup, renderIconAmc } from '@/shared/contestCards';
import { images } from '@/shared/images';
import type { Target } from '@/shared/navigation/routes';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { HeaderNavigationUI } from '@/shared/widgets/HeaderNavigationUI';
import { SeeMoreText } from '@/shared/widgets/SeeMoreText';
import { useAppSelector } from '@/store/hooks';

/** The contest's topics as tests, which a list takes for want of a category. */
const practiceTests = ({ data }: InternationalExamCard) =>
  data?.map(({ name, url, duration }) => ({
    testId: url.split('info/')[1] ?? '',
    title: name,
    duration,
    status: 0,
    totalAgain: 0,
  }));

/**
 * `target` pairs a route name with its params. `titleExam` is also the React key in the menu, so
 * titles must differ within one list.
 */
type Entry = { titleExam: string; target: Target };

/**
 * An AMC contest gets three entries for the group AMC8 and two for any other; Bebras gets three
 * whatever the group.
 */
const entriesOf = (contest: InternationalExamCard, group: string): Entry[] => {
  const { internationalType } = contest;
  // Whatever isn't AMC is treated as Bebras, here as in the header and the menu, so a third type
  // of contest would need its own branch in each.
  const isAmc = internationalType === InternationalType.amc;
  // More than a label: it also completes the route name, as in `InternationalExamAMC`, so
  // rewording it would break the navigation.
  const name = isAmc ? 'AMC' : 'Bebras';
  // Used twice, as the entry's title and as the title of the screen it opens.
  const practice = `Tự luyện ${name}`;
  // The order counts, since the cut below keeps the first two and drops the practice entry.
  // `practiceTests` takes the id from what follows 'info/' in a topic's url, so 'tests/info/12'
  // gives '12' and a url without that part gives an empty id. A contest without topics passes
  // undefined as its data.
  const entries: Entry[] = [
    {
      titleExam: `Thi thử ${name}`,
      target: [`InternationalExam${name}`, { statusbar: 'dark-content' }],
    },
    {
      titleExam: `Khoá học ${name}`,
      target: [
        'InternationalAmcBebrashCourse',
        { internationalType, codeKnowledge: '', statusbar: 'light-content' },
      ],
    },
    {
      titleExam: practice,
      target: [
        'InternalDetail',
        {
          itemData: { testCategoryId: '', data: practiceTests(contest) },
          title: practice,
          internationalType,
          statusbar: 'light-content',
        },
      ],
    },
  ];
  // The older groups have no tests of their own to practise.
  return isAmc && group !== 'AMC8' ? entries.slice(0, 2) : entries;
};

/**
 * A round that the card lacks is left out. The text of a round is its React key, so the rounds of
 * one contest must differ. The description is cut to five lines until the reader asks for more.
 */
const Header = ({ item }: { item: InternationalExamCard }) => {
  const { text: color } = useColors();
  const isAmc = item.internationalType === InternationalType.amc;
  return (
    <>
      <View style={styles.head}>
        <Image source={isAmc ? images.logo_amc : images.icon_taskList} style={styles.logo} />
        <View style={styles.rounds}>
          {[item.round1, item.round2, item.round3].map(
            round =>
              round && (
                <View key={round} style={styles.line}>
                  <View style={[styles.dot, { backgroundColor: color }]} />
                  <Text style={[styles.round, { color }]}>{round}</Text>
                </View>
              ),
          )}
        </View>
      </View>
      <View style={[styles.box, { backgroundColor: item.bgColor }]}>
        <SeeMoreText numberOfLines={5} style={styles.description}>
          {item.description}
        </SeeMoreText>
      </View>
    </>
  );
};

/** What a contest offers: its mock exam, its course, tests to practise. */
export const ContestMenu = ({
  navigation,
  route,
}: ScreenProps<'InternalAmc' | 'InternalBebrash'>) => {
  const { item } = route.params;
  const colors = useColors();
  // The top inset pads the whole screen, the bottom one only the scrolled content. So the list
  // runs down to the screen's edge, yet its last entry can be scrolled clear of the system bar.
  const { top, bottom } = useSafeAreaInsets();
  // The group is worked out inside the selector, so a new token that gives the same group doesn't
  // render the menu again.
  const group = useAppSelector(state => amcGroup(state.auth.token));
  const isAmc = item.internationalType === InternationalType.amc;
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderNavigationUI title={item.title} tintColor={colors.textIntro} navigation={navigation} />
      <ScrollView
        style={{ backgroundColor: colors.colorItemProgress }}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}
      >
        <Header item={item} />
        {entriesOf(item, group).map(({ titleExam, target: [name, params] }) => (
          <Pressable
            key={titleExam}
            role="button"
            onPress={() => navigation.navigate(name, params)}
            style={[styles.entry, shadowStyle.shadowBtn]}
          >
            <Image
              source={isAmc ? renderIconAmc(group) : images.icon_taskList}
              style={styles.picture}
            />
            <Text style={styles.title}>{titleExam}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
};

/**
 * `flexShrink` lets a long round wrap beside its dot instead of running out of the row, and the
 * dot's top margin keeps it level with the first line of that text. Entries are white in either
 * colour mode, which is why their title has a fixed dark colour and not one from the palette.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 100, height: 100, resizeMode: 'contain' },
  rounds: { flex: 1, alignItems: 'flex-end', gap: 6 },
  line: { flexDirection: 'row', gap: 6 },
  dot: { width: 5, height: 5, marginTop: 6, borderRadius: 3 },
  round: { flexShrink: 1, ...textStyle('regular', RFFonsize(10)) },
  box: { padding: 14, borderRadius: 12 },
  description: { lineHeight: RFFonsize(20), ...textStyle('regular', RFFonsize(14), COLORS.WHITE) },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: 60, height: 60, resizeMode: 'contain' },
  title: { flex: 1, ...textStyle('bold', RFFonsize(15), COLORS.DARK_BLUE) },
});
