/*
 * Animates three small effects for a farm: petals on the wind, seeds being sown and glints of
 * light. Every plan builds its pieces from a list and shifts the keys of each by its index, so
 * they follow one another instead of moving as one. The shifts are bound to the length of the
 * plan: the last piece must be done before the closing frame. Pieces are invisible at both ends,
 * which hides the restart.
 */
import { cream, gold, lighter } from '../palette';
import { dot, fill, oval } from '../svg';
import type { Piece, Plan } from './plan';

const petal = 'M0 -9C7 -4 6 5 0 9C-6 5 -7 -4 0 -9Z';
const star = 'M0 -16C1.6 -4 4 -1.6 16 0C4 1.6 1.6 4 0 16C-1.6 4 -4 1.6 -16 0C-4 -1.6 -1.6 -4 0 -16Z';

/** A few petals cross a whole screen on the wind, again and again. */
const drift: Plan = {
  colour: '#F7C3BC',
  frames: 360,
  // Multiplying by 173 and 97 and taking the remainder spreads the starting points without chance,
  // so they are the same each time: petal 1 starts at (157, -263), petal 2 at (-16, -166). Every
  // third petal, from the first on, is greenish.
  pieces: (w, colour) =>
    Object.fromEntries(
      [0, 1, 2, 3, 4, 5, 6].map((i): [string, Piece] => {
        // The last petal begins at 6 × 34 = 204 and is gone at 204 + 60 + 76 = 340, within the 360
        // frames. An eighth would end at 374, after the closing key.
        const begin = i * 34;
        const half = begin + 60;
        return [
          `petal${i}`,
          {
            x: 330 - ((i * 173) % 420),
            y: -360 + ((i * 97) % 260),
            drawing: fill(petal, w.down('#FFFFFF', i % 3 ? colour : lighter('#8FCB7A', 0.3))),
            keys: [
              { at: 0, opacity: 0 },
              { at: begin + 1, opacity: 0 },
              { at: begin + 12, x: -20, y: 30, turn: 40, opacity: 0.9 },
              { at: half, x: -120, y: 210, turn: 190, opacity: 0.9 },
              { at: half + 52, x: -170, y: 420, turn: 330, opacity: 0.8 },
              { at: half + 76, x: -230, y: 520, turn: 400, opacity: 0 },
              { at: 360, opacity: 0 },
            ],
          },
        ];
      }),
    ),
};

/** Seeds fall from a hand, and the earth puffs. */
const sowing: Plan = {
  colour: '#C99A6A',
  frames: 24,
  // The offset of -0.8 x draws the seeds together at the start: the one that lands at -84 leaves
  // from -84 + 67.2 = -16.8, as if all came from one hand. They land from frame 12 on, just when
  // the dust begins to rise, and the last has vanished by 21.
  pieces: (w, colour) => ({
    ...Object.fromEntries(
      [-84, -52, -20, 14, 48, 82].map((x, i): [string, Piece] => [
        `seed${i}`,
        {
          x,
          y: (i % 2) * 16,
          drawing: oval(0, 0, 5, 7, w.down(cream, gold)),
          keys: [
            { at: 0, x: -x * 0.8, y: -110, opacity: 0 },
            { at: 2 + i, x: -x * 0.8, y: -110, opacity: 1 },
            { at: 12 + i, turn: 200, opacity: 1 },
            { at: 16 + i, y: 6, opacity: 0 },
            { at: 24, opacity: 0 },
          ],
        },
      ]),
    ),
    puff: {
      drawing: [-70, -30, 10, 52, 86].map((x, i) => dot(x, (i % 2) * 12, 11 + (i % 3) * 3, colour, 0.5)).join(''),
      keys: [
        { at: 0, opacity: 0 },
        { at: 12, wide: 0.7, high: 0.4, opacity: 0 },
        { at: 16, opacity: 0.9 },
        { at: 24, wide: 1.15, high: 1.3, y: -14, opacity: 0 },
      ],
    },
  }),
};

/** Points of light that come and go: something ripe, something better than before. */
const glint: Plan = {
  colour: '#FFE9A8',
  frames: 60,
  // The third number is the star's full size. Stars start 8 frames apart but shine for 21, so they
  // overlap; the fifth is out at 22 + 32 = 54 of 60.
  pieces: (_, colour) =>
    Object.fromEntries(
      [
        [-46, -18, 1],
        [34, -38, 0.8],
        [4, 8, 0.7],
        [52, 4, 0.9],
        [-20, -50, 0.6],
      ].map(([x, y, size], i): [string, Piece] => [
        `star${i}`,
        {
          x,
          y,
          drawing: fill(star, i % 2 ? '#FFFFFF' : colour),
          glows: true,
          keys: [
            { at: 0, wide: 0.1, high: 0.1, opacity: 0 },
            { at: 1 + i * 8, wide: 0.1, high: 0.1, opacity: 0 },
            { at: 9 + i * 8, wide: size, high: size, turn: 20, opacity: 1 },
            { at: 22 + i * 8, wide: 0.1, high: 0.1, turn: 50, opacity: 0 },
            { at: 60, wide: 0.1, high: 0.1, opacity: 0 },
          ],
        },
      ]),
    ),
};

export const farmEffects: Readonly<Record<string, Plan>> = { drift, sowing, glint };
