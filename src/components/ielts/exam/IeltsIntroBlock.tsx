import { Image, StyleSheet, Text, View } from 'react-native';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { SeeMoreText } from '@/shared/widgets/SeeMoreText';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';

const TEXT =
  'The International English Language Testing System (IELTS) measures the language proficiency of people who want to study or work where English is used as a language of communication.';

export const IeltsIntroBlock = () => (
  <View style={styles.block}>
    <View style={styles.band}>
      <ZoomAnim>
        <Image source={images.image_ieltsHeaderV3} style={styles.picture} />
      </ZoomAnim>
    </View>
    <View style={styles.box}>
      <SeeMoreText
        numberOfLines={5}
        backgroundColor={COLORS.DARK_BLUE}
        seeMoreText="Show more"
        seeLessText="Show less"
        style={styles.text}
      >
        <Text style={styles.strong}>IELTS </Text>
        {TEXT}
      </SeeMoreText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { paddingBottom: 10, backgroundColor: COLORS.WHITE },
  band: { paddingHorizontal: 16, paddingBottom: 50, backgroundColor: COLORS.DARK_BLUE },
  picture: { height: 110, resizeMode: 'contain', alignSelf: 'flex-start' },
  box: {
    marginTop: -40,
    marginHorizontal: 16,
    padding: 14,
    borderRadius: 8,
    backgroundColor: '#415cab',
  },
  text: { lineHeight: RFFonsize(20), ...textStyle('regular', RFFonsize(13), COLORS.WHITE) },
  strong: textStyle('bold'),
});
