import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { platformName } from '@/platform/device-info';
import { useKeyboard } from './useKeyboard';

const isIphone = platformName === 'ios';

/**
 * For a form that ends in a field of several lines, and its buttons. An iPhone leaves such a field under
 * the keyboard, or brings only its first line above it: here the whole end of the form goes there.
 *
 *     const { avoiding, scrolling, field } = useEndAboveKeyboard();
 *     <KeyboardAvoidingView {...avoiding}><ScrollView {...scrolling}> … <TextInput {...field} />
 */
export const useEndAboveKeyboard = () => {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const [isWriting, setWriting] = useState(false);
  const isCovered = useKeyboard() && isWriting && isIphone;
  useEffect(() => {
    if (isCovered) scroll.current?.scrollToEnd();
  }, [isCovered]);
  return {
    // Android shows the whole field by itself once there is less room.
    avoiding: { behavior: 'padding', enabled: !isIphone },
    scrolling: { ref: scroll, automaticallyAdjustKeyboardInsets: true },
    field: { onFocus: () => setWriting(true), onBlur: () => setWriting(false) },
  } as const;
};
