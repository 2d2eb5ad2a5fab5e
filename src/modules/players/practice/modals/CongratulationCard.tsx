/*
 * Congratulates on a finished practice and offers a single way on: out of the player. The parent
 * opens it through the ref.
 */
import { type Ref, useImperativeHandle } from 'react';
import { COLORS } from '@/shared/theme/colors';
import { Colors } from '@/shared/theme/editions';
import { OutlineButton } from '../../shared/OutlineButton';
import { Card } from './Card';
import { type ExitModalHandle, useExit } from './useExit';

export const CongratulationCard = ({ ref }: { ref?: Ref<ExitModalHandle> }) => {
  // close is left out on purpose of the layout: with one button and no back key, the card ends in
  // leave.
  const { visible, show, leave } = useExit();
  useImperativeHandle(ref, () => ({ show }));
  return (
    <Card visible={visible} veil={0.6} title="Chúc mừng bạn đã hoàn thành bài luyện tâp!">
      <OutlineButton
        title="Kết thúc"
        color={COLORS.WHITE}
        backgroundColor={Colors.corvane.colorPrimary}
        borderWidth={0}
        borderRadius={8}
        height={44}
        onPress={leave}
      />
    </Card>
  );
};
