import { lessons, subjects, subjectVideoReducer, subTopics, topics, videoReducer } from './slice';

const subject = (id: string, order: number) => ({ id, name: id, order });

test('the video grid leaves out the courses of other areas and keeps the order', () => {
  const list = [subject('VATLY', 3), subject('TOANLD', 1), subject('TOAN', 2)];
  const shown = subjectVideoReducer(undefined, subjects.success(list));
  expect(shown.data.map(({ id }) => id)).toEqual(['TOAN', 'VATLY']);
});

test('a course fills up as it is opened, whether ids come as numbers or texts', () => {
  const opened = videoReducer(
    undefined,
    topics.success({ topics: [{ topicId: 12, topicName: 'Phân số' }], courseIntro: '' }),
  );
  const lesson = { id: 'b1', title: 'Rút gọn' };
  const fill = lessons.success({ topicId: 12, subTopicId: 7, data: [lesson] });
  expect(videoReducer(opened, fill)).toEqual(opened);

  const data = [{ topicId: '7', topicName: 'Khái niệm' }];
  const withParts = videoReducer(opened, subTopics.success({ topicId: '12', data }));
  expect(videoReducer(withParts, fill).data).toEqual([
    {
      topicId: 12,
      topicName: 'Phân số',
      dataTopics: [{ topicId: '7', topicName: 'Khái niệm', dataTopics: [lesson] }],
    },
  ]);
});
