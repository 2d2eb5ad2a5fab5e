/*
 * Fills the screen with the state of a paused practice: a picture, whatever the caller puts below
 * it, a table of figures and a row of buttons. Opening it through the ref shows the page, asks the
 * server for statistics and starts the animations, all at once. The answer comes back through
 * pauseRes in the store and fills the page already on screen. The table and the buttons are driven
 * by the constants ROWS and BUTTONS, so a caller picks from them and does not build its own.
 */
import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  Modal,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { isMotionReduced, useNativeDriver } from '@/shared/widgets/motion';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { pausePracticeRequest } from '@/store/practice-playing/slice';
import type { PauseStatistics } from '@/store/practice-playing/types';
import { OutlineButton } from '../../shared/OutlineButton';
import { PageHead } from '../../shared/PageHead';
import { type ExitModalHandle, stay, useExit } from './useExit';

type Row = {
  icon: ImageSourcePropType;
  label: string;
  color: string;
  /**
   * undefined leaves the figure blank, while a 0 is shown as 0.
   */
  value: (statistics: PauseStatistics) => number | undefined;
};

/**
 * The order here is the order on the page. The label doubles as the React key, so it must be
 * unique.
 */
const ROWS: Row[] = [
  {
    icon: require('./images/icon_right.png'),
    label: 'Số câu đúng',
    color: COLORS.LIME,
    value: ({ correctAnswer }) => correctAnswer,
  },
  {
    icon: require('./images/icon_incorrect.png'),
    label: 'Số câu sai',
    color: COLORS.RED,
    value: ({ inCorrectAnswer }) => inCorrectAnswer,
  },
  {
    icon: require('./images/icon_skip.png'),
    label: 'Số lần bỏ qua',
    color: COLORS.PERIWINKLE,
    value: ({ totalSkip }) => totalSkip,
  },
  {
    icon: require('./images/icon_percent.png'),
    label: 'Độ chính xác (%)',
    color: COLORS.FLAME,
    value: ({ percentComplete }) => percentComplete,
  },
  {
    icon: require('./images/icon_speed.png'),
    label: 'Tốc độ trả lời (câu/phút)',
    color: COLORS.PERIWINKLE,
    // Scaled by 60 to a rate per minute and rounded up: 0.01 gives 0.6 and shows 1. A missing
    // speed counts as 0, so this row is not blank while the others are.
    value: ({ speed }) => Math.ceil(60 * (speed ?? 0)),
  },
];
/**
 * Found by its label, so this text must stay the same, letter for letter, as the one in ROWS;
 * otherwise the row would remain.
 */
const ROWS_WITHOUT_SKIPS = ROWS.filter(({ label }) => label !== 'Số lần bỏ qua');

/**
 * The names are what callers list in buttons; act in StatisticsPage needs an entry for each.
 */
const BUTTONS = {
  carryOn: { title: 'Tiếp tục', backgroundColor: COLORS.GREEN },
  leave: { title: 'Thoát', backgroundColor: COLORS.ORANGE },
};

type Props = {
  ref?: Ref<ExitModalHandle>;
  problemId: string;
  /** The server's own, unless given. */
  title?: string;
  picture: ImageSourcePropType;
  /** Under the picture. */
  children: (statistics: PauseStatistics) => ReactNode;
  hasSkips?: boolean;
  /**
   * Drawn from left to right in the order given.
   */
  buttons: (keyof typeof BUTTONS)[];
};

/** How the practice goes: fetched anew at each opening, and blank until it is there. */
export const StatisticsPage = (props: Props) => {
  const { ref, problemId, picture, children, hasSkips = true, buttons } = props;
  const token = useAppSelector(state => state.auth.token);
  // Before the first answer this is an empty object. children is called with it too, and so must
  // cope with missing figures.
  const statistics = useAppSelector(state => state.practicePlaying.pauseRes) ?? {};
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const exit = useExit();
  const [scale] = useState(() => new Animated.Value(0));
  const [scaleX] = useState(() => new Animated.Value(0));

  // Sets the value back at once, but hands back an animation that has not started. Without the
  // reset a second opening would begin at 1 and show no growth. With reduced motion it begins at 1
  // on purpose.
  const grow = (value: Animated.Value, duration: number) => {
    value.setValue(isMotionReduced() ? 1 : 0);
    return Animated.timing(value, { toValue: 1, duration, useNativeDriver });
  };

  // No dependency list, so the handle is renewed at every render and show uses the current token
  // and problemId.
  useImperativeHandle(ref, () => ({
    show: () => {
      exit.show();
      dispatch(pausePracticeRequest({ token, params: { problemId } }));
      // The picture grows in both directions for 600 ms while the table unfolds sideways in 400
      // ms. Neither waits for the server.
      Animated.parallel([grow(scale, 600), grow(scaleX, 400)]).start();
    },
  }));

  // At a width of 400 the picture is 220 wide and about 153 high; from 600 on it stays at 330.
  const pictureWidth = Math.min(0.55 * width, 330);
  // Carrying on does the same as the cross in the page's head. leave closes first and goes back
  // once, however often it is tapped.
  const act = { carryOn: exit.close, leave: exit.leave };
  return (
    <Modal visible={exit.visible} animationType="fade" onRequestClose={stay}>
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <PageHead
          title={props.title ?? statistics.title}
          closePicture={require('./images/icon_close.png')}
          onClose={exit.close}
        />
        <ScrollView contentContainerStyle={styles.content}>
          <Animated.Image
            source={picture}
            style={{
              width: pictureWidth,
              height: pictureWidth / 1.44,
              resizeMode: 'contain',
              transform: [{ scale }],
            }}
          />
          {children(statistics)}
          <Animated.View style={[styles.rows, { transform: [{ scaleX }] }]}>
            {(hasSkips ? ROWS : ROWS_WITHOUT_SKIPS).map(({ icon, label, color, value }) => (
              <View key={label} style={styles.row}>
                <Image source={icon} />
                <Text style={styles.label}>{label}</Text>
                <Text style={[styles.value, { color }]}>{value(statistics)}</Text>
              </View>
            ))}
          </Animated.View>
        </ScrollView>
        <View style={styles.buttons}>
          {buttons.map(name => (
            <OutlineButton
              key={name}
              {...BUTTONS[name]}
              color={COLORS.WHITE}
              fontSize={16}
              width={150}
              height={44}
              borderWidth={0}
              borderRadius={22}
              style={styles.button}
              onPress={act[name]}
            />
          ))}
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { alignItems: 'center', gap: 12, padding: 16 },
  rows: { width: '100%', maxWidth: 520, marginTop: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.LINE,
  },
  label: { flex: 1, ...textStyle('regular', 16, COLORS.TEXT) },
  value: textStyle('bold', 18),
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 20, padding: 14 },
  button: { borderRadius: 22, boxShadow: '0 3px 6px rgba(16, 24, 48, 0.25)' },
});
