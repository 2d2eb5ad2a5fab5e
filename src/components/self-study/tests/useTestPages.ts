import { useEffect, useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLatest } from '@/shared/hooks/useLatest';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { dispatchSync } from '@/store/request/dispatchSync';
import { getExamsListRequest } from '@/store/self-study-exams/slice';
import type { TestConfigItem } from '@/store/test/types';

const PAGE_SIZE = 10;

interface List {
  /** Pages that have arrived. */
  pages: number;
  tests: TestConfigItem[];
  hasMore: boolean;
}
const NOTHING: List = { pages: 0, tests: [], hasMore: true };

type Outcome = 'waiting' | 'failed' | 'shown';

/** The tests of a subject under the chosen filters, page by page. */
export const useTestPages = (subject: { gradeId: string; subjectId: string }) => {
  const { gradeId, subjectId } = subject;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const ask = useLatest();
  const [hashtags, setHashtags] = useState<string[]>([]);
  const [list, setList] = useState(NOTHING);
  const [outcome, setOutcome] = useState<Outcome>('waiting');

  /** Adds pages to `before` until there are `count`. What was there stays if one doesn't come. */
  const load = async (before: List, count: number) => {
    const isNewest = ask();
    let next = before;
    while (next.pages < count && next.hasMore) {
      const reply = await dispatchSync(dispatch, getExamsListRequest, {
        token: store.getState().auth.token,
        codeApp: TypeApp.Velmora.toUpperCase(),
        pageIndex: next.pages,
        pageSize: PAGE_SIZE,
        gradeId,
        subjectId,
        hashtags,
      }).catch(() => null);
      if (!isNewest()) return;
      const page = reply?.data;
      if (!Array.isArray(page)) {
        setOutcome(shown => (shown === 'shown' ? shown : 'failed'));
        return;
      }
      next = {
        pages: next.pages + 1,
        tests: [...next.tests, ...page],
        hasMore: page.length >= PAGE_SIZE,
      };
    }
    setList(next);
    setOutcome('shown');
  };

  const open = () => {
    setList(NOTHING);
    setOutcome('waiting');
    void load(NOTHING, 1);
  };
  /** The pupil's state of the tests may have changed: as many as are shown come anew. */
  const reload = () => void load(NOTHING, Math.max(1, list.pages));

  // biome-ignore lint/correctness/useExhaustiveDependencies: each subject and filter has a list of its own.
  useEffect(open, [gradeId, subjectId, hashtags]);
  useOnReturn(reload);

  return {
    ...list,
    outcome,
    hashtags,
    setHashtags,
    open,
    reload,
    loadMore: () => void load(list, list.pages + 1),
  };
};
