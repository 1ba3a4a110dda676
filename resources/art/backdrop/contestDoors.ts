/*
 * Builds wide, low door pictures, each a strip of some scene with two fighters in front. The table
 * gives the ground, the height at which the strip starts and the two fighters; fought shifts the
 * ground, draws both figures and passes the result to doorway with the left fighter's id. Two
 * grounds are made here with battle, the others are borrowed.
 */
import { hero } from '../banner';
import type { Being } from '../hero/look';
import { ink } from '../palette';
import { place } from '../svg';
import { doorway } from './doors';
import { maps } from './maps';
import type { Painter } from './parts';
import { places } from './places';
import { battle } from './stages';
import { tunePictures } from './tuneIsles';

/**
 * Spread straight into hero, so the order of the three must stay as hero expects it. In the
 * entries below the camp equals the first digit of the id, which the type does not check. The
 * right fighter is mirrored by 1210 - x, so 604 becomes 606.
 */
type Who = readonly [id: string, camp: number, being: Being];

/** A strip of a place from y = `top` on, with two who have come to fight there. */
const fought = (ground: Painter, top: number, left: Who, right: Who): Painter =>
  doorway(
    left[0],
    ink,
    (w) =>
      place(`translate(-30 ${-top})`, ground(w)) +
      hero(w, ...left, 470, 88, 0.56) +
      place('translate(1210 0) scale(-1 1)', hero(w, ...right, 604, 88, 0.56)),
  );

const night = battle({
  sky: ['#16213F', '#5A83A0'],
  far: '#2E4F73',
  near: '#1D3557',
  ground: ['#A9C3C4', '#557F92', '#26455F'],
  light: '#F4F0D0',
  landmark: 'tower',
});
const dusk = battle({
  sky: ['#E9A98C', '#FBE9C0'],
  far: '#A8626A',
  near: '#7A4560',
  ground: ['#F0D8AE', '#C99A72', '#8A5A56'],
  light: '#FF8A5C',
  landmark: 'palace',
});
/**
 * The ground is moved 30 to the left, so one that is 750 wide loses 30 on both sides and fills
 * 690. With a top of 300 the strip shows 300 to 482.
 */
const door = [690, 182] as const;

/** Doors to the modes in which players meet. */
export const contestDoors = {
  doorArena: [door, fought(places.arenaRing, 300, ['1011-424', 1, 'beast'], ['4001-3', 4, 'man'])],
  doorConvoy: [door, fought(places.market, 330, ['2002-1507', 2, 'elder'], ['3012-14', 3, 'spirit'])],
  doorChampions: [door, fought(night, 430, ['6003-5', 6, 'woman'], ['5004-12', 5, 'man'])],
  doorBoss: [door, fought(places.cave, 330, ['1005-6', 1, 'man'], ['3007-145', 3, 'elder'])],
  doorRing: [door, fought(dusk, 430, ['2009-136', 2, 'man'], ['1007-101', 1, 'elder'])],
  doorTerritory: [door, fought(maps.warMap, 430, ['5011-9', 5, 'beast'], ['2002-71', 2, 'woman'])],
  doorTeam: [door, fought(places.skyBridge, 360, ['1008-16', 1, 'woman'], ['6007-202', 6, 'spirit'])],
  doorCamps: [door, fought(places.starChart, 360, ['3005-8', 3, 'woman'], ['4002-9', 4, 'man'])],
  doorGrades: [door, fought(places.dungeonGate, 330, ['6001-3', 6, 'man'], ['1012-7', 1, 'woman'])],
  doorLadder: [door, fought(places.snowMountain, 330, ['2011-5', 2, 'elder'], ['5002-6', 5, 'woman'])],
  doorTuned: [door, fought(tunePictures.tuneDoor[1], 410, ['1010-21', 1, 'woman'], ['5008-4', 5, 'elder'])],
} satisfies Readonly<Record<string, readonly [readonly [number, number], Painter]>>;
