// The practice player's widgets, edition by edition, with a practice half done.
import { configureStore } from '@reduxjs/toolkit';
import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { FinishModal } from '@/modules/players/practice/FinishModal';
import { PauseModal } from '@/modules/players/practice/PauseModal';
import { PracticeFooter } from '@/modules/players/practice/PracticeFooter';
import { PracticeHeader } from '@/modules/players/practice/PracticeHeader';
import { ReviewModal } from '@/modules/players/practice/ReviewModal';
import { WarningModal, type WarningModalHandle } from '@/modules/players/report/WarningModal';
import type { TimeViewHandle } from '@/modules/players/shared/TimeView';
import { ButtonStatus, TimeStatus, TypeApp } from '@/shared/constants/playerEnums';
import { audioReducer } from '@/store/audio/slice';
import { practicePlayingReducer } from '@/store/practice-playing/slice';
import type { AnswerResult } from '@/store/practice-playing/types';

/**
 * The score lies inside a JSON string, under the first utterance, so a reader has to parse the
 * payload before it finds the number. spoken(86) carries the payload
 * {"utterance":[{"nativeness_score":86}]} and leaves isAnswer and percentComplete unset.
 */
const spoken = (score: number): AnswerResult => ({
  typeAnswer: 7,
  speaking: { payload: JSON.stringify({ utterance: [{ nativeness_score: score }] }) },
});

/**
 * With no state given, the reducer falls back to its initial one, so fields that aren't named here
 * keep their defaults. The spread has to come first, or those defaults would overwrite the values
 * below. The counts agree with each other: 12 right, 3 wrong and 1 skipped make the 16 of
 * countQuestionComplete, so change them together, along with their copies in practiceInfo and
 * pauseRes.
 */
const played = {
  ...practicePlayingReducer(undefined, { type: '' }),
  countAnswer: { totalCorrect: 12, totalInCorrect: 3, totalSkip: 1 },
  percentComplete: 46,
  practiceInfo: { accuracy: 72, correctAnswer: 12, inCorrectAnswer: 3 },
  pauseRes: {
    title: 'Tổng ba góc của một tam giác',
    countQuestionComplete: 16,
    correctAnswer: 12,
    inCorrectAnswer: 3,
    totalSkip: 1,
    percentComplete: 46,
    speed: 0.05,
  },
  flashCardDetail: {
    content:
      '<h3>Định lí Pythagore</h3><p>Trong một tam giác vuông, \\(a^2 = b^2 + c^2\\).</p><ul><li>a là cạnh huyền</li></ul>',
  },
};

/** Requests change nothing here. */
const storeWith = (result: AnswerResult) => ({
  // Ignores both state and action, so the token stays the same whatever is dispatched; only audio
  // has a reducer that can react.
  auth: () => ({ token: '' }),
  audio: audioReducer,
  // The answer is fixed when the map is built, so showing another answer takes another store. Each
  // dispatch yields a new outer object, while the nested ones, such as pauseRes, stay the same
  // references.
  practicePlaying: () => ({ ...played, sendAnswerData: result }),
});
/**
 * This is a map of reducers and not yet a store: it still has to go through configureStore, as
 * 'practice-results' does with its own maps.
 */
export const playerStore = storeWith({ percentComplete: 46 });

/**
 * Each entry gets a Provider and a store of its own in 'practice-results', with its position as
 * the key.
 */
const results: AnswerResult[] = [
  { isAnswer: true, percentComplete: 100 },
  { isAnswer: false, percentComplete: 0 },
  spoken(86),
  spoken(69.9),
  spoken(12),
];

/**
 * The cast admits a string that the enum's type would refuse, so the widgets are also drawn for an
 * edition called 'other'. The values serve as React keys and as ends of section names, so they
 * have to be distinct.
 */
const EDITIONS = [...Object.values(TypeApp), 'other' as TypeApp];
const nothing = () => {};

/**
 * The caller's props are spread last and win over the defaults: without a buttonStatus the footer
 * shows Skip, but passing undefined explicitly would replace Skip with undefined.
 */
