import { type ReactNode, useMemo, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebView } from '@/platform/web-view';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed, NoData } from '@/shared/widgets/NoData';
import { Unfolding } from '@/shared/widgets/Unfolding';
import { contentPage } from './contentPage';
import { SpeakingMedia } from './SpeakingMedia';
import type { useSpeakingQuestion } from './useSpeakingQuestion';

const Content = ({ content }: { content: string }) => {
  const source = useMemo(() => ({ html: contentPage(content) }), [content]);
  // Kept from question to question: the next page soon tells its own.
  const [height, setHeight] = useState(1);
  return (
    <View style={[styles.content, { height }]}>
      <WebView
        source={source}
        scrollEnabled={false}
        scalesPageToFit
        onMessage={({ nativeEvent }) => {
          const told = Number.parseInt(nativeEvent.data, 10);
          if (told > 0) setHeight(told);
        }}
        style={styles.page}
        testID="speaking-question"
      />
    </View>
  );
};

const ModelAnswer = ({ html }: { html: string }) => {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.answer}>
      <HtmlView html={html} contentWidth={width - 56} baseFontStyle={styles.answerText} />
    </View>
  );
};

type Props = {
  view: ReturnType<typeof useSpeakingQuestion>;
  isRecording?: boolean;
  /** Below the question. */
  children?: ReactNode;
};

export const SpeakingQuestionView = ({ view, isRecording = false, children }: Props) => {
  const { stepId, state, question, shown, reload, isAnswerOpen, toggleAnswer } = view;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.whole}>
      <ScrollView contentContainerStyle={[styles.column, { paddingBottom: bottom + 20 }]}>
        {!stepId && <NoData />}
        {state === 'failed' && <LoadFailed onReload={reload} />}
        {shown && (
          <View style={[styles.column, !question && styles.left]}>
            <Pressable
              role="button"
              aria-expanded={isAnswerOpen}
              hitSlop={6}
              onPress={toggleAnswer}
              style={({ pressed }) => [styles.button, pressed && styles.pressed]}
            >
              <Text style={styles.label}>Model Answer</Text>
            </Pressable>
            <Unfolding isOpen={isAnswerOpen}>
              {() => <ModelAnswer html={shown.modelAnswer} />}
            </Unfolding>
            <Content content={shown.content} />
            <View style={isRecording && styles.left}>
              <SpeakingMedia key={shown.questionId} {...shown} isMuted={isRecording} />
            </View>
          </View>
        )}
        {question && children}
      </ScrollView>
      <Loading loading={Boolean(stepId) && state === 'waiting'} />
    </View>
  );
};

const styles = StyleSheet.create({
  whole: { flex: 1 },
  column: { gap: 12, paddingTop: 4 },
  left: { opacity: 0.3, pointerEvents: 'none' },
  button: {
    alignSelf: 'flex-start',
    marginLeft: 16,
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 5,
    backgroundColor: '#1b9946',
  },
  pressed: { opacity: 0.7 },
  label: textStyle('bold', 14, COLORS.WHITE),
  answer: {
    marginHorizontal: 16,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 5,
    backgroundColor: COLORS._C4C4C4,
  },
  answerText: { color: COLORS.TEXT_STRONG },
  content: { marginHorizontal: 15 },
  page: { backgroundColor: '#f8f9fa' },
});
