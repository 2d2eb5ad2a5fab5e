import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { Loading } from '@/shared/widgets/Loading';

/** One simulation: a page of its own. */
export const LaboratoryPlayingScreen = ({
  navigation,
  route,
}: ScreenProps<'LaboratoryPlaying'>) => {
  const { title, urlFile } = route.params.item;
  const { top, bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const [isLoaded, setLoaded] = useState(false);
  // The page would make the screen's own movement stutter.
  useEffect(() => {
    const timer = setTimeout(() => setOpen(true), 350);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <HeaderBack
        title={title}
        color={COLORS.WHITE}
        backgroundColor={COLORS.BLACK}
        navigation={navigation}
      />
      <View style={styles.body}>
        {isOpen && (
          <WebView
            source={{ uri: urlFile }}
            onLoadEnd={() => setLoaded(true)}
            style={styles.page}
            testID="simulation"
          />
        )}
        <Loading overPage loading={!isLoaded} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.BLACK },
  body: { flex: 1 },
  page: { backgroundColor: COLORS.BLACK },
});
