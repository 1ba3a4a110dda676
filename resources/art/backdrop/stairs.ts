/*
 * Paints a night sky, 750 by 1334, in which a winding flight of steps shrinks towards a moon. The
 * painter builds the steps as strings from near to far and then joins sky, moon, mist, steps and
 * clouds. Place in that chain is depth: what is joined later covers what came before.
 */
import { cream, gold, ink } from '../palette';
import { mistBand } from '../scene/landscape';
import { at, dot, fill, line, ring } from '../svg';
import type { Painter } from './parts';
import { cloud, sprinkle } from './parts';

const STEPS = 22;

/** Steps without a landing: they wind up to the moon, and nobody has seen the last one. */
const endlessStairs: Painter = (w) => {
  const steps = Array.from({ length: STEPS }, (_, i) => {
    // t runs from 0 to 21/22 and never reaches 1, so near stays above zero. Step 0 sits at y 1120
    // with half = 206 and high = 39, and both shrink from there.
    const t = i / STEPS;
    const near = 1 - t;
    const x = 375 + Math.sin(i * 0.62) * 150 * near ** 0.7;
    const y = 1120 - 820 * t ** 0.82;
    const half = 190 * near ** 1.35 + 16;
    const high = 34 * near ** 1.2 + 5;
    return (
      fill(
        at`M${x - half} ${y}H${x + half}L${x + half * 0.9} ${y - high * 0.7}H${x - half * 0.9}Z`,
        w.down('#FFF3D0', '#A79CD0'),
      ) +
      fill(at`M${x - half} ${y}H${x + half}V${y + high}H${x - half}Z`, w.down('#4A5296', '#232A5E')) +
      line(at`M${x - half} ${y}H${x + half}`, gold, 2, 0.35 + 0.5 * near)
    );
  });
  // reverse() puts the far steps first in the string, so a nearer step is painted over the one
  // behind it.
  return (
    fill('M0 0H750V1334H0Z', w.down('#0C1230', '#1B2858', '#3A4A8E', '#6F78B8', '#2A3268', '#101425')) +
    sprinkle('stairs', 130, 20, 900, 2.6, '#FFFFFF') +
    dot(375, 250, 340, w.glow('#FFF5C2', 0.7)) +
    dot(375, 250, 118, w.down('#FFFBE6', '#F6DFA2')) +
    ring(375, 250, 140, cream, 1.6, 0.5) +
    ring(375, 250, 176, gold, 1.4, 0.3) +
    mistBand(w, 120, 560, 520, 90, '#C9CFF4', 0.5) +
    mistBand(w, 640, 760, 560, 110, '#C9CFF4', 0.5) +
    steps.reverse().join('') +
    cloud(w, -60, 900, 220, 50, 4, 0.7) +
    cloud(w, 540, 980, 260, 56, 3, 0.7) +
    mistBand(w, 375, 1140, 900, 150, '#C9CFF4', 0.55) +
    fill('M0 1100H750V1334H0Z', w.fadeDown(ink, 0, 1))
  );
};

export const stairPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  endlessStairs: [[750, 1334], endlessStairs],
};
