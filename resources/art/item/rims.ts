/*
 * Draws nine round portrait frames as SVG markup, chosen by number, all centred on (0, 0) and not
 * on the middle of a square of 100. `hoop` cuts a smaller circle out of a larger one by the
 * even-odd rule, and in every frame the innermost hoop ends at radius 34, so the opening keeps its
 * size from frame to frame. Ornaments are drawn once above the centre, at negative y, and `around`
 * repeats them along the ring. What stands before a hoop in the markup, such as reeds, flames or
 * leaves, is partly covered by it.
 */
import { cinnabar, cream, darkCinnabar, gold, jade, oldGold } from '../palette';
import { ring as circle, dot, evenTurns, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import { edged } from './draft';

/**
 * Repeats one finished piece of markup, turned about (0, 0) for each copy, so the shape must be
 * drawn at its distance from that point: a nail at y -44 travels on a circle of radius 44. `from`
 * adds the same number of degrees to every turn. The brass clasps use 45 to move by an eighth of a
 * circle, and their nails need the same 45 to stay on them; the tufts among the reeds use 12 to
 * fall beside the stalks. A wash in the shape is asked for once, however many copies follow.
 */
const around = (count: number, shape: string, from = 0): string =>
  evenTurns(count)
    .map((turn) => place(`rotate(${turn + from})`, shape))
    .join('');

/** A flat ring about (0, 0). */
export const hoop = (colour: string, outer: number, inner: number): string =>
  `<path fill-rule="evenodd" fill="${colour}" d="M0 ${-outer}A${outer} ${outer} 0 0 1 0 ${outer}A${outer} ${outer} 0 0 1 0 ${-outer}ZM0 ${-inner}A${inner} ${inner} 0 0 0 0 ${inner}A${inner} ${inner} 0 0 0 0 ${-inner}Z"/>`;

/** Frames of portraits that are named after what they are made of, by their numbers. */
export const rims = {
  /** Planks of the ferry, held by brass. */
  1: (w: Washes) =>
    edged(hoop(w.slant('#B57C52', '#7A4B33'), 47, 34)) +
    circle(0, 0, 38, '#5A342A', 1.2, 0.7) +
    circle(0, 0, 42.6, '#5A342A', 1.2, 0.7) +
    edged(around(4, fill('M-5 -48.5H5V-33H-5Z', w.down(gold, oldGold)), 45)) +
    around(4, dot(0, -44, 1.4, '#5A342A') + dot(0, -37.6, 1.4, '#5A342A'), 45),
  /** Reeds, bent to a ring. */
  2: (w: Washes) =>
    edged(
      around(12, fill('M-1 -38L5 -49H8L3 -37Z', '#A9A55A')),
      around(12, oval(0, -43, 2.6, 5, '#8A5138'), 12),
      hoop(w.slant('#EBD694', '#B99A52'), 42, 34),
    ) + around(24, line('M-3 -35L3 -41', '#8A6A34', 1.6, 0.8)),
  /** The mouth of a bronze bell. */
  3: (w: Washes) =>
    edged(hoop(w.slant('#D9A25C', '#8A5A30'), 48, 34), around(12, dot(0, -42.6, 3.2, '#7FB39A'))) +
    circle(0, 0, 37, '#F3D29A', 1.6, 0.9),
  /** Thunder, as old bronzes bear it. */
  4: (w: Washes) =>
    edged(hoop(w.slant('#4E5F8A', '#2A3458'), 48, 34)) +
    around(12, line('M-7 -37V-45H5V-38.6H-2.6V-42H1.6', gold, 1.9)),
  /** Gold, with the embers of the market below it. */
  5: (w: Washes) =>
    edged(
      around(14, fill('M-6 -38C-7 -44 -2 -45 1 -49.5C2 -45 7 -43 6 -38Z', w.down('#FFB45A', cinnabar))),
      hoop(w.slant('#FFE08A', oldGold), 43, 34),
    ) + circle(0, 0, 38.5, darkCinnabar, 1.4, 0.7),
  /** A cord that many have tied. */
  6: (w: Washes) =>
    edged(hoop(w.slant('#E0605A', darkCinnabar), 42, 34)) +
    around(28, line('M-2.4 -34.8L2.4 -41.2', '#FFD9A0', 1.4, 0.7)) +
    edged(
      around(
        4,
        fill('M0 -38C-13 -50 -15 -32 0 -38C13 -50 15 -32 0 -38Z', cinnabar) + fill('M0 -43L5 -38L0 -33L-5 -38Z', gold),
      ),
    ),
  /** Three swords around a seat. */
  7: (w: Washes) =>
    edged(
      hoop(w.slant('#FFE08A', oldGold), 44, 34),
      ...[0, 120, 240].map((turn) =>
        place(
          `rotate(${turn})`,
          fill('M-19 -41.4L-14 -44.6H13V-38.2H-14Z', w.down('#FFFFFF', '#9FB4C2')),
          fill('M11 -46.8H15V-35.6H11Z', jade),
          fill('M15 -43.4H22V-39.4H15Z', darkCinnabar),
        ),
      ),
    ),
  /** Rungs, and clouds under them. */
  8: (w: Washes) =>
    edged(
      hoop(w.slant('#CDE6EC', '#7FA9BC'), 47, 43.4),
      hoop(w.slant('#CDE6EC', '#7FA9BC'), 37.6, 34),
      around(20, fill('M-1.4 -43.4H1.4V-37.6H-1.4Z', gold)),
      fill(
        'M-36 41C-46 39 -45 28 -36 29C-34 35 -18 37 -13 36C-4 33 4 33 13 36C18 37 34 35 36 29C45 28 46 39 36 41C32 49 18 50 12 46C6 50 -6 50 -12 46C-18 50 -32 49 -36 41Z',
        w.down('#FFFFFF', '#DCEBEE'),
      ),
    ),
  /** Flowers of all seasons. */
  9: (w: Washes) =>
    edged(
      around(16, fill('M0 -35C-7 -40 -6 -46 0 -49C6 -46 7 -40 0 -35Z', w.down('#8FCB7A', '#3F8A5A'))),
      hoop('#4E9A62', 38, 34),
    ) +
    evenTurns(8)
      .map((turn, i) =>
        place(
          `rotate(${turn}) translate(0 -41)`,
          edged(around(5, oval(0, -3.9, 3.1, 3.9, ['#F59AB5', '#FFD16D', '#FFFFFF', '#E0605A'][i % 4]!))),
          dot(0, 0, 2.4, i % 4 === 1 ? cinnabar : cream),
        ),
      )
      .join(''),
} satisfies Readonly<Record<number, (washes: Washes) => string>>;
