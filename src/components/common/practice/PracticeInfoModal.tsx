import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Image, Modal, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertNetwork } from '@/shared/alerts';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { DOUBLE_TAP } from '@/shared/secondTap';
import { getIconModal, getTextColor } from '@/shared/statistics';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { delay } from '@/shared/time';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { useNativeDriver } from '@/shared/widgets/motion';
import { LoadFailed } from '@/shared/widgets/NoData';
import { StatLine } from '@/shared/widgets/ResultStatRow';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppStore } from '@/store/hooks';
import { unlessRefused } from '@/store/mock-exam/attempt';
import { getPracticeInfo, resetProblemByID } from '@/store/practice/api';
import { getPracticeStatus, PracticeStatus } from '@/store/practice/status';
import type { PracticeInfo } from '@/store/practice/types';
import { practiceFigures } from './practiceFigures';

export interface PracticeInfoHandle {
  /** `name` heads the figures until they are there. Nothing happens while another one is open. */
  show(problemCode: string, name?: string): void;
  hide(): void;
}

type Info = Partial<PracticeInfo>;

interface Shown {
  problemCode: string;
  name?: string;
  /** What a press of the button has found in place of the figures that were shown. */
  news?: Info;
}

/** Whether another device has gone on meanwhile, so that a start would throw its answers away. */
const isOutdated = (seen: Info, now: Info) =>
  seen.status !== now.status ||
  (now.status !== PracticeStatus.doing &&
    (['correctAnswer', 'inCorrectAnswer'] as const).some(
      count => Number(seen[count] ?? 0) !== Number(now[count] ?? 0),
    ));

const Status = ({ status }: Info) => {
  const colors = useColors();
  const isDone = status === PracticeStatus.done;
  return (
    <View style={styles.status}>
      <Image source={images.icon_warning_icon} style={styles.warning} />
      <Text style={styles.statusTitle}>
        {isDone ? 'Bài luyện đã kết thúc' : 'Bài luyện chưa được hoàn thành !'}
      </Text>
      {!isDone && (
        <Text style={[styles.description, { color: colors.text }]}>
          Bạn hãy cố gắng hoàn thành bài luyện tập để đạt được kiến thức
        </Text>
      )}
    </View>
  );
};

/** How a practice goes so far, and the button that starts or continues it. */
export const PracticeInfoModal = ({ ref }: { ref?: Ref<PracticeInfoHandle> }) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  const store = useAppStore();
  const ask = useLatest();
  const [shown, setShown] = useState<Shown>();
  const [isStarting, setStarting] = useState(false);
  const [offset] = useState(() => new Animated.Value(0));

  // Nobody is offered a start before it is known that there is nothing to lose.
  const askInfo = async (code: string): Promise<Info> =>
    unlessRefused(await getPracticeInfo(store.getState().auth.token, code));
  const { state, data, reload } = useLoaded(shown?.problemCode, askInfo);
  const info = shown?.news ?? data;

  const show = (problemCode: string, name?: string) => {
    if (shown) return;
    offset.setValue(0);
    setShown({ problemCode, name });
  };
  const hide = () => {
    ask();
    setStarting(false);
    setShown(undefined);
  };
  useImperativeHandle(ref, () => ({ show, hide }));
  useOnLeave(hide);

  const begin = async ({ problemCode, name }: Shown, seen: Info, isWanted: () => boolean) => {
    const now = await askInfo(problemCode);
    if (!isWanted()) return;
    if (isOutdated(seen, now)) {
      setShown({ problemCode, name, news: now });
      // A second tap was meant for what the button said before.
      return delay(DOUBLE_TAP);
    }
    if (now.status === PracticeStatus.not_done || now.status === PracticeStatus.done) {
      await resetProblemByID(store.getState().auth.token, problemCode);
      if (!isWanted()) return;
    }
    hide();
    navigation.navigate('PracticeCorePlaying', { problemCode, typeApp: TypeApp.Velmora });
  };
  const start = async (practice: Shown, seen: Info) => {
    const isWanted = ask();
    setStarting(true);
    // The next press tries again.
    await begin(practice, seen, isWanted).catch(() => isWanted() && alertNetwork());
    if (isWanted()) setStarting(false);
  };

  const vanish = offset.interpolate({
    inputRange: [0, 60],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Modal transparent visible={shown !== undefined}>
      <View
        style={[
          styles.sheet,
          { paddingTop: top, paddingBottom: bottom, backgroundColor: colors.background },
        ]}
      >
        <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
          {info?.title ?? shown?.name}
        </Text>
        <Animated.ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
            useNativeDriver,
          })}
          contentContainerStyle={styles.body}
        >
          <Animated.View style={{ opacity: vanish, transform: [{ scale: vanish }] }}>
            <ZoomAnim>
              <Image source={images.header_image_list_homework_modal} style={styles.picture} />
            </ZoomAnim>
          </Animated.View>
          {state === 'failed' && <LoadFailed onReload={reload} />}
          {info && (
            <View style={styles.figures}>
              <Status status={info.status} />
              {practiceFigures(info).map(([key, label, value]) => (
                <ZoomAnim key={key}>
                  <StatLine
                    icon={getIconModal(key)}
                    label={label}
                    value={value}
                    color={getTextColor(key)}
                  />
                </ZoomAnim>
              ))}
            </View>
          )}
        </Animated.ScrollView>
        <View style={styles.buttons}>
          {shown && info && (
            <ButtonSquare
              title={getPracticeStatus(info.status)}
              isLoading={isStarting}
              onPress={() => start(shown, info)}
              containerStyle={styles.button}
            />
          )}
          <ButtonSquare
            title="Đóng"
            onPress={hide}
            containerStyle={[styles.button, styles.close]}
          />
        </View>
        <LoadingOverlay
          isLoading={shown !== undefined && state === 'waiting'}
          bgColor="transparent"
          style={{ bottom: BUTTONS_HEIGHT + bottom }}
        />
      </View>
    </Modal>
  );
};

const BUTTONS_HEIGHT = 60;

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  title: {
    minHeight: 64,
    paddingHorizontal: 50,
    paddingVertical: 16,
    ...textStyle('bold', RFFonsize(16)),
    textAlign: 'center',
  },
  body: { alignItems: 'center', paddingHorizontal: 20, paddingBottom: 60 },
  picture: { width: 200, height: 146.087, resizeMode: 'contain' },
  figures: { width: '100%', maxWidth: 560 },
  status: { alignItems: 'center', gap: 4, paddingVertical: 20, marginBottom: 10 },
  warning: { tintColor: COLORS.ALARM },
  statusTitle: { ...textStyle('regular', RFFonsize(14), COLORS.ALARM), textAlign: 'center' },
  description: { ...textStyle('regular', RFFonsize(12)), textAlign: 'center' },
  buttons: {
    height: BUTTONS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 30,
  },
  button: { height: 42, marginBottom: 0 },
  close: { backgroundColor: COLORS.ORANGE },
});
