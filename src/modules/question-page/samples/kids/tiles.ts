/*
 * Builds the kids' samples whose template has a script of its own, which is why all of them use
 * `TypeView.ByTemplate`. Some bodies hand their pieces over as JSON through `config`, others as
 * plain markup. The tiles, keys and microphone button named in `taps` are not in these bodies, so
 * they must have been added to the page before the taps run.
 */
import { TypeView } from '@/shared/constants/playerEnums';
import type { Sample } from '../sample';
import { audioRow, config, kid, picture } from './kid';

/**
 * The `select` is left empty: the words stand in the list above it. `right` names each one by its
 * place from 1 and its word, so `2_nhỏ` is the second line filled with "nhỏ".
 */
const select = (before: string, after: string) =>
  `<div class="line">${before} <label class="label-answer"><select></select></label> ${after}</div>`;

/**
 * `cells` need not equal the length of the answer: `template65` has seven cells and seven pieces
 * but a right answer of five. Its piece "con" occurs twice, so a tap by that text would match two
 * tiles. `cells` is a number in some samples and the string `'3'` in `template66`, so a reader
 * must cope with both. In `template69` the comma key comes from `symbol`, and three taps type 3,5,
 * which just fits the limit of 3. `template72` passes a bare array instead of an object with
 * `value`.
 */
export const tiles: Record<string, Sample> = {
  template65: kid(
    `<div class="question-area"><div class="select-all-with"><div class="title">Nghe và xếp thành câu</div>
<div class="content">${audioRow}</div></div></div>${config({
      value: { questions: ['nhà', 'em', 'có', 'con', 'mèo', 'con', 'chó'], cells: 7 },
    })}`,
    {
      template: 65,
      typeView: TypeView.ByTemplate,
      right: ['nhà', 'em', 'có', 'con', 'mèo'],
      taps: ['.section-drag >> nth=0', '.section-drag:text-is("em")'],
    },
  ),
  template66: kid(
    `<div class="title">Ghép các chữ cái thành tên con vật</div><div class="content">${picture('🐈', 120)}</div>${config(
      { value: { questions: ['o', 'm', 'è', 'n'], cells: '3' } },
    )}`,
    {
      template: 66,
      typeView: TypeView.ByTemplate,
      right: ['m', 'è', 'o'],
      taps: ['.section-drag:text-is("m")', '.section-drag:text-is("è")'],
    },
  ),
  template66Words: kid(
    `<div class="title">Xếp các từ thành câu</div>${config({
      value: { questions: ['khoai lang', 'Bà', 'đang nướng', 'trong bếp'], cells: 4 },
    })}`,
    {
      template: 66,
      typeView: TypeView.ByTemplate,
      right: ['Bà', 'đang nướng', 'khoai lang', 'trong bếp'],
      taps: ['.section-drag:text-is("Bà")', '.section-drag:text-is("đang nướng")'],
    },
  ),
  template67: kid(
    `<div class="title">Chọn từ đúng</div>
<div class="content">${['to', 'nhỏ', 'cao'].map(word => `<span class="select-item" value="${word}">${word}</span>`).join('')}</div>
<div class="answer-input">${select('Con voi rất', '.')}${select('Con kiến rất', '.')}${select('Cây dừa rất', '.')}</div>`,
    { template: 67, typeView: TypeView.ByTemplate, right: ['1_to', '2_nhỏ', '3_cao'] },
  ),
  template68: kid(
    `<div class="template-default"><div class="title">Nghe và nhắc lại</div>
<div class="content">${audioRow}<div class="content-img">${picture('🍎', 140)}</div></div></div>`,
    { template: 68, typeView: TypeView.ByTemplate, right: [], taps: ['#button-micro'] },
  ),
  template69: kid(
    `<div class="title">Tính</div><div class="content"><div class="answer-input" symbol=",">
<div class="small-line">1,5 + 2 = <input type="text" class="input-size-3" limit="3"></div>
<div class="small-line">7 + 8 = <input type="text" class="input-size-2" limit="2"></div></div></div>`,
    {
      template: 69,
      typeView: TypeView.ByTemplate,
      right: ['3,5', '15'],
      taps: ['.numberkey:text-is("3")', '.numberkey.symbol', '.numberkey:text-is("5")'],
    },
  ),
  template72: kid(
    `<div class="content"><div class="content-img">${picture('🐓', 140)}</div></div>
<div class="answer-input"><div class="dashed-line"><span>con g</span><input type="text"></div></div>${config(['a', 'à', 'á', 'ả'])}`,
    {
      template: 72,
      typeView: TypeView.ByTemplate,
      right: ['à'],
      taps: ['.keyoption:text-is("à")'],
    },
  ),
};
