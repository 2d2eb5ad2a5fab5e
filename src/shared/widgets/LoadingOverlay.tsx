import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Platform } from '@/shared/theme/sizing';
import { LoadingAnimation } from './LoadingAnimation';

type Props = {
  isLoading?: boolean;
  bgColor?: string;
  /** Puts the animation on a dark square. */
  theme?: boolean;
  /** Of the animation. */
  scale?: number;
  style?: StyleProp<ViewStyle>;
};

/** Covers a screen's body while a request runs and leaves its header free. Only `isLoading` redraws it. */
export const LoadingOverlay = memo(
  ({ isLoading = false, bgColor = 'white', theme = false, scale = 1, style }: Props) => {
    const insets = useSafeAreaInsets();
    // Headers lie below the status bar; an iPhone's fit into 120 with it.
    const top = Platform.OS === 'ios' ? 120 : 60 + insets.top;
    return (
      <View
        style={[
          styles.layer,
          { top, backgroundColor: bgColor },
          style,
          !isLoading && { display: 'none' },
        ]}
      >
        {isLoading && (
          <View style={[theme && styles.square, { transform: [{ scale }] }]}>
            <LoadingAnimation />
          </View>
        )}
      </View>
    );
  },
  (before, after) => before.isLoading === after.isLoading,
);

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 999,
  },
  square: {
    width: 80,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
});
