const SITE = 'https://velmora.vn';

/** Links that teachers share on paper and screens, by their address: one of each kind. */
export const seedLinks = () =>
  new Map(
    Object.entries({
      'kiem-tra': [`${SITE}/tests/TOAN/step/KT-TOAN-C9-1?utm_source=qr`, 'Kiểm tra căn bậc hai'],
      'bai-kiem-tra': [`${SITE}/tests/C9/TOAN/problem/KT-TOAN-C9-1`, 'Kiểm tra căn bậc hai'],
      'cac-de': [`${SITE}/tests/C9/TOAN/problems/TOAN-C9`, 'Các đề kiểm tra Toán 9'],
      'luyen-tap': [`${SITE}/practices/C9/TOAN/TOAN-C9-1-3/problem`, 'Luyện tập căn bậc hai'],
      'thi-thu': [`${SITE}/exam-online/detail/thi-thu-vao-10`, 'Thi thử vào lớp 10'],
      'bai-giang': ['https://www.youtube.com/watch?v=velmora-1', 'Bài giảng căn bậc hai'],
      'khong-ma': [`${SITE}/tests/step/`, 'Đường dẫn thiếu mã bài'],
    }).map(([name, [target = '', title = '']]) => [
      `https://go.velmora.vn/${name}`,
      { target, title },
    ]),
  );

/**
 * Where other people's short links lead: a page of the web app unless an address is given. Its own
 * "web/" counts among the pieces, so that the code is the fifth here too.
 */
export const shortLinks: Record<string, string | undefined> = {
  'luyen-tap': 'practices/C9/TOAN-C9-1-3/problem?utm_source=zalo',
  'trang-web': 'https://example.com/',
};
