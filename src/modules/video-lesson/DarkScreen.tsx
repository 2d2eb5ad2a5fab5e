import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStatusBar } from '@/shared/hooks/useStatusBar';

type Props = { color: string; header: ReactNode; children: ReactNode };

/** A dark frame for films and papers, from the status bar down. */
export const DarkScreen = ({ color, header, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  useStatusBar('light-content', color);
  return (
    <View style={{ flex: 1, paddingTop: top, backgroundColor: color }}>
      {header}
      <View style={{ flex: 1, paddingBottom: bottom }}>{children}</View>
    </View>
  );
};
