import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { alertErrApi, alertMessage } from '@/shared/alerts';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { DialogShade } from '@/shared/widgets/DialogShade';
import { getTopicList, postTopicCreate } from '@/store/digital-classroom/api';
import type { ForumTopic } from '@/store/digital-classroom/types';
import { asList } from '@/store/request/slice';

type Props = {
  visible: boolean;
  asked: { configId: string; topicType: number };
  /** Those that the course has already. */
  topics: readonly ForumTopic[] | undefined;
  onClose: () => void;
  onCreated: () => void;
};

export const TopicCreateDialog = ({ visible, asked, topics, onClose, onCreated }: Props) => {
  const [title, setTitle] = useState('');
  const [isSending, setSending] = useState(false);
  const { afterModal, onDismiss } = useAfterModal();

  /** The reply may have got lost: nobody could take a second one away. */
  const hasArrived = async () => {
    const known = new Set(topics?.map(({ id }) => id));
    const { data } = await getTopicList(asked);
    return asList(data).some(topic => topic.title === title && !known.has(topic.id));
  };
  const create = async () => {
    if (!title.trim()) return alertMessage('Thông báo', 'Vui lòng nhập tên chủ đề');
    setSending(true);
    const isCreated = await postTopicCreate({ ...asked, title }).then(
      reply => reply?.status === 1,
      () => hasArrived().catch(() => false),
    );
    setSending(false);
    if (!isCreated) return alertErrApi(undefined, 'Chưa tạo được chủ đề. Bạn hãy thử lại nhé.');
    setTitle('');
    onClose();
    onCreated();
    afterModal(() => alertMessage('Thông báo', 'Tạo chủ đề thành công'));
  };

  return (
    <DialogShade
      visible={visible}
      onClose={onClose}
      onDismiss={onDismiss}
      color={COLORS.OPACITY_BACKGROUND}
    >
      <View style={styles.card}>
        <Text role="heading" style={styles.bar}>
          Thêm chủ đề
        </Text>
        <Text style={styles.label}>Tên cuộc thảo luận</Text>
        <TextInput
          multiline
          aria-label="Tên cuộc thảo luận"
          placeholder="Vui lòng nhập tên cuộc thảo luận"
          placeholderTextColor={COLORS._828282}
          value={title}
          onChangeText={setTitle}
          style={styles.field}
        />
        <View style={styles.buttons}>
          <Pressable
            role="button"
            disabled={isSending}
            onPress={create}
            style={[styles.button, isSending && styles.busy]}
          >
            <Text style={styles.buttonLabel}>Thêm chủ đề</Text>
          </Pressable>
          <Pressable
            role="button"
            onPress={() => {
              setTitle('');
              onClose();
            }}
            style={[styles.button, styles.cancel]}
          >
            <Text style={styles.buttonLabel}>Hủy</Text>
          </Pressable>
        </View>
      </View>
    </DialogShade>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 420,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  bar: {
    padding: 12,
    backgroundColor: COLORS.DARK_BLUE,
    ...textStyle('bold', 16, COLORS.WHITE),
    textAlign: 'center',
  },
  label: { margin: 15, marginBottom: 6, ...textStyle('bold', 14, COLORS.DARK_BLUE) },
  field: {
    minHeight: 80,
    maxHeight: 160,
    marginHorizontal: 15,
    padding: 10,
    borderWidth: 1,
    borderColor: COLORS.LINE,
    borderRadius: 8,
    ...textStyle('regular', 14, COLORS.TEXT),
    textAlignVertical: 'top',
  },
  buttons: { flexDirection: 'row', gap: 12, padding: 15 },
  button: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.DARK_BLUE,
  },
  busy: { opacity: 0.5 },
  cancel: { backgroundColor: COLORS.FADE_BLUE },
  buttonLabel: textStyle('bold', 14, COLORS.WHITE),
});
