import { useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import { showAlert } from '@/platform/alert';
import { openAddress } from '@/platform/open-outside';
import { useSecondTap } from '@/shared/hooks/useSecondTap';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Icon } from '@/shared/widgets/Icon';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { TypeFileEnum } from './kinds';
import { isLink, openable } from './links';
import { DashedBox, EditorForm } from './parts';
import type { EditorProps } from './types';
import { useSubmission } from './useSubmission';

const LIMIT = 5;

export const LinkEditor = ({ assignId }: EditorProps) => {
  const { submit, form } = useSubmission(assignId);
  const [text, setText] = useState('');
  const [links, setLinks] = useState<string[]>([]);
  const isSecondTap = useSecondTap();

  /** Gives the links with what is typed; nothing when that can't be one, and the pupil knows why. */
  const add = (): string[] | undefined => {
    if (!text.trim()) return links;
    const problem =
      (links.length >= LIMIT && 'Vui lòng nhập tối đa 5 links') ||
      (!isLink(text) && 'Vui lòng nhập vào link hợp lệ');
    if (problem) {
      showAlert('', problem);
      return undefined;
    }
    setText('');
    if (links.includes(text)) {
      showAlert('', 'Link đã tồn tại');
      return links;
    }
    setLinks([text, ...links]);
    return [text, ...links];
  };
  const handIn = () => {
    const all = add();
    if (!all) return;
    if (all.length === 0) return showAlert('', 'Vui lòng nhập ít nhất một link');
    const files = all.map(urlFile => ({ typeFile: TypeFileEnum.Link, urlFile }));
    void submit(() => files);
  };
  return (
    <EditorForm {...form} onSubmit={handIn}>
      <DashedBox style={styles.line}>
        <TextInput
          value={text}
          onChangeText={setText}
          editable={!form.isBusy}
          onSubmitEditing={add}
          placeholder="Nhập link url"
          placeholderTextColor={COLORS.TEXT_HINT}
          inputMode="url"
          textContentType="URL"
          autoCapitalize="none"
          autoCorrect={false}
          style={styles.input}
        />
        <RippleTouchable disabled={form.isBusy} onPress={add} radius={8} style={styles.add}>
          <Text style={styles.addText}>Thêm</Text>
        </RippleTouchable>
      </DashedBox>
      {links.map(link => (
        <Animated.View key={link} exiting={FadeOut} style={styles.link}>
          <Pressable
            role="link"
            onPress={() => void openAddress(openable(link)).catch(() => undefined)}
            style={styles.place}
          >
            <Text numberOfLines={1} style={styles.address}>
              {link}
            </Text>
          </Pressable>
          <Pressable
            role="button"
            aria-label={`Xóa ${link}`}
            disabled={form.isBusy}
            hitSlop={12}
            onPress={() => isSecondTap() || setLinks(links.filter(one => one !== link))}
          >
            <Icon name="trash" size={18} color={COLORS.RED} />
          </Pressable>
        </Animated.View>
      ))}
    </EditorForm>
  );
};

/** Takes whatever the pupil writes. */
export const YoutubeEditor = ({ assignId }: EditorProps) => {
  const { submit, form } = useSubmission(assignId);
  const [urlFile, setLink] = useState('');
  const handIn = () => {
    if (urlFile) void submit(() => [{ typeFile: TypeFileEnum.YOUTuBE, urlFile }]);
  };
  return (
    <EditorForm {...form} onSubmit={handIn}>
      <DashedBox style={styles.area}>
        <TextInput
          multiline
          value={urlFile}
          onChangeText={setLink}
          editable={!form.isBusy}
          placeholder="Điền link youtube"
          placeholderTextColor={COLORS.TEXT_HINT}
          autoCapitalize="none"
          autoCorrect={false}
          style={[styles.input, styles.multiline]}
        />
      </DashedBox>
    </EditorForm>
  );
};

const styles = StyleSheet.create({
  line: { minHeight: 40, flexDirection: 'row', padding: 0, overflow: 'hidden' },
  area: { height: 80, padding: 0 },
  input: { flex: 1, padding: 10, ...textStyle('regular', RFFonsize(14), COLORS.TEXT) },
  multiline: { textAlignVertical: 'top' },
  add: { justifyContent: 'center', paddingHorizontal: 18, backgroundColor: COLORS.DARK_BLUE },
  addText: textStyle('bold', RFFonsize(13), COLORS.WHITE),
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: COLORS.FILL_OPEN,
  },
  place: { flex: 1, paddingVertical: 12 },
  address: {
    ...textStyle('regular', RFFonsize(13), '#1E90FF'),
    fontStyle: 'italic',
    textDecorationLine: 'underline',
  },
});
