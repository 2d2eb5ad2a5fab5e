/*
 * Provides the maths questions, from counting in grade 1 to integrals and conditional probability
 * in grade 12, as one object of topics built by the `ask` tag at load time. Text runs in groups of
 * three lines: question, four options, explanation, with the right option first. Formulas stand
 * between dollar signs in TeX notation, mixed freely with ordinary words. They depend on the tag
 * taking the raw template text: in the cooked text `\times` and `\tan` would begin with a tab,
 * `\ne` with a line break that splits the line, and the double backslash between rows of `cases`
 * would shrink to one.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Two characters need care in formulas. A dollar directly followed by an opening brace would start
 * a template substitution, so sets are written with `\{`. Bars part the options, so absolute
 * values such as `|A|` appear in questions and explanations but not in option lines. A comma is
 * the decimal sign, braced as `0{,}75` so that TeX adds no space after it, and coordinates are
 * therefore parted by semicolons. Wrong options often mirror a slip: for $2x^2 - 5x + 1 = 0$ the
 * discriminant is 25 – 8 = 17, while 33 comes from 25 + 8.
 */
export const maths: Topics = {
  // Lớp 1
  'Các số đến 100': ask`
    Số “bốn mươi lăm” viết là:
    45 | 54 | 40 | 405
    Số đó gồm 4 chục và 5 đơn vị.
    Số 67 gồm mấy chục và mấy đơn vị?
    6 chục và 7 đơn vị | 7 chục và 6 đơn vị | 6 chục và 0 đơn vị | 60 chục và 7 đơn vị
    Chữ số 6 ở hàng chục, chữ số 7 ở hàng đơn vị.
    Số liền sau của 99 là:
    100 | 98 | 90 | 10
    99 thêm 1 là 100.
    Số nào lớn nhất?
    91 | 19 | 89 | 90
    91 có 9 chục và 1 đơn vị, hơn 90 một đơn vị.
    Số liền trước của 50 là:
    49 | 51 | 40 | 48
    50 bớt 1 là 49.`,
  'Cộng trừ trong phạm vi 20': ask`
    8 + 5 = ?
    13 | 12 | 14 | 3
    8 thêm 2 là 10, thêm 3 nữa là 13.
    15 – 7 = ?
    8 | 7 | 9 | 12
    15 bớt 5 còn 10, bớt 2 nữa còn 8.
    Nam có 9 quả bóng, mẹ cho thêm 6 quả. Nam có tất cả mấy quả bóng?
    15 quả | 14 quả | 16 quả | 3 quả
    9 + 6 = 15.
    Số nào điền được vào chỗ chấm: … + 6 = 14?
    8 | 7 | 9 | 20
    Vì 8 + 6 = 14.
    17 – 5 – 2 = ?
    10 | 14 | 12 | 11
    17 – 5 = 12, 12 – 2 = 10.`,
  'Hình vuông, hình tròn': ask`
    Bánh xe đạp có dạng hình gì?
    Hình tròn | Hình vuông | Hình tam giác | Hình chữ nhật
    Bánh xe tròn nên lăn được.
    Hình vuông có mấy cạnh?
    4 cạnh | 3 cạnh | 5 cạnh | 2 cạnh
    Hình vuông có 4 cạnh dài bằng nhau.
    Hình nào không có cạnh nào thẳng?
    Hình tròn | Hình vuông | Hình tam giác | Hình chữ nhật
    Đường viền của hình tròn cong đều.
    Đồ vật nào thường có dạng hình vuông?
    Viên gạch lát nền | Cái đĩa | Đồng xu | Quả bóng
    Viên gạch lát nền thường có 4 cạnh bằng nhau.
    Cần ít nhất mấy hình vuông nhỏ giống nhau để ghép thành một hình vuông lớn hơn?
    4 hình | 2 hình | 3 hình | 5 hình
    Ghép 2 hàng, mỗi hàng 2 hình vuông nhỏ.`,
  'Xem đồng hồ': ask`
    Kim ngắn chỉ số 8, kim dài chỉ số 12. Đồng hồ chỉ mấy giờ?
    8 giờ | 12 giờ | 7 giờ | 9 giờ
    Kim dài chỉ số 12, kim ngắn chỉ số nào thì là giờ đó.
    Lúc 3 giờ đúng, kim dài chỉ số mấy?
    12 | 3 | 6 | 9
    Khi đồng hồ chỉ giờ đúng, kim dài luôn chỉ số 12.
    Lúc 7 giờ đúng, kim ngắn chỉ số mấy?
    7 | 12 | 6 | 1
    Kim ngắn là kim chỉ giờ.
    Bây giờ là 9 giờ. Hai giờ nữa là mấy giờ?
    11 giờ | 10 giờ | 12 giờ | 7 giờ
    9 + 2 = 11.
    Em đến thư viện lúc 8 giờ và ra về lúc 10 giờ. Em ở thư viện mấy giờ?
    2 giờ | 1 giờ | 8 giờ | 18 giờ
    Từ 8 giờ đến 10 giờ là 2 giờ.`,

  // Lớp 3
  'Bảng nhân và bảng chia': ask`
    7 × 8 = ?
    56 | 54 | 48 | 63
    Theo bảng nhân 7: 7 × 8 = 56.
    63 : 9 = ?
    7 | 6 | 8 | 9
    Vì 9 × 7 = 63 nên 63 : 9 = 7.
    Có 6 đĩa cam, mỗi đĩa 4 quả. Có tất cả bao nhiêu quả cam?
    24 quả | 10 quả | 20 quả | 28 quả
    Có tất cả 4 × 6 = 24 (quả cam).
    Cắm đều 45 bông hoa vào 5 lọ. Mỗi lọ có mấy bông hoa?
    9 bông | 8 bông | 40 bông | 50 bông
    Mỗi lọ có 45 : 5 = 9 (bông hoa).
    Số nào điền được vào chỗ chấm: … × 6 = 42?
    7 | 6 | 8 | 36
    Muốn tìm thừa số chưa biết, ta lấy tích chia cho thừa số kia: 42 : 6 = 7.
    Gấp 8 lên 4 lần thì được số nào?
    32 | 12 | 28 | 2
    Muốn gấp một số lên nhiều lần, ta lấy số đó nhân với số lần: 8 × 4 = 32.
    Anh có 18 viên bi. Số bi của em bằng số bi của anh giảm đi 3 lần. Em có mấy viên bi?
    6 viên | 15 viên | 21 viên | 54 viên
    Giảm đi 3 lần là chia cho 3: 18 : 3 = 6 (viên bi).`,
  'Các số đến 100 000': ask`
    Số “ba mươi lăm nghìn hai trăm linh tư” viết là:
    35 204 | 35 240 | 35 024 | 30 524
    Số đó gồm 35 nghìn, 2 trăm, 0 chục và 4 đơn vị: 35 204.
    Trong số 47 215, chữ số 7 thuộc hàng nào?
    Hàng nghìn | Hàng chục nghìn | Hàng trăm | Hàng chục
    Từ phải sang trái: 5 đơn vị, 1 chục, 2 trăm, 7 nghìn, 4 chục nghìn.
    Số liền sau của 9 999 là số nào?
    10 000 | 9 998 | 9 990 | 100 000
    Số liền sau hơn số đó 1 đơn vị: 9 999 + 1 = 10 000.
    Số nào lớn nhất?
    80 912 | 80 219 | 79 999 | 80 129
    Ba số có 80 nghìn đều lớn hơn 79 999. So sánh tiếp hàng trăm: 9 > 2 > 1.
    25 600 + 14 300 = ?
    39 900 | 39 300 | 40 900 | 38 900
    25 600 + 14 300 = 39 900.
    Làm tròn số 48 620 đến hàng nghìn thì được số nào?
    49 000 | 48 000 | 48 600 | 50 000
    Chữ số hàng trăm là 6, lớn hơn 5, nên ta làm tròn lên 49 000.
    Một trại có 12 500 con gà và đã bán 4 200 con. Trại còn lại bao nhiêu con gà?
    8 300 con | 8 700 con | 7 300 con | 16 700 con
    Trại còn lại 12 500 – 4 200 = 8 300 (con gà).`,
  'Chu vi và diện tích': ask`
    Chu vi của hình vuông có cạnh 6 cm là:
    24 cm | 12 cm | 18 cm | 36 cm
    Chu vi hình vuông bằng độ dài cạnh nhân với 4: 6 × 4 = 24 (cm).
    Hình tam giác có ba cạnh dài 3 cm, 4 cm và 5 cm. Chu vi của nó là:
    12 cm | 7 cm | 9 cm | 60 cm
    Chu vi là tổng độ dài ba cạnh: 3 + 4 + 5 = 12 (cm).
    Hình chữ nhật dài 8 cm, rộng 5 cm. Chu vi của nó là:
    26 cm | 13 cm | 21 cm | 40 cm
    Ta lấy chiều dài cộng chiều rộng rồi nhân với 2: (8 + 5) × 2 = 26 (cm).
    Hình chữ nhật dài 9 cm, rộng 4 cm. Diện tích của nó là:
    36 cm² | 13 cm² | 26 cm² | 72 cm²
    Diện tích bằng chiều dài nhân với chiều rộng: 9 × 4 = 36 (cm²).
    Diện tích của hình vuông có cạnh 7 cm là:
    49 cm² | 28 cm² | 14 cm² | 42 cm²
    Diện tích hình vuông bằng cạnh nhân với cạnh: 7 × 7 = 49 (cm²).
    Một hình vuông có chu vi 20 cm. Diện tích của hình vuông đó là:
    25 cm² | 20 cm² | 40 cm² | 100 cm²
    Cạnh hình vuông là 20 : 4 = 5 (cm), diện tích là 5 × 5 = 25 (cm²).
    Sân hình chữ nhật dài 10 m, chiều rộng bằng một nửa chiều dài. Chu vi của sân là:
    30 m | 15 m | 20 m | 50 m
    Chiều rộng là 10 : 2 = 5 (m), chu vi là (10 + 5) × 2 = 30 (m).`,
  'Tháng và năm': ask`
    Một năm có bao nhiêu tháng?
    12 tháng | 10 tháng | 7 tháng | 30 tháng
    Một năm có 12 tháng, từ tháng Một đến tháng Mười hai.
    Tháng nào có 30 ngày?
    Tháng Tư | Tháng Một | Tháng Bảy | Tháng Tám
    Các tháng có 30 ngày là tháng Tư, tháng Sáu, tháng Chín và tháng Mười một.
    Ngay sau ngày 30 tháng 6 là ngày nào?
    Ngày 1 tháng 7 | Ngày 31 tháng 6 | Ngày 1 tháng 6 | Ngày 29 tháng 6
    Tháng Sáu có 30 ngày, nên ngày tiếp theo là ngày 1 tháng 7.
    Ngày 5 tháng 5 là thứ Hai. Thứ Hai tuần sau là ngày nào?
    Ngày 12 tháng 5 | Ngày 10 tháng 5 | Ngày 11 tháng 5 | Ngày 13 tháng 5
    Một tuần có 7 ngày: 5 + 7 = 12.
    3 năm có bao nhiêu tháng?
    36 tháng | 15 tháng | 30 tháng | 21 tháng
    Mỗi năm có 12 tháng: 12 × 3 = 36 (tháng).
    Tháng Hai năm nay có 28 ngày. Tháng Hai có đúng mấy tuần?
    4 tuần | 3 tuần | 5 tuần | 7 tuần
    Mỗi tuần có 7 ngày: 28 : 7 = 4 (tuần).
    Ngày 28 tháng 8 là thứ Năm. Ngày 2 tháng 9 cùng năm là thứ mấy?
    Thứ Ba | Thứ Hai | Thứ Tư | Chủ nhật
    Tháng Tám có 31 ngày. Từ 28 tháng 8 đến 2 tháng 9 là 5 ngày: thứ Sáu, thứ Bảy, Chủ nhật, thứ Hai, thứ Ba.`,

  // Lớp 4
  'Phân số': ask`
    Một hình tròn chia thành 4 phần bằng nhau, tô màu 3 phần. Phân số chỉ phần tô màu là:
    $\dfrac{3}{4}$ | $\dfrac{4}{3}$ | $\dfrac{1}{4}$ | $\dfrac{3}{7}$
    Mẫu số là số phần bằng nhau, tử số là số phần đã tô màu.
    Rút gọn phân số $\dfrac{12}{18}$ được phân số tối giản nào?
    $\dfrac{2}{3}$ | $\dfrac{6}{9}$ | $\dfrac{3}{2}$ | $\dfrac{4}{9}$
    Chia cả tử số và mẫu số cho 6.
    Phân số nào lớn hơn 1?
    $\dfrac{7}{5}$ | $\dfrac{5}{7}$ | $\dfrac{5}{5}$ | $\dfrac{4}{9}$
    Phân số có tử số lớn hơn mẫu số thì lớn hơn 1.
    $\dfrac{1}{2} + \dfrac{1}{4}$ bằng:
    $\dfrac{3}{4}$ | $\dfrac{2}{6}$ | $\dfrac{2}{4}$ | $\dfrac{1}{6}$
    $\dfrac{1}{2} = \dfrac{2}{4}$ nên tổng là $\dfrac{2}{4} + \dfrac{1}{4} = \dfrac{3}{4}$.
    Lớp có 20 học sinh, $\dfrac{2}{5}$ số đó là nữ. Lớp có bao nhiêu học sinh nữ?
    8 bạn | 4 bạn | 10 bạn | 12 bạn
    $20 \times \dfrac{2}{5} = 8$ (bạn).`,
  'Hình bình hành và hình thoi': ask`
    Hình bình hành có đặc điểm nào?
    Hai cặp cạnh đối diện song song và bằng nhau | Bốn góc vuông | Chỉ có một cặp cạnh song song | Có ba cạnh
    Đó là đặc điểm dùng để nhận ra hình bình hành.
    Hình thoi có:
    Bốn cạnh bằng nhau | Bốn góc luôn vuông | Đúng hai cạnh bằng nhau | Chỉ một cặp cạnh song song
    Hình thoi có hai cặp cạnh đối diện song song và bốn cạnh bằng nhau.
    Hình bình hành ABCD có AB = 7 cm. Cạnh nào cũng dài 7 cm?
    Cạnh CD | Cạnh BC | Cạnh AD | Không có cạnh nào
    AB và CD là hai cạnh đối diện nên bằng nhau.
    Hình thoi có cạnh 5 cm. Tổng độ dài bốn cạnh là:
    20 cm | 10 cm | 15 cm | 25 cm
    5 × 4 = 20 (cm).
    Hình bình hành có hai cạnh dài 6 cm và 4 cm. Tổng độ dài bốn cạnh là:
    20 cm | 10 cm | 24 cm | 16 cm
    (6 + 4) × 2 = 20 (cm).`,
  'Tìm số trung bình cộng': ask`
    Số trung bình cộng của 4 và 8 là:
    6 | 12 | 4 | 32
    (4 + 8) : 2 = 6.
    Số trung bình cộng của 10, 20 và 60 là:
    30 | 20 | 45 | 90
    (10 + 20 + 60) : 3 = 30.
    Ba ngày, cửa hàng bán được 12, 15 và 18 quyển vở. Trung bình mỗi ngày bán được:
    15 quyển | 12 quyển | 18 quyển | 45 quyển
    (12 + 15 + 18) : 3 = 15 (quyển).
    Số trung bình cộng của hai số là 20. Tổng của hai số đó là:
    40 | 10 | 20 | 22
    20 × 2 = 40.
    Số trung bình cộng của hai số là 20, một số là 14. Số kia là:
    26 | 6 | 17 | 34
    Tổng hai số là 20 × 2 = 40, số kia là 40 – 14 = 26.`,
  'Góc và đơn vị đo góc': ask`
    Góc vuông có số đo:
    90° | 60° | 45° | 180°
    Dùng ê ke hoặc thước đo góc để kiểm tra góc vuông.
    Góc nào lớn hơn góc vuông và bé hơn góc bẹt?
    Góc tù | Góc nhọn | Góc vuông | Góc bẹt
    Góc tù lớn hơn 90° và bé hơn 180°.
    Góc 60° là góc gì?
    Góc nhọn | Góc vuông | Góc tù | Góc bẹt
    60° bé hơn 90°.
    Lúc 3 giờ đúng, kim giờ và kim phút tạo thành góc gì?
    Góc vuông | Góc nhọn | Góc tù | Góc bẹt
    Kim phút chỉ số 12, kim giờ chỉ số 3: góc 90°.
    Góc bẹt bằng mấy góc vuông?
    2 góc vuông | 1 góc vuông | 3 góc vuông | 4 góc vuông
    180° = 90° × 2.`,

  // Lớp 6
  'Số tự nhiên và các phép tính': ask`
    $2^3$ bằng:
    $8$ | $6$ | $9$ | $5$
    $2^3 = 2 \cdot 2 \cdot 2 = 8$.
    $3 + 4 \cdot 5$ bằng:
    $23$ | $35$ | $17$ | $60$
    Nhân trước, cộng sau: $3 + 20 = 23$.
    Số nào chia hết cho 9?
    $423$ | $413$ | $433$ | $419$
    $4 + 2 + 3 = 9$ chia hết cho 9.
    ƯCLN$(12, 18)$ bằng:
    $6$ | $3$ | $2$ | $36$
    $12 = 2^2 \cdot 3$, $18 = 2 \cdot 3^2$ nên ƯCLN là $2 \cdot 3 = 6$.
    Đèn xanh nháy 4 giây một lần, đèn đỏ 6 giây một lần. Hai đèn vừa cùng nháy. Sau ít nhất bao lâu chúng lại cùng nháy?
    12 giây | 10 giây | 24 giây | 2 giây
    BCNN$(4, 6) = 12$.`,
  'Số nguyên': ask`
    $(-5) + 8$ bằng:
    $3$ | $-3$ | $13$ | $-13$
    Hai số khác dấu: lấy $8 - 5$, kết quả mang dấu của số 8.
    Số nào nhỏ nhất?
    $-7$ | $-2$ | $0$ | $5$
    Trên trục số nằm ngang, $-7$ ở bên trái các số kia.
    $(-4) \cdot (-6)$ bằng:
    $24$ | $-24$ | $-10$ | $10$
    Tích của hai số nguyên âm là số nguyên dương.
    $-12 - (-5)$ bằng:
    $-7$ | $-17$ | $7$ | $17$
    $-12 - (-5) = -12 + 5 = -7$.
    Buổi sáng nhiệt độ là $-3$ °C, đến trưa tăng thêm 8 °C. Nhiệt độ buổi trưa là:
    $5$ °C | $-5$ °C | $11$ °C | $-11$ °C
    $-3 + 8 = 5$.`,
  'Phân số và số thập phân': ask`
    Phân số nào bằng $\dfrac{-2}{3}$?
    $\dfrac{4}{-6}$ | $\dfrac{4}{6}$ | $\dfrac{-4}{9}$ | $\dfrac{-3}{2}$
    Nhân cả tử và mẫu của $\dfrac{-2}{3}$ với $-2$.
    $\dfrac{3}{4}$ viết dưới dạng số thập phân là:
    $0{,}75$ | $0{,}34$ | $3{,}4$ | $0{,}7$
    $\dfrac{3}{4} = \dfrac{75}{100} = 0{,}75$.
    $\dfrac{2}{3} + \dfrac{1}{6}$ bằng:
    $\dfrac{5}{6}$ | $\dfrac{3}{9}$ | $\dfrac{1}{2}$ | $\dfrac{2}{18}$
    $\dfrac{4}{6} + \dfrac{1}{6} = \dfrac{5}{6}$.
    $1{,}25 \cdot 4$ bằng:
    $5$ | $4{,}25$ | $50$ | $0{,}5$
    $125 \cdot 4 = 500$, lùi dấu phẩy hai chữ số được $5$.
    Một chiếc áo giá 80 000 đồng được giảm 25%. Giá còn lại là:
    60 000 đồng | 55 000 đồng | 20 000 đồng | 75 000 đồng
    Số tiền giảm là 80 000 · 25% = 20 000 (đồng).`,
  'Hình có trục đối xứng': ask`
    Hình tròn có bao nhiêu trục đối xứng?
    Vô số | 1 | 2 | 4
    Mọi đường thẳng đi qua tâm đều là trục đối xứng.
    Chữ cái in hoa nào có trục đối xứng?
    A | N | S | Z
    Chữ A có trục đối xứng thẳng đứng.
    Hình vuông có bao nhiêu trục đối xứng?
    4 | 1 | 2 | 8
    Đó là hai đường chéo và hai đường thẳng đi qua trung điểm các cạnh đối diện.
    Hình chữ nhật có hai cạnh kề dài khác nhau có bao nhiêu trục đối xứng?
    2 | 0 | 1 | 4
    Hai đường chéo của hình chữ nhật này không phải là trục đối xứng.
    Hình nào có đúng ba trục đối xứng?
    Tam giác đều | Hình vuông | Hình tròn | Hình chữ nhật
    Mỗi trục đi qua một đỉnh và trung điểm cạnh đối diện.`,

  // Lớp 8
  'Hằng đẳng thức đáng nhớ': ask`
    $(x + 3)^2$ bằng:
    $x^2 + 6x + 9$ | $x^2 + 9$ | $x^2 + 3x + 9$ | $x^2 - 6x + 9$
    $(A + B)^2 = A^2 + 2AB + B^2$.
    $x^2 - 16$ phân tích thành nhân tử là:
    $(x - 4)(x + 4)$ | $(x - 4)^2$ | $(x - 8)(x + 2)$ | $(x + 4)^2$
    $A^2 - B^2 = (A - B)(A + B)$.
    $(2x - 1)^2$ bằng:
    $4x^2 - 4x + 1$ | $4x^2 - 1$ | $2x^2 - 4x + 1$ | $4x^2 - 2x + 1$
    $(2x)^2 - 2 \cdot 2x \cdot 1 + 1 = 4x^2 - 4x + 1$.
    $x^3 + 8$ bằng:
    $(x + 2)(x^2 - 2x + 4)$ | $(x + 2)(x^2 + 2x + 4)$ | $(x + 2)^3$ | $(x + 2)(x^2 - 4x + 4)$
    $A^3 + B^3 = (A + B)(A^2 - AB + B^2)$ với $B = 2$.
    Tính nhanh $101^2$ được:
    $10\,201$ | $10\,001$ | $10\,101$ | $10\,121$
    $(100 + 1)^2 = 10\,000 + 200 + 1$.`,
  'Phân thức đại số': ask`
    Điều kiện xác định của phân thức $\dfrac{1}{x - 2}$ là:
    $x \ne 2$ | $x \ne 0$ | $x \ne -2$ | $x > 2$
    Mẫu thức phải khác 0.
    Với $x \ne 3$, rút gọn $\dfrac{x^2 - 9}{x - 3}$ được:
    $x + 3$ | $x - 3$ | $x - 9$ | $x$
    $x^2 - 9 = (x - 3)(x + 3)$.
    $\dfrac{1}{x} + \dfrac{2}{x}$ bằng:
    $\dfrac{3}{x}$ | $\dfrac{3}{2x}$ | $\dfrac{2}{x^2}$ | $\dfrac{3}{x^2}$
    Cộng các tử thức, giữ nguyên mẫu thức.
    $\dfrac{2}{x} \cdot \dfrac{x^2}{4}$ bằng:
    $\dfrac{x}{2}$ | $\dfrac{2}{x}$ | $2x$ | $\dfrac{x^2}{2}$
    $\dfrac{2x^2}{4x} = \dfrac{x}{2}$.
    $\dfrac{1}{x - 1} + \dfrac{1}{x + 1}$ bằng:
    $\dfrac{2x}{x^2 - 1}$ | $\dfrac{2}{2x}$ | $\dfrac{2}{x^2 - 1}$ | $\dfrac{2x}{x^2 + 1}$
    Quy đồng: $\dfrac{(x + 1) + (x - 1)}{(x - 1)(x + 1)} = \dfrac{2x}{x^2 - 1}$.`,
  'Tứ giác': ask`
    Tổng các góc của một tứ giác bằng:
    $360^\circ$ | $180^\circ$ | $270^\circ$ | $540^\circ$
    Một đường chéo chia tứ giác thành hai tam giác: $180^\circ \cdot 2$.
    Tứ giác có ba góc $80^\circ$, $100^\circ$ và $70^\circ$. Góc còn lại bằng:
    $110^\circ$ | $100^\circ$ | $90^\circ$ | $120^\circ$
    $360^\circ - 80^\circ - 100^\circ - 70^\circ = 110^\circ$.
    Hình bình hành có một góc vuông là:
    Hình chữ nhật | Hình thoi | Hình thang vuông, không phải hình chữ nhật | Luôn là hình vuông
    Các góc còn lại khi đó cũng vuông.
    Hai đường chéo của hình thoi có tính chất nào?
    Vuông góc với nhau | Luôn bằng nhau | Song song với nhau | Không cắt nhau
    Chúng còn cắt nhau tại trung điểm của mỗi đường.
    Hình thoi có hai đường chéo dài 6 cm và 8 cm. Cạnh của hình thoi dài:
    5 cm | 7 cm | 10 cm | 14 cm
    Nửa hai đường chéo là 3 cm và 4 cm: $\sqrt{3^2 + 4^2} = 5$ (cm).`,
  'Định lí Thalès': ask`
    Tam giác $ABC$ có $M$ trên $AB$, $N$ trên $AC$ và $MN \parallel BC$. Hệ thức nào đúng?
    $\dfrac{AM}{AB} = \dfrac{AN}{AC}$ | $\dfrac{AM}{MB} = \dfrac{NC}{AN}$ | $\dfrac{AM}{AB} = \dfrac{AC}{AN}$ | $\dfrac{AM}{AB} = \dfrac{AN}{NC}$
    Đường thẳng song song với một cạnh định ra trên hai cạnh kia những đoạn thẳng tương ứng tỉ lệ.
    Đường trung bình của tam giác ứng với cạnh dài 12 cm có độ dài:
    6 cm | 12 cm | 4 cm | 24 cm
    Đường trung bình bằng nửa cạnh song song với nó.
    Tam giác $ABC$ có $MN \parallel BC$ ($M \in AB$, $N \in AC$), $AM = 2$, $MB = 3$, $AN = 4$. Độ dài $NC$ là:
    $6$ | $5$ | $\dfrac{8}{3}$ | $10$
    $\dfrac{AM}{MB} = \dfrac{AN}{NC}$ nên $NC = \dfrac{3 \cdot 4}{2} = 6$.
    $AD$ là đường phân giác của tam giác $ABC$ ($D \in BC$). Hệ thức nào đúng?
    $\dfrac{DB}{DC} = \dfrac{AB}{AC}$ | $\dfrac{DB}{DC} = \dfrac{AC}{AB}$ | $DB = DC$ | $\dfrac{DB}{BC} = \dfrac{AB}{AC}$
    Đường phân giác chia cạnh đối diện thành hai đoạn tỉ lệ với hai cạnh kề.
    Tam giác $ABC$ có $AB = 4$ cm, $AC = 6$ cm, $BC = 5$ cm, đường phân giác $AD$. Độ dài $DB$ là:
    2 cm | 3 cm | 2,5 cm | 4 cm
    $\dfrac{DB}{DC} = \dfrac{4}{6} = \dfrac{2}{3}$ và $DB + DC = 5$ nên $DB = 2$ (cm).`,

  // Lớp 9
  'Phương trình bậc hai một ẩn': ask`
    Phương trình nào là phương trình bậc hai một ẩn?
    $x^2 - 3x + 2 = 0$ | $2x - 5 = 0$ | $x^3 - x = 0$ | $0x^2 + 4x - 1 = 0$
    Phương trình bậc hai một ẩn có dạng $ax^2 + bx + c = 0$ với $a \ne 0$.
    Biệt thức $\Delta$ của phương trình $2x^2 - 5x + 1 = 0$ bằng:
    $17$ | $33$ | $23$ | $21$
    $\Delta = b^2 - 4ac = (-5)^2 - 4 \cdot 2 \cdot 1 = 17$.
    Phương trình $x^2 - 7x + 12 = 0$ có hai nghiệm là:
    $3$ và $4$ | $-3$ và $-4$ | $2$ và $6$ | $1$ và $12$
    $x^2 - 7x + 12 = (x - 3)(x - 4)$.
    Tổng hai nghiệm của phương trình $3x^2 - 9x + 2 = 0$ bằng:
    $3$ | $-3$ | $9$ | $\dfrac{2}{3}$
    Phương trình có $\Delta = 57 > 0$. Theo định lí Viète, $x_1 + x_2 = -\dfrac{b}{a} = 3$.
    Phương trình nào vô nghiệm?
    $x^2 + x + 3 = 0$ | $x^2 - 4x + 4 = 0$ | $x^2 + 3x - 1 = 0$ | $2x^2 - 5x + 2 = 0$
    $x^2 + x + 3 = 0$ có $\Delta = 1 - 12 = -11 < 0$.
    Phương trình $x^2 - 4x + m = 0$ có nghiệm kép khi:
    $m = 4$ | $m = -4$ | $m = 2$ | $m = 16$
    $\Delta' = 4 - m = 0$ khi $m = 4$.
    Mảnh đất hình chữ nhật có chiều dài hơn chiều rộng 5 m, diện tích 150 m². Chiều rộng của mảnh đất là:
    10 m | 15 m | 12 m | 25 m
    Gọi chiều rộng là $x$ (m), $x > 0$. Từ $x(x + 5) = 150$ ta có $x = 10$ (loại $x = -15$).`,
  'Hệ hai phương trình bậc nhất': ask`
    Phương trình nào là phương trình bậc nhất hai ẩn?
    $2x - 3y = 5$ | $x^2 + y = 1$ | $xy = 4$ | $0x + 0y = 3$
    Phương trình bậc nhất hai ẩn có dạng $ax + by = c$, trong đó $a$ và $b$ không cùng bằng 0.
    Cặp số nào là nghiệm của hệ phương trình $\begin{cases} x + y = 5 \\ x - y = 1 \end{cases}$?
    $(3; 2)$ | $(2; 3)$ | $(4; 1)$ | $(5; 0)$
    Thay vào: $3 + 2 = 5$ và $3 - 2 = 1$.
    Cộng từng vế hai phương trình của hệ $\begin{cases} 3x + 2y = 4 \\ x - 2y = 4 \end{cases}$, ta được:
    $4x = 8$ | $2x = 0$ | $4x = 0$ | $4x + 4y = 8$
    $2y$ và $-2y$ triệt tiêu nhau, còn lại $3x + x = 4 + 4$.
    Nghiệm của hệ phương trình $\begin{cases} 2x + y = 7 \\ x - y = 2 \end{cases}$ là:
    $(3; 1)$ | $(1; 3)$ | $(2; 3)$ | $(4; -1)$
    Cộng từng vế: $3x = 9$ nên $x = 3$, suy ra $y = 3 - 2 = 1$.
    Hệ phương trình $\begin{cases} x + 2y = 3 \\ 2x + 4y = 5 \end{cases}$ có bao nhiêu nghiệm?
    Vô nghiệm | Một nghiệm | Hai nghiệm | Vô số nghiệm
    Nhân hai vế của phương trình đầu với 2 được $2x + 4y = 6$, trái với $2x + 4y = 5$.
    Biết $(2; 1)$ là nghiệm của phương trình $ax + y = 5$. Giá trị của $a$ là:
    $2$ | $3$ | $1$ | $-2$
    Thay $x = 2$, $y = 1$ được $2a + 1 = 5$ nên $a = 2$.
    Mua 3 quyển vở và 2 cái bút hết 34 000 đồng; mua 1 quyển vở và 1 cái bút hết 14 000 đồng. Giá một quyển vở là:
    6 000 đồng | 8 000 đồng | 7 000 đồng | 10 000 đồng
    2 quyển vở và 2 cái bút hết 28 000 đồng, nên một quyển vở giá 34 000 – 28 000 = 6 000 (đồng).`,
  'Căn bậc hai và căn bậc ba': ask`
    Các căn bậc hai của 49 là:
    $7$ và $-7$ | Chỉ $7$ | Chỉ $-7$ | $49$ và $-49$
    Số dương 49 có hai căn bậc hai là $\sqrt{49} = 7$ và $-\sqrt{49} = -7$.
    $\sqrt[3]{-27}$ bằng:
    $-3$ | $3$ | $-9$ | Không tồn tại
    $(-3)^3 = -27$. Số thực nào cũng có đúng một căn bậc ba.
    Điều kiện xác định của $\sqrt{x - 3}$ là:
    $x \ge 3$ | $x > 3$ | $x \le 3$ | $x \ge -3$
    Biểu thức dưới dấu căn không âm: $x - 3 \ge 0$.
    Rút gọn $\sqrt{12} + \sqrt{27}$ được:
    $5\sqrt{3}$ | $\sqrt{39}$ | $6\sqrt{3}$ | $13\sqrt{3}$
    $\sqrt{12} + \sqrt{27} = 2\sqrt{3} + 3\sqrt{3} = 5\sqrt{3}$.
    Trục căn thức ở mẫu của $\dfrac{6}{\sqrt{3}}$ được:
    $2\sqrt{3}$ | $3\sqrt{2}$ | $6\sqrt{3}$ | $\sqrt{3}$
    $\dfrac{6}{\sqrt{3}} = \dfrac{6\sqrt{3}}{3} = 2\sqrt{3}$.
    Giá trị của $\sqrt{(2 - \sqrt{5})^2}$ là:
    $\sqrt{5} - 2$ | $2 - \sqrt{5}$ | $2 + \sqrt{5}$ | $-3$
    $\sqrt{A^2} = |A|$, mà $2 < \sqrt{5}$ nên $|2 - \sqrt{5}| = \sqrt{5} - 2$.
    Một bể nước hình lập phương chứa được 64 m³. Cạnh của bể (bỏ qua bề dày thành bể) dài:
    4 m | 8 m | 16 m | 32 m
    Cạnh của bể là $\sqrt[3]{64} = 4$ (m).`,
  'Hệ thức lượng trong tam giác vuông': ask`
    Tam giác $ABC$ vuông tại $A$. Tỉ số nào bằng $\sin B$?
    $\dfrac{AC}{BC}$ | $\dfrac{AB}{BC}$ | $\dfrac{AC}{AB}$ | $\dfrac{AB}{AC}$
    Sin của góc nhọn bằng cạnh đối chia cho cạnh huyền.
    $\tan 45^\circ$ bằng:
    $1$ | $\sqrt{3}$ | $\dfrac{\sqrt{3}}{3}$ | $\dfrac{\sqrt{2}}{2}$
    Tam giác vuông có góc $45^\circ$ là tam giác vuông cân: cạnh đối bằng cạnh kề.
    $\sin 35^\circ$ bằng:
    $\cos 55^\circ$ | $\sin 55^\circ$ | $\cos 35^\circ$ | $\tan 55^\circ$
    $35^\circ + 55^\circ = 90^\circ$: sin của góc này bằng côsin của góc phụ với nó.
    Tam giác $ABC$ vuông tại $A$ có $AB = 3$ cm, $AC = 4$ cm. Giá trị của $\cos B$ là:
    $\dfrac{3}{5}$ | $\dfrac{4}{5}$ | $\dfrac{3}{4}$ | $\dfrac{4}{3}$
    $BC = \sqrt{3^2 + 4^2} = 5$ (cm) nên $\cos B = \dfrac{AB}{BC} = \dfrac{3}{5}$.
    Tam giác $ABC$ vuông tại $A$ có $BC = 10$ cm, $\widehat{C} = 30^\circ$. Độ dài $AB$ là:
    $5$ cm | $5\sqrt{3}$ cm | $10\sqrt{3}$ cm | $20$ cm
    $AB = BC \cdot \sin C = 10 \cdot \dfrac{1}{2} = 5$ (cm).
    Một chiếc thang dài 4 m dựa vào tường, tạo với mặt đất góc $60^\circ$. Chân thang cách tường:
    2 m | 2,3 m | 3,5 m | 6,9 m
    Khoảng cách đó là cạnh kề: $4 \cdot \cos 60^\circ = 2$ (m).
    Tia nắng tạo với mặt đất góc $60^\circ$, một cột đèn có bóng dài 6 m. Cột đèn cao khoảng:
    10,4 m | 3,5 m | 5,2 m | 3 m
    Chiều cao là $6 \cdot \tan 60^\circ = 6\sqrt{3} \approx 10{,}4$ (m).`,
  'Đường tròn': ask`
    Đường tròn có bao nhiêu tâm đối xứng?
    Một | Không có | Hai | Vô số
    Tâm của đường tròn là tâm đối xứng duy nhất của nó.
    Cho đường tròn $(O; 5\text{ cm})$ và điểm $M$ với $OM = 7$ cm. Điểm $M$ nằm ở đâu?
    Ngoài đường tròn | Trên đường tròn | Trong đường tròn | Trùng với tâm
    $OM = 7$ cm lớn hơn bán kính 5 cm.
    Đường thẳng $a$ cách tâm $O$ của đường tròn $(O; 6\text{ cm})$ một khoảng 6 cm. Khi đó $a$ và đường tròn:
    Tiếp xúc nhau | Cắt nhau tại hai điểm | Không giao nhau | Cắt nhau tại ba điểm
    Khoảng cách từ tâm đến đường thẳng bằng bán kính, nên $a$ là tiếp tuyến.
    Góc nội tiếp chắn nửa đường tròn có số đo:
    $90^\circ$ | $180^\circ$ | $60^\circ$ | $45^\circ$
    Góc nội tiếp bằng nửa số đo cung bị chắn: $180^\circ : 2 = 90^\circ$.
    Trên đường tròn $(O)$, góc ở tâm $\widehat{AOB} = 80^\circ$. Góc nội tiếp $\widehat{ACB}$ chắn cung nhỏ $AB$ có số đo:
    $40^\circ$ | $80^\circ$ | $100^\circ$ | $160^\circ$
    Góc nội tiếp bằng nửa góc ở tâm cùng chắn một cung.
    Đường tròn $(O; 5\text{ cm})$ có dây $AB = 8$ cm. Khoảng cách từ $O$ đến $AB$ là:
    3 cm | 4 cm | 6 cm | 2 cm
    Chân đường vuông góc kẻ từ $O$ là trung điểm của $AB$: $\sqrt{5^2 - 4^2} = 3$ (cm).
    Trên đường tròn bán kính 6 cm, cung $60^\circ$ dài:
    $2\pi$ cm | $\pi$ cm | $6\pi$ cm | $12\pi$ cm
    $l = \dfrac{n}{180} \pi R = \dfrac{60}{180} \cdot \pi \cdot 6 = 2\pi$ (cm).`,
  'Tần số và xác suất': ask`
    Điểm kiểm tra của một tổ là 7; 8; 7; 9; 10; 7; 8; 9. Tần số của điểm 7 là:
    3 | 2 | 7 | 8
    Điểm 7 xuất hiện 3 lần.
    Lớp 9A có 40 học sinh, trong đó 10 bạn thích bóng rổ nhất. Tần số tương đối của lựa chọn này là:
    25% | 10% | 40% | 4%
    $\dfrac{10}{40} \cdot 100\% = 25\%$.
    Gieo một con xúc xắc cân đối. Xác suất để xuất hiện mặt có số chấm chẵn là:
    $\dfrac{1}{2}$ | $\dfrac{1}{3}$ | $\dfrac{1}{6}$ | $\dfrac{2}{3}$
    Có 3 kết quả thuận lợi (2, 4, 6) trong 6 kết quả đồng khả năng.
    Gieo một đồng xu hai lần liên tiếp. Không gian mẫu có bao nhiêu phần tử?
    4 | 2 | 3 | 6
    Đó là SS, SN, NS và NN.
    Khảo sát 50 học sinh, tần số tương đối của câu trả lời “đi học bằng xe đạp” là 30%. Có bao nhiêu bạn đi xe đạp?
    15 bạn | 30 bạn | 20 bạn | 3 bạn
    $50 \cdot 30\% = 15$ (bạn).
    Hộp có 3 viên bi đỏ, 5 viên bi xanh và 2 viên bi vàng cùng loại. Lấy ngẫu nhiên một viên. Xác suất để viên bi đó không có màu xanh là:
    $\dfrac{1}{2}$ | $\dfrac{3}{10}$ | $\dfrac{1}{5}$ | $\dfrac{3}{5}$
    Có 3 + 2 = 5 viên không có màu xanh trong 10 viên.
    Gieo đồng thời hai con xúc xắc cân đối. Xác suất để tổng số chấm bằng 7 là:
    $\dfrac{1}{6}$ | $\dfrac{1}{12}$ | $\dfrac{7}{36}$ | $\dfrac{1}{9}$
    Có 6 kết quả thuận lợi (1 và 6, 2 và 5, …, 6 và 1) trong 36 kết quả.`,

  // Lớp 10
  'Mệnh đề và tập hợp': ask`
    Câu nào là mệnh đề?
    7 là số nguyên tố. | Hôm nay trời đẹp quá! | Mấy giờ rồi? | Hãy làm bài tập đi.
    Mệnh đề là câu khẳng định đúng hoặc sai.
    Cho $A = \{1; 2; 3\}$ và $B = \{2; 3; 4\}$. Tập hợp $A \cap B$ là:
    $\{2; 3\}$ | $\{1; 2; 3; 4\}$ | $\{1\}$ | $\{4\}$
    Giao gồm các phần tử thuộc cả hai tập hợp.
    Phủ định của mệnh đề “$\forall x \in \mathbb{R}, x^2 \ge 0$” là:
    $\exists x \in \mathbb{R}, x^2 < 0$ | $\forall x \in \mathbb{R}, x^2 < 0$ | $\exists x \in \mathbb{R}, x^2 \ge 0$ | $\forall x \in \mathbb{R}, x^2 \le 0$
    Phủ định của “với mọi” là “tồn tại”, của $\ge$ là $<$.
    Tập hợp có 3 phần tử có bao nhiêu tập hợp con?
    $8$ | $3$ | $6$ | $9$
    Tập hợp có $n$ phần tử có $2^n$ tập hợp con.
    $(-1; 3] \cap [0; 5)$ bằng:
    $[0; 3]$ | $(-1; 5)$ | $(0; 3)$ | $(-1; 0]$
    Đó là các số $x$ với $0 \le x \le 3$.`,
  'Bất phương trình bậc hai': ask`
    Tập nghiệm của bất phương trình $x^2 - 3x + 2 < 0$ là:
    $(1; 2)$ | $[1; 2]$ | $(-\infty; 1) \cup (2; +\infty)$ | $(-2; -1)$
    Tam thức có nghiệm 1 và 2, hệ số $a > 0$ nên âm ở giữa hai nghiệm.
    Tập nghiệm của bất phương trình $x^2 - 4 \ge 0$ là:
    $(-\infty; -2] \cup [2; +\infty)$ | $[-2; 2]$ | $[2; +\infty)$ | $(-2; 2)$
    Tam thức có nghiệm $\pm 2$, không âm ở ngoài khoảng hai nghiệm.
    Tam thức nào luôn dương với mọi $x$?
    $x^2 + x + 1$ | $x^2 - 2x + 1$ | $x^2 + 3x + 1$ | $-x^2 + x - 1$
    $a = 1 > 0$ và $\Delta = 1 - 4 = -3 < 0$.
    Bất phương trình $x^2 - 6x + 9 \le 0$ có tập nghiệm là:
    $\{3\}$ | $\varnothing$ | $\mathbb{R}$ | $(-\infty; 3]$
    $(x - 3)^2 \le 0$ chỉ khi $x = 3$.
    $x^2 + 2x + m > 0$ với mọi $x$ khi và chỉ khi:
    $m > 1$ | $m \ge 1$ | $m < 1$ | $m > 0$
    $\Delta' = 1 - m < 0$.`,
  Vectơ: ask`
    $\overrightarrow{AB} + \overrightarrow{BC}$ bằng:
    $\overrightarrow{AC}$ | $\overrightarrow{CA}$ | $\overrightarrow{BA}$ | $\overrightarrow{0}$
    Đó là quy tắc ba điểm.
    $ABCD$ là hình bình hành. $\overrightarrow{AB} + \overrightarrow{AD}$ bằng:
    $\overrightarrow{AC}$ | $\overrightarrow{BD}$ | $\overrightarrow{CA}$ | $\overrightarrow{DB}$
    Đó là quy tắc hình bình hành.
    $I$ là trung điểm của đoạn thẳng $AB$. Hệ thức nào đúng?
    $\overrightarrow{IA} + \overrightarrow{IB} = \overrightarrow{0}$ | $\overrightarrow{IA} = \overrightarrow{IB}$ | $\overrightarrow{AI} + \overrightarrow{IB} = \overrightarrow{0}$ | $\overrightarrow{AB} = \overrightarrow{AI}$
    $\overrightarrow{IA}$ và $\overrightarrow{IB}$ là hai vectơ đối nhau.
    Cho $|\vec{a}| = 2$, $|\vec{b}| = 3$ và góc giữa hai vectơ là $60^\circ$. Tích vô hướng $\vec{a} \cdot \vec{b}$ bằng:
    $3$ | $6$ | $3\sqrt{3}$ | $5$
    $2 \cdot 3 \cdot \cos 60^\circ = 3$.
    Hình vuông $ABCD$ có cạnh $a$. Độ dài của $\overrightarrow{AB} + \overrightarrow{AD}$ là:
    $a\sqrt{2}$ | $2a$ | $a$ | $a\sqrt{3}$
    Tổng hai vectơ là $\overrightarrow{AC}$, mà đường chéo dài $a\sqrt{2}$.`,
  'Phương pháp tọa độ': ask`
    Trung điểm của đoạn thẳng nối $A(1; 2)$ và $B(3; 6)$ là:
    $(2; 4)$ | $(4; 8)$ | $(1; 2)$ | $(2; 3)$
    Mỗi toạ độ là trung bình cộng của hai toạ độ tương ứng.
    Khoảng cách giữa $A(1; 2)$ và $B(4; 6)$ là:
    $5$ | $7$ | $25$ | $\sqrt{7}$
    $\sqrt{3^2 + 4^2} = 5$.
    Một vectơ pháp tuyến của đường thẳng $2x - 3y + 5 = 0$ là:
    $(2; -3)$ | $(3; 2)$ | $(2; 3)$ | $(-3; 5)$
    Đường thẳng $ax + by + c = 0$ có vectơ pháp tuyến $(a; b)$.
    Đường tròn $(x - 1)^2 + (y + 2)^2 = 9$ có tâm và bán kính là:
    $I(1; -2)$, $R = 3$ | $I(-1; 2)$, $R = 3$ | $I(1; -2)$, $R = 9$ | $I(1; 2)$, $R = 3$
    So với dạng $(x - a)^2 + (y - b)^2 = R^2$.
    Khoảng cách từ gốc toạ độ đến đường thẳng $3x + 4y - 10 = 0$ là:
    $2$ | $10$ | $5$ | $\dfrac{10}{7}$
    $\dfrac{|-10|}{\sqrt{3^2 + 4^2}} = 2$.`,

  // Lớp 12
  'Khảo sát hàm số': ask`
    Đồ thị hàm số $y = \dfrac{2x + 1}{x - 3}$ có tiệm cận đứng là:
    $x = 3$ | $y = 2$ | $x = -3$ | $x = 2$
    Mẫu bằng 0 tại $x = 3$, khi đó tử bằng $7 \ne 0$.
    Hàm số $y = x^3 - 3x$ nghịch biến trên khoảng nào?
    $(-1; 1)$ | $(1; +\infty)$ | $(-\infty; -1)$ | $(0; 3)$
    $y' = 3x^2 - 3 < 0$ khi $-1 < x < 1$.
    Hàm số $y = x^4 - 2x^2$ có bao nhiêu điểm cực trị?
    $3$ | $1$ | $2$ | $4$
    $y' = 4x(x^2 - 1)$ đổi dấu tại $-1$, $0$ và $1$.
    Giá trị lớn nhất của hàm số $y = x^3 - 3x$ trên đoạn $[0; 2]$ là:
    $2$ | $0$ | $-2$ | $4$
    $y(0) = 0$, $y(1) = -2$, $y(2) = 2$.
    Cắt bốn góc tấm bìa vuông cạnh 12 cm bốn hình vuông cạnh $x$ cm rồi gấp thành hộp không nắp. Thể tích hộp lớn nhất khi:
    $x = 2$ | $x = 3$ | $x = 4$ | $x = 6$
    $V = x(12 - 2x)^2$ có $V' = (12 - 2x)(12 - 6x)$, bằng 0 tại $x = 2$ trên khoảng $(0; 6)$.`,
  'Nguyên hàm và tích phân': ask`
    $\int \cos x \,\mathrm{d}x$ bằng:
    $\sin x + C$ | $-\sin x + C$ | $\cos x + C$ | $-\cos x + C$
    Đạo hàm của $\sin x$ là $\cos x$.
    $\int_0^1 3x^2 \,\mathrm{d}x$ bằng:
    $1$ | $3$ | $6$ | $\dfrac{1}{3}$
    $x^3$ là một nguyên hàm: $1^3 - 0^3 = 1$.
    $\int_1^e \dfrac{1}{x} \,\mathrm{d}x$ bằng:
    $1$ | $e$ | $e - 1$ | $0$
    $\ln e - \ln 1 = 1$.
    Cho $\int_0^2 f(x)\,\mathrm{d}x = 3$ và $\int_2^5 f(x)\,\mathrm{d}x = 4$. Giá trị của $\int_0^5 f(x)\,\mathrm{d}x$ là:
    $7$ | $1$ | $12$ | $-1$
    Cộng tích phân trên hai đoạn liền nhau.
    Diện tích hình phẳng giới hạn bởi $y = x^2$, trục hoành và hai đường thẳng $x = 0$, $x = 3$ là:
    $9$ | $27$ | $3$ | $6$
    $\int_0^3 x^2 \,\mathrm{d}x = \dfrac{3^3}{3} = 9$.`,
  'Tọa độ trong không gian': ask`
    Cho $A(1; 0; 2)$ và $B(3; 2; 3)$. Toạ độ của $\overrightarrow{AB}$ là:
    $(2; 2; 1)$ | $(4; 2; 5)$ | $(-2; -2; -1)$ | $(2; 1; 2{,}5)$
    Lấy toạ độ của $B$ trừ toạ độ của $A$.
    Một vectơ pháp tuyến của mặt phẳng $x - 2y + 2z - 3 = 0$ là:
    $(1; -2; 2)$ | $(1; 2; 2)$ | $(-2; 2; -3)$ | $(1; -2; -3)$
    Lấy các hệ số của $x$, $y$, $z$.
    Mặt cầu $(x - 1)^2 + y^2 + (z + 2)^2 = 16$ có tâm và bán kính là:
    $I(1; 0; -2)$, $R = 4$ | $I(-1; 0; 2)$, $R = 4$ | $I(1; 0; -2)$, $R = 16$ | $I(1; 0; 2)$, $R = 4$
    $R = \sqrt{16} = 4$.
    Khoảng cách từ gốc toạ độ đến mặt phẳng $x - 2y + 2z - 3 = 0$ là:
    $1$ | $3$ | $9$ | $\dfrac{3}{5}$
    $\dfrac{|-3|}{\sqrt{1 + 4 + 4}} = 1$.
    Đường thẳng nào đi qua $M(1; 2; 3)$ và vuông góc với mặt phẳng $2x - y + z = 0$?
    $\dfrac{x - 1}{2} = \dfrac{y - 2}{-1} = \dfrac{z - 3}{1}$ | $\dfrac{x + 1}{2} = \dfrac{y + 2}{-1} = \dfrac{z + 3}{1}$ | $\dfrac{x - 2}{1} = \dfrac{y + 1}{2} = \dfrac{z - 1}{3}$ | $\dfrac{x - 1}{2} = \dfrac{y - 2}{1} = \dfrac{z - 3}{1}$
    Vectơ pháp tuyến $(2; -1; 1)$ của mặt phẳng là một vectơ chỉ phương của đường thẳng.`,
  'Xác suất có điều kiện': ask`
    Với $P(B) > 0$, $P(A \mid B)$ bằng:
    $\dfrac{P(AB)}{P(B)}$ | $\dfrac{P(AB)}{P(A)}$ | $P(A) \cdot P(B)$ | $\dfrac{P(B)}{P(AB)}$
    Đó là xác suất của $A$ khi biết $B$ đã xảy ra.
    Cho $P(B) = 0{,}5$ và $P(AB) = 0{,}2$. Giá trị của $P(A \mid B)$ là:
    $0{,}4$ | $0{,}1$ | $0{,}7$ | $2{,}5$
    $0{,}2 : 0{,}5 = 0{,}4$.
    Gieo một con xúc xắc cân đối. Biết số chấm xuất hiện là số chẵn, xác suất để đó là mặt 6 chấm bằng:
    $\dfrac{1}{3}$ | $\dfrac{1}{6}$ | $\dfrac{1}{2}$ | $\dfrac{2}{3}$
    Còn ba khả năng như nhau: 2, 4 và 6.
    Cho $P(A) = 0{,}4$, $P(B \mid A) = 0{,}5$ và $P(B \mid \overline{A}) = 0{,}3$. Giá trị của $P(B)$ là:
    $0{,}38$ | $0{,}2$ | $0{,}8$ | $0{,}4$
    Theo công thức xác suất toàn phần: $0{,}4 \cdot 0{,}5 + 0{,}6 \cdot 0{,}3 = 0{,}38$.
    Hộp có 3 bi đỏ và 2 bi xanh. Lấy lần lượt hai viên, không trả lại. Biết viên đầu đỏ, xác suất để viên thứ hai cũng đỏ là:
    $\dfrac{1}{2}$ | $\dfrac{3}{5}$ | $\dfrac{2}{5}$ | $\dfrac{3}{10}$
    Sau lần đầu còn 2 bi đỏ trong 4 viên.`,
};
