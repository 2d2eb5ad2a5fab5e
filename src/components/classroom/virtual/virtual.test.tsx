import * as alerts from '@/platform/alert';
import * as outside from '@/platform/open-outside';
import { ZOOM_PLAY_STORE } from '@/shared/settings';
import type { VirtualClassSchedule } from '@/store/classroom/types';
import { agendaOf, weekAround } from './agenda';
import { openClass, zoomAppLink } from './meetings';

test.each([
  ['https://x.zoom.us/j/95512?pwd=aB.1&lang=vi', 'zoomus://zoom.us/join?confno=95512&pwd=aB.1'],
  ['https://x.zoom.us/j/95512/more', 'zoomus://zoom.us/join?confno=95512&pwd='],
  ['https://x.zoom.us/my/room', 'https://x.zoom.us/my/room'],
])('%s opens as %s', (link, opened) => expect(zoomAppLink(link)).toBe(opened));

const LINK = 'https://meet.example/j/12?pwd=3';

afterEach(() => jest.restoreAllMocks());

test.each([
  ['Zoom', { zoomData: {} }, 'zoomus://zoom.us/join?confno=12&pwd=3'],
  ['ClassIn', { classinData: {} }, LINK],
  ['no app', {}, 'zoomus://zoom.us/join?confno=12&pwd=3'],
])('a class in %s that nothing opens offers the app', async (app, kind, opened) => {
  const open = jest.spyOn(outside, 'openAddress').mockRejectedValue(new Error('none'));
  const ask = jest.spyOn(alerts, 'showAlert').mockReturnValue();
  await openClass(kind as VirtualClassSchedule, LINK);
  expect(open).toHaveBeenLastCalledWith(opened);
  if (app === 'no app') return expect(ask).not.toHaveBeenCalled();
  expect(ask.mock.calls[0]?.[1]).toBe(`Bạn chưa cài ứng dụng ${app}`);
  if (app !== 'Zoom') return;
  ask.mock.calls[0]?.[2]?.at(-1)?.onPress?.();
  expect(open).toHaveBeenLastCalledWith(ZOOM_PLAY_STORE);
});

test('an agenda has each day of its week and the one before, and each period once', () => {
  const { start, end } = weekAround(new Date(2025, 0, 19, 15));
  expect([start, end]).toEqual([new Date(2025, 0, 13, 15), new Date(2025, 0, 19, 15)]);
  const one = (day: number, indexLesson: number, scheduleId: string) =>
    ({
      startTime: new Date(2025, 0, day, 8).getTime() / 1000,
      indexLesson,
      scheduleId,
    }) as VirtualClassSchedule;
  const bounds = { startTime: start.getTime() / 1000, endTime: end.getTime() / 1000 };
  const days = agendaOf({
    listSchedule: [one(14, 1, 'a'), one(14, 1, 'b'), one(14, 2, 'c'), one(19, 1, 'd')],
    ...bounds,
  });
  expect(days.map(({ date }) => date.getDate())).toEqual([12, 13, 14, 15, 16, 17, 18, 19]);
  expect(days.flatMap(({ classes }) => classes.map(({ scheduleId }) => scheduleId))).toEqual([
    'a',
    'c',
    'd',
  ]);
  // Some services say null for an empty list.
  expect(agendaOf({ ...bounds, listSchedule: null })).toHaveLength(8);
  expect(agendaOf({})).toEqual([]);
});
