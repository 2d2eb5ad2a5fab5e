/*
 * Runs a school assignment in the web app inside a screen with a header of its own. The page
 * reports its address in messages, and the last one reported decides whether leaving needs a
 * question. A timer keeps hiding the web app's header, and the phone's back button is made to do
 * nothing. Leaving goes through `leave`, which closes the screen and then updates the digital
 * classroom.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/platform/alert';
import type { WebViewHandle } from '@/platform/web-view';
import { getMyInjectedJsAddToken, hideHeader } from '@/shared/constants/pageScripts';
import { useBackButton } from '@/shared/hooks/useBackButton';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadingAnimation } from '@/shared/widgets/LoadingAnimation';
import { updateDigitalClassroomScreen } from '@/store/digital-classroom/slice';
import { useAppDispatch } from '@/store/hooks';
import { ieltsApi } from '@/store/ielts/api';
import { getListAssignAction } from '@/store/ielts/slice';
import { assignmentPage, isDoingPage } from './assignmentPage';
import { WebAppPage } from './WebAppPage';

const BLUE = '#44BCFF';
const DELAY = 1350;

type Bar = { name?: string; goBack: () => void };

const Header = ({ name = '', goBack }: Bar) => (
  <HeaderBack title={name} color={COLORS.WHITE} backgroundColor={BLUE} goBack={goBack} />
);

/** Has a way out of its own: the page below may never come. */
const IeltsSchoolPageCover = (bar: Bar) => {
  // The cover is laid out absolutely, so the padding of the page around it doesn't move it. It has
  // to keep clear of the status bar itself.
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.cover}>
      <View style={[styles.strip, { paddingTop: top }]}>
        <Header {...bar} />
      </View>
      <View style={styles.middle}>
        <LoadingAnimation />
      </View>
    </View>
  );
};

/** An IELTS assignment of the school in the web app, to do or to look at. */
export const IeltsSchoolDetail = ({ navigation, route }: ScreenProps<'IeltsSchoolDetail'>) => {
  const { id, name, start } = route.params;
  const dispatch = useAppDispatch();
  const view = useRef<WebViewHandle>(null);
  // A ref, as nothing drawn depends on it. It starts as false, so leaving before the page has
  // reported an address asks nothing.
  const isDoing = useRef(false);

  useEffect(() => {
    // Its failure keeps nobody from the page.
    if (start) ieltsApi.startIeltsSchool({ id }).catch(() => undefined);
  }, [start, id]);
  useEffect(() => {
    // Repeated every second, so a header that the page draws later is hidden as well. Until the
    // web view exists the call is skipped.
    const timer = setInterval(() => view.current?.injectJavaScript(hideHeader()), 1000);
    return () => clearInterval(timer);
  }, []);
  // Only the button of the header leaves.
  useBackButton(() => {});

  const leave = () => {
    // The alert outlives the screen, and a second tap would close the one below.
    if (!navigation.isFocused()) return;
    navigation.goBack();
    dispatch(updateDigitalClassroomScreen());
  };
  // The list is asked for before the question, so it is loaded again even if the pupil then stays.
  const askAndLeave = () => {
    dispatch(getListAssignAction({}));
    if (!isDoing.current) return leave();
    showAlert('', 'Bạn vẫn chưa nộp bài, Bạn có chắc chắn muốn rời khỏi phòng thi?', [
      { text: 'Không', style: 'cancel' },
      { text: 'Có', onPress: leave },
    ]);
  };

  return (
    <WebAppPage
      ref={view}
      url={assignmentPage(route.params)}
      scriptOf={getMyInjectedJsAddToken}
      delay={DELAY}
      onMessage={text => {
        // "currentURL---x/doing/5" gives the key "currentURL" and the address "x/doing/5", which
        // counts as doing. A message without the dashes, such as "loginDone", has another key and
        // leaves the flag as it was.
        const [key, url = ''] = text.split('---');
        if (key === 'currentURL') isDoing.current = isDoingPage(url);
      }}
      header={<Header name={name} goBack={askAndLeave} />}
      cover={<IeltsSchoolPageCover name={name} goBack={leave} />}
      style={styles.strip}
    />
  );
};

/**
 * The bottom padding of 200 in `middle` lifts the animation 100 above the centre of the space
 * below the header.
 */
const styles = StyleSheet.create({
  strip: { backgroundColor: BLUE },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: 200 },
});
