import type { ImageSourcePropType } from 'react-native';

export interface TeacherProfile {
  avatar: ImageSourcePropType;
  name: string;
  /** Lines that begin with "- ". */
  description: string;
}

const profile = (
  avatar: ImageSourcePropType,
  name: string,
  ...lines: string[]
): TeacherProfile => ({ avatar, name, description: lines.map(line => `- ${line}`).join('\n') });

/** None of them is a real person. */
export const TeacherProfiles: TeacherProfile[] = [
  profile(
    require('@/asserts/images/teachers/online_1.png'),
    'Cô Nguyễn Mai',
    'Giáo viên Toán THCS, 12 năm đứng lớp',
    'Biến bài hình khó thành từng bước nhỏ dễ vẽ, dễ nhớ',
    'Có 60 học sinh đỗ các trường chuyên',
    'Luôn dành 10 phút cuối buổi để giải đáp riêng',
  ),
  profile(
    require('@/asserts/images/teachers/online_2.png'),
    'Thầy Trần Huy',
    'Giáo viên Vật lí, thạc sĩ sư phạm',
    'Mỗi bài học bắt đầu bằng một thí nghiệm làm được ở nhà',
    'Đồng hành cùng đội tuyển học sinh giỏi của tỉnh',
  ),
  profile(
    require('@/asserts/images/teachers/online_3.png'),
    'Cô Lê Vy',
    'Giáo viên Tiếng Anh, IELTS 8.0',
    'Lớp học nói tiếng Anh ngay từ phút đầu tiên',
    'Chữa phát âm cho từng học sinh trong mỗi buổi',
    'Soạn trò chơi từ vựng cho học sinh tiểu học',
  ),
  profile(
    require('@/asserts/images/teachers/online_4.png'),
    'Thầy Phạm Quân',
    'Giáo viên Toán THPT, 15 năm luyện thi đại học',
    'Hệ thống hoá kiến thức bằng sơ đồ tư duy',
    'Chia sẻ mẹo trình bày để không mất điểm đáng tiếc',
    'Giao bài theo sức của từng bạn, chữa bài ngay trong ngày',
    'Học sinh hay gọi thầy là "thầy giáo của những câu hỏi vì sao"',
    'Thích chạy bộ và kể chuyện các nhà toán học',
  ),
  profile(
    require('@/asserts/images/teachers/online_5.png'),
    'Cô Hoàng Trang',
    'Giáo viên Ngữ văn, yêu thơ và truyện ngắn',
    'Hướng dẫn viết từ dàn ý đến bài hoàn chỉnh',
    'Nhận xét từng đoạn văn của học sinh',
  ),
  profile(
    require('@/asserts/images/teachers/online_6.png'),
    'Thầy Vũ Nam',
    'Giáo viên Hoá học, 9 năm kinh nghiệm',
    'Giúp học sinh nhớ phương trình qua câu chuyện đời thường',
    'Luyện đề theo nhóm nhỏ mỗi tối thứ Năm',
  ),
  profile(
    require('@/asserts/images/teachers/online_7.png'),
    'Cô Đặng Lan',
    'Giáo viên Tiểu học, chuyên Toán và Tiếng Việt',
    'Kiên nhẫn, vui tính, hiểu học sinh nhỏ tuổi',
    'Gửi nhận xét cho phụ huynh sau mỗi tuần',
  ),
  profile(
    require('@/asserts/images/teachers/online_8.png'),
    'Thầy Bùi Tuấn',
    'Giáo viên Tin học và tư duy thuật toán',
    'Hướng dẫn học sinh lập trình trò chơi đầu tiên',
    'Đồng hành cùng các bạn thi Bebras',
  ),
  profile(
    require('@/asserts/images/teachers/online_9.png'),
    'Cô Đỗ Giang',
    'Giáo viên Sinh học và Khoa học tự nhiên',
    'Bài giảng nhiều hình vẽ, nhiều mô hình',
    'Cùng học sinh trồng cây và ghi nhật kí quan sát',
  ),
];
