/*
 * Builds a ruined temple standing in water as one string of SVG, painted from the sky forwards.
 * What is drawn before the large water shape is cut off by it at about y = 480, and what is drawn
 * after it floats on the water or shines through it. That is how the stone head and the far
 * columns come to stand in the water without any clipping. `drownedColumn` serves both the far
 * columns and the near ones, while `floor` draws the sunken slabs as thin lines over the water.
 */
import { cloudBank } from '../../cloud';
import { ridge } from '../../mountain';
import { gold, oldGold, paleGold } from '../../palette';
import { at, dot, ellipse, fill, line, oval, place } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked } from '../parts';
import { duelRing, sky } from './field';
import { lotus } from './lotus';

/**
 * `x` is the middle of the column, `half` half its width and `foot` the waterline rather than the
 * end of the drawing. Below `foot` a reflection fades out over another 120 and narrows to 0.8 of
 * the width, and a ring of radius `half + 16` marks the surface. The bands sit at fixed distances
 * from both ends, so a column shorter than 180 would get them out of order. The near column, with
 * foot 556 and half 34, has a ring of radius 50 and a reflection down to 676.
 */
const drownedColumn = (w: Washes, x: number, top: number, foot: number, half: number) =>
  fill(at`M${x - half} ${top}H${x + half}V${foot}H${x - half}Z`, w.across('#2F5F60', '#8FB8A4', '#3F7470', '#1F4A52')) +
  fill(at`M${x - half - 8} ${top}H${x + half + 8}V${top + 20}H${x - half - 8}Z`, '#6FA090') +
  line(
    at`M${x - half} ${top + 24}H${x + half}M${x - half} ${top + 90}H${x + half}M${x - half} ${foot - 90}H${x + half}`,
    paleGold,
    2.4,
    0.6,
  ) +
  fill(
    at`M${x - half - 2} ${foot - 46}C${x - half * 0.4} ${foot - 34} ${x} ${foot - 60} ${x + half + 2} ${foot - 40}V${foot}H${x - half - 2}Z`,
    '#2F7F66',
    0.85,
  ) +
  fill(
    at`M${x - half} ${foot}H${x + half}L${x + half * 0.8} ${foot + 120}H${x - half * 0.8}Z`,
    w.fadeDown('#1F5A5E', 0.5, 0),
  ) +
  ellipse(x, foot, half + 16, 7, '#E6FFF4', 2.4, 0.8);

/** A stone sage up to his beard in water; nobody remembers whom he was waiting for. */
const stoneFace = (w: Washes) =>
  place(
    'translate(375 500)',
    // His topknot and the pin in it.
    line('M-86 -284L84 -262', oldGold, 9) +
      dot(-88, -284, 9, gold) +
      fill('M-40 -240C-62 -318 62 -318 40 -240Z', w.down('#A9CDB8', '#5F9088')),
    fill('M-44 -262H44V-240H-44Z', w.down('#E3C98A', '#9A8650')),
    fill(
      'M-104 10C-112 -50 -118 -90 -112 -130C-108 -214 -60 -244 0 -244C60 -244 108 -214 112 -130C118 -90 112 -50 104 10Z',
      w.across('#7FAE9E', '#D3E8CC', '#A3C8B2', '#558680'),
    ),
    fill('M-112 -124C-132 -132 -134 -80 -116 -66ZM112 -124C132 -132 134 -80 116 -66Z', w.down('#8FBBA8', '#4F827C')),
    fill(
      'M-113 -122C-108 -214 -56 -246 0 -246C56 -246 108 -214 113 -122C100 -170 64 -206 0 -208C-64 -206 -100 -170 -113 -122Z',
      w.down('#7FAFA0', '#4F8780'),
    ),
    // Brows like two roofs, eyes closed for some centuries.
    fill(
      'M-92 -128C-70 -156 -34 -150 -14 -126C-38 -136 -66 -136 -92 -128ZM92 -128C70 -156 34 -150 14 -126C38 -136 66 -136 92 -128Z',
      '#3F7470',
    ),
    line('M-78 -104C-60 -90 -36 -90 -22 -102M22 -102C36 -90 60 -90 78 -104', '#2F5F60', 5),
    line('M-10 -112C-12 -92 -16 -78 -20 -64C-10 -52 10 -52 20 -64', '#3F7470', 3.6, 0.85),
    // The beard runs into the water.
    fill(
      'M-108 -40C-80 -30 -60 -44 -34 -42C-18 -52 -6 -46 0 -40C6 -46 18 -52 34 -42C60 -44 80 -30 108 -40L104 14H-104Z',
      w.down('#E6F3DC', '#9CC4B2'),
    ),
    line(
      'M-30 -32C-12 -24 12 -24 30 -32M-80 -26L-76 6M-54 -30L-50 8M-26 -18L-24 8M0 -16V8M26 -18L24 8M54 -30L50 8M80 -26L76 6',
      '#4F827C',
      2.6,
      0.6,
    ),
    line('M62 -214L50 -184L64 -164L52 -140', '#3F7470', 2.8, 0.7),
    fill(
      'M-112 -140C-92 -190 -70 -212 -40 -224C-56 -200 -60 -186 -78 -176C-84 -152 -98 -152 -108 -116Z',
      '#3F9A7C',
      0.7,
    ),
  );

