/*
 * Paints a bell twice, once over a glowing hall and once on a mountain top. Both scenes call the
 * same bell painter with their own metal tones and light, and place its result with a transform,
 * so a change to the bell shows in both. The bell is drawn around x = 0 with its shoulders at y =
 * 0. Within a scene the strings are joined from back to front, and moving a term changes what
 * hides what.
 */
import { cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, gold, oldGold } from '../palette';
import { roof, terrace } from '../scene/architecture';
import { cranes, mistBand, peak, steps } from '../scene/landscape';
import { pine } from '../scene/plants';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/**
 * The closing arc has a height of 30 and sags from the corners at y = 338 to 368 in the middle,
 * which gives the mouth its round front. The rim in the bell repeats these lower points, so keep
 * the two in step.
 */
const body =
  'M-96 0C-96 -42 -58 -60 0 -60C58 -60 96 -42 96 0C102 120 118 214 150 284C160 306 172 322 190 338A190 30 0 0 1 -190 338C-172 322 -160 306 -150 284C-118 214 -102 120 -96 0Z';
/**
 * A curve reaches only half way to its control point, so the middle hangs half * 0.075 below the
 * ends: for y = 268 and half = 142 that is about 279. The half widths passed in are fitted by hand
 * to the outline at that height, such as 149 at y = 282 beside the outline's 150 at y = 284.
 */
const bow = (y: number, half: number): string => `M${-half} ${y}Q0 ${y + half * 0.15} ${half} ${y}`;

/** A whole bell, 380 wide at its mouth, which is at y = 340. Its plate is a round one at y = 170. */
const bell = (w: Washes, tones: readonly string[], light: string): string =>
  line('M-34 -56C-44 -96 -20 -112 0 -112C20 -112 44 -96 34 -56', oldGold, 15) +
  fill(body, w.across(...tones)) +
  fill('M-96 0C-96 -42 -58 -60 0 -60C58 -60 96 -42 96 0Q0 16 -96 0Z', w.fadeDown(light, 0.75, 0.1)) +
  line(bow(16, 97) + bow(28, 98) + bow(268, 142) + bow(282, 149), gold, 3) +
  [-1, 1]
    .flatMap((side) => [0, 1, 2].map((row) => [side * (84 + row * 5), 66 + row * 40] as const))
    .map(([x, y]) => dot(x, y, 8, w.slant('#FFE9A8', oldGold)))
    .join('') +
  dot(0, 170, 78, '#1A1014', 0.5) +
  ring(0, 170, 78, gold, 3) +
  ring(0, 170, 88, gold, 1.4, 0.6) +
  fill(
    'M-190 338C-178 328 -168 316 -160 304Q0 330 160 304C168 316 178 328 190 338A190 30 0 0 1 -190 338Z',
    w.across('#8A6420', '#F0C969', '#FFF1BE', '#E3B552', '#8A6420'),
  ) +
  line('M-80 6C-88 110 -104 200 -132 270', light, 6, 0.35);

/**
 * The count is rounded up, so from 176 to 262 there are 5 links, at 176, 196, 216, 236 and 256.
 * Odd ones are narrower, as if turned sideways. A foot at or above the top gives an empty string.
 */
const chain = (x: number, top: number, foot: number): string =>
  Array.from({ length: Math.ceil((foot - top) / 20) }, (_, i) =>
    place(
      at`translate(${x} ${top + i * 20})`,
      oval(0, 0, i % 2 ? 4 : 8, 12, '#24161A') + ring(0, 0, 7, '#B07A52', 2.6),
    ),
  ).join('');

