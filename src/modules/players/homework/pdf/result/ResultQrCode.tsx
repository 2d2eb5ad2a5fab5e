/*
 * Turns the answers stored on the device for one assignment into an encrypted QR code. The answers
 * are picked from the store at mount, an effect encrypts them together with the user and
 * assignment ids, and the resulting state feeds the code. Without stored answers a text takes its
 * place.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tryReadClaims } from '@/shared/account/claims';
import { alertMessage } from '@/shared/alerts';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFSquare } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { QrCode } from '@/shared/widgets/QrCode';
import { encryptAnswers } from '@/store/answers/answerCipher';
import { useAppSelector, useAppStore } from '@/store/hooks';

/** Proves what this device sent, to whoever holds the passphrase. */
export const ResultQrCode = ({ assignIdPdf }: { assignIdPdf: string }) => {
  const colors = useColors();
  const store = useAppStore();
  const token = useAppSelector(({ auth }) => auth.token);
  const [content, setContent] = useState<string>();
  // Reads the store once without subscribing, so answers saved later do not change a code already
  // on screen.
  const [answers] = useState(() => store.getState().pdfAnswersCached.pdfAnswersCached[assignIdPdf]);

  useEffect(() => {
    if (!answers) return;
    try {
      // A token that yields no userId does not stop the code from being made.
      const userId = tryReadClaims(token)?.userId ?? '';
      // User 7, assignment 12 and a stringQr of AB are joined as 7.12.AB before encryption; a
      // reader depends on this order.
      setContent(encryptAnswers(`${userId}.${assignIdPdf}.${answers.stringQr}`));
    } catch (error) {
      // A failed encryption leaves content as it was, so the first failure keeps it undefined.
      alertMessage('Lỗi', error instanceof Error ? error.message : String(error));
    }
  }, [answers, assignIdPdf, token]);

  return (
    <View style={[styles.box, { backgroundColor: colors.colorItemProgress }]}>
      {answers ? (
        <QrCode
          value={content}
          size={RFSquare(160)}
          color={colors.text}
          backgroundColor={colors.colorItemProgress}
        />
      ) : (
        <Text style={styles.text}>Không tồn tại dữ liệu bài tập này trên thiết bị của bạn.</Text>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  text: { ...textStyle('regular', 14, COLORS.TEXT_OFF), textAlign: 'center' },
});
