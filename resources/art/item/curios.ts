import { cinnabar, cream, gold, ink, jade, mist, oldGold } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import { edged, glyph } from './draft';

type Painter = (washes: Washes) => string;

const blossoms = [
  [34, 16],
  [20, 44],
  [44, 44],
  [76, 28],
  [80, 52],
  [62, 68],
  [36, 60],
  [56, 88],
  [70, 44],
  [28, 30],
] as const;

/** A vase with a long neck, and plum twigs in it. */
const vase: Painter = (w) =>
  line(
    'M50 108C48 84 58 70 44 50C38 38 40 26 34 14M50 84C62 72 66 60 78 52M46 58C34 54 26 54 18 46M66 64C72 50 70 40 74 28',
    '#5A342A',
    5,
  ) +
  blossoms
    .map(([x, y], i) => {
      const petal = oval(0, -5.4, 4.4, 5.4, i % 3 ? '#F6A6AE' : '#FFE3DF');
      const petals = [0, 72, 144, 216, 288].map((turn) => place(`rotate(${turn})`, petal));
      return place(at`translate(${x} ${y})`, ...petals, dot(0, 0, 2.6, gold));
    })
    .join('') +
  edged(
    fill(
      'M36 104H64L60 120C84 130 86 156 74 176L66 192H34L26 176C14 156 16 130 40 120Z',
      w.slant('#FFFFFF', '#BFE3E4', '#5E9EB0'),
    ),
    fill('M32 100H68V108H32Z', mist),
  ) +
  line(
    'M26 142C36 134 44 150 54 142C64 134 70 144 78 140M26 158C38 152 50 168 62 158C70 152 74 158 77 156',
    mist,
    2.8,
  ) +
  line('M34 130C28 142 28 156 34 170', '#FFFFFF', 3.4, 0.9);

/** A bronze crane that carries a lamp in its beak. */
const lamp: Painter = (w) =>
  dot(62, 34, 34, w.glow('#FFE28A', 0.9)) +
  edged(
    fill('M22 180H80V192H22Z', w.down(gold, oldGold)),
    fill('M44 130L40 182H46L50 132ZM56 130L60 182H66L60 130Z', oldGold),
    fill(
      'M20 96C30 78 52 82 66 92C82 104 84 124 64 134C46 142 26 136 16 118L2 120L14 106Z',
      w.slant('#D8B070', '#9A6A3A', '#5A3A28'),
    ),
    fill(
      'M58 96C74 78 74 60 56 52C42 46 40 30 52 24C58 20 66 24 68 30L60 32C54 32 52 40 62 46C84 56 86 82 70 104Z',
      w.down('#E8C98A', '#A0744A'),
    ),
    fill('M66 26L84 34L66 33Z', cinnabar),
    fill('M74 36H96L92 50H78Z', w.down(gold, oldGold)),
  ) +
  fill('M85 34C78 28 82 18 86 10C90 18 94 28 85 34Z', '#FFF5C2') +
  line('M24 106C38 100 54 106 62 118M28 116C40 112 50 118 56 126', cream, 2.4, 0.7) +
  dot(60, 27, 2, ink);

/** An inkstone in the shape of a lying ox. */
const inkstone: Painter = (w) =>
  edged(
    fill('M8 84H192V94H8Z', w.down('#7A4B36', '#4A2C26')),
    fill(
      'M18 82C14 58 32 40 64 38C98 34 128 40 146 46C150 34 162 28 176 32C190 36 194 50 186 60C182 70 172 74 164 74C162 80 158 84 150 84H24Z',
      w.down('#6E8296', '#3A4C66', '#222E48'),
    ),
    fill('M154 36C148 26 152 16 162 14C158 22 160 28 166 32ZM182 34C190 28 190 18 184 12C184 20 180 26 174 30Z', cream),
    oval(84, 58, 44, 13, w.down('#141C34', '#2A3C60')),
  ) +
  oval(92, 58, 22, 6, '#5E86B0', 0.5) +
  line('M24 74C20 84 10 80 8 70M30 50C24 56 22 64 24 72', '#9FB8CC', 2.6, 0.7) +
  dot(176, 48, 2.6, gold) +
  line('M182 58C178 62 172 62 168 60', cream, 2);

