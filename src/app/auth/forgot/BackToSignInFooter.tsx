import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenNavigation } from '@/shared/navigation/screen';
import { useColors } from '@/shared/theme/colorMode';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';

export const BackToSignInFooter = ({ navigation }: { navigation: ScreenNavigation }) => {
  const colors = useColors();
  const { bottom } = useSafeAreaInsets();
  const text = [styles.text, { color: colors.text }];
  return (
    <View style={[styles.line, { bottom: bottom + 30 }]}>
      <Text style={text}>{'Quay lại màn hình '}</Text>
      <Pressable
        role="link"
        hitSlop={12}
        onPress={() => navigation.popTo('SignIn', { statusbar: 'dark-content' })}
      >
        <Text style={[text, styles.link]}>Đăng nhập</Text>
      </Pressable>
    </View>
  );
};

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    right: 0,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  text: textStyle('regular', RFFonsize(14)),
  link: { ...textStyle('bold'), textDecorationLine: 'underline' },
});
