import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import type { AccountStatistic, LaboratoryItem } from './types';

const statistic = timed<object, unknown[]>({
  url: () => `${API_BASE}api/school-online/report/practice/grades`,
});

export const reportApi = {
  /** Never fails: the caught error comes back as the reply. */
  getStatistic: (args: Parameters<typeof statistic>[0]) => statistic(args).catch(error => error),
  getLaboratory: timed<object, LaboratoryItem[]>({
    url: () => `${API_BASE}api/laboratory/find?`,
  }),
  getStatisticProfile: timed<object, AccountStatistic>({
    url: () => `${API_BASE}api/account/statistic`,
  }),
  getLaboratorySearch: timed<{ subjectCode: string }, LaboratoryItem[]>({
    url: ({ subjectCode }) => address`${API_BASE}api/laboratory/find?subjectCode=${subjectCode}&`,
  }),
};
