import { Fragment } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getDeviceId } from '@/platform/device-info';
import { alertMessage } from '@/shared/alerts';
import { copyToClipboard } from '@/shared/clipboard';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors, useThemeMode } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';

const tellDeviceId = async () => {
  const id = await getDeviceId();
  copyToClipboard(id);
  alertMessage('Get Device Id', id);
};

/** Tools for support staff; nobody else finds the way here. */
export const AdministratorScreen = ({ navigation }: ScreenProps<'Administrator'>) => {
  const colors = useColors();
  const isDark = useThemeMode() === 'dark';
  const { top, bottom } = useSafeAreaInsets();
  const cards = [
    {
      heading: 'School',
      picture: images.icon_adminSchool,
      rows: [
        {
          title: 'Competion Data S3',
          text: 'Kiểm tra bài thi của học sinh trên S3',
          onPress: () => navigation.navigate('EnterInfoCompetition'),
        },
        {
          title: 'Kiểm tra đáp án bài tập',
          text: 'Kiểm tra đáp án bài tập của học sinh',
          onPress: () => navigation.navigate('QrHomeWork'),
        },
      ],
    },
    {
      heading: 'Account',
      picture: images.icon_adminAccount,
      rows: [
        {
          title: 'Switch User',
          text: 'Chuyển đổi user',
          onPress: () =>
            navigation.navigate('SwitchUser', {
              statusbar: isDark ? 'dark-content' : 'light-content',
            }),
        },
      ],
    },
    {
      heading: 'Infomation',
      picture: images.icon_adminInformation,
      rows: [{ title: 'Get Device Id', text: 'Lấy devive Id', onPress: tellDeviceId }],
    },
  ];

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <HeaderBack
        title="DashBoard"
        color={colors.text}
        backgroundColor={colors.background}
        viewDark
        navigation={navigation}
      />
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 20 }]}>
        {cards.map(({ heading, picture, rows }) => (
          <View key={heading} style={styles.card}>
            <Image source={picture} style={styles.picture} />
            <View style={styles.texts}>
              <Text role="heading" style={[styles.heading, { color: colors.text }]}>
                {heading}
              </Text>
              {rows.map(({ title, text, onPress }) => (
                <Fragment key={title}>
                  <Pressable
                    role="button"
                    aria-label={title}
                    onPress={onPress}
                    style={({ pressed }) => [styles.row, pressed && styles.pressed]}
                  >
                    <View style={styles.texts}>
                      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
                      <Text style={[styles.text, { color: colors.textDescription }]}>{text}</Text>
                    </View>
                    <Image source={images.icon_thisRight} style={styles.arrow} />
                  </Pressable>
                </Fragment>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: { width: '100%', maxWidth: 720, alignSelf: 'center', gap: 16, padding: 16 },
  card: {
    flexDirection: 'row',
    gap: 14,
    padding: 14,
    borderWidth: 1,
    borderColor: COLORS._C4C4C4,
    borderRadius: 12,
  },
  picture: { width: 48, height: 48, resizeMode: 'contain' },
  texts: { flex: 1 },
  heading: { marginBottom: 4, ...textStyle('bold', RFFonsize(17)) },
  row: { minHeight: 48, paddingVertical: 5, flexDirection: 'row', alignItems: 'center', gap: 10 },
  pressed: { opacity: 0.6 },
  title: textStyle('regular', RFFonsize(15)),
  text: textStyle('regular', RFFonsize(12)),
  arrow: { width: 16, height: 16, resizeMode: 'contain' },
});
