import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { showAlert } from '@/platform/alert';
import { readClaims } from '@/shared/account/claims';
import { isSchool } from '@/shared/account/rules';
import { resetTo } from '@/shared/navigation/navigationRef';
import type { ScreenProps } from '@/shared/navigation/screen';
import { deviceStorage } from '@/shared/storage/deviceStorage';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { updateTokenAction } from '@/store/auth/slice';
import { useAppDispatch } from '@/store/hooks';
import { withoutBearer } from './withoutBearer';

/** Shows the app as another account sees it, with the access token of that account. */
export const SwitchUser = ({ navigation }: ScreenProps<'SwitchUser'>) => {
  const colors = useColors();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');

  const save = async () => {
    const token = withoutBearer(text.trim());
    if (!token) return;
    let claims: ReturnType<typeof readClaims>;
    try {
      claims = readClaims(token);
    } catch (error) {
      showAlert('Error', error instanceof Error ? error.message : String(error));
      return;
    }
    if (claims.exp * 1000 < Date.now()) {
      showAlert('', 'Token expired');
      return;
    }
    if (!claims.userId) return;
    dispatch(updateTokenAction({ token }));
    await deviceStorage.saveToken(token);
    const home = isSchool(claims.CreateBySchool, claims.codeApp) ? 'MainSchool' : 'MainStudent';
    showAlert('Thông báo', 'Cập nhật token thành công', [
      { text: 'OK', onPress: () => resetTo(home) },
    ]);
  };

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader
        title="Switch User"
        bgColor={colors.backgroundHeader}
        back
        navigation={navigation}
      />
      <TextInput
        multiline
        aria-label="Token"
        placeholder="Bearer eyJhbGciOiJIUzI1NiJ9.eyJ1c2VySWQiOiIxIn0.c2lnbmF0dXJl"
        placeholderTextColor={colors.placeholder}
        value={text}
        onChangeText={setText}
        autoCorrect={false}
        autoCapitalize="none"
        style={[styles.entry, { color: colors.text }]}
      />
      <ButtonSquare title="Save" onPress={save} />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  entry: {
    minHeight: 150,
    maxHeight: 200,
    margin: 20,
    padding: 12,
    borderWidth: 1,
    borderColor: COLORS._C4C4C4,
    borderRadius: 8,
    textAlignVertical: 'top',
    ...textStyle('regular', 14),
  },
});
