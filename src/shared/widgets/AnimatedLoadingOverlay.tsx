import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { LoadingOverlay } from './LoadingOverlay';

type Props = { isLoading?: boolean; style?: StyleProp<ViewStyle> };

/** Dims its whole parent and takes its touches while something loads. */
export const AnimatedLoadingOverlay = ({ isLoading, style }: Props) => (
  <LoadingOverlay
    isLoading={isLoading}
    bgColor={COLORS.OPACITY_BACKGROUND}
    scale={1.5}
    style={[styles.layer, style]}
  />
);

const styles = StyleSheet.create({ layer: { top: 0 } });
