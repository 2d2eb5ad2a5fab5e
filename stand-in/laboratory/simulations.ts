/**
 * Small experiments on a canvas of 360 × 260 points. Their functions run in the page, each by itself:
 * they can use nothing but what they are given.
 */
import { html } from '../core/reply.ts';
import { escapeHtml, webPage } from '../web-app/page.ts';

type Pen = CanvasRenderingContext2D;

/**
 * The order of `sliders` is the order of `values` in `draw`, so the two must change together.
 */
interface Simulation {
  subject: string;
  id: string;
  title: string;
  /** Name, least, greatest and first value. */
  sliders: [name: string, min: number, max: number, value: number][];
  /** Draws one moment, in seconds since the opening, and says in words what it shows. */
  draw: (pen: Pen, values: number[], time: number) => string;
}

export const simulations: Simulation[] = [
  {
    subject: 'TOAN',
    id: 'do-thi',
    title: 'Đồ thị hàm số bậc hai',
    sliders: [
      ['a', -2, 2, 1],
      ['b', -4, 4, 0],
      ['c', -4, 4, -2],
    ],
    draw: (pen, [a = 0, b = 0, c = 0]) => {
      pen.fillStyle = '#c9d3ee';
      // The axes cross at (180, 130), the middle of the canvas.
      pen.fillRect(0, 129, 360, 2);
      pen.fillRect(179, 0, 2, 260);
      pen.beginPath();
      for (let x = 0; x <= 360; x += 2) {
        // 30 points are one unit, so the picture spans -6 to 6. At x = 240 `way` is 2, and with
        // the first values y = 2, drawn at 130 - 60 = 70. The minus is needed because canvas y
        // grows downwards.
        const way = (x - 180) / 30;
        pen.lineTo(x, 130 - 30 * (a * way * way + b * way + c));
      }
      pen.strokeStyle = '#2b4182';
      pen.lineWidth = 3;
      pen.stroke();
      // The discriminant, not the roots themselves: the first values give 0 + 8 = 8.0.
      const roots = b * b - 4 * a * c;
      return `y = ${a}x² + ${b}x + ${c}. Biệt thức bằng ${roots.toFixed(1)}.`;
    },
  },
  {
    subject: 'TOAN',
    id: 'vong-tron',
    title: 'Đường tròn lượng giác',
    sliders: [['Góc (độ)', 0, 360, 40]],
    draw: (pen, [degrees = 0]) => {
      const angle = (degrees * Math.PI) / 180;
      // Radius 100 around the middle; 90° ends at (180, 30), above it.
      const [x, y] = [180 + 100 * Math.cos(angle), 130 - 100 * Math.sin(angle)];
      pen.lineWidth = 2;
      pen.strokeStyle = '#2b4182';
      pen.beginPath();
      // 7 radians is more than 2π, which closes the circle. The `moveTo` after it keeps the radius
      // from being joined to the arc.
      pen.arc(180, 130, 100, 0, 7);
      pen.moveTo(180, 130);
      pen.lineTo(x, y);
      pen.stroke();
      pen.lineWidth = 5;
      pen.strokeStyle = '#df2f7b';
      // A new path for each colour; otherwise this stroke would paint the circle again in pink.
      pen.beginPath();
      pen.moveTo(x, 130);
      pen.lineTo(x, y);
      pen.stroke();
      pen.strokeStyle = '#1b9946';
      pen.beginPath();
      pen.moveTo(180, 130);
      pen.lineTo(x, 130);
      pen.stroke();
      return `sin = ${Math.sin(angle).toFixed(2)} (hồng), cos = ${Math.cos(angle).toFixed(2)} (lục)`;
    },
  },
  {
    subject: 'VATLY',
    id: 'con-lac',
    title: 'Con lắc đơn',
    sliders: [
      ['Chiều dài (cm)', 20, 200, 100],
      ['Góc lệch (độ)', 5, 30, 15],
    ],
    draw: (pen, [length = 1, degrees = 0], time) => {
      // Lengths are in centimetres, so gravity is 981 cm/s²: 100 cm swings in 2.01 s.
      const period = 2 * Math.PI * Math.sqrt(length / 981);
      // The small-angle formula: the swing starts at its widest and the period doesn't depend on
      // the angle.
      const angle = ((degrees * Math.PI) / 180) * Math.cos((2 * Math.PI * time) / period);
      // One point per centimetre. The longest string, 200, reaches y = 220, so the ball of radius
      // 14 still fits.
      const [x, y] = [180 + length * Math.sin(angle), 20 + length * Math.cos(angle)];
      pen.strokeStyle = '#2b4182';
      pen.lineWidth = 2;
      pen.beginPath();
      pen.moveTo(180, 20);
      pen.lineTo(x, y);
      pen.stroke();
      pen.fillStyle = '#ffb21a';
      pen.beginPath();
      pen.arc(x, y, 14, 0, 7);
      pen.fill();
      return `Chu kì ${period.toFixed(2)} giây`;
    },
  },
  {
    subject: 'VATLY',
    id: 'thau-kinh',
    title: 'Đường đi của tia sáng qua thấu kính',
    sliders: [
      ['Tiêu cự (cm)', 20, 80, 40],
      ['Vật cách thấu kính (cm)', 90, 170, 110],
    ],
    draw: (pen, [focus = 1, away = 2]) => {
      // Thin lens formula: focus 40 and distance 110 give 4400 / 70, about 63 cm. The sliders keep
      // `away` at 90 or more and `focus` at 80 or less, so the divisor is at least 10 and the
      // image is real.
      const image = (focus * away) / (away - focus);
      // The object is 50 high. Here the image gets about 28.6 and is drawn below the axis, since
      // it is upside down.
      const height = (50 * image) / away;
      // Points come flat, as x, y, x, y. The first `lineTo` of a new path only sets its start.
      const line = (color: string, ...points: number[]) => {
        pen.strokeStyle = color;
        pen.beginPath();
        for (let place = 0; place < points.length; place += 2) {
          pen.lineTo(points[place] ?? 0, points[place + 1] ?? 0);
        }
        pen.stroke();
      };
      pen.lineWidth = 2;
      line('#c9d3ee', 0, 130, 360, 130);
      pen.lineWidth = 4;
      line('#2b4182', 180, 30, 180, 230);
      line('#1b9946', 180 - away, 130, 180 - away, 80);
      line('#df2f7b', 180 + image, 130, 180 + image, 130 + height);
      pen.lineWidth = 2;
      // This ray runs parallel to the axis and bends at the lens; the next goes straight through
      // the lens's centre. They meet at the tip of the image.
      line('#ffb21a', 180 - away, 80, 180, 80, 180 + image, 130 + height);
      line('#ffb21a', 180 - away, 80, 180 + image, 130 + height);
      return `Ảnh thật cách thấu kính ${image.toFixed(0)} cm, cao bằng ${(height / 50).toFixed(1)} lần vật`;
    },
  },
  {
    subject: 'VATLY',
    id: 'mach-dien',
    title: 'Hai bóng đèn mắc nối tiếp',
    sliders: [
      ['Nguồn (V)', 0, 24, 12],
      ['Điện trở thứ nhất (Ω)', 1, 20, 6],
      ['Điện trở thứ hai (Ω)', 1, 20, 12],
    ],
    draw: (pen, [volts = 0, one = 1, two = 1]) => {
      // In series the resistances add up: 12 V over 6 + 12 Ω is 0.67 A. Both sliders start at 1,
      // so the sum is never zero.
      const current = volts / (one + two);
      pen.strokeStyle = '#2b4182';
      pen.lineWidth = 3;
      pen.strokeRect(60, 60, 240, 150);
      [one, two].forEach((resistance, place) => {
        // Brightness follows the power I²R and is full from 8 W. The first values give 0.33 and
        // 0.67: the greater resistance shines more.
        const light = Math.min(1, (current * current * resistance) / 8);
        pen.fillStyle = `rgba(255, 178, 26, ${0.15 + 0.85 * light})`;
        pen.beginPath();
        pen.arc(130 + 100 * place, 60, 12 + 14 * light, 0, 7);
        pen.fill();
        pen.stroke();
      });
      return `Cường độ dòng điện ${current.toFixed(2)} A`;
    },
  },
  {
    subject: 'HOAHOC',
    id: 'do-ph',
    title: 'Độ pH khi pha loãng',
    sliders: [
      ['Axit (ml)', 1, 50, 10],
      ['Nước (ml)', 0, 500, 90],
    ],
    draw: (pen, [acid = 1, water = 0]) => {
      // Takes the acid as 0.1 mol/l and fully split: 10 ml in 100 ml is 0.01 mol/l, so pH 2. At
      // least 1 ml of acid keeps the logarithm finite.
      const ph = -Math.log10((0.1 * acid) / (acid + water));
      pen.fillStyle = `hsl(${(ph - 1) * 45}, 75%, 60%)`;
      // The fullest glass, 550 ml, is about 192 high and ends at y = 38, under the rim at 30.
      const height = 20 + (acid + water) / 3.2;
      pen.fillRect(120, 230 - height, 120, height);
      pen.strokeStyle = '#2b4182';
      pen.lineWidth = 4;
      pen.beginPath();
      pen.moveTo(118, 30);
      pen.lineTo(118, 232);
      pen.lineTo(242, 232);
      pen.lineTo(242, 30);
      pen.stroke();
      return `pH = ${ph.toFixed(2)}`;
    },
  },
  {
    subject: 'HOAHOC',
    id: 'can-bang',
    title: 'Cân bằng: đốt cháy khí hiđro',
    sliders: [
      ['Phân tử H₂', 1, 6, 1],
      ['Phân tử O₂', 1, 6, 1],
      ['Phân tử H₂O', 1, 6, 1],
    ],
    draw: (pen, [hydrogen = 1, oxygen = 1, water = 1]) => {
      // Three atoms in a row: place 4 is the second of the second row.
      const atoms = (x: number, count: number, color: string) => {
        pen.fillStyle = color;
        for (let place = 0; place < count; place += 1) {
          pen.beginPath();
          pen.arc(x + 24 * (place % 3), 60 + 24 * Math.floor(place / 3), 9, 0, 7);
          pen.fill();
        }
      };
      atoms(20, 2 * hydrogen, '#7e96ec');
      atoms(110, 2 * oxygen, '#df2f7b');
      atoms(210, 2 * water, '#7e96ec');
      atoms(290, water, '#df2f7b');
      // Hydrogen atoms match when the molecule counts are equal, oxygen atoms when water is twice
      // O₂. So 2, 1, 2 is balanced, and so is its multiple 4, 2, 4.
      const isEven = hydrogen === water && 2 * oxygen === water;
      return `${hydrogen} H₂ + ${oxygen} O₂ → ${water} H₂O: ${isEven ? 'đã cân bằng!' : 'chưa cân bằng'}`;
    },
  },
];

