/*
 * Loads the pupil's missions and shows them under three tabs, by whether they are finished.
 * MissionScreen owns the request: useLoaded runs it, asList shapes the reply, and the result goes
 * down to MissionTabs. The tabs hold nothing but the chosen index and filter the list they are
 * given, so changing a tab asks the server for nothing. A pressed card travels back up through
 * onPress to openMission. As long as there is no data, a spinner or the offer to load again stands
 * in the middle.
 */
import { useMemo, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openMission } from '@/components/common/missions/openMission';
import { WINDOW } from '@/shared/constants/const';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { FilterTabs } from '@/shared/widgets/FilterTabs';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadFailed } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import { useAppDispatch } from '@/store/hooks';
import { fetchListMissionFromCourseidAction } from '@/store/missions/slice';
import type { MissionRecord } from '@/store/missions/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { MissionCard } from './MissionCard';

/**
 * Label and filter share one entry, so the index of a tab picks both. A mission whose status is
 * absent counts as unfinished: it passes under tabs 0 and 1, but not under 2.
 */
const TABS: [label: string, isShown: (mission: MissionRecord) => boolean][] = [
  ['Tất cả', () => true],
  ['Chưa hoàn thành', ({ status }) => !status],
  ['Đã hoàn thành', ({ status }) => Boolean(status)],
];
const LABELS = TABS.map(([label]) => label);

/**
 * Mounted only once there is data, so the chosen tab lasts as long as data stays set. The key on
 * the list changes with the tab, which mounts a new list that begins at the top instead of keeping
 * the scroll offset of the other tab.
 */
const MissionTabs = ({ data, onPress }: { data: MissionRecord[]; onPress: Open }) => {
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState(0);
  // An index outside TABS falls back to Boolean, which keeps every mission, as each is an object.
  const shown = useMemo(() => data.filter(TABS[chosen]?.[1] ?? Boolean), [chosen, data]);
  return (
    <>
      <FilterTabs
        labels={LABELS}
        chosen={chosen}
        onChoose={setChosen}
        lineStyle={styles.underline}
      />
      <RowList
        key={chosen}
        data={shown}
        Row={MissionCard}
        onPress={onPress}
        ListEmptyComponent={
          <View style={styles.empty}>
            <Text style={styles.nothing}>Không có nhiệm vụ</Text>
          </View>
        }
        contentContainerStyle={[styles.list, { paddingBottom: 40 + bottom }]}
      />
    </>
  );
};

type Open = (mission: MissionRecord) => void;

/** All missions of the pupil, finished or not. */
export const MissionScreen = ({ navigation }: ScreenProps<'MissonScreen'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // An empty array is truthy, so a pupil without missions gets the tabs with their empty text
  // below, not the spinner.
  const { state, data, reload } = useLoaded('missions', async () =>
    asList(await awaitRequest(dispatch, fetchListMissionFromCourseidAction, {})),
  );
  // What was done in between counts at once.
  useOnReturn(reload);

  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <View style={[styles.header, { paddingTop: top }]}>
        <HeaderBack title="Nhiệm vụ tự học" color={COLORS.WHITE} navigation={navigation} />
      </View>
      {data && <MissionTabs data={data} onPress={item => openMission(navigation, item)} />}
      {!data && (
        <View style={styles.middle}>
          {state === 'failed' ? (
            <LoadFailed onReload={reload} />
          ) : (
            <ActivityIndicator size="small" color={COLORS.GRAY} />
          )}
        </View>
      )}
    </View>
  );
};

/**
 * The empty box takes its height from the window: 780 / 1.3 gives 600, which puts the text near
 * the middle of the list without measuring it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { backgroundColor: COLORS.DARK_BLUE },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  underline: { height: 3, backgroundColor: COLORS.WHITE },
  list: { gap: 12, padding: 12 },
  empty: { height: WINDOW.height / 1.3, alignItems: 'center', justifyContent: 'center' },
  nothing: textStyle('bold', 14, '#979797'),
});
