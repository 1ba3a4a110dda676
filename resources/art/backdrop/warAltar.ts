/*
 * Paints a mountain altar by dusk as separate pictures: a sky, hills, and the stepping stones
 * between its islands, with a hall, a stage and a shade besides. The table of sites is the shared
 * ground: steppingWays gets it together with pairs of its keys, so a renamed site must be renamed
 * in the pairs as well. That call runs on load and yields both the size and the painter of the
 * ways, while the other pictures state their sizes in the closing table.
 */
import { cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, gold, oldGold } from '../palette';
import { cranes, island, mistBand, peak, sun, waterfall } from '../scene/landscape';
import { steppingWays } from '../scene/steppingWays';
import { dot, fill, ring } from '../svg';
import { house } from './ladder';
import type { Painter } from './parts';

/** Where each building of the war god's altar stands, its middle foot, and its size against the building's own picture. */
export const altarSites: Readonly<Record<string, readonly [x: number, y: number, size: number]>> = {
  homeAltar: [250, 560, 0.98],
  arena: [640, 760, 1.06],
  riftGate: [1020, 520, 0.94],
  overlordTower: [1010, 930, 0.94],
  weaponStore: [250, 960, 0.94],
  palace: [1390, 720, 1.06],
};

/**
 * Sun and rings share the centre (470, 330), with radii 96, 122 and 160, and have to be moved
 * together. The far ridge fades to nothing at its foot, so that no hard edge shows where the mist
 * comes in.
 */
const altarSky: Painter = (w) =>
  fill('M0 0H900V1625H0Z', w.down('#243B63', '#8A6B8C', '#E9A98C', '#FBE3B4', '#E8C9A4')) +
  sun(w, 470, 330, 96, '#FF8A5C') +
  ring(470, 330, 122, gold, 1.6, 0.7) +
  ring(470, 330, 160, cream, 1.4, 0.4) +
  fill(ridge(0, 360, 900, 280, 6, 7), w.fadeDown('#8C5F78', 0.7, 0)) +
  mistBand(w, 300, 620, 1100, 170, '#FFF0D8') +
  cranes(190, 250, 0.7) +
  cloudLine(150, 120, 40, oldGold, 1.5, 0.6) +
  cloudLine(740, 180, 46, oldGold, 1.5, 0.6);

/**
 * Paints no sky of its own: above the peaks the picture stays open, and whatever lies behind it
 * shows through.
 */
const altarHills: Painter = (w) => {
  // One foot colour for all five peaks, close to the haze they sink into; a different one would
  // make their lower edges stand out.
  const foot = '#F6DFC0';
  // The haze rises from clear to full between 600 and 780, and the solid fill starts at 779, one
  // unit early, so that no seam shows between them. It hides the feet of the three far peaks. The
  // two near ones come after it and stand on the lower edge, with a second haze over them from 980
  // on.
  return (
    peak(w, 220, 760, 440, 480, '#7A4E6E', foot, 3) +
    peak(w, 900, 780, 480, 520, '#6A466B', foot, 9) +
    peak(w, 560, 820, 420, 360, '#9A6478', foot, 6) +
    waterfall(w, 262, 440, 16, 230) +
    waterfall(w, 868, 430, 16, 240) +
    fill('M0 600H1150V780H0Z', w.fadeDown('#FBE6C8', 0, 1)) +
    fill('M0 779H1150V1334H0Z', '#FBE6C8') +
    peak(w, 120, 1334, 460, 420, '#8A5F78', foot, 8) +
    peak(w, 1060, 1334, 460, 440, '#7A5878', foot, 10) +
    fill('M0 980H1150V1334H0Z', w.fadeDown('#FBE6C8', 0, 0.9))
  );
};

/** The stepping stones between the altar's islands. */
export const altarWays = steppingWays(
  altarSites,
  [
    ['homeAltar', 'arena'],
    ['arena', 'riftGate'],
    ['weaponStore', 'arena'],
    ['arena', 'overlordTower'],
    ['riftGate', 'palace'],
    ['overlordTower', 'palace'],
  ],
  120,
);

/** The table of offerings: words stand at its left. */
const worshipHall: Painter = (w) =>
  fill('M0 0H678V300H0Z', w.across('#1B2A4A', '#5A4468', '#C98A7C')) +
  sun(w, 540, 110, 70, '#FF8A5C') +
  ring(540, 110, 92, gold, 1.6, 0.7) +
  peak(w, 420, 320, 260, 170, '#5A3F63', '#A97480', 4) +
  peak(w, 660, 330, 240, 200, '#5A3F63', '#A97480', 7) +
  house(w, 'homeAltar', 546, 286, 0.98) +
  fill('M0 0H430V300H0Z', w.across('#101425', '#10142500'));

/** The stage of the tournament, between two mountains by dusk. */
const godStage: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#243B63', '#8A6B8C', '#E9A98C', '#FBE3B4', '#E8C9A4')) +
  sun(w, 375, 400, 130, '#FF8A5C') +
  ring(375, 400, 160, gold, 1.8, 0.8) +
  ring(375, 400, 200, cream, 1.4, 0.5) +
  peak(w, 90, 760, 380, 520, '#6A466B', '#F6DFC0', 3) +
  peak(w, 670, 770, 360, 480, '#7A4E6E', '#F6DFC0', 9) +
  mistBand(w, 375, 700, 900, 190, '#FFF0D8') +
  island(w, 375, 634, 250, 2) +
  house(w, 'arena', 375, 650, 1.55) +
  cranes(150, 350, 0.6) +
  mistBand(w, 110, 760, 460, 110, '#FFF0D8') +
  mistBand(w, 650, 770, 460, 110, '#FFF0D8');

/** What lies below the altar looks out of its gate. */
const altarShade: Painter = (w) =>
  dot(75, 78, 74, w.glow('#1B1030', 0.9)) +
  fill(
    'M28 140C14 96 24 52 44 38L38 12L62 30C70 26 82 26 90 30L114 12L108 38C128 52 138 96 122 140C110 128 100 142 88 130C78 142 68 142 60 130C50 142 40 130 28 140Z',
    w.down('#3A2450', '#150B26'),
  ) +
  fill('M50 70L70 78L54 84ZM102 70L82 78L98 84Z', '#FF8A5C');

/** The war god's altar by dusk, from far to near. */
export const altarPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  altarSky: [[900, 1625], altarSky],
  altarHills: [[1150, 1334], altarHills],
  altarWays: [altarWays.size, altarWays.paint],
  worshipHall: [[678, 300], worshipHall],
  godStage: [[750, 1334], godStage],
  altarShade: [[150, 150], altarShade],
};
