import type { MarkedPage } from '@/shared/pages/marks';
import { getResultDetail } from '@/store/school-online/api';
import { isWaiting } from '@/store/school-online/isWaiting';
import type { AssignmentResult } from '@/store/school-online/types';

/** Code of a reply that has the result. */
const SHOWN = 1;
/** Code of the result itself. */
export const MARKED = 4;

export interface MarkedResult extends AssignmentResult {
  pages: MarkedPage[];
  /** How many ticks and crosses the teacher gave. */
  right: number;
  wrong: number;
}

/** Nothing when the text is no JSON; no pages when it is anything but a list. */
const readPages = (text: string | undefined): MarkedPage[] | undefined => {
  try {
    const pages: unknown = JSON.parse(text ?? '');
    return Array.isArray(pages) ? pages.filter(page => page?.imgSrc) : [];
  } catch {
    return undefined;
  }
};

/** The teacher's marks, or null while they are awaited. Rejects when nobody can tell. */
export const loadMarkedResult = async (assignId: string): Promise<MarkedResult | null> => {
  const reply = await getResultDetail({ assignId });
  if (reply instanceof Error) throw reply;
  const { status, data } = reply;
  if (status !== SHOWN || !data) {
    if (isWaiting(reply)) return null;
    throw new Error('No result');
  }
  const pages = readPages(data.jsonData);
  if (!pages) {
    if (data.status === MARKED) throw new Error('No marked pages');
    return null;
  }
  const marks = pages.flatMap(({ points }) => (Array.isArray(points) ? points : []));
  const count = (code: number) => marks.filter(mark => mark?.correct === code).length;
  return { ...data, pages, right: count(1), wrong: count(2) };
};
