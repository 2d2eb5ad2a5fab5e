import { Image, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIpad } from '@/shared/constants/const';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { ZoomAnim } from '@/shared/widgets/ZoomAnim';

const ENTRIES = [
  {
    title: 'PRACTICE',
    description: 'Immerse yourself in various IELTS topics and question types.',
    icon: require('@/asserts/icon/icon_practice_new.png'),
    screen: 'ListPracticeIelts',
  },
  {
    title: 'MOCK TEST',
    description: 'Experience the computer-delivered IELTS exam at your fingertips',
    icon: require('@/asserts/icon/icon_exam_new.png'),
    screen: 'IeltsExamScreen',
  },
] as const;

export const IeltsHomeScreen = ({ navigation }: ScreenProps<'Ielts'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader
        title="IELTS"
        titleColor={colors.textIntro}
        bgColor={colors.background}
        back
        navigation={navigation}
      />
      <ZoomAnim style={styles.picture}>
        <Image source={images.image_headerIelts} />
      </ZoomAnim>
      {ENTRIES.map(({ title, description, icon, screen }) => (
        <RippleTouchable
          key={title}
          aria-label={title}
          color="#F2F2F2"
          onPress={() =>
            navigation.navigate('IeltsRoutes', {
              screen,
              params: undefined,
              statusbar: 'light-content',
            })
          }
          style={[
            styles.card,
            { backgroundColor: colors.colorItemProgress, borderColor: colors.borderColorWhite },
          ]}
        >
          <View style={[styles.frame, { borderColor: colors.borderColorWhite }]}>
            <Image source={icon} />
          </View>
          <View style={styles.texts}>
            <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
            <Text style={[styles.description, { color: colors.textDescription }]}>
              {description}
            </Text>
          </View>
        </RippleTouchable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { alignItems: 'center', marginTop: 20, marginBottom: 40 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: RFSquare(5),
    marginHorizontal: isIpad() ? 40 : RFSquare(20),
    padding: 10,
    borderWidth: 0.5,
    borderRadius: 5,
    boxShadow: '0 1px 4px rgba(16, 24, 48, 0.2)',
  },
  frame: {
    width: RFSquare(50),
    height: RFSquare(50),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 20,
    overflow: 'hidden',
  },
  texts: { flex: 1 },
  title: textStyle('bold', RFFonsize(14)),
  description: textStyle('regular', RFFonsize(12)),
});
