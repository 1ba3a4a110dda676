/*
 * Paints a long hall that narrows towards a bright end, with lamps in three states and a door.
 * Depth is made by numbers: arches shrink inwards, and floor lines spread apart towards the
 * viewer. The arches go first, then the glow and the floor over them, then drifting lights and
 * mist, and a fade to dark at the bottom.
 */
import { gold, ink, oldGold } from '../palette';
import { mistBand } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/** The far end of the hall. */
const END_X = 375;
/**
 * Only the glow uses this height, lowered by 60; the arches and the floor have their own numbers.
 */
const END_Y = 430;

/**
 * The curve starts at top and rises above it by 0.9 of half, so the outermost arch, with half 345
 * and top 330, reaches up to 19.5. One path serves the fill, the gold edge and the shading.
 */
const arch = (w: Washes, half: number, top: number, foot: number, glow: string): string => {
  const d = at`M${END_X - half} ${foot}V${top}A${half} ${half * 0.9} 0 0 1 ${END_X + half} ${top}V${foot}Z`;
  return fill(d, glow) + line(d, gold, 3, 0.55) + fill(d, w.down('#00000000', '#1A103366'), 0.3);
};

/** Two rows of lamps and one door: the echo is there before whoever walks. */
const hall: Painter = (w) => {
  const seed = new Seed('corridor', 5);
  // The largest comes first; in the other order it would hide the rest. The first has half 345 and
  // foot 1334, the sixth half 105 and foot 584.
  const arches = ['#1E1238', '#2A1A4C', '#3A2768', '#553A8C', '#7C58BC', '#B48CE4'].map((colour, i) =>
    arch(w, 345 - i * 48, 330 + i * 16, 1334 - i * 150, colour),
  );
  const tiles = Array.from({ length: 9 }, (_, i) => {
    // The power of 1.7 packs the far lines and spreads the near ones: 640, about 660, about 855 in
    // the middle, and 1340 at last, just below the picture.
    const y = 640 + 700 * (i / 8) ** 1.7;
    // Half the length is half the distance from 420, so the line at 640 runs from 265 to 485.
    return line(at`M${END_X - (y - 420) * 0.5} ${y}H${END_X + (y - 420) * 0.5}`, '#DEC580', 1.6, 0.25);
  });
  // Halo and core share one pair of draws, or they would come apart.
  const souls = Array.from({ length: 34 }, () => {
    const x = seed.between(30, 720);
    const y = seed.between(150, 1100);
    return dot(x, y, 12, w.glow('#E9C9FF', 0.7)) + dot(x, y, 2.2, '#FFFFFF', 0.9);
  });
  return (
    fill('M0 0H750V1334H0Z', w.down('#120A26', '#2A1A4A', '#3D2768', '#1C1030', '#101425')) +
    arches.join('') +
    dot(END_X, END_Y + 60, 230, w.glow('#F3DCFF', 0.9)) +
    fill(at`M${END_X - 70} 620L60 1334H690L${END_X + 70} 620Z`, w.down('#CDB2EC', '#5A4488', '#241A44')) +
    tiles.join('') +
    line(at`M${END_X - 70} 620L60 1334M${END_X + 70} 620L690 1334`, gold, 3, 0.6) +
    souls.join('') +
    mistBand(w, 375, 650, 560, 80, '#E4D0F8', 0.6) +
    mistBand(w, 375, 1180, 900, 140, '#8A6CC0', 0.4) +
    fill('M0 1160H750V1334H0Z', w.fadeDown(ink, 0, 1))
  );
};

/**
 * The stand is the same in all states, so they can be swapped in place. The flame colour counts
 * only when lit; otherwise a bare arc is drawn.
 */
const lamp =
  (flame: string, isLit: boolean): Painter =>
  (w) =>
    oval(60, 128, 40, 10, '#0B0818', 0.6) +
    fill('M48 52H72V124H48Z', w.across('#4A3A66', '#8A78B0', '#3A2C54')) +
    fill('M34 120H86V130H34Z', w.down(gold, oldGold)) +
    fill('M36 44H84L78 58H42Z', w.down(gold, oldGold)) +
    (isLit
      ? dot(60, 28, 36, w.glow(flame, 0.95)) +
        fill('M60 0C66 14 80 22 78 36C76 46 68 50 60 50C52 50 44 46 42 36C40 22 54 14 60 0Z', w.down('#FFFBEA', flame))
      : line('M52 40Q60 26 68 40', '#8A78B0', 3));

/** A door at the end of a floor. */
const door: Painter = (w) =>
  dot(110, 130, 108, w.glow('#F3DCFF', 0.9)) +
  fill('M30 250V110A80 80 0 0 1 190 110V250Z', w.down('#FFFFFF', '#D9B8F8', '#7C58BC')) +
  line('M30 250V110A80 80 0 0 1 190 110V250', gold, 8) +
  line('M46 250V112A64 64 0 0 1 174 112V250', oldGold, 2.4) +
  fill('M18 246H202V258H18Z', w.down('#F5EEDB', '#A99D86'));

export const corridorPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  abyssHall: [[750, 1334], hall],
  abyssLampLit: [[120, 140], lamp('#FFB45A', true)],
  abyssLampNow: [[120, 140], lamp('#7CF0C4', true)],
  abyssLampOff: [[120, 140], lamp('#8A78B0', false)],
  abyssDoor: [[220, 260], door],
};
