import { useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useStatusBar } from '@/shared/hooks/useStatusBar';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { LoadFailed } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { asList } from '@/store/request/slice';
import { getDetailExcById } from '@/store/school-online/api';
import type { SharedFile, SharedFileConfig } from '@/store/school-online/types';
import { FileSheet } from './FileSheet';
import { fileIcon } from './kinds';
import { DashedBox, Heading } from './parts';
import { SubmitOptionModal } from './SubmitOptionModal';

/** The teacher's task. The pupil reads it and chooses how to answer. */
export const HomeWorkShareFile = ({ navigation, route }: ScreenProps<'HomeWorkShareFile'>) => {
  const { params } = route;
  const { top, bottom } = useSafeAreaInsets();
  const [isChoosing, setChoosing] = useState(false);
  const [opened, setOpened] = useState<SharedFile>();
  useStatusBar('dark-content', COLORS.WHITE);

  const { state, data, reload } = useLoaded(params.itemData.assignId, async id => {
    const task: Partial<SharedFileConfig> | null = await getDetailExcById({ id });
    // An error page has none.
    if (!task?.name && !task?.description && !task?.listFile) throw new Error('No task');
    return task;
  });
  const files = asList(data?.listFile);

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack
        title={data?.name}
        backgroundColor={COLORS.WHITE}
        viewDark
        navigation={navigation}
      />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}>
        <Heading text="Giáo viên:" />
        <Heading text="Mô tả yêu cầu" />
        <DashedBox style={styles.text}>
          {state === 'failed' ? (
            <LoadFailed onReload={reload} />
          ) : (
            <Text style={styles.description}>{data?.description}</Text>
          )}
        </DashedBox>
        <Heading text="File đính kèm mô tả" />
        <DashedBox style={styles.files}>
          {files.map((file, place) => (
            <Pressable
              // biome-ignore lint/suspicious/noArrayIndexKey: the files never move
              key={place}
              role="button"
              aria-label={`Xem file ${place + 1}`}
              hitSlop={6}
              onPress={() => setOpened(file)}
            >
              <Image source={fileIcon(file.typeFile)} />
            </Pressable>
          ))}
        </DashedBox>
        <DashedBox style={styles.answer}>
          <Text style={styles.invitation}>Bạn chưa nộp bài vui lòng click để gửi file nộp</Text>
          <RippleTouchable
            aria-label="Nộp bài"
            radius={30}
            onPress={() => setChoosing(true)}
            style={styles.open}
          >
            <Image source={require('@/asserts/icon/shared-file/icon_document.png')} />
          </RippleTouchable>
        </DashedBox>
      </ScrollView>
      <FileSheet file={opened} onClose={() => setOpened(undefined)} />
      <SubmitOptionModal
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onChoose={type => navigation.navigate('HomeWorkShareFileByType', { type, ...params })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  content: { gap: 12, padding: 15 },
  text: { minHeight: 100 },
  description: { ...textStyle('regular', RFFonsize(14), COLORS.TEXT), lineHeight: RFFonsize(22) },
  files: { minHeight: 62, flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  answer: { alignItems: 'center', gap: 14, paddingVertical: 20 },
  invitation: {
    ...textStyle('regular', RFFonsize(14), COLORS.TEXT_DESCRIPTION),
    textAlign: 'center',
  },
  open: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: COLORS.DARK_BLUE,
  },
});
