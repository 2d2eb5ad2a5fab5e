import { useEffect, useState } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

type Props = {
  text: string;
  /** Milliseconds. */
  charMovingTime?: number;
  delay?: number;
  style?: StyleProp<TextStyle>;
};

/** Writes its text letter by letter. All of it has its place, and is read out, from the beginning. */
export const TypingText = ({ text, charMovingTime = 50, delay = 0, style }: Props) => {
  const [typed, setTyped] = useState({ text, count: 0 });
  const count = typed.text === text ? typed.count : 0;
  const isDone = count >= text.length;
  useEffect(() => {
    if (isDone) return;
    const timer = setTimeout(
      () => setTyped({ text, count: count + 1 }),
      count === 0 ? delay + charMovingTime : charMovingTime,
    );
    return () => clearTimeout(timer);
  }, [text, count, isDone, delay, charMovingTime]);
  return (
    <Text style={style}>
      {text.slice(0, count)}
      <Text style={{ color: 'transparent' }}>{text.slice(count)}</Text>
    </Text>
  );
};
