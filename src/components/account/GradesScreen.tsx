import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { exitApp } from '@/platform/back-button';
import { useBackButton } from '@/shared/hooks/useBackButton';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Loading } from '@/shared/widgets/Loading';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateGradeRequest } from '@/store/user/slice';

const GRADES = Array.from({ length: 12 }, (_, place) => ({
  code: `C${place + 1}`,
  label: `Lớp ${place + 1}`,
}));

const Header = ({ name, grade }: { name?: string; grade?: string }) => {
  const color = { color: useColors().text };
  return (
    <View style={styles.header}>
      <Image source={images.avatar_default} style={styles.avatar} />
      <Text style={[styles.name, color]}>{name}</Text>
      <Text style={[styles.current, color]}>{`Lớp học hiện tại ${grade ?? ''}`}</Text>
    </View>
  );
};

/** Lets a pupil choose their grade. Pupils without one can't leave it until they have. */
export const GradesScreen = ({ navigation, route }: ScreenProps<'Grades' | 'ChangeGrade'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const { userJwt, loadingGrade } = useAppSelector(state => state.user);
  const [selection, setSelection] = useState('');
  const current = userJwt?.gradeId;
  const isCompulsory = route.params?.type === 'modal';
  useBackButton(() => (isCompulsory ? exitApp() : navigation.goBack()));
  const isReady = selection !== '' && selection !== current;

  const update = () => dispatch(updateGradeRequest({ gradeId: selection }));

  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top, paddingBottom: bottom, backgroundColor: colors.backgroundChangeGrade },
      ]}
    >
      <MainHeader bgColor="transparent" back={!isCompulsory} navigation={navigation} />
      <View style={styles.screen}>
        <ScrollView contentContainerStyle={styles.content}>
          <Header name={userJwt?.displayName} grade={current} />
          <View style={styles.grid}>
            {GRADES.map(({ code, label }) => (
              <Pressable
                key={code}
                role="radio"
                aria-checked={code === selection}
                onPress={() => code !== current && setSelection(code)}
                style={[
                  styles.cell,
                  code === current && styles.currentCell,
                  code === selection && styles.selected,
                ]}
              >
                <Text style={[styles.label, code === current && { color: colors.text }]}>
                  {label}
                </Text>
              </Pressable>
            ))}
          </View>
          <Pressable
            role="button"
            disabled={!isReady}
            onPress={update}
            style={({ pressed }) => [
              styles.button,
              { backgroundColor: isReady ? COLORS.EMERALD : COLORS.TEXT_OFF },
              pressed && styles.pressed,
            ]}
          >
            <Text style={styles.buttonText}>CẬP NHẬT</Text>
          </Pressable>
        </ScrollView>
        <Loading loading={loadingGrade} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
    paddingHorizontal: 20,
    paddingBottom: 30,
  },
  header: { alignItems: 'center', marginBottom: 30 },
  avatar: { width: 30, height: 35 },
  name: { marginTop: 30, textAlign: 'center', ...textStyle('regular', RFFonsize(18)) },
  current: { marginTop: 10, ...textStyle('regular', RFFonsize(15)) },
  grid: {
    flex: 1,
    minHeight: 216,
    maxHeight: 420,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignContent: 'space-between',
    marginBottom: 30,
  },
  cell: {
    width: '31%',
    height: '22%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.TEXT_STRONG,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  currentCell: { backgroundColor: 'rgba(85, 182, 25, 0.15)' },
  selected: { borderWidth: 2, borderColor: COLORS.EMERALD },
  label: textStyle('bold', RFFonsize(14), COLORS.TEXT_STRONG),
  button: { height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24 },
  pressed: { opacity: 0.8 },
  buttonText: textStyle('bold', RFFonsize(15), COLORS.WHITE),
});
