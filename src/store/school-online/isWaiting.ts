const WAITING = 'Bài làm đang đợi chấm điểm';
const WAITING_STATES = ['0', '4', 'Chờ chấm điểm tự luận'];

/** The server has several ways to say that the teacher isn't done. */
export const isWaiting = (
  reply: { status?: unknown; message?: unknown } | Error | null | undefined,
): boolean =>
  !(reply instanceof Error) &&
  (reply?.message === WAITING || WAITING_STATES.includes(String(reply?.status)));
