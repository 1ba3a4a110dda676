/*
 * Builds a street at night during a festival as one string of SVG, painted from the sky forwards.
 * The rows of shops and the lines of the road are computed in perspective, while most other shapes
 * are fixed paths set at a point. `shops` works out one side only and the painter hands it to
 * `flanked`. The shops end at x = 262, y = 482, exactly where the road begins, so the two have to
 * be changed together.
 */
import { ridge } from '../../mountain';
import { cinnabar, cream, darkCinnabar, gold, ink } from '../../palette';
import { lantern } from '../../scene/architecture';
import { at, dot, fill, line, oval, place, ring } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked, garland, sprinkle } from '../parts';
import { duelRing, landmark, many, sky } from './field';

/** A row of open shops along the left side of the street, running away to x = 262. */
function shops(w: Washes): string {
  // Five edges bound four shops, 116, 76, 52 and 38 wide, so that they shrink with distance.
  const edges = [-20, 96, 172, 224, 262];
  // Gives the y of a point on the shop fronts at `x`: share 0 is the eaves, 1 the ground. At x =
  // 96 the eaves are at about 180 and the ground at 575, so share 0.5 gives about 378. A share
  // below 0 is allowed and lies above the eaves, which the roof uses.
  const high = (x: number, share: number) => {
    // Runs from 0 at x = -20 to 1 at x = 262; the 20 and the 282 come from the first and last edge
    // and must follow them.
    const far = (x + 20) / 282;
    const top = 70 + far * 268;
    const foot = 640 - far * 158;
    return top + (foot - top) * share;
  };
  // A panel with upright sides whose top and foot slant with the street, because `high` is asked
  // again at each side.
  const quad = (a: number, b: number, top: number, foot: number) =>
    at`M${a} ${high(a, top)}L${b} ${high(b, top)}V${high(b, foot)}L${a} ${high(a, foot)}Z`;
  // One awning colour for each shop, picked by index, so a further edge needs a further colour.
  const silks = ['#C2483E', '#2C8F78', '#D98A3E', '#7A5AB0'];
  // Dropping the first edge makes `end` the right side of shop `i` and `edges[i]` its left side.
  // The result is reversed before joining so that the farthest shop is painted first and the
  // overhanging roof of a nearer one lies on top of it.
  return edges
    .slice(1)
    .map((end, i) => {
      const start = edges[i]!;
      const wide = end - start;
      // Three windows, each 0.22 of the width with 0.08 between them; in the first shop the first
      // runs from -8.4 to about 17.1.
      const bays = [0.1, 0.4, 0.7].map((share) => [start + wide * share, start + wide * (share + 0.22)] as const);
      // Wall first, then windows, shop front, awning, roof and post, each covering part of what
      // came before. The lantern grows with the shop: scale 2.23 in the first, 1 in the third.
      return (
        fill(quad(start, end, 0.1, 1), w.across('#4A2238', '#7A3A44')) +
        // Upper floor: paper windows; below: the lit shop and its counter.
        bays.map(([a, b]) => fill(quad(a, b, 0.22, 0.42), w.down('#FFE9A8', '#F7B45A'))).join('') +
        line(
          bays.map(([a, b]) => at`M${(a + b) / 2} ${high((a + b) / 2, 0.22)}V${high((a + b) / 2, 0.42)}`).join(''),
          '#7A3A34',
          2,
        ) +
        fill(quad(start + wide * 0.08, end - wide * 0.08, 0.6, 0.97), w.down('#FFF0B8', '#F0A050', '#8A3E38')) +
        fill(quad(start + wide * 0.08, end - wide * 0.08, 0.84, 1), w.down('#8E4A3A', '#4A2230')) +
        fill(quad(start, end + 2, 0.5, 0.585), silks[i]!) +
        line(at`M${start} ${high(start, 0.585)}L${end} ${high(end, 0.585)}`, gold, 2.4) +
        fill(
          at`M${start - 4} ${high(start, 0.12)}L${end + 6} ${high(end, 0.12)}L${end - wide * 0.1} ${high(end, 0)}L${start} ${high(start, -0.02)}Z`,
          w.down('#1E2A52', '#3A5080'),
        ) +
        line(at`M${start - 4} ${high(start, 0.12)}L${end + 6} ${high(end, 0.12)}`, gold, 3) +
        line(at`M${end} ${high(end, 0.12)}V${high(end, 1)}`, '#2E1428', 5) +
        lantern(w, end - wide * 0.5, high(end - wide * 0.5, 0.16) + 12 + wide * 0.12, wide / 52)
      );
    })
    .reverse()
    .join('');
}

