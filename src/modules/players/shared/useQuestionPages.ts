import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { getAppState, onAppStateChange, onMemoryWarning } from '@/platform/app-state';

/** A web view of the player. Without a question it waits for one, its libraries started. */
export type QuestionPage<Question> = {
  id: number;
  question?: Question;
  /** The question is drawn. */
  isShown?: boolean;
};

/** The next page starts once the question on screen has been there for so long. */
const AT_REST = 1_000;
/** After that the old question goes, whether or not the new one is there. */
const LONGEST_CHANGE = 1_000;
/** To end a page takes as long as to draw one: the new question is painted and hears taps first. */
const UNTIL_PAINTED = 100;

let count = 0;
const open = <Question>(question?: Question): QuestionPage<Question> => {
  count += 1;
  return { id: count, question };
};

/** The upper ones cover the lower ones. A browser opens a page anew if it changes its place here. */
const changeTo = <Question>(pages: QuestionPage<Question>[], question: Question | undefined) => {
  const waiting = pages.find(page => !page.question);
  if (!question) return waiting ? [waiting] : [];
  if (!waiting) return [open(question)];
  const old = pages.filter(page => page.question && page.isShown);
  return [{ id: waiting.id, question }, ...old];
};

/** A second page costs memory: only a player that is looked at has one. */
const useMayWait = (): [mayWait: boolean, saveMemory: () => void] => {
  const isFocused = useIsFocused();
  const [isInFront, setInFront] = useState(() => getAppState() !== 'background');
  const [isShort, setShort] = useState(false);
  useEffect(() => onAppStateChange(state => setInFront(state !== 'background')), []);
  useEffect(() => onMemoryWarning(() => setShort(true)), []);
  return [isFocused && isInFront && !isShort, () => setShort(true)];
};

/**
 * The web views of a player, lowest first: one for each question, and one that gets ready for the
 * next. The last question stays in sight until the new one is drawn.
 */
export const useQuestionPages = <Question extends object>(
  question: Question | undefined,
  expectsEssay: boolean,
) => {
  const [mayWait, saveMemory] = useMayWait();
  const [pages, setPages] = useState(() => (question || mayWait ? [open(question)] : []));
  const [given, setGiven] = useState({ question, mayWait, expectsEssay });

  if (given.question !== question) {
    setGiven({ ...given, question });
    setPages(changeTo(pages, question));
  } else if (given.mayWait !== mayWait || given.expectsEssay !== expectsEssay) {
    setGiven({ question, mayWait, expectsEssay });
    setPages(pages.filter(page => page.question));
  }

  const isAtRest = pages.every(page => page.question && page.isShown);
  useEffect(() => {
    if (!isAtRest || !mayWait) return;
    const start = () => setPages(now => [open<Question>(), ...now]);
    const timer = setTimeout(start, question ? AT_REST : 0);
    return () => clearTimeout(timer);
  }, [isAtRest, mayWait, question]);

  const isChanging = pages.filter(page => page.question).length > 1;
  const isDrawn = pages.some(page => page.question === question && page.isShown);
  useEffect(() => {
    if (!isChanging) return;
    const end = () => setPages(now => now.filter(page => page.question === question));
    const timer = setTimeout(end, isDrawn ? UNTIL_PAINTED : LONGEST_CHANGE);
    return () => clearTimeout(timer);
  }, [isChanging, isDrawn, question]);

  /** The page has drawn its question. */
  const show = (id: number) =>
    setPages(now => now.map(page => (page.id === id ? { ...page, isShown: true } : page)));

  /** The phone has ended a page: it has no room for two. */
  const lose = (id: number) => {
    saveMemory();
    setPages(now => now.filter(page => page.id !== id || page.question));
  };

  return { pages, isDrawn, show, lose };
};
