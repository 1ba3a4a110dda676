/*
 * Paints a nest as two pictures: a night scene of moon and mountains, and the near edge that lies
 * in front of it. Both get their twigs from the same generator, under different seed names and
 * heights. The scene's sky stops at y = 900, and the ground of the near picture goes on from there
 * to 1334. That ground is drawn in the coordinates of the full stage and then cut down to its own
 * rectangle.
 */
import { ridge } from '../mountain';
import { cream, gold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import { pine, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { part } from './parts';

const wood = ['#8A6A3C', '#B08A4A', '#5E4630', '#D9BE7A', '#3E3228'];

/** They sag towards the middle of the nest. */
function twigs(kind: string, y: number, count: number, spread: number): string {
  // The dip is a parabola around x = 375: 56 units there, about 4 at x = -30 or 780. A positive
  // tilt lowers the left end and raises the right one by the same amount.
  const seed = new Seed('twigs', kind);
  return Array.from({ length: count }, () => {
    const x = seed.between(-30, 780);
    const dip = (1 - ((x - 375) / 420) ** 2) * 56;
    const long = seed.between(60, 150);
    const tilt = seed.between(-34, 34) + (x - 375) * -0.06;
    const from = y + dip + seed.between(-spread, spread) + tilt;
    return line(
      at`M${x - long} ${from}Q${x} ${y + dip + 10} ${x + long} ${y + dip - tilt}`,
      seed.pick(wood),
      seed.between(5, 11),
    );
  }).join('');
}

/**
 * The fill and the gold line follow the same curve, so a change to one has to be made in the
 * other.
 */
const ground = (w: Washes): string =>
  fill(
    'M0 900C140 866 260 930 375 934C490 930 610 866 750 900V1334H0Z',
    w.down('#4D8F84', '#1B4A52', '#101425', '#101425'),
  ) +
  line('M0 900C140 866 260 930 375 934C490 930 610 866 750 900', gold, 2.4, 0.8) +
  oval(375, 1010, 360, 60, w.glow('#FFE9A8', 0.5)) +
  rock(w, 36, 930, 1.1) +
  rock(w, 716, 934, 1.2);

/** Moon and mountains, and a nest that something large has made for itself. */
const den: Painter = (w) =>
  fill('M0 0H750V900H0Z', w.down('#0B1526', '#14344A', '#2F7276', '#8FBFA4', '#E9DFB0')) +
  dot(375, 540, 480, w.glow('#FFE9A8', 0.75)) +
  dot(375, 510, 290, w.down('#FFF6D8', '#F0CE8A')) +
  ring(375, 510, 312, gold, 1.8, 0.6) +
  ring(375, 510, 354, cream, 1.4, 0.3) +
  fill(ridge(0, 560, 750, 340, 9, 4), w.fadeDown('#2F7A78', 0.9, 0.2)) +
  peak(w, 50, 820, 300, 520, '#1A4C58', '#A9C9B0', 3) +
  peak(w, 710, 820, 300, 560, '#1A4C58', '#A9C9B0', 9) +
  pine(w, 96, 770, 0.9, '#2F8A74') +
  pine(w, 662, 760, 0.8, '#2F8A74') +
  cranes(120, 236, 0.55) +
  mistBand(w, 375, 740, 900, 150, '#DDEBD6') +
  twigs('far', 800, 60, 20);

/** What lies before whoever lives in it. */
const rim: Painter = (w) => twigs('near', 850, 110, 26) + ground(w);

/**
 * The rectangle below ends where this stage does: 808 + 526 = 1334.
 */
const stage = [750, 1334] as const;
/** In the den. */
export const rimPlace = [0, 808, 750, 526] as const;

export const nestPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  nestDen: [stage, den],
  nestRim: part(rimPlace, rim),
};
