/** How far the pupil is with a practice. */
export const PracticeStatus = { not_done: 0, doing: 1, done: 2 } as const;

/** What the button that opens it reads. */
export const getPracticeStatus = (status?: number): string => {
  switch (status) {
    case PracticeStatus.doing:
      return 'Tiếp tục';
    case PracticeStatus.done:
      return 'Làm lại';
    default:
      return 'Bắt đầu';
  }
};
