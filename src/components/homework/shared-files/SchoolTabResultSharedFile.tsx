import { useEffect, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ResultLater } from '@/components/common/assignments/ResultLater';
import { useMayViewResult } from '@/components/common/assignments/viewRule';
import { showAlert } from '@/platform/alert';
import { VideoView } from '@/platform/video';
import { WINDOW } from '@/shared/constants/const';
import { Globals } from '@/shared/globals';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { askingScreen } from '@/shared/navigation/players';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HomeworkHeader } from '@/shared/widgets/HomeworkHeader';
import { HtmlView } from '@/shared/widgets/HtmlView';
import { Loading } from '@/shared/widgets/Loading';
import { LoadFailed } from '@/shared/widgets/NoData';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { asList } from '@/store/request/slice';
import { getDetailSharedFile } from '@/store/school-online/api';
import type { SharedFile, SharedFileResult } from '@/store/school-online/types';
import { AudioRow } from './AudioRow';
import { FileSheet } from './FileSheet';
import { TypeFileEnum } from './kinds';
import { DashedBox, Heading } from './parts';

const { AUDIO, VIDIO, IMAGE } = TypeFileEnum;

const NAMES: Record<number, string | undefined> = {
  [AUDIO]: 'ghi âm',
  [TypeFileEnum.PDF]: 'PDF',
  [TypeFileEnum.DOCX]: 'DOCX',
  [TypeFileEnum.PPTX]: 'PPTX',
  [TypeFileEnum.XLSX]: 'XLSX',
  [TypeFileEnum.Link]: 'Link',
  [TypeFileEnum.YOUTuBE]: 'Youtube',
  [TypeFileEnum.Draw]: 'vẽ tay',
};

const HandedInFile = ({ file, onOpen }: { file: SharedFile; onOpen: () => void }) => {
  const { typeFile, urlFile } = file;
  if (typeFile === IMAGE) {
    return (
      <DashedBox>
        <Image alt="Ảnh đã nộp" source={{ uri: urlFile }} style={styles.picture} />
      </DashedBox>
    );
  }
  if (typeFile === VIDIO) {
    return (
      <DashedBox style={styles.middle}>
        <VideoView address={urlFile} style={styles.film} />
      </DashedBox>
    );
  }
  return (
    <>
      <RippleTouchable radius={10} onPress={onOpen}>
        <DashedBox>
          <Text style={styles.text}>Xem file {NAMES[typeFile]}</Text>
        </DashedBox>
      </RippleTouchable>
      {typeFile === AUDIO && <AudioRow address={urlFile} />}
    </>
  );
};

const Detail = ({ result }: { result: Partial<SharedFileResult> }) => {
  const { bottom } = useSafeAreaInsets();
  const [opened, setOpened] = useState<SharedFile>();
  const file = asList(result.listFile)[0];
  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 20 }]}>
      <View style={styles.facts}>
        <Text style={styles.fact}>
          Trạng thái: {result.status === 4 && <Text style={styles.marked}>Đã chấm</Text>}
        </Text>
        <Text style={styles.fact}>Điểm số: {result.totalScore}</Text>
      </View>
      {file?.urlFile && <HandedInFile file={file} onOpen={() => setOpened(file)} />}
      <Heading text="Mô tả của học sinh: " />
      <DashedBox style={styles.words}>
        <Text style={styles.text}>{result.descriptionAnswer}</Text>
      </DashedBox>
      <Heading text="Nhận xét của giáo viên: " />
      <DashedBox style={styles.words}>
        {result.noteTeacher ? <HtmlView html={result.noteTeacher} tagsStyles={NOTE} /> : null}
      </DashedBox>
      <FileSheet file={opened} drawsPdf onClose={() => setOpened(undefined)} />
    </ScrollView>
  );
};

const NOTHING = 'Lấy dữ liệu không thành công!';
const NOT_MARKED = 5;

const ResultTab = ({ assignId }: { assignId: string }) => {
  const {
    state,
    data: reply,
    reload,
  } = useLoaded(assignId, async id => {
    const { tell } = askingScreen();
    try {
      return await getDetailSharedFile({ id });
    } catch (error) {
      tell(() => showAlert('', NOTHING));
      throw error;
    }
  });
  if (reply?.status === NOT_MARKED) {
    return <Text style={styles.waiting}>Bài thi đang chờ chấm điểm</Text>;
  }
  if (state === 'waiting') return <Loading loading />;
  return reply?.status === 1 && reply.data ? (
    <Detail result={reply.data} />
  ) : (
    <LoadFailed onReload={reload} />
  );
};

/** What became of the files that were handed in. */
export const SchoolTabResultSharedFile = ({
  navigation,
  route,
}: ScreenProps<'SchoolTabResultSharedFile'>) => {
  const { assignId, title } = route.params;
  const mayView = useMayViewResult();
  useEffect(() => Globals.updateListHomework?.(true), []);
  return (
    <View style={styles.screen}>
      <HomeworkHeader navigation={navigation} title={title} />
      {mayView ? (
        <>
          <View style={styles.bar}>
            <View role="tab" aria-selected style={styles.tab}>
              <Text style={styles.tabText}>Chi tiết</Text>
            </View>
          </View>
          <View style={styles.body}>
            <ResultTab assignId={assignId} />
          </View>
        </>
      ) : (
        <ResultLater />
      )}
    </View>
  );
};

const NOTE = { body: { color: COLORS.TEXT } };

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  bar: { backgroundColor: COLORS.DARK_BLUE },
  tab: {
    alignItems: 'center',
    paddingVertical: 10,
    borderBottomWidth: 4,
    borderColor: COLORS.WHITE,
  },
  tabText: textStyle('regular', 16, COLORS.WHITE),
  body: { flex: 1 },
  waiting: {
    ...textStyle('bold', RFFonsize(18), COLORS.TEXT_OFF),
    marginTop: 80,
    marginHorizontal: 20,
    textAlign: 'center',
  },
  content: { gap: 14, padding: 15 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  fact: textStyle('bold', RFFonsize(14), COLORS.DARK_BLUE),
  marked: { color: COLORS.AMBER },
  text: textStyle('regular', RFFonsize(14), COLORS.TEXT),
  words: { minHeight: 100 },
  picture: { width: '100%', height: 200, resizeMode: 'contain' },
  middle: { alignItems: 'center' },
  film: { width: WINDOW.width / 2, height: WINDOW.width * 0.75 },
});
