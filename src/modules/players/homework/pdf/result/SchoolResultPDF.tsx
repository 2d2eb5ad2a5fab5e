/*
 * Shows the result of one PDF assignment under a row of tabs and lets the user ask for another
 * marking. useResult delivers a reply; an effect answers it with an alert where one is due, while
 * rendering takes the report out of it and hands it to the body of the chosen tab. A reply that
 * still waits for its marks yields no report and leads back to the previous screen. A granted
 * request for another marking ends in a reload, so new marks arrive by the same path as the first
 * ones, and wasRegraded has to be set before that reload.
 */
import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ResultLater } from '@/components/common/assignments/ResultLater';
import { useMayViewResult } from '@/components/common/assignments/viewRule';
import { showAlert } from '@/platform/alert';
import type { PdfHandle } from '@/platform/pdf-view';
import { useLatest } from '@/shared/hooks/useLatest';
import { images } from '@/shared/images';
import type { ScreenProps } from '@/shared/navigation/screen';
import { roundNumberOne } from '@/shared/numbers';
import { useColors } from '@/shared/theme/colorMode';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { delay } from '@/shared/time';
import { HomeworkHeader } from '@/shared/widgets/HomeworkHeader';
import { LoadingOverlay } from '@/shared/widgets/LoadingOverlay';
import { LoadFailed } from '@/shared/widgets/NoData';
import { PdfDocument } from '@/shared/widgets/PdfDocument';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { isWaiting } from '@/store/school-online/isWaiting';
import type { AssignmentResult } from '@/store/school-online/types';
import { countsOf, type Figure, paceOf } from './figures';
import { ResultQrCode } from './ResultQrCode';
import { StudentAnswerList } from './StudentAnswerList';
import { TopButton } from './TopButton';
import { askForRegrade, reportIn, updateList, useRegrade, useResult } from './useResult';

/**
 * The order here is the order on screen. The keys are literal types, so a key without an entry in
 * bodies fails to compile.
 */
const TABS = [
  ['debai', 'Đề bài'],
  ['dapan', 'Đáp án'],
  ['chitiet', 'Chi tiết'],
  ['bailam', 'Bài làm'],
  ['qrcode', 'Qr Code'],
] as const;
type Tab = (typeof TABS)[number][0];

/** The server needs a while for another marking, and takes no second request meanwhile. */
const REGRADE = 4_000;

/**
 * Without an address the choice is between blank space and a text saying that there is no answer
 * yet. A caller that passes isLoading as a constant true therefore never gets that text.
 */
const Document = ({ address, isLoading }: { address?: string; isLoading: boolean }) => {
  const pages = useRef<PdfHandle>(null);
  if (!address) {
    return isLoading ? null : <Text style={styles.empty}>Hiện tại chưa có đáp án</Text>;
  }
  return (
    <View style={styles.body}>
      <PdfDocument ref={pages} address={address} fit="width" annotations={false} />
      <TopButton onPress={() => pages.current?.showPage(1)} />
    </View>
  );
};

/**
 * Cuts decimals only from 1 upwards: 87.5 becomes 87, but 0.5 stays 0.5, where cutting would turn
 * it into a plain 0. Strings such as a duration pass unchanged.
 */
const whole = (value: Figure['value']) =>
  typeof value === 'number' && value >= 1 ? Math.floor(value) : value;

/**
 * The empty default lets the tab render before a report is there, with counts of 0. Titles serve
 * as keys, so no two figures may share one.
 */
const Figures = ({ report = {} }: { report?: Partial<AssignmentResult> }) => {
  const colors = useColors();
  const score: Figure = {
    title: 'Điểm số',
    icon: 'score_9',
    value: roundNumberOne(report.totalScore),
    unit: 'Điểm',
  };
  return (
    <ScrollView style={{ backgroundColor: colors.background }}>
      {[...countsOf(report), score, ...paceOf(report)].map(({ title, icon, value, unit = '' }) => (
        <View key={title} style={styles.figure}>
          <Image source={images[icon]} style={styles.icon} />
          <View>
            <Text style={[styles.value, { color: colors.text }]}>
              {`${whole(value)} ${unit}`.trim()}
            </Text>
            <Text style={[styles.label, { color: colors.textDescription }]}>{title}</Text>
          </View>
        </View>
      ))}
    </ScrollView>
  );
};

