import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from '@/platform/web-view';
import { alertErrApi } from '@/shared/alerts';
import { BASE_URL_WEB } from '@/shared/constants/webAssets';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import type { ScreenProps } from '@/shared/navigation/screen';
import { PAGE_SHOWN } from '@/shared/pages/shown';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { LecturePage } from '../LecturePage';
import { readQuizFrame } from './answers';
import { SubmitConfirmModal } from './SubmitConfirmModal';
import { useQuiz } from './useQuiz';

type Props = ScreenProps<'TakeExam'>;

const Quiz = ({ navigation, route: { params } }: Props) => {
  const { item } = params;
  const { state, data: render, reload, choose, isSending, submit } = useQuiz(params);
  const [isAsking, setAsking] = useState(false);
  useOnLeave(() => setAsking(false));
  // Phones short of memory end pages: only then is another one built, with what was answered.
  const [round, setRound] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above.
  const source = useMemo(
    () => render && { html: render(), baseUrl: BASE_URL_WEB },
    [render, round],
  );
  const [shown, setShown] = useState<typeof source>();

  const isWaiting = source ? shown !== source : state === 'waiting' && Boolean(item.idRef);

  const receive = (frame: string) => {
    if (frame === PAGE_SHOWN) return setShown(source);
    const said = readQuizFrame(frame);
    if (said === 'submit') setAsking(true);
    else if (said) choose(said);
  };
  const handIn = async () => {
    const isIn = await submit();
    if (isIn === undefined) return;
    if (!isIn) {
      return alertErrApi(undefined, `Chưa nộp được bài "${item.title}". Bạn hãy thử lại nhé.`);
    }
    if (navigation.isFocused()) navigation.goBack();
  };

  return (
    <LecturePage title={item.title}>
      <View style={styles.page}>
        {!item.idRef && <NoData />}
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {source && (
          <WebView
            source={source}
            showsVerticalScrollIndicator={false}
            onMessage={({ nativeEvent }) => receive(nativeEvent.data)}
            onRestart={() => setRound(number => number + 1)}
            style={styles.page}
          />
        )}
        <LoadingOverlay isLoading={isSending || isWaiting} style={styles.wait} />
      </View>
      <SubmitConfirmModal visible={isAsking} setVisible={setAsking} handleSubmit={handIn} />
    </LecturePage>
  );
};

/** A short test among the lessons of a course. Another lesson is another quiz, with answers of its own. */
export const LectureElectronicExamScreen = (props: Props) => (
  <Quiz key={props.route.params.item.lessonId} {...props} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  wait: { top: 0 },
});
