import type { AssignmentContentType, AssignmentType, CodeOf } from '@/shared/constants/enums';
import type { ResultOpener } from './resultRoutes';
import type { Permission } from './viewRule';

/** Opens the result, or hands in. The button stays busy until it has ended. */
export type OpenResult = (
  permission: Permission,
  contentType: CodeOf<typeof AssignmentContentType>,
) => void | Promise<void>;

export type SchoolPauseProps = {
  /** Without it there is nothing to see. The card loads when it is mounted: unmount it to close it. */
  modalVisible?: boolean;
  assignId?: string;
  /** The assignment's name, for the player. */
  title?: string;
  subjectId?: string;
  assignmentType?: CodeOf<typeof AssignmentType>;
  closeModal?: () => void;
  /** The homework can't be begun or gone on with any more: it has this status by now. */
  onNews?: (status: number) => void;
  /** The panel of a player that rests: hand in, or leave. */
  pauseModal?: boolean;
  /** From the player. With it the panel stands at once, also when the line is down. */
  assignmentContentType?: CodeOf<typeof AssignmentContentType>;
  /** The player's answer sheet: `status` 1 is an answered question. */
  dataQuestion?: { totalQuestion: number; dataList: readonly { status?: number }[] };
} & { [Name in ResultOpener]?: OpenResult };
