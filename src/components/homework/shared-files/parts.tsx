import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  KeyboardAvoidingView,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import { useEndAboveKeyboard } from '@/shared/hooks/useEndAboveKeyboard';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';

export const DashedBox = ({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) => <View style={[styles.box, style]}>{children}</View>;

export const Heading = ({ text }: { text: string }) => (
  <Text role="heading" style={styles.heading}>
    {text}
  </Text>
);

type BarProps = { isBusy: boolean; isUploading: boolean; onSubmit: () => void };

const SharedFileSubmitBar = ({ isBusy, isUploading, onSubmit }: BarProps) => {
  const navigation = useScreenNavigation();
  return (
    <View style={styles.bar}>
      <RippleTouchable
        disabled={isBusy}
        radius={20}
        onPress={() => navigation.goBack()}
        style={[styles.button, styles.cancel, isBusy && styles.resting]}
      >
        <Text style={styles.cancelText}>Hủy bỏ</Text>
      </RippleTouchable>
      <RippleTouchable
        disabled={isBusy || isUploading}
        radius={20}
        onPress={onSubmit}
        style={[styles.button, styles.submit]}
      >
        {isBusy || isUploading ? (
          <ActivityIndicator aria-label="Đang gửi" size="small" color={SUBMIT_TEXT} />
        ) : (
          <Icon name="send" size={16} color={SUBMIT_TEXT} />
        )}
        <Text style={styles.submitText}>Nộp bài</Text>
      </RippleTouchable>
    </View>
  );
};

type FormProps = Pick<BarProps, 'isBusy'> & {
  /** What was captured or chosen is still on its way. */
  isUploading?: boolean;
  description: string;
  onDescribe: (description: string) => void;
  onSubmit: () => void;
  children: ReactNode;
};

/** The pupil's work, with a few words to it, and the buttons that hand it in or leave. */
export const EditorForm = ({
  isBusy,
  isUploading = false,
  description,
  onDescribe,
  onSubmit,
  children,
}: FormProps) => {
  const { avoiding, scrolling, field } = useEndAboveKeyboard();
  return (
    <KeyboardAvoidingView {...avoiding} style={styles.form}>
      <ScrollView
        {...scrolling}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        {children}
        <DashedBox style={styles.description}>
          <TextInput
            {...field}
            multiline
            value={description}
            onChangeText={onDescribe}
            // What is written now wouldn't be sent.
            editable={!isBusy}
            placeholder="Nhập nội dung"
            placeholderTextColor={COLORS.TEXT_HINT}
            style={styles.input}
          />
        </DashedBox>
        <SharedFileSubmitBar isBusy={isBusy} isUploading={isUploading} onSubmit={onSubmit} />
      </ScrollView>
    </KeyboardAvoidingView>
  );
};

/** Throws a capture away for another one. */
export const AgainButton = ({
  title,
  icon,
  disabled,
  onPress,
}: {
  title: string;
  icon: ReactNode;
  disabled: boolean;
  onPress: () => void;
}) => (
  <RippleTouchable disabled={disabled} hitSlop={12} onPress={onPress} style={styles.again}>
    {icon}
    <Text style={styles.againText}>{title}</Text>
  </RippleTouchable>
);

const SUBMIT_TEXT = '#0c2f4c';

const styles = StyleSheet.create({
  box: {
    padding: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.FADE_BLUE,
    borderRadius: 10,
  },
  heading: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
  form: { flex: 1 },
  content: { gap: 16, padding: 15 },
  description: { height: 80, padding: 0 },
  input: {
    flex: 1,
    padding: 10,
    ...textStyle('regular', RFFonsize(14), COLORS.TEXT),
    textAlignVertical: 'top',
  },
  bar: { flexDirection: 'row', justifyContent: 'space-evenly', marginTop: 8 },
  button: {
    minWidth: 130,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 20,
    borderRadius: 22,
    overflow: 'hidden',
  },
  cancel: { backgroundColor: COLORS.DARK_BLUE },
  resting: { opacity: 0.5 },
  submit: { backgroundColor: COLORS.AMBER },
  cancelText: textStyle('bold', RFFonsize(14), COLORS.WHITE),
  submitText: textStyle('bold', RFFonsize(14), SUBMIT_TEXT),
  again: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: 6, padding: 6 },
  againText: textStyle('bold', RFFonsize(13), '#64656e'),
});
