/** New, in progress, completed. */
const STATUS = ['255, 89, 125', '255, 192, 34', '0, 167, 127'];

/** The colour of an IELTS assignment's status; pale with an `alpha`, for the ground of its pill. */
export const getIeltsStatusColor = (status: number, alpha?: number): string | undefined =>
  STATUS[status] && `rgba(${STATUS[status]}, ${alpha || 1})`;
