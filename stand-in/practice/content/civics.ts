/*
 * Provides the civics questions, mostly short everyday situations with one fitting answer, in the
 * same three-line form that `ask` parses. Nothing here stores where the right option will stand:
 * it follows from the question's place in its topic and from the length of the whole topic's text.
 * An explanation must therefore speak of the answer's content and not of its position or letter.
 * The wrong options keep their written order around the inserted answer.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Rewording one line can move the right option of all questions in that topic, because the length
 * of the joined text is added to each place. If the remainder by 4 goes from 0 to 1, the places 1,
 * 3, 0, 2, 2 of a five-question topic become 2, 0, 1, 3, 3; anything that saved an option by its
 * number would then point elsewhere. Each options line needs exactly four entries, since the place
 * is taken modulo 4: with fewer, the answer could land before the index in `right`. `Topics`
 * accepts any string as a key, so a mistyped topic name still compiles.
 */
export const civics: Topics = {
  // Lớp 6
  'Tự hào truyền thống gia đình': ask`
    Điều nào là truyền thống tốt đẹp của gia đình, dòng họ?
    Hiếu học | Lãng phí | Ích kỉ | Lười lao động
    Nhiều gia đình còn có truyền thống yêu nước, cần cù, giữ nghề thủ công.
    Việc làm nào giữ gìn truyền thống gia đình?
    Học nghề làm gốm của ông bà | Chê nghề của gia đình | Không hỏi han ông bà | Giấu bạn bè về quê mình
    Em trân trọng và tiếp nối những giá trị tốt đẹp.
    Truyền thống gia đình có ý nghĩa gì với mỗi người?
    Là động lực để sống tốt và vươn lên | Giúp không cần cố gắng | Giúp hơn mọi người khác | Không có ý nghĩa gì
    Truyền thống cũng góp phần làm phong phú bản sắc dân tộc.
    Gia đình em có truyền thống hiếu học. Em nên làm gì?
    Chăm chỉ học tập | Khoe khoang với bạn bè | Chờ người khác học giúp | Chỉ học khi có quà
    Em tiếp nối truyền thống bằng việc làm của chính mình.
    Câu nào nói về lòng biết ơn tổ tiên?
    Cây có gốc mới nở cành xanh ngọn | Chậm mà chắc | Gần mực thì đen | Lời nói gói vàng
    Con cháu nên người nhờ có cội nguồn, như cây nhờ có gốc.`,
  'Siêng năng, kiên trì': ask`
    Kiên trì là gì?
    Quyết tâm làm đến cùng dù gặp khó khăn | Làm việc khi có người nhắc | Bỏ việc khi thấy mệt | Làm thật nhanh cho xong
    Siêng năng là cần cù, tự giác, làm việc thường xuyên.
    Câu tục ngữ nào nói về sự kiên trì?
    Có công mài sắt, có ngày nên kim | Đói cho sạch, rách cho thơm | Ăn quả nhớ kẻ trồng cây | Thương người như thể thương thân
    Mài mãi, thanh sắt cũng thành cây kim.
    Biểu hiện nào là siêng năng?
    Tự giác làm bài và giúp việc nhà hằng ngày | Đợi mẹ nhắc mới học | Chép bài của bạn | Để bài tập đến sát giờ học
    Người siêng năng tự giác và đều đặn.
    Gặp bài toán khó, em nên làm gì?
    Đọc lại đề, thử nhiều cách rồi mới nhờ gợi ý | Bỏ qua ngay | Chép lời giải | Chờ bạn làm xong
    Tự tìm cách giải giúp em nhớ lâu và tiến bộ.
    Em muốn tập chạy 2 km. Cách nào thể hiện sự kiên trì?
    Tập đều mỗi ngày, tăng dần quãng đường | Chạy 2 km một lần rồi nghỉ hẳn | Chỉ tập khi có bạn rủ | Tập hai ngày rồi bỏ
    Mục tiêu lớn đạt được nhờ cố gắng đều đặn.`,
  'Quyền trẻ em': ask`
    Theo Luật Trẻ em của Việt Nam, trẻ em là người dưới bao nhiêu tuổi?
    16 tuổi | 14 tuổi | 18 tuổi | 20 tuổi
    Công ước của Liên hợp quốc quy định trẻ em là người dưới 18 tuổi.
    Việc đi học thể hiện quyền nào của trẻ em?
    Quyền được giáo dục, học tập | Quyền bầu cử | Quyền lái xe | Quyền kinh doanh
    Trẻ em được học tập để phát triển toàn diện.
    Hành vi nào vi phạm quyền trẻ em?
    Bắt trẻ em làm việc nặng nhọc, nguy hiểm | Cho trẻ em vui chơi | Đưa trẻ em đi tiêm chủng | Lắng nghe ý kiến của trẻ em
    Trẻ em có quyền được bảo vệ để không bị bóc lột sức lao động.
    Số điện thoại của Tổng đài quốc gia bảo vệ trẻ em là:
    111 | 113 | 114 | 115
    113 gọi công an, 114 gọi cứu hoả, 115 gọi cấp cứu.
    Đi cùng với quyền, trẻ em có bổn phận nào?
    Kính trọng ông bà, cha mẹ và chăm học | Nuôi cả gia đình | Làm mọi điều bạn bè muốn | Không cần tuân theo nội quy
    Trẻ em thực hiện bổn phận phù hợp với lứa tuổi của mình.`,

  // Lớp 9
  'Sống có lí tưởng': ask`
    Sống có lí tưởng là gì?
    Xác định mục đích cao đẹp và nỗ lực để đạt được | Làm theo mọi điều bạn bè mong muốn | Mơ ước thật nhiều, không cần hành động | Chỉ cố gắng khi được khen thưởng
    Lí tưởng sống cần đi cùng kế hoạch và hành động.
    Việc làm nào thể hiện lí tưởng sống đẹp của học sinh?
    Chăm học để sau này chữa bệnh cho người nghèo | Học chỉ để hơn điểm bạn | Bỏ học đi chơi để được vui | Chờ cha mẹ sắp đặt mọi việc
    Mục đích đó tốt cho bản thân và cho cộng đồng.
    Người sống có lí tưởng thường làm gì khi gặp khó khăn?
    Kiên trì tìm cách vượt qua | Từ bỏ mục tiêu ngay | Đổ lỗi cho người khác | Chờ may mắn
    Có mục đích rõ ràng, con người có động lực để vượt qua khó khăn.
    Sống có lí tưởng đem lại điều gì?
    Có định hướng và góp ích cho xã hội | Không bao giờ thất bại | Luôn được mọi người khen | Không cần học tập nữa
    Lí tưởng giúp con người có hướng đi, động lực, và góp phần làm xã hội tốt đẹp hơn.
    Bạn Mai muốn làm kĩ sư môi trường. Việc nào giúp Mai tiến gần mục tiêu nhất?
    Học tốt các môn khoa học và tham gia dự án tái chế ở trường | Kể ước mơ với thật nhiều người | Chờ đến khi học đại học mới bắt đầu | Đổi ước mơ theo bạn thân
    Mục tiêu lớn được thực hiện bằng những việc cụ thể hằng ngày.
    Bạn Nam nói: “Chúng mình còn nhỏ, chưa cần có lí tưởng sống.” Em nên trả lời thế nào?
    Có lí tưởng sớm giúp mình biết cần học tập, rèn luyện điều gì | Bạn nói đúng, người lớn mới cần lí tưởng | Lí tưởng chỉ dành cho người nổi tiếng | Ai có lí tưởng cũng sẽ mệt mỏi
    Học sinh có lí tưởng sẽ chủ động học tập và rèn luyện.`,
  'Khoan dung': ask`
    Khoan dung là gì?
    Rộng lòng tha thứ khi người khác hối hận, sửa lỗi | Bỏ qua mọi việc làm sai, kể cả phạm pháp | Luôn nghe theo ý người khác | Không quan tâm đến lỗi của ai
    Khoan dung cũng là tôn trọng sự khác biệt của người khác.
    Bạn làm rách vở của em và đã xin lỗi. Cách cư xử nào thể hiện lòng khoan dung?
    Nhận lời xin lỗi và nhắc bạn cẩn thận hơn | Làm rách lại vở của bạn | Không chơi với bạn nữa | Kể với cả lớp để chê bạn
    Bạn đã nhận lỗi; em góp ý nhẹ nhàng để bạn tiến bộ.
    Câu tục ngữ nào nói về lòng khoan dung?
    Đánh kẻ chạy đi, không ai đánh người chạy lại | Có công mài sắt, có ngày nên kim | Đi một ngày đàng, học một sàng khôn | Tấc đất, tấc vàng
    Câu tục ngữ khuyên ta tha thứ cho người biết hối cải.
    Lòng khoan dung có ý nghĩa gì?
    Quan hệ giữa mọi người thân thiện, tốt đẹp hơn | Người làm sai không cần sửa lỗi | Không ai dám góp ý với ta | Ta luôn được lợi hơn người khác
    Người khoan dung được yêu mến, người mắc lỗi có cơ hội sửa chữa.
    Bạn mới chuyển đến có giọng nói khác các bạn trong lớp. Em nên làm gì?
    Tôn trọng, làm quen và giúp bạn hoà nhập | Nhại giọng của bạn cho vui | Yêu cầu bạn đổi giọng nói | Tránh nói chuyện với bạn
    Tôn trọng sự khác biệt là một biểu hiện của khoan dung.
    Một người thường xuyên bắt nạt bạn nhỏ và không chịu sửa đổi. Cách nào phù hợp?
    Báo thầy cô hoặc người lớn để ngăn lại | Im lặng vì cần khoan dung | Rủ bạn đánh lại | Quay phim đăng lên mạng
    Khoan dung không có nghĩa là làm ngơ trước việc làm sai trái.`,
  'Quản lí thời gian': ask`
    Quản lí thời gian hiệu quả là gì?
    Sắp xếp và dùng thời gian hợp lí để đạt mục tiêu | Làm mọi việc thật nhanh | Học suốt ngày, không nghỉ | Để mọi việc đến phút cuối
    Thời gian biểu hợp lí có cả học tập, việc nhà và nghỉ ngơi.
    Khi lập kế hoạch trong ngày, em nên làm gì trước?
    Liệt kê và xếp thứ tự ưu tiên các việc cần làm | Làm việc mình thích nhất | Chờ người khác nhắc | Chơi trò chơi cho vui rồi tính tiếp
    Biết việc nào quan trọng, em dành thời gian cho việc đó trước.
    Ngày mai em có bài kiểm tra, cuối tuần em mới phải nộp bài vẽ. Tối nay em nên làm gì trước?
    Ôn bài kiểm tra | Vẽ cho xong bức tranh | Làm cả hai việc cùng lúc | Xem phim để thư giãn cả tối
    Bài kiểm tra vừa quan trọng vừa gấp hơn.
    Thói quen nào làm lãng phí thời gian khi học?
    Liên tục xem điện thoại | Tắt thông báo | Chia việc lớn thành việc nhỏ | Đặt giờ bắt đầu và kết thúc
    Mỗi lần bị ngắt quãng, em mất thêm thời gian để tập trung trở lại.
    Quản lí thời gian tốt đem lại lợi ích gì?
    Giảm áp lực, làm việc hiệu quả hơn | Không cần cố gắng nữa | Một ngày có thêm giờ | Không bao giờ có việc đột xuất
    Em chủ động hoàn thành việc đúng hạn và vẫn có thời gian nghỉ ngơi.
    Kế hoạch tuần của Lan bị lỡ vì em bị ốm hai ngày. Lan nên làm gì?
    Điều chỉnh kế hoạch, ưu tiên việc quan trọng | Bỏ luôn kế hoạch | Thức trắng đêm để làm bù | Nhờ bạn làm bài hộ
    Kế hoạch tốt có thể điều chỉnh khi hoàn cảnh thay đổi.`,
};
