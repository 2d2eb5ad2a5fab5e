/*
 * Puts each list screen through the same course: the first load fails and must say so, then the
 * server recovers and a tap on reload brings the row. It guards against an outage being passed off
 * as an empty list.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useEffect } from 'react';
import { playServer, renderScreen } from '@/components/common/testing/renderScreen';
import { tokenWith } from '@/shared/testing/token';
import { useAppDispatch } from '@/store/hooks';
import { getListSubjectStartAction } from '@/store/practice/slice';
import {
  BookMarkSubjectScreen,
  BookmarkProblemScreen,
  ExamsCategoryNew,
  LaboratoryScreen,
  PracticeProblemScreen,
  PracticeSubjectScreen,
  TestSubjectsScreen,
  TheorySubjectsScreen,
} from '.';

// The library's own mock supplies fixed insets, so the screens render without the native module.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const subjects = [{ id: 'TOAN', name: 'Toán', gradeId: 'C9' }];
const maths = { gradeId: 'C9', subjectId: 'TOAN', subjectName: 'Toán' };
const practices = { listProblem: [{ problemCode: 'a', name: 'Bài 1' }] };
const tests = { status: 1, data: [{ testId: 't', title: 'Đề 1' }] };

/**
 * Like the other replies here, it holds a single entry, whose name is the text looked for on the
 * screen.
 */
const marked = { datas: [{ knowledgeId: 'c', knowledgeName: 'Chương 1', totalQuestion: 2 }] };
const simulations = [{ title: 'Con lắc đơn', urlFile: 'a', urlThunbnail: 'b' }];

/** The home tab has asked for the subjects. */
const MarkedSubjects = (props: ComponentProps<typeof BookMarkSubjectScreen>) => {
  // The screen under test is rendered here without the home tab, so the wrapper dispatches that
  // request once on mount.
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getListSubjectStartAction({ GradeId: 'C9' }));
  }, [dispatch]);
  return <BookMarkSubjectScreen {...props} />;
};

// Each row gives the screen, its params, a part of the path it requests, the reply put there after
// the outage, and the text that proves it was shown.
test.each([
  ['subjects to practise', PracticeSubjectScreen, {}, 'practice/subject/C9', subjects, 'Toán'],
  ['practices', PracticeProblemScreen, { problemHiearchyId: 'c' }, 'Problem/c', practices, 'Bài 1'],
  ['subjects with tests', TestSubjectsScreen, {}, 'test/subject/C9', subjects, 'Toán'],
  ['subjects with theory', TheorySubjectsScreen, {}, 'video-course/subjects', subjects, 'Toán'],
  ['subjects with marked questions', MarkedSubjects, {}, 'practice/subject', subjects, 'Toán'],
  [
    'marked questions',
    BookmarkProblemScreen,
    { subjectId: 'TOAN', name: null },
    'bookmark/subject/TOAN',
    marked,
    'Chương 1',
  ],
  ['simulations', LaboratoryScreen, {}, 'laboratory/find', simulations, 'Con lắc đơn'],
  ['tests', ExamsCategoryNew, maths, 'pageIndex=0', tests, 'Đề 1'],
])(
  'an outage of %s reads as one, and is over with a tap',
  async (_what, Screen, params, path, reply, row) => {
    // Kept in a variable because the reply is added to this same object later. While it is empty,
    // every request fails.
    const server: Record<string, unknown> = {};
    playServer(server);
    await renderScreen(Screen, { token: tokenWith(), params });
    expect(await screen.findByText('Không tải được dữ liệu')).toBeTruthy();
    // Matches the wording of the empty lists in upper or lower case, so a screen that shows both
    // messages fails too.
    expect(screen.queryByText(/không có/i)).toBeNull();
    // The server recovers only now, after the failure has been seen, so the row can come from
    // nothing but the reload.
    server[path] = reply;
    await userEvent.press(screen.getByText('Tải lại dữ liệu'));
    expect(await screen.findByText(row)).toBeTruthy();
    expect(screen.queryByText('Không tải được dữ liệu')).toBeNull();
  },
);
