import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { DropdownSelect } from '@/shared/widgets/DropdownSelect';
import { Icon } from '@/shared/widgets/Icon';
import { OutlineButton } from '../shared/OutlineButton';
import { PageHead } from '../shared/PageHead';
import { Busy, DescriptionField } from './parts';
import { useReport } from './useReport';
import type { ReportFormProps } from './WarningModal';

/** The place tells the code, one less: the first entry chooses none. */
const CHOICES = [
  '--- Phân Loại lỗi ---',
  'Lỗi nội dung sai,đánh máy',
  'Đáp án câu hỏi sai',
  'Hình ảnh sai',
  'Nội dung học liệu sai',
];

export const ProductForm = ({ question, close }: ReportFormProps) => {
  const insets = useSafeAreaInsets();
  const [choice, setChoice] = useState(1);
  const [description, setDescription] = useState('');
  const { isBusy, send } = useReport(question, close);

  return (
    <Busy isBusy={isBusy}>
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <PageHead
          title="BÁO LỖI CÂU HỎI"
          closePicture={require('./images/icon_close.png')}
          onClose={close}
        />
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Text style={styles.label}>Phân loại lỗi:</Text>
            <DropdownSelect
              aria-label="Phân loại lỗi"
              data={CHOICES}
              defaultIndex={choice}
              onSelect={setChoice}
              icon={<Icon name="angle-down" size={16} color={COLORS.WHITE} />}
              style={styles.select}
              textStyle={styles.chosen}
            />
            <Text style={styles.label}>Vui lòng mô tả lỗi gặp phải:</Text>
            <DescriptionField
              aria-label="Vui lòng mô tả lỗi gặp phải"
              value={description}
              onChangeText={setDescription}
              style={styles.field}
            />
            <OutlineButton
              title="Gửi ngay"
              color={COLORS.WHITE}
              fontSize={16}
              backgroundColor={COLORS.DARK_BLUE}
              borderWidth={0}
              borderRadius={22}
              height={44}
              width={180}
              style={styles.send}
              onPress={() => send({ error: choice > 0 ? choice - 1 : undefined, description })}
            />
          </ScrollView>
        </KeyboardAvoidingView>
      </View>
    </Busy>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { width: '100%', maxWidth: 600, alignSelf: 'center', gap: 12, padding: 16 },
  label: textStyle('bold', 16, COLORS.TEXT_SOFT),
  select: {
    height: 44,
    borderRadius: 22,
    paddingHorizontal: 16,
    backgroundColor: COLORS.ROYAL_BLUE,
  },
  chosen: textStyle('bold', 16, COLORS.WHITE),
  field: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: 12 },
  send: { alignSelf: 'center', marginTop: 12 },
});
