/*
 * Draws a snowy mountain pass as one string, from back to front: sky and peaks, the wall with its
 * lit gate, the cliffs, then the snowfield, the ring of the duel, banners, boulders and falling
 * flakes. Small helpers draw the pieces that repeat. The first five ledges hang on corners of the
 * cliff's outline, such as the ledge at (186, 214) beside the corner (184, 214), so outline and
 * ledges have to be moved together. A ledge paints its shadow first and its snow over that, from x
 * - wide to a little past x.
 */
import { ridge } from '../../mountain';
import { cinnabar, darker, gold, lighter } from '../../palette';
import { roof } from '../../scene/architecture';
import { mistBand, peak, sun } from '../../scene/landscape';
import { at, dot, fill, line, place } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked, sprinkle } from '../parts';
import { duelRing, sky } from './field';

/** Snow on a ledge whose lip hangs over (x, y); it thins out towards the rock. */
const ledge = (w: Washes, x: number, y: number, wide: number) =>
  fill(
    at`M${x - wide * 0.9} ${y - 20}L${x - 2} ${y}L${x - wide * 0.2} ${y + 70}L${x - wide * 0.7} ${y + 44}Z`,
    w.fadeDown('#1E3160', 0.55, 0),
  ) +
  fill(
    at`M${x - wide} ${y - 36}C${x - wide * 0.6} ${y - 48} ${x - wide * 0.25} ${y - 30} ${x + 2} ${y - 13}C${x + 14} ${y - 6} ${x + 14} ${y + 8} ${x + 2} ${y + 10}` +
      at`C${x - wide * 0.12} ${y + 4} ${x - wide * 0.17} ${y + 24} ${x - wide * 0.3} ${y + 9}C${x - wide * 0.44} ${y - 4} ${x - wide * 0.5} ${y + 14} ${x - wide * 0.64} ${y - 8}C${x - wide * 0.8} ${y - 20} ${x - wide * 0.9} ${y - 26} ${x - wide} ${y - 36}Z`,
    w.down('#FFFFFF', '#C9DDF2'),
  );

/** A cliff at the left edge with snow on its ledges. */
const cliff = (w: Washes) =>
  fill(
    'M-4 -146V520H236C258 494 236 458 246 420C224 400 236 352 208 326C218 282 178 264 184 214C150 190 158 138 126 112C130 60 96 40 92 -10C70 -50 74 -100 66 -146Z',
    w.across('#24386A', '#3F5F96', '#7290C2'),
  ) +
  fill(
    'M126 112L60 190L96 300L184 214ZM184 214L120 330L150 430L208 326ZM208 326L160 440L196 520H236L246 420ZM92 -10L20 70L60 190L126 112Z',
    '#B9D0EC',
    0.16,
  ) +
  line('M60 190L96 300L150 430L196 520M20 70L60 190M96 300L20 380', '#1E3160', 2, 0.35) +
  ledge(w, 96, -8, 96) +
  ledge(w, 128, 112, 112) +
  ledge(w, 186, 214, 118) +
  ledge(w, 210, 326, 104) +
  ledge(w, 248, 422, 116) +
  ledge(w, 52, 292, 70) +
  ledge(w, 92, 420, 110);

/** A boulder under its snow. */
const boulder = (w: Washes, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    fill('M-30 4L-22 -20L-6 -30L12 -24L26 -14L32 4Z', w.down('#5F7FB0', '#34508A')),
    fill('M-25 -14C-18 -30 -4 -38 12 -30C22 -26 28 -18 29 -12C20 -16 16 -8 6 -14C-4 -20 -12 -8 -25 -14Z', '#FFFFFF'),
  );

/** A torn banner on a spear that stands in the snow. */
const lostBanner = (w: Washes, x: number, y: number, size: number, lean: number, silk: string) =>
  place(
    at`translate(${x} ${y}) rotate(${lean}) scale(${size})`,
    line('M0 8V-128', '#4A2C36', 5),
    fill('M-6 -128L0 -154L6 -128L0 -118Z', w.down('#F3F7FB', '#8FA6C4')),
    fill(
      'M3 -116C22 -126 40 -106 66 -116L56 -100L68 -88L52 -78L62 -60C40 -52 22 -70 3 -60Z',
      w.slant(lighter(silk, 0.15), darker(silk, 0.35)),
    ),
    line('M3 -116C22 -126 40 -106 66 -116', gold, 2.4),
  );

