import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '@/shared/theme/colors';
import { shadowStyle } from '@/shared/theme/styles';
import { textStyle } from '@/shared/theme/text';
import { SlideInRight, type SlideInRightHandle } from '@/shared/widgets/SlideInRight';
import type { WaitingPhotos } from '../useSheetAnswers';
import { PhotoRow } from './PhotoRow';
import { AnswerButton, AnswerField, type AnswerInputProps, InputTitle } from './parts';

const TABS = [
  { key: 'photos', label: 'Bằng hình ảnh', from: -200 },
  { key: 'text', label: 'Nhập câu trả lời', from: 200 },
] as const;

const withoutParagraphs = (html = '') => html.replace(/<\/?p>/g, '');

const start = (handle: SlideInRightHandle | null) => handle?.start();

/** A text, photos of the written work, or both. */
export const EssayAnswerInput = ({
  question,
  isOpen,
  onChange,
  onAnswer,
  photos,
}: AnswerInputProps & { isOpen: boolean; photos: WaitingPhotos }) => {
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[1]);
  return (
    <>
      <InputTitle text="Trả lời đáp án" />
      <View role="tablist" style={styles.tabs}>
        {TABS.map(one => (
          <Pressable
            key={one.key}
            role="tab"
            aria-selected={one === tab}
            onPress={() => setTab(one)}
            style={[shadowStyle.shadowBtn, styles.tab, one === tab && styles.active]}
          >
            <Text style={styles.label}>{one.label}</Text>
          </Pressable>
        ))}
      </View>
      <SlideInRight key={tab.key} ref={start} width={tab.from} delay={0} style={styles.content}>
        {tab.key === 'text' ? (
          <AnswerField
            placeholder="Nhập câu trả lời!!"
            value={withoutParagraphs(question.optionText?.[0])}
            onChangeText={text => onChange({ optionText: [text] })}
          />
        ) : (
          <PhotoRow
            photos={question.imageAnswer ?? []}
            unsent={photos}
            isOpen={isOpen}
            onChange={imageAnswer => onChange({ imageAnswer })}
          />
        )}
      </SlideInRight>
      <AnswerButton onPress={onAnswer} />
    </>
  );
};

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', gap: 5 },
  tab: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 5,
    borderTopLeftRadius: 3,
    borderTopRightRadius: 3,
    backgroundColor: '#DADADA',
  },
  active: { backgroundColor: COLORS.WHITE },
  label: textStyle('bold', 14, COLORS.BLACK),
  content: { minHeight: 120, marginTop: 10 },
});
