import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { getAvatarSource } from '@/shared/account/avatar';
import { isIpad, PADDING_HORI_IPAD } from '@/shared/constants/const';
import { useForm } from '@/shared/hooks/useForm';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { FormTextInput } from '@/shared/widgets/FormTextInput';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { showToast } from '@/shared/widgets/Toast';
import type { FoundAccount } from '@/store/account/types';
import { ForgotSchema } from '../rules';
import { type SmsSyntaxHandle, SmsSyntaxModal } from '../sms/SmsSyntaxModal';
import { AccountPickItem } from './AccountPickItem';
import { searchAccounts } from './searchAccounts';

export const ForgotPasswordForm = ({ navigation }: { navigation: ScreenNavigation }) => {
  const colors = useColors();
  const { width } = useWindowDimensions();
  const guide = useRef<SmsSyntaxHandle>(null);
  const [listAccount, setListAccount] = useState<FoundAccount[]>([]);
  const [searched, setSearched] = useState('');
  const [syntaxSMS, setSyntaxSMS] = useState('');
  const [isBusy, setBusy] = useState(false);

  const search = async (phoneNumber: string) => {
    Keyboard.dismiss();
    setBusy(true);
    const found = await searchAccounts(phoneNumber);
    if (found) setListAccount(found);
    if (found?.length === 0) showToast('error', 'Thông báo', 'Số điện thoại chưa đăng ký!');
    setBusy(false);
    setSearched(phoneNumber);
  };

  const { values, errorOf, field, submit } = useForm({
    rules: ForgotSchema,
    initial: { phoneNumber: '' },
    onSubmit: ({ phoneNumber }) => void search(phoneNumber),
  });

  const isSearched = values.phoneNumber === searched;
  const isListShown = isSearched && !errorOf('phoneNumber') && listAccount.length > 0;

  return (
    <View style={[styles.column, { width: (width * 7) / 8 }]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <FormTextInput
          label="Số điện thoại"
          placeholder="Nhập số điện thoại"
          keyboardType="phone-pad"
          autoComplete="tel"
          onSubmitEditing={() => Keyboard.dismiss()}
          {...field('phoneNumber')}
        />
        {!isSearched && (
          <RippleTouchable onPress={submit} style={styles.search}>
            <Text style={styles.searchText}>Tìm kiếm tài khoản</Text>
          </RippleTouchable>
        )}
        {isListShown && (
          <>
            <Text role="heading" style={[styles.heading, { color: colors.text }]}>
              Chọn tài khoản
            </Text>
            {listAccount.map(item => (
              <AccountPickItem
                key={item.userName}
                item={item}
                uriAvatar={getAvatarSource(item.avatar)}
                color={colors.text}
                onPressPick={() => {
                  setSyntaxSMS(item.syntaxSMS ?? '');
                  guide.current?.show();
                }}
              />
            ))}
          </>
        )}
      </ScrollView>
      <LoadingOverlay isLoading={isBusy} bgColor="transparent" />
      <SmsSyntaxModal
        ref={guide}
        syntaxSMS={`MK ${syntaxSMS}`}
        txtDesc={`Mật khẩu mới sẽ được gửi về số điện thoại đăng ký của bạn ${searched} `}
        navigation={navigation}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, alignSelf: 'center', paddingHorizontal: isIpad() ? PADDING_HORI_IPAD : 0 },
  // Room for the line at the screen's foot.
  content: { paddingBottom: 80 },
  search: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: COLORS.DARK_BLUE,
  },
  searchText: textStyle('bold', RFFonsize(15), COLORS.WHITE),
  heading: { marginBottom: 6, ...textStyle('bold', RFFonsize(16)) },
});
