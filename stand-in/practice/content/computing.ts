/*
 * Holds the computing questions for school practice as one object that maps a topic name to its
 * questions. Each topic is a block of text passed through the ask tag while the module loads, so
 * importing the object is enough and nothing has to be called first. Inside a block the lines run
 * in threes: the question, four options divided by bars, then the explanation. In all of these
 * questions the correct answer is the first option. A grade appears only in the comments between
 * groups of topics, so the topic name is the sole key to a set of questions.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Keys must match chapter names exactly, accents included, because the content tests look topics
 * up by them. Each topic has five or six questions, and a practice needs five different ones, so a
 * topic of five has none to spare. Wrong options often come from a likely slip: with a = 3 and b =
 * 5 the steps give 8, then 16, while 13 is 3 + 5 × 2 and 11 is 3 × 2 + 5. In the COUNTIF question
 * 3 counts the cells 8, 6 and 9, whereas 23 is their sum. Changing a number means recomputing the
 * options and the explanation.
 */
export const computing: Topics = {
  // Lớp 3
  'Máy tính quanh em': ask`
    Bộ phận nào của máy tính hiện chữ và hình ảnh?
    Màn hình | Bàn phím | Chuột | Loa
    Em nhìn màn hình để xem chữ và hình ảnh.
    Em dùng bộ phận nào để gõ chữ vào máy tính?
    Bàn phím | Loa | Màn hình | Máy in
    Bàn phím có các phím chữ và phím số.
    Loa của máy tính dùng để làm gì?
    Phát ra âm thanh | Gõ chữ | In tranh | Di chuyển con trỏ
    Em nghe nhạc và lời giảng qua loa.
    Loại máy tính nào nhỏ gọn, gập lại được để mang đi?
    Máy tính xách tay | Máy tính để bàn | Máy in | Máy chiếu
    Màn hình và bàn phím của máy tính xách tay gắn liền với nhau.
    Khi ngồi học với máy tính, em nên ngồi thế nào?
    Lưng thẳng, mắt cách màn hình 50 cm đến 80 cm | Mắt sát màn hình | Nằm trên giường | Lưng cong, cổ cúi thấp
    Ngồi đúng tư thế giúp em không mỏi mắt và đau lưng.
    Em thấy dây điện của máy tính bị hở. Em nên làm gì?
    Báo ngay cho người lớn | Dùng tay sờ thử | Lấy khăn ướt lau | Tự dán lại
    Dây điện hở có thể gây điện giật. Em không được chạm vào.`,
  'Tập gõ bàn phím': ask`
    Hai phím nào có gờ nổi để em đặt ngón trỏ?
    F và J | A và L | G và H | Q và P
    Ngón trỏ trái đặt lên phím F, ngón trỏ phải đặt lên phím J.
    Hàng phím nào là hàng phím cơ sở?
    Hàng có A, S, D, F | Hàng có Q, W, E, R | Hàng có Z, X, C, V | Hàng có 1, 2, 3, 4
    Các ngón tay luôn trở về hàng phím cơ sở sau khi gõ.
    Em gõ phím cách bằng ngón nào?
    Ngón cái | Ngón trỏ | Ngón giữa | Ngón út
    Phím cách dài, nằm ngay dưới hai ngón cái.
    Phím nào xoá chữ ở bên trái con trỏ soạn thảo?
    Backspace | Enter | Shift | Phím cách
    Gõ nhầm, em nhấn phím Backspace rồi gõ lại.
    Muốn gõ một chữ hoa, em nhấn giữ phím nào rồi gõ chữ?
    Shift | Enter | Backspace | Phím cách
    Nhấn giữ Shift và gõ a, em được A.
    Muốn xuống dòng mới, em nhấn phím nào?
    Enter | Shift | Backspace | Caps Lock
    Phím Enter đưa con trỏ soạn thảo xuống dòng mới.`,
  'Sắp xếp thư mục': ask`
    Thư mục trên máy tính dùng để làm gì?
    Chứa các tệp và thư mục khác | Phát nhạc | Gõ chữ | Tắt máy tính
    Thư mục giống như ngăn tủ, giúp em cất tệp gọn gàng.
    Thư mục nằm trong một thư mục khác gọi là:
    Thư mục con | Tệp | Ổ đĩa | Màn hình nền
    Một thư mục có thể chứa nhiều thư mục con.
    Em nên đặt tên nào cho thư mục chứa tranh vẽ của mình?
    Tranh ve | abc123 | Thu muc moi | Bai hat
    Tên thư mục nên cho biết bên trong có gì.
    Vì sao em cần sắp xếp tệp vào các thư mục?
    Để tìm tệp nhanh và dễ | Để máy tính đẹp hơn | Để tệp lớn hơn | Để không cần đặt tên tệp
    Đồ vật để đúng chỗ thì dễ tìm. Tệp cũng vậy.
    Em có các tệp ảnh, bài hát và bài tập. Cách sắp xếp nào hợp lí?
    Mỗi loại một thư mục riêng | Để tất cả ngoài màn hình nền | Để lẫn trong một thư mục | Xoá bớt cho gọn
    Chia theo loại thì em biết ngay cần tìm ở đâu.
    Thư mục “Lop 3” có thư mục con “Toan” và “Ve”. Tệp bài vẽ con mèo nên để ở đâu?
    Trong thư mục “Ve” | Trong thư mục “Toan” | Trong thùng rác | Ngoài thư mục “Lop 3”
    Bài vẽ để trong thư mục “Ve” của “Lop 3” thì dễ tìm.`,

  // Lớp 6
  'Thông tin và dữ liệu': ask`
    Biển báo giao thông bên đường đem lại cho em:
    Thông tin | Điện năng | Âm thanh | Phần mềm
    Hình vẽ và chữ trên biển là dữ liệu, điều em hiểu được là thông tin.
    Máy tính biểu diễn dữ liệu bằng hai kí hiệu nào?
    0 và 1 | A và B | 1 và 2 | + và –
    Mỗi kí hiệu 0 hoặc 1 gọi là một bit.
    1 byte bằng bao nhiêu bit?
    8 bit | 2 bit | 10 bit | 1 024 bit
    Byte là đơn vị cơ bản để đo dung lượng dữ liệu.
    Hoạt động nào là thu nhận thông tin?
    Nghe dự báo thời tiết | Nhớ số điện thoại | Kể lại câu chuyện | Tính điểm trung bình
    Ba hoạt động kia là lưu trữ, truyền và xử lí thông tin.
    Thẻ nhớ còn trống 1 GB. Mỗi tấm ảnh 4 MB. Thẻ chứa thêm được khoảng:
    250 ảnh | 25 ảnh | 2 500 ảnh | 4 ảnh
    1 GB khoảng 1 000 MB (chính xác là 1 024 MB): 1 000 : 4 = 250.`,
  'Mạng máy tính': ask`
    Mạng máy tính là gì?
    Các máy tính kết nối với nhau để trao đổi dữ liệu | Một máy tính rất lớn | Phần mềm vẽ tranh | Nhiều máy tính đặt cạnh nhau
    Trong mạng, các máy còn dùng chung thiết bị, ví dụ máy in.
    Mạng nào kết nối các mạng máy tính trên khắp thế giới?
    Internet | Mạng trong phòng học | Mạng trong nhà | Bluetooth
    Internet không thuộc sở hữu riêng của một ai.
    Thiết bị nào giúp điện thoại trong nhà vào mạng không dây?
    Bộ định tuyến Wi-Fi | Máy in | Loa | Bàn phím
    Bộ định tuyến phát sóng Wi-Fi và kết nối với Internet.
    Để tìm thông tin trên Internet, em dùng:
    Máy tìm kiếm với từ khoá phù hợp | Phần mềm vẽ | Máy tính cầm tay | Trình nghe nhạc
    Từ khoá càng rõ, kết quả càng đúng điều em cần.
    Mật khẩu nào an toàn nhất?
    Hoa7!sen_Tay | 123456 | matkhau | 01012012
    Mật khẩu tốt thì dài, có chữ hoa, chữ thường, số và kí hiệu, và khó đoán.`,
  'Thuật toán': ask`
    Thuật toán là gì?
    Dãy các bước rõ ràng để giải quyết một nhiệm vụ | Một bài toán khó | Một loại máy tính | Kết quả của phép tính
    Công thức nấu ăn viết theo từng bước cũng giống một thuật toán.
    Có mấy cấu trúc điều khiển cơ bản trong thuật toán?
    3 | 1 | 2 | 5
    Đó là tuần tự, rẽ nhánh và lặp.
    “Nếu trời mưa thì mang ô” là cấu trúc nào?
    Rẽ nhánh | Lặp | Tuần tự | Không phải cấu trúc điều khiển
    Việc mang ô phụ thuộc vào một điều kiện.
    “Vẫn còn bát bẩn thì rửa tiếp một cái” là cấu trúc nào?
    Lặp | Tuần tự | Rẽ nhánh | Kết thúc
    Việc rửa bát được thực hiện nhiều lần, đến khi hết bát bẩn.
    Đầu vào a = 3, b = 5. Các bước: gán c = a + b; gán c = c × 2; in c. Kết quả là:
    16 | 8 | 13 | 11
    c = 3 + 5 = 8, sau đó c = 8 × 2 = 16.`,

  // Lớp 9
  'Đánh giá thông tin': ask`
    Thông tin từ nguồn nào đáng tin cậy nhất về lịch nghỉ học?
    Trang web chính thức của nhà trường | Bài đăng không rõ tác giả | Lời đồn trong nhóm trò chuyện | Bình luận dưới một video
    Nguồn chính thức chịu trách nhiệm về điều mình công bố.
    Yếu tố nào cho biết thông tin có còn mới hay không?
    Ngày đăng hoặc ngày cập nhật | Màu sắc của trang web | Số lượng hình ảnh | Cỡ chữ
    Thông tin cũ có thể không còn đúng vào thời điểm em cần dùng.
    Đọc một tin gây sốc trên mạng xã hội, em nên làm gì trước tiên?
    Kiểm tra lại ở các nguồn đáng tin cậy | Chia sẻ ngay cho bạn bè | Tin vì có nhiều lượt thích | Thêm ý kiến rồi đăng lại
    Lượt thích không cho biết tin đúng hay sai.
    Để chọn điện thoại cho ông bà, thông tin nào hữu ích nhất?
    Cỡ chữ, âm lượng và thời gian dùng pin | Tên diễn viên quảng cáo | Bài hát trong quảng cáo | Số người theo dõi của hãng
    Thông tin hữu ích là thông tin phù hợp với mục đích sử dụng.
    Bài viết của một hãng sữa nói rằng sữa của hãng tốt nhất. Vì sao em cần thận trọng?
    Người viết có lợi ích khi em tin | Bài viết có hình ảnh | Bài viết quá ngắn | Bài viết bằng tiếng Việt
    Hãy tìm thêm nguồn độc lập, không liên quan đến việc bán hàng.
    Hai trang web đưa số liệu khác nhau về dân số Việt Nam. Em nên dùng số liệu nào?
    Số liệu có ghi nguồn từ cơ quan thống kê | Số liệu lớn hơn | Số liệu của trang đẹp hơn | Trung bình cộng của hai số
    Số liệu ghi rõ nguồn chính thức thì kiểm chứng được.`,
  'Bảng tính nâng cao': ask`
    Hàm nào đếm số ô thoả mãn một điều kiện?
    COUNTIF | SUMIF | IF | SUM
    COUNTIF(vùng, điều kiện) đếm các ô thoả mãn điều kiện.
    Hàm nào tính tổng các ô thoả mãn một điều kiện?
    SUMIF | COUNTIF | COUNT | MAX
    SUMIF(vùng, điều kiện, vùng tính tổng) chỉ cộng các ô thoả mãn.
    Ô A1 chứa số 7. Công thức =IF(A1>=5, "Đạt", "Chưa đạt") cho kết quả nào?
    Đạt | Chưa đạt | 7 | 5
    7 ≥ 5 là đúng nên hàm IF cho giá trị thứ nhất.
    Các ô A1 đến A5 chứa 4, 8, 6, 9, 5. Công thức =COUNTIF(A1:A5, ">5") cho kết quả nào?
    3 | 2 | 4 | 23
    Có ba số lớn hơn 5: 8, 6 và 9.
    Em muốn ô “Điểm” chỉ nhận số từ 0 đến 10. Em dùng công cụ nào?
    Xác thực dữ liệu (Data Validation) | Sắp xếp (Sort) | Biểu đồ (Chart) | Gộp ô (Merge)
    Công cụ này kiểm tra dữ liệu ngay khi nhập.
    Cột A ghi khoản chi, cột B ghi số tiền. Công thức nào tính tổng tiền “Ăn uống”?
    =SUMIF(A2:A20, "Ăn uống", B2:B20) | =COUNTIF(A2:A20, "Ăn uống") | =SUM(B2:B20) | =SUMIF(B2:B20, "Ăn uống", A2:A20)
    Xét điều kiện ở cột A, cộng các ô tương ứng ở cột B.`,
  'Giải bài toán bằng máy tính': ask`
    Bước nào cần làm đầu tiên khi giải một bài toán bằng máy tính?
    Xác định bài toán: đầu vào và đầu ra | Viết chương trình | Chạy thử chương trình | Sửa lỗi
    Biết rõ đã cho gì và cần tìm gì thì mới xây dựng được thuật toán.
    Thuật toán là gì?
    Dãy hữu hạn các bước rõ ràng để giải quyết một bài toán | Một loại máy tính | Một ngôn ngữ lập trình | Kết quả của chương trình
    Thuật toán có thể được mô tả bằng lời, bằng sơ đồ khối hoặc được viết thành chương trình.
    Bài toán “Tính diện tích hình chữ nhật” có đầu vào là:
    Chiều dài và chiều rộng | Diện tích | Chu vi và diện tích | Công thức tính
    Đầu ra của bài toán là diện tích.
    Trong sơ đồ khối, hình thoi biểu diễn:
    Bước kiểm tra điều kiện | Bắt đầu hoặc kết thúc | Nhập dữ liệu | Bước tính toán
    Từ hình thoi có hai nhánh đi ra: Đúng và Sai.
    Ban đầu S = 0. Lặp với i lần lượt là 1, 2, 3, 4: cộng thêm i vào S. Cuối cùng S bằng:
    10 | 4 | 6 | 24
    S = 1 + 2 + 3 + 4 = 10.
    Chương trình xếp loại “Đạt” khi điểm từ 5 trở lên. Nên chạy thử với điểm nào để dễ thấy lỗi ở điều kiện nhất?
    5 | 9 | 1 | 10
    Lỗi viết nhầm “>” thay cho “≥” chỉ lộ ra ở đúng giá trị ranh giới.`,
};
