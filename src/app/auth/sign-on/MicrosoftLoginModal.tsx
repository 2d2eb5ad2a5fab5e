/*
 * Signs a user in on Microsoft's login page, shown in a full-screen modal. The parent opens it
 * through the ref; the web view then reports each address before loading it. When the return
 * address with a token comes by, the modal closes and the token is dispatched.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import { MICROSOFT_SIGN_IN } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { shouldBlockRequest } from '@/store/auth/api';
import { signInMicrosoft } from '@/store/auth/slice';
import { useAppDispatch } from '@/store/hooks';
import { BackArrow } from '../BackArrow';
import { readMicrosoftToken } from './returnAddress';

export type MicrosoftLoginHandle = { show(): void };

/**
 * Built once outside the component, so the web view gets the same source object on each render.
 */
const page = { uri: MICROSOFT_SIGN_IN };

export const MicrosoftLoginModal = ({ ref }: { ref: Ref<MicrosoftLoginHandle> }) => {
  const dispatch = useAppDispatch();
  const insets = useSafeAreaInsets();
  const [isVisible, setVisible] = useState(false);
  // Covers the page with a spinner until its first load has ended.
  const [isPageLoading, setPageLoading] = useState(true);
  const hide = () => setVisible(false);

  useImperativeHandle(ref, () => ({
    show: () => {
      // The component outlives a closed modal, so the flag may still be false from the previous
      // visit and has to be set again before the page shows.
      setPageLoading(true);
      setVisible(true);
    },
  }));

  const shouldStartLoad = (url: string) => {
    if (!shouldBlockRequest(url)) return true;
    const accessToken = readMicrosoftToken(url);
    // A blocked address without a usable token is still not loaded, and the modal stays open for
    // the user to go on or leave.
    if (accessToken) {
      hide();
      dispatch(signInMicrosoft({ accessToken, refreshToken: '' }));
    }
    return false;
  };

  return (
    <Modal visible={isVisible} animationType="slide" onRequestClose={hide}>
      <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <View style={styles.back}>
          <BackArrow color={COLORS.DARK_BLUE} onPress={hide} />
        </View>
        <View style={styles.page}>
          <WebView
            source={page}
            incognito
            shouldStartLoad={shouldStartLoad}
            onLoadEnd={() => setPageLoading(false)}
          />
          {isPageLoading && (
            <View style={styles.busy}>
              <ActivityIndicator aria-label="Đang tải" size="large" color={COLORS.DARK_BLUE} />
            </View>
          )}
        </View>
      </View>
    </Modal>
  );
};

/**
 * `busy` lies over the whole page but lets touches through, so the page can be used while the
 * spinner still turns.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  back: { marginLeft: 6 },
  page: { flex: 1 },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
