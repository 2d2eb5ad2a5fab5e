/*
 * Builds the kids' samples that are answered by typing into blanks. The bodies differ in layout,
 * from tables and lines to nested wrappers, but all use the same view. The blanks carry nothing
 * that ties them to an answer, so the link is order alone: the first entry of `right` belongs to
 * the first input in the body, and there must be as many entries as inputs. None of these samples
 * has taps, so no typing is scripted here.
 */
import { TypeView } from '@/shared/constants/playerEnums';
import type { Sample } from '../sample';
import { audioRow, kid, picture } from './kid';

/**
 * A text field even where a number is expected, since the same blank also takes `<` and `=` in
 * `template4` and a letter in `template23Audio`. It has no id or value, so adding or moving one in
 * a body means changing `right` to match. `template13` and `template33` write their own inputs, as
 * they need another type or class.
 */
const blank = '<input type="text">';
/**
 * The size goes into a class name only and sets no `maxlength`. In these samples it equals the
 * length of the right answer: 3 for "mưa" and 200, 2 for 60.
 */
const sized = (size: number) => `<input type="text" class="input-size-${size}">`;

/**
 * A table is read row by row, so the bottom row of `template2` gives 12 + 6 = 18, 25 + 14 = 39 and
 * 40 + 35 = 75. Entries of `right` are plain text, not HTML: `template4` shows its signs as
 * entities in the body but expects a bare `<`. Where a blank is part of a word, only the missing
 * piece is expected, as with the "a" between "c" and "t" in `template23Audio`. `template23` offers
 * three words for two blanks, so one stays unused. Only `template5` brings an explanation; the
 * others get the empty default of `kid`.
 */
export const inputs: Record<string, Sample> = {
  template2: kid(
    `<h2>Viết số thích hợp vào ô trống</h2>
<table class="table"><tbody>
<tr><td>Số hạng</td><td>12</td><td>25</td><td>40</td></tr>
<tr><td>Số hạng</td><td>6</td><td>14</td><td>35</td></tr>
<tr><td>Tổng</td><td>${blank}</td><td>${blank}</td><td>${blank}</td></tr>
</tbody></table>`,
    { template: 2, typeView: TypeView.Inputs, right: ['18', '39', '75'] },
  ),
  template3: kid(
    `<h1>Đọc và trả lời</h1><h2>Mèo con đi câu cá</h2>
<div class="col-md-12">${picture('🐈', 160)}</div>
<h3><span>Mèo con câu được 3 con cá, mèo mẹ câu được 5 con. Cả hai câu được mấy con?</span></h3>
${blank}`,
    { template: 3, typeView: TypeView.Inputs, right: ['8'] },
  ),
  template4: kid(
    `<div class="row"><b>Điền dấu &gt;, &lt; hoặc =</b></div>
<div class="row"><table class="table"><tbody>
<tr><td>25</td><td>${blank}</td><td>52</td></tr>
<tr><td>60 + 3</td><td>${blank}</td><td>63</td></tr>
</tbody></table></div>`,
    { template: 4, typeView: TypeView.Inputs, right: ['<', '='] },
  ),
  template5: kid(`<p>Số liền sau của 99 là ${blank}</p>`, {
    template: 5,
    typeView: TypeView.Inputs,
    right: ['100'],
    explain: '<div class="contentExplain"><p>99 thêm 1 bằng <b>100</b>.</p></div>',
  }),
  template9: kid(
    `<div class="d-flex justify-content-center"><b>Hoàn thành bảng</b></div>
<table class="table"><tbody>
<tr><td>×</td><td>2</td><td>3</td><td>4</td></tr>
<tr><td>5</td><td>${blank}</td><td>${blank}</td><td>${blank}</td></tr>
</tbody></table>`,
    { template: 9, typeView: TypeView.Inputs, right: ['10', '15', '20'] },
  ),
  template10: kid(
    `<h1 class="text-center">Tính nhẩm</h1>
<div class="row d-flex align-items-center justify-content-center"><h3>30 + 20 = </h3>${blank}</div>
<div class="row d-flex align-items-center justify-content-center"><h3>80 − 50 = </h3>${blank}</div>`,
    { template: 10, typeView: TypeView.Inputs, right: ['50', '30'] },
  ),
  template11: kid(`${picture('🦋', 240)}<p>Con bướm có mấy cánh? ${blank}</p>`, {
    template: 11,
    typeView: TypeView.Inputs,
    right: ['4'],
  }),
  template12: kid(
    `<div class="test-step"><div class="test-step-question"><div class="step-content">
<div class="question-name"><div class="app-dynamic-html"><h2>Tìm số còn thiếu</h2>
<table class="table"><tbody><tr><td>3</td><td>6</td><td>9</td><td>${blank}</td></tr></tbody></table>
</div></div></div></div></div>`,
    { template: 12, typeView: TypeView.Inputs, right: ['12'] },
  ),
  template13: kid(
    `<div class="row"><div>Có bao nhiêu quả táo?</div><div>${picture('🍎').repeat(3)}</div></div>
<table class="table"><tbody><tr><td><input type="number"></td></tr></tbody></table>`,
    { template: 13, typeView: TypeView.Inputs, right: ['3'] },
  ),
  template23: kid(
    `<div class="title">Chọn từ thích hợp điền vào chỗ trống</div>
<div class="content"><div class="content-img">${picture('🌧️', 140)}</div></div>
<div class="list-selection">${['mưa', 'nắng', 'gió'].map(word => `<div class="select-item"><label>${word}</label></div>`).join('')}</div>
<div class="answer-input">
<div class="line">Trời đổ ${sized(3)} rất to.</div>
<div class="line">Cơn ${sized(3)} thổi mạnh.</div></div>`,
    { template: 23, typeView: TypeView.Inputs, right: ['mưa', 'gió'] },
  ),
  template23Audio: kid(
    `<div class="title">Nghe và viết lại từ</div><div class="content">${audioRow}</div>
<div class="answer-input-audio">c${blank}t</div>`,
    { template: 23, typeView: TypeView.Inputs, right: ['a'] },
  ),
  template33: kid(
    `<div class="title">Đặt tính rồi tính</div>
<div class="content"><div class="content-input content-input-size-28">
<div class="line"><span class="text-span">36 + 47 = </span><span class="ans-span"></span><input type="text" class="can-resize"></div>
<div class="line"><span class="text-span">90 − 25 = </span><span class="ans-span"></span><input type="text" class="can-resize"></div>
</div></div>`,
    { template: 33, typeView: TypeView.Inputs, right: ['83', '65'] },
  ),
  template43: kid(
    `<div class="title">Đổi đơn vị</div><div class="note">Viết số thích hợp</div>
<div class="answer-input">
<div class="line"><div class="line-right">2 m</div><div class="line-center">=</div><div class="line-left">${sized(3)} cm</div></div>
<div class="line"><div class="line-right">1 giờ</div><div class="line-center">=</div><div class="line-left">${sized(2)} phút</div></div>
</div>`,
    { template: 43, typeView: TypeView.Inputs, right: ['200', '60'] },
  ),
};
