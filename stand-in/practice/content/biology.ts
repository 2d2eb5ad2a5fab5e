/*
 * Holds the biology questions as plain text and turns them into `Question` objects through the
 * `ask` tag. The tag runs once for each topic while the module loads, so whoever imports the
 * result shares the same arrays and must not change them in place. Inside a literal the meaning of
 * a line comes from its position alone: question, options, explanation, then the next question.
 * One line too many or too few therefore shifts the role of all lines after it in that topic,
 * while other topics stay intact.
 */
import { ask, type Topics } from './ask.ts';

/**
 * The right answer is written first and moved by `ask`. Take the question about 3 divisions, fifth
 * in its topic: `PLACES[4]` is 2, and if the topic's text length leaves 1 when divided by 4,
 * `right` is 3 and the options read 3, 6, 9, 8. Options are parted by a bar with a space on both
 * sides, so commas within one are free, as in the lists from cell to body. In `1 200` the space
 * becomes a non-breaking one before the split and leaves the bars alone. Grade comments are not
 * part of the data.
 */
export const biology: Topics = {
  // Lớp 6
  'Tế bào': ask`
    Đơn vị cấu tạo cơ bản của mọi cơ thể sống là:
    Tế bào | Mô | Cơ quan | Hệ cơ quan
    Cơ thể sống có thể gồm một hay rất nhiều tế bào.
    Thành phần nào điều khiển mọi hoạt động của tế bào?
    Nhân | Màng tế bào | Chất tế bào | Thành tế bào
    Nhân chứa vật chất di truyền.
    Bào quan nào có ở tế bào lá cây mà không có ở tế bào động vật?
    Lục lạp | Ti thể | Nhân | Màng tế bào
    Lục lạp chứa diệp lục và thực hiện quang hợp.
    Tế bào nhân sơ khác tế bào nhân thực ở điểm nào?
    Chưa có nhân hoàn chỉnh | Không có màng tế bào | Không có chất tế bào | Luôn lớn hơn
    Vật chất di truyền của tế bào nhân sơ không có màng nhân bao bọc.
    Từ một tế bào ban đầu, sau 3 lần phân chia liên tiếp có bao nhiêu tế bào?
    8 | 3 | 6 | 9
    Mỗi lần phân chia, số tế bào tăng gấp đôi: 2 · 2 · 2 = 8.`,
  'Từ tế bào đến cơ thể': ask`
    Sinh vật nào là cơ thể đơn bào?
    Trùng roi | Con mèo | Cây lúa | Con cá
    Cả cơ thể trùng roi chỉ là một tế bào.
    Nhóm tế bào giống nhau cùng thực hiện một chức năng gọi là:
    Mô | Cơ quan | Hệ cơ quan | Cơ thể
    Ví dụ: mô cơ, mô thần kinh.
    Sắp xếp nào đúng từ nhỏ đến lớn?
    Tế bào, mô, cơ quan, hệ cơ quan, cơ thể | Mô, tế bào, cơ quan, hệ cơ quan, cơ thể | Tế bào, cơ quan, mô, hệ cơ quan, cơ thể | Cơ quan, mô, tế bào, cơ thể, hệ cơ quan
    Các tế bào tạo nên mô, các mô tạo nên cơ quan.
    Dạ dày thuộc hệ cơ quan nào?
    Hệ tiêu hoá | Hệ hô hấp | Hệ tuần hoàn | Hệ thần kinh
    Dạ dày chứa và tiêu hoá một phần thức ăn.
    Lá cây là:
    Một cơ quan | Một mô | Một tế bào | Một hệ cơ quan
    Lá gồm nhiều mô khác nhau, cùng thực hiện quang hợp.`,
  'Đa dạng thế giới sống': ask`
    Nấm rơm thuộc giới nào?
    Giới Nấm | Giới Thực vật | Giới Động vật | Giới Khởi sinh
    Nấm không có diệp lục nên không tự tổng hợp chất hữu cơ.
    Động vật nào có xương sống?
    Cá chép | Giun đất | Con mực | Con tôm
    Cá, lưỡng cư, bò sát, chim và thú có xương sống.
    Cây nào sinh sản bằng bào tử?
    Dương xỉ | Cây bưởi | Cây thông | Cây lúa
    Bào tử dương xỉ nằm trong các túi ở mặt dưới lá.
    Bệnh nào do virus gây ra?
    Cúm | Lao | Tả | Hắc lào
    Lao và tả do vi khuẩn, hắc lào do nấm gây ra.
    Cá voi thuộc nhóm nào?
    Thú | Cá | Lưỡng cư | Bò sát
    Cá voi thở bằng phổi, đẻ con và nuôi con bằng sữa.`,

  // Lớp 9
  'Gene và nhiễm sắc thể': ask`
    DNA được cấu tạo từ các đơn phân nào?
    Nucleotide | Amino acid | Glucose | Acid béo
    Bốn loại nucleotide của DNA là A, T, G và C.
    Trong phân tử DNA, các nucleotide trên hai mạch liên kết theo nguyên tắc nào?
    A với T, G với C | A với G, T với C | A với C, G với T | A với U, G với C
    Đó là nguyên tắc bổ sung. U (uracil) chỉ có trong RNA.
    Gene là gì?
    Một đoạn DNA mang thông tin di truyền mã hoá cho một sản phẩm nhất định | Một loại protein cấu tạo nên tế bào | Toàn bộ nhiễm sắc thể trong tế bào | Một đơn phân của RNA
    Sản phẩm đó là một chuỗi polypeptide hoặc một phân tử RNA.
    Tế bào sinh dưỡng bình thường của người có bao nhiêu nhiễm sắc thể?
    46 | 23 | 44 | 48
    Ở người 2n = 46; giao tử có n = 23.
    Một đoạn mạch khuôn của gene là 3′–TAC GGA–5′. Đoạn mRNA tương ứng là:
    5′–AUG CCU–3′ | 5′–ATG CCT–3′ | 5′–UAC GGA–3′ | 5′–AUG GGU–3′
    Khi phiên mã: T với A, A với U, C với G, G với C.
    Một gene có 3 000 nucleotide, trong đó có 900 nucleotide loại A. Số nucleotide loại G là:
    600 | 900 | 1 200 | 2 100
    A + G bằng một nửa tổng số nucleotide: G = 1 500 – 900 = 600.`,
  'Di truyền học Mendel': ask`
    Mendel đã chọn loài nào làm đối tượng nghiên cứu chính?
    Đậu hà lan | Ruồi giấm | Lúa nước | Chuột bạch
    Đậu hà lan tự thụ phấn nghiêm ngặt và có nhiều cặp tính trạng tương phản.
    Kiểu gene nào là dị hợp?
    Aa | AA | aa | AAbb
    Cơ thể dị hợp mang hai allele khác nhau của cùng một gene.
    Lai hoa tím thuần chủng (AA) với hoa trắng (aa), F₁ có kiểu gene nào?
    100% Aa | 100% AA | 50% AA, 50% aa | 25% AA, 50% Aa, 25% aa
    F₁ nhận một allele A từ cây này và một allele a từ cây kia.
    Allele A trội hoàn toàn so với a. Phép lai Aa × Aa cho tỉ lệ kiểu hình nào?
    3 trội : 1 lặn | 1 trội : 1 lặn | 1 trội : 3 lặn | 100% trội
    Đời con có 1 AA : 2 Aa : 1 aa, trong đó AA và Aa cùng kiểu hình trội.
    Phép lai phân tích là phép lai giữa cá thể mang tính trạng trội với cá thể:
    Mang tính trạng lặn | Trội thuần chủng | Dị hợp | Khác loài
    Nếu đời con có cả tính trạng lặn thì cá thể trội đem lai có kiểu gene dị hợp.
    Cơ thể AaBb (hai cặp gene phân li độc lập) tạo ra tối đa bao nhiêu loại giao tử?
    4 | 2 | 8 | 16
    Đó là AB, Ab, aB và ab.`,
  'Tiến hoá': ask`
    Hoá thạch là gì?
    Di tích của sinh vật để lại trong các lớp đất đá | Loại đá do núi lửa phun ra | Sinh vật còn sống ở vùng lạnh | Mô hình sinh vật trong bảo tàng
    Hoá thạch là bằng chứng trực tiếp về lịch sử phát triển của sinh vật.
    Trong chọn lọc nhân tạo, ai là người quyết định cá thể nào được giữ lại làm giống?
    Con người | Môi trường tự nhiên | Kẻ thù của sinh vật | Bản thân sinh vật
    Con người giữ lại những cá thể có đặc điểm phù hợp với nhu cầu của mình.
    Theo Darwin, sinh vật thích nghi với môi trường nhờ:
    Chọn lọc tự nhiên | Ý muốn của sinh vật | Con người chăm sóc | Sinh vật tập luyện suốt đời
    Cá thể mang biến dị có lợi sống sót và sinh sản nhiều hơn.
    Tên khoa học của loài người hiện đại là:
    Homo sapiens | Homo erectus | Homo habilis | Australopithecus afarensis
    Homo habilis và Homo erectus là những loài người cổ, đã tuyệt chủng.
    Theo Lamarck, vì sao hươu cao cổ có cổ dài?
    Vì chúng thường xuyên vươn cổ lên cao để ăn lá | Vì những con cổ ngắn bị chọn lọc loại bỏ | Vì con người chọn giống cổ dài | Vì chúng lai với loài khác
    Lamarck cho rằng cơ quan hoạt động nhiều thì phát triển và được di truyền. Ngày nay cách giải thích này không còn được chấp nhận.
    Trên lá rau xanh, sâu màu xanh ngày càng chiếm đa số so với sâu màu nâu. Cách giải thích nào đúng?
    Chim khó thấy sâu xanh nên chúng sống sót, sinh sản nhiều hơn | Sâu nâu tự đổi màu để trốn chim | Sâu ăn lá xanh nên sinh con màu xanh | Chim không thích ăn sâu màu xanh
    Màu xanh là biến dị có lợi trên lá rau, được chọn lọc tự nhiên giữ lại.`,

  // Lớp 10
  'Thành phần hoá học của tế bào': ask`
    Chất nào chiếm tỉ lệ lớn nhất trong hầu hết tế bào sống?
    Nước | Protein | Lipid | DNA
    Nước thường chiếm khoảng 70 – 90% khối lượng tế bào.
    Đơn phân của protein là:
    Amino acid | Nucleotide | Glucose | Acid béo
    Các amino acid nối với nhau bằng liên kết peptide.
    Chất nào là đường đơn?
    Glucose | Sucrose | Tinh bột | Cellulose
    Sucrose là đường đôi; tinh bột và cellulose là đường đa.
    Loại base nào chỉ có ở RNA mà không có ở DNA?
    Uracil (U) | Adenine (A) | Guanine (G) | Cytosine (C)
    DNA có thymine (T) thay cho uracil.
    Vì sao luộc trứng làm lòng trắng đông lại?
    Nhiệt độ cao làm protein biến tính | Lipid tan trong nước | Nước bay hơi hết | Tinh bột chuyển thành đường
    Protein mất cấu trúc không gian ban đầu.`,
  'Trao đổi chất': ask`
    “Đồng tiền năng lượng” của tế bào là:
    ATP | DNA | Glucose | Enzyme
    ATP cung cấp năng lượng cho hầu hết hoạt động của tế bào.
    Enzyme có vai trò gì?
    Xúc tác các phản ứng trong tế bào | Lưu trữ thông tin di truyền | Cấu tạo nên màng tế bào | Dự trữ năng lượng
    Enzyme làm giảm năng lượng hoạt hoá của phản ứng.
    Nước đi qua màng tế bào theo hướng nào?
    Từ nơi có nồng độ chất tan thấp đến nơi có nồng độ chất tan cao | Từ nơi có nồng độ chất tan cao đến nơi có nồng độ chất tan thấp | Chỉ từ trong ra ngoài | Chỉ từ ngoài vào trong
    Đó là sự thẩm thấu.
    Quang hợp ở cây xanh tạo ra:
    Chất hữu cơ và O₂ | CO₂ và nước | Chất hữu cơ và CO₂ | Nước và muối khoáng
    Nguyên liệu của quang hợp là CO₂ và nước.
    Ngâm rau héo vào nước sạch, rau tươi trở lại vì:
    Nước đi vào tế bào | Nước đi ra khỏi tế bào | Muối khoáng đi ra ngoài | Tế bào phân chia rất nhanh
    Nước sạch là môi trường nhược trương so với tế bào.`,
  'Vi sinh vật': ask`
    Đặc điểm chung của vi sinh vật là:
    Kích thước rất nhỏ | Đều gây bệnh | Đều có diệp lục | Đều là cơ thể đa bào
    Phần lớn phải quan sát dưới kính hiển vi.
    Sữa chua được làm nhờ:
    Vi khuẩn lactic | Nấm men | Virus | Nấm mốc
    Vi khuẩn lactic biến đường thành lactic acid, làm sữa đông lại và có vị chua.
    Trong pha nào của nuôi cấy không liên tục, vi khuẩn sinh sản nhanh nhất?
    Pha luỹ thừa | Pha tiềm phát | Pha cân bằng | Pha suy vong
    Pha luỹ thừa còn gọi là pha log.
    Cứ 20 phút vi khuẩn phân đôi một lần. Từ 1 tế bào, sau 1 giờ có:
    8 tế bào | 3 tế bào | 4 tế bào | 60 tế bào
    1 giờ có 3 lần phân đôi: $2^3 = 8$.
    Vì sao không dùng kháng sinh để chữa bệnh cúm?
    Kháng sinh không có tác dụng với virus | Cúm do nấm gây ra | Kháng sinh chỉ dùng cho trẻ em | Cúm không phải là bệnh truyền nhiễm
    Kháng sinh tác dụng lên vi khuẩn. Dùng sai còn gây kháng thuốc.`,
};
