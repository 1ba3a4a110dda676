/*
 * Paints a round door in a shaded wall at four hours of the day, each as a string of SVG shapes.
 * One shared routine takes the colours of an hour and returns a painter, so the four doors differ
 * in palette and in what the hour adds to its sky. The view outside is built first as one string,
 * then set into the wall behind a circular clip. Later shapes cover earlier ones, so the order of
 * the joined pieces is the order of depth. The table at the end pairs each painter with its
 * picture size.
 */
import { cloudBank, cloudLine } from '../cloud';
import { cinnabar, cream, gold, oldGold } from '../palette';
import { lantern } from '../scene/architecture';
import { cranes, mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fade, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/** The player's own door: the wall lies in shade, outside is the hour that suits the guest. */
interface Hour {
  sky: string[];
  /**
   * With null no disc is drawn, and the glow behind it gets 0.45 in place of 1.
   */
  disc: [string, string] | null;
  /**
   * The first two colour the left and the right peak; the third goes to both.
   */
  peaks: [string, string, string];
  /**
   * Light first, then dark. The light one also tints the glow in the sky and the mist.
   */
  banks: [string, string];
  /**
   * Needs at least one entry: the first also colours the shadow on the step and the one under the
   * stool.
   */
  wall: string[];
  leaf: string;
  /**
   * Needs at least three entries, since the third draws the joints between the stones. The type
   * does not demand it, and the assertion there hides a shorter list from the compiler.
   */
  step: string[];
  /**
   * Painted after the peaks but before mist and cloud banks, so those drift in front of it. It is
   * clipped with the rest of the view.
   */
  more: (w: Washes) => string;
}
const gate =
  ({ sky, disc, peaks, banks: [light, dark], wall, leaf, step, more }: Hour) =>
  (w: Washes) => {
    const x = 400;
    const y = 372;
    // The opening spans x 94 to 706 and y 66 to 678. The step begins at y 650 and is painted
    // later, so it covers the lowest 28 units of the circle.
    const r = 306;
    const bank = (cx: number, cy: number, wide: number, high: number, bumps: number) =>
      fill(cloudBank(cx, cy, wide, high, bumps), w.down(light, dark)) +
      cloudLine(cx + wide * 0.5, cy - high * 0.5, high * 0.5, oldGold, 1.6, 0.5);
    const outside =
      fill('M0 0H750V760H0Z', w.down(...sky)) +
      dot(410, 250, 300, w.glow(light, disc ? 1 : 0.45)) +
      (disc ? dot(410, 250, 176, w.down(...disc)) : '') +
      ring(410, 250, 192, gold, 2, 0.8) +
      ring(410, 250, 222, cream, 1.6, 0.9) +
      peak(w, 190, 560, 220, 270, peaks[0], peaks[2], 4) +
      peak(w, 640, 560, 240, 330, peaks[1], peaks[2], 9) +
      more(w) +
      mistBand(w, 400, 540, 700, 140, light) +
      bank(110, 560, 260, 60, 4) +
      bank(450, 566, 300, 70, 4) +
      bank(80, 622, 620, 66, 7);
    // Four blades fan out from one point, 32 degrees apart, and then the whole fan is turned,
    // scaled and moved.
    const leaves = (cx: number, cy: number, turn: number, size: number) =>
      place(
        at`translate(${cx} ${cy}) rotate(${turn}) scale(${size})`,
        [-52, -20, 12, 44]
          .map((a) => place(`rotate(${a})`, fill('M0 0C10 -8 34 -8 46 0C34 7 10 7 0 0Z', leaf)))
          .join(''),
      );
    // The frame is a larger disc, r + 22, whose middle the view then covers. Its 28 ticks are one
    // upright line turned about the centre, so i = 7 stands at 90 degrees. The clip id is fixed,
    // which fits because x, y and r are the same at each hour.
    return (
      fill('M0 0H750V760H0Z', w.down(...wall)) +
      [
        [40, 420, 80, 1.2],
        [84, 470, 110, 1],
        [26, 520, 60, 1.3],
        [98, 560, 96, 1.1],
        [722, 470, 60, 1.1],
        [700, 540, 100, 1.2],
        [738, 600, 80, 1],
      ]
        .map(([a, b, c, d]) => fade(0.5, leaves(a!, b!, c!, d!)))
        .join('') +
      dot(x, y, r + 30, leaf, 0.5) +
      dot(x, y, r + 22, w.down('#F7EBCB', '#B9AE8A')) +
      ring(x, y, r + 22, gold, 2.6) +
      Array.from({ length: 28 }, (_, i) =>
        place(at`rotate(${(i * 360) / 28} ${x} ${y})`, line(at`M${x} ${y - r - 22}V${y - r}`, '#8A8468', 1.6, 0.6)),
      ).join('') +
      `<clipPath id="gate"><circle cx="${x}" cy="${y}" r="${r}"/></clipPath><g clip-path="url(#gate)">${outside}</g>` +
      ring(x, y, r, oldGold, 4) +
      // The doorstep.
      fill('M0 650H750V760H0Z', w.down(...step)) +
      line('M0 650H750', '#FFFBEA', 4) +
      line(
        'M0 692H750M130 650L96 692M300 650L290 692M470 650L478 692M640 650L668 692M220 692L196 760M400 692V760M580 692L604 760',
        step[2]!,
        2,
        0.6,
      ) +
      oval(400, 690, 250, 26, w.glow(wall[0]!, 0.6)) +
      // Seven days of waiting: a stool, a bundle.
      place(
        'translate(118 690)',
        oval(0, 6, 70, 10, wall[0]!, 0.4),
        fill('M-44 -34H44L36 4H26L24 -20H-24L-26 4H-36Z', w.down('#B5764A', '#5A342C')),
        fill('M-52 -42H52V-32H-52Z', w.down('#D99A62', '#8A4F38')),
        line('M-52 -42H52', gold, 2),
        fill('M-34 -42C-36 -74 -6 -80 2 -80C12 -80 36 -72 34 -42Z', w.slant('#FFF5C2', '#E9B86A', '#C8703E')),
        fill(
          'M-6 -78C-22 -104 -34 -92 -22 -80C-34 -84 -26 -70 -6 -76C6 -70 28 -78 18 -84C30 -98 14 -104 2 -78Z',
          cinnabar,
        ),
        line('M-24 -62C-10 -52 12 -52 26 -62', oldGold, 2),
      ) +
      line('M706 0V136', gold, 2) +
      lantern(w, 706, 166, 2.8)
    );
  };
const doorMorning = gate({
  sky: ['#5FB0C4', '#A9DCD6', '#FFF1CC', '#FFD9A8'],
  disc: ['#FFFFFF', '#FFE9B4'],
  peaks: ['#4F9FA4', '#3F8F9C', '#FFF1CC'],
  banks: ['#FFFFFF', '#DCE6DC'],
  wall: ['#123C44', '#1D5458', '#2A6A66'],
  leaf: '#0A2B33',
  step: ['#D9D2B4', '#8FA394', '#2F5F62'],
  more: () => cranes(580, 150, 0.62) + cranes(210, 216, 0.42),
});
/** Seven stars, one for each day. */
const dipper = [
  [540, 126],
  [570, 158],
  [594, 196],
  [612, 240],
  [588, 302],
  [640, 332],
  [668, 270],
] as const;
const doorNight = gate({
  sky: ['#14163E', '#2E2F74', '#6A5AA6', '#E0A0B4'],
  disc: null,
  peaks: ['#2C2962', '#242154', '#A68AC0'],
  banks: ['#F6EAFB', '#B9A6DC'],
  wall: ['#1A1838', '#2A2656', '#3D3670'],
  leaf: '#100E28',
  step: ['#CFC4DC', '#8478A8', '#3D3670'],
  more: (w) => {
    // Made inside the call, so a second painting does not go on from where the first one stopped.
    const seed = new Seed('dipper', 2);
    // The small stars come first and lie under the constellation. Its line runs through the seven
    // points and then back to dipper[3], at 612 240, which closes the bowl and leaves the first
    // three as the handle.
    return (
      Array.from({ length: 90 }, () =>
        dot(seed.between(100, 700), seed.between(70, 460), seed.between(0.8, 2.6), '#FFFFFF', 0.85),
      ).join('') +
      fill('M90 420C220 330 300 200 330 60H420C400 220 300 380 130 480Z', w.slant('#FFFFFF', '#CDBBF0'), 0.16) +
      line(`M${[...dipper, dipper[3]].map((spot) => spot.join(' ')).join('L')}`, '#FFF5C2', 2, 0.75) +
      dipper.map(([a, b]) => dot(a, b, 7, '#8F86CC') + ring(a, b, 7, '#FFF5C2', 2)).join('')
    );
  },
});

const doorDusk = gate({
  sky: ['#5A1E48', '#C4524E', '#F7A868', '#FFE3B0'],
  disc: ['#FFF6D6', '#FFB070'],
  peaks: ['#A8485A', '#8A3650', '#FFD0A0'],
  banks: ['#FFF0DC', '#E9B49A'],
  wall: ['#30101E', '#54202E', '#743640'],
  leaf: '#240A18',
  step: ['#E9CBA8', '#A8705E', '#54202E'],
  more: () => cranes(236, 190, 0.5),
});
const doorRain = gate({
  sky: ['#2E5A78', '#6A9CAC', '#BFD9CE', '#E9EBD0'],
  disc: ['#F4F8EA', '#CBDDD2'],
  peaks: ['#4A7E8C', '#3A6C80', '#D0E0D6'],
  banks: ['#F4F8F4', '#BFD2D0'],
  wall: ['#14303E', '#1F4856', '#2C5E68'],
  leaf: '#0C2430',
  step: ['#CFD6C8', '#86A09C', '#2C5E68'],
  more: () => {
    const seed = new Seed('doorRain', 3);
    return Array.from({ length: 110 }, () => {
      const x = seed.between(90, 700);
      const y = seed.between(60, 640);
      const long = seed.between(18, 46);
      // Each drop falls to the left by 0.22 of its length: one 40 long ends 40 lower and 8.8
      // further left.
      return line(at`M${x} ${y}l${-long * 0.22} ${long}`, '#FFFFFF', 2, 0.5);
    }).join('');
  },
});

/**
 * The sizes repeat the 750 by 760 that the shared routine fills, so the two must change together.
 */
export const doorstepPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  doorMorning: [[750, 760], doorMorning],
  doorNight: [[750, 760], doorNight],
  doorDusk: [[750, 760], doorDusk],
  doorRain: [[750, 760], doorRain],
};