const Footer = (props: {
  typeApp: TypeApp;
  buttonStatus?: ButtonStatus;
  /**
   * Taken as an ordinary prop, the ref travels on through the spread, so the handle comes from
   * PracticeFooter and not from this wrapper.
   */
  ref?: Ref<TimeViewHandle>;
}) => (
  <PracticeFooter
    buttonStatus={ButtonStatus.Skip}
    handlePress={nothing}
    studentDoRightPress={nothing}
    onToggleExplain={nothing}
    isSending={false}
    isLoading={false}
    loading={false}
    {...props}
  />
);

const Counted = () => {
  const time = useRef<TimeViewHandle>(null);
  // Refs are filled before effects run, so the handle can be used here, though not yet while
  // rendering. The empty list starts the time once per mount.
  useEffect(() => time.current?.start(), []);
  return <Footer ref={time} typeApp={TypeApp.Velmora} />;
};

/** Opens a modal once it is there. */
const Opened = <Handle,>(props: {
  open: (handle: Handle) => void;
  /**
   * A function, because the ref is made inside Opened while the caller decides which modal it goes
   * to.
   */
  children: (ref: Ref<Handle>) => ReactNode;
}) => {
  const modal = useRef<Handle>(null);
  // Runs once after mounting, so a later render with another `open` doesn't open the modal again.
  // If the ref was never filled, nothing happens.
  useEffect(() => {
    if (modal.current) props.open(modal.current);
  }, []);
  return props.children(modal);
};

/**
 * The keys become the middle part of section names, so 'pause' for the edition 'other' ends up as
 * 'practice-pause-other'.
 */
const modals: Record<string, (typeApp: TypeApp) => ReactNode> = {
  pause: typeApp => (
    <Opened<{ show(): void }> open={modal => modal.show()}>
      {ref => <PauseModal ref={ref} typeApp={typeApp} problemId="p1" />}
    </Opened>
  ),
  finish: typeApp => (
    <Opened<{ show(id: string): void }> open={modal => modal.show('p1')}>
      {ref => <FinishModal ref={ref} typeApp={typeApp} problemId="p1" />}
    </Opened>
  ),
  report: typeApp => (
    <Opened<WarningModalHandle>
      open={modal => modal.show({ questionNumber: 1204, subjectId: 'TOAN' })}
    >
      {ref => <WarningModal ref={ref} typeApp={typeApp} />}
    </Opened>
  ),
};

/**
 * The values are functions, so nothing is drawn until a section is asked for. The last spread adds
 * one section for each pair of modal and edition, so that two modals never lie over each other.
 * The start 'practice-' matters to shots.ts, which skips such sections in dark mode and waits 3.5
 * seconds for them.
 */
export const playerSections: Record<string, () => ReactNode> = {
  'practice-bars': () => (
    <View style={{ gap: 14, backgroundColor: '#fff' }}>
      {EDITIONS.map(typeApp => (
        <PracticeHeader
          key={typeApp}
          typeApp={typeApp}
          goBack={nothing}
          loading={false}
          title="Tổng ba góc của một tam giác và những bài toán thú vị"
          timeStatus={TimeStatus.Start}
        />
      ))}
      <Counted />
      {EDITIONS.map(typeApp => (
        <View key={typeApp}>
          <Text>{typeApp}</Text>
          {Object.values(ButtonStatus).map(status => (
            <Footer key={status} typeApp={typeApp} buttonStatus={status} />
          ))}
        </View>
      ))}
    </View>
  ),
  'practice-results': () =>
    results.map((result, index) => (
      <Provider key={String(index)} store={configureStore({ reducer: storeWith(result) })}>
        {[TypeApp.Tarv, TypeApp.Kids].map(typeApp => (
          <PracticeHeader
            key={typeApp}
            typeApp={typeApp}
            goBack={nothing}
            loading={false}
            title=""
            timeStatus={TimeStatus.Stop}
          />
        ))}
        <Footer typeApp={TypeApp.Kids} buttonStatus={ButtonStatus.Continue} />
      </Provider>
    )),
  'practice-review': () => (
    <Opened<{ show(id: string): void }> open={modal => modal.show('1')}>
      {ref => <ReviewModal ref={ref} typeApp={TypeApp.Velmora} stepId="1" />}
    </Opened>
  ),
  ...Object.fromEntries(
    Object.entries(modals).flatMap(([name, draw]) =>
      EDITIONS.map(typeApp => [`practice-${name}-${typeApp}`, () => draw(typeApp)]),
    ),
  ),
};
