import { useEffect, useRef, useState } from 'react';
import {
  ActivityIndicator,
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { GrowingInput } from '@/shared/widgets/GrowingInput';
import { Icon } from '@/shared/widgets/Icon';
import { useDraft } from './drafts';
import { useTopicContext } from './TopicComponentContext';
import { useInSight } from './useInSight';

type Props = {
  /** The comment that is answered; none for a new one. */
  parentId?: string;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const InputAreaComment = ({ parentId, autoFocus, style }: Props) => {
  const { topicId, avatar, displayName, drafts, onPressSendComment } = useTopicContext();
  const { text, write, giveBack } = useDraft(drafts, `new ${topicId} ${parentId ?? ''}`);
  const [underWay, setUnderWay] = useState(0);

  const send = async () => {
    write('');
    setUnderWay(count => count + 1);
    if (!(await onPressSendComment(text, parentId))) giveBack(text);
    setUnderWay(count => count - 1);
  };

  const isEmpty = text.trim() === '';
  const [size] = useState(() => new Animated.Value(isEmpty ? 0 : 1));
  useEffect(() => {
    const animation = Animated.timing(size, { toValue: isEmpty ? 0 : 1, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [isEmpty, size]);

  const isFocused = useRef(false);
  const inSight = useInSight(() => parentId !== undefined && isFocused.current);

  return (
    <View {...inSight} style={[styles.row, style]}>
      <Avatar avatar={avatar} text={displayName} size={28} />
      <GrowingInput
        autoFocus={autoFocus}
        aria-label={parentId ? 'Trả lời bình luận' : 'Nhập vào bình luận'}
        placeholder="Nhập vào bình luận"
        placeholderTextColor={COLORS._828282}
        value={text}
        onChangeText={write}
        onFocus={() => {
          isFocused.current = true;
          inSight.onLayout();
        }}
        onBlur={() => {
          isFocused.current = false;
        }}
        style={styles.field}
      />
      {underWay > 0 && isEmpty && (
        <ActivityIndicator size="small" aria-label="Đang gửi" color={COLORS._828282} />
      )}
      <Animated.View
        style={{
          width: size.interpolate({ inputRange: [0, 1], outputRange: [0, 20] }),
          transform: [{ scale: size }],
        }}
      >
        <Pressable
          role="button"
          aria-label="Gửi bình luận"
          disabled={isEmpty}
          hitSlop={12}
          onPress={send}
        >
          <Icon name="send" size={20} color={COLORS.DARK_BLUE} />
        </Pressable>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 8 },
  field: {
    flex: 1,
    minHeight: 40,
    maxHeight: 100,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
    ...textStyle('regular', 14, COLORS.TEXT),
  },
});
