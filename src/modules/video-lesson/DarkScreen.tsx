import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setStatusBar } from '@/platform/status-bar';

type Props = { color: string; header: ReactNode; children: ReactNode };

/** A dark frame for films and papers, from the status bar down. */
export const DarkScreen = ({ color, header, children }: Props) => {
  const { top, bottom } = useSafeAreaInsets();
  useEffect(() => setStatusBar({ style: 'light-content', background: color }), [color]);
  return (
    <View style={{ flex: 1, paddingTop: top, backgroundColor: color }}>
      {header}
      <View style={{ flex: 1, paddingBottom: bottom }}>{children}</View>
    </View>
  );
};
