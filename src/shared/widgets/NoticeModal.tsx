import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { isIpad, SCREEN_WIDTH } from '@/shared/constants/const';
import { images } from '@/shared/images';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from './BounceInView';
import { ButtonSquare } from './ButtonSquare';
import { DialogShade } from './DialogShade';

export type NoticeModalHandle = {
  /** Callers name the item too, whose name the dialog doesn't show. */
  setModalVisible(visible: boolean, description?: string | null, title?: string): void;
};

const ENCOURAGEMENT = 'Hãy tiếp tục ôn luyện cho những bài thi sắp tới nhé !';

/** Tells in a sentence why something can't be opened now; without one it encourages. */
export const NoticeModal = ({ ref }: { ref?: Ref<NoticeModalHandle> }) => {
  const colors = useColors();
  const [visible, setVisible] = useState(false);
  const [description, setDescription] = useState('');

  const setModalVisible: NoticeModalHandle['setModalVisible'] = (isShown, text) => {
    // The text stays while the dialog fades.
    if (isShown) setDescription(text ?? '');
    setVisible(isShown);
  };
  useImperativeHandle(ref, () => ({ setModalVisible }));

  return (
    <DialogShade
      visible={visible}
      onClose={() => setVisible(false)}
      padding={0}
      color="rgba(0,0,0,0.6)"
    >
      <BounceInView
        duration={350}
        style={[styles.card, { width: widthOfCard(), backgroundColor: colors.colorItemProgress }]}
      >
        <Text role="heading" numberOfLines={2} style={[styles.title, { color: colors.text }]}>
          Thông báo
        </Text>
        <Image source={images.img_expired_mock_exam} style={styles.picture} />
        <Text style={[styles.text, { color: colors.text }]}>{description || ENCOURAGEMENT}</Text>
        <View style={styles.foot}>
          <ButtonSquare
            title="Đóng"
            containerStyle={styles.button}
            onPress={() => setModalVisible(false)}
          />
        </View>
      </BounceInView>
    </DialogShade>
  );
};

const widthOfCard = () => SCREEN_WIDTH * (isIpad() ? 0.6 : 0.95);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 12, padding: 15, borderRadius: 10 },
  title: { ...textStyle('bold', RFFonsize(18)), textAlign: 'center' },
  picture: { width: '90%', height: undefined, aspectRatio: 240 / 175, resizeMode: 'contain' },
  text: { ...textStyle('regular', RFFonsize(14)), lineHeight: RFFonsize(21), textAlign: 'center' },
  foot: { alignSelf: 'flex-end' },
  button: { width: 100, marginBottom: 0, backgroundColor: COLORS.ORANGE },
});
