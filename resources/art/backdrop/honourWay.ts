/*
 * Paints three hills that differ only in their colours, a lit runner for their stairs, an arch in
 * two states and the light that shines out of one. A Painter is handed a Washes and returns SVG
 * markup, in which later shapes cover earlier ones; so hill works from the sky forward and draws
 * FLIGHTS from the last to the first, each after the slope it climbs. The hill and litStair both
 * get their stairs from FLIGHTS through steps, so a moved landing shifts stone and glow together.
 * The slopes, courts and stairPlace hold numbers of their own and have to be moved by hand.
 */
import { cloudBank, cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, darker, gold, oldGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { cranes, mistBand, peak } from '../scene/landscape';
import { pine, rock } from '../scene/plants';
import { at, dot, evenTurns, fill, line, oval, place, ring } from '../svg';
import { veiled } from '../veil';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { part, sprinkle } from './parts';

/** Where a flight of stairs begins or ends, and how wide it is there. */
type Landing = readonly [x: number, y: number, wide: number];
/**
 * The first landing is the lower one and so has the larger y, as y grows downwards; the other way
 * round the count of steps would be negative and none would be drawn. The last number is the
 * wished height of one step, which steps adjusts until whole steps fill the flight.
 */
type Flight = readonly [from: Landing, to: Landing, tread: number];
/** The nearest first. */
const FLIGHTS: readonly [Flight, Flight, Flight] = [
  [[292, 728, 122], [452, 606, 88], 9.5],
  [[516, 600, 92], [318, 434, 54], 8],
  [[338, 432, 58], [470, 324, 34], 7],
];
/** The tread and the front of a step. */
type Tones = readonly [light: string, dark: string];
/**
 * Laid over the full width of a step, before the runner goes on top.
 */
const STONE: Tones = ['#FFF9EA', '#D2C0A4'];
const RED: Tones = ['#D2564A', '#A53A38'];
/**
 * Drawn with the same reach as the red runner, so that it covers the red exactly when the lit
 * stair lies over the hill.
 */
const LIT: Tones = ['#FFF0A8', '#EBAF3C'];
/** So many steps lie behind the landing before them. */
const HIDDEN = 2;

/** The steps of a flight, or the lit runner on them alone. */
function steps([[x, y, wide], [endX, endY, endWide], tread]: Flight, isLit = false): string {
  // Rounded to whole steps: the nearest flight climbs 728 - 606 = 122, and 122 / 9.5 = 12.8 gives
  // 13. A flight needs at least two, since the position along the way is divided by count - 1.
  const count = Math.round((y - endY) / tread);
  // The height is shared out again after the rounding, so the last step ends exactly on the upper
  // landing: 122 / 13 is about 9.38 instead of 9.5.
  const rise = (y - endY) / count;
  return Array.from({ length: count }, (_, n) => {
    // Counts from the top step down to 0 at the foot, so that each nearer step is painted over the
    // lower edge of the one behind it.
    const i = count - 1 - n;
    // Runs from 0 on the lowest step to 1 on the highest; both the sideways drift and the
    // narrowing follow it.
    const way = i / (count - 1);
    const middle = x + (endX - x) * way;
    // The upper edge of the step, hence i + 1: the lowest step already stands one rise above its
    // landing, and the highest one comes out at endY.
    const top = y - (i + 1) * rise;
    // Half the width, because stone reaches equally far to both sides of the middle. On the
    // nearest flight it shrinks from 61 to 44.
    const half = (wide + (endWide - wide) * way) / 2;
    // The upper 52% of the rise is painted as the tread and the rest as the front. The extra 0.6
    // at the bottom reaches under the next lower step, which is painted later, so no hairline of
    // background shows between them.
    const stone = (reach: number, [light, dark]: Tones): string =>
      fill(at`M${middle - reach} ${top}H${middle + reach}V${top + rise * 0.52}H${middle - reach}Z`, light) +
      fill(at`M${middle - reach} ${top + rise * 0.52}H${middle + reach}V${top + rise + 0.6}H${middle - reach}Z`, dark);
    // Stone first and the runner over it; the runner takes 46% of the width at every height and so
    // narrows along with the stair.
    if (!isLit) return stone(half, STONE) + stone(half * 0.46, RED);
    // Leaving out the two lowest steps also keeps the glow inside stairPlace, which begins at x =
    // 290. On the nearest flight the third step has its middle at 318.7 and a runner of 26.8 to
    // each side, so it starts at 291.9; the second step would start near 278.
    return i < HIDDEN ? '' : stone(half * 0.46, LIT);
  }).join('');
}

/** Broad stone steps with a red runner and low walls, from a lower landing to a higher one. */
function flight(w: Washes, way: Flight): string {
  const [[x, y, wide], [endX, endY, endWide]] = way;
  // Tied to the width at the foot, so farther flights get thinner walls by themselves: about 9.4
  // for a width of 122 and 4.5 for 58.
  const thick = wide / 13;
  const walls = [-1, 1].map((side) => {
    // Here left is the wall's lower end and right its upper end, on whichever side of the stair
    // the wall stands. For the nearest flight the wall at side -1 runs from x = 231 to 408, the
    // other from 353 to 496.
    const left = x + (side * wide) / 2;
    const foot = y + 2;
    const right = endX + (side * endWide) / 2;
    // The wall runs 2 past the landing at both ends. It is then drawn twice, first wide and dark,
    // then narrower and 2 higher in a light tone, which leaves a shaded edge along its underside;
    // the round knobs come last and cover the blunt line ends.
    const head = endY - 2;
    return (
      line(at`M${left} ${foot}L${right} ${head}`, '#A8957A', thick + 2.4) +
      line(at`M${left} ${foot - 2}L${right} ${head - 2}`, '#FFFBEE', thick) +
      dot(left, foot - thick, thick * 1.1, w.round('#FFFFFF', '#D9C8A8')) +
      dot(right, head - thick * 0.7, thick * 0.8, w.round('#FFFFFF', '#D9C8A8'))
    );
  });
  // The walls go on top to hide the ragged ends of the steps.
  return steps(way) + walls.join('');
}

/** Paving before an arch. */
const court = (w: Washes, x: number, y: number, half: number): string =>
  oval(x, y + 3, half, half * 0.12, '#8E8064', 0.7) +
  oval(x, y, half, half * 0.12, w.across('#E9DCC0', '#FFF9EA', '#E9DCC0'));

/** A part of the hill: level where an arch stands, steep below. */
const shoulder = (w: Washes, path: string, foot: number, top: string, low: string, folds: string): string =>
  fill(`${path}V${foot}H${path.startsWith('M-') ? -20 : 770}Z`, w.down(top, low)) +
  line(folds, darker(top, 0.35), 1.8, 0.35) +
  line(path, w.across(gold, '#FFE9A8', gold), 3);

/** Light falls through this picture from where the way ends. */
const rays = (w: Washes, count: number, wide: number, long: number): string =>
  evenTurns(count)
    .map((turn, i) =>
      place(
        at`rotate(${turn + 5})`,
        fill(at`M0 0L${-wide} ${-long}H${wide}Z`, w.fadeDown('#FFF8DC', 0, i % 2 ? 0.25 : 0.45)),
      ),
    )
    .join('');

/** The next realm's palace, on a cloud. */
const palace = (w: Washes): string =>
  fill('M-84 0V-46H84V0Z', w.down('#FFFBEE', '#E9D0A8')) +
  fill('M-20 0V-30A20 18 0 0 1 20 -30V0Z', w.down('#FFFFFF', '#FFE9A0')) +
  [-78, -50, -28, 28, 50, 78].map((x) => fill(`M${x - 4} 0V-48H${x + 4}V0Z`, w.across('#E4604A', '#A12A2A'))).join('') +
  roof(w, -64, -44, 34, 20, '#2F8A72') +
  roof(w, 64, -44, 34, 20, '#2F8A72') +
  roof(w, 0, -50, 58, 28, '#2F8A72') +
  fill('M-26 -80H26V-94H-26Z', '#E4604A') +
  roof(w, 0, -90, 36, 22, '#2F8A72') +
  dot(0, -116, 5, gold);

/** The hill of ranks under the sky of its realm. */
const hill =
  (far: string, ...sky: string[]): Painter =>
  (w) =>
    fill('M0 0H750V760H0Z', w.down(...sky)) +
    dot(372, 178, 330, w.glow('#FFF3C4', 0.95)) +
    place('translate(372 178)', rays(w, 14, 16, 560)) +
    ring(372, 168, 116, cream, 2, 0.75) +
    ring(372, 168, 150, gold, 1.4, 0.6) +
    fill(ridge(-40, 190, 830, 190, 22, 7), w.fadeDown(far, 0.55, 0)) +
    peak(w, 70, 520, 300, 330, far, '#EBCBB6', 6) +
    peak(w, 690, 500, 260, 300, far, '#EBCBB6', 3) +
    cranes(150, 250, 0.62) +
    Array.from({ length: 8 }, (_, i) => {
      // Goes from 0 at the stone beside the highest court to 1 at the one below the palace.
      const share = i / 7;
      // The sine bends the row to the left, by almost 8 near the middle and by little at the ends:
      // the stones run from x = 482 through about 426 at the fifth to 397.
      const x = 482 - share * 84 - Math.sin(share * 3) * 8;
      // Eight stones climb from y = 322 to 244. The palace and its cloud are painted afterwards
      // and cover whatever reaches under them.
      const y = 322 - share * 78;
      // Shadow, stone and red middle shrink together with the distance, the stone from a radius of
      // 17 to 11.
      return (
        oval(x, y + 4, 17 - share * 6, 5.4, '#B98E6A') +
        oval(x, y, 17 - share * 6, 5, '#FFFBEE') +
        oval(x, y, 8 - share * 3, 3.4, '#D9584A')
      );
    }).join('') +
    place('translate(372 222)', palace(w)) +
    fill(cloudBank(256, 246, 236, 40, 6), w.down('#FFFFFF', '#FBE3CC')) +
    cloudLine(318, 236, 22, oldGold, 1.4, 0.6) +
    cloudLine(430, 238, 20, oldGold, 1.4, 0.6) +
    mistBand(w, 375, 300, 900, 90, '#FFF1DC', 0.7) +
    shoulder(
      w,
      'M770 316C700 312 640 318 570 318C520 318 470 316 430 322C380 334 350 372 300 430C280 452 250 470 210 480',
      640,
      '#A9C0B4',
      '#7FA7A4',
      'M640 330C630 380 650 420 636 470M560 336C548 380 560 420 540 460',
    ) +
    flight(w, FLIGHTS[2]) +
    court(w, 512, 322, 62) +
    pine(w, 650, 320, 0.62, '#5F9A86') +
    pine(w, 694, 316, 0.5, '#5F9A86') +
    mistBand(w, 560, 440, 700, 110, '#FBEBD6', 0.75) +
    shoulder(
      w,
      'M-20 430C60 424 140 428 230 428C290 428 340 426 376 440C430 462 470 520 540 590C570 616 610 634 650 640',
      760,
      '#7FB09C',
      '#3F8080',
      'M90 446C80 500 104 550 90 610M210 446C196 500 216 540 200 600M330 446C340 500 372 540 380 600',
    ) +
    flight(w, FLIGHTS[1]) +
    court(w, 226, 432, 86) +
    pine(w, 44, 432, 0.8, '#3F8A70') +
    pine(w, 92, 430, 0.56, '#3F8A70') +
    mistBand(w, 130, 590, 620, 130, '#EAF3E0', 0.7) +
    shoulder(
      w,
      'M770 600C700 594 640 600 540 600C480 600 430 598 396 612C350 634 320 676 262 716C240 730 200 744 160 750',
      790,
      '#4F9A80',
      '#1E5A5C',
      'M690 618C680 660 700 700 690 750M470 620C462 660 476 700 470 750',
    ) +
    flight(w, FLIGHTS[0]) +
    court(w, 536, 606, 134) +
    rock(w, 712, 606, 1) +
    pine(w, 732, 604, 0.9, '#2A7A60') +
    shoulder(
      w,
      'M-20 706C60 700 160 704 260 708C330 712 380 726 420 770',
      790,
      '#3A8A72',
      '#184A4E',
      'M40 722V760M150 724V760',
    ) +
    court(w, 128, 714, 108) +
    sprinkle('honour', 34, 130, 700, 2.6, cream);

/** A rank's name stands on it. */
const nameBoard = (ground: string, edge: string): string =>
  fill('M-74 -190H74V-142H-74Z', ground) + line('M-74 -190H74V-142H-74ZM-68 -184H68V-148H-68Z', edge, 2.2);

/** Over the way: its feet at y = 290, its medal at (130, 52). */
const arch: Painter = (w) =>
  place(
    'translate(130 290)',
    oval(0, 2, 120, 9, '#0F2A30', 0.28),
    ...[-92, 92].map(
      (x) =>
        fill(`M${x - 20} 0L${x - 16} -20H${x + 16}L${x + 20} 0Z`, w.down('#FFFBEE', '#B9AE9A')) +
        fill(`M${x - 10} -20V-172H${x + 10}V-20Z`, w.across('#F07060', '#C23A34', '#7E1F26')) +
        line(`M${x - 10} -34H${x + 10}M${x - 10} -40H${x + 10}`, gold, 3),
    ),
    fill('M-118 -196H118V-176H-118Z', w.down('#3FB08E', '#146A5A')),
    line('M-118 -196H118M-118 -176H118', gold, 2.4),
    ...[-98, -74, 74, 98].map((x) => line(`M${x - 8} -186L${x} -192L${x + 8} -186L${x} -180Z`, '#FFF1C0', 2)),
    fill(
      'M-82 -176C-82 -160 -72 -156 -62 -156L-82 -136ZM82 -176C82 -160 72 -156 62 -156L82 -136Z',
      w.down('#3FB08E', '#146A5A'),
    ),
    nameBoard('#141C30', gold),
    roof(w, 0, -198, 116, 42, '#1F6E5C'),
    ...[-100, 100].map((x) => lantern(w, x, -150, 1.9)),
  );

/**
 * Only the arch goes through veiled. The board is drawn once more on top in muted colours, outside
 * the veil, so that it stays clear enough to carry a name. It needs the same shift as the arch to
 * land on the board beneath, at x 56 to 204 and y 100 to 148.
 */
const archInMist: Painter = (w) =>
  veiled(w.define(arch(w))) + place('translate(130 290)', nameBoard('#2F4A5E', '#C9D6D0'));

/** What shines out of the arch that comes next; its feet at (260, 480). */
const light: Painter = (w) =>
  dot(260, 240, 258, w.glow('#FFF1B8', 0.95)) +
  place('translate(260 240)', rays(w, 16, 13, 250)) +
  fill('M178 480V338H342V480Z', w.down('#FFD98A', '#FFF3C4', '#FFFFFF')) +
  dot(260, 430, 82, w.glow('#FFFFFF', 1)) +
  ring(260, 424, 40, gold, 1.6, 0.7) +
  ring(260, 424, 56, gold, 1.2, 0.45) +
  cloudLine(260, 424, 30, oldGold, 1.8, 0.8) +
  fill('M178 480H342L404 528H92Z', w.fadeDown('#FFF3C4', 0.95, 0));

/** The runner glows as far as the player has come. */
const litStair: Painter = () => FLIGHTS.map((way) => steps(way, true)).join('');

/** On the hill, from where its lowest flight begins. */
export const stairPlace = [290, 322, 228, 406] as const;

/** Ranks are arches over a stair, which leads up to the next realm. */
export const honourWayPictures = {
  honourHill1: [[750, 760], hill('#5A6FA0', '#3B4F8A', '#8F7FB0', '#F2B79A', '#FBE0B0', '#BFD3BE', '#5F9A98')],
  honourHill2: [[750, 760], hill('#3F8A98', '#1F5A78', '#4F9AA8', '#A9DCCB', '#F7EFC4', '#BFD3BE', '#5F9A98')],
  honourHill3: [[750, 760], hill('#5A4A8A', '#1D1B48', '#4B3A86', '#B56FA0', '#FFCB8A', '#C9C3B4', '#5F8A98')],
  honourStair: part(stairPlace, litStair),
  honourArch: [[260, 300], arch],
  honourArchOff: [[260, 300], archInMist],
  honourLight: [[520, 560], light],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
