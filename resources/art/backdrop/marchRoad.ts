/*
 * Paints a mountain road at dusk, the rope between its levels and a set of small islands. An
 * island is put together from the ground, what the growth list holds for its type, and mist across
 * its lower part. The same list also yields the picture names, so an entry added at its end gets a
 * picture without further work.
 */
import { drawBuilding } from '../building';
import { cream, gold, ink } from '../palette';
import { cranes, island, mistBand, peak, sun } from '../scene/landscape';
import { blossomTree, pine, rock } from '../scene/plants';
import { dot, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/** Mountains at dusk, through which the way goes up. */
const marchDusk: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#4A2A4E', '#A8505A', '#EE9A6A', '#FFDFA8', '#C98A78', '#5A3A58')) +
  sun(w, 530, 430, 110, '#FFF1C4') +
  ring(530, 430, 146, gold, 1.6, 0.5) +
  peak(w, 90, 900, 380, 620, '#8A4A60', '#F0B890', 4) +
  peak(w, 680, 940, 420, 560, '#7A4260', '#F0B890', 9) +
  mistBand(w, 375, 780, 1000, 200, '#FFE6C8', 0.6) +
  mistBand(w, 600, 945, 700, 130, '#E0A48C', 0.95) +
  cranes(250, 300, 0.8) +
  peak(w, 300, 1334, 560, 520, '#5E3656', '#D99A88', 6) +
  peak(w, 760, 1334, 420, 460, '#4E2E50', '#C98A80', 12) +
  cloud(w, -40, 960, 260, 56, 4, 0.7) +
  cloud(w, 500, 1080, 300, 60, 3, 0.7) +
  fill('M0 1040H750V1334H0Z', w.fadeDown(ink, 0, 0.85));

/** The strip that joins a level with the one above it. */
const rope: Painter = (w) =>
  line('M20 0V150', '#3A2038', 16, 0.45) +
  line('M20 0V150', w.down('#FFF1C4', '#DEC580'), 8) +
  [12, 44, 76, 108, 140].map((y) => line(`M8 ${y}H32`, '#8A5A4A', 5)).join('');

/**
 * Puts the point 140, 252 of the building's drawing on 115, 152, whatever the size. At 0.62 that
 * is a shift of 28.2 and -4.24. The island lies at 158, a little lower, so the foot sinks into its
 * top.
 */
const house = (w: Washes, name: string, size = 0.62): string =>
  place(`translate(${115 - 140 * size} ${152 - 252 * size}) scale(${size})`, drawBuilding(name, w));

/** What stands on an island of the way, by `HExpdStageType`. */
const growth: readonly ((w: Washes) => string)[] = [
  (w) => house(w, 'skyHarbour'),
  (w) => house(w, 'warCamp', 0.55) + pine(w, 190, 156, 0.5),
  (w) => house(w, 'martialHall', 0.66),
  (w) => house(w, 'weaponStore'),
  (w) => house(w, 'wishingTree') + rock(w, 60, 158, 0.4),
  (w) => house(w, 'altar'),
  (w) => house(w, 'flowerPavilion') + blossomTree(w, 190, 158, 0.5),
  (w) => dot(115, 90, 100, w.glow('#FF9A7A', 0.8)) + house(w, 'palace', 0.74),
  (w) => dot(115, 110, 80, w.glow('#FFE08A', 0.9)) + house(w, 'starPavilion', 0.56),
  (w) => dot(115, 90, 100, w.glow('#A9E3F6', 0.9)) + house(w, 'riftGate', 0.7),
];

/**
 * The type has to be an index of growth, from 0 to 9; past the end the call would throw. It also
 * varies the island's own shape through type + 2.
 */
const isle =
  (type: number): Painter =>
  (w) =>
    island(w, 115, 158, 104, type + 2) + growth[type]!(w) + mistBand(w, 115, 226, 220, 34, cream, 0.5);

/**
 * Names follow the order of growth, marchIsle0 to marchIsle9, so moving an entry changes which
 * picture a name gives.
 */
export const marchPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  marchDusk: [[750, 1334], marchDusk],
  marchRope: [[40, 150], rope],
  ...Object.fromEntries(growth.map((_, type) => [`marchIsle${type}`, [[230, 250], isle(type)] as const])),
};
