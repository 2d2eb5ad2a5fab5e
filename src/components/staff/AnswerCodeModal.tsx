import { useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, Text, TextInput, View } from 'react-native';
import { alertUnbuilt } from '@/shared/alerts';
import { copyToClipboard } from '@/shared/clipboard';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { ButtonSquare } from '@/shared/widgets/ButtonSquare';
import { DialogShade } from '@/shared/widgets/DialogShade';
import { Icon } from '@/shared/widgets/Icon';
import { getResultDetail } from '@/store/school-online/api';
import { type AnswerCode, getAnswerName, rebuildAnswers } from './answerCode';
import { withoutBearer } from './withoutBearer';

const NOTICE = 600;
const UNANSWERED = '7';

const Copied = ({ label, value, onCopy }: { label: string; value: string; onCopy: () => void }) => (
  <View style={styles.line}>
    <Text selectable style={styles.text}>{`${label}: ${value}`}</Text>
    <Pressable role="button" aria-label={`Copy ${label}`} hitSlop={10} onPress={onCopy}>
      <Icon name="copy" size={18} color={COLORS.WHITE} />
    </Pressable>
  </View>
);

type Props = { code: AnswerCode; onClose: () => void };

/** The answers in a scanned code, and with the pupil's token what they belong to. */
export const AnswerCodeModal = ({ code, onClose }: Props) => {
  const { pupil, assignId, answers } = code;
  const [token, setToken] = useState('');
  const [rebuilt, setRebuilt] = useState('');
  const [isBusy, setBusy] = useState(false);
  const [notice, setNotice] = useState('');
  const tell = (text: string) => {
    setNotice(text);
    setTimeout(() => setNotice(now => (now === text ? '' : now)), NOTICE);
  };
  const copy = (value: string, text: string) => {
    Keyboard.dismiss();
    copyToClipboard(value);
    tell(text);
  };

  const check = async () => {
    Keyboard.dismiss();
    if (!token) return tell('Thiếu token');
    setBusy(true);
    const reply = await getResultDetail({ assignId, token });
    setBusy(false);
    const groups = 'data' in reply ? reply.data?.data : undefined;
    if (!groups) return tell(reply.message || 'Không có dữ liệu');
    if (answers.length > 0) setRebuilt(JSON.stringify(rebuildAnswers(code, groups)));
  };

  return (
    <DialogShade visible onClose={onClose} padding={16}>
      <Pressable style={StyleSheet.absoluteFill} onPress={() => Keyboard.dismiss()} />
      <View role="dialog" aria-label="Kiểm tra đáp án" style={styles.panel}>
        <Pressable
          role="button"
          aria-label="Đóng"
          hitSlop={10}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="times" size={16} color={COLORS.WHITE} />
        </Pressable>
        <Copied
          label="Id học sinh"
          value={pupil}
          onCopy={() => copy(pupil, 'Copy id học sinh thành công!')}
        />
        <Copied
          label="Id bài tập"
          value={assignId}
          onCopy={() => copy(assignId, 'Copy id bài tập thành công!')}
        />
        <TextInput
          multiline
          aria-label="Token học sinh"
          placeholder="Nhập token học sinh"
          placeholderTextColor={COLORS._828282}
          value={token}
          onChangeText={text => setToken(withoutBearer(text))}
          autoCorrect={false}
          autoCapitalize="none"
          style={styles.entry}
        />
        <View style={styles.buttons}>
          <ButtonSquare
            title="Kiểm tra đáp án"
            isLoading={isBusy}
            containerStyle={styles.button}
            onPress={check}
          />
          <ButtonSquare
            title="Copy đáp án"
            disabled={!rebuilt}
            containerStyle={[styles.button, !rebuilt && styles.off]}
            onPress={() => copy(rebuilt, 'Copy thành công!')}
          />
          <ButtonSquare
            title="Chi tiết"
            disabled={!rebuilt}
            containerStyle={[styles.button, !rebuilt && styles.off]}
            onPress={() => {
              onClose();
              alertUnbuilt();
            }}
          />
        </View>
        {answers.length === 0 ? (
          <Text style={styles.text}>Không có dữ liệu bài tập</Text>
        ) : (
          <ScrollView style={styles.answers} contentContainerStyle={styles.grid}>
            {answers.map((answer, place) => (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: an answer is its place
                key={place}
                style={[styles.cell, answer === UNANSWERED && styles.open]}
              >
                {`Câu ${String(place + 1).padStart(2, '0')}:  ${
                  answer === UNANSWERED ? '__' : getAnswerName(answer)
                }`}
              </Text>
            ))}
          </ScrollView>
        )}
        {rebuilt !== '' && (
          <ScrollView style={styles.answers}>
            <Text selectable style={styles.json}>
              {rebuilt}
            </Text>
          </ScrollView>
        )}
        {notice !== '' && (
          <Text role="alert" style={styles.notice}>
            {notice}
          </Text>
        )}
      </View>
    </DialogShade>
  );
};

const styles = StyleSheet.create({
  panel: {
    width: '100%',
    maxWidth: 440,
    gap: 12,
    padding: 16,
    paddingTop: 44,
    borderRadius: 16,
    backgroundColor: '#1683ad',
  },
  close: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.3)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flex: 1, ...textStyle('bold', 14, COLORS.WHITE) },
  entry: {
    height: 80,
    padding: 10,
    borderRadius: 8,
    backgroundColor: COLORS.WHITE,
    textAlignVertical: 'top',
    ...textStyle('regular', 13, COLORS.TEXT_STRONG),
  },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 10 },
  button: { width: 130, marginBottom: 0, backgroundColor: '#00813b' },
  off: { backgroundColor: '#8aa3ad' },
  answers: { maxHeight: 150 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  cell: {
    width: '31.5%',
    paddingVertical: 6,
    textAlign: 'center',
    borderRadius: 6,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.25)',
    ...textStyle('bold', 13, COLORS.WHITE),
  },
  open: { backgroundColor: '#777' },
  json: textStyle('regular', 11, COLORS.WHITE),
  notice: {
    position: 'absolute',
    top: 10,
    alignSelf: 'center',
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: COLORS.BLACK,
    ...textStyle('regular', 13, COLORS.WHITE),
  },
});
