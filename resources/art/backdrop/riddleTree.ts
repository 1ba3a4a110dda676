/*
 * Draws the lantern riddle's scene: a tree on an isle before a fair, four kinds of paper lantern
 * lit and unlit, rays, a flame and a child with a pole. The tree is painted from back to front,
 * with the houses and water first, then crowns, trunk, branches and isle. Lanterns are made by
 * lamp, which takes a body from bodies and adds cord, caps and fringe. The child comes from
 * person, with its weapon exchanged for the pole. The same flame serves the pole and a picture of
 * its own, and riddlePictures collects everything with its size.
 */
import { person } from '../figure';
import { lookOf } from '../hero/look';
import { ridge } from '../mountain';
import { cinnabar, cream, gold, oldGold } from '../palette';
import { roof } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { crown, rock } from '../scene/plants';
import { resting } from '../skeleton/pose';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/**
 * Three strokes on one path: a dark one that shows 2.5 units on either side, the coloured wood,
 * and a thin gold line along the middle. A width of 4 thus gives a dark stroke of 9.
 */
const branch = (w: Washes, path: string, width: number): string =>
  line(path, '#0D1430', width + 5) + line(path, w.down('#8A5A4A', '#4A3044'), width) + line(path, gold, 1.6, 0.55);

/** Height, reach to the left and thickness of its branches. */
const branches = [
  [300, 118, 4],
  [434, 62, 7],
  [570, 44, 9],
  [706, 44, 10],
  [838, 106, 10],
] as const;

/**
 * Middles of the houses. Their walls reach 40 to either side, so the stretch from 272 to 480 stays
 * open behind the trunk.
 */
const houses = [30, 128, 232, 520, 624, 726] as const;

/** A tree on an isle, before the fair across the water: its crown is dark above and warm below. */
const tree: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#0E1330', '#1D2A58', '#4A4276', '#B8706E', '#F2B07A', '#3A3A5E', '#141A36')) +
  sprinkle('riddle', 60, 10, 520, 2.2, cream) +
  dot(560, 210, 190, w.glow('#FFF1BE', 0.5)) +
  dot(560, 210, 74, w.down('#FFFBE6', '#F3DDA0')) +
  ring(560, 210, 92, gold, 1.6, 0.6) +
  dot(375, 860, 520, w.glow('#FFC27A', 0.75)) +
  fill(ridge(-20, 700, 800, 230, 17, 5), w.fadeDown('#4A4276', 0.8, 0)) +
  houses
    .map((x, i) => {
      // Neighbours differ in height: 84 for even places, 60 for odd. Walls, windows and roof are
      // measured from it, so that they move together; at 84 the wall begins at 820 and the windows
      // at 836.
      const high = i % 2 ? 60 : 84;
      return (
        fill(at`M${x - 40} ${904 - high}H${x + 40}V904H${x - 40}Z`, w.down('#3A2A54', '#5A3A54')) +
        [-22, 6].map((dx) => fill(at`M${x + dx} ${920 - high}h16v22h-16Z`, '#FFD08A', 0.95)).join('') +
        roof(w, x, 906 - high, 52, 30, '#2A2650')
      );
    })
    .join('') +
  mistBand(w, 375, 904, 980, 90, '#FFD9A8', 0.75) +
  fill('M0 908H750V1334H0Z', w.down('#E8A07A', '#6A5078', '#2A2F5A', '#11162E')) +
  [928, 950, 980, 1016].map((y, i) => oval(375, y, 250 - i * 34, 3 + i * 0.5, '#FFE3AE', 0.65)).join('') +
  line('M40 944h90M620 936h90M24 990h70M650 1000h80', '#FFE3AE', 2.4, 0.45) +
  crown(
    w,
    [
      [375, 236, 66],
      [300, 268, 52],
      [450, 268, 52],
      [226, 316, 50],
      [524, 316, 50],
      [375, 316, 76],
    ],
    '#26305E',
  ) +
  crown(
    w,
    [
      [100, 420, 50],
      [650, 420, 50],
      [186, 396, 66],
      [564, 396, 66],
      [290, 396, 74],
      [460, 396, 74],
      [375, 420, 80],
    ],
    '#35396E',
  ) +
  crown(
    w,
    [
      [54, 560, 52],
      [696, 560, 52],
      [140, 530, 70],
      [610, 530, 70],
      [250, 530, 76],
      [500, 530, 76],
      [375, 560, 84],
    ],
    '#4C4078',
  ) +
  crown(
    w,
    [
      [58, 690, 48],
      [692, 690, 48],
      [142, 664, 62],
      [608, 664, 62],
      [246, 668, 66],
      [504, 668, 66],
    ],
    '#6E4A7A',
  ) +
  fill(
    'M300 1056C346 1010 338 930 346 820C354 680 356 460 368 262H382C394 460 396 680 404 820C412 930 404 1010 450 1056C420 1046 400 1050 375 1050C350 1050 330 1046 300 1056Z',
    w.across('#2E2038', '#9A6650', '#4A3044'),
  ) +
  dot(375, 252, 12, w.round('#FFF6D0', oldGold)) +
  dot(375, 234, 6, gold) +
  line('M352 1034C366 900 364 700 373 290M396 1034C386 900 386 760 379 440', gold, 1.6, 0.45) +
  branches
    .map(([y, x, width]) => {
      // Starts inside the trunk, swings out to the left and hooks back at the tip. The first
      // branch goes from (366, 324) by (118, 278) to (112, 308).
      const arm = branch(
        w,
        at`M366 ${y + 24}C300 ${y - 26} 180 ${y - 44} ${x} ${y - 22}C${x - 26} ${y - 12} ${x - 24} ${y + 12} ${x - 6} ${y + 8}`,
        width,
      );
      // The right arm is the left one mirrored about x = 375, the trunk's middle: a tip at 112
      // comes out at 638. Anything changed on the left therefore changes on the right as well.
      return arm + place('translate(750 0) scale(-1 1)', arm);
    })
    .join('') +
  oval(375, 1062, 236, 44, '#11162E', 0.6) +
  oval(375, 1050, 226, 38, w.down('#7FB08A', '#2F5F5E')) +
  ellipse(375, 1050, 226, 38, gold, 2.6, 0.9) +
  oval(375, 1044, 150, 20, '#FFE3AE', 0.35) +
  rock(w, 204, 1054, 0.9) +
  rock(w, 560, 1056, 0.8);

