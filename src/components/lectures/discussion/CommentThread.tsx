import { type ComponentRef, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { isSameId } from '@/shared/ids';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { isInstant } from '@/shared/time';
import { trustedNow } from '@/shared/trustedNow';
import { Avatar } from '@/shared/widgets/Avatar';
import { GrowingInput } from '@/shared/widgets/GrowingInput';
import { Icon } from '@/shared/widgets/Icon';
import type { ForumComment } from '@/store/digital-classroom/types';
import { ButtonMore } from './ButtonMore';
import { getReadableTimeDifference } from './getReadableTimeDifference';
import { useTopicContext } from './TopicComponentContext';
import { useInSight } from './useInSight';

type Props = {
  item: ForumComment;
  /** The comment that this one answers. */
  parentId?: string;
  isEditing: boolean;
  /** Its answers are on their way. */
  loading?: boolean;
  /** Answers of its own stand below it. */
  hasAnswers?: boolean;
};

const EditArea = ({ item, parentId }: Pick<Props, 'item' | 'parentId'>) => {
  const { drafts, onPressEdit, closeEdit } = useTopicContext();
  // What was begun outlives the field, and what the forum didn't take is there again.
  const [text, setText] = useState(() => drafts.get(`edit ${item.id}`) ?? item.content ?? '');
  const isOff = text === item.content || text.trim() === '';
  const inSight = useInSight(() => true);
  return (
    <View {...inSight}>
      <GrowingInput
        autoFocus
        aria-label="Sửa bình luận"
        value={text}
        onChangeText={next => {
          drafts.set(`edit ${item.id}`, next);
          setText(next);
        }}
        style={styles.edit}
      />
      <View style={styles.buttons}>
        <Pressable
          role="button"
          disabled={isOff}
          hitSlop={8}
          onPress={() => {
            closeEdit();
            onPressEdit(item, text, parentId);
          }}
          style={[styles.button, isOff && styles.off]}
        >
          <Text style={styles.buttonLabel}>Lưu</Text>
        </Pressable>
        <Pressable
          role="button"
          hitSlop={8}
          onPress={() => {
            drafts.delete(`edit ${item.id}`);
            closeEdit();
          }}
          style={[styles.button, styles.cancel]}
        >
          <Text style={styles.buttonLabel}>Hủy</Text>
        </Pressable>
      </View>
    </View>
  );
};

/** One comment, or one answer to it. */
export const CommentThread = ({ item, parentId, isEditing, loading, hasAnswers }: Props) => {
  const { userId, avatar, onPressItemMore, toggleAnswers } = useTopicContext();
  const more = useRef<ComponentRef<typeof View>>(null);
  const isOwner = userId !== undefined && isSameId(item.owner, userId);
  const age = getReadableTimeDifference(item.created * 1000, trustedNow());
  const toggle = () => toggleAnswers(item.id);
  return (
    <View style={styles.row}>
      <Avatar avatar={isOwner ? avatar : item.avatarUrl} text={item.displayName} size={28} />
      <View style={styles.body}>
        <View style={styles.line}>
          <View style={[styles.bubble, isEditing && styles.wide]}>
            {item.displayName && <Text style={styles.name}>{item.displayName}</Text>}
            {isEditing ? (
              <EditArea item={item} parentId={parentId} />
            ) : (
              <Text style={styles.text}>{item.content}</Text>
            )}
          </View>
          {isOwner && !isEditing && (
            <ButtonMore refPopover={more} onPress={() => onPressItemMore(more, item, parentId)} />
          )}
        </View>
        <View style={styles.foot}>
          {loading && <ActivityIndicator size="small" color={COLORS._828282} />}
          {!loading && !parentId && item.childCount > 0 && (
            <Pressable role="button" hitSlop={10} onPress={toggle} style={styles.count}>
              <Icon name="chat" size={14} color={COLORS.DARK_BLUE} />
              <Text style={styles.link}>{item.childCount} phản hồi</Text>
            </Pressable>
          )}
          {!loading && !parentId && !hasAnswers && (
            <Pressable role="button" hitSlop={10} onPress={toggle}>
              <Text style={styles.link}>Trả lời</Text>
            </Pressable>
          )}
          {isInstant(item.created) && <Text style={styles.note}>{age} trước</Text>}
          {item.hasEdit && <Text style={styles.note}>Đã chỉnh sửa</Text>}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 6 },
  body: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  bubble: {
    flexShrink: 1,
    gap: 2,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: 'rgb(227, 234, 255)',
  },
  wide: { flex: 1 },
  name: textStyle('bold', 13, COLORS.DARK_BLUE),
  text: { ...textStyle('regular', 14, COLORS.TEXT), lineHeight: 20 },
  edit: {
    minHeight: 40,
    padding: 8,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    ...textStyle('regular', 14, COLORS.TEXT),
  },
  buttons: { flexDirection: 'row', gap: 10, marginTop: 6 },
  button: {
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: COLORS.DARK_BLUE,
  },
  off: { backgroundColor: '#c4c4c4' },
  cancel: { backgroundColor: '#FF7F50' },
  buttonLabel: textStyle('bold', 13, COLORS.WHITE),
  foot: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, marginLeft: 12 },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: textStyle('bold', 12, COLORS.DARK_BLUE),
  note: textStyle('regular', 12, COLORS.TEXT_SOFT),
});
