import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

export const EmptyTestView = () => {
  const colors = useColors();
  return (
    <View style={styles.box}>
      <Image source={images.Image_List_Empty_School} />
      <Text numberOfLines={2} style={[styles.text, { color: colors.textDescription }]}>
        {'Không có bài kiểm tra nào. \n Hãy quay lại khi có bài kiểm tra nhé.'}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 16, paddingTop: 60 },
  text: { ...textStyle('regular', RFFonsize(14)), textAlign: 'center' },
});
