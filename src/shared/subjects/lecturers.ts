import type { ImageKey } from '@/shared/images';

export type Lecturer = {
  name: string;
  /** Key of the picture table, or nothing. */
  image: ImageKey | '';
  /** Whole stars, up to 5. */
  star: number;
};

/** Who teaches in which lecture videos. */
const LECTURERS: (Lecturer & { videos: string[] })[] = [
  {
    name: 'Nguyễn Minh Anh',
    image: 'teacher_1',
    star: 5,
    videos: ['vmToan09A01', 'vmToan09A02', 'vmToan09A03'],
  },
  {
    name: 'Trần Quốc Bảo',
    image: 'teacher_2',
    star: 5,
    videos: ['vmVatLi9A01', 'vmVatLi9A02', 'vmVatLi9A03'],
  },
  {
    name: 'Lê Thu Hà',
    image: 'teacher_3',
    star: 4,
    videos: ['vmHoaHoc901', 'vmHoaHoc902', 'vmHoaHoc903'],
  },
  {
    name: 'Phạm Hải Long',
    image: 'teacher_4',
    star: 4,
    videos: ['vmTiengA901', 'vmTiengA902', 'vmTiengA903'],
  },
];

const UNKNOWN: Lecturer = { name: 'Đang cập nhật', image: '', star: 0 };

export const getImageTeacher = (videoId: string | number | null | undefined): Lecturer => {
  const found = LECTURERS.find(({ videos }) => videos.includes(String(videoId)));
  if (!found) return UNKNOWN;
  const { name, image, star } = found;
  return { name, image, star };
};
