import { useEffect, useState } from 'react';
import { tryReadClaims } from '@/shared/account/claims';
import { useLatest } from '@/shared/hooks/useLatest';
import { useAppSelector } from '@/store/hooks';
import { loadedSubjects } from '@/store/practice/loadedSubjects';
import type { PracticeSubject } from '@/store/practice/types';
import { asList } from '@/store/request/slice';
import { testApi } from '@/store/test/api';
import type { TestConfigItem } from '@/store/test/types';

export const SHOWN_TESTS = 5;

interface State {
  /** Which chip the tests belong to. */
  chosen: number;
  tests: TestConfigItem[];
  isLoading: boolean;
}

const NOTHING: State = { chosen: 0, tests: [], isLoading: false };

/** The chosen subject of the home tab with its newest tests. */
export const useSubjectTests = () => {
  const token = useAppSelector(state => state.auth.token);
  const listSubject = useAppSelector(state => state.practice.listSubject);
  const ask = useLatest();
  const [state, setState] = useState(NOTHING);

  const load = async (chosen: number, subject: PracticeSubject | undefined) => {
    const isNewest = ask();
    const gradeId = tryReadClaims(token)?.GradeId;
    if (!subject?.id || !gradeId) {
      setState({ ...NOTHING, chosen });
      return;
    }
    setState(({ chosen: before, tests }) => ({
      chosen,
      // A reload of the same subject keeps its tests in sight.
      tests: before === chosen ? tests : [],
      isLoading: true,
    }));
    const reply = await testApi
      .getListExemByHashtag(token, [], 0, SHOWN_TESTS, gradeId, subject.id, 'VELMORA')
      .catch(() => null);
    if (!isNewest()) return;
    setState(({ tests }) => ({
      chosen,
      tests: reply ? asList(reply.data) : tests,
      isLoading: false,
    }));
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list begins at its first subject.
  useEffect(() => {
    void load(0, loadedSubjects(listSubject)[0]);
  }, [listSubject]);

  const subjects = loadedSubjects(listSubject);
  return {
    ...state,
    /** No subject has arrived yet. */
    isWaiting: listSubject.length > 0 && subjects.length === 0,
    subjects,
    subject: subjects[state.chosen],
    choose: (place: number) => void load(place, subjects[place]),
  };
};
