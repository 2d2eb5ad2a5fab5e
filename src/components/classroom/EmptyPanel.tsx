import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/shared/theme/colorMode';
import { NoData } from '@/shared/widgets/NoData';

export const EmptyPanel = (props: ComponentProps<typeof NoData>) => {
  const { background: backgroundColor } = useColors();
  return (
    <View style={[styles.panel, { backgroundColor }]}>
      <NoData {...props} />
    </View>
  );
};

const styles = StyleSheet.create({ panel: { borderRadius: 12 } });
