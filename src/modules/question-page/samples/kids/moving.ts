/*
 * Builds the kids' samples that are answered by dragging pieces, putting them in order or joining
 * two columns. The helpers number cards and boxes from 1 within their column, and `right` refers
 * to those numbers. What an entry means depends on the view: a target for each piece, the final
 * order, or a joined pair. Only the joining samples have taps, because two taps make a join; the
 * others have to be dragged.
 */
import { TypeView } from '@/shared/constants/playerEnums';
import type { Sample } from '../sample';
import { kid, picture, SOUND } from './kid';

/**
 * Both columns count from 1, so a value says nothing about the side. A pair is written left number
 * first: `12` joins the first card on the left with the second on the right. That stays clear only
 * up to nine cards a column, as `111` could be read in two ways.
 */
const card = (value: number, content: string) =>
  `<div class="cardx" value="${value}">${content}</div>`;

/**
 * The class of the group tells the sides apart, since the card values repeat. The reset button has
 * a fixed id, so a page can hold one such question.
 */
const columns = (left: string[], right: string[]) =>
  `<div class="question"><div class="group1">${left.map((text, index) => card(index + 1, text)).join('')}</div>
<div class="group2">${right.map((text, index) => card(index + 1, text)).join('')}</div></div>
<div class="div-reset"><button class="btn-reset" id="reset">Làm lại</button></div>`;

/**
 * Can be given to `map` as it is: it takes one parameter and ignores the index.
 */
const text = (words: string) =>
  `<div class="cardx-text"><span class="text-big">${words}</span></div>`;

/**
 * Joins the first left card with the second right one. That is the pair `12`, which is right in
 * all three samples that use it, so their right column must keep its match for the first card in
 * second place.
 */
const joining = ['.group1 .cardx >> nth=0', '.group2 .cardx >> nth=1'];

/**
 * Called with a side first, it returns the function for `map`. These boxes have no `value`; side
 * and number are in the id, as in `left-box-1`.
 */
const box = (side: 'left' | 'right') => (label: string, index: number) =>
  `<div id="${side}-box-${index + 1}" class="custom-box cardx ${side}-pointer"><font>${label}</font></div>`;

/**
 * In `template6` the entries follow the pictures: the bee belongs in box 2 and the fish in box 1.
 * In `template8`, 4 + 5 = 9 stands third on the right, hence `13`. `template16` lists the sorted
 * texts themselves, while `template35` lists starting positions: 2, 1, 3 turns "đi Em học" into
 * "Em đi học". In `template32` the entries are zone values in the order of the items; the first
 * `drop-zone` has no value because the items start there.
 */
export const moving: Record<string, Sample> = {
  template6: kid(
    `<div class="step"><div class="question-name">Kéo mỗi con vật vào nhà của nó</div></div>
<div class="row"><div class="dragula">${picture('🐝', 72)}${picture('🐟', 72)}</div></div>
<div class="dropable-number">
<div class="item-less"><div class="box-dragula" style="width:44vw;height:110px;border:1px dashed">Hồ nước</div></div>
<div class="item-less"><div class="box-dragula" style="width:44vw;height:110px;border:1px dashed">Tổ ong</div></div></div>`,
    { template: 6, typeView: TypeView.DragPictures, right: ['2', '1'] },
  ),
  template8: kid(
    `<h2>Nối phép tính với kết quả</h2>
<div class="d-flex"><div class="float-left">${['4 + 5', '9 − 3', '2 × 4'].map(box('left')).join('')}</div>
<div class="float-left">${['6', '8', '9'].map(box('right')).join('')}</div></div><button id="reset">Làm lại</button>`,
    {
      template: 8,
      typeView: TypeView.ConnectColumns,
      right: ['13', '21', '32'],
      taps: ['.left-pointer >> nth=0', '.right-pointer >> nth=2'],
    },
  ),
  template16: kid(
    `<p>Xếp các số từ bé đến lớn</p>
<div class="dragula">${['45', '12', '30', '27'].map(number => `<span class="btn">${number}</span>`).join('')}</div>`,
    { template: 16, typeView: TypeView.SortList, right: ['12', '27', '30', '45'] },
  ),
  template32: kid(
    `<div class="title">Kéo mỗi con vật vào đúng nhóm</div>
<div id="scroll-box" class="scroll-box"><div class="drop-zone">${['Gà', 'Cá', 'Vịt', 'Tôm'].map(name => `<div class="item"><div class="text-item">${name}</div></div>`).join('')}</div></div>
<div class="zone-container">
<div class="zone-item"><div class="zone-header">Trên cạn</div><div class="drop-zone" value="A"></div></div>
<div class="zone-item"><div class="zone-header">Dưới nước</div><div class="drop-zone" value="B"></div></div></div>`,
    { template: 32, typeView: TypeView.DragItems, right: ['A', 'B', 'A', 'B'] },
  ),
  template35: kid(
    `<div class="title">Xếp thành câu</div><div class="note">Kéo các từ để đổi chỗ</div>
<div class="content"><div class="drop-zone">${['đi', 'Em', 'học'].map((word, index) => `<div class="item" value="${index + 1}"><div class="text-item">${word}</div></div>`).join('')}</div></div>`,
    { template: 35, typeView: TypeView.SortZone, right: ['2', '1', '3'] },
  ),
  template40: kid(
    `<div class="title">Nối con vật với tên gọi</div>${columns(
      ['🐶', '🐱', '🐰'].map(sign => picture(sign)),
      ['Con mèo', 'Con chó', 'Con thỏ'].map(text),
    )}`,
    { template: 40, typeView: TypeView.ConnectCards, right: ['12', '21', '33'], taps: joining },
  ),
  template41: kid(
    `<div class="title">Nối số với cách đọc</div>${columns(
      ['15', '50', '51'].map(number => `<span>${number}</span>`),
      ['năm mươi', 'mười lăm', 'năm mươi mốt'].map(words => `<span>${words}</span>`),
    )}`,
    { template: 41, typeView: TypeView.ConnectCards, right: ['12', '21', '33'], taps: joining },
  ),
  template42: kid(
    `<div class="title">Nghe và nối</div>${columns(
      ['🚗', '🚲'].map(sign => `<div class="card-image">${picture(sign)}</div>`),
      ['bicycle', 'car'].map(
        word =>
          `<div class="cardx-audio"><div class="play-audio" audio="${SOUND}"></div></div>${word}`,
      ),
    )}`,
    { template: 42, typeView: TypeView.ConnectCards, right: ['12', '21'], taps: joining },
  ),
};
