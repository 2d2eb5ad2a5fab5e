import { Image, Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { usePause } from '@/shared/hooks/usePause';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { type SubmitType, typeOption } from './kinds';

type Props = { visible: boolean; onClose: () => void; onChoose: (type: SubmitType) => void };

/** Seven ways to hand in. */
export const SubmitOptionModal = ({ visible, onClose, onChoose }: Props) => {
  const pause = usePause();
  const { afterModal, onDismiss } = useAfterModal();
  const choose = async (type: SubmitType) => {
    // The pupil sees what was touched.
    await pause(300);
    onClose();
    // The camera's editor asks at once whether it may film.
    afterModal(() => onChoose(type));
  };
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      onDismiss={onDismiss}
      onRequestClose={onClose}
    >
      <View style={styles.shade}>
        <BounceInView duration={700} style={styles.card}>
          <Pressable
            role="button"
            aria-label="Đóng"
            hitSlop={10}
            onPress={onClose}
            style={styles.close}
          >
            <Icon name="times" size={16} color={COLORS.WHITE} />
          </Pressable>
          <View style={styles.options}>
            {typeOption.map(({ value, label, icon }) => (
              <RippleTouchable
                key={value}
                radius={10}
                onPress={() => void choose(value)}
                style={styles.option}
              >
                <Image source={icon} style={styles.icon} />
                <Text numberOfLines={2} style={styles.label}>
                  {label}
                </Text>
              </RippleTouchable>
            ))}
          </View>
        </BounceInView>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  card: {
    width: '95%',
    maxWidth: 520,
    padding: 12,
    borderRadius: 15,
    backgroundColor: COLORS.WHITE,
  },
  close: {
    width: 30,
    height: 30,
    alignItems: 'center',
    alignSelf: 'flex-end',
    justifyContent: 'center',
    marginBottom: 10,
    borderRadius: 15,
    backgroundColor: COLORS.DARK_BLUE,
  },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  option: {
    width: 150,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
    overflow: 'hidden',
  },
  icon: { width: 50, height: 50 },
  label: { flex: 1, ...textStyle('bold', RFFonsize(13), COLORS.DARK_BLUE) },
});
