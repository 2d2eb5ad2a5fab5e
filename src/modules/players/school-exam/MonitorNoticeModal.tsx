import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';
import { PlayerDialog } from '../shared/PlayerDialog';

export type MonitorNoticeHandle = { showModal(): void };

const RULES = [
  'Mọi hành động của thí sinh đều được quan sát và lưu lại .',
  'Không được mở ứng dụng khác trong quá trình làm bài thi.',
  'Chỉ được sử dụng 1 thiết bị khi làm bài thi.',
  'Thí sinh chỉ sử dụng ứng dụng điện thoại để thi và chỉ được làm bài trên một thiết bị duy nhất (trong cùng một thời điểm).',
];

/** What a watched pupil has to know. Only its own button closes it. */
export const MonitorNoticeModal = ({ ref }: { ref?: Ref<MonitorNoticeHandle> }) => {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({ showModal: () => setVisible(true) }));

  return (
    <PlayerDialog visible={visible} veil={0.6}>
      <ZoomAnim style={styles.card}>
        <Text role="heading" style={styles.title}>
          CHÚ Ý
        </Text>
        <View style={styles.box}>
          <Text style={styles.warning}>Bài thi đang được giám sát :</Text>
          {RULES.map(rule => (
            <Text key={rule} style={styles.text}>
              + {rule}
            </Text>
          ))}
          <Text style={styles.text}>
            Vui lòng bấm " <Text style={styles.strong}>Xác nhận</Text> " để vào làm bài thi.
          </Text>
        </View>
        <Pressable
          role="button"
          onPress={() => setVisible(false)}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <Text style={styles.label}>Xác nhận vào thi</Text>
        </Pressable>
      </ZoomAnim>
    </PlayerDialog>
  );
};

const line = { lineHeight: RFFonsize(20) };

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 460,
    gap: 14,
    padding: 18,
    borderRadius: 12,
    backgroundColor: COLORS.WHITE,
  },
  title: { ...textStyle('bold', RFFonsize(18)), textAlign: 'center' },
  box: {
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.RED,
    borderRadius: 8,
    backgroundColor: COLORS.FILL_NOTICE,
  },
  warning: { ...textStyle('bold', RFFonsize(14), COLORS.RED), ...line },
  text: { ...textStyle('regular', RFFonsize(14)), ...line },
  strong: textStyle('bold', RFFonsize(14)),
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: COLORS.RED,
  },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', RFFonsize(15), COLORS.WHITE),
});
