/*
 * Signs a pupil in through the city's own login page. It first asks the account service for the
 * page's address, then shows that page and watches each address it wants to open. The blocked
 * return address carries the tokens, which go to the store instead of being loaded.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { platformName } from '@/platform/device-info';
import { WebView } from '@/platform/web-view';
import { Loading } from '@/shared/widgets/Loading';
import { loginSsoHCM, shouldBlockRequest } from '@/store/auth/api';
import { signInTpHcm } from '@/store/auth/slice';
import { useAppDispatch } from '@/store/hooks';
import { readCityTokens } from './returnAddress';

export const HcmSsoWebView = () => {
  const dispatch = useAppDispatch();
  // Undefined until the service has replied, and the web view is not mounted before that.
  const [page, setPage] = useState<{ uri: string }>();
  const [isBusy, setBusy] = useState(true);

  useEffect(() => {
    loginSsoHCM({ typeAcc: 'HOCSINH' })
      .then(reply => {
        // The parameter is added with "&", so `urlLogin` must already contain a query. A reply
        // without an address leaves the view empty.
        if (reply?.urlLogin) setPage({ uri: `${reply.urlLogin}&open_app=${platformName}` });
      })
      // The user goes back and may try again.
      .catch(() => {})
      .finally(() => setBusy(false));
  }, []);

  const shouldStartLoad = (url: string) => {
    // Ordinary pages of the login load as usual.
    if (!shouldBlockRequest(url)) return true;
    const tokens = readCityTokens(url);
    if (tokens) dispatch(signInTpHcm(tokens));
    return false;
  };

  return (
    <View style={styles.whole}>
      {page && (
        // Phones are shared: the page would sign the last pupil in again.
        <WebView source={page} incognito scalesPageToFit shouldStartLoad={shouldStartLoad} />
      )}
      <Loading loading={isBusy} />
    </View>
  );
};

const styles = StyleSheet.create({ whole: { flex: 1 } });
