import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

const listBandScore = [
  { name: 'Expert', value: '9' },
  { name: 'Very Good', value: '8.5' },
  { name: 'Very Good', value: '8' },
  { name: 'Good', value: '7.5' },
  { name: 'Good', value: '7' },
  { name: 'Competent', value: '6.5' },
  { name: 'Competent', value: '6' },
  { name: 'Modest', value: '5.5' },
  { name: 'Modest', value: '5' },
  { name: 'Limited', value: '4.5' },
  { name: 'Limited', value: '4' },
  { name: 'Extremely Limited', value: '< 3.5' },
];

/** The button that tells what the bands mean, and its table. */
export const BandScoreModal = () => {
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <Pressable
        role="button"
        hitSlop={8}
        onPress={() => setOpen(true)}
        style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      >
        <Text style={styles.label}>Band score</Text>
      </Pressable>
      <Modal
        visible={isOpen}
        transparent
        statusBarTranslucent
        animationType="fade"
        onRequestClose={close}
      >
        <Pressable accessible={false} onPress={close} style={styles.shade}>
          <View style={styles.card}>
            <Text role="heading" style={styles.title}>
              Band score
            </Text>
            <View style={[styles.row, styles.head]}>
              <Text style={[styles.name, styles.headText]}>Level</Text>
              <Text style={[styles.value, styles.headText]}>Band</Text>
            </View>
            {listBandScore.map(({ name, value }, place) => {
              const opacity = 1 - (place + 1) / listBandScore.length;
              return (
                <View
                  key={value}
                  style={[styles.row, { backgroundColor: `rgba(56, 182, 245, ${opacity})` }]}
                >
                  <Text style={styles.name}>{name}</Text>
                  <Text style={styles.value}>{value}</Text>
                </View>
              );
            })}
          </View>
        </Pressable>
      </Modal>
    </>
  );
};

const text = textStyle('bold', RFFonsize(14), COLORS.TEXT_STRONG);

const styles = StyleSheet.create({
  button: {
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: COLORS.WHITE,
  },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
  shade: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
    backgroundColor: COLORS.OPACITY_BACKGROUND,
  },
  card: {
    width: '100%',
    maxWidth: 420,
    padding: 14,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  title: { marginBottom: 10, textAlign: 'center', ...textStyle('bold', RFFonsize(17), '#4963b0') },
  row: { flexDirection: 'row', paddingVertical: 7, paddingHorizontal: 12 },
  head: { backgroundColor: '#38b6f5' },
  headText: { color: COLORS.WHITE },
  name: { flex: 1, ...text },
  value: { width: 60, textAlign: 'center', ...text },
});
