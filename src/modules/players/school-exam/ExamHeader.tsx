import { Pressable, StyleSheet, Text } from 'react-native';
import { TypeApp } from '@/shared/constants/playerEnums';
import { PRODUCT_SITE } from '@/shared/settings';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import type { ExamTestInfo } from '@/store/school-exam/types';
import { HeaderTitles } from '../homework/questions/AssigmentHeader';
import { HeaderBand } from '../shared/HeaderBand';
import { ExamHeaderTimer } from './ExamHeaderTimer';

type Props = {
  typeApp: TypeApp;
  title: string;
  userName: string;
  examTestInfo: ExamTestInfo | null;
  /** The first question isn't there yet, or the test is handed in: no countdown. */
  loading: boolean;
  goBack: () => void;
  /** "Nộp bài" */
  confirmPress: () => void;
  /** The exam's clock. */
  now: () => number;
  onEndTime: () => void;
};

/** Two editions have no exams, and no header for them. */
export const ExamHeader = (props: Props) => {
  const { typeApp, title, userName, examTestInfo, loading, goBack, confirmPress } = props;
  if (typeApp !== TypeApp.Velmora && typeApp !== TypeApp.Kids) return null;
  const isKids = typeApp === TypeApp.Kids;
  return (
    <HeaderBand typeApp={typeApp} goBack={goBack}>
      {!loading && examTestInfo && (
        <ExamHeaderTimer examTestInfo={examTestInfo} now={props.now} onEndTime={props.onEndTime} />
      )}
      {isKids ? (
        <HeaderTitles title={title} userName={userName} color={COLORS.WHITE} />
      ) : (
        <Text numberOfLines={1} style={styles.site}>
          {PRODUCT_SITE}
        </Text>
      )}
      <Pressable
        role="button"
        hitSlop={8}
        onPress={confirmPress}
        style={({ pressed }) => [styles.submit, isKids && styles.kids, pressed && styles.pressed]}
      >
        <Text style={styles.label}>Nộp bài</Text>
      </Pressable>
    </HeaderBand>
  );
};

const styles = StyleSheet.create({
  site: { flex: 1, ...textStyle('regular', 13, COLORS.WHITE), opacity: 0.6 },
  submit: {
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: 6,
    backgroundColor: COLORS.DEEP_ORANGE,
  },
  kids: { borderRadius: 18, backgroundColor: COLORS.PINK },
  pressed: { opacity: 0.6 },
  label: textStyle('bold', 14, COLORS.WHITE),
});