/** Lives in the page. */
const run = (draw: Simulation['draw']) => {
  const pen = document.querySelector('canvas')?.getContext('2d');
  const words = document.querySelector('output');
  const sliders = [...document.querySelectorAll('input')];
  const show = (now: number) => {
    if (!pen || !words) return;
    // Without this the frames would pile up on each other.
    pen.clearRect(0, 0, 360, 260);
    words.textContent = draw(
      pen,
      sliders.map(({ valueAsNumber }) => valueAsNumber),
      now / 1000,
    );
    // Sliders are read anew in each frame, so they need no listeners.
    requestAnimationFrame(show);
  };
  requestAnimationFrame(show);
};

/**
 * Putting `run` and `draw` into the text inserts their source code. A helper or constant of this
 * module used in them would be undefined in the page. Inputs are written in the order of
 * `sliders`, which is how `run` reads them back.
 */
export const simulationPage = ({ title, sliders, draw }: Simulation) =>
  html(
    webPage(
      title,
      `<style>canvas { width: 100%; border-radius: 12px; background: #fff } output { display: block; min-height: 3em; margin: 12px 0; font-weight: 600 } input { width: 100% }</style>
<canvas width="360" height="260"></canvas><output></output>
${sliders.map(([name, min, max, value]) => `<label>${escapeHtml(name)}<input type="range" min="${min}" max="${max}" value="${value}" step="${max > 5 ? 1 : 0.5}"></label>`).join('')}
<script>(${run})(${draw});</script>`,
    ),
  );
