/*
 * Builds three waterside backdrops that share one stage. `shore` paints sky, sun, mountains and
 * water, then comes what lies behind the stage, if anything, then `boards` and last the water in
 * front of them. An `Hour` carries the colours and a `Boards` the shape of the stage, so a scene
 * is a choice of these two plus its own extra. The order of the calls is the depth of the picture,
 * because later SVG covers earlier SVG.
 */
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

/**
 * The stalk rises from (x, y) and ends at (x + lean, y - high). Its first control point is
 * straight above the foot, so it leaves the ground upright and bends only higher up. The plume
 * reaches another 50 above the tip. The leaf begins at a quarter of the height and points right
 * whatever the sign of `lean`. With (-6, 700, 190, -8) the tip is at (-14, 510) and the leaf runs
 * from (-6, 652.5) to (38, 605).
 */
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

/**
 * Its place is fixed here and fits `pier`, which calls it last: the hull reaches down to y = 528
 * and so covers the far end of the pier, which starts at 498. The shadow comes first so that the
 * hull lies on it, and the gold line follows the upper edge of the hull.
 */
const ferry = (w: Washes) =>
  place(
    'translate(210 436)',
    oval(180, 84, 170, 15, '#1D5A64', 0.35),
    fill('M12 40C60 56 300 56 348 34C340 68 312 90 286 92H80C50 90 24 70 12 40Z', w.down('#7A4B46', '#3A2A38')),
    line('M12 40C60 56 300 56 348 34', gold, 3),
    line('M30 62C90 74 270 74 332 58', '#B98A5A', 2.4, 0.7),
  );

/**
 * The near edge of the boards, shared by all scenes; the front face hangs another 34 below it,
 * down to 1080.
 */
const FOOT = 1046;
/**
 * Heights of the seams across the boards. `boards` keeps those below its far edge: all thirteen
 * for top 506, the nine from 632 on for top 616. The short upright joints drawn there span exactly
 * from one of these seams to the next, such as 632 to 652, so moving a seam means moving them too.
 */
const joints = [522, 538, 560, 590, 632, 652, 678, 708, 744, 788, 840, 902, 974];

/**
 * The outline of the stage, centred on x = 375. `half` should be linear: the sides are drawn
 * straight from `top` to `FOOT`, while each seam asks for its own width and would miss the edge
 * otherwise.
 */
interface Boards {
  /**
   * The far edge as a y; smaller values give a deeper stage.
   */
  readonly top: number;
  /** Half their width at a height. */
  half(y: number): number;
}

/** The colours of an hour of the day. */
interface Hour {
  /**
   * Gradient colours from top to bottom, spread into `sky`.
   */
  readonly sky: readonly string[];
  readonly sun: string;
  /**
   * Picked by position in `shore`: the tall peak on the left, the tall one on the right, then the
   * two smaller ones between them, left and right.
   */
  readonly peaks: readonly [string, string, string, string];
  /**
   * Handed to all four peaks beside their own colour, which ties them together.
   */
  readonly mood: string;
  readonly water: readonly string[];
  /**
   * From the far edge to the near one.
   */
  readonly wood: readonly string[];
}

/**
 * Used by both `landing` and `wharf`, so a change here shows in two scenes.
 */
const dusk: Hour = {
  sky: ['#123F4C', '#1F6470', '#5FB0A6', '#CFE6C6', '#FCE6BC', '#FAC79A'],
  sun: '#FF9A62',
  peaks: ['#2A8A7A', '#2E7F8E', '#4FA090', '#4F9A9A'],
  mood: '#F6E6CF',
  water: ['#FBDDB0', '#8CC6B4', '#3E8C8C', '#1D5A64', '#12343F', ink],
  wood: ['#F6E4BA', '#E2C592', '#C39C6C'],
};

const dawn: Hour = {
  sky: ['#16324A', '#2F5F7C', '#7FA9B8', '#C9DCD6', '#F2E9D0', '#F6DCC0'],
  sun: '#FFF1C4',
  peaks: ['#3F7488', '#3A6A86', '#6A98A4', '#7096A6'],
  mood: '#E9ECE2',
  water: ['#EFE3CB', '#A3C2C0', '#52838F', '#275468', '#142F42', ink],
  wood: ['#E6E2CB', '#C3C0A4', '#929886'],
};

/**
 * `sky` and `sun` are renamed on the way in because the imported functions of those names are
 * called below. The water starts at 466 and cuts off the peaks, whose foot is at 500; a second
 * band of mist then softens that line. The sun's reflection is five ovals that shift right and
 * left in turn, while their radius shrinks from 150 to 86 and their thickness grows.
 */
