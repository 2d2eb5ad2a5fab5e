import { useEffect, useState } from 'react';
import { Animated, type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setStatusBar } from '@/platform/status-bar';
import { TopLayer } from '@/platform/top-layer';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { useNativeDriver } from '@/shared/widgets/motion';
import { Complete } from './Complete';
import { getPecent } from './progress';
import { Upgrading } from './Upgrading';
import { type UpdateState, useUpdate } from './useUpdate';

interface Props {
  image: ImageSourcePropType;
}

const Sheet = ({ image, status, fraction, receivedBytes, totalBytes }: Props & UpdateState) => {
  const { bottom } = useSafeAreaInsets();
  const [offset] = useState(() => new Animated.Value(200));
  useEffect(() => {
    setStatusBar({ style: 'dark-content' });
    Animated.timing(offset, { toValue: 0, duration: 350, useNativeDriver }).start();
  }, [offset]);

  // It can't be left before it is done.
  return (
    <TopLayer visible onRequestClose={() => undefined}>
      <View style={styles.veil} aria-modal>
        <Animated.View
          style={[styles.panel, { paddingBottom: bottom, transform: [{ translateY: offset }] }]}
        >
          <Text style={styles.title}>Cập nhật</Text>
          {status === 'installed' ? (
            <Complete />
          ) : (
            <Upgrading
              image={image}
              receivedBytes={receivedBytes}
              totalBytes={totalBytes}
              percent={getPecent({ receivedBytes, totalBytes }) || fraction}
            />
          )}
        </Animated.View>
      </View>
    </TopLayer>
  );
};

/** Lies over every screen while an update that the user agreed to is on its way. */
export const CodePush = ({ image }: Props) => {
  const update = useUpdate();
  return update.status ? <Sheet image={image} {...update} /> : null;
};

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  panel: {
    paddingTop: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.WHITE,
  },
  title: {
    marginBottom: 12,
    ...textStyle('bold', RFFonsize(18), COLORS.DARK_BLUE),
    textAlign: 'center',
  },
});
