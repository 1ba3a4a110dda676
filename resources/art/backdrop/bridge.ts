/*
 * Paints a bridge by night and by dawn, with the mist, lamps and cards that go with it. Both
 * scenes put the disc, ridge, peaks and bridge at the same coordinates and differ mainly in
 * colour, so one can replace the other without anything shifting. The bridge is painted last in
 * each and leaves the space under its arch open, where the water and its glints show through. The
 * mist is drawn in the coordinates of the whole scene and cut to its place by the table.
 */
import { ridge } from '../mountain';
import { cream, darker, gold, lighter, oldGold } from '../palette';
import { lantern } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud, part, sprinkle } from './parts';

/**
 * The upper edge of the bridge, left open because the deck's fill appends its underside to it and
 * closes the shape there. The gold edge uses it as it is.
 */
const deck = 'M-20 700C150 654 260 640 375 640C490 640 600 654 770 700';
/**
 * The rim of the arch opening. The side wall's fill holds the same curve written backwards, from
 * 690 to 60, so a change here has to be made there too.
 */
const foot = 'M60 860C70 770 190 740 375 740C560 740 680 770 690 860';
/**
 * Centre and foot of each post. The heights follow the curve of the deck, and the pairs mirror
 * around 375: 128 and 622 both stand at 655.
 */
const posts = [
  [12, 678],
  [128, 655],
  [250, 640],
  [375, 636],
  [500, 640],
  [622, 655],
  [738, 678],
] as const;

function bridge(w: Washes, stone: string, shade: string, rail: string): string {
  // A shaft 16 wide and 46 high with a knob that overlaps its top by 3. For the middle post the
  // shaft runs from 636 up to 590 and the knob sits at 584.
  const post = (x: number, y: number) =>
    fill(at`M${x - 8} ${y}V${y - 46}H${x + 8}V${y}Z`, w.down(lighter(stone, 0.3), shade)) +
    dot(x, y - 52, 9, w.down('#FFE9A8', oldGold));
  // Deck and side wall meet along one curve, from 746 at the ends to 690 in the middle, so both
  // must change together or a gap opens. The rails come before the posts, whose knobs then cover
  // them. The thin gold line lies 3 above the middle of the 7 wide rail and so lights its upper
  // edge.
  return (
    fill(`${deck}V746C620 704 500 690 375 690C250 690 130 704 -20 746Z`, w.down(stone, shade)) +
    line(deck, gold, 3, 0.9) +
    fill(
      'M-20 746C130 704 250 690 375 690C500 690 620 704 770 746V860H690C680 770 560 740 375 740C190 740 70 770 60 860H-20Z',
      w.down(shade, darker(shade, 0.5)),
    ) +
    line(foot, gold, 2, 0.5) +
    line('M-20 634C150 600 260 588 375 588C490 588 600 600 770 634', rail, 7) +
    line('M-20 631C150 597 260 585 375 585C490 585 600 597 770 631', gold, 1.6, 0.8) +
    posts.map(([x, y]) => post(x, y)).join('')
  );
}

/** Somebody is coming. */
const night: Painter = (w) =>
  fill('M0 0H750V900H0Z', w.down('#0B1222', '#12283C', '#1F5260', '#4E8C8C', '#16404A')) +
  sprinkle('match', 46, 10, 330, 2.2, cream) +
  dot(375, 330, 330, w.glow('#FFF1BE', 0.62)) +
  dot(375, 330, 168, w.down('#FFFBE6', '#F3DDA0')) +
  ring(375, 330, 186, gold, 1.8, 0.7) +
  ring(375, 330, 222, cream, 1.4, 0.35) +
  fill(ridge(-20, 470, 800, 190, 8, 5), w.fadeDown('#1E4E5C', 0.8, 0)) +
  peak(w, 34, 720, 300, 470, '#123C4A', '#5E9C98', 4) +
  peak(w, 716, 720, 300, 520, '#12384A', '#5E9C98', 9) +
  mistBand(w, 375, 560, 900, 140, '#CFE3D8', 0.75) +
  fill('M0 690H750V900H0Z', w.down('#3E7C80', '#12303C', '#0E1B2C')) +
  oval(375, 800, 150, 12, '#FFF1BE', 0.4) +
  oval(375, 830, 100, 7, '#FFF1BE', 0.3) +
  oval(375, 776, 190, 8, '#FFF1BE', 0.22) +
  bridge(w, '#8FA9A4', '#2F5560', '#17323E');

