import { useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMockExamOpener } from '@/components/common/mock-exam/useMockExamOpener';
import { showAlert } from '@/platform/alert';
import { alertNetwork } from '@/shared/alerts';
import { useAfterAbsence } from '@/shared/hooks/useAfterAbsence';
import { useLatest } from '@/shared/hooks/useLatest';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { NoticeModal, type NoticeModalHandle } from '@/shared/widgets/NoticeModal';
import { useAppDispatch } from '@/store/hooks';
import { getDetailMockExamAction } from '@/store/mock-exam/slice';
import type { MockExamTest } from '@/store/mock-exam/types';
import { awaitRequest } from '@/store/request/awaitRequest';
import { asList } from '@/store/request/slice';
import { BackTitleHeader } from '../BackTitleHeader';
import { MockExamListPlaceholder } from './MockExamListPlaceholder';
import { MockExamTestItem } from './MockExamTestItem';
import { mayUseCamera } from './mayUseCamera';
import { TypingText } from './TypingText';
import { isOutdated, openTestByStatus } from './testRule';

const ABOUT =
  'Đây là kì thi do Velmora tổ chức. Để tham gia kì thi do trường/sở tổ chức, vui lòng vào thi bằng trình duyệt web.';

/** The tests of one mock exam. */
export const ExamProblem = ({ navigation, route }: ScreenProps<'ExamOnlineProblem'>) => {
  const examId = String(route.params.mockExam.id);
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const notice = useRef<NoticeModalHandle>(null);
  const { openMockExam, mockExamModal } = useMockExamOpener();
  const ask = (id: string) => awaitRequest(dispatch, getDetailMockExamAction, { examId: id });
  const { state, data, reload } = useLoaded(examId, ask);
  useOnReturn(reload);
  useAfterAbsence(reload);

  const [isAsking, setAsking] = useState(false);
  const begin = useLatest();

  const open = async (shown: MockExamTest) => {
    const isNewest = begin();
    const isWanted = () => isNewest() && navigation.isFocused();
    if (!(await mayUseCamera()) || !isWanted()) return;
    let test = shown;
    if (isOutdated(shown)) {
      setAsking(true);
      const news = await ask(examId).catch(() => undefined);
      setAsking(false);
      if (!isWanted()) return;
      if (!news) return alertNetwork();
      test = asList(news.data).find(({ id }) => id === shown.id) ?? shown;
    }
    const step = openTestByStatus(test);
    if (!step) return;
    if ('says' in step) showAlert('', step.says);
    else if (step.opens === 'test') openMockExam(test.id);
    else notice.current?.setModalVisible(true);
  };

  const tests = {
    waiting: <MockExamListPlaceholder />,
    failed: <LoadFailed onReload={reload} />,
    shown: asList(data?.data).map(test => (
      <MockExamTestItem key={test.id} test={test} onPress={() => void open(test)} />
    )),
  };
  const band = colors.backgroundExamOnline;
  return (
    <View style={[styles.screen, { backgroundColor: colors.background }]}>
      <BackTitleHeader title={data?.title} bgColor={band} />
      <ScrollView bounces={false} overScrollMode="never">
        <View style={[styles.band, { backgroundColor: band }]}>
          <Text role="heading" style={styles.heading}>
            Các Cuộc Thi
          </Text>
          <TypingText text={ABOUT} charMovingTime={80} delay={500} style={styles.about} />
        </View>
        <View style={[styles.hat, { backgroundColor: colors.background }]}>
          <Image source={images.icon_hatblue} />
        </View>
        <View style={{ paddingBottom: 12 + bottom }}>{tests[state]}</View>
      </ScrollView>
      <LoadingOverlay isLoading={isAsking} bgColor="transparent" />
      <NoticeModal ref={notice} />
      {mockExamModal}
    </View>
  );
};

const HAT = 64;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  band: { gap: 8, paddingHorizontal: 20, paddingBottom: HAT / 2 + 12 },
  heading: textStyle('bold', RFFonsize(20), COLORS.WHITE),
  about: { ...textStyle('regular', RFFonsize(14), COLORS.WHITE), lineHeight: RFFonsize(20) },
  // Over the edge of the band.
  hat: {
    width: HAT,
    height: HAT,
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    marginTop: -HAT / 2,
    borderRadius: HAT / 2,
  },
});
