/*
 * Draws the band at the top of the drawer: the avatar, the name and one or two buttons for the
 * signed-in account. It reads the claims from the store and does no navigation itself; a press
 * goes to handleClick as a MenuAction, and DrawerMenu decides what follows.
 */
import { StyleSheet, Text, View } from 'react-native';
import { accessGrade } from '@/shared/account/rules';
import { USER_ID_ADMIN } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { useAppSelector } from '@/store/hooks';
import { MenuAction } from './menu';

/**
 * The caller's title is cut to one line, so a long one can't make the small button taller.
 */
const AccountButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <RippleTouchable onPress={onPress} style={styles.button}>
    <Text numberOfLines={1} style={styles.buttonText}>
      {title}
    </Text>
  </RippleTouchable>
);

/** Who is signed in. */
export const DrawerHeader = ({ handleClick }: { handleClick: (action: MenuAction) => void }) => {
  // Read through the selector, so a change of the claims in the store draws the band again.
  const claims = useAppSelector(state => state.user.userJwt);
  // Signed out there are no claims, and the whole band is left out; the lines below count on
  // claims being there.
  if (!claims) return null;
  // Either test is enough: a school pupil without further rights gets only the password button,
  // while the same claims with an administrator's id get both. The fallback gives includes a
  // string when userId is missing.
  const mayChangeGrade = accessGrade(claims) || USER_ID_ADMIN.includes(claims.userId ?? '');
  return (
    <View style={styles.band}>
      <Avatar avatar={claims.avatar} text={claims.displayName} />
      <View style={styles.account}>
        <Text numberOfLines={1} style={styles.name}>
          {claims.displayName || claims.email}
        </Text>
        <View style={styles.buttons}>
          <AccountButton
            title="Đổi mật khẩu"
            onPress={() => handleClick(MenuAction.change_password)}
          />
          {mayChangeGrade && (
            <AccountButton
              title="Đổi lớp học"
              onPress={() => handleClick(MenuAction.change_grade)}
            />
          )}
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    paddingVertical: 18,
    backgroundColor: COLORS.DARK_BLUE,
  },
  account: { flex: 1, gap: 8 },
  name: textStyle('bold', RFFonsize(15), COLORS.WHITE),
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  button: {
    paddingHorizontal: 6,
    paddingVertical: 5,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  buttonText: textStyle('regular', RFFonsize(11), COLORS.DARK_BLUE),
});
