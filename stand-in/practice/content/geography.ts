/*
 * Collects the geography questions, which move from reading maps and the regions of Việt Nam to
 * the Earth as a whole, then to population, economy and the sea. The exported object is plain data
 * once the module has loaded: a topic name leads to the questions that ask made from the text
 * block beside it. Three lines belong together, with the question above its options and the
 * explanation below them, so a line added or lost in the middle shifts all that follow in that
 * block. The first option is the correct one in each question here.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Several answers are calculated, and their wrong options follow typical slips. At 1 000 m the air
 * has cooled by 10 steps of 0,6 °C, so 26 falls to 20; 32 comes from adding the 6 degrees and 25,4
 * from taking off one step only. A density of 100 000 000 : 331 000 gives about 302, and 3 020 is
 * ten times too large. Directions use Vietnamese initials, so N in 20°N means south, which makes
 * that option wrong. Numbers take a decimal comma and a space between thousands. The provinces of
 * Hoàng Sa and Trường Sa appear in two explanations that must agree.
 */
export const geography: Topics = {
  // Lớp 4
  'Bản đồ và lược đồ': ask`
    Trên bản đồ thông thường, phía trên là hướng nào?
    Bắc | Nam | Đông | Tây
    Phía dưới là hướng nam, bên phải là đông, bên trái là tây.
    Phần nào giúp em hiểu các kí hiệu trên bản đồ?
    Bảng chú giải | Tên bản đồ | Khung bản đồ | Mũi tên chỉ hướng
    Bảng chú giải cho biết mỗi kí hiệu, màu sắc có ý nghĩa gì.
    Trên bản đồ tự nhiên, màu xanh lam thường chỉ:
    Biển, sông, hồ | Núi cao | Đồng bằng | Thành phố
    Đồng bằng thường có màu xanh lá cây, núi cao có màu nâu.
    Muốn biết một bản đồ thể hiện nội dung gì, trước tiên em đọc:
    Tên bản đồ | Tỉ lệ bản đồ | Một kí hiệu bất kì | Khung bản đồ
    Tên bản đồ cho biết khu vực và nội dung được thể hiện.
    Bản đồ có tỉ lệ 1 : 100 000. 1 cm trên bản đồ ứng với bao nhiêu ngoài thực tế?
    1 km | 100 m | 10 km | 100 km
    100 000 cm = 1 000 m = 1 km.`,
  'Đồng bằng Bắc Bộ': ask`
    Đồng bằng Bắc Bộ chủ yếu do phù sa của hai sông nào bồi đắp?
    Sông Hồng và sông Thái Bình | Sông Tiền và sông Hậu | Sông Mã và sông Cả | Sông Đồng Nai và sông Sài Gòn
    Đồng bằng có dạng hình tam giác, đỉnh ở Việt Trì.
    Người dân đắp đê ven sông để làm gì?
    Ngăn lũ | Nuôi cá | Làm muối | Trồng chè
    Hệ thống đê dài hàng nghìn ki-lô-mét bảo vệ làng xóm và đồng ruộng.
    Cây lương thực chính của đồng bằng Bắc Bộ là:
    Lúa | Cà phê | Cao su | Điều
    Đất phù sa màu mỡ và nguồn nước dồi dào hợp với cây lúa.
    Làng Bát Tràng nổi tiếng với nghề nào?
    Làm gốm | Dệt lụa | Làm nón | Đúc đồng
    Lụa nổi tiếng ở làng Vạn Phúc, nón ở làng Chuông.
    Vì sao đồng bằng Bắc Bộ trồng được rau xứ lạnh?
    Vì có mùa đông lạnh | Vì có nhiều núi cao | Vì nóng quanh năm | Vì ít mưa
    Mùa đông lạnh hợp với su hào, bắp cải, cà rốt.`,
  'Vùng Nam Bộ': ask`
    Vùng Nam Bộ có mấy mùa?
    Hai mùa: mùa mưa và mùa khô | Bốn mùa rõ rệt | Một mùa lạnh quanh năm | Ba mùa
    Nam Bộ nóng quanh năm.
    Sông nào chảy qua Nam Bộ và có tên khác là sông Cửu Long?
    Sông Mê Công | Sông Hồng | Sông Đà | Sông Hương
    Ở nước ta, sông Mê Công chia thành sông Tiền và sông Hậu.
    Chợ nổi là nơi người dân buôn bán ở đâu?
    Trên sông | Trên núi | Trong rừng | Trên bãi biển
    Người mua và người bán đi lại bằng thuyền, ghe.
    Đô thị nào đông dân nhất vùng Nam Bộ?
    Thành phố Hồ Chí Minh | Cần Thơ | Cà Mau | Vũng Tàu
    Đây cũng là trung tâm kinh tế lớn của cả nước.
    Vì sao Nam Bộ trồng được nhiều lúa?
    Đất phù sa màu mỡ, khí hậu nóng ẩm, nhiều nước | Có mùa đông lạnh | Có nhiều núi cao | Có ít sông ngòi
    Người dân còn có nhiều kinh nghiệm trồng lúa.`,

  // Lớp 6
  'Kinh độ, vĩ độ': ask`
    Kinh tuyến gốc đi qua đài thiên văn Grin-uých ở nước nào?
    Anh | Pháp | Mỹ | Việt Nam
    Kinh tuyến gốc là kinh tuyến 0°.
    Vĩ tuyến 0° còn gọi là:
    Xích đạo | Chí tuyến Bắc | Vòng cực Nam | Kinh tuyến gốc
    Xích đạo chia Trái Đất thành bán cầu Bắc và bán cầu Nam.
    Vĩ tuyến dài nhất là:
    Xích đạo | Chí tuyến Bắc | Chí tuyến Nam | Vòng cực Bắc
    Càng về hai cực, vĩ tuyến càng ngắn.
    Việt Nam nằm ở bán cầu nào?
    Bán cầu Bắc và bán cầu Đông | Bán cầu Nam và bán cầu Đông | Bán cầu Bắc và bán cầu Tây | Bán cầu Nam và bán cầu Tây
    Nước ta ở phía bắc Xích đạo và phía đông kinh tuyến gốc.
    Điểm A ở trên vĩ tuyến 20° phía bắc Xích đạo và kinh tuyến 105° phía đông kinh tuyến gốc. Toạ độ của A là:
    20°B, 105°Đ | 20°N, 105°Đ | 20°B, 105°T | 105°B, 20°Đ
    Trong tiếng Việt, B là Bắc, N là Nam, Đ là Đông, T là Tây.`,
  'Trái Đất quay quanh Mặt Trời': ask`
    Trái Đất quay một vòng quanh Mặt Trời hết khoảng:
    365 ngày 6 giờ | 24 giờ | 30 ngày | 100 ngày
    Vì dư 6 giờ nên cứ bốn năm thường có một năm nhuận.
    Trái Đất quay quanh Mặt Trời theo hướng nào?
    Từ tây sang đông | Từ đông sang tây | Từ bắc xuống nam | Từ nam lên bắc
    Hướng này giống hướng Trái Đất tự quay quanh trục.
    Nguyên nhân nào sinh ra các mùa?
    Trục Trái Đất nghiêng và không đổi hướng khi quay quanh Mặt Trời | Trái Đất tự quay quanh trục | Mặt Trời lúc nóng, lúc nguội | Mặt Trăng che Mặt Trời
    Hai bán cầu lần lượt ngả về phía Mặt Trời.
    Khi bán cầu Bắc là mùa hè thì bán cầu Nam là mùa nào?
    Mùa đông | Mùa hè | Mùa xuân | Mùa thu
    Mùa ở hai bán cầu trái ngược nhau.
    Ngày 22 tháng 6, ở Hà Nội:
    Ngày dài hơn đêm | Đêm dài hơn ngày | Ngày và đêm dài bằng nhau | Không có đêm
    Lúc đó bán cầu Bắc ngả nhiều nhất về phía Mặt Trời.`,
  'Lớp vỏ khí': ask`
    Khí nào chiếm tỉ lệ lớn nhất trong không khí?
    Nitơ (nitrogen) | Oxy (oxygen) | Carbonic (carbon dioxide) | Hơi nước
    Nitơ chiếm khoảng 78%, oxy khoảng 21% thể tích không khí.
    Mây, mưa, gió xảy ra chủ yếu ở tầng nào?
    Tầng đối lưu | Tầng bình lưu | Các tầng cao | Ngoài khí quyển
    Tầng đối lưu nằm sát mặt đất và chứa hầu hết hơi nước.
    Lớp ô-dôn có vai trò gì?
    Ngăn phần lớn tia tử ngoại có hại | Tạo ra mưa | Làm không khí nóng lên | Cung cấp hơi nước
    Lớp ô-dôn nằm ở tầng bình lưu.
    Trong tầng đối lưu, càng lên cao nhiệt độ không khí:
    Càng giảm | Càng tăng | Không đổi | Lúc tăng, lúc giảm đều đặn
    Trung bình lên cao 100 m, nhiệt độ giảm 0,6 °C.
    Chân núi có nhiệt độ 26 °C. Ở độ cao 1 000 m so với chân núi, nhiệt độ khoảng:
    20 °C | 32 °C | 25,4 °C | 16 °C
    1 000 m : 100 m = 10; 26 – 10 · 0,6 = 20 (°C).`,

  // Lớp 9
  'Dân cư và lao động': ask`
    Nước ta có bao nhiêu dân tộc?
    54 | 45 | 34 | 63
    54 dân tộc cùng chung sống trên đất nước Việt Nam.
    Dân tộc nào có số dân đông nhất nước ta?
    Kinh | Tày | Thái | Mường
    Người Kinh chiếm khoảng 85% số dân.
    Dân cư nước ta tập trung đông đúc nhất ở đâu?
    Đồng bằng và ven biển | Miền núi | Cao nguyên | Vùng biên giới
    Các đồng bằng có đất đai màu mỡ, giao thông thuận lợi và nhiều đô thị lớn.
    Tỉ lệ trẻ em giảm, tỉ lệ người cao tuổi tăng cho thấy dân số nước ta đang:
    Già hoá | Trẻ hoá | Giảm nhanh | Ngừng thay đổi
    Già hoá dân số đòi hỏi nhiều dịch vụ y tế và an sinh xã hội hơn.
    Cơ cấu lao động của nước ta đang chuyển dịch theo hướng nào?
    Giảm tỉ lệ lao động nông nghiệp, tăng công nghiệp và dịch vụ | Tăng tỉ lệ lao động nông nghiệp, giảm dịch vụ | Giảm tỉ lệ lao động ở cả ba khu vực | Tăng tỉ lệ lao động nông nghiệp, giảm công nghiệp
    Sự chuyển dịch này phù hợp với quá trình công nghiệp hoá, hiện đại hoá.
    Một nước có 100 triệu dân và diện tích 331 000 km². Mật độ dân số khoảng:
    302 người/km² | 33 người/km² | 331 người/km² | 3 020 người/km²
    100 000 000 : 331 000 ≈ 302 (người/km²).`,
  'Nông nghiệp và công nghiệp': ask`
    Vùng nào trồng nhiều lúa nhất nước ta?
    Đồng bằng sông Cửu Long | Đồng bằng sông Hồng | Tây Nguyên | Đông Nam Bộ
    Đồng bằng sông Cửu Long đóng góp hơn một nửa sản lượng lúa cả nước.
    Vùng nào trồng nhiều cà phê nhất nước ta?
    Tây Nguyên | Đồng bằng sông Hồng | Đồng bằng sông Cửu Long | Bắc Trung Bộ
    Tây Nguyên có đất badan màu mỡ và khí hậu cận xích đạo, hợp với cây cà phê.
    Tỉnh nào khai thác nhiều than đá nhất nước ta?
    Quảng Ninh | Lâm Đồng | Cà Mau | Thanh Hoá
    Bể than Quảng Ninh chiếm phần lớn trữ lượng than đá của cả nước.
    Nhà máy thuỷ điện Hoà Bình nằm trên sông nào?
    Sông Đà | Sông Đồng Nai | Sông Sê San | Sông Mã
    Trên sông Đà còn có các nhà máy thuỷ điện Sơn La và Lai Châu.
    Vì sao công nghiệp chế biến gạo và thuỷ sản phát triển ở Đồng bằng sông Cửu Long?
    Vùng có nguồn nguyên liệu dồi dào | Vùng có nhiều than đá | Vùng có địa hình núi cao | Vùng có mùa đông lạnh
    Đây là vùng sản xuất lúa, nuôi trồng và đánh bắt thuỷ sản lớn nhất cả nước.
    Nhân tố tự nhiên nào khiến nông nghiệp nước ta trồng được nhiều vụ trong một năm?
    Khí hậu nhiệt đới ẩm gió mùa | Địa hình nhiều đồi núi | Khoáng sản phong phú | Đường bờ biển dài
    Nhiệt và ẩm dồi dào giúp cây trồng phát triển quanh năm.`,
  'Biển đảo Việt Nam': ask`
    Đảo nào lớn nhất nước ta?
    Phú Quốc | Cát Bà | Côn Sơn | Lý Sơn
    Phú Quốc rộng khoảng 590 km².
    Quần đảo Hoàng Sa thuộc thành phố nào?
    Đà Nẵng | Hải Phòng | Cần Thơ | Huế
    Hoàng Sa thuộc thành phố Đà Nẵng, Trường Sa thuộc tỉnh Khánh Hoà.
    Quần đảo Trường Sa thuộc tỉnh nào?
    Khánh Hoà | Quảng Ninh | Cà Mau | Quảng Trị
    Trường Sa thuộc tỉnh Khánh Hoà, Hoàng Sa thuộc thành phố Đà Nẵng.
    Vùng biển của nước ta ở Biển Đông rộng khoảng:
    1 triệu km² | 331 nghìn km² | 100 nghìn km² | 10 triệu km²
    Vùng biển rộng gấp khoảng ba lần diện tích đất liền.
    Vùng biển rộng 12 hải lí tính từ đường cơ sở ra phía biển gọi là:
    Lãnh hải | Nội thuỷ | Vùng đặc quyền kinh tế | Thềm lục địa
    Ranh giới ngoài của lãnh hải là biên giới quốc gia trên biển. Vùng đặc quyền kinh tế rộng 200 hải lí từ đường cơ sở.
    Việc nào góp phần khai thác hải sản bền vững?
    Không đánh bắt cá con và trong mùa cá sinh sản | Dùng thuốc nổ để bắt nhiều cá hơn | Chỉ đánh bắt ở vùng ven bờ | Dùng lưới có mắt thật nhỏ
    Cá con lớn lên và sinh sản thì nguồn lợi hải sản mới được phục hồi.`,
};
