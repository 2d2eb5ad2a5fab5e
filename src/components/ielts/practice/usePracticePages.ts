import { useEffect, useState } from 'react';
import { useLoadedPages } from '@/shared/hooks/useLoaded';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ieltsPracticeApi } from '@/store/ielts-practice/api';
import { fetchQuestionTypesIeltsById, fetchTopicListIelts } from '@/store/ielts-practice/slice';
import type { IeltsPracticeItem } from '@/store/ielts-practice/types';
import { acceptData } from '@/store/request/accept';
import { judgeStatus } from '@/store/request/createSaga';
import { ESectionPraceticeIelts, idOf } from './skills';

const SIZE = 20;
/** Nobody waits while a practice that has gone is looked for any further. */
const FIRST_PAGES = [0, 1, 2, 3, 4];

/** The practices of a skill under the chosen filters, page by page. */
export const usePracticePages = (skill: string) => {
  const dispatch = useAppDispatch();
  const token = useAppSelector(state => state.auth.token);
  const { listTopics, listQuestionsType, forceUpdateListSkill } = useAppSelector(
    state => state.newIeltsReducer,
  );
  const [topic, setTopic] = useState('');
  const [questionType, setQuestionType] = useState('');

  // biome-ignore lint/correctness/useExhaustiveDependencies: another pupil may have other filters.
  useEffect(() => {
    dispatch(fetchTopicListIelts({}));
    dispatch(fetchQuestionTypesIeltsById({ id: skill }));
    setTopic('');
    setQuestionType('');
  }, [dispatch, skill, token]);

  const askPage = async (place: number) => {
    const page = { page: place + 1, size: SIZE };
    const reply = await (skill === ESectionPraceticeIelts.SPEAKING_AI
      ? ieltsPracticeApi.postListPracticesIeltsSpeakingAI(page)
      : ieltsPracticeApi.getListPracticesIelts({ ...page, id: skill, topic, questionType }));
    judgeStatus({ isList: true })(reply);
    return acceptData(reply);
  };
  // Players flip the flag when they close. The old rows go then: one would begin anew what has been
  // handed in.
  const key = [token, skill, topic, questionType, forceUpdateListSkill].join('/');
  const list = useLoadedPages(key, askPage, SIZE);

  return {
    ...list,
    /** A practice of the list as it is now. What has been handed in may stand on another page. */
    askNewest: async (practice: IeltsPracticeItem): Promise<IeltsPracticeItem> => {
      const own = Math.max(0, Math.floor(list.rows.indexOf(practice) / SIZE));
      for (const place of new Set([own, ...FIRST_PAGES])) {
        const page = await askPage(place);
        const newest = page.find(one => one && idOf(one) === idOf(practice));
        if (newest) return newest;
        if (place !== own && page.length < SIZE) break;
      }
      return practice;
    },
    filters: [
      { label: 'Filter by topics', data: listTopics, code: topic, choose: setTopic },
      {
        label: 'Filter by question types',
        data: listQuestionsType,
        code: questionType,
        choose: setQuestionType,
      },
    ],
  };
};
