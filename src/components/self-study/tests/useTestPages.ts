import { useState } from 'react';
import { TypeApp } from '@/shared/constants/playerEnums';
import { useLoadedPages } from '@/shared/hooks/useLoaded';
import { useOnReturn } from '@/shared/hooks/useOnReturn';
import { useAppDispatch } from '@/store/hooks';
import { acceptData } from '@/store/request/accept';
import { awaitRequest } from '@/store/request/awaitRequest';
import { getExamsListRequest } from '@/store/self-study-exams/slice';

const PAGE_SIZE = 10;

/** The tests of a subject under the chosen filters, page by page. */
export const useTestPages = ({ gradeId, subjectId }: { gradeId: string; subjectId: string }) => {
  const dispatch = useAppDispatch();
  const [hashtags, setHashtags] = useState<string[]>([]);

  const askPage = async (pageIndex: number) => {
    const reply = await awaitRequest(dispatch, getExamsListRequest, {
      codeApp: TypeApp.Velmora.toUpperCase(),
      pageIndex,
      pageSize: PAGE_SIZE,
      gradeId,
      subjectId,
      hashtags,
    });
    return acceptData(reply);
  };
  const key = [gradeId, subjectId, ...hashtags].join('/');
  const list = useLoadedPages(key, askPage, PAGE_SIZE, hashtags);
  // The pupil's state of the tests may have changed.
  useOnReturn(list.reload);

  return { ...list, hashtags, setHashtags };
};
