import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { images } from '@/shared/images';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { AssigmentDetail } from '@/store/assigment-result/types';
import { useAppSelector } from '@/store/hooks';
import { HeaderBand, HeaderPill, headerColor } from '../../shared/HeaderBand';
import { HeaderTitles } from './AssigmentHeader';

const Figure = ({ icon, label, value }: Figure) => (
  <View aria-label={`${label}: ${value}`} style={styles.figure}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.value}>{value}</Text>
  </View>
);
type Figure = { icon: ImageSourcePropType; label: string; value: string | number };

const Figures = ({ detail }: { detail: AssigmentDetail }) => (
  <View style={styles.figures}>
    <Figure icon={images.r_correct} label="Số câu đúng" value={detail.totalCorrect} />
    <Figure
      icon={images.r_false}
      label="Số câu sai"
      value={detail.totalIncorrect + (detail.totalSkip ?? 0)}
    />
    <Figure icon={images.icon_accuracy} label="Độ chính xác" value={`${detail.accuracy}%`} />
  </View>
);

/** 8.50 is 8.5, and 10.00 is 10. */
const scoreOf = (detail: AssigmentDetail | undefined) =>
  typeof detail?.totalScore === 'number' ? String(Number(detail.totalScore.toFixed(2))) : '';

type Props = { typeApp: TypeApp; loading: boolean; detail?: AssigmentDetail };

export const ResultHeader = ({ typeApp, loading, detail }: Props) => {
  const navigation = useScreenNavigation();
  const userName = useAppSelector(state => state.user.userJwt?.userName) ?? '';
  const [hasFigures, setFigures] = useState(false);
  const band = (content: ReactNode) => (
    <HeaderBand typeApp={typeApp} goBack={() => navigation.goBack()}>
      {content}
    </HeaderBand>
  );
  if (typeApp === TypeApp.Kids) {
    return band(!loading && <HeaderPill text={`${detail?.totalScore ?? ''}/10 điểm`} />);
  }
  return band(
    <>
      {hasFigures && detail ? (
        <Figures detail={detail} />
      ) : (
        <HeaderTitles title={detail?.name ?? ''} userName={userName} color={headerColor(typeApp)} />
      )}
      {!loading && (
        <Pressable
          role="button"
          aria-label={`Điểm ${scoreOf(detail)}`}
          hitSlop={8}
          onPress={() => setFigures(!hasFigures)}
          style={({ pressed }) => [styles.seal, pressed && styles.pressed]}
        >
          <Image source={images.score_10} style={styles.picture} />
          <Text style={styles.score}>{scoreOf(detail)}</Text>
        </Pressable>
      )}
    </>,
  );
};

const SEAL = 36;

const styles = StyleSheet.create({
  figures: { flex: 1, flexDirection: 'row', justifyContent: 'space-evenly' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  value: textStyle('bold', 15, COLORS.WHITE),
  seal: { width: SEAL, height: SEAL, alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: SEAL, height: SEAL },
  score: textStyle('bold', 12, COLORS.WHITE),
  pressed: { opacity: 0.7 },
});
