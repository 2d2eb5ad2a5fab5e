/*
 * Draws the help screen from a list of headed groups, in which each row is a text, an icon and a
 * press handler. The groups are built during render, since one of them depends on the signed-in
 * user. A press leads to the terms screen, out of the app through openAddress, or to the code
 * dialog, which is mounted beside the list and opened through a ref.
 */
import { Fragment, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openAddress } from '@/platform/open-outside';
import { isSchool } from '@/shared/account/rules';
import type { ScreenProps } from '@/shared/navigation/screen';
import { SUPPORT_EMAIL, SUPPORT_HOTLINE } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { Icon, type IconName } from '@/shared/widgets/Icon';
import { useAppSelector } from '@/store/hooks';
import { TechnicalCodeModal, type TechnicalCodeModalRef } from './TechnicalCodeModal';

/**
 * The text is also the row's React key, so two rows of one group must not read the same.
 */
type Row = [text: string, icon: IconName, onPress: () => void];

/**
 * Returns a handler instead of opening at once, so the two handlers below can be made a single
 * time, when the module loads. A rejected opening is swallowed: the press then simply has no
 * effect.
 */
const open = (address: string) => () => void openAddress(address).catch(() => undefined);
/**
 * Whitespace is taken out for the dialler only. A hotline written "12 34 56" is called as
 * tel:123456, while the row still shows it with its spaces.
 */
const call = open(`tel:${SUPPORT_HOTLINE.replace(/\s/g, '')}`);
const write = open(`mailto:${SUPPORT_EMAIL}?subject=SUBJECT&body=BODY`);

export const InstructionsSupport = ({ navigation }: ScreenProps<'InstructionsSupport'>) => {
  const { top, bottom } = useSafeAreaInsets();
  // Without a userJwt both values are undefined, and the rest of the screen is still drawn.
  const { createBySchool, codeApp } = useAppSelector(state => state.user.userJwt) ?? {};
  const codeModal = useRef<TechnicalCodeModalRef>(null);
  const showTerms = () => navigation.navigate('TermsOfUse', { statusbar: 'light-content' });

  const groups: [heading: string, rows: Row[]][] = [
    [
      'QUY ĐỊNH VÀ CHÍNH SÁCH',
      [
        ['Chính sách bảo mật', 'file-text', showTerms],
        ['Điều khoản và điều kiện', 'lock', showTerms],
      ],
    ],
    [
      'KÊNH HỘ TRỢ KHÁCH HÀNG',
      [
        [`Tổng đài: ${SUPPORT_HOTLINE} (08:00 - 21:00 hàng ngày)`, 'whatsapp', call],
        [`Email Hỗ trợ: ${SUPPORT_EMAIL}`, 'chat', write],
      ],
    ],
  ];
  // The array is new on each render, so this push adds the group once and does not pile up.
  if (isSchool(createBySchool, codeApp)) {
    groups.push([
      'TRUNG TÂM HỖ TRỢ',
      [['Hỗ trợ kỹ thuật', 'gavel', () => codeModal.current?.show()]],
    ]);
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Hỗ trợ" color={COLORS.WHITE} navigation={navigation} />
      <ScrollView
        style={styles.body}
        contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}
      >
        {groups.map(([heading, rows]) => (
          <Fragment key={heading}>
            <Text role="heading" style={styles.heading}>
              {heading}
            </Text>
            {rows.map(([text, icon, onPress]) => (
              <Pressable
                key={text}
                role="button"
                onPress={onPress}
                style={({ pressed }) => [styles.row, pressed && styles.pressed]}
              >
                <View style={styles.badge}>
                  <Icon name={icon} size={18} color={COLORS.WHITE} />
                </View>
                <Text numberOfLines={2} style={styles.text}>
                  {text}
                </Text>
              </Pressable>
            ))}
          </Fragment>
        ))}
      </ScrollView>
      <TechnicalCodeModal ref={codeModal} />
    </View>
  );
};

/**
 * The dark screen colour shows behind the status bar, because the top inset is padding on that
 * view. On wide screens the list stops at 640 and is centred.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
  list: { width: '100%', maxWidth: 640, alignSelf: 'center', paddingHorizontal: 20 },
  heading: { marginTop: 28, marginBottom: 6, ...textStyle('bold', RFFonsize(13), COLORS._828282) },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14 },
  pressed: { opacity: 0.6 },
  badge: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 19,
    backgroundColor: COLORS.AQUA,
  },
  text: { flex: 1, ...textStyle('regular', RFFonsize(15), COLORS.TEXT_STRONG) },
});
