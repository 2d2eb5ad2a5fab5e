/*
 * Holds sample history questions as plain text, grouped by topic, and exports them as one object.
 * Each topic is a tagged template handed to `ask`, so the text is processed once, when the module
 * is first loaded. Inside a template the lines run in threes: the question, its four options
 * parted by bars, and a sentence that explains or adds to the answer. Nothing but position tells
 * these lines apart, so a topic stays in step only while its line count is a multiple of three.
 * The right answer is written as the first option.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Topic names are the keys, so they must stay unique here and match exactly, accents and dashes
 * included, wherever a topic is looked up. The grade headings are mere comments, and no grade
 * reaches the data. The number of questions varies: five for the topics of grades 4 and 6, six for
 * grade 9. Wrong options should stay plausible yet clearly false: for the year 40 to 2020, the
 * answer is 2 020 – 40 = 1 980, while 2 060 comes from adding. In the earliest-event question 208
 * TCN comes first because years before the era count down, so 208 precedes 179.
 */
export const history: Topics = {
  // Lớp 4
  'Thăng Long – Hà Nội': ask`
    Vua nào dời đô từ Hoa Lư về Đại La và đổi tên thành Thăng Long?
    Lý Thái Tổ | Lê Thái Tổ | Trần Thái Tông | Quang Trung
    Năm 1010, vua Lý Thái Tổ (Lý Công Uẩn) dời đô về đây.
    Năm nào Thăng Long trở thành kinh đô của nước ta?
    1010 | 938 | 1428 | 1945
    Năm 2010, Hà Nội kỉ niệm 1000 năm Thăng Long.
    Khuê Văn Các nằm trong di tích nào?
    Văn Miếu – Quốc Tử Giám | Hoàng thành Thăng Long | Chùa Một Cột | Đền Ngọc Sơn
    Khuê Văn Các là biểu tượng của Thủ đô Hà Nội.
    Theo truyền thuyết, vua Lê Lợi trả gươm thần cho Rùa Vàng ở hồ nào?
    Hồ Hoàn Kiếm | Hồ Tây | Hồ Trúc Bạch | Hồ Bảy Mẫu
    Hoàn Kiếm nghĩa là trả gươm.
    Tên gọi nào cũng từng chỉ Hà Nội ngày nay?
    Đông Đô | Phú Xuân | Hoa Lư | Gia Định
    Phú Xuân là Huế, Gia Định là Thành phố Hồ Chí Minh ngày nay.`,
  'Phố cổ Hội An': ask`
    Phố cổ Hội An nằm bên con sông nào?
    Sông Hoài | Sông Hương | Sông Hồng | Sông Sài Gòn
    Sông Hoài là một nhánh của sông Thu Bồn.
    Công trình nào là biểu tượng của phố cổ Hội An?
    Chùa Cầu | Chùa Một Cột | Cầu Long Biên | Chợ Bến Thành
    Chùa Cầu còn gọi là cầu Nhật Bản.
    Ở thế kỉ XVI – XVII, Hội An là:
    Cảng buôn bán sầm uất | Kinh đô của nước ta | Vùng mỏ than | Căn cứ quân sự
    Thương nhân Nhật Bản, Trung Quốc và châu Âu đến đây buôn bán.
    Năm 1999, phố cổ Hội An được UNESCO công nhận là:
    Di sản văn hoá thế giới | Di sản thiên nhiên thế giới | Khu dự trữ sinh quyển | Công viên địa chất
    Khu phố còn giữ được nhiều nhà cổ, hội quán và đền miếu.
    Khi tham quan nhà cổ ở Hội An, em nên làm gì?
    Giữ gìn hiện vật và vệ sinh chung | Khắc tên lên cột gỗ | Leo lên mái nhà chụp ảnh | Mang một viên ngói về làm kỉ niệm
    Mỗi người cùng bảo vệ thì di sản mới còn mãi.`,
  'Đền Hùng': ask`
    Khu di tích Đền Hùng thuộc tỉnh nào?
    Phú Thọ | Ninh Bình | Thanh Hoá | Nghệ An
    Các đền nằm trên núi Nghĩa Lĩnh.
    Giỗ Tổ Hùng Vương là ngày nào?
    Mồng 10 tháng 3 âm lịch | Mồng 1 tháng 1 âm lịch | Rằm tháng 8 âm lịch | Ngày 2 tháng 9
    “Dù ai đi ngược về xuôi / Nhớ ngày Giỗ Tổ mồng mười tháng ba.”
    Đền Hùng là nơi thờ ai?
    Các vua Hùng | Hai Bà Trưng | Trần Hưng Đạo | Lê Lợi
    Các vua Hùng có công dựng nước Văn Lang.
    Theo truyền thuyết, Âu Cơ sinh ra bọc có bao nhiêu trứng?
    100 | 10 | 50 | 18
    Năm mươi người con theo mẹ lên núi, năm mươi người theo cha xuống biển.
    Lễ Giỗ Tổ thể hiện truyền thống nào?
    Uống nước nhớ nguồn | Học thầy không tày học bạn | Có chí thì nên | Tiết kiệm
    Nhân dân tưởng nhớ công ơn dựng nước của các vua Hùng.`,

  // Lớp 6
  'Thời gian trong lịch sử': ask`
    Một thế kỉ có bao nhiêu năm?
    100 năm | 10 năm | 50 năm | 1 000 năm
    Thập kỉ là 10 năm, thiên niên kỉ là 1 000 năm.
    Năm 938 thuộc thế kỉ nào?
    Thế kỉ X | Thế kỉ IX | Thế kỉ VIII | Thế kỉ XI
    Thế kỉ X kéo dài từ năm 901 đến năm 1000.
    Âm lịch được tính dựa theo sự chuyển động của:
    Mặt Trăng quanh Trái Đất | Trái Đất quanh Mặt Trời | Trái Đất quanh trục của nó | Các ngôi sao
    Dương lịch dựa theo chuyển động của Trái Đất quanh Mặt Trời.
    Khởi nghĩa Hai Bà Trưng nổ ra năm 40. Đến năm 2020 là tròn bao nhiêu năm?
    1 980 năm | 2 060 năm | 1 960 năm | 1 890 năm
    2 020 – 40 = 1 980.
    Sự kiện nào xảy ra sớm nhất?
    Năm 208 TCN | Năm 179 TCN | Năm 40 | Năm 248
    Trước Công nguyên, số năm càng lớn thì càng xa ngày nay.`,
  'Xã hội nguyên thuỷ': ask`
    Người tối cổ sống chủ yếu bằng cách nào?
    Săn bắt và hái lượm | Trồng lúa nước | Buôn bán | Làm đồ gốm để bán
    Họ sống theo bầy, phụ thuộc nhiều vào thiên nhiên.
    Công cụ đầu tiên của con người chủ yếu làm bằng:
    Đá | Sắt | Đồng | Nhựa
    Người nguyên thuỷ ghè đẽo đá cho sắc và vừa tay cầm.
    Gồm các gia đình có quan hệ huyết thống, sống cùng nhau là:
    Thị tộc | Nhà nước | Bầy người nguyên thuỷ | Thành thị
    Nhiều thị tộc có quan hệ gần gũi hợp thành bộ lạc.
    Việc dùng lửa giúp người nguyên thuỷ làm gì?
    Sưởi ấm, nấu chín thức ăn và xua thú dữ | Chế tạo máy móc | Viết chữ | Đi biển xa
    Thức ăn chín giúp cơ thể hấp thụ tốt hơn.
    Nguyên nhân nào khiến xã hội nguyên thuỷ tan rã?
    Công cụ kim loại ra đời, có của cải dư thừa và người giàu, người nghèo | Con người không biết dùng lửa | Mọi người luôn hưởng thụ bằng nhau | Con người trở lại sống trong hang động
    Một số người chiếm của dư thừa làm của riêng, xã hội dần phân hoá.`,
  'Nước Văn Lang, Âu Lạc': ask`
    Đứng đầu nước Văn Lang là:
    Hùng Vương | An Dương Vương | Lạc tướng | Bồ chính
    Giúp việc cho Hùng Vương có các Lạc hầu, Lạc tướng.
    Kinh đô của nước Âu Lạc đặt ở đâu?
    Phong Khê (Cổ Loa, Hà Nội) | Phong Châu (Phú Thọ) | Hoa Lư (Ninh Bình) | Thăng Long
    Nước Văn Lang đóng đô ở Phong Châu.
    Ai lập ra nước Âu Lạc?
    Thục Phán | Triệu Đà | Lý Bí | Ngô Quyền
    Thục Phán lên ngôi, xưng là An Dương Vương.
    Nghề chính của cư dân Văn Lang, Âu Lạc là:
    Trồng lúa nước | Làm đồ sứ | Khai thác than | Buôn bán đường biển
    Họ còn chăn nuôi, đánh cá, dệt vải và đúc đồng.
    Hiện vật nào tiêu biểu cho trình độ đúc đồng của cư dân Văn Lang, Âu Lạc?
    Trống đồng Đông Sơn | Rìu đá núi Đọ | Bia Văn Miếu | Gốm Bát Tràng
    Hoa văn trên trống cho biết nhiều điều về đời sống của người Việt cổ.`,

  // Lớp 9
  'Việt Nam từ 1918 đến 1945': ask`
    Đảng Cộng sản Việt Nam được thành lập vào năm nào?
    1930 | 1925 | 1936 | 1945
    Hội nghị hợp nhất các tổ chức cộng sản họp đầu năm 1930, do Nguyễn Ái Quốc chủ trì.
    Chủ tịch Hồ Chí Minh đọc Tuyên ngôn Độc lập ngày 2-9-1945 ở đâu?
    Quảng trường Ba Đình | Bến Nhà Rồng | Hang Pác Bó | Cây đa Tân Trào
    Bản Tuyên ngôn khai sinh nước Việt Nam Dân chủ Cộng hoà.
    Tháng 6-1925, Nguyễn Ái Quốc thành lập tổ chức nào ở Quảng Châu (Trung Quốc)?
    Hội Việt Nam Cách mạng Thanh niên | Việt Nam Quốc dân đảng | Mặt trận Việt Minh | Tân Việt Cách mạng đảng
    Hội đào tạo cán bộ và truyền bá lí luận cách mạng về nước.
    Đỉnh cao của phong trào cách mạng 1930 – 1931 là:
    Xô viết Nghệ – Tĩnh | Khởi nghĩa Yên Bái | Khởi nghĩa Bắc Sơn | Cao trào kháng Nhật cứu nước
    Ở nhiều xã của Nghệ An và Hà Tĩnh, nhân dân lập chính quyền theo hình thức xô viết.
    Mặt trận nào ra đời tháng 5-1941 để tập hợp nhân dân giành độc lập?
    Việt Nam Độc lập Đồng minh (Việt Minh) | Mặt trận Dân chủ Đông Dương | Mặt trận Liên Việt | Mặt trận Tổ quốc Việt Nam
    Mặt trận Việt Minh được thành lập theo quyết định của Hội nghị Trung ương lần thứ 8 tại Pác Bó.
    Sự kiện nào khiến thời cơ của Cách mạng tháng Tám năm 1945 chín muồi?
    Nhật Bản đầu hàng quân Đồng minh | Pháp đầu hàng Đức | Nhật Bản tiến vào Đông Dương | Chiến tranh thế giới thứ hai bùng nổ
    Giữa tháng 8-1945, quân Nhật ở Đông Dương rệu rã, chính quyền thân Nhật hoang mang.`,
  'Chiến tranh lạnh': ask`
    Hai nước nào đứng đầu hai phe trong Chiến tranh lạnh?
    Mỹ và Liên Xô | Anh và Pháp | Đức và Nhật Bản | Mỹ và Trung Quốc
    Mỹ đứng đầu phe tư bản chủ nghĩa, Liên Xô đứng đầu phe xã hội chủ nghĩa.
    Năm 1949, Mỹ và các nước đồng minh lập tổ chức quân sự nào?
    NATO | Tổ chức Hiệp ước Vác-sa-va | SEV | ASEAN
    Liên Xô và các nước Đông Âu lập Tổ chức Hiệp ước Vác-sa-va năm 1955.
    Chiến tranh lạnh là tình trạng:
    Đối đầu căng thẳng giữa hai phe, không có chiến tranh trực tiếp giữa Mỹ và Liên Xô | Chiến tranh trực tiếp giữa Mỹ và Liên Xô | Chiến tranh diễn ra ở vùng Bắc Cực | Hợp tác toàn diện giữa hai phe
    Hai phe chạy đua vũ trang, lập các khối quân sự và đối đầu trên nhiều lĩnh vực.
    Bức tường nào từng chia cắt một thành phố lớn ở châu Âu và bị phá bỏ cuối năm 1989?
    Bức tường Béc-lin | Bức tường Ha-đri-an | Bức tường Vác-sa-va | Bức tường Viên
    Bức tường Béc-lin được dựng lên năm 1961.
    Tháng 12-1989, lãnh đạo Mỹ và Liên Xô gặp nhau ở Man-ta và tuyên bố:
    Chấm dứt Chiến tranh lạnh | Bắt đầu chạy đua vũ trang | Thành lập Liên hợp quốc | Chia đôi nước Đức
    Từ đó hai nước chuyển từ đối đầu sang đối thoại.
    Liên Xô tan rã vào năm nào?
    1991 | 1985 | 1989 | 1995
    Cuối năm 1991, Liên bang Xô viết chấm dứt tồn tại sau 69 năm.`,
  'Công cuộc Đổi mới': ask`
    Công cuộc Đổi mới đất nước bắt đầu từ năm nào?
    1986 | 1975 | 1991 | 1995
    Đường lối Đổi mới được đề ra tháng 12-1986.
    Đường lối Đổi mới được đề ra tại Đại hội lần thứ mấy của Đảng?
    Đại hội VI | Đại hội IV | Đại hội V | Đại hội VII
    Đại hội đại biểu toàn quốc lần thứ VI họp tháng 12-1986.
    Lĩnh vực nào là trọng tâm của công cuộc Đổi mới?
    Kinh tế | Quân sự | Thể thao | Ngoại giao
    Đổi mới toàn diện và đồng bộ, lấy đổi mới kinh tế làm trọng tâm.
    Việt Nam gia nhập ASEAN vào năm nào?
    1995 | 1986 | 1977 | 2007
    Ngày 28-7-1995, Việt Nam trở thành thành viên thứ bảy của ASEAN.
    Ba chương trình kinh tế lớn của những năm 1986 – 1990 là lương thực – thực phẩm, hàng tiêu dùng và:
    Hàng xuất khẩu | Công nghiệp vũ trụ | Du lịch biển | Công nghệ thông tin
    Thực hiện ba chương trình này, năm 1989 nước ta bắt đầu xuất khẩu gạo với số lượng lớn.
    Năm 2007, Việt Nam trở thành thành viên của tổ chức nào?
    Tổ chức Thương mại Thế giới (WTO) | Liên hợp quốc | ASEAN | Liên minh châu Âu
    Việt Nam là thành viên của Liên hợp quốc từ năm 1977, của ASEAN từ năm 1995.`,
};
