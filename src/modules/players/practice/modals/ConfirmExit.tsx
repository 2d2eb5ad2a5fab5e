/*
 * Asks whether to leave the practice, with one button to stay and one to go. The parent opens it
 * through the ref; after that useExit holds the state, and both answers close the card.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TypeApp } from '@/shared/constants/playerEnums';
import { COLORS } from '@/shared/theme/colors';
import { getColorShema } from '@/shared/theme/editions';
import { textStyle } from '@/shared/theme/text';
import { OutlineButton } from '../../shared/OutlineButton';
import { Card } from './Card';
import { type ExitModalHandle, useExit } from './useExit';

type Props = { ref?: Ref<ExitModalHandle>; typeApp: TypeApp };

export const ConfirmExit = ({ ref, typeApp }: Props) => {
  const { visible, show, close, leave } = useExit();
  // The handle offers show alone, and this card ignores the practice's id that the handle's type
  // passes along.
  useImperativeHandle(ref, () => ({ show }));
  // Shared by both buttons and spread first, so a prop written after it would win.
  const button = { width: 96, borderRadius: 8 };
  return (
    <Card visible={visible} veil={0.5} title="Thoát bài Luyện tập">
      <Text style={styles.question}>{'Bạn chắc chắn muốn thoát bài luyện tập chứ? '}</Text>
      <View style={styles.buttons}>
        <OutlineButton {...button} title="Đóng" color={COLORS.TEXT_SOFT} onPress={close} />
        <OutlineButton
          {...button}
          title="Thoát"
          color={COLORS.WHITE}
          backgroundColor={getColorShema(typeApp).colorPrimary}
          borderWidth={0}
          onPress={leave}
        />
      </View>
    </Card>
  );
};

const styles = StyleSheet.create({
  question: { ...textStyle('regular', 16, COLORS.TEXT_SOFT), lineHeight: 23 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 },
});
