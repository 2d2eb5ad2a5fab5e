/*
 * Holds the content of the intro, one entry for each slide, in the order in which the slides
 * follow each other. The pagination builds its dots and its scroll positions from the same array,
 * so adding, removing or moving an entry changes both without further edits.
 */
import type { ImageSourcePropType } from 'react-native';

/**
 * Loaded once here, since all five slides share it.
 */
const backdrop: ImageSourcePropType = require('@/asserts/images/intro/backdrop.png');

export type Slide = {
  type: string;
  /**
   * The picture common to all the slides; the one that differs from slide to slide is in `imgBg`.
   */
  imageUri: ImageSourcePropType;
  imgBg: ImageSourcePropType;
  heading: string;
  description: string;
  /**
   * Serves as the React key of the slide's dot, so two slides must not have the same one.
   */
  key: string;
  dotBg: string;
};

/**
 * An entry's index decides its place: the third slide has index 2 and stands at a scroll of twice
 * the page width.
 */
export const INTRO_DATA: Slide[] = [
  {
    type: 'Nền tảng',
    imageUri: backdrop,
    imgBg: require('@/asserts/images/intro/slide_1.png'),
    heading: 'Nền tảng học tập',
    description:
      'Ứng dụng học tập từ lớp 6 - lớp 12, bao gồm tất cả các nội dung chương trình của Bộ và các kỳ thi.',
    key: 'first',
    dotBg: '#9dcdfa',
  },
  {
    type: 'Lớp học',
    imageUri: backdrop,
    imgBg: require('@/asserts/images/intro/slide_2.png'),
    heading: 'Lớp học trực tuyến',
    description:
      'Học các bài học mới thông qua video, tham dự Lớp học online để tương tác với gia sư. Xem bài giảng và đọc các Khái niệm để sửa đổi và củng cố kiến \u200b\u200bthức cơ bản.',
    key: 'second',
    dotBg: '#db9efa',
  },
  {
    type: 'Giải đáp',
    imageUri: backdrop,
    imgBg: require('@/asserts/images/intro/slide_3.png'),
    heading: 'Giải đáp trực tuyến 24/7',
    description:
      'Bạn đang có một thắc mắc vào giữa đêm? Bạn có thể giải quyết nó ngay lập tức 24/7',
    key: 'third',
    dotBg: '#999',
  },
  {
    type: 'Kiểm tra',
    imageUri: backdrop,
    imgBg: require('@/asserts/images/intro/slide_4.png'),
    heading: 'Bài kiểm tra, đề thi mẫu',
    description:
      'Giải thử tất cả các bài kiểm tra, các mẫuđề thi hoặc tự mình tạo một bài kiểm tra và thi đua cùng bạn bè.',
    key: 'fourth',
    dotBg: '#a1e3a1',
  },
  {
    type: 'Học tập',
    imageUri: backdrop,
    imgBg: require('@/asserts/images/intro/slide_5.png'),
    heading: 'Học tập thích ứng',
    description:
      'Hệ thống sử dụng thuật toán thông minh để xây dựng bài luyện phù hợp cho từng học sinh dựa trên lịch sử ôn luyện.',
    key: 'five',
    dotBg: '#a1e3a1',
  },
];
