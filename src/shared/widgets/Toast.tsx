import { useEffect, useState, useSyncExternalStore } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  Pressable,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { watched } from '@/platform/watched';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from './Icon';
import { isMotionReduced, useNativeDriver } from './motion';

type Kind = 'error' | 'success';
type Options = {
  /** Milliseconds. */
  time?: number;
  /** Before the text, on a card in the colour of its kind. */
  picture?: ImageSourcePropType;
  place?: 'top' | 'bottom';
  /** It has gone by itself, by a tap, or for a newer one. */
  onGone?: () => void;
};
type Message =
  | ({ kind: Kind; title: string; text: string } & Options)
  | { kind: 'brief'; text: string; onGone?: undefined };

const TIME = 4_000;
/** A way back stands there, and must not wait for the message to go. */
const BELOW_HEADER = 60;
const EDGE: Record<Kind, string> = { error: COLORS.DARK_RED, success: COLORS.EMERALD };

const shown = watched<Message | undefined>(undefined);
const show = (message: Message | undefined) => {
  const before = shown.get();
  shown.set(message);
  before?.onGone?.();
};

/** Tells something in passing, over any screen; a newer message takes the older one's place. */
export const showToast = (kind: Kind, title: string, text: string, options?: Options): void =>
  show({ kind, title, text, ...options });

/** A line in the middle of the screen, gone after a second. */
export const showBriefly = (text: string): void => show({ kind: 'brief', text });

const BRIEF_TIME = 1_000;

const Brief = ({ message }: { message: Message }) => {
  useEffect(() => {
    const timer = setTimeout(() => {
      if (shown.get() === message) show(undefined);
    }, BRIEF_TIME);
    return () => clearTimeout(timer);
  }, [message]);
  return (
    <View style={styles.middle}>
      <Text role="alert" style={styles.brief}>
        {message.text}
      </Text>
    </View>
  );
};

const Card = ({ message }: { message: Exclude<Message, { kind: 'brief' }> }) => {
  const { top, bottom } = useSafeAreaInsets();
  const { title, text, picture, place = 'top', time = TIME } = message;
  const [arrival] = useState(() => new Animated.Value(isMotionReduced() ? 1 : 0));

  useEffect(() => {
    Animated.spring(arrival, { toValue: 1, bounciness: 4, useNativeDriver }).start();
    const timer = setTimeout(() => {
      if (shown.get() === message) show(undefined);
    }, time);
    return () => clearTimeout(timer);
  }, [arrival, message, time]);

  const from = place === 'top' ? -120 : 120;
  const translateY = arrival.interpolate({ inputRange: [0, 1], outputRange: [from, 0] });
  const edge = place === 'top' ? { top: top + BELOW_HEADER } : { bottom: bottom + 24 };
  const color = EDGE[message.kind];
  const light = picture ? { color: COLORS.WHITE } : undefined;
  return (
    <Animated.View style={[styles.place, edge, { transform: [{ translateY }] }]}>
      <Pressable
        role="alert"
        onPress={() => show(undefined)}
        style={[
          styles.card,
          { borderLeftColor: color },
          picture !== undefined && { backgroundColor: color },
        ]}
      >
        {picture && <Image source={picture} style={styles.picture} />}
        <View style={styles.texts}>
          {title !== '' && <Text style={[styles.title, light]}>{title}</Text>}
          {text !== '' && <Text style={[styles.text, light]}>{text}</Text>}
        </View>
        {picture && <Icon name="times" size={14} color={COLORS.WHITE} />}
      </Pressable>
    </Animated.View>
  );
};

/** Stands once in the app, above the navigator. */
export const ToastHost = () => {
  const message = useSyncExternalStore(shown.watch, shown.get, shown.get);
  if (!message) return null;
  return message.kind === 'brief' ? <Brief message={message} /> : <Card message={message} />;
};

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    right: 16,
    left: 16,
    alignItems: 'center',
    zIndex: 1000,
    pointerEvents: 'box-none',
  },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    zIndex: 1000,
    pointerEvents: 'none',
  },
  brief: {
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.BLACK,
    ...textStyle('regular', 15, COLORS.WHITE),
    lineHeight: 22,
    textAlign: 'center',
  },
  card: {
    width: '100%',
    maxWidth: 400,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderLeftWidth: 5,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 4px 16px rgba(16, 24, 48, 0.25)',
  },
  picture: { width: 40, height: 40, resizeMode: 'contain' },
  texts: { flex: 1, gap: 2 },
  title: { ...textStyle('bold', 15, COLORS.TEXT_STRONG), lineHeight: 22 },
  text: { ...textStyle('regular', 14, COLORS.TEXT_DESCRIPTION), lineHeight: 21 },
});