const shore = (w: Washes, { mood, peaks, sky: air, sun: light, water }: Hour) =>
  sky(w, 480, ...air) +
  sun(w, 390, 312, 128, light) +
  ring(390, 312, 152, gold, 1.8, 0.8) +
  ring(390, 312, 188, cream, 1.6, 0.55) +
  fill(ridge(-20, 250, 800, 220, 8, 5), w.fadeDown('#4F9A94', 0.55, 0)) +
  peak(w, 70, 500, 320, 330, peaks[0], mood, 4) +
  peak(w, 700, 500, 300, 380, peaks[1], mood, 9) +
  peak(w, 205, 500, 200, 170, peaks[2], mood, 12) +
  peak(w, 590, 500, 180, 150, peaks[3], mood, 22) +
  cranes(196, 246, 0.6) +
  mistBand(w, 375, 462, 980, 120, '#FFF6E6', 0.95) +
  fill('M0 466H750V1480H0Z', w.down(...water)) +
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

/**
 * With `landing` the far edge runs from about x = 108 to 642, and the near corners fall outside
 * the picture at about -73 and 823. The three rings are flattened to 0.46 of their radius to lie
 * on the boards, with the middle one in gold. Posts and reeds come last, so they stand in front of
 * the wood.
 */
const boards = (w: Washes, { top, half }: Boards, { wood }: Hour) =>
  fill(
    at`M${375 - half(top)} ${top}H${375 + half(top)}L${375 + half(FOOT)} ${FOOT}H${375 - half(FOOT)}Z`,
    w.down(...wood),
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

/** A ship that nobody came back for, propped up on its slip. */
const wreck = (w: Washes) =>
  oval(372, 500, 236, 13, '#1D3F4E', 0.4) +
  line('M222 404L196 506M300 440L288 508M452 440L470 508M528 396L562 506', '#5E5148', 9) +
  place(
    'translate(372 418) rotate(-5)',
    // A stump of a mast, and what the wind has left of its sail.
    line('M-24 -10L-44 -226', '#6E5A4C', 13) +
      line('M-152 -166L66 -198', '#6E5A4C', 8) +
      fill(
        'M-142 -164L58 -194C50 -150 56 -120 44 -84L20 -112L6 -60L-20 -98L-46 -44L-66 -92L-98 -70L-104 -112L-132 -104C-122 -126 -130 -146 -142 -164Z',
        w.down('#F4E8CC', '#C9B795'),
      ) +
      line('M-92 -170L-84 -90M-34 -180L-28 -92M22 -188L20 -116', '#A08E70', 2.4, 0.7) +
      line('M-44 -222L-206 -60M-44 -222L196 -78', '#6E5A4C', 2.6, 0.8),
    fill(
      'M-216 -70C-150 -20 130 -14 214 -92C212 -20 168 52 108 66H-94C-160 54 -206 0 -216 -70Z',
      w.down('#94705C', '#5E4644', '#3A2F3C'),
    ),
    // Its side is open: ribs show.
    fill('M14 0L60 -12L96 2L132 -8L122 40L84 50L50 38L24 46Z', '#241E2C') +
      line('M40 -4V42M70 -6V46M102 -2V46', '#B08E6C', 6),
    line('M-196 -26C-130 12 120 16 200 -46M-170 12C-110 38 100 42 172 0', '#C79A74', 2.4, 0.6),
    line('M-216 -70C-150 -20 130 -14 214 -92', gold, 4),
  ) +
  mistBand(w, 375, 500, 700, 34, '#F6F1E2', 0.8);

/** Of boards with room for both sides of a battle. */
const roomy: Boards = { top: 506, half: (y) => 330 + (y - 594) * 0.42 };

/** A landing of boards; a boat waits at the end of its pier. For the hunt: at the back there is room for that one only. */
export const landing: Painter = (w) =>
  shore(w, dusk) + pier(w) + boards(w, { top: 616, half: (y) => 258 + (y - 594) * 0.42 }, dusk) + mere(w, 1216);

/** The same from nearer, with room for both sides of a battle. */
export const wharf: Painter = (w) => shore(w, dusk) + boards(w, roomy, dusk) + mere(w, 1170);

/** An old dock in the morning, with the last ship that was brought there. */
export const dock: Painter = (w) => shore(w, dawn) + wreck(w) + boards(w, roomy, dawn) + mere(w, 1170);
