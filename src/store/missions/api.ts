import { API_BASE } from '@/shared/settings';
import { address } from '../http/address';
import { timed } from '../http/endpoints';
import type { MissionDetailRecord, MissionRecord } from './types';

export const getListMission = timed<object, MissionRecord[]>({
  url: () => `${API_BASE}api/school-online/mission/listmission`,
});
export const getListMissionDetail = timed<{ missionId: string }, MissionDetailRecord>({
  url: ({ missionId }) => address`${API_BASE}api/school-online/mission/missiondetail/${missionId}`,
});
