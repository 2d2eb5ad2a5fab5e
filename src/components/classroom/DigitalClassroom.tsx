/*
 * Loads the lists of the classroom tab into the store and draws them as a timetable and four
 * sections. The screen component asks for the data and decides whether a shimmer covers the
 * content; the inner one reads the store and cuts each list to a few items. Pressed tasks go
 * through the task opener, whose modals are drawn beside the scroll view. A change of token or of
 * the isUpdate flag loads everything again without bringing the shimmer back.
 */
import { useCallback, useEffect, useState } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { DocumentList } from '@/components/common/documents/DocumentList';
import { TabScreen } from '@/components/common/header/TabScreen';
import type { TabProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { trustedNow } from '@/shared/trustedNow';
import {
  getClassDigitalRequest,
  getDocumentRequest,
  getHomeWorkRequest,
  getIELTSRequest,
  getMissionRequest,
} from '@/store/digital-classroom/slice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ClassroomSection, type Section } from './ClassroomSection';
import { ClassroomShimmer } from './ClassroomShimmer';
import { ClassroomTaskList } from './ClassroomTaskList';
import { IeltsMissionList } from './IeltsMissionList';
import { TimeTableWidget } from './timetable/TimeTableWidget';
import { type Task, useTaskOpener } from './useTaskOpener';

const SHOWN = 3;

/**
 * Mounted only while the shimmer is off, so the timetable widget mounts anew after each pull to
 * refresh.
 */
const Sections = ({ onOpen, onReload }: { onOpen: (task: Task) => void; onReload: () => void }) => {
  const { text: color } = useColors();
  const { homeWork, document, mission, ielts } = useAppSelector(state => state.digitalReducer);
  // Copied first, because sort would otherwise reorder the array in the store.
  const documents = [...(document ?? [])]
    .sort((one, other) => other.timeAssign - one.timeAssign)
    .slice(0, SHOWN);
  // The end is in seconds and the clock in milliseconds: an endTime of 1700000000 is compared as
  // 1700000000000. Ended missions drop out before the cut, so they take no place. Here the
  // earliest start comes first, unlike the documents. No copy is needed, as filter already returns
  // a new array.
  const running = (ielts ?? [])
    .filter(({ endTime }) => endTime * 1000 > trustedNow())
    .sort((one, other) => one.startTime - other.startTime)
    .slice(0, SHOWN);
  // The store's own list goes in as list, null included, so that a section can tell waiting from
  // empty; the fallbacks to an empty array serve the content only.
  const sections: Section[] = [
    {
      icon: require('@/asserts/icon/classroom/section_homework.png'),
      title: 'Bài tập về nhà, bài kiểm tra',
      screen: 'ListClassUser',
      list: homeWork,
      content: (
        <ClassroomTaskList homeWork data={homeWork?.data} handleClick={onOpen} color={color} />
      ),
    },
    {
      icon: require('@/asserts/icon/classroom/section_document.png'),
      title: 'Học liệu số đa phương tiện',
      screen: 'MyLesson',
      list: document,
      content: <DocumentList data={documents} color={color} />,
    },
    {
      icon: require('@/asserts/icon/classroom/section_mission.png'),
      title: 'Nhiệm vụ tự học',
      screen: 'MissonScreen',
      list: mission,
      content: (
        <ClassroomTaskList homeWork={false} data={mission} handleClick={onOpen} color={color} />
      ),
    },
    {
      icon: require('@/asserts/icon/classroom/section_ielts.png'),
      title: 'Nhiệm vụ IELTS',
      screen: 'IeltsMission',
      list: ielts,
      content: <IeltsMissionList data={running} color={color} />,
    },
  ];
  // The screen name is the key, so no two sections may lead to the same screen.
  return (
    <>
      <TimeTableWidget />
      {sections.map(section => (
        <ClassroomSection key={section.screen} {...section} onReload={onReload} />
      ))}
    </>
  );
};

/** What the school has set: the week, and the newest of everything. */
export const DigitalClassroom = ({ navigation }: TabProps) => {
  const colors = useColors();
  // It is a route of its own too, where there is no menu.
  const { type: navigator }: { type: string } = navigation.getState();
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const isLoading = useAppSelector(state => state.digitalReducer.isLoading);
  // Changes when a homework was handed in.
  const isUpdate = useAppSelector(state => state.digitalReducer.isUpdate);
  const { openTask, taskModals } = useTaskOpener();

  // Five separate requests, none waiting for another. Without a token nothing is asked. The
  // callback changes with the token, which makes the effect below run again.
  const load = useCallback(() => {
    if (!token) return;
    dispatch(getHomeWorkRequest({ token, size: 20 }));
    dispatch(getMissionRequest({ token }));
    dispatch(getIELTSRequest({ token }));
    dispatch(getClassDigitalRequest({ token }));
    dispatch(getDocumentRequest({ token }));
  }, [dispatch, token]);
  // Until then the sections would be drawn, and the week asked for, only to make way at once.
  const [hasAsked, setAsked] = useState(false);
  /** Only for those who pull, or find nothing yet: a homework handed in must not begin the tab anew. */
  const [isCovered, setCovered] = useState(true);
  // Sets state during render, so React starts over before it draws the children. It cannot loop,
  // since isCovered is false the next time. Before the first effect isLoading may still be false,
  // and hasAsked keeps the cover on until then.
  if (isCovered && hasAsked && !isLoading) setCovered(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the flag's change is the news.
  useEffect(() => {
    load();
    setAsked(true);
  }, [load, isUpdate]);

  // By now hasAsked is true, so the cover stays only as long as isLoading does. A section's own
  // reload calls load alone and leaves the other sections in view.
  const refresh = () => {
    load();
    setCovered(true);
  };

  // The pull spinner is never held, as refreshing stays false: the shimmer shows the wait instead.
  // The back button appears wherever the surrounding navigator is not the tab bar.
  return (
    <TabScreen navigation={navigation} back={navigator !== 'tab'}>
      <ScrollView
        refreshControl={
          <RefreshControl refreshing={false} onRefresh={refresh} tintColor={colors.text} />
        }
      >
        <View style={styles.content}>
          {isCovered ? <ClassroomShimmer /> : <Sections onOpen={openTask} onReload={load} />}
        </View>
      </ScrollView>
      {/* Outside what the shimmer replaces: a reload must not close them. */}
      {taskModals}
    </TabScreen>
  );
};

const styles = StyleSheet.create({
  content: { gap: 16, padding: 15, paddingBottom: 30 },
});
