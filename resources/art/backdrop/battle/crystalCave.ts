/*
 * Builds the backdrop of a crystal cave as one string of SVG markup, from the sky behind the cave
 * mouth to the dark foreground. SVG paints later elements over earlier ones, so the order of the
 * concatenation is the depth of the scene, and moving a term changes what hides what. `shard` and
 * `ferry` draw around their own origin and let `place` move and turn the result, while `soul`
 * works in picture coordinates. The same `w` goes through every helper and supplies the gradients
 * and glows they paint with.
 */
import { ridge } from '../../mountain';
import { cream, darker, gold, lighter } from '../../palette';
import { lantern } from '../../scene/architecture';
import { at, dot, fill, line, oval, place } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked } from '../parts';
import { duelRing, sky } from './field';

/** A six-sided crystal that stands on (x, y). */
const shard = (w: Washes, x: number, y: number, wide: number, high: number, lean: number, colour: string) =>
  place(
    at`translate(${x} ${y}) rotate(${lean})`,
    fill(
      at`M${-wide / 2} 0V${-high * 0.78}L${-wide * 0.1} ${-high}V0Z`,
      w.down(lighter(colour, 0.75), colour, darker(colour, 0.45)),
    ),
    fill(
      at`M${-wide * 0.1} 0V${-high}L${wide * 0.24} ${-high * 0.8}V0Z`,
      w.down('#FFFFFF', lighter(colour, 0.5), darker(colour, 0.15)),
    ),
    fill(
      at`M${wide * 0.24} 0V${-high * 0.8}L${-wide * 0.1} ${-high}L${wide / 2} ${-high * 0.72}V0Z`,
      w.down(colour, darker(colour, 0.4), darker(colour, 0.65)),
    ),
    line(
      at`M${-wide / 2} 0V${-high * 0.78}L${-wide * 0.1} ${-high}L${wide / 2} ${-high * 0.72}V0`,
      lighter(colour, 0.75),
      1.8,
      0.7,
    ),
  );

/**
 * A small flame inside a round glow. Here (x, y) is the centre of the glow, not a foot as it is
 * for `shard`. No `place` scales the group, so each offset has to be multiplied by `size` itself;
 * an offset without it would bend the flame at other sizes. At [130, 430, 0.9] the glow has a
 * radius of 23.4 and the tip stands at y = 416.5, which is 13.5 above the centre. The left curve
 * differs a little from the right one, which makes the flame lean.
 */
const soul = (w: Washes, x: number, y: number, size: number) =>
  dot(x, y, 26 * size, w.glow('#8FF5E6', 0.6)) +
  fill(
    at`M${x} ${y - 15 * size}C${x + 3 * size} ${y - 8 * size} ${x + 7 * size} ${y - 4 * size} ${x + 6 * size} ${y + 2 * size}C${x + 5 * size} ${y + 8 * size} ${x - 5 * size} ${y + 8 * size} ${x - 6 * size} ${y + 2 * size}C${x - 7 * size} ${y - 3 * size} ${x - 2 * size} ${y - 6 * size} ${x} ${y - 15 * size}Z`,
    '#D9FFF6',
  );

/** The ferryman of the dead with the lamp at his bow. */
const ferry = (w: Washes, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    dot(-58, -40, 46, w.glow('#FFD98A', 0.8)),
    line('M18 12L40 -92', '#0C0F28', 4),
    fill('M-6 0C-8 -26 -4 -44 4 -54C0 -66 10 -76 20 -70C28 -64 24 -54 20 -50C30 -36 30 -14 30 0Z', '#0C0F28'),
    fill('M-14 -58L12 -80L38 -56C20 -52 4 -52 -14 -58Z', '#1A1F44'),
    line('M-14 -58L12 -80L38 -56', gold, 1.6, 0.8),
    fill('M-78 -14C-60 2 40 4 74 -16C66 12 40 18 0 18C-40 18 -66 12 -78 -14Z', '#0C0F28'),
    line('M-78 -14C-60 2 40 4 74 -16', gold, 2, 0.8),
    line('M-66 -8V-50H-56', '#0C0F28', 3),
    lantern(w, -57, -36, 1.1),
  );

/**
 * The rock is raw markup because it needs `evenodd`: its second subpath, the cave mouth, becomes a
 * hole in the first, a rectangle. The rim line repeats that mouth but leaves out the roof between
 * x = 286 and 470, so a new outline must be entered in both. Crystals come before the rock, which
 * hides their roots. Hanging ones are ordinary shards turned by about 180 degrees: [158, 150, 36,
 * 176, 174] has its tip near (180, 325). The ground, painted later, covers the lower edges of rock
 * and river at 540 and 560.
 */
