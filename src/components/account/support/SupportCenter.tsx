/*
 * Lists the homework and exam answers held in the store and sends a single record to the tracking
 * service when its button is pressed. Both kinds are first turned into the same row shape, whose
 * send closure keeps hold of the full record, so the drawing and the sending need not know which
 * kind they handle. While a request is out, an overlay covers the lists; afterwards an alert tells
 * of success or shows the error.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { alertMessage } from '@/shared/alerts';
import { askingScreen } from '@/shared/navigation/players';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { HeaderBack } from '@/shared/widgets/HeaderBack';
import { Icon } from '@/shared/widgets/Icon';
import { Loading } from '@/shared/widgets/Loading';
import { NoData } from '@/shared/widgets/NoData';
import type { ExamAnswerCache } from '@/store/answers/records';
import type { AssigmentAnswerCache } from '@/store/assigment-playing/types';
import { useAppSelector } from '@/store/hooks';
import { trackAssigmentRequest, trackExamApl } from '@/store/tracking/api';

/**
 * The record is spread first, so the fields written after it win over its own of the same name.
 * The answers travel twice: as they are in data, and as JSON text in answerString.
 */
const askForHomework = (record: AssigmentAnswerCache) =>
  trackAssigmentRequest({
    body: {
      ...record,
      mobileQrcode: '',
      mobileAnswer: [],
      answerString: JSON.stringify(record.data),
      s3Answer: [],
      isBeta: true,
    },
  });

/**
 * The fields are picked one by one, so anything else the cached record holds stays on the device.
 * A new field must be added both to the parameters and to the call. The request says isDone false
 * whatever the record holds.
 */
const appealForExam = ({
  userId,
  testId,
  name,
  userName,
  logId,
  timeUpdate,
  data,
  submitTime,
  startTime,
  endTime,
}: ExamAnswerCache) =>
  trackExamApl({
    userId,
    testId,
    isDone: false,
    name,
    userName,
    logId,
    timeUpdate,
    data,
    submitTime,
    startTime,
    endTime,
  });

/**
 * Copies before sorting, because sort works in place and the lists belong to the store. A missing
 * time counts as 0: times 5, none and 9 come out as 9, 5, none.
 */
const newestFirst = <Item,>(list: readonly Item[], timeOf: (item: Item) => number | undefined) =>
  [...list].sort((one, other) => (timeOf(other) ?? 0) - (timeOf(one) ?? 0));

interface Row {
  /**
   * Has to be unique within one section only, as each section maps its own rows.
   */
  key: string;
  title: string;
  owner: string;
  count: number;
  /**
   * Starts the request when called, not when the row is made. The result is ignored; a rejection
   * carries the text for the alert.
   */
  send: () => Promise<unknown>;
}

type SectionProps = { heading: string; rows: Row[]; onSend: (row: Row) => void };

/**
 * The heading stays when there are no rows, with NoData below it. Numbers follow the order given,
 * so the newest record, at place 0, is shown as 1.
 */
const Section = ({ heading, rows, onSend }: SectionProps) => (
  <>
    <Text role="heading" style={styles.heading}>
      {heading}
    </Text>
    {rows.length === 0 && <NoData />}
    {rows.map((row, place) => (
      <View key={row.key} style={styles.row}>
        <Text style={styles.number}>{place + 1}</Text>
        <View style={styles.texts}>
          <Text style={styles.title}>{row.title}</Text>
          <Text style={styles.owner}>{row.owner}</Text>
        </View>
        <Text style={styles.title}>{row.count}</Text>
        <Pressable
          role="button"
          aria-label={`Gửi yêu cầu: ${row.title}`}
          hitSlop={8}
          onPress={() => onSend(row)}
          style={({ pressed }) => pressed && { opacity: 0.5 }}
        >
          <Icon name="question-circle" size={28} color={COLORS.DARK_BLUE} />
        </Pressable>
      </View>
    ))}
  </>
);

/** Sends what this device keeps of answers to those who settle disputes. Nothing here changes. */
export const SupportCenter = ({ navigation }: ScreenProps<'SupportCenter'>) => {
  const { top, bottom } = useSafeAreaInsets();
  const homework = useAppSelector(state => state.assigmentPlaying.answerAssigmentCaches);
  const exams = useAppSelector(state => state.examPlaying.answerCaches);
  // One flag serves both lists: a request from either covers both.
  const [isBusy, setBusy] = useState(false);

  const homeworkRows = newestFirst(homework, record => record.lastTimeUpdate).map(record => ({
    key: `${record.userId}-${record.logId}`,
    title: record.assignName,
    owner: record.userId,
    count: record.data.length,
    send: () => askForHomework(record),
  }));
  // The fallbacks use || and so replace an empty name as well as a missing one.
  const examRows = newestFirst(exams, record => record.timeUpdate).map(record => ({
    key: `${record.userId}-${record.logId}`,
    title: record.name || 'Unknown',
    owner: record.userName || 'No User Name',
    count: record.data.length,
    send: () => appealForExam(record),
  }));

  // Used by both sections. It catches its own errors, so the press handler can call it without
  // awaiting it.
  const send = async (row: Row) => {
    setBusy(true);
    // Taken before the await, at the moment of the press; both outcomes are then told through it.
    const { tell } = askingScreen();
    try {
      await row.send();
      tell(() => alertMessage('Thông báo', 'Bạn đã gửi yêu cầu thành công'));
    } catch (error) {
      // Anything can be thrown in JavaScript, so a value that is no Error is turned into text.
      tell(() => alertMessage('Lỗi', error instanceof Error ? error.message : String(error)));
    } finally {
      // In finally, so that a failed request lifts the overlay too.
      setBusy(false);
    }
  };

  // The overlay lies inside the body, after the scroll view: it covers the lists but leaves the
  // header with its back button free.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <HeaderBack title="Hỗ trợ kỹ thuật" color={COLORS.WHITE} navigation={navigation} />
      <View style={styles.body}>
        <ScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 24 }]}>
          <Section heading="Hỗ trợ Bài Tập" rows={homeworkRows} onSend={send} />
          <View style={styles.gap} />
          <Section heading="Hỗ trợ Cuộc thi" rows={examRows} onSend={send} />
        </ScrollView>
        {isBusy && (
          <View style={styles.busy}>
            <Loading loading />
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * The overlay fills its parent, so moving it out of the body would change what it covers.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  body: { flex: 1, backgroundColor: COLORS.WHITE },
  list: { width: '100%', maxWidth: 720, alignSelf: 'center', padding: 20 },
  heading: { marginBottom: 8, ...textStyle('bold', RFFonsize(17), COLORS.TEXT_STRONG) },
  gap: { height: 30 },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderColor: COLORS._C4C4C4,
  },
  number: { width: 24, textAlign: 'center', ...textStyle('regular', 14, COLORS._828282) },
  texts: { flex: 1, paddingVertical: 8 },
  title: textStyle('bold', RFFonsize(15), COLORS.DARK_BLUE),
  owner: textStyle('regular', RFFonsize(13), COLORS._828282),
  busy: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.2)' },
});
