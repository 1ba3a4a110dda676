/*
 * Paints a lit hut in a bamboo grove under rain. Depth comes from order and colour: thin pale
 * stems first, then mist, darker stems, the hut, the ground and finally thick stems at the sides.
 * `grove` spreads stems over a range, `stem` draws one with its joints and leaves, and a single
 * seed is handed from one to the other. Rain and splashes are painted over everything else. The
 * drawing reaches well beyond its visible subject, with stems starting at y -146 and ground
 * running to 1480.
 */
import { darker, lighter } from '../../palette';
import { lantern, roof } from '../../scene/architecture';
import { mistBand } from '../../scene/landscape';
import { rock } from '../../scene/plants';
import type { Seed } from '../../seed';
import { at, dot, ellipse, fill, line, oval, place } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked } from '../parts';
import { duelRing, many, sky } from './field';

/**
 * All four blades grow from the origin, so `x` and `y` name the point where the tuft is attached,
 * and `size` scales it about that point.
 */
const leaves = (x: number, y: number, size: number, colour: string) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    fill(
      'M0 0C10 4 24 18 30 40C16 34 4 20 0 0ZM0 0C-4 14 -16 32 -34 42C-32 24 -16 8 0 0ZM0 0C2 16 2 40 -6 58C-14 40 -8 16 0 0ZM0 0C18 -4 40 2 52 14C34 18 14 12 0 0Z',
      colour,
    ),
  );

/**
 * `x` and `foot` give the base, and `lean` is how far the tip is shifted sideways. The stem
 * narrows from its full width to 0.84 of it. Tufts appear only above a width of 8, so the distant
 * row, at most 8.4 wide, is nearly bare.
 */
const stem = (w: Washes, x: number, foot: number, wide: number, colour: string, lean: number, seed: Seed) => {
  const top = -146;
  const end = x + lean;
  const step = wide * 5.4;
  // Rounded down to whole joints, spaced at 5.4 times the width. A stem 25 wide with its foot at
  // 552 has 698 / 135, so 5 joints; one 13 wide with its foot at 488 has 9.
  const count = Math.floor((foot - top) / step);
  return (
    fill(
      at`M${x - wide / 2} ${foot}L${end - wide * 0.42} ${top}H${end + wide * 0.42}L${x + wide / 2} ${foot}Z`,
      w.across(lighter(colour, 0.3), colour, darker(colour, 0.35)),
    ) +
    line(
      Array.from({ length: count }, (_, i) => {
        // The 0.6 keeps joints away from both ends: with 5 of them the shares run from 0.12 to
        // 0.92.
        const share = (i + 0.6) / count;
        // Follows the lean in proportion to the height, so a joint stays on the axis of a slanting
        // stem.
        const middle = x + lean * share;
        // Starts 0.56 of the width left of the axis and spans 1.12, so the ring stands out
        // slightly on both sides.
        return at`M${middle - wide * 0.56} ${foot + (top - foot) * share}q${wide * 0.56} ${wide * 0.24} ${wide * 1.12} 0`;
      }).join(''),
      lighter(colour, 0.6),
      Math.max(1.4, wide * 0.12),
      0.8,
    ) +
    (wide > 8
      ? [0.5, 0.68, 0.84]
          .map((share) =>
            leaves(
              x + lean * share + seed.pick([-1, 1]) * wide * 0.4,
              foot + (top - foot) * share,
              wide / 20 + 0.5,
              darker(colour, seed.between(0, 0.2)),
            ),
          )
          .join('')
      : '')
  );
};

/**
 * Divides the range into equal slots with one stem in each, away from the slot's borders. Three
 * stems from -6 to 108 have slots of 38, so the first stands between -0.3 and 26.3, and neighbours
 * keep at least 11.4 apart. Purely random positions could pile up.
 */
const grove = (
  w: Washes,
  kind: string,
  count: number,
  from: number,
  to: number,
  foot: number,
  wide: number,
  colour: string,
) =>
  many(kind, count, (seed, i) =>
    stem(
      w,
      from + ((to - from) * (i + seed.between(0.15, 0.85))) / count,
      foot + seed.between(-10, 12),
      wide * seed.between(0.75, 1.2),
      colour,
      seed.between(-24, 24),
      seed,
    ),
  );

