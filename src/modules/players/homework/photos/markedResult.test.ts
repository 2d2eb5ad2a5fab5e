import { playServer } from '@/components/common/testing/renderScreen';
import { loadMarkedResult } from './markedResult';

const points = [1, '1', 2, 0, 1].map(correct => ({ top: '1px', left: 2, correct }));
const jsonData = JSON.stringify([{ imgSrc: 'a.png', points }, { imgSrc: 'b.png' }]);
const refusal = (body: object, status = 400) => new Response(JSON.stringify(body), { status });

test.each([
  ['marked', { status: 1, data: { status: 4, jsonData } }, { right: 2, wrong: 1 }],
  ['marked without pages', { status: 1, data: { status: 4, jsonData: '{}' } }, { pages: [] }],
  ['not yet marked', { status: 1, data: { status: 3, jsonData } }, { status: 3 }],
  ['not yet marked, without pages', { status: 1, data: { status: 3 } }, null],
  ['awaited', { status: 4, message: 'Bài làm đang đợi chấm điểm', data: null }, null],
  ['awaited, as a refusal', refusal({ status: 0 }), null],
  ['awaited, as a text', refusal({ status: 'Chờ chấm điểm tự luận' }), null],
  ['awaited, by its message', refusal({ message: 'Bài làm đang đợi chấm điểm' }), null],
  ['a failure of the server', refusal({ status: 0 }, 500), 'failed'],
  ['marked, but unreadable', { status: 1, data: { status: 4, jsonData: '[' } }, 'failed'],
  ['an outage', 500, 'failed'],
  ['another record', { name: 'x' }, 'failed'],
])('%s', async (_name, reply, expected) => {
  playServer({ 'assignment/detail/a': reply });
  const result = await loadMarkedResult('a').catch(() => 'failed');
  if (typeof expected === 'object' && expected) expect(result).toMatchObject(expected);
  else expect(result).toBe(expected);
});
