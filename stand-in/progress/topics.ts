/** Topics of a subject by its code; those of the nearest lower grade that has any serve a grade. */
const topics: Record<string, Record<number, string[]>> = {
  TOAN: {
    1: ['Các số đến 100', 'Cộng trừ trong phạm vi 20', 'Hình vuông, hình tròn', 'Xem đồng hồ'],
    3: ['Bảng nhân và bảng chia', 'Các số đến 100 000', 'Chu vi và diện tích', 'Tháng và năm'],
    4: ['Phân số', 'Hình bình hành và hình thoi', 'Tìm số trung bình cộng', 'Góc và đơn vị đo góc'],
    6: [
      'Số tự nhiên và các phép tính',
      'Số nguyên',
      'Phân số và số thập phân',
      'Hình có trục đối xứng',
    ],
    8: ['Hằng đẳng thức đáng nhớ', 'Phân thức đại số', 'Tứ giác', 'Định lí Thalès'],
    9: [
      'Phương trình bậc hai một ẩn',
      'Hệ hai phương trình bậc nhất',
      'Căn bậc hai và căn bậc ba',
      'Hệ thức lượng trong tam giác vuông',
      'Đường tròn',
      'Tần số và xác suất',
    ],
    10: ['Mệnh đề và tập hợp', 'Bất phương trình bậc hai', 'Vectơ', 'Phương pháp tọa độ'],
    12: [
      'Khảo sát hàm số',
      'Nguyên hàm và tích phân',
      'Tọa độ trong không gian',
      'Xác suất có điều kiện',
    ],
  },
  VATLY: {
    6: ['Đo độ dài và thời gian', 'Lực trong đời sống', 'Năng lượng quanh ta'],
    9: ['Định luật Ohm', 'Đoạn mạch nối tiếp', 'Khúc xạ ánh sáng', 'Thấu kính hội tụ'],
    10: ['Chuyển động thẳng', 'Ba định luật Newton', 'Động lượng', 'Công và công suất'],
  },
  HOAHOC: {
    8: ['Phản ứng hóa học', 'Mol và tỉ khối', 'Acid – Base – pH'],
    9: ['Tính chất chung của kim loại', 'Dãy hoạt động hóa học', 'Hydrocarbon', 'Ethylic alcohol'],
    10: ['Cấu tạo nguyên tử', 'Bảng tuần hoàn', 'Liên kết hóa học', 'Tốc độ phản ứng'],
  },
  NGUVAN: {
    1: ['Học vần', 'Tập đọc', 'Kể chuyện'],
    6: ['Truyện và truyện đồng thoại', 'Thơ lục bát', 'Từ ghép và từ láy'],
    9: ['Truyện thơ Nôm', 'Văn bản nghị luận', 'Thơ tám chữ', 'Biện pháp tu từ'],
  },
  TIENGANH: {
    1: ['My family', 'Colours', 'In the classroom'],
    6: ['My new school', 'Present continuous', 'Natural wonders'],
    9: ['Local community', 'Relative clauses', 'Reported speech', 'Planet Earth'],
  },
  SINH: {
    6: ['Tế bào', 'Từ tế bào đến cơ thể', 'Đa dạng thế giới sống'],
    9: ['Gene và nhiễm sắc thể', 'Di truyền học Mendel', 'Tiến hoá'],
    10: ['Thành phần hoá học của tế bào', 'Trao đổi chất', 'Vi sinh vật'],
  },
  LICHSU: {
    4: ['Thăng Long – Hà Nội', 'Phố cổ Hội An', 'Đền Hùng'],
    6: ['Thời gian trong lịch sử', 'Xã hội nguyên thuỷ', 'Nước Văn Lang, Âu Lạc'],
    9: ['Việt Nam từ 1918 đến 1945', 'Chiến tranh lạnh', 'Công cuộc Đổi mới'],
  },
  DIALY: {
    4: ['Bản đồ và lược đồ', 'Đồng bằng Bắc Bộ', 'Vùng Nam Bộ'],
    6: ['Kinh độ, vĩ độ', 'Trái Đất quay quanh Mặt Trời', 'Lớp vỏ khí'],
    9: ['Dân cư và lao động', 'Nông nghiệp và công nghiệp', 'Biển đảo Việt Nam'],
  },
  GDCD: {
    6: ['Tự hào truyền thống gia đình', 'Siêng năng, kiên trì', 'Quyền trẻ em'],
    9: ['Sống có lí tưởng', 'Khoan dung', 'Quản lí thời gian'],
  },
  TINHOC: {
    3: ['Máy tính quanh em', 'Tập gõ bàn phím', 'Sắp xếp thư mục'],
    6: ['Thông tin và dữ liệu', 'Mạng máy tính', 'Thuật toán'],
    9: ['Đánh giá thông tin', 'Bảng tính nâng cao', 'Giải bài toán bằng máy tính'],
  },
};

/** Subjects that pupils of a grade learn, in the order of the app's lists. */
export const subjectCodesOf = (gradeId: string) =>
  Object.keys(topics).filter(code => topicsOf(code, gradeId).length > 0);

export function topicsOf(subjectId: string, gradeId: string): string[] {
  const grade = Number(gradeId.replace('C', ''));
  const grades = Object.entries(topics[subjectId] ?? {});
  return grades.filter(([from]) => Number(from) <= grade).at(-1)?.[1] ?? [];
}