export const SchoolResultPDF = ({ navigation, route }: ScreenProps<'SchoolResultPDF'>) => {
  const { assignId } = route.params;
  const mayView = useMayViewResult();
  const { reply, isLoading, hasFailed, isBusy, reload } = useResult(assignId, () => updateList());
  const regrade = useRegrade(assignId);
  const [tab, setTab] = useState<Tab>('debai');
  // Goes to the header. It is false from the start of a request until the pause is over, even if
  // the request was refused sooner.
  const [isClick, setClick] = useState(true);
  const [isPending, setPending] = useState(false);
  // Says that the next reply follows another marking. It is a ref because only the effect reads
  // it, and a change must not render the screen again.
  const wasRegraded = useRef(false);
  const ask = useLatest();

  // Runs once for each new reply, not for each render, so an alert isn't repeated when the user
  // changes tabs. The flag is cleared after whichever reply came, or a later ordinary reload would
  // be announced as another marking.
  useEffect(() => {
    if (!reply) return;
    if (isWaiting(reply)) {
      // The alert can be answered after the screen has lost focus, and going back then would close
      // a different screen. The list is updated in both cases.
      const leave = () => {
        updateList();
        if (navigation.isFocused()) navigation.goBack();
      };
      showAlert('', 'Bài thi đang chờ được chấm điểm!!', [{ text: 'Đồng ý', onPress: leave }]);
    } else if (wasRegraded.current && reportIn(reply)) {
      showAlert('', 'Bài tập đã được chấm lại thành công!');
    }
    wasRegraded.current = false;
  }, [reply, navigation]);

  // Holds the button for at least REGRADE, however fast the server answers. A refusal lifts the
  // overlay and is told at once, but the button still waits for the rest of the pause.
  const retry = async () => {
    const isHere = ask();
    // Started before the request, so that both run side by side: a request of 1 second leaves 3
    // more to wait, one of 5 seconds leaves none.
    const pause = delay(REGRADE);
    setClick(false);
    setPending(true);
    const isGranted = await regrade(reportIn(reply));
    // Asked again after each await, since the state must not be touched once this call no longer
    // counts.
    if (!isHere()) return;
    if (!isGranted) {
      setPending(false);
      showAlert('', 'Yêu cầu chấm lại thất bại!');
    }
    await pause;
    if (!isHere()) return;
    setPending(false);
    setClick(true);
    if (!isGranted) return;
    // Must come before the reload, because the effect reads it when the new reply arrives.
    wasRegraded.current = true;
    reload();
  };

  // A waiting reply can carry a report as well, and its marks must not be shown yet.
  const report = isWaiting(reply) ? undefined : reportIn(reply);
  // An empty answerFile counts as missing and gives way to fileExplain.
  const solution = report?.answerFile || report?.fileExplain;
  // These are functions so that only the chosen tab is built, and at most one document is open at
  // a time. The topic passes a constant isLoading, as the text about missing answers would be
  // wrong there.
  const bodies = {
    debai: () => <Document address={report?.listFile?.[0]} isLoading />,
    dapan: () => <Document address={solution} isLoading={isLoading} />,
    chitiet: () => <Figures report={report} />,
    bailam: () => <StudentAnswerList entries={report?.data ?? []} />,
    qrcode: () => <ResultQrCode assignIdPdf={assignId} />,
  };

  // A failed load replaces only the body, so the tabs stay usable. The body is keyed by the tab
  // and starts afresh on each change, which also loses its scroll position.
  return (
    <View style={styles.screen}>
      <HomeworkHeader
        navigation={navigation}
        title={report?.name ?? ''}
        isIconButton
        redot
        isCheckPermission={mayView}
        isClick={isClick}
        retryCheckPointCompetition={() => askForRegrade(() => void retry())}
      />
      {mayView ? (
        <>
          <View style={styles.bar}>
            <ScrollView horizontal showsHorizontalScrollIndicator={false}>
              {TABS.map(([key, label]) => (
                <RippleTouchable
                  key={key}
                  role="tab"
                  aria-selected={key === tab}
                  onPress={() => setTab(key)}
                  style={styles.tab}
                >
                  <Text style={[styles.tabText, key === tab && styles.activeText]}>{label}</Text>
                  {key === tab && <View style={styles.mark} />}
                </RippleTouchable>
              ))}
            </ScrollView>
          </View>
          <View key={tab} style={styles.body}>
            {hasFailed ? <LoadFailed onReload={reload} /> : bodies[tab]()}
          </View>
        </>
      ) : (
        <ResultLater />
      )}
      <LoadingOverlay isLoading={isBusy || isPending} bgColor="transparent" theme />
    </View>
  );
};

/**
 * The mark is as wide as its tab, so the two widths of 80 change together.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
  bar: { backgroundColor: COLORS.DARK_BLUE },
  tab: { width: 80, height: 42, alignItems: 'center', justifyContent: 'center' },
  tabText: textStyle('regular', 14, COLORS._C4C4C4),
  activeText: textStyle('bold', 14, COLORS.WHITE),
  mark: {
    position: 'absolute',
    bottom: 0,
    width: 80,
    height: 7,
    borderTopLeftRadius: 7,
    borderTopRightRadius: 7,
    backgroundColor: COLORS.WHITE,
  },
  body: { flex: 1 },
  empty: { ...textStyle('bold', 14, COLORS._828282), marginTop: 40, textAlign: 'center' },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  icon: { width: 30, height: 30, resizeMode: 'contain' },
  value: textStyle('bold', 16),
  label: textStyle('regular', 14),
});
