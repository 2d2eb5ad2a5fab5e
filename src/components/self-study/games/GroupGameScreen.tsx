import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { StickyBackHeader } from '@/shared/widgets/StickyBackHeader';
import { showToast } from '@/shared/widgets/Toast';
import { useAppSelector } from '@/store/hooks';
import { BobbingView } from './BobbingView';
import { GamePictureButton } from './GamePictureButton';
import { mayHunt } from './grades';

/** The choice of games. */
export const GroupGameScreen = ({ navigation }: ScreenProps<'GroupGameScreen'>) => {
  const { top, bottom } = useSafeAreaInsets();
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);

  const hunt = () => {
    if (mayHunt(gradeId)) navigation.navigate('TreasureHuntScreen');
    else showToast('error', 'Thông báo', 'Khối lớp này chưa được kích hoạt');
  };

  return (
    <View style={styles.screen}>
      <Image source={require('@/asserts/images/games/screenInto.png')} style={styles.ground} />
      {/* On phones the picture would end short of a padding. */}
      <View style={{ height: top }} />
      <StickyBackHeader onPress={() => navigation.goBack()} />
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.games, { paddingBottom: 20 + bottom }]}
      >
        <Image alt="Đảo tri thức" source={require('@/asserts/images/games/logo_HeaderGame.png')} />
        <View style={styles.frame}>
          <View style={styles.hunt}>
            <Image
              source={require('@/asserts/images/games/item_bg_game_Hunt.png')}
              style={styles.ground}
            />
            <BobbingView>
              <Image source={require('@/asserts/images/games/logo-home.png')} />
            </BobbingView>
            <GamePictureButton
              aria-label="Chơi săn kho báu"
              img={require('@/asserts/images/games/button-01.png')}
              nameAction={require('@/asserts/images/games/text_choi.png')}
              scale={0.7}
              onPress={hunt}
            />
          </View>
        </View>
        <Pressable
          role="button"
          aria-label="Chơi đấu trí"
          onPress={() => navigation.navigate('GameQuizz')}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <Image source={require('@/asserts/images/games/item_bg_game_Wits.png')} />
        </Pressable>
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  ground: { position: 'absolute', width: '100%', height: '100%', resizeMode: 'cover' },
  games: { flexGrow: 1, alignItems: 'center', gap: 20 },
  frame: { padding: 6, borderRadius: 26, backgroundColor: COLORS.WOOD },
  hunt: { width: 320, height: 220, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.8 },
});
