/*
 * Supplies the Vietnamese language and literature questions, from first spelling to essay writing,
 * as one exported object keyed by topic. Each topic passes its text through the `ask` tag while
 * the module loads. The text follows a fixed rhythm of question, options and explanation, one line
 * apiece, with the correct option written first and three wrong ones after it. Because a line
 * break ends a part, quoted passages and verses are kept on a single line, however long. A slash
 * marks where a verse breaks, and a bar is kept for parting options.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Questions are written to stand alone, which is why the passage about the kitten is quoted in
 * full in both questions that use it, and the couplet on Thuý Kiều likewise. Keep that when
 * editing, or a question shown by itself loses its text. In the spelling topics a single letter or
 * tone mark decides the answer: `bàn` has the rhyme `an`, while `bảng`, `bánh` and `bát` end
 * differently, so normalising or stripping accents would make options identical, as with `cỏ`,
 * `có`, `cò` and `cọ`. Quoted words use curly quotes, and a backtick would end the template early.
 */
export const literature: Topics = {
  // Tiểu học
  'Học vần': ask`
    Tiếng nào có vần “an”?
    bàn | bảng | bánh | bát
    Tiếng “bàn” gồm âm b, vần an và thanh huyền.
    Tiếng nào có thanh hỏi?
    cỏ | có | cò | cọ
    Dấu hỏi đặt trên chữ o: cỏ.
    Điền chữ nào vào chỗ chấm: “…à trống gáy vang”?
    g | gh | ng | ngh
    Trước a ta viết g: gà trống.
    Điền chữ nào vào chỗ chấm: “…im chỉ”?
    k | c | q | kh
    Trước i, e, ê ta viết k: kim chỉ.
    Từ nào viết đúng?
    nghỉ ngơi | ngỉ ngơi | nghỉ nghơi | ngỉ nghơi
    Trước i, e, ê ta viết ngh; trước các chữ khác ta viết ng.
    Từ nào viết đúng chính tả?
    sắp xếp | xắp xếp | sắp sếp | xắp sếp
    “Sắp xếp” là đặt các vật vào đúng chỗ, theo thứ tự.`,
  'Tập đọc': ask`
    “Mèo con nằm sưởi nắng trên thềm. Thấy mẹ về, mèo con chạy ra đón.” Mèo con nằm ở đâu?
    Trên thềm | Dưới gốc cây | Trong bếp | Trên mái nhà
    Câu đầu cho biết: “Mèo con nằm sưởi nắng trên thềm.”
    “Mèo con nằm sưởi nắng trên thềm. Thấy mẹ về, mèo con chạy ra đón.” Thấy mẹ về, mèo con làm gì?
    Chạy ra đón mẹ | Nằm ngủ tiếp | Trốn đi | Đuổi theo chuột
    Câu thứ hai cho biết: “Thấy mẹ về, mèo con chạy ra đón.”
    Khi đọc gặp dấu chấm, em cần làm gì?
    Nghỉ hơi | Đọc nhanh hơn | Đọc lại từ đầu | Đọc liền sang câu sau
    Dấu chấm cho biết câu đã hết: em nghỉ hơi rồi đọc câu tiếp theo.
    Cuối câu “Bạn tên là gì” cần dấu nào?
    Dấu chấm hỏi | Dấu chấm | Dấu phẩy | Dấu hai chấm
    Đó là câu hỏi nên cuối câu có dấu chấm hỏi.
    “Trời đổ mưa. Nam che chung ô với Hoa, đưa bạn về tận nhà.” Nam là người bạn thế nào?
    Biết giúp đỡ bạn | Hay quên | Nhút nhát | Lười biếng
    Nam che ô và đưa bạn về nhà: bạn ấy biết quan tâm, giúp đỡ bạn.
    “Phượng nở đỏ rực. Tiếng ve râm ran. Chúng em sắp được nghỉ dài.” Đoạn văn tả mùa nào?
    Mùa hè | Mùa xuân | Mùa thu | Mùa đông
    Hoa phượng, tiếng ve và kì nghỉ dài là dấu hiệu của mùa hè.`,
  'Kể chuyện': ask`
    Trong truyện “Rùa và Thỏ”, ai thắng cuộc thi chạy?
    Rùa | Thỏ | Sóc | Cả hai về cùng lúc
    Rùa chậm nhưng kiên trì; Thỏ chủ quan, mải chơi nên thua.
    Thánh Gióng cưỡi con vật nào ra trận?
    Ngựa sắt | Voi chín ngà | Hổ trắng | Rồng vàng
    Gióng mặc áo giáp sắt, cầm roi sắt, cưỡi ngựa sắt đánh giặc Ân.
    Trong truyện “Cây khế”, chim ăn khế rồi trả ơn bằng gì?
    Vàng | Gạo | Ngọc trai | Hạt giống
    Chim nói: “Ăn một quả, trả cục vàng, may túi ba gang, mang đi mà đựng.”
    Trong truyện “Tấm Cám”, Tấm đánh rơi vật gì khi đi xem hội?
    Chiếc giày | Chiếc nón | Chiếc khăn | Chiếc vòng
    Nhờ chiếc giày ấy, nhà vua tìm được Tấm.
    Ai là người trồng dưa trong truyện “Sự tích dưa hấu”?
    Mai An Tiêm | Lang Liêu | Thạch Sanh | Sọ Dừa
    Mai An Tiêm trồng dưa trên đảo hoang. Lang Liêu là người làm bánh chưng, bánh giầy.
    Truyện “Rùa và Thỏ” khuyên em điều gì?
    Kiên trì, không chủ quan | Chạy thật nhanh | Không chơi với bạn chậm hơn mình | Ngủ đủ giấc
    Rùa thắng vì kiên trì đi tới đích, Thỏ thua vì chủ quan.`,

  // Lớp 6
  'Truyện và truyện đồng thoại': ask`
    Nhân vật chính của truyện đồng thoại thường là:
    Loài vật hoặc đồ vật được nhân hoá | Các vị vua có thật | Nhà khoa học | Chỉ có con người
    Các nhân vật ấy vừa giống loài vật, vừa suy nghĩ và nói năng như người.
    Ai là tác giả của “Dế Mèn phiêu lưu kí”?
    Tô Hoài | Nguyễn Nhật Ánh | Võ Quảng | Đoàn Giỏi
    Tác phẩm in lần đầu năm 1941.
    “Tôi đi đứng oai vệ” là lời của Dế Mèn. Truyện được kể theo ngôi nào?
    Ngôi thứ nhất | Ngôi thứ hai | Ngôi thứ ba | Không có người kể
    Người kể chuyện xưng “tôi”.
    Trong “Bài học đường đời đầu tiên”, Dế Mèn trêu ai?
    Chị Cốc | Dế Choắt | Bọ Ngựa | Chim Én
    Chị Cốc tức giận và mổ nhầm Dế Choắt.
    Dế Mèn rút ra bài học gì sau cái chết của Dế Choắt?
    Không nên hung hăng, làm việc mà không biết nghĩ | Không nên ra khỏi hang | Không nên giúp người khác | Phải trở nên mạnh hơn chị Cốc
    Choắt khuyên: “Ở đời mà có thói hung hăng bậy bạ, có óc mà không biết nghĩ, sớm muộn rồi cũng mang vạ vào mình đấy.”`,
  'Thơ lục bát': ask`
    Một cặp thơ lục bát gồm:
    Một dòng 6 tiếng và một dòng 8 tiếng | Hai dòng 7 tiếng | Hai dòng 6 tiếng | Một dòng 7 tiếng và một dòng 8 tiếng
    “Lục” là sáu, “bát” là tám.
    Tiếng cuối dòng lục vần với tiếng thứ mấy của dòng bát?
    Tiếng thứ sáu | Tiếng thứ nhất | Tiếng thứ ba | Tiếng thứ năm
    Ví dụ: “Công cha như núi Thái Sơn / Nghĩa mẹ như nước trong nguồn chảy ra.”
    Thơ lục bát thường ngắt nhịp thế nào?
    Nhịp chẵn | Chỉ nhịp 3/3 | Nhịp 1/5 | Không ngắt nhịp
    Thường gặp 2/2/2 ở dòng lục và 2/2/2/2 hoặc 4/4 ở dòng bát.
    “Công cha như núi Thái Sơn / Nghĩa mẹ như nước trong nguồn chảy ra” dùng biện pháp nào?
    So sánh | Nhân hoá | Hoán dụ | Chơi chữ
    Từ “như” so sánh công cha với núi, nghĩa mẹ với nước nguồn.
    Từ nào điền được vào chỗ chấm: “Trong đầm gì đẹp bằng … / Lá xanh, bông trắng lại chen nhị vàng”?
    sen | hoa | hồng | cúc
    “Sen” vần với “chen” ở tiếng thứ sáu của dòng bát.`,
  'Từ ghép và từ láy': ask`
    Từ nào là từ láy?
    lung linh | bàn ghế | xe đạp | quần áo
    Hai tiếng lặp lại âm đầu l.
    Từ nào là từ ghép?
    sách vở | lấp lánh | rì rào | xinh xắn
    “Sách” và “vở” đều có nghĩa, ghép lại với nhau.
    Các tiếng trong từ ghép có quan hệ với nhau về:
    Nghĩa | Âm | Thanh điệu | Số chữ cái
    Các tiếng trong từ láy có quan hệ với nhau về âm.
    Trong câu “Tiếng suối chảy róc rách bên nhà”, từ láy là:
    róc rách | tiếng suối | bên nhà | chảy
    “Róc rách” mô phỏng tiếng nước chảy.
    Từ nào dễ nhầm là từ láy nhưng thực ra là từ ghép?
    tươi tốt | long lanh | khúc khuỷu | thăm thẳm
    “Tươi” và “tốt” đều có nghĩa; giống âm đầu chỉ là ngẫu nhiên.`,

  // Lớp 9
  'Truyện thơ Nôm': ask`
    Ai là tác giả của “Truyện Kiều”?
    Nguyễn Du | Nguyễn Đình Chiểu | Hồ Xuân Hương | Nguyễn Khuyến
    Nguyễn Du viết “Truyện Kiều” (Đoạn trường tân thanh) bằng chữ Nôm.
    “Truyện Kiều” được viết theo thể thơ nào?
    Lục bát | Song thất lục bát | Thất ngôn bát cú | Thơ tám chữ
    Tác phẩm gồm 3 254 câu thơ lục bát.
    Ai là tác giả của “Truyện Lục Vân Tiên”?
    Nguyễn Đình Chiểu | Nguyễn Du | Nguyễn Trãi | Phan Bội Châu
    Nguyễn Đình Chiểu là nhà thơ lớn của Nam Bộ thế kỉ XIX.
    Lục Vân Tiên đánh tan bọn cướp Phong Lai, cứu được ai?
    Kiều Nguyệt Nga | Võ Thể Loan | Thuý Kiều | Đạm Tiên
    Sau khi được cứu, Kiều Nguyệt Nga muốn đền ơn nhưng Vân Tiên từ chối.
    “Làn thu thuỷ, nét xuân sơn, / Hoa ghen thua thắm, liễu hờn kém xanh.” Hai câu thơ tả ai?
    Thuý Kiều | Thuý Vân | Đạm Tiên | Hoạn Thư
    Vẻ đẹp của Thuý Kiều khiến hoa ghen, liễu hờn; Thuý Vân thì “mây thua”, “tuyết nhường”.
    Trong hai câu “Làn thu thuỷ, nét xuân sơn, / Hoa ghen thua thắm, liễu hờn kém xanh”, Nguyễn Du tả người bằng bút pháp nào?
    Ước lệ, tượng trưng | Tả thực từng chi tiết | Trào phúng | Đối thoại
    Vẻ đẹp con người được gợi ra qua hình ảnh thiên nhiên: nước mùa thu, núi mùa xuân, hoa, liễu.`,
  'Văn bản nghị luận': ask`
    Mục đích chính của văn bản nghị luận là gì?
    Thuyết phục người đọc về một vấn đề | Kể lại một chuỗi sự việc | Tả lại hình dáng của sự vật | Hướng dẫn cách làm một món đồ
    Người viết nêu ý kiến rồi dùng lí lẽ, bằng chứng để thuyết phục.
    Luận điểm là gì?
    Ý kiến thể hiện quan điểm của người viết | Số liệu và ví dụ lấy từ đời sống | Từ ngữ nối các đoạn văn | Tên của văn bản
    Luận điểm được làm sáng tỏ bằng lí lẽ và bằng chứng.
    “Đọc sách rất có ích. Ở lớp tôi, tám trên mười bạn cho biết mình viết văn tốt hơn nhờ đọc sách.” Câu thứ hai là:
    Bằng chứng | Luận đề | Luận điểm | Lời kêu gọi
    Câu đó đưa ra số liệu cụ thể để làm rõ ý kiến ở câu đầu.
    Câu nào trình bày vấn đề một cách khách quan?
    Trái Đất quay một vòng quanh Mặt Trời hết khoảng 365 ngày. | Tôi tin rằng mùa thu là mùa đẹp nhất. | Thật đáng tiếc khi ai đó không thích đọc thơ! | Theo cảm nhận của tôi, thành phố này quá ồn ào.
    Câu đó nêu thông tin kiểm chứng được, không kèm cảm xúc hay đánh giá của người viết.
    Để phản bác một ý kiến trái chiều, người viết nên làm gì?
    Nêu ý kiến đó rồi dùng lí lẽ, bằng chứng chỉ ra chỗ chưa hợp lí | Bỏ qua, không nhắc đến ý kiến đó | Chê người đưa ra ý kiến đó | Nhắc lại ý kiến của mình nhiều lần
    Phản bác có sức thuyết phục khi tôn trọng người khác và có căn cứ.
    Đề bài: “Bàn về việc học sinh dùng mạng xã hội.” Câu nào là luận điểm phù hợp?
    Học sinh cần dùng mạng xã hội có chừng mực. | Mạng xã hội là gì? | Hôm qua em đăng một bức ảnh. | Lớp em có 40 học sinh.
    Luận điểm là một câu khẳng định hoặc phủ định, nêu rõ quan điểm về vấn đề.`,
  'Thơ tám chữ': ask`
    Mỗi dòng của thơ tám chữ có bao nhiêu tiếng?
    8 | 6 | 7 | 10
    Trong thơ, mỗi tiếng thường được gọi là một chữ.
    Bài thơ nào được viết theo thể tám chữ?
    Nhớ rừng (Thế Lữ) | Qua Đèo Ngang (Bà Huyện Thanh Quan) | Sang thu (Hữu Thỉnh) | Cảnh khuya (Hồ Chí Minh)
    “Qua Đèo Ngang” là thơ thất ngôn bát cú, “Sang thu” là thơ năm chữ, “Cảnh khuya” là thơ thất ngôn tứ tuyệt.
    Vần được gieo ở tiếng cuối các dòng thơ gọi là:
    Vần chân | Vần lưng | Vần liền | Vần cách
    Vần lưng gieo ở giữa dòng. Vần liền và vần cách là hai cách sắp xếp vần chân.
    Thơ tám chữ ngắt nhịp thế nào?
    Linh hoạt, theo ý và cảm xúc | Luôn luôn 4/4 | Luôn luôn 2/2/2/2 | Luôn luôn 3/5
    Nhịp thường gặp là 3/3/2, 3/2/3 hoặc 4/4, thay đổi theo cảm xúc.
    “Cánh buồm giương to như mảnh hồn làng” (Tế Hanh). Cánh buồm được so sánh với gì?
    Mảnh hồn làng | Con tuấn mã | Cánh chim | Vầng trăng
    Một vật cụ thể được so sánh với điều trừu tượng, thiêng liêng: linh hồn của làng chài.
    Qua lời con hổ trong vườn bách thú, bài thơ “Nhớ rừng” thể hiện điều gì?
    Nỗi chán ghét cảnh tù túng, khát khao tự do | Niềm vui được chăm sóc | Nỗi sợ hãi rừng già | Tình yêu với thành phố
    Con hổ nhớ “thuở tung hoành hống hách những ngày xưa”: đó cũng là tâm sự của người dân mất nước.`,
  'Biện pháp tu từ': ask`
    “Trẻ em như búp trên cành” (Hồ Chí Minh) dùng biện pháp tu từ nào?
    So sánh | Nhân hoá | Hoán dụ | Nói quá
    Từ “như” nối hai vế: trẻ em và búp trên cành.
    “Đêm tháng năm chưa nằm đã sáng” dùng biện pháp tu từ nào?
    Nói quá | So sánh | Nhân hoá | Nói giảm nói tránh
    Câu tục ngữ phóng đại để nhấn mạnh đêm mùa hè rất ngắn.
    “Tre giữ làng, giữ nước, giữ mái nhà tranh, giữ đồng lúa chín” (Thép Mới). Việc lặp lại từ “giữ” là:
    Điệp ngữ | Chơi chữ | So sánh | Nói giảm nói tránh
    Từ “giữ” lặp lại bốn lần để nhấn mạnh vai trò của cây tre.
    “Bác đã đi rồi sao, Bác ơi!” (Tố Hữu). Từ “đi” là cách nói:
    Nói giảm nói tránh | Nói quá | Nhân hoá | Chơi chữ
    “Đi” thay cho “mất” để giảm cảm giác đau buồn.
    “Bàn tay ta làm nên tất cả / Có sức người sỏi đá cũng thành cơm” (Hoàng Trung Thông). “Bàn tay” là hình ảnh:
    Hoán dụ | Ẩn dụ | So sánh | Nhân hoá
    Lấy một bộ phận (bàn tay) để chỉ con người lao động.
    “Mặt trời của bắp thì nằm trên đồi / Mặt trời của mẹ, em nằm trên lưng” (Nguyễn Khoa Điềm). “Mặt trời” ở dòng thứ hai là:
    Ẩn dụ | Hoán dụ | Nhân hoá | Nói quá
    Em bé được gọi là mặt trời vì cũng đem lại ánh sáng, niềm tin cho mẹ: hai sự vật có nét giống nhau.`,
};
