import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { formatTime } from '@/shared/time';
import type { RowProps } from '@/shared/widgets/RowList';
import type { OnlineClassSchedule } from '@/store/classroom/types';
import { useAppStore } from '@/store/hooks';
import { JoinButton } from './JoinButton';
import { OnlineClassStyles } from './styles';

const ON_NOW = 1;
const OVER = 2;
const statusbar = 'light-content';

type ExtraProps = { name: string; source: ImageSourcePropType; onPress: (() => void) | false };

/** Something that goes with the lesson; pale when the lesson has none. */
const Extra = ({ name, source, onPress }: ExtraProps) => (
  <Pressable
    role="button"
    aria-label={name}
    disabled={!onPress}
    hitSlop={{ top: 8, bottom: 8 }}
    onPress={onPress || undefined}
    style={[styles.extra, !onPress && styles.none]}
  >
    <Image source={source} />
  </Pressable>
);

/** One lesson of a class. `onPress` joins it. */
export const OnlineScheduleItem = ({ item, place, onPress }: RowProps<OnlineClassSchedule>) => {
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const { scheduleStatus, youTubeCode, homework, homeworkLink } = item;
  const hasStatus = scheduleStatus === ON_NOW || scheduleStatus === OVER;

  const replay = () =>
    navigation.navigate('VideoReplay', {
      videoId: youTubeCode,
      arrayVideoId: store.getState().classOnlineReducer.scheduleList.filter(one => one.youTubeCode),
      statusbar,
    });
  const suggest = () =>
    navigation.navigate('TestInfoToDeepLink', {
      itemData: { testCategoryId: homeworkLink },
      title: 'Đề xuất kiểm tra',
      statusbar: 'dark-content',
    });

  return (
    <View role="group" aria-label={item.scheduleName} style={OnlineClassStyles.card}>
      <View style={OnlineClassStyles.line}>
        <Text numberOfLines={1} style={OnlineClassStyles.name}>
          {item.scheduleName}
        </Text>
        <Text style={[OnlineClassStyles.badge, !hasStatus && styles.coming]}>
          {scheduleStatus === OVER ? 'Kết thúc' : 'Đang diễn ra'}
        </Text>
        <JoinButton onPress={scheduleStatus === ON_NOW ? () => onPress(item, place) : undefined} />
      </View>
      <View style={styles.rule} />
      <View style={OnlineClassStyles.line}>
        <Image source={images.icon_idroom} style={OnlineClassStyles.icon} />
        <Text style={[OnlineClassStyles.text, styles.code]}>
          ID phòng học: {item.liveStreamCode}
        </Text>
        <Image source={require('@/asserts/icon/pass_Room.png')} style={OnlineClassStyles.icon} />
        <Text style={[OnlineClassStyles.text, styles.code]}>Mật khẩu: {item.passwordZoom}</Text>
      </View>
      <View style={OnlineClassStyles.line}>
        <Image source={images.icon_clocks} style={OnlineClassStyles.icon} />
        <Text style={[OnlineClassStyles.text, styles.time]}>
          {formatTime(item.start_time, 'DD/MM/YYYY, HH:mm A')}
        </Text>
        <Extra
          name="Xem lại"
          source={images.room_playAgain}
          onPress={Boolean(youTubeCode) && replay}
        />
        <Extra
          name="Tài liệu"
          source={images.icon_roomExcercise}
          onPress={
            Boolean(homework) &&
            (() => navigation.navigate('OnlineDocument', { url: homework, statusbar }))
          }
        />
        <Extra
          name="Đề xuất kiểm tra"
          source={images.icon_roomPdf}
          onPress={Boolean(homeworkLink) && suggest}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  coming: { backgroundColor: COLORS.GREEN, color: COLORS.WHITE },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: COLORS.LINE },
  // As wide as they are: pupils copy them.
  code: { flexShrink: 1, marginRight: 8 },
  time: { flex: 1 },
  extra: { minWidth: 36, alignItems: 'center' },
  none: { opacity: 0.2 },
});
