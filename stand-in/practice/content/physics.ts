/*
 * Holds multiple-choice physics questions in Vietnamese for grades 6, 9 and 10, grouped by lesson
 * title. Each lesson is one template literal handed to the ask tag, so the text is turned into its
 * stored form once, when the module loads. Within a literal the lines run in groups of three: the
 * question, its four options separated by " | ", then a short explanation. The right answer is the
 * first option in every group, so the position carries meaning and the options need reordering
 * before a learner sees them. Formulas sit between dollar signs as LaTeX, while plain values such
 * as "0,5 A" stay ordinary text.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Keep the three-line rhythm when editing: a missing or extra line shifts every later question in
 * that lesson. Keep the correct option first; for 5 Ω and 15 Ω in series on 12 V, I = 12 / 20 =
 * 0,6 A, so U2 = 0,6 · 15 = 9 V leads, and 3 V, the voltage on the other resistor, is a
 * distractor. Avoid a vertical bar inside an option, since it reads as a separator. Backslashes
 * are single, so formulas survive only in the raw template text; cooked, \vec would begin with a
 * vertical tab. A dollar sign directly before an opening brace would start an interpolation.
 */
export const physics: Topics = {
  // Lớp 6
  'Đo độ dài và thời gian': ask`
    Dụng cụ nào dùng để đo chiều dài quyển sách?
    Thước kẻ | Cân | Nhiệt kế | Đồng hồ
    Thước kẻ có độ chia nhỏ nhất là 1 mm, phù hợp với vật nhỏ.
    Đơn vị đo độ dài trong hệ đo lường chính thức của nước ta là:
    mét (m) | kilôgam (kg) | giây (s) | lít (L)
    Kilômét, centimét và milimét được suy ra từ mét.
    1,5 giờ bằng bao nhiêu phút?
    90 phút | 60 phút | 105 phút | 150 phút
    $1{,}5 \cdot 60 = 90$ (phút).
    Muốn đo thời gian chạy 100 m, em nên dùng:
    Đồng hồ bấm giây | Đồng hồ treo tường | Lịch | Đồng hồ cát 5 phút
    Đồng hồ bấm giây đo chính xác những khoảng thời gian ngắn.
    Khi đọc kết quả đo độ dài, mắt phải nhìn thế nào?
    Vuông góc với cạnh thước tại đầu kia của vật | Chếch từ bên trái | Chếch từ bên phải | Từ đầu thước nhìn dọc theo thước
    Nhìn chếch làm kết quả đọc bị sai.`,
  'Lực trong đời sống': ask`
    Đơn vị của lực là:
    niutơn (N) | kilôgam (kg) | mét (m) | jun (J)
    Lực được đo bằng lực kế.
    Lực nào kéo quả táo rơi xuống đất?
    Lực hút của Trái Đất | Lực ma sát | Lực đẩy của gió | Lực đàn hồi
    Trái Đất hút mọi vật về phía nó.
    Trường hợp nào là lực không tiếp xúc?
    Nam châm hút đinh sắt từ xa | Tay đẩy xe hàng | Chân đá quả bóng | Búa đóng đinh
    Nam châm tác dụng lực mà không cần chạm vào đinh.
    Vì sao lốp xe có rãnh?
    Để tăng ma sát với mặt đường | Để xe nhẹ hơn | Để giảm ma sát với mặt đường | Để xe đẹp hơn
    Ma sát giúp bánh xe bám đường, nhất là khi trời mưa.
    Treo vật 100 g, lò xo dãn 2 cm. Treo vật 300 g thì lò xo dãn (lò xo còn đàn hồi):
    6 cm | 2 cm | 3 cm | 5 cm
    Độ dãn của lò xo tỉ lệ thuận với khối lượng vật treo.`,
  'Năng lượng quanh ta': ask`
    Năng lượng nào là năng lượng tái tạo?
    Năng lượng mặt trời | Than đá | Dầu mỏ | Khí tự nhiên
    Ánh sáng mặt trời có sẵn trong thiên nhiên và được bổ sung liên tục.
    Khi quạt điện chạy, điện năng chuyển hoá chủ yếu thành:
    Động năng | Hoá năng | Năng lượng ánh sáng | Thế năng đàn hồi
    Cánh quạt chuyển động nên có động năng.
    Dây cao su đang bị kéo dãn có dạng năng lượng nào?
    Thế năng đàn hồi | Hoá năng | Điện năng | Năng lượng ánh sáng
    Thả tay ra, dây co lại và có thể làm vật khác chuyển động.
    Phần năng lượng hao phí khi bóng đèn sợi đốt sáng chủ yếu ở dạng nào?
    Nhiệt năng | Năng lượng âm thanh | Hoá năng | Thế năng
    Bóng đèn sợi đốt nóng lên nhiều nên tốn điện hơn đèn LED.
    Việc nào giúp tiết kiệm năng lượng?
    Tắt đèn khi ra khỏi phòng | Mở cửa khi bật điều hoà | Để ti vi chạy cả ngày | Mở tủ lạnh thật lâu
    Chỉ dùng thiết bị điện khi cần thiết.`,

  // Lớp 9
  'Định luật Ohm': ask`
    Hệ thức nào biểu diễn định luật Ohm?
    $I = \dfrac{U}{R}$ | $I = U \cdot R$ | $I = \dfrac{R}{U}$ | $U = \dfrac{I}{R}$
    Cường độ dòng điện tỉ lệ thuận với hiệu điện thế và tỉ lệ nghịch với điện trở.
    Đơn vị đo điện trở là:
    ôm (Ω) | ampe (A) | vôn (V) | oát (W)
    Điện trở đo bằng ôm, cường độ dòng điện bằng ampe, hiệu điện thế bằng vôn.
    Đặt hiệu điện thế 12 V vào hai đầu điện trở 24 Ω. Cường độ dòng điện qua điện trở là:
    0,5 A | 2 A | 36 A | 288 A
    $I = \dfrac{U}{R} = \dfrac{12}{24} = 0{,}5$ (A).
    Hiệu điện thế giữa hai đầu một dây dẫn tăng gấp 3 lần thì cường độ dòng điện qua dây:
    Tăng gấp 3 lần | Giảm 3 lần | Tăng gấp 9 lần | Không thay đổi
    Với cùng một dây dẫn, cường độ dòng điện tỉ lệ thuận với hiệu điện thế.
    Khi hiệu điện thế là 6 V, dòng điện qua một điện trở có cường độ 0,3 A. Điện trở đó bằng:
    20 Ω | 1,8 Ω | 2 Ω | 0,05 Ω
    $R = \dfrac{U}{I} = \dfrac{6}{0{,}3} = 20$ (Ω).
    Một điện trở có dòng điện 0,4 A đi qua khi hiệu điện thế là 6 V. Muốn dòng điện là 0,6 A thì hiệu điện thế phải bằng:
    9 V | 4 V | 8 V | 12 V
    $R = \dfrac{6}{0{,}4} = 15$ (Ω) nên $U = 0{,}6 \cdot 15 = 9$ (V).`,
  'Đoạn mạch nối tiếp': ask`
    Trong đoạn mạch gồm hai điện trở mắc nối tiếp, cường độ dòng điện có tính chất nào?
    $I = I_1 = I_2$ | $I = I_1 + I_2$ | $I = I_1 - I_2$ | $I = I_1 \cdot I_2$
    Trong đoạn mạch nối tiếp, cường độ dòng điện như nhau tại mọi điểm.
    Điện trở tương đương của 4 Ω và 6 Ω mắc nối tiếp là:
    10 Ω | 2,4 Ω | 2 Ω | 24 Ω
    $R = R_1 + R_2 = 4 + 6 = 10$ (Ω).
    Hai điện trở mắc nối tiếp có hiệu điện thế 4 V và 8 V. Hiệu điện thế của cả đoạn mạch là:
    12 V | 4 V | 8 V | 32 V
    $U = U_1 + U_2 = 4 + 8 = 12$ (V).
    Hai bóng đèn mắc nối tiếp đang sáng. Nếu một bóng bị đứt dây tóc thì bóng kia:
    Tắt | Vẫn sáng như cũ | Sáng mạnh hơn | Sáng yếu hơn
    Mạch nối tiếp chỉ có một đường đi cho dòng điện; đứt một chỗ là hở cả mạch.
    Mắc nối tiếp 5 Ω với 15 Ω vào nguồn điện 12 V. Cường độ dòng điện trong mạch là:
    0,6 A | 0,8 A | 2,4 A | 3,2 A
    $I = \dfrac{12}{5 + 15} = 0{,}6$ (A).
    Mắc nối tiếp $R_1 = 5$ Ω và $R_2 = 15$ Ω vào nguồn điện 12 V. Hiệu điện thế giữa hai đầu $R_2$ là:
    9 V | 3 V | 6 V | 12 V
    $I = 0{,}6$ A nên $U_2 = 0{,}6 \cdot 15 = 9$ (V).`,
  'Khúc xạ ánh sáng': ask`
    Hiện tượng khúc xạ ánh sáng là hiện tượng tia sáng:
    Bị gãy khúc tại mặt phân cách khi truyền xiên góc sang môi trường trong suốt khác | Bị hắt trở lại môi trường cũ khi gặp mặt phân cách | Truyền theo đường thẳng trong một môi trường đồng tính | Bị vật cản chặn lại và tạo thành bóng tối
    Tia sáng đổi phương khi truyền xiên góc từ môi trường này sang môi trường khác.
    Góc khúc xạ là góc hợp bởi tia khúc xạ và:
    Pháp tuyến tại điểm tới | Mặt phân cách | Tia tới | Tia phản xạ
    Góc tới và góc khúc xạ đều đo từ pháp tuyến.
    Chiếu xiên góc một tia sáng từ không khí vào nước. So với góc tới, góc khúc xạ:
    Nhỏ hơn | Lớn hơn | Bằng nhau | Lớn gấp đôi
    Nước có chiết suất lớn hơn không khí nên tia khúc xạ lại gần pháp tuyến hơn.
    Tốc độ ánh sáng trong chân không là $3 \cdot 10^8$ m/s, trong một loại thuỷ tinh là $2 \cdot 10^8$ m/s. Chiết suất của thuỷ tinh này là:
    1,5 | 0,67 | 2 | 6
    $n = \dfrac{c}{v} = \dfrac{3 \cdot 10^8}{2 \cdot 10^8} = 1{,}5$.
    Phản xạ toàn phần chỉ có thể xảy ra khi ánh sáng truyền từ:
    Nước ra không khí | Không khí vào nước | Không khí vào thuỷ tinh | Chân không vào nước
    Ánh sáng phải truyền từ môi trường có chiết suất lớn sang môi trường có chiết suất nhỏ hơn.
    Tia sáng từ không khí ($n_1 = 1$) tới một chất lỏng có $n_2 = \sqrt{3}$ với góc tới $60^\circ$. Góc khúc xạ bằng:
    $30^\circ$ | $45^\circ$ | $60^\circ$ | $90^\circ$
    $\sin r = \dfrac{\sin 60^\circ}{\sqrt{3}} = \dfrac{1}{2}$ nên $r = 30^\circ$.`,
  'Thấu kính hội tụ': ask`
    Thấu kính hội tụ bằng thuỷ tinh, đặt trong không khí, có hình dạng thế nào?
    Phần rìa mỏng hơn phần giữa | Phần rìa dày hơn phần giữa | Phần rìa dày bằng phần giữa | Hai mặt đều phẳng
    Thấu kính rìa mỏng làm chùm tia song song hội tụ lại.
    Tia tới song song với trục chính của thấu kính hội tụ cho tia ló:
    Đi qua tiêu điểm chính | Truyền thẳng | Song song với trục chính | Quay trở lại
    Đó là một trong các tia đặc biệt dùng để dựng ảnh.
    Tia tới đi qua quang tâm của thấu kính cho tia ló:
    Truyền thẳng theo hướng của tia tới | Đi qua tiêu điểm chính | Song song với trục chính | Vuông góc với trục chính
    Tia đi qua quang tâm không đổi hướng.
    Vật sáng đặt ngoài khoảng tiêu cự của thấu kính hội tụ cho ảnh:
    Thật, ngược chiều với vật | Ảo, cùng chiều và lớn hơn vật | Ảo, cùng chiều và nhỏ hơn vật | Thật, cùng chiều với vật
    Chỉ khi vật ở trong khoảng tiêu cự, ảnh mới là ảnh ảo.
    Khi dùng kính lúp, ta đặt vật cần quan sát ở đâu?
    Trong khoảng tiêu cự của kính | Cách kính đúng hai lần tiêu cự | Cách kính hơn hai lần tiêu cự | Rất xa kính
    Khi đó kính cho ảnh ảo, cùng chiều và lớn hơn vật.
    Vật đặt vuông góc với trục chính, cách thấu kính hội tụ 20 cm. Tiêu cự là 10 cm. Ảnh cách thấu kính:
    20 cm | 10 cm | 30 cm | 40 cm
    Vật cách thấu kính $2f$ thì ảnh thật cũng cách thấu kính $2f$ và cao bằng vật.`,

  // Lớp 10
  'Chuyển động thẳng': ask`
    Xe đi thẳng 120 km trong 2 giờ. Tốc độ trung bình của xe là:
    60 km/h | 240 km/h | 120 km/h | 30 km/h
    $v = \dfrac{s}{t} = \dfrac{120}{2} = 60$ (km/h).
    72 km/h bằng:
    20 m/s | 7,2 m/s | 36 m/s | 259,2 m/s
    $72 : 3{,}6 = 20$ (m/s).
    Xe bắt đầu chạy với gia tốc 2 m/s². Sau 5 s, vận tốc của xe là:
    10 m/s | 2,5 m/s | 7 m/s | 25 m/s
    $v = v_0 + at = 0 + 2 \cdot 5 = 10$ (m/s).
    Vật rơi tự do từ độ cao 20 m, $g = 10$ m/s². Thời gian rơi là:
    2 s | 4 s | 1 s | 20 s
    $t = \sqrt{\dfrac{2h}{g}} = \sqrt{4} = 2$ (s).
    Một người đi 40 m về phía đông rồi 30 m về phía bắc. Độ lớn độ dịch chuyển là:
    50 m | 70 m | 10 m | 35 m
    $\sqrt{40^2 + 30^2} = 50$ (m); 70 m là quãng đường.`,
  'Ba định luật Newton': ask`
    Tính chất giữ nguyên vận tốc của vật khi không chịu lực gọi là:
    Quán tính | Trọng lực | Ma sát | Gia tốc
    Định luật 1 Newton còn gọi là định luật quán tính.
    Biểu thức của định luật 2 Newton là:
    $\vec{F} = m\vec{a}$ | $\vec{F} = m\vec{v}$ | $\vec{F} = \dfrac{\vec{a}}{m}$ | $\vec{F} = \dfrac{m}{\vec{a}}$
    Gia tốc cùng hướng với lực, tỉ lệ thuận với lực và tỉ lệ nghịch với khối lượng.
    Hợp lực 10 N tác dụng lên vật 2 kg. Gia tốc của vật là:
    5 m/s² | 20 m/s² | 0,2 m/s² | 12 m/s²
    $a = \dfrac{F}{m} = \dfrac{10}{2} = 5$ (m/s²).
    Lực và phản lực có đặc điểm nào?
    Cùng độ lớn, ngược chiều, đặt vào hai vật | Cùng độ lớn, cùng chiều | Đặt vào cùng một vật | Phản lực luôn nhỏ hơn lực
    Vì đặt vào hai vật khác nhau nên chúng không cân bằng nhau.
    Xe buýt đang chạy thì phanh gấp. Hành khách bị:
    Ngả về phía trước | Ngả về phía sau | Ngả sang trái | Đứng yên như cũ
    Do quán tính, phần thân trên tiếp tục chuyển động về phía trước.`,
  'Động lượng': ask`
    Động lượng của vật khối lượng $m$, vận tốc $\vec{v}$ là:
    $\vec{p} = m\vec{v}$ | $\vec{p} = \dfrac{1}{2}m\vec{v}$ | $\vec{p} = \dfrac{\vec{v}}{m}$ | $\vec{p} = m^2\vec{v}$
    Động lượng là đại lượng vectơ, cùng hướng với vận tốc.
    Đơn vị của động lượng là:
    kg·m/s | kg·m/s² | J | N
    Đơn vị của khối lượng nhân với đơn vị của vận tốc.
    Vật 2 kg chuyển động với tốc độ 3 m/s. Độ lớn động lượng là:
    6 kg·m/s | 9 kg·m/s | 1,5 kg·m/s | 18 kg·m/s
    $p = mv = 2 \cdot 3 = 6$.
    Động lượng của một hệ được bảo toàn khi hệ đó là:
    Hệ kín (cô lập) | Hệ có ma sát với mặt đường | Hệ chịu ngoại lực bất kì | Hệ chỉ có một vật đang rơi
    Tổng ngoại lực tác dụng lên hệ khi đó bằng không.
    Xe 1 kg chạy với tốc độ 4 m/s tới dính vào xe 3 kg đang đứng yên. Bỏ qua ma sát, tốc độ sau va chạm là:
    1 m/s | 4 m/s | 2 m/s | 1,33 m/s
    $1 \cdot 4 = (1 + 3)v$ nên $v = 1$ (m/s).`,
  'Công và công suất': ask`
    Đơn vị của công là:
    jun (J) | oát (W) | niutơn (N) | paxcan (Pa)
    1 J = 1 N·m.
    Lực 20 N kéo vật đi 5 m theo hướng của lực. Công của lực là:
    100 J | 4 J | 25 J | 15 J
    $A = Fs = 20 \cdot 5 = 100$ (J).
    Máy thực hiện công 600 J trong 10 s. Công suất của máy là:
    60 W | 6 000 W | 590 W | 6 W
    $P = \dfrac{A}{t} = \dfrac{600}{10} = 60$ (W).
    Lực vuông góc với hướng chuyển động thực hiện công bằng:
    0 | $Fs$ | $-Fs$ | $\dfrac{Fs}{2}$
    $A = Fs\cos 90^\circ = 0$.
    Lực 10 N hợp với hướng dịch chuyển góc $60^\circ$, vật đi được 4 m. Công của lực là:
    20 J | 40 J | 34,6 J | 2,5 J
    $A = Fs\cos\alpha = 10 \cdot 4 \cdot 0{,}5 = 20$ (J).`,
};
