/*
 * Shows one timetable row and, on a tap, a popover with the subject, the lecture and a button into
 * the virtual class. A tap first asks the server for the lecture if the entry says enough to ask
 * with, and the popover opens once the reply is there. The day, the loading state and the way into
 * a class come from TimeTableContext, while the request and the popover belong to the row itself.
 * Joining closes the popover before the context's callback is started.
 */
import { type ComponentRef, useContext, useRef, useState } from 'react';
import { ActivityIndicator, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { alertErrApi } from '@/shared/alerts';
import { useAfterModal } from '@/shared/hooks/useAfterModal';
import { useLatest } from '@/shared/hooks/useLatest';
import { useOnLeave } from '@/shared/hooks/useOnLeave';
import { useScreenNavigation } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { RFFonsize } from '@/shared/theme/sizing';
import { textStyle } from '@/shared/theme/text';
import { Popover } from '@/shared/widgets/Popover';
import { getDetailTimeTableSubject } from '@/store/digital-classroom/api';
import { TimeTableContext } from './context';
import type { TimetableEntry } from './week';

/** Some services name a lecture, others give its record. */
const titleOf = (lecture: unknown): string => {
  // A missing lecture, or a record with neither name nor title, ends as an empty string, and the
  // popover then leaves out the lecture line.
  if (typeof lecture === 'string') return lecture;
  const { name, title } = (lecture ?? {}) as { name?: string; title?: string };
  return name ?? title ?? '';
};

/** One period, or the empty row of a session. A tap tells more of it. */
export const TimeTablePeriod = ({ entry = {} }: { entry?: TimetableEntry }) => {
  const { currentDay, midnight, onPressVirtual, joining, isLoading } = useContext(TimeTableContext);
  const navigation = useScreenNavigation();
  const row = useRef<ComponentRef<typeof View>>(null);
  const ask = useLatest();
  const { afterModal, onDismiss } = useAfterModal();
  const [isAsking, setAsking] = useState(false);
  const [isOpen, setOpen] = useState(false);
  const [lecture, setLecture] = useState('');
  // Leaving the screen closes the popover, so it is not found open on the way back.
  useOnLeave(() => setOpen(false));

  const { classSubjectId, session, index, virtual } = entry;
  // The period of the timetable goes before the lesson of the virtual class, which fills in where
  // an entry has no period of its own.
  const number = index ?? virtual?.indexLesson ?? '';
  const subject = entry.classSubjectName ?? virtual?.className ?? '';
  // Holds for the default entry `{}`, with which a session without lessons is drawn.
  const isEmpty = !virtual && subject === '' && number === '';

  const open = async () => {
    // Compared with null because session 0, the morning, is a valid value that a plain falsy test
    // would drop. A row that lacks one of the three opens at once with what it already has.
    if (!classSubjectId || session == null || index == null) return setOpen(true);
    const isWanted = ask();
    setAsking(true);
    const reply = await getDetailTimeTableSubject({
      timestamp: virtual ? virtual.startTime * 1000 : midnight,
      classId: classSubjectId,
      session,
      lessonIndex: index,
    }).catch(() => undefined);
    // The order matters. A reply that is no longer wanted changes nothing, the spinner ends even
    // if the pupil has gone to another screen, and only a focused screen gets the alert or the
    // popover.
    if (!isWanted()) return;
    setAsking(false);
    if (!navigation.isFocused()) return;
    if (!reply) return alertErrApi();
    // Only the first assigned lecture is shown; an empty or missing list gives an empty title.
    setLecture(titleOf(reply.data?.listAssignLMS?.[0]));
    setOpen(true);
  };
  const join = () => {
    if (!virtual) return;
    setOpen(false);
    // Held back through `afterModal`, which works together with the `onDismiss` given to the
    // popover, so that the join does not start while the popover is still closing.
    afterModal(() => onPressVirtual(virtual));
  };

  // `joining` holds the schedule id of the class being asked for, so of the rows with a virtual
  // class only the matching one spins. While the week loads, every row does.
  const isBusy = isLoading || isAsking || (virtual && virtual.scheduleId === joining);
  return (
    <>
      <Pressable
        ref={row}
        role="button"
        disabled={isBusy}
        onPress={open}
        style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      >
        {virtual && <View style={styles.veil} />}
        {isBusy ? (
          <ActivityIndicator size="small" color={COLORS.DARK_BLUE} />
        ) : isEmpty ? (
          <Text style={styles.empty}>Bạn chưa có lịch học</Text>
        ) : (
          <>
            <Text style={styles.number}>Tiết {number}</Text>
            <Text numberOfLines={1} style={styles.subject}>
              {subject}
            </Text>
            {virtual && (
              <Image
                role="img"
                aria-label="Lớp học tương tác"
                source={require('@/asserts/icon/classroom/icon_virtual_class.png')}
                style={styles.camera}
              />
            )}
          </>
        )}
      </Pressable>
      <Popover
        anchor={row}
        visible={isOpen}
        onClose={() => setOpen(false)}
        onDismiss={onDismiss}
        width={260}
        room={240}
      >
        <Text role="heading" style={styles.title}>
          {currentDay} (Tiết {number})
        </Text>
        <View style={styles.details}>
          <Text style={styles.detail}>
            Thời khóa biểu: <Text style={styles.strong}>{subject}</Text>
          </Text>
          {lecture !== '' && (
            <Text style={styles.detail}>
              Bài giảng điện tử: <Text style={[styles.strong, styles.lecture]}>{lecture}</Text>
            </Text>
          )}
          {virtual && (
            <>
              <Text style={styles.detail}>Lớp học tương tác: </Text>
              <Pressable
                role="button"
                onPress={join}
                style={({ pressed }) => [styles.join, pressed && styles.pressed]}
              >
                <Text style={styles.joinText}>{virtual.scheduleName?.split('(')[0]}</Text>
              </Pressable>
            </>
          )}
        </View>
      </Popover>
    </>
  );
};

const styles = StyleSheet.create({
  row: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 20,
    overflow: 'hidden',
    backgroundColor: COLORS.WHITE,
  },
  pressed: { opacity: 0.7 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(43, 65, 130, 0.2)' },
  number: textStyle('bold', RFFonsize(13), COLORS.DARK_BLUE),
  subject: { ...textStyle('regular', RFFonsize(13), COLORS.DARK_BLUE), flex: 1 },
  empty: textStyle('regular', RFFonsize(13), COLORS.TEXT_SOFT),
  camera: { width: 22, height: 22 },
  title: {
    ...textStyle('bold', RFFonsize(13), COLORS.WHITE),
    paddingVertical: 10,
    paddingHorizontal: 14,
    backgroundColor: COLORS.DARK_BLUE,
  },
  details: { gap: 8, padding: 14 },
  detail: textStyle('regular', RFFonsize(13), COLORS.TEXT),
  strong: textStyle('bold', undefined, COLORS.DARK_BLUE),
  lecture: { fontSize: RFFonsize(15) },
  join: {
    minHeight: 40,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 8,
    backgroundColor: COLORS.DARK_BLUE,
  },
  joinText: textStyle('bold', RFFonsize(13), COLORS.WHITE),
});
