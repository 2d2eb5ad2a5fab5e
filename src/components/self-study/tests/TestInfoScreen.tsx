import { useState } from 'react';
import { ActivityIndicator, Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { beginTest, MARKING_TEXT } from '@/components/common/tests/beginTest';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { navigateTestPlaying, navigateTestResult } from '@/shared/navigation/testPlayer';
import { checkIsNullWithZero } from '@/shared/numbers';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { ResultStatRow } from '@/shared/widgets/ResultStatRow';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { showBriefly } from '@/shared/widgets/Toast';
import { testApi } from '@/store/test/api';
import { TestStatus } from '@/store/test/status';
import type { TestInfo } from '@/store/test/types';
import { testPlayingApi } from '@/store/test-playing/api';

/** One test that a link, a QR code or a lesson names: its last result, and the ways into it. */
export const TestInfoScreen = ({ navigation, route }: ScreenProps<'TestInfoToDeepLink'>) => {
  const testId = route.params.itemData.testCategoryId;
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const ask = useLatest();
  const [isStarting, setStarting] = useState(false);

  const { state, data: info, reload } = useLoaded(testId, id => testApi.testInfo(undefined, id));

  // In the card's place, so that the way back from the player skips it.
  const openPlayer = (isBegun?: boolean) =>
    navigateTestPlaying({ navigate: navigation.replace }, { testId, isBegun });
  const start = async (seen: number) => {
    const isNewest = ask();
    setStarting(true);
    const found = await beginTest({
      testId,
      seen,
      isWanted: () => isNewest() && navigation.isFocused(),
      start: () => testPlayingApi.getTestStart({ params: { testId } }),
    }).catch(() => null);
    if (!isNewest()) return;
    setStarting(false);
    if (!found || !navigation.isFocused()) return;
    if (found.status === TestStatus.doing) return openPlayer(true);
    if (found.status === TestStatus.marking) showBriefly(MARKING_TEXT);
    reload();
  };

  const card = ({ countCorrects, countIncorrects, countQuestion, accuracy, ...test }: TestInfo) => {
    // Some replies carry it as text.
    const status = Number(test.status);
    const isNew = status === TestStatus.start;
    const isRunning = status === TestStatus.doing;
    // The details show all solutions.
    const isOver = !isNew && !isRunning;
    return (
      <>
        <Image source={images.header_image_list_homework_modal} style={styles.picture} />
        <View style={styles.figures}>
          {checkIsNullWithZero(countCorrects) && (
            <ResultStatRow type="True" number={countCorrects} />
          )}
          {checkIsNullWithZero(countIncorrects) && (
            <ResultStatRow type="False" number={countIncorrects} />
          )}
          {checkIsNullWithZero(countQuestion) && <ResultStatRow type="Acur" number={accuracy} />}
        </View>
        <View style={styles.buttons}>
          {isRunning ? (
            // Starting it again would throw away what the pupil has answered.
            <ButtonSquare title="Tiếp tục" onPress={() => openPlayer()} />
          ) : (
            <ButtonSquare
              title={isNew ? 'Bắt đầu' : 'Làm lại'}
              isLoading={isStarting}
              onPress={() => start(status)}
            />
          )}
          <ButtonSquare
            title={isOver ? 'Chi tiết' : 'Quay lại'}
            onPress={() =>
              isOver ? navigateTestResult(navigation, test.testId ?? testId) : navigation.goBack()
            }
            containerStyle={styles.second}
          />
        </View>
      </>
    );
  };

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <View style={styles.head}>
        <Text role="heading" style={[styles.title, { color: colors.text }]}>
          {info?.title}
        </Text>
        <RippleTouchable
          aria-label="Đóng"
          hitSlop={10}
          onPress={() => navigation.goBack()}
          style={[styles.close, { borderColor: colors.text }]}
        >
          <Text style={[styles.closeText, { color: colors.text }]}>X</Text>
        </RippleTouchable>
      </View>
      {state === 'waiting' ? (
        <ActivityIndicator
          aria-label="Đang tải"
          size="large"
          color={COLORS.ORANGE}
          style={styles.busy}
        />
      ) : (
        <ScrollView contentContainerStyle={[styles.body, { paddingBottom: 20 + bottom }]}>
          {info ? (
            card(info)
          ) : (
            <>
              <Text style={styles.none}>No data available</Text>
              <ButtonSquare title="Tải lại" onPress={reload} />
            </>
          )}
        </ScrollView>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: { minHeight: 64, justifyContent: 'center', paddingHorizontal: 56, paddingVertical: 12 },
  title: { ...textStyle('bold', RFFonsize(16)), textAlign: 'center' },
  close: {
    position: 'absolute',
    top: 16,
    right: 16,
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 15,
  },
  closeText: textStyle('bold', 14),
  busy: { flex: 1 },
  body: { alignItems: 'center', gap: 20, paddingHorizontal: 20 },
  picture: { width: 200, height: 146, resizeMode: 'contain' },
  figures: { width: '100%', maxWidth: 560 },
  buttons: { width: '100%', maxWidth: 560, flexDirection: 'row', justifyContent: 'space-evenly' },
  second: { backgroundColor: COLORS.ORANGE },
  none: textStyle('regular', RFFonsize(14), COLORS.TEXT_OFF),
});
