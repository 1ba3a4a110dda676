import { ridge } from '../../mountain';
import { cream, gold, ink, oldGold } from '../../palette';
import { lantern } from '../../scene/architecture';
import { cranes, mistBand, peak, sun } from '../../scene/landscape';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked } from '../parts';
import { sky } from './field';
import { lotus } from './lotus';

const reed = (x: number, y: number, high: number, lean: number) =>
  line(
    at`M${x} ${y}C${x} ${y - high * 0.5} ${x + lean * 0.4} ${y - high * 0.8} ${x + lean} ${y - high}`,
    '#2F7A62',
    3.4,
  ) +
  fill(
    at`M${x + lean - 4} ${y - high + 6}C${x + lean - 8} ${y - high - 26} ${x + lean + 2} ${y - high - 44} ${x + lean + 6} ${y - high - 50}C${x + lean + 12} ${y - high - 30} ${x + lean + 8} ${y - high - 4} ${x + lean + 3} ${y - high + 8}Z`,
    '#F0D29A',
  ) +
  line(
    at`M${x} ${y - high * 0.25}C${x + 12} ${y - high * 0.5} ${x + 30} ${y - high * 0.62} ${x + 44} ${y - high * 0.5}`,
    '#2F7A62',
    3,
  );

/** A post of the landing with a lit lantern. */
const moorage = (w: Washes) =>
  place(
    'translate(122 624) scale(.9)',
    fill('M-9 20V-92H9V20Z', w.across('#8A5A3E', '#5A362C')),
    fill('M-12 -92H12V-102H-12Z', w.down('#FFE9A8', oldGold)),
    line('M-10 -34H10M-10 -26H10', '#E9D3A0', 4),
    line('M0 -100C0 -124 26 -126 30 -108', '#5A362C', 5),
    dot(30, -72, 66, w.glow('#FFC27A', 0.8)),
    lantern(w, 30, -80, 2.7),
  );

const ferry = (w: Washes) =>
  place(
    'translate(210 436)',
    oval(180, 84, 170, 15, '#1D5A64', 0.35),
    fill('M12 40C60 56 300 56 348 34C340 68 312 90 286 92H80C50 90 24 70 12 40Z', w.down('#7A4B46', '#3A2A38')),
    line('M12 40C60 56 300 56 348 34', gold, 3),
    line('M30 62C90 74 270 74 332 58', '#B98A5A', 2.4, 0.7),
  );

const FOOT = 1046;
const joints = [522, 538, 560, 590, 632, 652, 678, 708, 744, 788, 840, 902, 974];

interface Boards {
  readonly top: number;
  /** Half their width at a height. */
  half(y: number): number;
}

const shore = (w: Washes) =>
  sky(w, 480, '#123F4C', '#1F6470', '#5FB0A6', '#CFE6C6', '#FCE6BC', '#FAC79A') +
  sun(w, 390, 312, 128, '#FF9A62') +
  ring(390, 312, 152, gold, 1.8, 0.8) +
  ring(390, 312, 188, cream, 1.6, 0.55) +
  fill(ridge(-20, 250, 800, 220, 8, 5), w.fadeDown('#4F9A94', 0.55, 0)) +
  peak(w, 70, 500, 320, 330, '#2A8A7A', '#F6E6CF', 4) +
  peak(w, 700, 500, 300, 380, '#2E7F8E', '#F6E6CF', 9) +
  peak(w, 205, 500, 200, 170, '#4FA090', '#F6E6CF', 12) +
  peak(w, 590, 500, 180, 150, '#4F9A9A', '#F6E6CF', 22) +
  cranes(196, 246, 0.6) +
  mistBand(w, 375, 462, 980, 120, '#FFF6E6', 0.95) +
  fill('M0 466H750V1480H0Z', w.down('#FBDDB0', '#8CC6B4', '#3E8C8C', '#1D5A64', '#12343F', ink)) +
  [484, 498, 516, 540, 570]
    .map((y, i) => oval(390 + (i % 2 ? 16 : -12), y, 150 - i * 16, 3 + i * 0.6, '#FFF6DC', 0.8))
    .join('') +
  line('M40 520h90M600 506h110M24 566h60M668 560h60M90 600h40M640 620h70', '#FFF6DC', 2.4, 0.5) +
  mistBand(w, 375, 470, 1100, 44, '#FFF1DA', 0.95);

