import { Image, type ImageSourcePropType, StyleSheet, Text } from 'react-native';
import { AppConst } from '@/shared/constants/appConst';
import { images } from '@/shared/images';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { BounceInView } from '@/shared/widgets/BounceInView';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { PlayerDialog } from '../../shared/PlayerDialog';

type Props = {
  visible: boolean;
  veil: number;
  picture: ImageSourcePropType;
  texts: string[];
  color: string;
  button: string;
  isBusy?: boolean;
  onPress: () => void;
};

const EndDialog = ({ visible, veil, picture, texts, color, button, isBusy, onPress }: Props) => (
  <PlayerDialog visible={visible} veil={veil}>
    <BounceInView duration={700} style={styles.card}>
      <Image source={picture} style={styles.picture} />
      {texts.map(text => (
        <Text key={text} style={[styles.text, { color }]}>
          {text}
        </Text>
      ))}
      <ButtonSquare
        title={button}
        isLoading={isBusy}
        onPress={onPress}
        containerStyle={styles.button}
      />
    </BounceInView>
  </PlayerDialog>
);

type Ending = { visible: boolean; onPress: () => void };

/** Leads on to handing in, and nowhere else. */
export const TimeEndSubmitModal = ({ isSubmit, ...ending }: Ending & { isSubmit: boolean }) => (
  <EndDialog
    {...ending}
    veil={0.6}
    picture={images.image_competition}
    texts={[AppConst.txtLabelNote5]}
    color={COLORS.RED}
    button="Nộp bài"
    isBusy={isSubmit}
  />
);

export const HomeworkSubmittedOverlay = (ending: Ending) => (
  <EndDialog
    {...ending}
    veil={0.5}
    picture={images.icon_complate_competition}
    texts={['Bài làm đã được nộp', 'Hãy bấm kết thúc để xem kết quả']}
    color={COLORS.FLAME}
    button="Kết thúc"
  />
);

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 480,
    alignItems: 'center',
    gap: 12,
    padding: 20,
    borderRadius: 10,
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: 200, height: 146, resizeMode: 'contain' },
  text: { ...textStyle('bold', RFFonsize(14)), textAlign: 'center' },
  button: { width: 130, marginBottom: 0 },
});
