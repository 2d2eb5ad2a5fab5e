import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertErrApi } from '@/shared/alerts';
import { type Rules, useForm } from '@/shared/hooks/useForm';
import type { ScreenProps } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { FormTextInput } from '@/shared/widgets/FormTextInput';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { MainHeader } from '@/shared/widgets/MainHeader';
import { VariantButton } from '@/shared/widgets/VariantButton';
import { contestFilesApi } from '@/store/mock-exam/files';

const FIELDS = ['examId', 'idFile', 'logId', 'testId'] as const;
type Field = (typeof FIELDS)[number];

const infoCompetition = Object.fromEntries(
  FIELDS.map(name => [name, [[(text: string) => text !== '', `${name} không được để trống`]]]),
) as unknown as Rules<Field>;

const WAIT = 3_000;
const isEmpty = (value: unknown) => !value || Object.keys(value).length === 0;

/** Finds what a pupil answered in a contest, by the ids of the attempt. */
export const EnterInfoCompetition = ({ navigation }: ScreenProps<'EnterInfoCompetition'>) => {
  const colors = useColors();
  const { top, bottom } = useSafeAreaInsets();
  const [isBusy, setBusy] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      clearTimeout(timer.current);
    };
  }, []);

  const { field, submit } = useForm({
    rules: infoCompetition,
    initial: { examId: '', idFile: '', logId: '', testId: '' },
    onSubmit: async ids => {
      setBusy(true);
      try {
        const dataQuestion = await contestFilesApi.getDataQuestion(ids);
        const dataAnswer = await contestFilesApi.getDataAnswer(ids);
        if (isEmpty(dataQuestion) || isEmpty(dataAnswer)) throw new Error('Nothing there');
        if (!isOpen.current) return;
        timer.current = setTimeout(() => {
          setBusy(false);
          navigation.navigate('CompetitionScreenAdmin', { dataQuestion, dataAnswer });
        }, WAIT);
      } catch {
        if (isOpen.current) alertErrApi(() => setBusy(false), 'Không tìm thấy bài thi này');
      }
    },
  });

  return (
    <View style={[styles.screen, { paddingTop: top, backgroundColor: colors.background }]}>
      <MainHeader
        title="Kiểm tra bài thi"
        titleColor={colors.text}
        bgColor={colors.background}
        back
        navigation={navigation}
      />
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.form, { paddingBottom: bottom + 24 }]}
        >
          {FIELDS.map(name => (
            <FormTextInput
              key={name}
              label={`${name}: *`}
              placeholder={`Nhập ${name}`}
              {...field(name)}
            />
          ))}
          <VariantButton
            title="Kiểm tra"
            center
            circle
            width="70%"
            disabled={isBusy}
            style={styles.button}
            onPress={submit}
          />
        </ScrollView>
      </KeyboardAvoidingView>
      <LoadingOverlay isLoading={isBusy} theme bgColor="transparent" />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  form: { width: '100%', maxWidth: 560, alignSelf: 'center', padding: 20 },
  button: { height: 46, borderWidth: 0, borderRadius: 23, backgroundColor: COLORS.DARK_BLUE },
});
