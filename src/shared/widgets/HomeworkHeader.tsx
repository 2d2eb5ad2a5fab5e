import { Pressable, type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BackButton } from './BackButton';
import { HeaderTitle } from './HeaderTitle';
import type { WithGoBack } from './MainHeader';

type Props = {
  navigation?: WithGoBack;
  /** Replaces the navigation's back step. */
  goBack?: () => void;
  title?: string;
  styleTitle?: StyleProp<TextStyle>;
  /** Leaves more room to the title, from the left. */
  isIconButton?: boolean;
  /** Shows the button that asks for another marking. It needs both permissions below. */
  redot?: boolean;
  isCheckPermission?: boolean;
  isClick?: boolean;
  retryCheckPointCompetition?: () => void;
};

/** The header of homework lists and results, with the safe area above it. */
export const HomeworkHeader = ({
  navigation,
  goBack,
  title,
  styleTitle,
  isIconButton = false,
  redot = false,
  isCheckPermission = false,
  isClick = false,
  retryCheckPointCompetition,
}: Props) => {
  const { top } = useSafeAreaInsets();
  const isEnabled = isCheckPermission && isClick;
  return (
    <View style={[styles.bar, { paddingTop: top + 10 }]}>
      <BackButton onPress={() => (goBack ? goBack() : navigation?.goBack())} />
      <HeaderTitle style={[styles.title, isIconButton && styles.left, styleTitle]}>
        {title}
      </HeaderTitle>
      {redot ? (
        <Pressable
          role="button"
          hitSlop={8}
          disabled={!isEnabled}
          onPress={retryCheckPointCompetition}
          style={({ pressed }) => [
            styles.button,
            pressed && styles.pressed,
            !isEnabled && styles.disabled,
          ]}
        >
          <Text style={styles.label}>Yêu cầu chấm lại</Text>
        </Pressable>
      ) : (
        <View style={styles.gap} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    paddingBottom: 10,
    backgroundColor: COLORS.DARK_BLUE,
  },
  title: { flex: 1 },
  left: { textAlign: 'left' },
  button: {
    minHeight: 30,
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: COLORS.HAND_IN,
  },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.5 },
  label: textStyle('bold', RFFonsize(12), COLORS.WHITE),
  gap: { width: 34 },
});