/** Where bells are cast: one hangs in its frame over the glow of the furnace. */
const castingHall: Painter = (w) => {
  // Here x is the middle of a pillar 38 wide. Its top at 150 and its foot at 720 are both hidden,
  // by the beam and by the dish, which therefore have to be painted after it.
  const pillar = (x: number): string =>
    fill(at`M${x - 19} 720V150H${x + 19}V720Z`, w.across('#5A211C', '#B5483A', '#5A211C')) +
    line(at`M${x - 19} 232H${x + 19}M${x - 19} 246H${x + 19}M${x - 19} 640H${x + 19}`, gold, 3, 0.85);
  // The floating sparks are spread by remainders instead of a seed, so they stay the same on every
  // run: number 7 falls at 70 + 623 % 610 = 83 and 230 + 371 % 460 = 601. As 89 and 610 share no
  // factor, no two of the 54 have the same x.
  return (
    fill('M0 0H750V900H0Z', w.down('#0E0A18', '#24101C', '#5A1E1E', '#B04A28', '#F0A04C')) +
    fill(ridge(-20, 520, 800, 210, 6, 3), w.fadeDown('#2A1220', 0.9, 0.2)) +
    fill(ridge(-20, 620, 800, 150, 7, 8), w.fadeDown('#40161C', 0.95, 0.3)) +
    dot(375, 560, 400, w.glow('#FFB050', 0.85)) +
    dot(375, 640, 220, w.glow('#FFE9A8', 0.8)) +
    pillar(92) +
    pillar(658) +
    fill('M36 132H714V168H36Z', w.down('#B5483A', '#5A211C')) +
    line('M36 138H714M36 162H714', gold, 2.4, 0.85) +
    roof(w, 375, 132, 372, 84, '#2E3A4A') +
    chain(345, 176, 262) +
    chain(405, 176, 262) +
    place(
      'translate(375 330)',
      bell(w, ['#33141A', '#7A3A2A', '#C98A4A', '#E9B56A', '#9A4E30', '#33141A'], '#FFE9A8'),
    ) +
    oval(375, 716, 330, 50, '#3A161A') +
    oval(375, 708, 318, 42, w.down('#8A3E2A', '#4A1E1A')) +
    oval(375, 706, 196, 24, w.round('#FFFDF0', '#FFE08A', '#F08A3C')) +
    line('M57 712A318 42 0 0 0 693 712', gold, 2, 0.7) +
    Array.from({ length: 54 }, (_, i) =>
      dot(70 + ((i * 89) % 610), 230 + ((i * 53) % 460), 1.4 + (i % 3), '#FFD890', 0.5 + (i % 4) * 0.12),
    ).join('') +
    fill('M0 744H750V900H0Z', w.fadeDown('#1A0C12', 0.2, 0.9))
  );
};

/** The bell on the highest top, which the winner of a season may strike, and the stairs that lead there. */
const bellSummit: Painter = (w) =>
  fill('M0 0H750V900H0Z', w.down('#14213F', '#2F5A7C', '#7FB0AC', '#F6D9A8', '#FBE9C8')) +
  dot(375, 300, 360, w.glow('#FFF1BE', 0.95)) +
  dot(375, 300, 168, w.down('#FFFBE6', '#FFD79A')) +
  ring(375, 300, 190, gold, 1.8, 0.8) +
  ring(375, 300, 226, cream, 1.4, 0.5) +
  fill(ridge(-20, 470, 800, 220, 8, 5), w.fadeDown('#5B8FA0', 0.6, 0)) +
  peak(w, 70, 900, 320, 470, '#3F7F8C', '#F6E6CF', 12) +
  peak(w, 694, 900, 300, 520, '#376F80', '#F6E6CF', 22) +
  peak(w, 375, 980, 700, 560, '#1F5F6C', '#D8E0C4', 4) +
  cranes(150, 250, 0.6) +
  mistBand(w, 375, 560, 720, 110, '#FFF8EA', 0.9) +
  place(
    'translate(375 452) scale(.62)',
    terrace(w, 0, -14, 210, 26),
    [-150, 150].map((x) => fill(at`M${x - 9} -12V-226H${x + 9}V-12Z`, w.across('#D9534F', '#8E2F2A'))).join(''),
    roof(w, 0, -222, 206, 74),
    place(
      'translate(0 -176) scale(.4)',
      bell(w, ['#0B2429', '#1C4E4B', '#3F8474', '#5BA38C', '#2A655D', '#0B2429'], '#D9FFF0'),
    ),
  ) +
  steps(w, 300, 640, 372, 470) +
  pine(w, 150, 640, 0.9) +
  pine(w, 620, 652, 1) +
  cloud(w, 90, 690, 190, 40, 3) +
  cloud(w, 640, 704, 210, 44, 5) +
  cloudLine(250, 700, 34, oldGold, 1.6, 0.7) +
  fill('M0 690C150 650 330 662 460 676C580 690 680 676 750 656V900H0Z', w.down('#9CC7A8', '#3F8078', '#1B4A52'));

/**
 * On the summit the bell sits in a group scaled by .62 and is scaled by .4 itself, so its 380
 * units end up about 94 wide.
 */
export const foundryPictures = {
  castingHall: [[750, 900], castingHall],
  bellSummit: [[750, 900], bellSummit],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
