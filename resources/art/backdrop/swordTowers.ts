/*
 * Draws towers in an evening sky, as loose pieces and as finished small scenes. Floors and roofs
 * are functions that take colours and return a painter, so one shape serves several towers. The
 * tower helper calls these painters directly with the washes it was given and scales the results
 * down; the isles and the door picture are built on it.
 */
import { hero } from '../banner';
import { ridge } from '../mountain';
import { darker, gold, lighter, oldGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { pine } from '../scene/plants';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import { doorway, sky } from './doors';
import type { Painter } from './parts';
import { cloud, sprinkle } from './parts';

/** The evening in which all towers stand. */
const dusk: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#2A3566', '#7A5A8E', '#E59A7A', '#F7D9A0', '#8FB59A', '#1E4A50')) +
  sprinkle('dusk', 40, 10, 320, 2.4, '#FFFFFF') +
  sun(w, 375, 560, 90, '#FFB46A') +
  fill(ridge(-20, 470, 800, 300, 41, 5), w.fadeDown('#7A4E7E', 0.7, 0.1)) +
  peak(w, 375, 900, 300, 320, '#5A6A8E', '#F0C9A0', 8) +
  cranes(400, 330, 0.7) +
  mistBand(w, 375, 890, 1100, 280, '#FFE9CC', 1) +
  cloud(w, 250, 720, 200, 34, 4, 0.5) +
  fill('M0 1180C180 1150 560 1150 750 1180V1334H0Z', w.down('#5FA07E', '#245A50', '#123A40')) +
  line('M0 1180C180 1150 560 1150 750 1180', gold, 2.4, 0.8) +
  pine(w, 372, 1200, 0.9);

/** What two towers stand on. */
const plinths: Painter = (w) =>
  fill('M0 0H312V36H0ZM410 0H722V36H410Z', w.down('#B9C4B4', '#6E8078')) + line('M0 2H312M410 2H722', gold, 2);

/** One floor, 266 x 130: an open room between pillars. */
const floor =
  (beam: string, wall: readonly [string, string]): Painter =>
  (w) =>
    fill('M8 10H258V126H8Z', w.down(...wall)) +
    fill('M8 10H258V30H8Z', '#101425', 0.22) +
    line('M60 30V118M206 30V118', darker(wall[1], 0.15), 2, 0.35) +
    fill('M0 0H266V14H0ZM0 116H266V130H0Z', w.down(lighter(beam, 0.25), darker(beam, 0.25))) +
    fill('M6 14H24V116H6ZM242 14H260V116H242Z', w.across(darker(beam, 0.3), lighter(beam, 0.2), darker(beam, 0.3))) +
    line('M0 14H266M0 116H266', gold, 1.6, 0.8);

/**
 * The beam, 30 to 276, the roof and the lantern share the middle 153, half of the 306 wide frame.
 */
const top =
  (tiles: string, beam: string): Painter =>
  (w) =>
    fill('M30 76H276V92H30Z', w.down(lighter(beam, 0.2), beam)) +
    roof(w, 153, 80, 150, 66, tiles) +
    lantern(w, 153, 94, 0.8);

/** A stepping stone in the sky, with room for a number. */
const isle: Painter = (w) =>
  fill('M10 52L34 96L58 84L86 112L112 86L132 94L146 52Z', w.down('#B9A27A', '#5F8F86')) +
  oval(78, 50, 72, 24, '#2F7A62') +
  oval(78, 46, 70, 22, w.down('#A9DFA8', '#5FB58E')) +
  line('M8 46A70 22 0 0 0 148 46', oldGold, 2, 0.8);

/**
 * Three stones that rise to the left and grow from 9 to 13. The darker oval, 4 lower and painted
 * first, shows as the side of each stone.
 */
const stones: Painter = (w) =>
  [
    [14, 14, 13],
    [44, 30, 11],
    [72, 50, 9],
  ]
    .map(
      ([x, y, r]) =>
        oval(x!, y! + 4, r!, r! * 0.5, '#5F8F86') + oval(x!, y!, r!, r! * 0.46, w.down('#FFFBEE', '#D9CDB4')),
    )
    .join('');

/**
 * The scaled pieces have to meet. A floor is 130 * 0.34 = 44.2 high, so the second one stands 44
 * above the first, at y 76; the roof's beam ends at 44 + 92 * 0.35 = 76.2, just on it. The shift
 * of -8 brings the middles together, x + 45.6 for the roof and x + 45.2 for the floors. A change
 * to one scale needs new offsets.
 */
const tower = (w: Washes, x: number, colour: string, wall: readonly [string, string], tiles: string): string =>
  [0, 1].map((i) => place(`${at`translate(${x} ${120 - i * 44})`} scale(.34)`, floor(colour, wall)(w))).join('') +
  place(`translate(${x - 8} 44) scale(.35)`, top(tiles, colour)(w));

/** The isle with its tower, 206 high. */
const towerIsle: Painter = (w) =>
  place('translate(0 90)', isle(w)) +
  place('translate(0 -22)', tower(w, 33, '#2F7A62', ['#FBF0D2', '#E0CFA0'], '#0F543D'));

/** Nobody has lit its lamps yet. */
const darkIsle: Painter = (w) =>
  place('translate(0 90)', isle(w)) +
  place('translate(0 -22)', tower(w, 33, '#3A4470', ['#4E4A7E', '#34305C'], '#26284E')) +
  fill('M58 88H98V112H58ZM58 44H98V68H58Z', '#1D1B3E', 0.5);

/**
 * The scene is handed over as a function, which gets its washes from doorway. The towers are about
 * 90 wide, so the first ends near 480 and leaves a gap before the second at 552.
 */
const climb = doorway(
  'sword',
  '#2A2450',
  (w) =>
    sky(w, '#2A3566', '#8E5A7A', '#F0B98A') +
    dot(500, 120, 90, w.glow('#FFE9B0', 1)) +
    tower(w, 390, '#2F7A62', ['#FBF0D2', '#E0CFA0'], '#0F543D') +
    tower(w, 552, '#8E2F3C', ['#5A4660', '#3A2C46'], '#3A2A4A') +
    hero(w, '1006-11', 1, 'woman', 506, 104, 0.42),
);

/**
 * The outer size of the beams in floor; the two have to change together.
 */
const room = [266, 130] as const;

/**
 * Rooms and roofs pair by beam colour: youfangtalou with swordRoof in green, di_gezi with
 * swordCrown in red. swordPlinths carries two bases of 312, each 46 wider than a room, with 98
 * between them.
 */
export const swordTowerPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  swordDusk: [[750, 1334], dusk],
  swordPlinths: [[722, 36], plinths],
  youfangtalou: [room, floor('#2F7A62', ['#FBF0D2', '#E6D6A8'])],
  di_gezi: [room, floor('#8E2F3C', ['#6A5470', '#43334E'])],
  swordRoof: [[306, 120], top('#0F543D', '#2F7A62')],
  swordCrown: [[306, 120], top('#3A2A4A', '#8E2F3C')],
  swordIsle: [[156, 206], towerIsle],
  swordIsleDark: [[156, 206], darkIsle],
  swordSteps: [[90, 64], stones],
  doorSword: [[690, 182], climb],
};
