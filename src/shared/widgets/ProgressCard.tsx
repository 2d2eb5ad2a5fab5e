import { StyleSheet, Text, View } from 'react-native';
import { WINDOW } from '@/shared/constants/const';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { ChapterNumberBadge } from './ChapterNumberBadge';
import { FadeInView } from './FadeInView';
import { LinearProgress } from './LinearProgress';

type Props = {
  /** Place in the list, counted from 1. */
  numberMark?: number;
  textTitle: string;
  /** Per cent. */
  progress?: number;
  textHierachyName?: string;
};

/** A chapter or a practice with how far the pupil got. */
export const ProgressCard = ({
  numberMark = 0,
  textTitle,
  progress = 0,
  textHierachyName,
}: Props) => {
  const content = (
    <>
      {numberMark > 0 && (
        <View style={styles.badge}>
          <ChapterNumberBadge number={numberMark} />
        </View>
      )}
      <Text numberOfLines={2} style={[styles.title, numberMark > 0 && styles.besideBadge]}>
        {textTitle}
      </Text>
      {textHierachyName !== undefined && (
        <Text numberOfLines={1} style={styles.detail}>
          {textHierachyName}
        </Text>
      )}
      <LinearProgress
        progress={progress}
        widthProps={WINDOW.width - 110}
        color={COLORS.DARK_CYAN}
      />
      <Text style={styles.detail}>
        <Text style={styles.percent}>{`${progress}%`}</Text> Hoàn thành
      </Text>
    </>
  );
  // The first ones come in one after another. Later ones are scrolled to, and stand there already.
  if (numberMark >= 10) return <View style={styles.card}>{content}</View>;
  return (
    <FadeInView delay={numberMark > 0 ? 80 + 80 * numberMark : 0} style={styles.card}>
      {content}
    </FadeInView>
  );
};

const styles = StyleSheet.create({
  card: {
    gap: 4,
    paddingHorizontal: 24,
    paddingVertical: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: COLORS.DARK_BLUE,
    borderRadius: 20,
    backgroundColor: COLORS._FAFBFF,
  },
  badge: { position: 'absolute', top: 14, left: -12 },
  title: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
  besideBadge: { marginLeft: 16 },
  detail: textStyle('regular', RFFonsize(12), COLORS.FADE_BLUE),
  percent: textStyle('bold'),
});
