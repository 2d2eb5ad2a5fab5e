import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isIpad } from '@/shared/constants/const';
import type { IeltsScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { RiseIn } from './RiseIn';
import { SKILLS } from './skills';

const BLUE = '#4963b0';

/** The skills to practise. */
export const ListPracticeIelts = ({ navigation }: IeltsScreenProps<'ListPracticeIelts'>) => {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <MainHeader
        title="Select type of pracetice"
        titleColor="#222"
        bgColor={COLORS.WHITE}
        back
        navigation={navigation}
      />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}>
        {SKILLS.map(({ id, name, icon }, place) => (
          <RiseIn key={id} place={place} style={styles.place}>
            <RippleTouchable
              aria-label={`${name} Practice`}
              style={styles.card}
              onPress={() =>
                navigation.navigate('ListPracticeIeltsSkill', { id, statusbar: 'light-content' })
              }
            >
              <View style={styles.disc}>
                <Icon name={icon} size={22} color={BLUE} />
              </View>
              <Text style={styles.name}>{`${name} Practice`}</Text>
            </RippleTouchable>
          </RiseIn>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    gap: 14,
    paddingTop: 10,
  },
  place: { width: isIpad() ? '42%' : '90%' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderWidth: 1,
    borderColor: BLUE,
    borderRadius: 10,
  },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 1px 5px rgba(16, 24, 48, 0.25)',
  },
  name: { flex: 1, ...textStyle('bold', RFFonsize(16), BLUE) },
});
