import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import {
  Image,
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { speak, stopSpeaking } from '@/platform/speech';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { guideTo } from './listword';

export type SpokenPhoneme = { text: string; ipa: string; decision: string };
export type SpokenWord = { text: string; ipa?: string; phonemes?: SpokenPhoneme[] };

export type PronunciationResultModalHandle = {
  /** The position as the page wrote it. */
  show(words: SpokenWord[], index: number | string): void;
  hide(): void;
};

type Props = { ref?: Ref<PronunciationResultModalHandle> };

const WRONG = { color: COLORS.SCORE_POOR, text: 'Incorrect' };
const VERDICTS: Record<string, { color: string; text: string } | undefined> = {
  correct: { color: COLORS.SCORE_GOOD, text: 'Correct' },
  warning: { color: COLORS.SCORE_FAIR, text: 'Almost correct' },
  error: WRONG,
  incorrect: WRONG,
};
const verdictOf = (decision: string) =>
  VERDICTS[decision] ?? { color: COLORS.SCORE_GOOD, text: decision };

/** Speech ends when the app is left, not when the pupil comes back. */
const useQuietWhenLeft = () =>
  useEffect(() => {
    let before = getAppState();
    const end = onAppStateChange(now => {
      if (now !== 'active' || before === 'active') stopSpeaking();
      before = now;
    });
    return end;
  }, []);

const PhonemeRow = ({ text, ipa, decision }: SpokenPhoneme) => {
  const verdict = verdictOf(decision);
  const color = { color: verdict.color };
  const guide = decision === 'error' && guideTo(ipa);
  return (
    <View style={styles.row}>
      <Text style={[styles.cell, styles.narrow]}>{text}</Text>
      <Text style={[styles.cell, styles.narrow, color]}>{ipa}</Text>
      <View style={styles.wide}>
        <Text style={[styles.cell, color]}>{verdict.text}</Text>
        {guide && <Text style={[styles.guide, color]}>{guide}</Text>}
      </View>
    </View>
  );
};

/** How each sound of a spoken word was judged, and how to form the wrong ones. */
export const PronunciationResultModal = ({ ref }: Props) => {
  const [shown, setShown] = useState<{ words: SpokenWord[]; index: number }>();
  const [visible, setVisible] = useState(false);
  const { height } = useWindowDimensions();
  useQuietWhenLeft();

  const hide = () => setVisible(false);
  useImperativeHandle(ref, () => ({
    show: (words, index) => {
      setShown({ words, index: Number(index) });
      setVisible(true);
    },
    hide,
  }));

  const word = shown?.words[shown.index];
  const phonemes = word?.phonemes ?? [];
  const read = () => {
    if (word) speak(word.text, 'en-IE').catch(() => undefined);
  };

  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={hide}>
      <View style={styles.veil}>
        <View style={[styles.card, { minHeight: height * 0.3, maxHeight: height * 0.7 }]}>
          <ScrollView contentContainerStyle={styles.content}>
            <View style={styles.head}>
              <Pressable role="button" aria-label="Nghe" hitSlop={10} onPress={read}>
                <Image
                  source={require('@/modules/assets/icons/iconSpeak.png')}
                  style={styles.icon}
                />
              </Pressable>
              <Text style={styles.word}>
                {phonemes.map(({ text, decision }, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: letters repeat, and never move.
                  <Text key={place} style={{ color: verdictOf(decision).color }}>
                    {text.toLowerCase()}
                  </Text>
                ))}
                <Text style={styles.ipa}>{`  /${word?.ipa ?? ''}/`}</Text>
              </Text>
            </View>
            <View>
              <View style={styles.row}>
                <Text style={[styles.title, styles.narrow]}>Word</Text>
                <Text style={[styles.title, styles.narrow]}>IPA</Text>
                <Text style={[styles.title, styles.wide]}>You said</Text>
              </View>
              {phonemes.map((phoneme, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: sounds repeat, and never move.
                <PhonemeRow key={place} {...phoneme} />
              ))}
            </View>
          </ScrollView>
          <Pressable
            role="button"
            aria-label="Đóng"
            hitSlop={10}
            onPress={hide}
            style={styles.close}
          >
            <Image
              source={require('@/modules/assets/icons/icon_close.png')}
              style={[styles.icon, { tintColor: COLORS.FADE_BLUE }]}
            />
          </Pressable>
        </View>
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  veil: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  card: { width: '90%', borderRadius: 20, backgroundColor: COLORS.WHITE },
  close: { position: 'absolute', top: 10, right: 10 },
  icon: { width: 25, height: 25 },
  content: { width: '90%', alignSelf: 'center', paddingTop: 45, paddingBottom: 20, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  word: { flex: 1, ...textStyle('bold', 17) },
  ipa: textStyle('regular', 15, COLORS.FADE_BLUE),
  row: {
    flexDirection: 'row',
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.PALE_BLUE,
  },
  narrow: { width: '20%' },
  wide: { width: '60%' },
  title: textStyle('bold', 14, COLORS.FADE_BLUE),
  cell: textStyle('regular', 15, COLORS.FADE_BLUE),
  guide: { marginTop: 2, ...textStyle('regular', 13) },
});
