/*
 * Gathers the pictures of the realms' war into one record of sizes and painters: two battle
 * scenes, forts, a ward, road stones, ribbons for notices and the pieces of the map. The small
 * helpers take a colour or a building name and return a painter, so variants differ in that one
 * argument. Nothing is painted on loading; that happens when a painter is called with its washes.
 */
import { drawBuilding } from '../building';
import { darker, gold, lighter } from '../palette';
import { dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { realmsMap } from './realmsMap';
import { battle } from './stages';

type Picture = readonly [size: readonly [number, number], paint: Painter];

/** Kinds of forts, from the camps at the rim to the altar. */
const forts = ['warCamp', 'homeTower', 'realmsGate', 'forge', 'altar'];
/**
 * The glow goes in first and so lies under the building as its shadow. A scale of 0.714 brings 280
 * units down to about 200, the width of a fort picture.
 */
const fort =
  (building: string): Painter =>
  (w) =>
    oval(100, 172, 92, 22, w.glow('#1E3A40', 0.6)) + place('translate(0 -4) scale(0.714)', drawBuilding(building, w));

/** A step of a road or of a march: a stone that the mist leaves free. */
const stone =
  (colour: string): Painter =>
  () =>
    oval(16, 18, 13, 8, '#10242A', 0.35) +
    oval(16, 15, 13, 8, darker(colour, 0.35)) +
    oval(16, 13, 13, 8, colour) +
    oval(13, 11, 6, 3, lighter(colour, 0.6), 0.8);

/** Words over a fight or a fort that was taken, 560 wide. */
const ribbon =
  (colour: string): Painter =>
  (w: Washes) =>
    fill('M0 46L40 14H520L560 46L520 78H40Z', w.across(darker(colour, 0.5), colour, darker(colour, 0.5)), 0.94) +
    line('M44 18H516M44 74H516', gold, 2, 0.8) +
    dot(280, 46, 44, w.glow(lighter(colour, 0.6), 0.9));

/**
 * Fort keys count from 1 in the order of the list, so fort_1 is warCamp and fort_5 is altar;
 * reordering the list changes which building a key shows. The map is spread last, and its keys
 * begin with map_, so they replace none of those above.
 */
export const realmsPictures: Readonly<Record<string, Picture>> = {
  realmsPass: [
    [750, 1625],
    battle({
      sky: ['#2B3F66', '#F2C9A0'],
      far: '#5A6E94',
      near: '#33506E',
      ground: ['#E6D9B4', '#9AA68A', '#3F5A66'],
      light: '#FFE9B0',
      landmark: 'realmsGate',
    }),
  ],
  warCampPass: [
    [750, 1625],
    battle({
      sky: ['#A9D6CF', '#FBF0CE'],
      far: '#7FAF9C',
      near: '#4F8A78',
      ground: ['#E9E3B6', '#A3BB84', '#4F7C66'],
      light: '#FFF0BC',
      landmark: 'warCamp',
    }),
  ],
  ...Object.fromEntries(forts.map((building, i) => [`fort_${i + 1}`, [[200, 200], fort(building)]] as const)),
  fortWard: [
    [220, 220],
    (w) =>
      dot(110, 112, 104, w.glow('#9FE8FF', 0.55)) +
      line('M18 150A98 98 0 1 1 202 150', '#D8F6FF', 3, 0.85) +
      line('M30 160A90 34 0 0 0 190 160', '#D8F6FF', 2, 0.6),
  ],
  roadFree: [[32, 28], stone('#D9D2BC')],
  roadHalf: [[32, 28], stone('#F2C46A')],
  roadOwn: [[32, 28], stone('#43C99C')],
  roadFoe: [[32, 28], stone('#E06A5C')],
  noticeWon: [[560, 92], ribbon('#B23A3A')],
  noticeEven: [[560, 92], ribbon('#5A6E94')],
  noticeTaken: [[560, 92], ribbon('#2C8C6E')],
  ...realmsMap,
};
