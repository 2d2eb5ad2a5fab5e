/*
 * Shows the rules of a test in a full-screen modal and starts the test from the button at its
 * foot. A press takes a token from `ask`, lets `beginTest` put the question of the state and the
 * start request to the server, and goes by the state that comes back: the player for a test under
 * way, `onOver` for one that is done or being marked. A failure leaves the sheet open for another
 * press. Closing the sheet takes a newer token, so an answer that arrives later no longer
 * navigates or reports anything.
 */
import { useState } from 'react';
import { ActivityIndicator, Image, Modal, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { useLatest } from '@/shared/hooks/useLatest';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { navigateTestPlaying } from '@/shared/navigation/testPlayer';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleButtonAnim } from '@/shared/widgets/RippleButtonAnim';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { SlideUpAnim } from '@/shared/widgets/SlideUpAnim';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { dispatchSync } from '@/store/request/dispatchSync';
import { TestStatus } from '@/store/test/status';
import { getTestStartRequest } from '@/store/test-playing/slice';
import { beginTest } from './beginTest';

/**
 * The delays stagger the entrance of the rules, with gaps that shrink from 300 to 200, 100 and 50.
 * The place in the array gives the number on the badge, and the text serves as React key, so two
 * rules must not share the same wording.
 */
const RULES: [delay: number, text: string][] = [
  [
    100,
    'Câu hỏi bao gồm 4 loại là chọn 1 đáp án, chọn nhiều đáp án, nhập văn bản trả lời và câu hỏi tham khảo không cần trả lời',
  ],
  [400, 'Thời gian làm bài kiểm tra sẽ được đếm lùi dần cho đến khi kết thúc'],
  [600, 'Hãy bỏ qua câu hỏi khó, bạn vẫn có thể quay lại làm tiếp khi còn thời gian'],
  [700, 'Hãy đánh dấu xem lại sau vào câu hỏi nếu bạn chưa chắc chắn về đáp án'],
  [750, 'Bài thi sẽ kết thúc khi hết thời gian hoặc bạn chọn nộp bài'],
];

/**
 * Visibility belongs to the parent: the sheet stays until `closeModal` has made `modalVisible`
 * false.
 */
type Props = {
  modalVisible: boolean;
  closeModal: () => void;
  testId: string;
  /** It was handed in on another device. The sheet has gone by then. */
  onOver: (status: number) => void;
};

