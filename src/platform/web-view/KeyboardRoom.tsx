import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { Keyboard, Platform, StyleSheet, View } from 'react-native';

type Props = { children: ReactNode };

const Room = ({ children }: Props) => {
  const box = useRef<ComponentRef<typeof View>>(null);
  const [covered, setCovered] = useState(0);
  const [measure] = useState(() => () => {
    const keyboard = Keyboard.metrics();
    if (!keyboard) return setCovered(0);
    box.current?.measureInWindow((_x, y, _width, height) =>
      setCovered(Math.max(0, y + height - keyboard.screenY)),
    );
  });
  useEffect(() => {
    const events = ['keyboardDidShow', 'keyboardDidHide'] as const;
    const subscriptions = events.map(name => Keyboard.addListener(name, measure));
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [measure]);
  return (
    <View ref={box} onLayout={measure} style={[styles.room, { paddingBottom: covered }]}>
      {children}
    </View>
  );
};

/**
 * Ends a page above the keyboard on Android 7 to 9. Later ones have web views that make room within
 * the page, and would do it twice; the system itself does nothing for an app behind its bars.
 */
export const KeyboardRoom = ({ children }: Props) =>
  Platform.OS === 'android' && Number(Platform.Version) < 29 ? <Room>{children}</Room> : children;

const styles = StyleSheet.create({ room: { flex: 1 } });
