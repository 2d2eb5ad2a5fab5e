/*
 * Supplies the chemistry questions, keyed by topic name, with formulas and reaction equations in
 * their texts. `ask` reads the raw form of each literal, so a backslash in `\cdot` or `\mathrm`
 * survives as typed; an ordinary template string would drop it. The text then passes through
 * `htmlOf`, which is why `pH < 7` is written with the bare sign. Simple formulas such as H₂O use
 * Unicode subscripts and need no `$`, while powers and fractions stand between two of them.
 */
import { ask, type Topics } from './ask.ts';

/**
 * Splitting into options knows nothing of formulas, so a formula must not contain a bar with
 * spaces around it, nor may a `{` directly follow a `$`, which would open a substitution. In
 * `6{,}022` the braces keep TeX from putting a space after the decimal comma. Keys are compared
 * character by character: 'Liên kết hóa học' and the spelling `hoá` used in the texts are
 * different strings, so evening out the accents would rename a topic. For the magnesium oxide
 * question, fifth in its topic, a length remainder of 3 gives (2 + 3) % 4 = 1, so 1,6 g comes
 * second.
 */
export const chemistry: Topics = {
  // Lớp 8
  'Phản ứng hóa học': ask`
    Quá trình nào là biến đổi hoá học?
    Sắt bị gỉ | Nước đá tan | Đường tan trong nước | Cắt giấy thành mảnh nhỏ
    Gỉ sắt là chất mới, khác với sắt ban đầu.
    Trong phản ứng hoá học, tổng khối lượng các chất:
    Không thay đổi | Tăng lên | Giảm đi | Tăng rồi giảm
    Đó là định luật bảo toàn khối lượng.
    Phương trình hoá học nào đã cân bằng?
    2H₂ + O₂ → 2H₂O | H₂ + O₂ → H₂O | H₂ + 2O₂ → 2H₂O | 2H₂ + O₂ → H₂O
    Mỗi vế có 4 nguyên tử H và 2 nguyên tử O.
    Phản ứng toả nhiệt là phản ứng:
    Giải phóng năng lượng dưới dạng nhiệt | Hấp thụ nhiệt từ môi trường | Không có chất mới tạo thành | Chỉ xảy ra trong nước
    Đốt than, đốt gas là những phản ứng toả nhiệt.
    Đốt 2,4 g magnesium thu được 4,0 g magnesium oxide. Khối lượng oxygen đã phản ứng là:
    1,6 g | 6,4 g | 2,4 g | 0,6 g
    4,0 – 2,4 = 1,6 (g).`,
  'Mol và tỉ khối': ask`
    1 mol chất có bao nhiêu hạt (nguyên tử hoặc phân tử)?
    $6{,}022 \cdot 10^{23}$ | $6{,}022 \cdot 10^{22}$ | $24{,}79$ | $1\,000$
    Con số này gọi là số Avogadro.
    Khối lượng mol của H₂O là:
    18 g/mol | 17 g/mol | 10 g/mol | 20 g/mol
    2 · 1 + 16 = 18 (g/mol).
    0,5 mol khí ở điều kiện chuẩn (25 °C, 1 bar) có thể tích:
    12,395 L | 24,79 L | 49,58 L | 5 L
    0,5 · 24,79 = 12,395 (L).
    Tỉ khối của khí O₂ so với khí H₂ là:
    16 | 32 | 8 | 2
    32 : 2 = 16.
    Số mol của 8 g NaOH (M = 40 g/mol) là:
    0,2 mol | 5 mol | 0,5 mol | 320 mol
    8 : 40 = 0,2 (mol).`,
  'Acid – Base – pH': ask`
    Acid làm giấy quỳ tím chuyển sang màu nào?
    Đỏ | Xanh | Vàng | Không đổi màu
    Dung dịch base làm quỳ tím chuyển xanh.
    Dung dịch có pH = 7 là dung dịch:
    Trung tính | Có tính acid | Có tính base | Acid mạnh
    pH < 7 là môi trường acid, pH > 7 là môi trường base.
    Chất nào là base?
    NaOH | HCl | NaCl | H₂SO₄
    Phân tử NaOH có nhóm –OH liên kết với kim loại.
    HCl tác dụng với NaOH tạo thành:
    NaCl và H₂O | NaCl và H₂ | Na và H₂O | NaOCl và H₂
    Đây là phản ứng trung hoà: HCl + NaOH → NaCl + H₂O.
    Đất trồng bị chua (pH thấp). Người ta thường bón gì để khử chua?
    Vôi | Giấm | Muối ăn | Đường
    Vôi tác dụng với acid trong đất, làm pH tăng lên.`,

  // Lớp 9
  'Tính chất chung của kim loại': ask`
    Kim loại nào dẫn điện tốt nhất?
    Ag | Cu | Al | Fe
    Khả năng dẫn điện giảm dần theo thứ tự Ag, Cu, Au, Al, Fe.
    Ở điều kiện thường, kim loại nào là chất lỏng?
    Hg | Na | Al | Pb
    Thuỷ ngân (mercury, Hg) nóng chảy ở khoảng –39 °C.
    Hầu hết kim loại tác dụng với oxygen tạo thành:
    Oxide | Acid | Base | Muối
    Ví dụ: 2Mg + O₂ → 2MgO (khi đun nóng).
    Sắt (Fe) tác dụng với dung dịch HCl tạo thành:
    FeCl₂ và H₂ | FeCl₃ và H₂ | FeCl₂ và Cl₂ | FeO và HCl
    Fe + 2HCl → FeCl₂ + H₂.
    Nhúng dây đồng (Cu) vào dung dịch AgNO₃. Hiện tượng nào xảy ra?
    Chất rắn màu xám bám vào dây, dung dịch dần có màu xanh | Có bọt khí thoát ra, dung dịch không màu | Dung dịch dần chuyển sang màu tím | Không có hiện tượng gì
    Cu + 2AgNO₃ → Cu(NO₃)₂ + 2Ag. Dung dịch Cu(NO₃)₂ có màu xanh.
    Cho 2,4 g Mg tan hết trong dung dịch HCl dư. Thể tích khí H₂ thu được ở điều kiện chuẩn (24,79 L/mol) là:
    2,479 L | 1,2395 L | 4,958 L | 24,79 L
    Số mol Mg là 2,4 : 24 = 0,1. Mg + 2HCl → MgCl₂ + H₂ nên có 0,1 mol H₂, tức 2,479 L.`,
  'Dãy hoạt động hóa học': ask`
    Kim loại nào hoạt động hoá học mạnh nhất?
    K | Mg | Fe | Cu
    K đứng đầu trong dãy hoạt động hoá học.
    Kim loại nào không tác dụng với dung dịch HCl?
    Cu | Zn | Fe | Mg
    Cu đứng sau H trong dãy hoạt động hoá học.
    Kim loại nào tác dụng mạnh với nước ở nhiệt độ thường?
    Na | Fe | Cu | Ag
    2Na + 2H₂O → 2NaOH + H₂.
    Dãy nào xếp theo chiều giảm dần mức độ hoạt động hoá học?
    Mg, Zn, Fe, Cu | Cu, Fe, Zn, Mg | Zn, Mg, Cu, Fe | Fe, Cu, Mg, Zn
    Thứ tự trong dãy là K, Na, Ca, Mg, Al, Zn, Fe, Pb, H, Cu, Ag, Au.
    Sắt (Fe) tác dụng được với dung dịch muối nào?
    CuSO₄ | MgSO₄ | Al₂(SO₄)₃ | Na₂SO₄
    Fe chỉ đẩy được kim loại đứng sau nó: Fe + CuSO₄ → FeSO₄ + Cu.
    Dung dịch ZnSO₄ có lẫn CuSO₄. Dùng kim loại nào để làm sạch dung dịch ZnSO₄?
    Zn | Fe | Mg | Ag
    Zn + CuSO₄ → ZnSO₄ + Cu. Lọc bỏ chất rắn, dung dịch chỉ còn ZnSO₄.`,
  Hydrocarbon: ask`
    Phân tử hydrocarbon gồm những nguyên tố nào?
    Chỉ C và H | C, H và O | C và O | C, H và N
    Hydrocarbon là hợp chất hữu cơ chỉ chứa carbon và hydrogen.
    Công thức phân tử của methane là:
    CH₄ | C₂H₄ | C₂H₆ | C₃H₈
    Methane là alkane đơn giản nhất.
    Công thức chung của alkane là:
    $\mathrm{C}_n\mathrm{H}_{2n+2}$ | $\mathrm{C}_n\mathrm{H}_{2n}$ | $\mathrm{C}_n\mathrm{H}_{2n-2}$ | $\mathrm{C}_n\mathrm{H}_n$
    Ví dụ: CH₄, C₂H₆, C₃H₈.
    Chất nào làm mất màu nước bromine?
    Ethylene | Methane | Ethane | Propane
    Phân tử ethylene có liên kết đôi: CH₂=CH₂ + Br₂ → CH₂Br–CH₂Br.
    Trùng hợp ethylene thu được chất nào?
    Polyethylene (PE) | Tinh bột | Ethylic alcohol | Cellulose
    Nhiều phân tử CH₂=CH₂ kết hợp với nhau tạo thành PE, dùng làm túi và chai nhựa.
    Đốt cháy hoàn toàn 1 mol CH₄ cần bao nhiêu mol O₂?
    2 mol | 1 mol | 1,5 mol | 3 mol
    CH₄ + 2O₂ → CO₂ + 2H₂O.`,
  'Ethylic alcohol': ask`
    Công thức của ethylic alcohol là:
    C₂H₅OH | CH₃OH | CH₃COOH | C₂H₄
    Phân tử ethylic alcohol có nhóm –OH liên kết với gốc C₂H₅–.
    Đốt cháy hoàn toàn ethylic alcohol thu được:
    CO₂ và H₂O | CO và H₂ | C và H₂O | CO₂ và H₂
    C₂H₅OH + 3O₂ → 2CO₂ + 3H₂O.
    Cồn 70° nghĩa là:
    100 mL cồn có 70 mL ethylic alcohol | 100 mL cồn có 70 mL nước | 100 g cồn có 70 g nước | Cồn sôi ở 70 °C
    Độ cồn là số mL ethylic alcohol có trong 100 mL dung dịch (ở 20 °C).
    Ethylic alcohol tác dụng với chất nào tạo ra khí hydrogen?
    Na | NaOH | Cu | CaCO₃
    2C₂H₅OH + 2Na → 2C₂H₅ONa + H₂.
    Người ta điều chế ethylic alcohol từ glucose bằng cách nào?
    Lên men | Đốt cháy | Trùng hợp | Điện phân
    Dưới tác dụng của enzyme: C₆H₁₂O₆ → 2C₂H₅OH + 2CO₂.
    500 mL dung dịch ethylic alcohol 40° có bao nhiêu mL ethylic alcohol nguyên chất?
    200 mL | 40 mL | 300 mL | 460 mL
    $500 \cdot \dfrac{40}{100} = 200$ (mL).`,

  // Lớp 10
  'Cấu tạo nguyên tử': ask`
    Hạt nhân của hầu hết nguyên tử gồm:
    Proton và neutron | Proton và electron | Neutron và electron | Chỉ electron
    Riêng nguyên tử hydrogen thường gặp nhất chỉ có một proton trong hạt nhân.
    Hạt nào mang điện tích âm?
    Electron | Proton | Neutron | Hạt nhân
    Proton mang điện tích dương, neutron không mang điện.
    Nguyên tử sodium có 11 proton và 12 neutron. Số khối là:
    23 | 11 | 12 | 34
    A = Z + N = 11 + 12.
    Các đồng vị của một nguyên tố có cùng:
    Số proton | Số neutron | Số khối | Khối lượng nguyên tử
    Chúng khác nhau về số neutron.
    Cấu hình electron của nguyên tử có Z = 11 là:
    $1s^2 2s^2 2p^6 3s^1$ | $1s^2 2s^2 2p^7$ | $1s^2 2s^2 2p^5 3s^2$ | $1s^2 2s^2 3s^2 3p^5$
    Phân lớp 2p chứa tối đa 6 electron, electron còn lại ở phân lớp 3s.`,
  'Bảng tuần hoàn': ask`
    Các nguyên tố trong bảng tuần hoàn được xếp theo chiều tăng dần của:
    Điện tích hạt nhân | Khối lượng riêng | Nhiệt độ nóng chảy | Số neutron
    Điện tích hạt nhân cho biết số hiệu nguyên tử Z.
    Nguyên tử các nguyên tố cùng chu kì có cùng:
    Số lớp electron | Số electron hoá trị | Số neutron | Số khối
    Số thứ tự của chu kì bằng số lớp electron.
    Nguyên tố có cấu hình $1s^2 2s^2 2p^6 3s^2$ thuộc:
    Chu kì 3, nhóm IIA | Chu kì 2, nhóm IIIA | Chu kì 3, nhóm IIB | Chu kì 2, nhóm IIA
    Nguyên tử có 3 lớp electron và 2 electron ở phân lớp 3s ngoài cùng.
    Trong một chu kì, theo chiều tăng điện tích hạt nhân, tính kim loại:
    Giảm dần | Tăng dần | Không đổi | Tăng rồi giảm
    Đồng thời tính phi kim tăng dần.
    Nguyên tố nào có độ âm điện lớn nhất?
    F | O | Cl | N
    Độ âm điện của fluorine là 3,98 theo thang Pauling.`,
  'Liên kết hóa học': ask`
    Liên kết trong phân tử NaCl là:
    Liên kết ion | Liên kết cộng hoá trị không phân cực | Liên kết kim loại | Liên kết hydrogen
    Ion Na⁺ và Cl⁻ hút nhau bằng lực hút tĩnh điện.
    Liên kết cộng hoá trị hình thành nhờ:
    Các cặp electron dùng chung | Electron chuyển hẳn sang nguyên tử khác | Lực hút giữa hai hạt nhân | Các neutron dùng chung
    Ví dụ: hai nguyên tử H dùng chung một cặp electron.
    Phân tử nào có liên kết ba?
    N₂ | O₂ | H₂ | Cl₂
    N≡N: hai nguyên tử N dùng chung ba cặp electron.
    Theo quy tắc octet, nguyên tử có xu hướng đạt cấu hình electron bền của:
    Khí hiếm | Kim loại kiềm | Halogen | Hydrogen
    Hầu hết khí hiếm có 8 electron ở lớp ngoài cùng.
    Vì sao nước sôi ở nhiệt độ cao hơn nhiều so với H₂S?
    Giữa các phân tử nước có liên kết hydrogen | Phân tử nước nặng hơn | Nước có liên kết ion | Nước không phân cực
    Cần thêm năng lượng để phá vỡ liên kết hydrogen.`,
  'Tốc độ phản ứng': ask`
    Chất xúc tác có tác dụng gì?
    Tăng tốc độ phản ứng mà không bị tiêu hao sau phản ứng | Tăng lượng sản phẩm mãi mãi | Làm phản ứng dừng lại | Trở thành sản phẩm chính
    Ví dụ: MnO₂ làm H₂O₂ phân huỷ nhanh hơn.
    Khi tăng nhiệt độ, tốc độ của hầu hết phản ứng:
    Tăng | Giảm | Không đổi | Bằng 0
    Các phân tử chuyển động nhanh hơn, va chạm hiệu quả nhiều hơn.
    Cùng khối lượng đá vôi, dạng nào tan nhanh nhất trong dung dịch HCl?
    Bột mịn | Viên lớn | Một khối | Viên nhỏ
    Bột mịn có diện tích tiếp xúc lớn nhất.
    Để thức ăn trong tủ lạnh giúp lâu hỏng vì:
    Nhiệt độ thấp làm phản ứng phân huỷ chậm lại | Tủ lạnh có chất xúc tác | Tủ lạnh làm tăng nồng độ oxygen | Tủ lạnh diệt hết vi khuẩn
    Vi khuẩn ở nhiệt độ thấp cũng phát triển chậm hơn, nhưng không chết hết.
    Nồng độ một chất giảm từ 0,8 M xuống 0,6 M trong 20 s. Nồng độ chất đó giảm trung bình mỗi giây:
    0,01 M | 0,2 M | 0,04 M | 4 M
    (0,8 – 0,6) : 20 = 0,01.`,
};