/** The rules of a test, and the button that starts it. */
export const TestGuideModal = ({ modalVisible, closeModal, testId, onOver }: Props) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const navigation = useScreenNavigation();
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  // Swaps the button's label for a spinner and nothing more. A second press while it spins takes a
  // newer token, after which the first press returns without touching any state.
  const [isStarting, setStarting] = useState(false);

  // `afterModal` holds a callback back until the modal has left the screen. It learns of that
  // through `onDismiss`, which therefore has to stay wired to the Modal below.
  const { afterModal, onDismiss } = useAfterModal();
  const ask = useLatest();
  // Serves both the cross and the system's request to close, such as the Android back button.
  const close = () => {
    // Whoever closed the sheet doesn't want the player any more.
    ask();
    // The pending `start` returns early once its token is stale, so the spinner has to be cleared
    // here or it would still turn when the sheet is shown again.
    setStarting(false);
    closeModal();
  };

  // Rejections end as null, whether the request failed, the server refused or `beginTest` threw
  // because the sheet was closed. `seen` is the start state, so a test that turns out to be done
  // counts as handed in elsewhere and is reported, not started.
  const start = async () => {
    // Taken before the first await, so that a close or another press during the wait makes it
    // stale.
    const isWanted = ask();
    setStarting(true);
    const found = await beginTest({
      testId,
      token,
      seen: TestStatus.start,
      isWanted,
      start: () => dispatchSync(dispatch, getTestStartRequest, { token, params: { testId } }),
    }).catch(() => null);
    // Has to come before `setStarting(false)`: a newer press may be waiting by now, and its
    // spinner must not be switched off by this one.
    if (!isWanted()) return;
    setStarting(false);
    // The next press tries again.
    if (!found) return;
    // `beginTest` answers with doing, done or marking, so over means one of the last two.
    const isOver = found.status !== TestStatus.doing;
    if (!isOver) navigateTestPlaying(navigation, { testId, isBegun: true });
    closeModal();
    // Comes after `closeModal` because `onOver` may open the result sheet through the same parent
    // state; closing afterwards would hide it again. The wait matters on iOS, where a modal can't
    // be presented while another is still leaving.
    if (isOver) afterModal(() => onOver(found.status));
  };

  return (
    <Modal
      visible={modalVisible}
      animationType="fade"
      transparent
      onRequestClose={close}
      onDismiss={onDismiss}
    >
      <View
        style={[
          styles.screen,
          { paddingTop: top + 10, paddingBottom: bottom + 10, backgroundColor: colors.background },
        ]}
      >
        <View style={styles.panel}>
          <View style={styles.titleRow}>
            <Text role="heading" style={[styles.title, { color: colors.text }]}>
              HƯỚNG DẪN LÀM BÀI KIỂM TRA
            </Text>
            <RippleTouchable aria-label="Đóng" hitSlop={10} onPress={close}>
              <Icon name="times" size={22} color={colors.text} />
            </RippleTouchable>
          </View>
          <ScrollView contentContainerStyle={styles.body} showsVerticalScrollIndicator={false}>
            <ZoomAnim delay={100} style={styles.center}>
              <Image source={require('@/asserts/images/self-learning/test_guide.png')} />
            </ZoomAnim>
            {RULES.map(([delay, text], place) => (
              <SlideUpAnim key={text} width={100} delay={delay} style={styles.rule}>
                <View style={styles.badge}>
                  <Text style={styles.number}>{place + 1}</Text>
                </View>
                <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
              </SlideUpAnim>
            ))}
          </ScrollView>
          <View style={styles.foot}>
            <RippleButtonAnim aria-label="Bắt đầu" onPress={start} containerStyle={styles.start}>
              {isStarting ? (
                <ActivityIndicator aria-label="Đang tải" color={COLORS.WHITE} />
              ) : (
                <>
                  <Text style={styles.startText}>BẮT ĐẦU</Text>
                  <Image
                    source={require('@/asserts/icon/icon_start.png')}
                    style={styles.startIcon}
                  />
                </>
              )}
            </RippleButtonAnim>
          </View>
        </View>
      </View>
    </Modal>
  );
};

/**
 * Also sets the button's radius, 48 / 2 = 24 for round ends, and the bottom padding of the rules,
 * 48 + 40 = 88. The button covers the strip from 16 to 64 above the panel's edge, so the last rule
 * can scroll 24 clear of it.
 */
const START_HEIGHT = 48;

/**
 * `foot` floats over the rules across the full width; `box-none` lets touches beside the button
 * through to the scroll view. `overflow: 'hidden'` keeps the scrolled content inside the panel's
 * rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 10 },
  panel: {
    flex: 1,
    borderWidth: 1,
    borderColor: COLORS.SKY_BLUE,
    borderRadius: 12,
    overflow: 'hidden',
  },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 14 },
  title: { flex: 1, ...textStyle('bold', RFFonsize(14)), textAlign: 'center' },
  body: { paddingHorizontal: 16, paddingBottom: START_HEIGHT + 40, gap: 14 },
  center: { alignItems: 'center' },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: RFSquare(26),
    height: RFSquare(26),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RFSquare(13),
    backgroundColor: COLORS.CORAL,
  },
  number: textStyle('bold', RFFonsize(13), COLORS.WHITE),
  text: { flex: 1, ...textStyle('regular', RFFonsize(13)) },
  foot: {
    position: 'absolute',
    right: 0,
    bottom: 16,
    left: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  start: {
    minWidth: 190,
    height: START_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 28,
    borderRadius: START_HEIGHT / 2,
    backgroundColor: COLORS.SKY_BLUE,
  },
  startText: textStyle('bold', RFFonsize(15), COLORS.WHITE),
  startIcon: { width: 18, height: 18, resizeMode: 'contain', tintColor: COLORS.WHITE },
});