/** The narrow way out to the boat. */
const pier = (w: Washes) =>
  fill('M362 498H418L438 618H342Z', w.down('#F3DDAE', '#D9B983')) +
  line('M360 510H420M358 524H422M354 542H426M350 564H430M346 586H434M343 604H437', '#A67C52', 2, 0.7) +
  line('M362 498L342 618M418 498L438 618', '#7A4B36', 3) +
  ferry(w);

const boards = (w: Washes, { top, half }: Boards) =>
  fill(
    at`M${375 - half(top)} ${top}H${375 + half(top)}L${375 + half(FOOT)} ${FOOT}H${375 - half(FOOT)}Z`,
    w.down('#F6E4BA', '#E2C592', '#C39C6C'),
  ) +
  oval(375, 800, 330, 230, w.glow('#FFF9E6', 0.75)) +
  oval(390, 630, 200, 34, w.glow('#FFF9E6', 0.9)) +
  line(
    joints
      .filter((y) => y > top)
      .map((y) => at`M${375 - half(y)} ${y}H${375 + half(y)}`)
      .join(''),
    '#A67C52',
    2.4,
    0.55,
  ) +
  line(
    'M250 632v20M520 678v30M190 708v36M430 744v44M300 788v52M610 840v62M140 902v72M480 902v72M330 678v30M590 744v44M100 840v62',
    '#A67C52',
    2,
    0.45,
  ) +
  [120, 196, 280]
    .map((r, i) => ellipse(375, 806, r, r * 0.46, i === 1 ? gold : '#FFFBEA', i === 1 ? 2.6 : 3.4, 0.75 - i * 0.12))
    .join('') +
  line(at`M${375 - half(top)} ${top}H${375 + half(top)}`, gold, 3) +
  fill(
    at`M${375 - half(FOOT)} ${FOOT}H${375 + half(FOOT)}V${FOOT + 34}H${375 - half(FOOT)}Z`,
    w.down('#8A5A3E', '#4A2C26'),
  ) +
  line(at`M-80 ${FOOT}H830`, gold, 3) +
  flanked(moorage(w) + reed(-6, 700, 190, -8) + reed(18, 716, 150, 16) + reed(40, 730, 108, 10));

/** The water in front of the boards: only tall phones see what lies below `top`. */
const mere = (w: Washes, top: number) =>
  line(
    at`M96 ${top + 24}h120M520 ${top + 16}h90M250 ${top + 62}h60M640 ${top + 66}h70M30 ${top + 96}h90M380 ${top + 104}h130`,
    '#8CC6B4',
    2.6,
    0.45,
  ) +
  lotus(w, 208, top + 74, 0.95) +
  oval(282, top + 92, 34, 8, '#2F7F66') +
  lotus(w, 566, top + 96, 1.15) +
  oval(478, top + 76, 40, 9, '#2F7F66') +
  oval(40, top + 66, 50, 11, '#2F7F66') +
  oval(716, top + 118, 56, 13, '#2F7F66');

/** A landing of boards; a boat waits at the end of its pier. */
export const landing: Painter = (w) =>
  shore(w) + pier(w) + boards(w, { top: 616, half: (y) => 258 + (y - 594) * 0.42 }) + mere(w, 1216);

/** The same from nearer, with room for both sides of a battle. */
export const wharf: Painter = (w) =>
  shore(w) + boards(w, { top: 506, half: (y) => 330 + (y - 594) * 0.42 }) + mere(w, 1170);
