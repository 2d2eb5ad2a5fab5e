import { enumError, enumErrorDes } from '@/shared/constants/enums';
import type { ApiResponse } from '../request/types';

const names = Object.keys(enumError) as (keyof typeof enumError)[];

/** Why a homework wasn't handed in, for the pupil; nothing when it was. */
export const submitProblem = (reply: Partial<ApiResponse> | null | undefined) => {
  const status = reply?.status;
  if (status === enumError.Success) return undefined;
  const known = names.find(name => enumError[name] === status) ?? 'Error';
  // The services word this one for teachers.
  if (status === enumError.NotSubmitCheckPoint) return enumErrorDes[known];
  return reply?.message || reply?.msg || enumErrorDes[known];
};
