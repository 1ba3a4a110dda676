/*
 * Builds a night market, a furnace and a burst of light as strings of SVG. A painter takes the
 * washes `w` and joins its shapes into one string, and SVG paints in that order, so a shape moved
 * later in the sum covers those before it. The exported table pairs each painter with the width
 * and height it draws for, so coordinates and size have to change together.
 */
import { cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, gold, ink } from '../palette';
import { roof } from '../scene/architecture';
import { Seed } from '../seed';
import { dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/**
 * The flip sends x to 2 * middle - x, so with a middle of 280 a point at x = 88 lands at 472. The
 * default is the axis of a picture 750 wide; the narrower furnace has to pass its own.
 */
const both = (shape: string, middle = 375): string => shape + place(`translate(${2 * middle} 0) scale(-1 1)`, shape);

/**
 * The box holds edges, not a width and height: [60, 130, 690, 660] strews x from 60 to 690. The
 * dots draw in turn from one seed, so adding, dropping or reordering a draw changes the dots after
 * it too.
 */
const sparks = (
  name: string,
  count: number,
  [left, top, right, bottom]: readonly number[],
  tones: readonly string[],
): string => {
  const seed = new Seed(name, 1);
  const spark = (): string =>
    dot(
      seed.between(left, right),
      seed.between(top, bottom),
      seed.between(1, 3.6),
      seed.pick(tones),
      Number(seed.between(0.4, 1).toFixed(1)),
    );
  return Array.from({ length: count }, spark).join('');
};

/** The ember market at night. */
const market: Painter = (w) => {
  // Drawn around its own x = 0 and then scaled, so a stall at y = 500 with scale 1.4 has its foot
  // at 500 + 190 * 1.4 = 766. The ground is painted after the stalls and hides that foot.
  const stall = (x: number, y: number, s: number, tile: string) =>
    place(
      `translate(${x} ${y}) scale(${s})`,
      fill('M-84 50H84V190H-84Z', w.down('#5A2430', '#2A1630')) +
        fill('M-66 70H66V130H-66Z', w.down('#FFC85A', '#C85A2E'), 0.85) +
        line('M-22 70V130M22 70V130M-66 100H66', '#3A1626', 5) +
        roof(w, 0, 50, 110, 44, tile),
    );
  return (
    fill('M0 0H750V800H0Z', w.down('#150F28', '#33183C', '#6E2A40', '#B8503A', '#4A1E34')) +
    dot(375, 300, 420, w.glow('#FFB95E', 0.85)) +
    dot(375, 286, 190, w.down('#FFF3CC', '#FFC064')) +
    ring(375, 286, 206, gold, 2.4, 0.9) +
    ring(375, 286, 250, cream, 1.6, 0.4) +
    ring(375, 286, 306, cream, 1.4, 0.25) +
    Array.from({ length: 20 }, (_, i) =>
      place(`rotate(${i * 18 + 9} 375 286)`, fill('M375 286L356 110H394Z', '#FFFFFF', i % 2 ? 0.2 : 0.34)),
    ).join('') +
    fill(ridge(-20, 440, 790, 170, 5, 6), w.fadeDown('#3A1838', 0.9, 0.3)) +
    stall(60, 380, 1.05, '#3A2450') +
    stall(690, 380, 1.05, '#3A2450') +
    stall(0, 500, 1.4, '#24304E') +
    stall(750, 500, 1.4, '#24304E') +
    fill('M0 690C160 664 590 664 750 690V800H0Z', w.down('#6E2E3A', '#24142C')) +
    line('M0 690C160 664 590 664 750 690', gold, 2, 0.6) +
    oval(375, 720, 330, 46, w.glow('#FFB04A', 1)) +
    sparks('embers', 60, [60, 130, 690, 660], ['#FFD16D', '#FF9A5A', '#FFF5C2'])
  );
};
/** The furnace, 560 x 400: its mouth lies at y = 60, three windows of 108 at x = 104, 226 and 348, y = 148. */
const furnace: Painter = (w) => {
  // Serves only for the last outline, where its Z is removed so that no straight line crosses the
  // mouth. The bronze fill repeats these sides with a curved lip, so change both paths together.
  const body = 'M60 60C40 110 22 170 44 238C64 300 140 330 280 330C420 330 496 300 516 238C538 170 520 110 500 60Z';
  const bronze = w.across('#10262E', '#23655C', '#5FAE93', '#8FD0B0', '#3C8674', '#174A48', '#10262E');
  const leg =
    fill('M88 286C70 320 84 350 66 384H122C138 350 142 330 150 306Z', w.down('#3C8674', '#10262E')) +
    line('M88 286C70 320 84 350 66 384H122C138 350 142 330 150 306', gold, 2.4) +
    place('translate(98 340)', cloudLine(0, 0, 12, gold, 2));
  const ear =
    fill(
      'M52 78C14 60 0 96 8 128C14 154 34 164 44 150L36 138C28 140 24 128 24 116C24 96 36 92 50 100Z',
      w.slant('#FFE9A8', '#C09223', '#6B4A14'),
    ) + line('M52 78C14 60 0 96 8 128C14 154 34 164 44 150', '#6B4A14', 2);
  // The foot is the origin, so scaling makes a flame grow upwards. At y = 392 with scale 1.05 the
  // tip is at 392 - 84 * 1.05, about 304, behind the body painted later.
  const flame = (x: number, y: number, s: number) =>
    place(
      `translate(${x} ${y}) scale(${s})`,
      fill(
        'M0 0C-26 -4 -30 -30 -16 -48C-14 -36 -6 -34 -4 -44C-6 -62 4 -74 12 -84C10 -64 26 -54 26 -30C26 -10 14 -2 0 0Z',
        w.down('#FFD16D', '#FF7A3A', '#CF4343'),
      ) + fill('M2 0C-12 -4 -14 -18 -4 -30C0 -20 6 -28 8 -38C18 -24 18 -4 2 0Z', '#FFF5C2'),
    );
  const pane = (x: number) =>
    dot(x + 54, 202, 92, w.glow('#FFB04A', 0.8)) +
    fill(`M${x - 9} ${148 + 117}V${170}C${x - 9} ${140} ${x + 117} ${140} ${x + 117} ${170}V${148 + 117}Z`, '#0C1D24') +
    line(`M${x - 9} 265V170C${x - 9} 132 ${x + 117} 132 ${x + 117} 170V265Z`, gold, 3.4);
  return (
    both(leg, 280) +
    [170, 226, 280, 336, 392].map((x, i) => flame(x, 392, i % 2 ? 0.8 : 1.05)).join('') +
    both(ear, 280) +
    oval(280, 60, 220, 40, '#5C3F12') +
    oval(280, 64, 202, 31, w.round('#FFFFFF', '#FFF1BE', '#FFB04A', '#CF5A2E')) +
    fill(
      'M60 60A220 40 0 0 0 500 60C520 110 538 170 516 238C496 300 420 330 280 330C140 330 64 300 44 238C22 170 40 110 60 60Z',
      bronze,
    ) +
    line('M60 60A220 40 0 0 0 500 60', gold, 7) +
    line('M54 80A226 40 0 0 0 506 80', gold, 2.4) +
    line('M47 248C70 264 90 276 116 286M513 248C490 264 470 276 444 286', gold, 3) +
    [
      [158, 196],
      [280, 280],
      [402, 364],
    ]
      .map(([x, to]) => {
        // Leads from above the middle of a window (104 + 54 = 158) to the lip of the mouth. It is
        // stroked three times from wide to narrow, so the bright core must stay last.
        const way = `M${x} 142C${x} 118 ${to} 122 ${to} 98`;
        return line(way, '#FF9A3A', 16, 0.45) + line(way, '#FFD16D', 8) + line(way, '#FFFBEA', 3);
      })
      .join('') +
    pane(104) +
    pane(226) +
    pane(348) +
    line(body.replace('Z', ''), ink, 2, 0.4)
  );
};
/** The light over the mouth: it carries the new piece. */
const rise: Painter = (w) => {
  return (
    oval(280, 396, 230, 150, w.glow('#FFE9B0', 1)) +
    oval(280, 402, 150, 60, w.glow('#FFFFFF', 1)) +
    sparks('rise', 46, [120, 90, 440, 400], ['#FFFFFF', '#FFF5C2', '#FFD16D']) +
    [
      [398, 166, 0.9],
      [118, 262, 0.7],
      [440, 300, 0.6],
    ]
      .map(([x, y, s]) =>
        place(`translate(${x} ${y}) scale(${s})`, fill('M0 -34Q3 -3 22 0Q3 3 0 34Q-3 3 -22 0Q-3 -3 0 -34Z', '#FFFFFF')),
      )
      .join('')
  );
};

/** The great furnace of the ember market, where things are merged. */
export const forgePictures = {
  forgeMarket: [[750, 800], market],
  forgeFurnace: [[560, 400], furnace],
  forgeRise: [[560, 420], rise],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