const night = '#8494CC';
/**
 * Takes w because the dark fill is a wash, unlike the plain colour night that serves for strokes.
 */
const unlit = (w: Washes): string => w.down('#1D2650', '#0C1130');
const petal = 'M60 108C36 88 42 50 60 30C78 50 84 88 60 108Z';
const fish = 'M14 70C28 40 70 34 92 58L112 38C110 58 110 82 112 102L92 82C70 106 28 100 14 70Z';

/** Paper lanterns, 120 x 150, that hang from (60, 0). */
const bodies = {
  // Names here are the shapes that lamp accepts, and they also go into the picture names. A body
  // stays below the cord and cap that lamp draws around y 26 to 33.
  Round: (w: Washes, lit: boolean) =>
    fill(
      'M60 30C96 30 104 52 104 70C104 88 96 110 60 110C24 110 16 88 16 70C16 52 24 30 60 30Z',
      lit ? w.round('#FFF6C8', '#FFB04A', '#E0483A') : unlit(w),
    ) + line('M60 30V110M44 31C30 50 30 90 44 109M76 31C90 50 90 90 76 109', lit ? '#C23A34' : night, 2, 0.75),
  // One petal turned about (60, 106), close to its foot. The outer pairs come first and the
  // upright one last, so that it lies on top. The pale heart is added only when lit.
  Lotus: (w: Washes, lit: boolean) =>
    [-58, 58, -30, 30, 0]
      .map((turn) =>
        place(
          `rotate(${turn} 60 106)`,
          fill(petal, lit ? w.down('#FFF0E0', '#F78A9A', '#D9506A') : unlit(w)),
          line(petal, lit ? '#FFF0E0' : night, 1.6, 0.7),
        ),
      )
      .join('') + (lit ? oval(60, 92, 12, 18, '#FFF6C8') : ''),
  Fish: (w: Washes, lit: boolean) =>
    fill(fish, lit ? w.across('#FFE79A', '#FF9A4A', '#E0483A') : unlit(w)) +
    line('M50 48C60 62 60 78 50 92M66 46C76 62 76 78 66 94', lit ? '#FFF6C8' : night, 2.4, 0.85) +
    dot(32, 64, 5, lit ? '#5A1F24' : '#A9B6E6') +
    line('M52 42C58 28 72 26 80 36', lit ? '#FFB04A' : night, 5),
  // The band at y 56 joins the two points where the outline narrows, (44, 56) and (76, 56), so
  // outline and band have to be changed together.
  Gourd: (w: Washes, lit: boolean) =>
    fill(
      'M60 28C78 28 82 44 76 56C98 62 102 82 96 96C90 110 30 110 24 96C18 82 22 62 44 56C38 44 42 28 60 28Z',
      lit ? w.down('#FFF6C8', '#8FE0A8', '#1C8A72') : unlit(w),
    ) +
    line('M44 56C54 62 66 62 76 56', lit ? '#C23A34' : night, 4) +
    line('M60 62V108M44 62C34 78 36 98 44 108M76 62C86 78 84 98 76 108', lit ? '#FFFBEA' : night, 1.8, 0.6),
};