export const crystalCave: Painter = (w) =>
  sky(w, 560, '#0B0A24', '#1B1B4C', '#2F3C80', '#3F7FA8') +
  dot(375, 330, 380, w.glow('#7FE3F0', 0.75)) +
  fill(
    'M60 500C40 330 120 150 250 90C340 50 450 56 530 100C650 170 710 330 690 500Z',
    w.down('#3A4C9A', '#5FA8C8', '#BFF3EE'),
    0.55,
  ) +
  fill(ridge(80, 300, 590, 200, 9, 6), w.fadeDown('#2F4A8E', 0.9, 0.3)) +
  // What lights the cave.
  shard(w, 300, 478, 66, 220, -22, '#5A7FE0') +
  shard(w, 452, 478, 70, 240, 20, '#6A6FE0') +
  shard(w, 244, 482, 44, 130, -34, '#8F6FE0') +
  shard(w, 512, 482, 48, 140, 33, '#8F6FE0') +
  shard(w, 375, 486, 118, 350, 0, '#3FB8D8') +
  shard(w, 322, 490, 46, 150, -9, '#4FD0C8') +
  shard(w, 432, 490, 44, 132, 10, '#4FD0C8') +
  // Crystals hang from the roof.
  [
    [158, 150, 36, 176, 174],
    [212, 90, 28, 150, 184],
    [548, 90, 30, 160, 177],
    [604, 146, 40, 196, 189],
    [300, 60, 18, 84, 180],
    [452, 60, 20, 96, 182],
  ]
    .map(([x, y, wide, high, lean]) => shard(w, x!, y!, wide!, high!, lean!, '#7F6FE0'))
    .join('') +
  `<path fill-rule="evenodd" fill="${w.down('#07071A', '#141540', '#20245C')}" d="M0 -146H750V540H0ZM48 540C96 500 40 430 78 372C60 320 116 300 112 246C150 226 148 172 196 164C214 120 262 128 286 92C320 104 344 70 376 78C410 60 440 96 470 88C500 124 546 120 562 160C604 172 604 226 640 246C638 300 692 324 674 376C712 430 660 500 702 540Z"/>` +
  line(
    'M48 540C96 500 40 430 78 372C60 320 116 300 112 246C150 226 148 172 196 164C214 120 262 128 286 92M470 88C500 124 546 120 562 160C604 172 604 226 640 246C638 300 692 324 674 376C712 430 660 500 702 540',
    '#7FB8F0',
    2.4,
    0.55,
  ) +
  flanked(
    shard(w, 22, 540, 60, 190, 8, '#6A5FD8') +
      shard(w, 74, 548, 42, 120, 18, '#A07FF0') +
      shard(w, 0, 560, 50, 110, 24, '#3FB8D8'),
  ) +
  // The river that no one crosses twice.
  fill('M0 480C160 462 590 462 750 480V560H0Z', w.down('#C9FFF4', '#4FB8C8', '#2F6FA0')) +
  line('M200 484h60M300 492h110M470 486h70M120 498h70M580 500h60M240 508h50M430 512h90', '#FFFFFF', 2.4, 0.65) +
  ferry(w, 590, 500, 0.72) +
  fill(
    'M0 526C120 504 240 534 375 522C510 510 640 536 750 520V1480H0Z',
    w.down('#7F8CC8', '#5A64A6', '#3E4684', '#282C5C'),
  ) +
  line('M0 526C120 504 240 534 375 522C510 510 640 536 750 520', '#C9FFF4', 3, 0.75) +
  oval(375, 610, 380, 120, w.glow('#9FF0F0', 0.6)) +
  // The floor is one great split stone.
  fill(
    'M0 640L150 560L300 620L220 760L60 780L0 720ZM470 590L640 560L750 640V760L600 790L500 700ZM220 960L360 900L520 980L470 1110L280 1120ZM0 900L90 930L120 1060L0 1090Z',
    '#FFFFFF',
    0.05,
  ) +
  line(
    'M150 560L300 620L220 760L60 780L0 720M300 620L470 590L640 560M470 590L500 700L600 790L750 760M220 760L360 900L500 700M360 900L220 960L90 930L60 780M360 900L520 980L600 790M520 980L750 960M220 960L280 1120M520 980L470 1120',
    '#B9C9FF',
    1.8,
    0.2,
  ) +
  duelRing('#8FF5E6', cream, 0.42) +
  flanked(shard(w, 30, 1142, 46, 110, -8, '#8F6FE0') + shard(w, 76, 1150, 32, 66, 14, '#3FB8D8')) +
  fill('M0 1480V1120C100 1084 200 1130 330 1136C470 1142 620 1092 750 1116V1480Z', w.down('#2A2E62', '#14163C')) +
  [
    [130, 430, 0.9],
    [208, 380, 0.6],
    [500, 400, 0.6],
    [660, 440, 1],
    [28, 690, 0.8],
    [724, 720, 0.9],
    [372, 1096, 0.7],
  ]
    .map(([x, y, size]) => soul(w, x!, y!, size!))
    .join('');
