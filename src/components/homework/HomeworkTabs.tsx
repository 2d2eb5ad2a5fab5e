import { useMemo, useState } from 'react';
import { Image, RefreshControl, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREEN_HEIGHT } from '@/shared/constants/const';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { FilterTabs } from '@/shared/widgets/FilterTabs';
import { RowList } from '@/shared/widgets/RowList';
import type { AssignmentItem } from '@/store/school-online/types';
import { HomeworkItem } from './HomeworkItem';

const { ToDo, Doing, Submit, Done } = AssigmentInfoStatus;

const TABS: [name: string, label: string, statuses?: number[]][] = [
  ['All', 'Tất cả'],
  ['Wating', 'Chờ làm', [ToDo, Doing]],
  ['Done', 'Đã làm xong', [Done]],
  ['Send', 'Đã gửi bài', [Submit]],
];

const LABELS = TABS.map(([, label]) => label);

type Props = {
  data: readonly AssignmentItem[];
  isRefreshing: boolean;
  onPress: (item: AssignmentItem) => void;
  onRefresh: () => void;
};

const Nothing = () => {
  const colors = useColors();
  return (
    <View style={styles.nothing}>
      <Image source={images.Image_List_Empty_School} />
      <Text style={[styles.text, { color: colors.text }]}>Không có bài tập được giao</Text>
    </View>
  );
};

/** The homework of a class, sorted by how far the pupil is with it. */
export const HomeworkTabs = ({ data, isRefreshing, onPress, onRefresh }: Props) => {
  const { bottom } = useSafeAreaInsets();
  const [chosen, setChosen] = useState(0);
  const [isPulled, setPulled] = useState(false);
  const shown = useMemo(() => {
    const statuses = TABS[chosen]?.[2];
    return statuses ? data.filter(({ status }) => statuses.includes(status)) : data;
  }, [chosen, data]);
  return (
    <>
      <FilterTabs labels={LABELS} chosen={chosen} onChoose={setChosen} />
      <RowList
        key={chosen}
        data={shown}
        Row={HomeworkItem}
        onPress={onPress}
        initialNumToRender={10}
        refreshControl={
          <RefreshControl
            refreshing={isPulled && isRefreshing}
            onRefresh={() => {
              setPulled(true);
              onRefresh();
            }}
          />
        }
        ListEmptyComponent={Nothing}
        contentContainerStyle={[styles.list, { paddingBottom: 40 + bottom }]}
      />
    </>
  );
};

const styles = StyleSheet.create({
  list: { gap: 12, padding: 12 },
  nothing: { height: SCREEN_HEIGHT - 250, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: textStyle('regular', RFFonsize(14)),
});