/**
 * The order hides the seams. In front of the wall the snowfield's upper edge stays above y 500, so
 * it covers the wall's foot. The battlements step by 28: for i = 12 the stone spans 536 to 552,
 * still inside the wall that ends at 554, and its cap of snow hangs over by 2 on either side. The
 * light on the snow starts as wide as the gate, 340 to 410, spreads to 230 to 520 at y 900, and
 * must follow the snowfield or be buried by it. Whatever goes into flanked is drawn for the left
 * edge.
 */
export const snowPass: Painter = (w) =>
  sky(w, 520, '#22375F', '#5C7FB4', '#C9C6DC', '#FBD9BC') +
  sprinkle('pass-stars', 26, -130, 120, 2, '#FFFFFF') +
  dot(375, 330, 300, w.glow('#FFE3B0', 0.9)) +
  sun(w, 375, 268, 62, '#FFC98A') +
  fill(ridge(150, 170, 450, 300, 12, 4), w.fadeDown('#A9B4D6', 0.85, 0.2)) +
  peak(w, 276, 470, 200, 210, '#7F93C4', '#DCC9D0', 3) +
  peak(w, 480, 470, 210, 180, '#8A9CCB', '#DCC9D0', 8) +
  // The wall that closes the pass, its gate open.
  fill('M196 396H554V500H196Z', w.down('#7F8CB0', '#5A678F')) +
  fill(Array.from({ length: 13 }, (_, i) => `M${200 + i * 28} 398V380H${216 + i * 28}V398Z`).join(''), '#7F8CB0') +
  fill(
    Array.from(
      { length: 13 },
      (_, i) => `M${198 + i * 28} 382C${202 + i * 28} 372 ${214 + i * 28} 372 ${218 + i * 28} 382Z`,
    ).join(''),
    '#FFFFFF',
  ) +
  line(
    'M200 424H550M200 450H550M230 398V424M290 424V450M250 450V496M500 450V496M460 424V450M520 398V424',
    '#46527A',
    1.6,
    0.5,
  ) +
  fill('M300 350H450V500H300Z', w.down('#8E9BBE', '#5F6C94')) +
  fill('M340 500V440C340 396 410 396 410 440V500Z', w.down('#FFD98A', '#FFF3D0')) +
  line('M340 500V440C340 396 410 396 410 440V500', gold, 3) +
  fill('M314 306H436V352H314Z', w.down('#6A2A34', '#A8443E')) +
  fill('M326 318H352V350H326ZM362 318H388V350H362ZM398 318H424V350H398Z', '#FFE3A0') +
  roof(w, 375, 308, 92, 46, '#3F5C86') +
  fill(
    'M334 264C350 254 400 254 416 264C432 284 448 292 472 298C440 306 420 290 404 302C384 290 366 308 346 294C326 306 306 302 280 298C304 292 320 284 334 264Z',
    '#FFFFFF',
    0.95,
  ) +
  flanked(cliff(w)) +
  mistBand(w, 375, 500, 760, 90, '#FFEBD6', 0.85) +
  fill(
    'M0 492C90 470 200 506 300 492C340 488 410 488 450 492C550 506 660 470 750 492V1480H0Z',
    w.down('#FFF1E2', '#D6E2F2', '#AFC5E0', '#7F9CC4'),
  ) +
  // The light of the gate lies on the snow.
  fill('M340 496H410L520 900H230Z', w.fadeDown('#FFE0A8', 0.6, 0)) +
  duelRing('#8FAACE', '#FFFFFF', 0.5) +
  fill(
    'M0 560C50 540 100 566 84 596C60 620 20 606 0 616ZM750 548C700 536 664 560 676 588C700 610 730 598 750 606Z',
    w.down('#FFFFFF', '#C3D6EC'),
  ) +
  lostBanner(w, 40, 592, 1, -9, cinnabar) +
  lostBanner(w, 716, 584, 0.9, 12, '#3F6FA8') +
  line(
    'M120 660q16 8 30 2M600 680q18 8 34 0M150 1050q20 10 40 2M560 1070q22 10 44 0M350 610q14 6 26 0',
    '#7F9CC4',
    3,
    0.5,
  ) +
  fill(
    'M0 1480V1096C90 1070 170 1130 270 1126C390 1120 480 1150 590 1110C660 1088 710 1092 750 1080V1480Z',
    w.down('#F7FBFF', '#B9CEE6', '#7F9CC4'),
  ) +
  flanked(
    boulder(w, 46, 1122, 1.6) +
      boulder(w, 104, 1130, 0.8) +
      fill('M-10 1126C20 1114 40 1132 70 1124C96 1118 150 1126 230 1150C150 1176 60 1190 -10 1190Z', '#F3F8FD'),
  ) +
  sprinkle('pass', 90, -140, 1160, 4.4, '#FFFFFF');
