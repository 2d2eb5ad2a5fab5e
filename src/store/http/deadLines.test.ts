import { REQUEST_TIME_OUT } from '@/shared/constants/const';
import * as classroom from '../classroom/api';
import { myCourseApi } from '../plus/api';

const classId = 'k';

/** What covers a screen, or all that it shows, until its reply is there. */
test.each<[name: string, ask: () => Promise<unknown>]>([
  ['courses', () => myCourseApi.getMyCourseCategoryApi({ gradeId: 'C9' })],
  ['a course', () => myCourseApi.getMyCourseApi({ id: 'k' })],
  ['live classes', () => classroom.getClassOnline({})],
  ['lessons', () => classroom.getClassRoom({ classId })],
  ['recent lessons', () => classroom.getRecentsOnline({ classId })],
  ['joined lessons', () => classroom.getClassHistory({ classId, userId: 'u' })],
])('a line that died without a word ends the wait for %s', async (_, ask) => {
  jest.useFakeTimers();
  jest.spyOn(globalThis, 'fetch').mockImplementation(
    (_address, options) =>
      new Promise((_resolve, reject) => {
        options?.signal?.addEventListener('abort', () => reject(new Error('Aborted')));
      }),
  );
  const ended = jest.fn();
  ask().catch(({ message }) => ended(message));
  await jest.advanceTimersByTimeAsync(REQUEST_TIME_OUT);
  expect(ended).toHaveBeenCalledWith('timeout');
  jest.useRealTimers();
});
