/*
 * Builds square ground textures that can be laid side by side without a seam, and a door picture
 * with a ring of knives. A ground is a base colour, soft patches and then small things strewn by
 * scatter, which repeats whatever lies near an edge on the opposite side. The makers such as tuft
 * and slab take a colour and return a function that draws at a given point, so a new ground is
 * only a list of counts and things.
 */
import { darker, lighter } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import { doorway, sky } from './doors';
import type { Painter } from './parts';

/**
 * The size of a tile, and also the distance by which scatter repeats things; the two have to be
 * equal for the edges to meet.
 */
const SIDE = 600;

/**
 * The makers here use only the point and not the seed, so the repeated copies of a thing look
 * alike. One that drew random values for itself would differ from copy to copy and show a seam.
 */
type Thing = (x: number, y: number, seed: Seed) => string;

/**
 * Three blades grow upwards from the point, which is their root.
 */
const tuft =
  (colour: string): Thing =>
  (x, y) =>
    line(at`M${x} ${y}q-6 -11 -11 -14M${x} ${y}q0 -13 1 -20M${x} ${y}q6 -11 12 -12`, colour, 3, 0.7);
/**
 * A darker oval 3 lower serves as the shadow, and a small pale one to the upper left as the shine.
 */
const pebble =
  (colour: string): Thing =>
  (x, y) =>
    oval(x, y + 3, 12, 6, darker(colour, 0.35), 0.35) +
    oval(x, y, 11, 7, colour) +
    oval(x - 3, y - 2, 4, 2, '#FFFFFF', 0.4);
/**
 * Five petals at equal angles, as 1.257 is about a fifth of a full turn in radians; the middle is
 * drawn last, over their inner ends.
 */
const flower =
  (colour: string): Thing =>
  (x, y) =>
    [0, 1, 2, 3, 4]
      .map((i) => dot(x + 5 * Math.cos(i * 1.257), y + 5 * Math.sin(i * 1.257), 3.4, colour, 0.9))
      .join('') + dot(x, y, 2.4, '#FFE9A8');
/**
 * A darker shape slightly lower shows as the edge of the stone. Both let some of the ground
 * through, and the upper one reaches 36 to each side of the point.
 */
const slab =
  (colour: string): Thing =>
  (x, y) =>
    fill(at`M${x - 34} ${y - 18}h62l8 10v24h-64l-8 -8Z`, darker(colour, 0.18), 0.5) +
    fill(at`M${x - 34} ${y - 20}h62l8 8v24h-64l-8 -8Z`, colour, 0.75);

/** Seen from above; it fits beside and below itself. */
const ground =
  (name: string, base: string, things: readonly (readonly [count: number, thing: Thing])[]): Painter =>
  () => {
    // The name goes into the seed, so each ground gets an arrangement of its own.
    const seed = new Seed('knifeGround', name);
    const scatter = (count: number, thing: Thing): string =>
      Array.from({ length: count }, () => {
        // Chosen once for a thing, before it is repeated, so that its copies lie exactly one tile
        // apart. A thing at (590, 300) is drawn there and at (-10, 300); the other seven places
        // lie over 160 outside and are dropped. Nothing may therefore reach farther than 160 from
        // its point.
        const x = seed.between(0, SIDE);
        const y = seed.between(0, SIDE);
        // What stands over an edge goes on at the other one.
        return [0, SIDE, -SIDE]
          .flatMap((right) => [0, SIDE, -SIDE].map((down) => [x + right, y + down]))
          .filter(([left, top]) => left > -160 && left < SIDE + 160 && top > -160 && top < SIDE + 160)
          .map(([left, top]) => thing(left, top, seed))
          .join('');
      }).join('');
    // The largest thing strewn here: it reaches 130 to the side, which stays within the margin of
    // 160 in scatter.
    const patch =
      (colour: string): Thing =>
      (x, y) =>
        oval(x, y, 130, 74, colour, 0.28) + oval(x + 24, y + 10, 84, 44, colour, 0.3);
    // Light patches, then dark ones, then the listed things in their order, so that later entries
    // lie on top.
    return (
      fill(`M0 0H${SIDE}V${SIDE}H0Z`, base) +
      scatter(6, patch(lighter(base, 0.22))) +
      scatter(5, patch(darker(base, 0.14))) +
      things.map(([count, thing]) => scatter(count, thing)).join('')
    );
  };

/**
 * Points upwards and lies wholly above the origin, from y = -12 to -94, so turning it about the
 * origin in steps of 30 degrees makes a ring with an open middle for the hat. The door flattens
 * that ring to 0.8 after the turning, which keeps it within the height of 182.
 */
const blade =
  fill('M-5 -34C-8 -62 -4 -84 0 -94C6 -82 8 -60 5 -34Z', '#EAF4EE') +
  line('M-5 -34C-8 -62 -4 -84 0 -94C6 -82 8 -60 5 -34Z', '#1B2A3A', 2) +
  fill('M-11 -36H11V-30H-11ZM-3 -30H3V-12H-3Z', '#B4552F');

/** Somebody under a straw hat, seen from above, with a ring of knives. */
const door = doorway(
  'knife',
  '#2A4A4E',
  (w) =>
    sky(w, '#3F7F80', '#93BF8E', '#DDE6B8') +
    oval(520, 100, 170, 66, '#F1F8E4', 0.35) +
    Array.from({ length: 12 }, (_, i) => place(at`translate(520 98) scale(1 .8) rotate(${i * 30})`, blade)).join('') +
    oval(520, 98, 24, 19, w.down('#FBE6AE', '#D9A85A')) +
    dot(520, 94, 6, '#B98A44'),
);

/**
 * Shared by all the grounds and taken from SIDE, so the picture's size cannot drift from the
 * square that ground fills.
 */
const side = [SIDE, SIDE] as const;

/** Where knives fly: meadow, planks in the mist, reeds, dusk, an alley, the old court, a cave. */
export const knifeGrounds: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  doorKnife: [[690, 182], door],
  knifeMeadow: [
    side,
    ground('meadow', '#93BF8E', [
      [16, tuft('#4E8F6A')],
      [7, flower('#F6D9DE')],
      [5, pebble('#C9CDB8')],
    ]),
  ],
  knifeDyke: [
    side,
    ground('dyke', '#B9C2A4', [
      [9, slab('#D6D8C0')],
      [12, tuft('#6B9474')],
      [6, pebble('#A9AF9C')],
    ]),
  ],
  knifeReeds: [
    side,
    ground('reeds', '#8DB6A0', [
      [30, tuft('#D9BE7A')],
      [16, tuft('#3F7F68')],
      [4, pebble('#B7C4B4')],
    ]),
  ],
  knifeDusk: [
    side,
    ground('dusk', '#C79F84', [
      [12, tuft('#8A5A56')],
      [8, pebble('#E3C6A4')],
      [6, flower('#F08A6C')],
    ]),
  ],
  knifeAlley: [
    side,
    ground('alley', '#7F97A6', [
      [16, slab('#9DB2BC')],
      [8, pebble('#5F7886')],
    ]),
  ],
  knifeCourt: [
    side,
    ground('court', '#C9C0A2', [
      [14, slab('#E2DAC0')],
      [8, tuft('#7F9C78')],
      [6, flower('#F2B8A6')],
    ]),
  ],
  knifeCave: [
    side,
    ground('cave', '#5E7280', [
      [16, pebble('#8CA3AE')],
      [8, slab('#6E8592')],
      [6, flower('#8FE3D2')],
    ]),
  ],
};