/** Its slabs lie a hand below the water: whoever fights here wades. */
const floor = () => {
  // The distances grow from 34 at the back to 138 at the front, which makes the floor seem to lie
  // flat.
  const joints = [548, 582, 626, 682, 752, 840, 950, 1088];
  const rows = joints.map((y) => at`M0 ${y}H750`).join('');
  // Numbers from -7 to 7, so that joint 0 runs straight down the middle and the others spread
  // evenly to both sides.
  const sides = Array.from({ length: 15 }, (_, i) => i - 7);
  // Each joint starts 62 from its neighbour at the back and ends 190 from it at the front. Joint 1
  // goes from x = 437 to 565. Extended upwards they would all meet near y = 215.
  const ways = sides.map((i) => at`M${375 + i * 62} 520L${375 + i * 190} 1150`).join('');
  // The rows are drawn twice at the same heights: a thin light line on a broad dark one gives
  // their edges a gleam. The order matters, since the dark line would hide the light one.
  return line(rows + ways, '#0F4A58', 4, 0.3) + line(rows, '#E6FFF4', 1.6, 0.3);
};

/**
 * The gold line along the broken roof repeats the points of the roof shape in the opposite
 * direction, so both must change together. The far columns come before the water, which covers
 * their rings and reflections; the near pair comes after it and keeps them. The floor has to
 * follow the water as well, or it would vanish beneath it, and the ring follows the floor. The
 * dark fade at the front is laid before the last two flowers, so these stay bright against it.
 */
export const floodedTemple: Painter = (w) =>
  sky(w, 560, '#0A2F3E', '#14505A', '#2F8A88', '#8FD6BE') +
  fill('M170 -146H580V500H170Z', w.down('#3F9A9C', '#8FD6C4', '#E6F7D0', '#FFF3C8', '#BFE8D0')) +
  fill(cloudBank(236, 176, 110, 26, 4), '#FFFFFF', 0.55) +
  fill(cloudBank(420, 140, 100, 24, 4), '#FFFFFF', 0.55) +
  fill(ridge(180, 330, 390, 170, 12, 4), w.fadeDown('#5FA79A', 0.7, 0.2)) +
  // What is left of the roof.
  fill(
    'M0 -146H750V20L690 44L640 24L600 76L566 60L540 104L520 58L470 70L440 30L392 52L350 22L300 62L262 46L226 92L200 60L150 84L110 40L60 60L0 30Z',
    w.down('#0A2430', '#1F5058'),
  ) +
  line(
    'M0 30L60 60L110 40L150 84L200 60L226 92L262 46L300 62L350 22L392 52L440 30L470 70L520 58L540 104L566 60L600 76L640 24L690 44L750 20',
    gold,
    2,
    0.55,
  ) +
  fill('M0 -146H206V520H0ZM544 -146H750V520H544Z', w.down('#0A2430', '#14424E', '#2F7F80')) +
  line('M0 262H196M554 262H750M0 300H196M554 300H750', paleGold, 2.4, 0.4) +
  flanked(drownedColumn(w, 206, 70, 490, 17) + drownedColumn(w, 140, 30, 512, 23)) +
  dot(375, 300, 240, w.glow('#FFF7D0', 0.6)) +
  stoneFace(w) +
  fill('M237 66H428L250 620H-60Z', w.fadeDown('#FFFBE0', 0.4, 0)) +
  fill('M474 70H527L620 640H440Z', w.fadeDown('#FFFBE0', 0.28, 0)) +
  fill('M0 486C180 478 570 478 750 486V1480H0Z', w.down('#D3F5E0', '#86CFC0', '#4FA3A4', '#2A6F80', '#1A4A60')) +
  fill('M272 490H478L450 640C420 660 330 660 300 640Z', w.fadeDown('#3F827C', 0.42, 0)) +
  line('M250 494H500M280 506H360M400 514H486M310 524H420', '#FFFFFF', 3, 0.75) +
  floor() +
  // A mosaic shines up from it.
  duelRing('#F3FFE6', '#FFF0B0', 0.42) +
  line(
    'M60 690q24 -8 48 0t48 0M560 660q24 -8 48 0t48 0M300 1000q24 -8 48 0t48 0M540 1060q24 -8 48 0M110 1040q24 -8 48 0M350 700q20 -6 40 0',
    '#FFFFFF',
    2.6,
    0.4,
  ) +
  [
    [180, 610, 30],
    [590, 860, 34],
    [330, 880, 26],
    [120, 930, 30],
  ]
    .map(([x, y, size]) => ellipse(x!, y!, size!, size! * 0.3, '#FFFFFF', 1.8, 0.35))
    .join('') +
  flanked(drownedColumn(w, 30, -146, 556, 34)) +
  lotus(w, 104, 596, 0.62) +
  lotus(w, 668, 584, 0.7) +
  fill('M0 1480V1150C200 1120 550 1120 750 1150V1480Z', w.fadeDown('#123A50', 0.2, 0.9)) +
  lotus(w, 60, 1122, 1.2) +
  lotus(w, 700, 1130, 1.1) +
  oval(160, 1144, 44, 11, '#3F9A7C') +
  oval(606, 1148, 40, 10, '#3F9A7C');
