import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { GrowingInput } from '@/shared/widgets/GrowingInput';
import { Icon } from '@/shared/widgets/Icon';
import { useAppSelector } from '@/store/hooks';
import type { LessonComments } from './useLessonComments';

type Props = Pick<LessonComments, 'comment' | 'write' | 'send'>;

export const VideoCommentInput = ({ comment, write, send }: Props) => {
  const user = useAppSelector(state => state.user.userJwt);
  return (
    <View style={styles.row}>
      <Avatar avatar={user?.avatar} text={user?.displayName} size={45} />
      <GrowingInput
        aria-label="Bình luận"
        placeholder="Bình luận công khai..."
        placeholderTextColor={COLORS._828282}
        value={comment}
        onChangeText={write}
        style={styles.field}
      />
      <Pressable
        role="button"
        aria-label="Gửi bình luận"
        hitSlop={8}
        disabled={comment === ''}
        onPress={send}
        style={[styles.send, comment !== '' && styles.ready]}
      >
        <Icon name="send" size={18} color={COLORS.WHITE} />
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    paddingVertical: 10,
  },
  field: {
    flex: 1,
    minHeight: 44,
    maxHeight: 80,
    paddingVertical: 10,
    ...textStyle('regular', RFFonsize(14), COLORS.WHITE),
  },
  send: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: COLORS._828282,
  },
  ready: { backgroundColor: COLORS.DARK_BLUE },
});
