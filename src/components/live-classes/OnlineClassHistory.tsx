import {
  ActivityIndicator,
  Image,
  type ImageSourcePropType,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { formatTime } from '@/shared/time';
import { ReloadLink } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RowList, type RowProps } from '@/shared/widgets/RowList';
import { fetchHistoryOnlineFromCourseidAction } from '@/store/classroom/slice';
import type { OnlineClassSchedule } from '@/store/classroom/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { acceptField } from '@/store/request/accept';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { ClassBand } from './ClassBand';
import { HeaderOnline } from './HeaderOnline';
import { OnlineClassStyles } from './styles';

type TimeProps = { icon: ImageSourcePropType; label: string; time: string };

const Time = ({ icon, label, time }: TimeProps) => (
  <View style={OnlineClassStyles.line}>
    <Image source={icon} style={OnlineClassStyles.icon} />
    <Text style={[OnlineClassStyles.text, styles.label]}>{label}</Text>
    <Text style={OnlineClassStyles.time}>{time}</Text>
  </View>
);

/** What a lesson leaves behind; the history itself leads nowhere. */
const BUTTONS = [
  { name: 'Xem lại', icon: images.icon_record, color: '#6BD98B', disabled: false },
  { name: 'Tài liệu', icon: images.icon_documents, color: COLORS._C4C4C4, disabled: true },
  { name: 'Bài tập', icon: images.icon_exercise, color: COLORS._C4C4C4, disabled: true },
];

const OnlineHistoryItem = ({ item }: RowProps<OnlineClassSchedule>) => (
  <View role="group" aria-label={item.scheduleName} style={OnlineClassStyles.card}>
    <View style={OnlineClassStyles.line}>
      <Text numberOfLines={1} style={OnlineClassStyles.name}>
        {item.scheduleName}
      </Text>
      <Text style={OnlineClassStyles.badge}>Kết thúc</Text>
    </View>
    <Time
      icon={images.icon_clocks}
      label="Thời gian diễn ra"
      time={formatTime(item.start_time, 'DD/MM/YYYY, HH:mm ')}
    />
    <Time
      icon={images.icon_idroom}
      label="Thời gian tham gia"
      time={formatTime(item.joinedDate, 'DD/MM/YYYY , HH:mm')}
    />
    <View style={styles.buttons}>
      {BUTTONS.map(({ name, icon, color, disabled }) => (
        <RippleTouchable
          key={name}
          disabled={disabled}
          style={[styles.button, { backgroundColor: color }]}
        >
          <Image source={icon} style={styles.picture} />
          <Text style={styles.caption}>{name}</Text>
        </RippleTouchable>
      ))}
    </View>
  </View>
);

/** The lessons of a class that the pupil has joined. */
export const OnlineClassHistory = ({ route }: ScreenProps<'OnlineClassHistory'>) => {
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const userId = useAppSelector(state => state.user.userJwt?.userId) ?? '';
  const { state, data, reload } = useLoaded(route.params.item.classId ?? '', async classId => {
    const ask = fetchHistoryOnlineFromCourseidAction;
    const reply = await awaitRequest(dispatch, ask, { classId, userId });
    return asList(acceptField(reply, 'listSchedule'));
  });
  const isLoading = state === 'waiting';
  return (
    <View style={styles.screen}>
      <ClassBand>
        <HeaderOnline title="Lịch sử tham gia" />
        {isLoading && <ActivityIndicator size="small" color={COLORS.WHITE} />}
      </ClassBand>
      {isLoading ? (
        <ActivityIndicator
          aria-label="Đang tải"
          size="small"
          color={COLORS._828282}
          style={styles.wait}
        />
      ) : (
        <RowList
          data={data ?? []}
          Row={OnlineHistoryItem}
          ListEmptyComponent={
            <View style={styles.empty}>
              <Text style={OnlineClassStyles.empty}>Không tìm thấy lịch sử!</Text>
              {state === 'failed' && <ReloadLink onReload={reload} />}
            </View>
          }
          contentContainerStyle={{ paddingBottom: bottom + 10 }}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  wait: { marginVertical: 20 },
  empty: { alignItems: 'center' },
  label: { flex: 1 },
  buttons: { flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingVertical: 7,
    borderRadius: 6,
    overflow: 'hidden',
  },
  picture: { width: 16, height: 16, resizeMode: 'contain', tintColor: COLORS.WHITE },
  caption: textStyle('bold', RFFonsize(11), COLORS.WHITE),
});
