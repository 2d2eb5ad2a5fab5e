import type { Ref } from 'react';
import type { TypeApp } from '@/shared/constants/playerEnums';

type Id = string | number;

export type WarningModalHandle = {
  onShow(question: { questionNumber: Id | undefined; subjectId: string | undefined }): void;
};

/** A pupil tells that a question is wrong: all players and results use it. */
export const WarningModal = (_props: { ref?: Ref<WarningModalHandle>; typeApp?: TypeApp }) => null;