const lamp =
  (shape: keyof typeof bodies, lit: boolean): Painter =>
  (w) => {
    const brass = lit ? w.down('#FFE9A8', oldGold) : night;
    // Fish and Lotus go without the lower cap, which would sit at y 107 to 114.
    const isOpen = shape === 'Fish' || shape === 'Lotus';
    // The fish's fringe begins higher, at 98 in the middle and not 112, because its belly ends
    // higher than the other bodies.
    const fringe = shape === 'Fish' ? 'M60 98V132M54 108V136M66 108V136' : 'M60 112V138M54 122V142M66 122V142';
    // The glow must stay behind the paper, and the upper cap is painted after the body to cover
    // the place where it meets the cord.
    return (
      (lit ? dot(60, 72, 60, w.glow('#FFC27A', 0.95)) : '') +
      line('M60 0V30', lit ? gold : night, 2.4) +
      bodies[shape](w, lit) +
      fill('M44 26H76V33H44Z', brass) +
      (isOpen ? '' : fill('M46 107H74V114H46Z', brass)) +
      line(fringe, lit ? cinnabar : night, 3)
    );
  };

/**
 * Odd rays are the long ones: their tips lie 190 from the centre against 170 for the even ones.
 * Their feet, at 140 and 144, keep clear of the ring at 132.
 */
const rays: Painter = (w) =>
  dot(210, 210, 210, w.glow('#FFE39A', 1)) +
  dot(210, 210, 150, w.glow('#FFF6D0', 0.9)) +
  Array.from({ length: 24 }, (_, i) =>
    place(
      `rotate(${i * 15} 210 210)`,
      fill(i % 2 ? 'M207 70L210 20L213 70Z' : 'M207 66L210 40L213 66Z', '#FFF6D0', 0.75),
    ),
  ).join('') +
  ring(210, 210, 132, gold, 2, 0.8);

/** Who lights them: a child with a pole that is much too long. 340 x 560, the feet at (160, 520). */
const flame = (w: Washes): string =>
  fill(
    'M0 -272C12 -252 18 -240 12 -226C8 -214 -8 -214 -12 -226C-18 -240 -8 -248 0 -272Z',
    w.down('#FFFBE6', '#FF9A3A'),
  );

const lighter: Painter = () => {
  // Ignores the washes that a painter is handed and uses those that come with the person. Pole,
  // glow and flame take theirs from the same object, whose define wraps the finished figure.
  const { bones, parts, washes } = person(lookOf('4012-167', 4, 'child'));
  const pole =
    line('M0 60V-206', '#2A1A2E', 10) +
    line('M0 60V-206', '#F0CF8E', 6) +
    line('M-1.4 56V-202', '#FFF6D0', 1.6, 0.9) +
    dot(0, -236, 50, washes.glow('#FFD98A', 1)) +
    flame(washes) +
    fill('M-11 -216H11L7 -200H-7Z', oldGold);
  // Swaps the drawing in a copy of the weapon part and leaves the parts themselves as they were.
  // The swap goes by name: without a part called weapon no pole would appear.
  const held = parts.map((part) => (part.name === 'weapon' ? { ...part, drawing: pole } : part));
  return place('translate(160 520)', washes.define(resting(bones, held, { weapon: { turn: -19 } })));
};

/**
 * The flame's tip is at y -272 in pole coordinates, so riddleFlame moves it down by 296, to 24.
 * The lantern entries come in pairs, such as riddleFish and riddleFishOff.
 */
export const riddlePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  riddleTree: [[750, 1334], tree],
  riddleRays: [[420, 420], rays],
  riddleChild: [[340, 560], lighter],
  riddleFlame: [[80, 100], (w) => dot(40, 54, 40, w.glow('#FFD98A', 1)) + place('translate(40 296)', flame(w))],
  ...Object.fromEntries(
    (['Round', 'Lotus', 'Fish', 'Gourd'] as const).flatMap((shape) => [
      [`riddle${shape}`, [[120, 150], lamp(shape, true)]],
      [`riddle${shape}Off`, [[120, 150], lamp(shape, false)]],
    ]),
  ),
};