/** It is decided. */
const dawn: Painter = (w) =>
  fill('M0 0H750V900H0Z', w.down('#3C9C9A', '#8CCDB8', '#FBE9C0', '#FAD0A4', '#7FB8A6')) +
  sun(w, 375, 330, 168, '#FF9E5E') +
  ring(375, 330, 196, gold, 1.8, 0.8) +
  ring(375, 330, 236, cream, 1.6, 0.6) +
  fill(ridge(-20, 470, 800, 190, 8, 5), w.fadeDown('#4F9A94', 0.6, 0)) +
  peak(w, 34, 720, 300, 470, '#2A8A7A', '#F6E6CF', 4) +
  peak(w, 716, 720, 300, 520, '#2E7F8E', '#F6E6CF', 9) +
  cranes(176, 190, 0.8) +
  mistBand(w, 375, 570, 900, 110, '#FFF6E6', 0.8) +
  fill('M0 690H750V900H0Z', w.down('#F3D9AE', '#4F9A94', '#17474E')) +
  oval(375, 800, 150, 12, '#FFF1BE', 0.7) +
  oval(375, 830, 100, 7, '#FFF1BE', 0.5) +
  bridge(w, '#FBF1D6', '#A99C80', '#A12A2A');

/**
 * Positions count from the scene's corner, not the piece's, and the group adds 300: the first
 * band, given at 330, lies at 630. If the scene moves, mistPlace must move as well; its 312 and
 * 438 add up to the scene's width of 750.
 */
const mist: Painter = (w) =>
  place(
    'translate(0 300)',
    mistBand(w, 700, 330, 460, 300, '#CFE3DC', 0.4),
    mistBand(w, 660, 410, 620, 130, '#E6F1EA', 0.95),
    mistBand(w, 700, 440, 520, 90, '#EEF6F0', 0.95),
    mistBand(w, 520, 436, 420, 60, '#EEF6F0', 0.8),
    cloud(w, 640, 408, 190, 36, 3, 0.9),
    cloud(w, 500, 432, 150, 24, 3, 0.8),
  );

/** One is lit a second. */
const lamp =
  (lit: boolean): Painter =>
  (w) =>
    line('M60 250V54C60 34 74 28 92 34', lit ? '#7A4B36' : '#22343E', 7) +
    line('M62 250V54C62 36 74 30 90 35', gold, 1.4, 0.7) +
    (lit
      ? dot(92, 84, 90, w.glow('#FFB36A', 0.95)) + place('translate(92 36)', lantern(w, 0, 44, 3.6))
      : line('M92 34V56', '#22343E', 4) +
        fill('M74 58H110C122 74 122 94 110 110H74C62 94 62 74 74 58Z', w.down('#2E4A56', '#152B36')) +
        line('M74 58H110M74 110H110M92 58V110M82 58C74 76 74 92 82 110M102 58C110 76 110 92 102 110', '#5E8086', 1.8));

/**
 * The arcs turn against the direction of the outline, so the corners are bitten inwards; the other
 * sweep flag would make them ordinary round ones. The outline keeps 2 from the edge, just enough
 * for half of the 4 wide gold stroke.
 */
const card = 'M12 2H108A10 10 0 0 0 118 12V108A10 10 0 0 0 108 118H12A10 10 0 0 0 2 108V12A10 10 0 0 0 12 2Z';

/** The back of a card: whoever comes keeps his hand covered. */
const back: Painter = (w) =>
  fill(card, w.down('#1C4E4B', '#0C2A2A')) +
  line(card, gold, 4) +
  line('M60 20L100 60L60 100L20 60Z', oldGold, 3) +
  fill('M60 34C76 34 78 52 80 70L86 80H34L40 70C42 52 44 34 60 34Z', w.down('#FFE9A8', oldGold)) +
  dot(60, 86, 6, gold) +
  dot(60, 31, 5, gold);

/**
 * The corners are uneven by hand in both the block and its inner line, so the two have to be
 * changed together to stay roughly parallel.
 */
const stamp =
  (tone: string, dark: string): Painter =>
  (w) =>
    fill('M14 8L104 4L114 18L112 104L100 114L16 112L6 100L8 18Z', w.slant(tone, dark)) +
    line('M20 17L100 14L104 22L102 98L96 104L22 102L16 96L17 22Z', '#FFF5E4', 3.4, 0.85);

/** On the bridge. */
export const mistPlace = [312, 482, 438, 304] as const;

/** A bridge where two who have been matched meet, and what tells how it went. */
export const bridgePictures = {
  matchNight: [[750, 900], night],
  matchDawn: [[750, 900], dawn],
  matchMist: part(mistPlace, mist),
  matchLampOn: [[190, 260], lamp(true)],
  matchLampOff: [[190, 260], lamp(false)],
  matchBack: [[120, 120], back],
  matchWon: [[120, 120], stamp('#D94A45', '#A12A2A')],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
