/*
 * Describes two effects of light, one over water and one of drifting motes, in which similar parts
 * are generated from an index instead of being written out. Each part begins and ends at opacity
 * 0, which hides the jump back to the start. Arithmetic on the index spreads places, sizes and
 * times, so the result is the same on each run.
 */
import { cream, lighter } from '../palette';
import { dot, fill, oval } from '../svg';
import type { Piece, Plan } from './plan';

const ripple = (colour: string, width: number): string =>
  `<ellipse cx="0" cy="0" rx="150" ry="30" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** The bell rings over water: rings spread, and light falls from its mouth. The water lies 150 below the middle. */
const toll: Plan = {
  colour: '#FFE9A8',
  frames: 36,
  // Ripple i starts 6 frames after the one before, and its line is 0.8 thinner. The fade of the
  // last would end at 22 + 18 = 40, past the plan's 36 frames; the minimum holds it at 35, so the
  // key times still rise up to the closing key.
  pieces: (w, colour) => ({
    fall: {
      y: 150,
      drawing: fill('M-150 -176H150L210 0C120 34 -120 34 -210 0Z', w.fadeDown(lighter(colour, 0.5), 0.9, 0.1)),
      glows: true,
      keys: [
        { at: 0, opacity: 0 },
        { at: 5, opacity: 0.7 },
        { at: 20, opacity: 0.5 },
        { at: 30, wide: 1.3, opacity: 1 },
        { at: 36, wide: 1.5, opacity: 0 },
      ],
    },
    ...Object.fromEntries(
      [0, 1, 2, 3].map((i): [string, Piece] => [
        `ripple${i}`,
        {
          y: 150,
          drawing: ripple(i % 2 ? cream : colour, 5 - i * 0.8),
          keys: [
            { at: 0, wide: 0.2, high: 0.2, opacity: 0 },
            { at: 3 + i * 6, wide: 0.2, high: 0.2, opacity: 0 },
            { at: 5 + i * 6, wide: 0.5, high: 0.5, opacity: 1 },
            { at: Math.min(35, 22 + i * 6), wide: 2.6, high: 2.6, opacity: 0 },
            { at: 36, wide: 2.6, high: 2.6, opacity: 0 },
          ],
        },
      ]),
    ),
    sparks: {
      y: 60,
      drawing: [-130, -96, -60, -22, 18, 52, 90, 126]
        .map((x, i) => oval(x, (i % 3) * 34 - 30, 3 + (i % 2), 8 + (i % 3) * 4, i % 2 ? '#FFFFFF' : colour))
        .join(''),
      glows: true,
      keys: [
        { at: 0, y: 60, opacity: 0 },
        { at: 12, y: 40, opacity: 0.9 },
        { at: 34, y: -150, opacity: 0 },
        { at: 36, opacity: 0 },
      ],
    },
  }),
};

/** Lights that rise slowly, again and again. */
const motes: Plan = {
  colour: '#FFE39A',
  frames: 90,
  pieces: (_, colour) =>
    Object.fromEntries(
      [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i): [string, Piece] => {
        // Scatters the motes without chance: i = 0, 1, 2, 3 give -180, -43, 94, -129.
        const x = ((i * 137) % 360) - 180;
        // The remainder stays below 40, so start + 48 is at most 87 and comes before the closing
        // key at 90. The + 1 in the keys keeps mote 0, whose start is 0, from having two keys at
        // frame 0.
        const start = (i * 37) % 40;
        const size = 4 + (i % 3) * 2;
        return [
          `mote${i}`,
          {
            x,
            y: 170,
            drawing: dot(0, 0, size * 2.4, colour, 0.25) + dot(0, 0, size, i % 2 ? cream : colour),
            glows: true,
            keys: [
              { at: 0, opacity: 0 },
              { at: start + 1, opacity: 0 },
              { at: start + 12, y: -60, x: 10, opacity: 1 },
              { at: start + 48, y: -340, x: -14, opacity: 0 },
              { at: 90, y: -340, opacity: 0 },
            ],
          },
        ];
      }),
    ),
};

export const summonEffects: Readonly<Record<string, Plan>> = { toll, motes };
