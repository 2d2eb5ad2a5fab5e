/*
 * Turns homework or missions into at most three task cards, or into an empty panel when there are
 * none. The homeWork flag picks the row type and the words, and also tells TypeScript which item
 * type the data and the click handler share. Both kinds of row fill the same TaskCard and differ
 * in icon, pills and the field that holds the deadline.
 */
import { AssigmentInfoStatus, AssignmentType } from '@/shared/constants/enums';
import { getDisplaySubject } from '@/shared/subjects/display';
import { getSubjectCardImage } from '@/shared/subjects/icons';
import { COLORS } from '@/shared/theme/colors';
import type { SuggestedAssignment } from '@/store/digital-classroom/types';
import type { MissionRecord } from '@/store/missions/types';
import { asList } from '@/store/request/slice';
import { EmptyPanel } from './EmptyPanel';
import { enumIndicator } from './indicator';
import { RoundBadge } from './RoundBadge';
import { Pill, TaskCard } from './TaskCard';

type RowProps<Item> = { item: Item; onPress: () => void };

/**
 * Takes the status of either kind of task. Doing gives the yellow continue sign; any other value,
 * even a missing one, gives start.
 */
const Badge = ({ status }: { status: unknown }) => {
  const isBegun = status === AssigmentInfoStatus.Doing;
  return <RoundBadge sign={isBegun ? 'continue' : 'start'} isYellow={isBegun} />;
};

const HomeworkRow = ({ item, onPress }: RowProps<SuggestedAssignment>) => {
  const isPractice = item.assignmentType === AssignmentType.practice;
  // A status without an entry yields undefined, hence the optional reads in the pill below.
  const status = enumIndicator[item.status];
  return (
    <TaskCard
      icon={
        isPractice
          ? require('@/asserts/icon/classroom/icon_book.png')
          : require('@/asserts/icon/classroom/icon_clock.png')
      }
      kind={isPractice ? 'Bài tự luyện' : 'Bài kiểm tra'}
      name={item.name ?? item.title}
      pills={
        <>
          <Pill text={status?.label} background={status?.background} color={status?.color} />
          <Pill text={item.className} background={COLORS.PALE_BLUE} color={COLORS.DARK_BLUE} />
        </>
      }
      deadline={item.timeEnd}
      onPress={onPress}
    >
      <Badge status={item.status} />
    </TaskCard>
  );
};

/**
 * Done tasks over all tasks: three with one done read "1/3".
 */
const count = (tasks?: { isDone: boolean }[]) => {
  const all = asList(tasks);
  return `${all.filter(({ isDone }) => isDone).length}/${all.length}`;
};

const MissionRow = ({ item, onPress }: RowProps<MissionRecord>) => (
  <TaskCard
    icon={getSubjectCardImage(item.subjectCode)}
    kind={item.subjectName || getDisplaySubject(item.subjectCode)}
    name={item.name ?? item.title}
    pills={
      <>
        <Pill text={`TỰ LUYỆN: ${count(item.listProblem)}`} background="#E4F1FF" color="#0085FF" />
        <Pill text={`KIỂM TRA: ${count(item.listTest)}`} background="#FFEDDF" color="#FE6E02" />
      </>
    }
    deadline={item.endTime}
    onPress={onPress}
  >
    <Badge status={item.status} />
  </TaskCard>
);

/**
 * Ties the data to its handler, so that a homework handler cannot be given along with missions.
 */
type Given<Item> = { data?: readonly Item[] | null; handleClick: (item: Item) => void };
type Props = {
  /** Of the words for an empty list. */
  color?: string;
} & (
  | ({ homeWork: true } & Given<SuggestedAssignment>)
  | ({ homeWork: false } & Given<MissionRecord>)
);

/** The services name it in two ways. */
type Started = { startTime?: number; timeStart?: number };
/**
 * If both names are present, startTime wins. With neither the start is 0, which puts the item
 * behind those that have a time.
 */
const startOf = ({ startTime, timeStart }: Started) => startTime ?? timeStart ?? 0;

/**
 * Sorts a copy, since the data is read-only. Starts 10, 40, 20, 30 give 40, 30, 20; a shorter list
 * is returned whole.
 */
const newest = <Item extends Started>(data: readonly Item[] | null | undefined) =>
  [...(data ?? [])].sort((one, other) => startOf(other) - startOf(one)).slice(0, 3);

/** Home asks for more. The service tells first what is to be done soonest. */
const PRESSING = 5;

/** The three that were given last. */
export const ClassroomTaskList = (props: Props) => {
  // Covers null, undefined and an empty array alike.
  if (!props.data?.length) {
    const text = props.homeWork ? 'Bạn chưa có bài tập về nhà' : 'Bạn chưa có nhiệm vụ nào';
    return <EmptyPanel text={text} color={props.color} />;
  }
  // Homework is cut to the first five in the order received before the newest three are chosen.
  // With starts 1, 2, 3, 4, 5, 9 the sixth item is dropped and 5, 4, 3 are shown. Missions are
  // chosen from the whole list.
  return props.homeWork
    ? newest(props.data.slice(0, PRESSING)).map(item => (
        <HomeworkRow key={item.assignId} item={item} onPress={() => props.handleClick(item)} />
      ))
    : newest(props.data).map(item => (
        <MissionRow key={item._id} item={item} onPress={() => props.handleClick(item)} />
      ));
};
