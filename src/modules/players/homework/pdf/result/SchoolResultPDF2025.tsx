/*
 * Shows the result of one PDF assignment in four tabs whose pages are all mounted at once and
 * merely hidden when inactive. useResult supplies the reply, from which the report goes to every
 * tab, while a message is kept for the first one only. Failure, missing permission and leaving
 * each replace the tabs. Leaving takes two steps: the pages are unmounted first, and only then
 * does the screen go back.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, Text, View } from 'react-native';
import { ResultLater } from '@/components/common/assignments/ResultLater';
import { useMayViewResult } from '@/components/common/assignments/viewRule';
import { WINDOW } from '@/shared/constants/const';
import type { ScreenProps } from '@/shared/navigation/screen';
import { COLORS } from '@/shared/theme/colors';
import { textStyle } from '@/shared/theme/text';
import { HomeworkHeader } from '@/shared/widgets/HomeworkHeader';
import { LoadFailed } from '@/shared/widgets/NoData';
import { PdfDocument } from '@/shared/widgets/PdfDocument';
import { RippleTouchable } from '@/shared/widgets/RippleTouchable';
import { useAppDispatch } from '@/store/hooks';
import { fetchInfoAssignmentAction } from '@/store/school-online/slice';
import type { AssignmentResult } from '@/store/school-online/types';
import { ResultTab } from './ResultTab';
import { TabAssignment } from './TabAssignment';
import { reportIn, updateList, useResult } from './useResult';

/**
 * Titles are matched to the bodies by position, so both lists need the same order and length. The
 * tab style divides the window width by the same four.
 */
const TABS = ['Chi tiết', 'Đề bài', 'Đáp án', 'Bài làm'];

type WithReport = { report: AssignmentResult | undefined };

/**
 * The spinner covers the document until it has loaded or failed. Both events lift it, since
 * otherwise a failed document would stay hidden behind the spinner along with whatever the viewer
 * shows for it. Before the report arrives there is no address, and the cover stays.
 */
const TabTopic = ({ report }: WithReport) => {
  const [isShown, setShown] = useState(false);
  const show = () => setShown(true);
  const address = report?.listFile?.[0];
  return (
    <View style={styles.body}>
      {address && <PdfDocument address={address} onLoad={show} onError={show} />}
      {!isShown && (
        <View style={styles.cover}>
          <ActivityIndicator size="large" color={COLORS.KIDS_RIGHT} />
        </View>
      )}
    </View>
  );
};

/**
 * An empty answerFile falls through to fileExplain; only when both are empty or missing does the
 * text appear.
 */
const TabAnswer = ({ report }: WithReport) => {
  const address = report?.answerFile || report?.fileExplain;
  return address ? (
    <PdfDocument address={address} />
  ) : (
    <Text style={styles.empty}>Không có dữ liệu</Text>
  );
};

/** All tabs are there from the start, so that both documents load at once. */
const Tabs = ({ bodies }: { bodies: ReactNode[] }) => {
  // An index into both TABS and bodies.
  const [active, setActive] = useState(0);
  // The pages lie on top of each other and keep their state and scroll position when the tab
  // changes. Hiding them by style alone would leave them to screen readers, so aria-hidden and,
  // for Android, importantForAccessibility take the inactive ones out.
  return (
    <>
      <View>
        <ScrollView horizontal showsHorizontalScrollIndicator={false}>
          {TABS.map((title, index) => (
            <RippleTouchable
              key={title}
              role="tab"
              aria-selected={index === active}
              onPress={() => setActive(index)}
              style={[styles.tab, index === active && styles.active]}
            >
              <Text style={styles.tabText}>{title}</Text>
            </RippleTouchable>
          ))}
        </ScrollView>
      </View>
      <View style={styles.body}>
        {bodies.map((body, index) => (
          <View
            key={TABS[index]}
            aria-hidden={index !== active}
            importantForAccessibility={index === active ? 'auto' : 'no-hide-descendants'}
            style={[styles.page, index !== active && styles.hidden]}
          >
            {body}
          </View>
        ))}
      </View>
    </>
  );
};

export const SchoolResultPDF2025 = ({ navigation, route }: ScreenProps<'SchoolResultPDF2025'>) => {
  const { assignId, title } = route.params;
  const dispatch = useAppDispatch();
  const mayView = useMayViewResult();
  // Set by the back button of the header. While it is true nothing is rendered below the header,
  // not even the failure or the text for a missing permission.
  const [isLeaving, setLeaving] = useState(false);
  const { reply, isLoading, hasFailed, reload } = useResult(assignId, () => updateList(true));
  // Loads the assignment's own information into the store, separately from the result that
  // useResult fetches.
  useEffect(() => {
    dispatch(fetchInfoAssignmentAction({ assignId }));
  }, [dispatch, assignId]);

  // Documents that still stand while the screen slides away are slow to go.
  useEffect(() => {
    // An effect runs after the render has been committed, so the documents are already gone when
    // the navigation starts. Calling goBack in the press handler itself would skip that step.
    if (isLeaving) navigation.goBack();
  }, [isLeaving, navigation]);

  // Unlike the message below, the report doesn't depend on one particular status here.
  const report = reportIn(reply);
  // The reply can be undefined, an Error or an answer of the server, and only the last has a
  // status. Any status other than 4 leaves the message empty, even if the server sent one.
  const message = reply && !(reply instanceof Error) && reply.status === 4 ? reply.message : '';
  // At most one of the three blocks shows. Permission is asked before failure, so without it a
  // failed load isn't shown either.
  return (
    <View style={styles.screen}>
      <HomeworkHeader goBack={() => setLeaving(true)} title={title} />
      {!isLeaving && mayView && hasFailed && (
        <View style={[styles.body, styles.failed]}>
          <LoadFailed onReload={reload} />
        </View>
      )}
      {!isLeaving && mayView && !hasFailed && (
        <Tabs
          bodies={[
            <ResultTab
              key="result"
              assignId={assignId}
              report={report}
              isLoading={isLoading}
              message={message}
              onReload={reload}
            />,
            <TabTopic key="topic" report={report} />,
            <TabAnswer key="answer" report={report} />,
            <TabAssignment key="assignment" report={report} />,
          ]}
        />
      )}
      {!isLeaving && !mayView && <ResultLater />}
    </View>
  );
};

/**
 * The inactive tab has a transparent border of the same width as the active one, so that its title
 * doesn't jump when it is chosen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: COLORS.DARK_BLUE },
  tab: {
    width: WINDOW.width / 4,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 4,
    borderColor: COLORS.TRANSPARENT,
  },
  active: { borderColor: COLORS.WHITE },
  tabText: textStyle('regular', 16, COLORS.WHITE),
  failed: { backgroundColor: COLORS.WHITE },
  body: { flex: 1, overflow: 'hidden' },
  page: { ...StyleSheet.absoluteFill, backgroundColor: COLORS.WHITE },
  // A view without a size would lay out its document wrongly.
  hidden: { opacity: 0, zIndex: -1, pointerEvents: 'none' },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: COLORS.OPACITY_BACKGROUND,
  },
  empty: {
    ...textStyle('bold', 14, COLORS.BLACK),
    marginTop: '49%',
    textAlign: 'center',
  },
});