/**
 * The two middle rows leave 236 to 514 free for the hut; the row labelled 'centre' is in fact the
 * one on the right. The ground hides the feet of these rows and of the hut, so it has to come
 * after them, whereas the side groves stand on it and follow later.
 */
export const bambooRain: Painter = (w) =>
  sky(w, 540, '#2F5F5E', '#6FA694', '#BFDCC0', '#E6EED0') +
  grove(w, 'far', 26, 0, 750, 476, 7, '#9CC8AC') +
  mistBand(w, 375, 400, 1000, 300, '#E6F1DA', 0.8) +
  grove(w, 'middle', 9, 0, 236, 488, 13, '#5FA58A') +
  grove(w, 'centre', 9, 514, 750, 488, 13, '#5FA58A') +
  mistBand(w, 375, 470, 900, 130, '#E6F1DA', 0.85) +
  // Somebody has left a light burning.
  dot(375, 420, 210, w.glow('#FFD98A', 0.8)) +
  fill('M304 404H446V484H304Z', w.down('#8A5A44', '#5A3A38')) +
  fill('M316 414H360V470H316ZM390 414H434V470H390Z', w.down('#FFF0B0', '#FFC065')) +
  fill('M364 410H386V484H364Z', '#FFE9A8') +
  line('M338 414V470M316 442H360M412 414V470M390 442H434', '#6A3F34', 2.4) +
  roof(w, 375, 406, 104, 62, '#4A6F68') +
  lantern(w, 296, 424, 1.1) +
  lantern(w, 454, 424, 1.1) +
  fill(
    'M0 496C140 470 250 492 375 484C500 492 610 470 750 496V1480H0Z',
    w.down('#D3E3B4', '#9CC49C', '#6C9F88', '#3F7268'),
  ) +
  fill(
    'M346 486H404C420 560 470 600 440 690C410 780 520 880 560 1000L600 1140H180C200 1000 330 900 300 770C280 690 330 580 346 486Z',
    w.fadeDown('#F3E9C4', 0.55, 0.06),
  ) +
  duelRing('#F3F7DC', '#E6EEC4', 0.45) +
  // Puddles hold the light of the hut.
  [
    [150, 660, 62],
    [590, 690, 70],
    [380, 620, 46],
    [130, 1052, 70],
    [610, 1050, 64],
    [376, 960, 56],
  ]
    .map(
      ([x, y, wide]) =>
        oval(x!, y!, wide!, wide! * 0.2, w.down('#E6F7EE', '#8FC0B8'), 0.65) +
        ellipse(x! - wide! * 0.2, y!, wide! * 0.3, wide! * 0.06, '#FFFFFF', 1.8, 0.8) +
        ellipse(x! + wide! * 0.4, y! + 2, wide! * 0.18, wide! * 0.04, '#FFFFFF', 1.6, 0.7),
    )
    .join('') +
  grove(w, 'left', 3, -6, 108, 552, 25, '#2F7F66') +
  grove(w, 'right', 3, 642, 756, 548, 25, '#2F7F66') +
  flanked(rock(w, 40, 574, 1.5) + fill('M0 578C20 556 90 560 120 582C80 592 30 592 0 590Z', '#5F9A7C')) +
  fill('M0 1480V1120C120 1090 260 1140 375 1136C490 1140 630 1090 750 1120V1480Z', w.down('#3F7268', '#1C4446')) +
  flanked(leaves(10, 1060, 1.7, '#2F6F5E') + leaves(70, 1092, 1.2, '#3F8570')) +
  line(
    many('rain', 90, (seed) => {
      // Goes past the right edge because the streaks slant to the left.
      const x = seed.between(0, 780);
      const y = seed.between(-146, 1130);
      const length = seed.between(24, 58);
      // The sideways shift is a fifth of the length, so all streaks are parallel; the longest
      // moves 11.6 to the left. They are joined into one path and share a single stroke.
      return at`M${x} ${y}l${-length * 0.2} ${length}`;
    }),
    '#F3FFFA',
    1.6,
    0.42,
  ) +
  line(
    many('drops', 26, (seed) => at`M${seed.between(20, 730)} ${seed.between(560, 1110)}m-6 -5l-3 -5m9 4v-7m6 8l3 -5`),
    '#FFFFFF',
    1.6,
    0.55,
  );
