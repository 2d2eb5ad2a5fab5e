import type { PlainRoute } from '@/shared/navigation/routes';

export interface ShelfEntry {
  /** Chooses the picture. */
  type: number;
  routeName: PlainRoute;
  title: string;
  desc: string;
  statusbar: 'dark-content' | 'light-content';
}

const entry = (
  type: number,
  routeName: PlainRoute,
  title: string,
  desc: string,
  statusbar: ShelfEntry['statusbar'] = 'dark-content',
): ShelfEntry => ({ type, routeName, title, desc, statusbar });

export const selfLearningShelf: ShelfEntry[] = [
  entry(
    1,
    'PracticeSubject',
    'Tự luyện',
    'Bài luyện được sắp xếp theo từng đơn vị kiến thức, từ dễ đến khó.',
  ),
  entry(
    2,
    'LessonSubject',
    'Bài giảng',
    'Video bài giảng chi tiết, sinh động, giúp học sinh tự học và ôn tập hiệu quả.',
  ),
  entry(7, 'TheoryListSubject', 'Lý thuyết', 'Tóm tắt những kiến thức cần nhớ quan trọng nhất.'),
  entry(3, 'ExamScreen', 'Kiểm tra', 'Tập hợp đề thi, kiểm tra của các trường trên cả nước.'),
  entry(4, 'ExamOnline', 'Thi thử', 'Các kì thi thử do Velmoratổ chức.', 'light-content'),
  entry(
    5,
    'Laboratory',
    'Phòng thí nghiệm',
    'Phần mềm mô phỏng thí nghiệm giúp hiểu sâu, nhớ lâu các hiện tượng khoa học.',
  ),
  entry(
    6,
    'Bookmarks',
    'Câu hỏi đã đánh dấu ',
    'Tập hợp các câu hỏi bạn đã lưu lại để xem lại sau.',
    'light-content',
  ),
];
