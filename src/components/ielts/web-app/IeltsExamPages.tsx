/*
 * Shows a section of a mock test, or the result of the test, as a page of the web app. Both
 * screens build an address and choose a script, and `ExamPage` does the rest: header, cover and
 * the ways out. The phone's back button asks first, while the header is handed `leave` directly.
 */
import { showAlert } from '@/platform/alert';
import { getSignedInPageScript, layOutWide } from '@/shared/constants/pageScripts';
import { useBackButton } from '@/shared/hooks/useBackButton';
import type { ScreenNavigation, ScreenProps } from '@/shared/navigation/screen';
import { URL_APP } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { QuestionSkeleton } from '@/shared/widgets/QuestionSkeleton';
import { useAppDispatch } from '@/store/hooks';
import { address } from '@/store/http/address';
import { getConfigIeltsAction } from '@/store/ielts/slice';
import { WebAppPage } from './WebAppPage';

type Props = {
  navigation: ScreenNavigation;
  url: string;
  scriptOf: typeof getSignedInPageScript;
  /** Before the screen closes. */
  onLeave?: () => void;
};

const DELAY = 1000;
const white = { backgroundColor: COLORS.WHITE };

/** What both pages of a mock test have in common. */
const ExamPage = ({ navigation, url, scriptOf, onLeave }: Props) => {
  // Shared by the header and the alert's "Có", so both pass the same check for focus and run
  // `onLeave` before the screen goes.
  const leave = () => {
    // The alert outlives the screen.
    if (!navigation.isFocused()) return;
    onLeave?.();
    navigation.goBack();
  };
  useBackButton(() =>
    showAlert('Thông báo', 'Bạn có chắc chắn muốn rời khỏi phòng thi?', [
      { text: 'Có', onPress: leave },
      { text: 'Không', style: 'cancel' },
    ]),
  );
  return (
    <WebAppPage
      url={url}
      scriptOf={scriptOf}
      delay={DELAY}
      needsToken
      header={<MainHeader back callBack onPressItem={leave} bgColor={COLORS.WHITE} />}
      cover={<QuestionSkeleton visible={false} />}
      style={white}
    />
  );
};

/**
 * The layout script is appended to the one that signs in, so the page gets both as a single
 * string.
 */
const getWidePageScript: typeof getSignedInPageScript = page =>
  `${getSignedInPageScript(page)}${layOutWide()}`;

/** One section of a mock test, taken in the web app. */
export const IeltsPlaying = ({ navigation, route }: ScreenProps<'IeltsPlaying'>) => {
  // `type` becomes the last piece of the address and picks the section to open.
  const { ieltsId, type } = route.params;
  const dispatch = useAppDispatch();
  return (
    <ExamPage
      navigation={navigation}
      url={address`${URL_APP}ielts/student/tests/${ieltsId}/view/${type}`}
      scriptOf={getWidePageScript}
      onLeave={() => dispatch(getConfigIeltsAction({ ieltsId }))}
    />
  );
};

/**
 * Passes no `onLeave`: looking at a result sets off no new request for the test's configuration on
 * the way out.
 */
export const IeltsExamResult = ({ navigation, route }: ScreenProps<'IeltsExamResult'>) => (
  <ExamPage
    navigation={navigation}
    url={address`${URL_APP}ielts/student/tests/${route.params.ieltsId}/result`}
    scriptOf={getSignedInPageScript}
  />
);
