import { useState } from 'react';
import { Modal, PanResponder, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSteady } from '@/shared/hooks/useSteady';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { SlideDownAnim } from '@/shared/widgets/SlideDownAnim';
import type { IeltsSection } from '@/store/ielts/types';
import { SECTIONS } from './status';

type Props = {
  section: IeltsSection | undefined;
  isBusy: boolean;
  onClose: () => void;
  goToPlaying: (section: IeltsSection) => void;
};

/** Says what a section asks for before its clock begins. */
export const IeltsSectionStartModal = ({ section, isBusy, onClose, goToPlaying }: Props) => {
  const close = useSteady(onClose);
  const [swipe] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => dy > 10 && dy > Math.abs(dx),
      onPanResponderRelease: (_, { dy }) => dy > 40 && close(),
    }),
  );
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      visible={section !== undefined}
      onRequestClose={onClose}
    >
      <View style={styles.shade} {...swipe.panHandlers}>
        <Pressable aria-label="Close" style={StyleSheet.absoluteFill} onPress={onClose} />
        {section && (
          <SlideDownAnim style={styles.box}>
            <Text role="heading" style={styles.title}>
              {SECTIONS[section.type]}
            </Text>
            <View style={styles.rows}>
              <Text style={styles.key}>
                Time: <Text style={styles.value}>{`${section.duration} minute(s)`}</Text>
              </Text>
              <Text style={styles.key}>
                Total question:{' '}
                <Text style={styles.value}>{`${section.totalOptionQuestion} questions`}</Text>
              </Text>
            </View>
            <ButtonSquare
              title="Start"
              isLoading={isBusy}
              containerStyle={styles.button}
              onPress={() => goToPlaying(section)}
            />
          </SlideDownAnim>
        )}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  box: {
    width: '100%',
    maxWidth: 440,
    minHeight: '33%',
    justifyContent: 'space-between',
    gap: 24,
    padding: 20,
    borderRadius: 14,
    backgroundColor: COLORS.WHITE,
  },
  title: { textAlign: 'center', ...textStyle('bold', RFFonsize(20), COLORS.TEXT_STRONG) },
  rows: { gap: 10 },
  key: textStyle('bold', RFFonsize(15), COLORS.TEXT_STRONG),
  value: textStyle('regular', RFFonsize(15), COLORS.DARK_BLUE),
  button: { marginBottom: 0, backgroundColor: '#143D7E' },
});
