import type { ComponentProps } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { OutlineButton } from '../shared/OutlineButton';
import { PageHead } from '../shared/PageHead';
import { Busy, DescriptionField, KindSelect } from './parts';

type Props = {
  texts: { title: string; kind: string; describe: string; placeholder?: string; send: string };
  sign?: ComponentProps<typeof PageHead>['sign'];
  /** The first one chooses none. */
  kinds: string[];
  choice: number;
  onChoose: (place: number) => void;
  description: string;
  onDescribe: (text: string) => void;
  isBusy: boolean;
  onSend: () => void;
  close: () => void;
};

/** What is wrong with a question, and in the pupil's own words. */
export const ReportPage = ({ texts, ...props }: Props) => {
  const insets = useSafeAreaInsets();
  return (
    <Busy isBusy={props.isBusy} close={props.close}>
      <View style={[styles.page, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
        <PageHead
          title={texts.title}
          sign={props.sign}
          closePicture={require('./images/icon_close.png')}
          onClose={props.close}
        />
        <KeyboardAvoidingView behavior="padding" style={styles.page}>
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <Text style={styles.label}>{texts.kind}</Text>
            <View style={styles.kinds}>
              <KindSelect
                kinds={props.kinds}
                choice={props.choice}
                onChoose={props.onChoose}
                icon={<Icon name="angle-down" size={16} color={COLORS.WHITE} />}
                style={styles.chosen}
                textStyle={styles.kind}
                entryStyle={styles.entry}
              />
            </View>
            <Text style={styles.label}>{texts.describe}</Text>
            <DescriptionField
              aria-label="Vui lòng mô tả lỗi gặp phải"
              {...(texts.placeholder && { placeholder: texts.placeholder })}
              value={props.description}
              onChangeText={props.onDescribe}
              style={styles.field}
            />
            <OutlineButton
              title={texts.send}
              color={COLORS.WHITE}
              fontSize={16}
              backgroundColor={COLORS.DARK_BLUE}
              borderWidth={0}
              borderRadius={22}
              height={44}
              width={180}
              style={styles.send}
              onPress={props.onSend}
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
  kinds: { borderRadius: 22, overflow: 'hidden', backgroundColor: COLORS.ROYAL_BLUE },
  chosen: { paddingHorizontal: 16 },
  kind: { ...textStyle('bold', 16, COLORS.WHITE), textAlign: 'center' },
  entry: {
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: COLORS.WHITE,
  },
  field: { borderWidth: 1, borderColor: COLORS.LINE, borderRadius: 12 },
  send: { alignSelf: 'center', marginTop: 12 },
});
