import { useMemo, useState } from 'react';
import { Image, Pressable, RefreshControl, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SCREEN_HEIGHT } from '@/shared/constants/const';
import { AssigmentInfoStatus } from '@/shared/constants/enums';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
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
  const [chosen, setChosen] = useState(0);
  const [isPulled, setPulled] = useState(false);
  const shown = useMemo(() => {
    const statuses = TABS[chosen]?.[2];
    return statuses ? data.filter(({ status }) => statuses.includes(status)) : data;
  }, [chosen, data]);
  return (
    <>
      <View style={styles.bar}>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} role="tablist">
          {TABS.map(([name, label], place) => (
            <Pressable
              key={name}
              role="tab"
              aria-selected={place === chosen}
              onPress={() => setChosen(place)}
              style={styles.tab}
            >
              <Text style={styles.label}>{label}</Text>
              <View style={[styles.line, place === chosen && styles.chosen]} />
            </Pressable>
          ))}
        </ScrollView>
      </View>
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
        contentContainerStyle={styles.list}
      />
    </>
  );
};

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.DARK_BLUE },
  tab: { height: 40, justifyContent: 'flex-end' },
  label: {
    ...textStyle('bold', RFFonsize(13), COLORS.WHITE),
    paddingHorizontal: 14,
    paddingBottom: 6,
  },
  line: { height: 5 },
  chosen: { backgroundColor: '#FDC214' },
  list: { gap: 12, padding: 12, paddingBottom: 40 },
  nothing: { height: SCREEN_HEIGHT - 250, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: textStyle('regular', RFFonsize(14)),
});
