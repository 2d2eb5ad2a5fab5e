import { StyleSheet, Text, View } from 'react-native';
import { AppConst } from '@/shared/constants/appConst';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { SlideInRight, type SlideInRightHandle } from '@/shared/widgets/SlideInRight';

const start = (handle: SlideInRightHandle | null) => handle?.start();

/** In place of a result that waits for the deadline. */
export const ResultLater = () => (
  <View style={styles.box}>
    <SlideInRight ref={start} width={WINDOW.width} duration={700}>
      <Text style={styles.text}>{AppConst.descriptionSchoolResultTab}</Text>
    </SlideInRight>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    justifyContent: 'center',
    padding: 20,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  text: { ...textStyle('bold', 20, 'rgba(212,31,31,0.8)'), textAlign: 'center' },
});
