import { routes } from '../core/routes.ts';

type Districts = Record<string, string[]>;

/** Two schools a district are enough to tell them apart. */
const PLACES: Record<string, Districts> = {
  'Hà Nội': {
    'Ba Đình': ['THCS Giảng Võ', 'THCS Thành Công'],
    'Cầu Giấy': ['THCS Cầu Giấy', 'THCS Nghĩa Tân'],
    'Đống Đa': ['THCS Đống Đa', 'THCS Thái Thịnh'],
    'Long Biên': ['THCS Ngọc Lâm', 'THCS Gia Thụy'],
  },
  'Hồ Chí Minh': {
    'Quận 1': ['THCS Nguyễn Du', 'THCS Trần Văn Ơn'],
    'Quận 3': ['THCS Colette', 'THCS Lê Quý Đôn'],
    'Bình Thạnh': ['THCS Lam Sơn', 'THCS Hà Huy Tập'],
  },
  'Đà Nẵng': {
    'Hải Châu': ['THCS Trưng Vương', 'THCS Kim Đồng'],
    'Sơn Trà': ['THCS Phạm Ngọc Thạch', 'THCS Lê Độ'],
  },
  Huế: { 'Phú Xuân': ['THCS Trần Cao Vân', 'THCS Phan Sào Nam'] },
  'Cần Thơ': { 'Ninh Kiều': ['THCS Đoàn Thị Điểm', 'THCS Lương Thế Vinh'] },
};

// Province 1 has the districts 11, 12 …, district 11 the schools 111 and 112.
const below = (id: string | number, names: string[]) =>
  names.map((name, place) => ({ id: Number(`${id}${place + 1}`), name }));

const provinces = below('', Object.keys(PLACES));
const districtsOf = (province: number) =>
  below(province, Object.keys(PLACES[provinces[province - 1]?.name ?? ''] ?? {}));
const schoolsOf = (district: number) => {
  const province = Math.floor(district / 10);
  const name = districtsOf(province).find(({ id }) => id === district)?.name ?? '';
  return below(district, PLACES[provinces[province - 1]?.name ?? '']?.[name] ?? []);
};

export const placeRoutes = routes('main', {
  'GET api/common/province': {
    handle: () => provinces.map(({ id, name }) => ({ cityId: id, cityName: name })),
  },
  'GET api/common/districtes/:province': {
    handle: ({ params }) =>
      districtsOf(Number(params.province)).map(({ id, name }) => ({
        districtId: id,
        districtName: name,
      })),
  },
  'GET api/common/school/:district/:level': {
    handle: ({ params }) =>
      schoolsOf(Number(params.district)).map(({ id, name }) => ({
        schoolId: id,
        schoolName: name,
      })),
  },
});
