import { type ComponentRef, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { useKeyboard } from '@/shared/hooks/useKeyboard';
import { useTopicContext } from './TopicComponentContext';

/**
 * Keeps the field that is being written in above the keyboard: when it comes, and when answers that
 * arrive push the field down. Spread what it gives over the field's box.
 */
export const useInSight = (isWanted: () => boolean) => {
  const { reveal } = useTopicContext();
  const box = useRef<ComponentRef<typeof View>>(null);
  const stay = () => {
    if (isWanted()) reveal(box);
  };
  const isKeyboardShown = useKeyboard();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keyboard has taken half of the list.
  useEffect(stay, [isKeyboardShown]);
  return { ref: box, onLayout: stay };
};
