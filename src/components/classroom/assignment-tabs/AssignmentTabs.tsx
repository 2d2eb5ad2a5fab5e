import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AssignmentType } from '@/shared/constants/enums';
import { useAfterAbsence } from '@/shared/hooks/useAfterAbsence';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { COLORS } from '@/shared/theme/colors';
import { trustedNow } from '@/shared/trustedNow';
import { LinearProgress } from '@/shared/widgets/LinearProgress';
import { MorePill } from '@/shared/widgets/MorePill';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { ShimmerBar } from '@/shared/widgets/ShimmerBar';
import {
  getClassDigitalRequest,
  getHomeWorkRequest,
  getMissionRequest,
  isUnanswered,
} from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { clockAndDay } from '../clockAndDay';
import { Indicator } from '../indicator';
import { useTaskOpener } from '../useTaskOpener';
import { AssignmentRow } from './AssignmentRow';
import { TitleStrip } from './TitleStrip';

const TABS = [
  { title: 'Bài tập về nhà, bài kiểm tra', screen: 'ListClassUser' },
  { title: 'Học liệu số', screen: 'MyLesson' },
  { title: 'Nhiệm vụ tự học', screen: 'MissonScreen' },
] as const;
const TITLES = TABS.map(({ title }) => title);
const [HOMEWORK, COURSES] = [0, 1];
const SHOWN = 5;
const BAR = 40;
const GAP = 8;

/** The first few that are still open, and only these by their end. */
export const stillOpen = <Item,>(
  items: readonly Item[] | null | undefined,
  endOf: (item: Item) => number,
): Item[] =>
  (items ?? [])
    .filter(item => endOf(item) * 1000 > trustedNow())
    .slice(0, SHOWN)
    .sort((one, other) => endOf(other) - endOf(one));

const pictureOf = (kind?: number) =>
  kind === AssignmentType.exam ? images.icon_baikiemtraV3 : images.icon_baituluyenV3;

type Props = {
  /** The host loads: nothing is sure yet. */
  isLoadingRoot?: boolean;
  onRefresh?: () => void;
};

/** What is still open of the school's work, on the home tab. */
export const AssignmentTabs = ({ isLoadingRoot = false }: Props) => {
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const { width } = useWindowDimensions();
  const [chosen, choose] = useState<number>(HOMEWORK);
  const token = useAppSelector(state => state.auth.token);
  const { homeWork, classDigital, mission, isLoading, isUpdate } = useAppSelector(
    state => state.digitalReducer,
  );
  const isPlayerLoading = useAppSelector(state => state.assigmentPlaying.isLoading);
  const isSubmitting = useAppSelector(state => state.assigmentPlaying.loadingSubmit);
  const { openTask, taskModals } = useTaskOpener();

  /** What the list last took: whoever waits for it keeps as much room, or all below would jump. */
  const [height, setHeight] = useState(0);
  useEffect(() => {
    void deviceStorage
      .getTasksHeight()
      .then(text => setHeight(measured => measured || Number(text) || 0));
  }, []);
  const measure = (measured: number) => {
    // A browser tells so of a screen that another one covers.
    if (measured === 0) return;
    setHeight(measured);
    if (chosen === HOMEWORK) void deviceStorage.saveTasksHeight(String(measured));
  };

  const load = () => {
    if (chosen === HOMEWORK) dispatch(getHomeWorkRequest({ token, size: 20 }));
    else dispatch((chosen === COURSES ? getClassDigitalRequest : getMissionRequest)({ token }));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of these may have changed the list.
  useEffect(() => {
    const isHandingIn = isPlayerLoading && isSubmitting && chosen === HOMEWORK;
    if (!isHandingIn) load();
  }, [chosen, isPlayerLoading, isSubmitting, isUpdate]);
  useAfterAbsence(load);

  const rows = () => {
    if (chosen === HOMEWORK) {
      return stillOpen(homeWork?.data, ({ timeEnd }) => timeEnd).map((item, place) => {
        const { clock, day } = clockAndDay(item.timeEnd);
        return (
          <AssignmentRow
            key={item.assignId}
            place={place}
            picture={pictureOf(item.assignmentType)}
            name={item.name}
            className={item.className}
            end={`${clock} ${day}`}
            onPress={() => openTask(item)}
          >
            <Indicator status={item.status} />
          </AssignmentRow>
        );
      });
    }
    if (chosen === COURSES) {
      return stillOpen(classDigital, ({ timeEnd }) => timeEnd).map((item, place) => (
        <AssignmentRow
          key={item.id}
          place={place}
          picture={images.icon_baikiemtraV3}
          name={item.name}
          className={item.classSubjectName}
          end={clockAndDay(item.timeEnd).day}
          onPress={() => navigation.navigate('DetailLesson', { item })}
        >
          <LinearProgress
            progress={item.progress}
            widthProps={80}
            height={5}
            radius={3}
            color={COLORS.FADE_BLUE}
            progressUnfilledColor="#e8edff"
          />
        </AssignmentRow>
      ));
    }
    return stillOpen(mission, ({ endTime }) => endTime).map((item, place) => (
      <AssignmentRow
        key={item._id}
        place={place}
        picture={pictureOf(item.typeMission)}
        name={item.title}
        className={item.classSubjectName}
        end={clockAndDay(item.endTime).day}
        onPress={() => openTask(item)}
      >
        <Indicator status={item.statusMission ?? -1} />
      </AssignmentRow>
    ));
  };

  const list = [homeWork, classDigital, mission][chosen];
  const isWaiting = isLoading || isLoadingRoot || list === null;
  const content = () => {
    if (isWaiting) {
      const bars = height ? Math.floor((height + GAP) / (BAR + GAP)) : 3;
      return Array.from({ length: bars }, (_, bar) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <ShimmerBar key={bar} width={width - 30} height={BAR} autoRun style={styles.bar} />
      ));
    }
    if (isUnanswered(list)) return <LoadFailed onReload={load} />;
    const shown = rows();
    return shown.length > 0 ? shown : <NoData />;
  };
  const { screen } = TABS[chosen] ?? TABS[0];
  return (
    <View style={styles.box}>
      <TitleStrip titles={TITLES} chosen={chosen} onChoose={choose} />
      <View
        onLayout={({ nativeEvent }) =>
          !isWaiting && !isUnanswered(list) && measure(nativeEvent.layout.height)
        }
        style={[styles.list, isWaiting && { minHeight: height }]}
      >
        {content()}
      </View>
      <MorePill onPress={() => navigation.navigate(screen, { statusbar: 'light-content' })} />
      {taskModals}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { marginTop: 16, paddingHorizontal: 15 },
  list: { gap: GAP, marginTop: 12 },
  bar: { borderRadius: 8 },
});
