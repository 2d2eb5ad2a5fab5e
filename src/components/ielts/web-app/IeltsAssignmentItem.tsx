/*
 * Draws one IELTS assignment of the school as a card with its kind, dates, state and buttons.
 * `stateOf` works out the wording and the buttons from the status and the end time alone, so it
 * can be called without drawing anything. The card gives it the present time and turns each action
 * into a button, which hands the assignment and a destination to `open`.
 */
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { getIeltsSkillName, getIeltsStatusName } from '@/components/common/ielts/names';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { getIeltsStatusColor } from '@/shared/theme/ielts';
import { textStyle } from '@/shared/theme/text';
import { convertTimeDMY } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { Icon } from '@/shared/widgets/Icon';
import type { IeltsAssignment } from '@/store/ielts/types';

interface Action {
  title: string;
  color: string;
  /**
   * Without one the button is 98 wide, a default set where the buttons are drawn.
   */
  width?: number;
  /**
   * Left out, it means 'start'. Of the actions below, just the one for the result names it.
   */
  to?: 'start' | 'result';
}

const MOCK_TEST = 0;
/**
 * The position in the list is the value compared with `status`, so the order must stay as it is.
 */
const [NEW, IN_PROGRESS, COMPLETED] = [0, 1, 2];

/** What an assignment offers, and how its state is called, at an instant in Unix seconds. */
export const stateOf = ({ endTime, info: { status } }: IeltsAssignment, now: number) => {
  // Both are in Unix seconds. Milliseconds for `now` would make every assignment look long closed.
  const isOpen = endTime >= now;
  // Each entry is an action or false, and the false ones are filtered out below. The order here is
  // the order of the buttons. With status 2 and an end at 2000, an instant of 1500 gives "Retake
  // the test" and "View result", while 2500 leaves "View result" alone.
  const actions: (Action | false)[] = [
    status === NEW && isOpen && { title: 'Start', color: 'rgba(255, 89, 125, 1)' },
    // Also after the end: the web app has the last word.
    status === IN_PROGRESS && { title: 'Continue', color: 'rgba(255, 192, 34, 1)' },
    status === COMPLETED &&
      isOpen && { title: 'Retake the test', color: 'rgba(43, 65, 130, 1)', width: 120 },
    status === COMPLETED && {
      title: 'View result',
      color: 'rgba(0, 167, 127, 1)',
      to: 'result',
    },
  ];
  // A completed assignment is never overdue, however late it is looked at. One in progress with
  // its end at 1000 reads "Overdue" at 1600 and still offers "Continue".
  const isOver = status !== COMPLETED && endTime <= now;
  return {
    text: isOver ? 'Overdue' : (getIeltsStatusName(status) ?? 'Inprogress'),
    actions: actions.filter(action => action !== false),
  };
};

const Time = ({ instant, color }: { instant: number; color: string }) => (
  <View style={styles.line}>
    <Icon name="calendar" size={14} color={color} />
    <Text style={styles.time}>{convertTimeDMY(instant)}</Text>
  </View>
);

type Props = {
  item: IeltsAssignment;
  open: (assignment: IeltsAssignment, to: 'start' | 'result') => void;
};

export const IeltsAssignmentItem = ({ item, open }: Props) => {
  const { info, typeMission, startTime, endTime } = item;
  // Whatever isn't a mock test is drawn as a practice and tagged with the name of its skill.
  const isTest = typeMission === MOCK_TEST;
  // `trustedNow` counts in milliseconds, hence the division. The instant is taken at each drawing
  // and no timer runs here, so a card that passes its end changes when it is next drawn.
  const { text, actions } = stateOf(item, trustedNow() / 1000);
  return (
    <View role="group" aria-label={info.name} style={styles.card}>
      <View style={styles.line}>
        <Image
          source={isTest ? images.icon_baikiemtraV3 : images.icon_baituluyenV3}
          style={styles.kind}
        />
        <Text numberOfLines={1} style={styles.name}>
          {info.name}
        </Text>
        <View style={[styles.tag, { backgroundColor: isTest ? '#15BDA9' : '#FFBF44' }]}>
          <Text style={styles.tagText}>
            {isTest ? 'Mock test' : getIeltsSkillName(info.typePractice)}
          </Text>
        </View>
      </View>
      <View style={styles.times}>
        <Time instant={startTime} color="#55B619" />
        <Time instant={endTime} color="#EE0000" />
      </View>
      <View style={styles.foot}>
        <Text style={[styles.status, { color: getIeltsStatusColor(info.status) }]}>{text}</Text>
        {actions.map(({ title, color, width = 98, to = 'start' }) => (
          <Pressable
            key={title}
            role="button"
            hitSlop={6}
            onPress={() => open(item, to)}
            style={({ pressed }) => [
              styles.button,
              { width, backgroundColor: color },
              pressed && styles.pressed,
            ]}
          >
            <Text style={styles.label}>{title}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
};

/**
 * The left margin of 38 in `times` is the picture's width of 30 plus the gap of 8 in `line`: the
 * dates begin right below the name. Change the three together.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    margin: 15,
    marginTop: 0,
    padding: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 15,
    backgroundColor: COLORS._FAFBFF,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  kind: { width: 30, height: 30 },
  name: { flex: 1, ...textStyle('bold', 14, COLORS.DARK_BLUE) },
  tag: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderTopLeftRadius: 5,
    borderBottomLeftRadius: 5,
    borderTopRightRadius: 15,
    borderBottomRightRadius: 15,
  },
  tagText: textStyle('bold', 10, COLORS.WHITE),
  times: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    gap: 6,
    marginLeft: 38,
  },
  // The card stays light in the dark mode.
  time: textStyle('regular', 12, COLORS._828282),
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 10,
  },
  status: textStyle('bold', 12),
  button: { height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', 14, COLORS.WHITE),
});
