import { useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertMessage } from '@/shared/alerts';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { formatTime } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { MoreFoot } from '@/shared/widgets/MoreFoot';
import { ReloadLink } from '@/shared/widgets/NoData';
import { RowList } from '@/shared/widgets/RowList';
import type { OnlineClass, OnlineClassSchedule } from '@/store/classroom/types';
import { ClassBand } from './ClassBand';
import { HeaderOnline } from './HeaderOnline';
import { OnlineRecentCard } from './OnlineRecentCard';
import { OnlineScheduleItem } from './OnlineScheduleItem';
import { OnlineClassStyles } from './styles';
import { useLessons } from './useLessons';
import { ZoomJoinGuide } from './ZoomJoinGuide';

const Wait = () => (
  <ActivityIndicator
    aria-label="Đang tải"
    size="small"
    color={COLORS._828282}
    style={styles.wait}
  />
);

const Empty = ({ onReload }: { onReload: () => void }) => (
  <View style={styles.empty}>
    <Image source={images.no_dataOnline} />
    <Text style={OnlineClassStyles.empty}>Hiện tại không có lớp học.</Text>
    <ReloadLink onReload={onReload} />
  </View>
);

const TextDesc = ({ item }: { item: OnlineClass }) => (
  <View style={styles.names}>
    <Text numberOfLines={1} style={styles.subject}>
      {item.subjectName}
    </Text>
    <Text numberOfLines={1} style={styles.name}>
      {item.className}
    </Text>
  </View>
);

/** A live class: the lesson of these days, and all others with what is left of them. */
export const OnlineClassRoom = ({ route }: ScreenProps<'OnlineClassRoom'>) => {
  const { item } = route.params;
  const { bottom } = useSafeAreaInsets();
  const { scheduleList, recents, isLoading, loadingMore, loadMore, tryAgain, reload } = useLessons(
    item.classId,
  );
  const [joined, setJoined] = useState<OnlineClassSchedule>();

  const join = (lesson: OnlineClassSchedule) => {
    // A lesson without a time can't be too early.
    if (!(trustedNow() / 1_000 < lesson.start_time)) return setJoined(lesson);
    const start = formatTime(lesson.start_time, 'HH:mm - DD/MM/YYYY');
    alertMessage('Thông báo', `Hiện tại chưa tới giờ học. Bạn vui lòng quay lại vào ${start}.`);
  };

  return (
    <View style={styles.screen}>
      <ClassBand>
        <HeaderOnline
          title={item.subjectName}
          source={require('@/asserts/icon/icon_clock_history.png')}
          item={item}
        />
        {recents.length === 0 ? (
          <TextDesc item={item} />
        ) : (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.recents}
          >
            {recents.map((lesson, place) => (
              <OnlineRecentCard
                // biome-ignore lint/suspicious/noArrayIndexKey: lessons have no id.
                key={place}
                item={lesson}
                onJoin={() => join(lesson)}
              />
            ))}
          </ScrollView>
        )}
      </ClassBand>
      {isLoading ? (
        <Wait />
      ) : (
        <RowList
          data={scheduleList}
          testID="lessons"
          Row={OnlineScheduleItem}
          onPress={join}
          onEndReached={loadMore}
          onEndReachedThreshold={0.1}
          ListEmptyComponent={<Empty onReload={reload} />}
          ListFooterComponent={
            loadingMore || tryAgain ? (
              <MoreFoot hasMore isLoading={loadingMore} onPress={() => tryAgain?.()} />
            ) : undefined
          }
          contentContainerStyle={{ paddingBottom: bottom + 10 }}
        />
      )}
      {joined && (
        <ZoomJoinGuide
          zoomId={joined.zoomId}
          passwordZoom={joined.passwordZoom}
          hideModal={() => setJoined(undefined)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  wait: { marginVertical: 20 },
  empty: { alignItems: 'center', marginTop: 30 },
  names: { alignItems: 'center', gap: 4, marginHorizontal: 20 },
  subject: textStyle('bold', 16, COLORS.WHITE),
  name: textStyle('bold', 14, COLORS.WHITE),
  recents: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
});