/** A carp of paper and light, carried through the street on a pole. */
const carpLantern = (w: Washes, x: number, y: number, size: number, colour: string) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    dot(0, 0, 130, w.glow('#FFC56A', 0.75)),
    fill(
      'M60 -6C84 -40 116 -46 130 -34C116 -22 112 -8 118 2C128 18 122 36 104 40C92 24 78 12 60 8Z',
      w.across(colour, '#FFD98A'),
    ),
    fill('M-20 -34C-6 -66 34 -66 44 -40L30 -22ZM-10 30C-4 52 22 56 30 44L20 24Z', w.down('#FFD98A', colour)),
    fill(
      'M-88 2C-72 -34 -20 -46 24 -32C50 -24 62 -10 70 0C60 12 48 24 24 30C-20 42 -72 34 -88 2Z',
      w.down('#FFF3C8', '#FFC05A', colour),
    ),
    line(
      'M-40 -32C-28 -12 -28 12 -40 30M-14 -18a12 12 0 0 1 0 20M8 -22a12 12 0 0 1 0 20M30 -18a11 11 0 0 1 0 18M-4 2a12 12 0 0 1 0 20M20 2a11 11 0 0 1 0 18M48 -8a8 8 0 0 1 0 14',
      darkCinnabar,
      2.4,
      0.75,
    ),
    dot(-60, -8, 8, '#FFFFFF') + dot(-61, -8, 4.5, ink),
    line('M-86 6C-100 8 -104 18 -100 26M-84 10C-92 16 -92 24 -88 30', gold, 2.4),
  );

/**
 * A burst of sixteen rays, 22.5 degrees apart to close the circle. Even rays end at 58 with a
 * coloured dot at 70, odd ones at 44 with a cream dot at 54. The burst reaches 73.6 times `size`
 * from its centre.
 */
const spark = (x: number, y: number, size: number, colour: string) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    Array.from({ length: 16 }, (_, i) =>
      place(
        at`rotate(${i * 22.5})`,
        line(`M0 -14V${i % 2 ? -44 : -58}`, colour, 2.6, 0.8) + dot(0, i % 2 ? -54 : -70, 3.6, i % 2 ? cream : colour),
      ),
    ).join(''),
  );

/**
 * The road's long lines start at 0.16 of their final distance from x = 375, so they would all meet
 * near y = 294; the cross lines stand 30 apart at the back and 150 at the front.
 */
export const festivalStreet: Painter = (w) =>
  sky(w, 560, '#0B1030', '#1F1E52', '#5A3470', '#C2607A') +
  sprinkle('festival', 60, -140, 300, 2.2, cream) +
  dot(375, 226, 210, w.glow('#FFE9B0', 0.6)) +
  dot(375, 226, 92, w.down('#FFFBE6', '#FFDFA0')) +
  ring(375, 226, 106, gold, 1.6, 0.7) +
  spark(250, 60, 0.9, '#FF9A8A') +
  spark(520, 84, 1.05, gold) +
  spark(440, -30, 0.8, '#8FE3C4') +
  fill(ridge(150, 330, 450, 160, 7, 5), w.fadeDown('#3A2A62', 0.9, 0.5)) +
  landmark(w, 'palace', 375, 492, 0.74) +
  flanked(fill('M0 540L262 470V486L0 660Z', '#2E1428')) +
  flanked(shops(w)) +
  fill('M262 482H488L750 640V1480H0V640Z', w.down('#F3B98A', '#A8647A', '#6E4674', '#46305E')) +
  fill('M0 640L-4 620L262 480L270 486Z', '#2E1428', 0.4) +
  line(
    [506, 536, 576, 628, 696, 784, 900, 1050].map((y) => `M0 ${y}H750`).join('') +
      [-1500, -900, -520, -250, -70, 70, 250, 520, 900, 1500]
        .map((x) => at`M${375 + x * 0.16} 484L${375 + x} 1480`)
        .join(''),
    '#3A2450',
    1.8,
    0.2,
  ) +
  oval(375, 560, 300, 90, w.glow('#FFE3A0', 0.8)) +
  flanked(oval(70, 720, 150, 50, w.glow('#FFB86A', 0.5))) +
  duelRing('#FFD98A', cream, 0.42) +
  garland(w, 250, 66, 9) +
  carpLantern(w, 560, 386, 0.62, '#F0603A') +
  line('M562 406V492', '#5A2A34', 4) +
  carpLantern(w, 214, 408, 0.46, '#E8803A') +
  line('M214 424V494', '#5A2A34', 3) +
  garland(w, 96, 84, 7) +
  many('confetti', 34, (seed) =>
    place(
      at`translate(${seed.between(10, 740)} ${seed.between(560, 1150)}) rotate(${seed.between(0, 90)})`,
      fill('M-5 -2H5V2H-5Z', seed.pick([cinnabar, gold, '#8FE3C4', cream]), 0.55),
    ),
  ) +
  fill('M0 1480V1126C130 1100 250 1150 375 1146C500 1150 620 1100 750 1126V1480Z', w.down('#46305E', '#1E1638')) +
  flanked(
    line('M10 1480V1084H36M74 1480V1116H88', '#1A1030', 6) + lantern(w, 36, 1112, 2.2) + lantern(w, 88, 1136, 1.4),
  );
