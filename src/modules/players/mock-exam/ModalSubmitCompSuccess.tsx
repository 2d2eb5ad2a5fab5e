/*
 * Congratulates the pupil once the test is handed in, with avatar, name, the test's name and a QR
 * code, and offers the result or the way back. The pupil comes from the store; the rest comes from
 * the caller, who also decides what the two buttons do. It brings its own box and entrance,
 * because the player draws it without the `DialogBox` that the other dialogs share.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize, RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Avatar } from '@/shared/widgets/Avatar';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { QrCode } from '@/shared/widgets/QrCode';
import { useAppSelector } from '@/store/hooks';
import { DialogButton } from '../shared/dialogParts';

type Props = {
  /**
   * Name of the test, not of the pupil. The style capitalises its words on screen; the value
   * itself stays as it is.
   */
  name: string;
  stringQr?: string;
  /**
   * Neither button closes the dialog here. The player passes `flow.showResult` for this one and
   * `flow.leave` for the other.
   */
  goToResult: () => void;
  goBack: () => void;
};

/** The server has the test. */
export const ModalSubmitCompSuccess = ({ name, stringQr, goToResult, goBack }: Props) => {
  // May be absent, so its fields are read with `?.`: the heading then shows the congratulation
  // without a name.
  const pupil = useAppSelector(state => state.user.userJwt);
  return (
    <BounceInView duration={700} style={styles.box}>
      <View style={styles.top}>
        <Image
          source={require('@/asserts/images/submit_celebration.png')}
          style={styles.celebration}
        />
        <Avatar avatar={pupil?.avatar} text={pupil?.displayName} size={RFSquare(80)} />
      </View>
      <Text role="heading" style={styles.praise}>
        Chúc mừng {pupil?.displayName}
      </Text>
      <Text style={styles.text}>
        Đã hoàn thành bài thi <Text style={styles.name}>{name}</Text>
      </Text>
      <QrCode value={stringQr} size={100} />
      <Text style={styles.text}>
        Để phục vụ vấn đề phúc khảo, bạn vui lòng chụp lại thông báo này.
      </Text>
      <View style={styles.buttons}>
        <DialogButton title="Xem kết quả" backgroundColor={COLORS.GREEN} onPress={goToResult} />
        <DialogButton title="Quay lại" backgroundColor={COLORS.ORANGE} onPress={goBack} />
      </View>
    </BounceInView>
  );
};

/**
 * The picture is taken out of the layout and has the same 188 by 120 as `top`, so the avatar is
 * centred over it rather than pushed beneath it. The box repeats the widest size, padding and
 * corners of the shared dialog box; change them together to keep the dialogs alike.
 */
const styles = StyleSheet.create({
  box: {
    width: '100%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  top: { width: 188, height: 120, alignItems: 'center', justifyContent: 'center' },
  celebration: { position: 'absolute', width: 188, height: 120 },
  praise: { ...textStyle('bold', RFFonsize(16), COLORS.DARK_BLUE), textAlign: 'center' },
  text: {
    ...textStyle('regular', RFFonsize(13), COLORS.TEXT),
    lineHeight: RFFonsize(19),
    textAlign: 'center',
  },
  name: { ...textStyle('bold', RFFonsize(13), COLORS.TEXT), textTransform: 'capitalize' },
  buttons: { flexDirection: 'row', alignSelf: 'flex-end', gap: 12, marginTop: 4 },
});
