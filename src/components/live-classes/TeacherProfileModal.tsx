import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Modal, Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { Registration } from './Registration';
import type { TeacherProfile } from './teachers';

export interface TeacherProfileHandle {
  open(profile: TeacherProfile): void;
  close(): void;
}

/** All about one of the teachers. */
export const TeacherProfileModal = ({ ref }: { ref?: Ref<TeacherProfileHandle> }) => {
  const colors = useColors();
  const [isOpen, setOpen] = useState(false);
  // The profile stays while the modal fades.
  const [profile, setProfile] = useState<TeacherProfile>();
  const close = () => setOpen(false);
  const open = (next: TeacherProfile) => {
    setProfile(next);
    setOpen(true);
  };
  useImperativeHandle(ref, () => ({ open, close }));
  useOnLeave(close);

  return (
    <Modal
      visible={isOpen}
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={close}
    >
      <Pressable
        aria-label="Đóng"
        onPress={close}
        style={[StyleSheet.absoluteFill, styles.shade]}
      />
      {profile && (
        <BounceInView
          style={[styles.card, shadowStyle.shadowBtn, { backgroundColor: colors.background }]}
        >
          <Image source={profile.avatar} style={styles.picture} />
          <Text role="heading" numberOfLines={1} style={[styles.name, { color: colors.text }]}>
            {profile.name}
          </Text>
          <ScrollView bounces={false} showsVerticalScrollIndicator={false} style={styles.scroll}>
            <Text style={[styles.text, { color: colors.textDescription }]}>
              {profile.description}
            </Text>
          </ScrollView>
          <Registration hasFee title="Đăng ký" color="#5CB85C" style={styles.wide} />
        </BounceInView>
      )}
    </Modal>
  );
};

const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    width: '86%',
    maxWidth: 440,
    minHeight: WINDOW.height / 2,
    maxHeight: '86%',
    alignItems: 'center',
    margin: 'auto',
    padding: 20,
    borderRadius: 14,
  },
  picture: { width: 80, height: 80 },
  name: { marginVertical: 10, ...textStyle('bold', RFFonsize(16)) },
  scroll: { alignSelf: 'stretch', flexShrink: 1, flexGrow: 1, marginBottom: 15 },
  text: { lineHeight: RFFonsize(21), ...textStyle('regular', RFFonsize(14)) },
  wide: { width: '80%' },
});