/** A zither whose string has broken. */
const zither: Painter = (w) =>
  edged(
    fill(
      'M10 40C14 28 40 30 60 30C90 30 100 36 130 32C156 28 182 26 190 38C196 50 194 66 186 72C160 82 130 70 100 74C70 78 30 80 16 72C6 64 6 50 10 40Z',
      w.down('#9A5A3E', '#5C2E2A', '#3A1E24'),
    ),
    fill('M28 32H38V78H28ZM164 28H172V76H164Z', w.down(gold, oldGold)),
  ) +
  line('M38 42H164M38 48H164M38 60H164M38 66H164M38 54H92C104 54 104 42 116 44C126 46 124 58 114 60', cream, 1.3, 0.9) +
  [56, 76, 96, 116, 136, 152].map((x) => dot(x, 37, 2, gold)).join('') +
  line('M14 66C10 78 18 86 14 96M186 68C192 80 184 86 188 96', cinnabar, 4);

/** A lacquered board with a game that nobody ended. */
const board: Painter = (w) => {
  const lines = [0, 1, 2, 3, 4, 5, 6].map((i) => `M${40 + i * 20} 40V160M40 ${40 + i * 20}H160`);
  const stones = [
    [60, 60, 1],
    [80, 60, 0],
    [80, 80, 1],
    [100, 80, 0],
    [100, 100, 1],
    [120, 100, 0],
    [120, 80, 1],
    [60, 120, 0],
    [80, 140, 1],
    [140, 120, 0],
    [140, 60, 1],
  ] as const;
  return (
    edged(
      fill('M18 178H52L46 196H24ZM148 178H182L176 196H154Z', w.down('#7A2F34', '#4A1E28')),
      fill('M10 12H190V182H10Z', w.down('#8E3A3A', '#4E2028')),
      fill('M24 26H176V170H24Z', w.down('#E9C98E', '#C08E52')),
    ) +
    line('M16 18H184V176H16Z', gold, 2) +
    line(lines.join(''), '#6B4136', 2) +
    stones
      .map(([x, y, isDark]) => dot(x, y, 9, w.slant(...(isDark ? ['#5A6480', '#141C34'] : ['#FFFFFF', '#D8D2C0']))))
      .join('')
  );
};

/** A bell in its frame, without the hammer that rang it. */
const chime: Painter = (w) =>
  edged(
    fill('M20 34H34V186H20ZM166 34H180V186H166Z', w.across('#8E2F3C', '#C9574C', '#6A2430')),
    fill('M8 180H46V192H8ZM154 180H192V192H154Z', w.down(gold, oldGold)),
    fill('M4 26C40 12 160 12 196 26L190 42H10Z', w.down('#C9574C', '#7A2A34')),
  ) +
  line('M6 27C40 14 160 14 194 27', gold, 3) +
  edged(
    dot(100, 50, 8, gold),
    fill(
      'M100 56C136 56 140 84 142 112C144 136 154 146 158 160H42C46 146 56 136 58 112C60 84 64 56 100 56Z',
      w.across('#E9C877', '#C09223', '#7A5A1E'),
    ),
    fill('M38 158H162V170H38Z', w.down(gold, oldGold)),
  ) +
  line('M60 104H140M56 128H144', cream, 2.4, 0.8) +
  glyph(new Seed('chime', 1), 100, 84, 26, jade, 3) +
  [76, 92, 108, 124].map((x) => dot(x, 116, 4, cream)).join('') +
  line('M76 74C70 88 70 100 68 120', '#FFFFFF', 4, 0.6);

/** Old things as they stand on a shelf, with their size. */
export const curios = {
  vase: [[100, 200], vase],
  lamp: [[100, 200], lamp],
  inkstone: [[200, 100], inkstone],
  zither: [[200, 100], zither],
  board: [[200, 200], board],
  chime: [[200, 200], chime],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;

/** The same within 100 x 100. */
export function curio(name: keyof typeof curios, washes: Washes): string {
  const [[wide, high], paint] = curios[name];
  const size = 96 / Math.max(wide, high);
  return place(at`translate(${50 - (wide * size) / 2} ${50 - (high * size) / 2}) scale(${size})`, paint(washes));
}
