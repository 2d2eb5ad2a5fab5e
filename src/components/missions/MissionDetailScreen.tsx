import { useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  type PracticeInfoHandle,
  PracticeInfoModal,
} from '@/components/common/practice/PracticeInfoModal';
import { useTestOpener } from '@/components/common/tests/useTestOpener';
import { WINDOW } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { convertDateAndYear, convertTime } from '@/shared/time';
import { CollapsingHeaderScreen } from '@/shared/widgets/CollapsingHeaderScreen';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { StickyBackHeader } from '@/shared/widgets/StickyBackHeader';
import { getMissionRequest } from '@/store/digital-classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import { fetchListMissionDetailFromCourseidAction } from '@/store/missions/slice';
import type { MissionDetailRecord } from '@/store/missions/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { MissionSkeleton } from './MissionSkeleton';
import { Band, PracticeRow, SectionTitle, TestRow } from './TaskCard';
import { groupTests } from './testGroups';

type TasksProps = {
  mission: MissionDetailRecord;
  onPractice: PracticeInfoHandle['show'];
  onTest: (testId: string, title: string) => void;
};

const Tasks = ({ mission, onPractice, onTest }: TasksProps) => {
  const colors = useColors();
  const practices = asList(mission.listProblem);
  const tests = asList(mission.listTest);
  const text = { color: colors.text };
  return (
    <>
      {practices[0] && (
        <>
          {mission.description ? (
            <HtmlView html={mission.description} tagsStyles={{ p: text, span: text, div: text }} />
          ) : null}
          <SectionTitle title="Tự luyện" />
          <Band title={practices[0].problemHierachy?.problemHierarchyName} />
        </>
      )}
      {practices.map(task => (
        <PracticeRow
          key={task.problemId}
          task={task}
          onPress={() => onPractice(String(task.problemId), task.problemName)}
        />
      ))}
      {tests.length > 0 && <SectionTitle title="Kiểm tra" />}
      {groupTests(tests).map(({ category, tests: ofCategory }) => (
        <View key={category.testCategoryId} style={styles.group}>
          <Band title={category.testCategoryName} />
          {ofCategory.map(task => (
            <TestRow
              key={task.testId}
              task={task}
              onPress={() => onTest(String(task.testId), task.testName)}
            />
          ))}
        </View>
      ))}
    </>
  );
};

/** The practices and tests of one mission. */
export const MissionDetailScreen = ({ navigation, route }: ScreenProps<'MissonDetail'>) => {
  const { _id, title = 'Nhiệm vụ được giao', endTime } = route.params.item;
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const practice = useRef<PracticeInfoHandle>(null);
  const { askAndOpenTest, asked, testModals } = useTestOpener();

  const { state, data, reload } = useLoaded(_id, async missionId => {
    const mission = await awaitRequest(dispatch, fetchListMissionDetailFromCourseidAction, {
      missionId,
    });
    // An error comes as a reply, too. Null is an empty list.
    if (mission.listProblem === undefined && mission.listTest === undefined)
      throw new Error('No mission');
    return mission;
  });
  // What was done in between counts at once.
  useOnReturn(reload);

  const leave = () => {
    navigation.goBack();
    // The classroom tab shows the first missions.
    dispatch(getMissionRequest({}));
  };
  const deadline = endTime
    ? `Hạn Cuối: ${convertTime(endTime * 1000)} ${convertDateAndYear(endTime * 1000)}`
    : '';
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <CollapsingHeaderScreen
        height={Math.min(0.4 * WINDOW.width, HIGHEST)}
        stickyHeight={BAR}
        foreground={
          <>
            <Title title={title} />
            <View style={styles.deadline}>
              <Image source={images.icon_missionHeaderV3} style={styles.icon} />
              <Text style={styles.time}>{deadline}</Text>
            </View>
          </>
        }
        sticky={<Title title={title} />}
        fixed={<StickyBackHeader onPress={leave} />}
      >
        <View style={[styles.content, { paddingBottom: 40 + bottom }]}>
          {state === 'waiting' && <MissionSkeleton />}
          {state === 'failed' && <LoadFailed onReload={reload} />}
          {data && (
            <Tasks
              mission={data}
              onPractice={(code, name) => practice.current?.show(code, name)}
              onTest={(testId, name) => void askAndOpenTest({ testId, title: name })}
            />
          )}
        </View>
      </CollapsingHeaderScreen>
      <LoadingOverlay isLoading={asked !== undefined} bgColor="transparent" />
      <PracticeInfoModal ref={practice} />
      {testModals}
    </View>
  );
};

const Title = ({ title }: { title: string }) => (
  <View style={styles.bar}>
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  </View>
);

const BAR = 56;
/** On a tablet more would be empty. */
const HIGHEST = 180;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  bar: { height: BAR, justifyContent: 'center', paddingHorizontal: 55 },
  title: { ...textStyle('bold', RFFonsize(16), COLORS.WHITE), textAlign: 'center' },
  deadline: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  icon: { width: 50, height: 55, resizeMode: 'contain' },
  time: textStyle('bold', 14, COLORS.WHITE),
  content: { gap: 12, padding: 15 },
  group: { gap: 12 },
});
