import { Pressable, StyleSheet, Text, View } from 'react-native';
import { openAddress } from '@/platform/open-outside';
import { alertErrApi, alertMessage } from '@/shared/alerts';
import { copyToClipboard } from '@/shared/clipboard';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { linkAddress } from '@/shared/webAddress';
import { Icon } from '@/shared/widgets/Icon';
import type { AssignedDocument } from '@/store/digital-classroom/types';

/** A material that is a mere link. */
export const MaterialUrlCard = ({ item: { urlFile } }: { item: AssignedDocument }) => {
  const copy = () => {
    if (copyToClipboard(urlFile)) alertMessage('Thông báo', 'Sao chép đường dẫn thành công');
  };
  const open = () => {
    if (!urlFile) return;
    const found = linkAddress(urlFile);
    if (found) openAddress(found).catch(() => alertErrApi());
    else alertErrApi(undefined, 'Đường dẫn không hợp lệ');
  };
  return (
    <View style={styles.card}>
      <Text style={styles.bar}>Url học liệu</Text>
      <View style={styles.body}>
        <Text numberOfLines={1} style={styles.address}>
          {urlFile}
        </Text>
        <Pressable role="button" onPress={copy} style={[styles.button, styles.copy]}>
          <Icon name="copy" color={COLORS.WHITE} />
          <Text style={styles.label}> Sao chép đường dẫn</Text>
        </Pressable>
        <Pressable role="button" onPress={open} style={[styles.button, styles.open]}>
          <Text style={[styles.label, styles.dark]}>Truy cập đường dẫn</Text>
        </Pressable>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '92%',
    maxWidth: 480,
    alignSelf: 'center',
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  bar: { padding: 12, backgroundColor: COLORS.DARK_BLUE, ...textStyle('bold', 15, COLORS.WHITE) },
  body: { gap: 12, padding: 15 },
  address: textStyle('regular', 14, COLORS.TEXT),
  button: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  copy: { backgroundColor: '#3c6bfa' },
  open: { backgroundColor: '#f2bf30' },
  label: textStyle('bold', 14, COLORS.WHITE),
  dark: { color: COLORS.TEXT_STRONG },
});
