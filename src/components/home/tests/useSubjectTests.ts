import { useState } from 'react';
import { useLoaded } from '@/shared/hooks/useLoaded';
import { useAppSelector } from '@/store/hooks';
import { loadedSubjects } from '@/store/practice/loadedSubjects';
import { asList } from '@/store/request/slice';
import { testApi } from '@/store/test/api';

export const SHOWN_TESTS = 5;

/** The chosen subject of the home tab with its newest tests. */
export const useSubjectTests = () => {
  const token = useAppSelector(state => state.auth.token);
  const listSubject = useAppSelector(state => state.practice.listSubject);
  const [choice, setChoice] = useState({ list: listSubject, place: 0 });
  // A new list begins at its first subject.
  const chosen = choice.list === listSubject ? choice.place : 0;

  const subjects = loadedSubjects(listSubject);
  const subject = subjects[chosen];
  const gradeId = useAppSelector(state => state.user.userJwt?.gradeId);
  const { state, isBusy, data, reload } = useLoaded(
    subject && `${gradeId}/${subject.id}`,
    async () => {
      if (!gradeId || !subject?.id) return [];
      const reply = await testApi.getListExemByHashtag(
        token,
        [],
        0,
        SHOWN_TESTS,
        gradeId,
        subject.id,
        'VELMORA',
      );
      return asList(reply.data);
    },
    listSubject,
  );

  return {
    state,
    isBusy,
    tests: data ?? [],
    /** No subject has arrived yet. */
    isWaiting: listSubject.length > 0 && subjects.length === 0,
    reload,
    subjects,
    subject,
    chosen,
    choose: (place: number) =>
      place === chosen ? reload() : setChoice({ list: listSubject, place }),
  };
};
