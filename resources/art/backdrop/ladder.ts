/*
 * Paints a tall mountain scene by joining SVG strings from far to near: sky, sun, peaks, floating
 * islands with buildings, then two slopes. Since later shapes cover earlier ones, the order of the
 * sum is the depth of the picture. The mist bands lie between the levels and veil the feet of what
 * was painted before them. The house helper moves the point 140, 252 of a building's own drawing
 * onto the given place, at whatever size is asked.
 */
import { drawBuilding } from '../building';
import { ridge } from '../mountain';
import { cream, gold, oldGold } from '../palette';
import { board, lantern, roof, terrace } from '../scene/architecture';
import { cranes, island, mistBand, peak, steps, sun, waterfall } from '../scene/landscape';
import { pine, rock } from '../scene/plants';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/** A building of the city whose foot stands on a place. */
export const house = (w: Washes, name: string, x: number, y: number, size: number): string =>
  place(at`translate(${x - 140 * size} ${y - 252 * size}) scale(${size})`, drawBuilding(name, w));

/**
 * The path has to start at x = 0 and end at x = 750, because the fill drops straight from its end
 * to 1334 and runs back to 0. The gold line takes the path before it is closed, so it follows the
 * crest and not the sides.
 */
const slope = (w: Washes, path: string, top: string, foot: string): string =>
  fill(`${path}V1334H0Z`, w.down(top, foot)) + line(path, gold, 2.4, 0.85);

/**
 * Drawn round its own foot at 0, 0 and then moved, so a height here is negative. The knob at -188
 * lands at 728 - 188 * 0.92, about 555. The lit wall comes before the pillars and rails that stand
 * in front of it.
 */
const pavilion = (w: Washes): string =>
  place(
    'translate(186 728) scale(.92)',
    oval(0, 4, 120, 16, w.glow('#1E3A40', 0.6)),
    terrace(w, 0, -18, 92, 20),
    fill('M-62 -16V-92H62V-16Z', w.fadeDown('#FFE9A8', 0.75, 0.2)),
    [-66, -28, 28, 66].map((x) => fill(`M${x - 5} -16V-96H${x + 5}V-16Z`, w.across('#D9534F', '#8E2F2A'))).join(''),
    line('M-66 -36H-28M28 -36H66M-66 -26H-28M28 -26H66', '#A12A2A', 4),
    roof(w, 0, -92, 104, 50),
    roof(w, 0, -140, 54, 44),
    dot(0, -188, 8, gold),
    [-88, 88].map((x) => lantern(w, x, -74, 1.7)).join(''),
    board(0, -82, 54),
  );

/** A mountain with places to climb to, from the pavilion at its foot to the gate below the summit. */
export const ladderHill: Painter = (w) =>
  fill('M0 0H750V1000H0Z', w.down('#2C7C8C', '#7CC0B4', '#E9E8C4', '#FBDDB4', '#F8E6CF')) +
  dot(430, 210, 330, w.glow('#FFF5C2', 0.95)) +
  sun(w, 430, 214, 96, '#FFB066') +
  ring(430, 214, 120, gold, 1.8, 0.8) +
  ring(430, 214, 156, cream, 1.6, 0.6) +
  fill(ridge(-20, 330, 800, 260, 8, 5), w.fadeDown('#4F9A94', 0.5, 0)) +
  peak(w, 60, 800, 300, 430, '#4A9A90', '#F6E6CF', 12) +
  peak(w, 714, 800, 260, 470, '#3F8F8A', '#F6E6CF', 22) +
  peak(w, 420, 880, 720, 660, '#1F7A70', '#CFE3C0', 4) +
  waterfall(w, 300, 470, 14, 190) +
  cranes(250, 300, 0.62) +
  place(
    'translate(470 226) scale(.5)',
    line('M0 0V-70', '#7A4B36', 6),
    fill('M3 -68C20 -76 34 -62 56 -70L48 -52L56 -34C34 -28 20 -42 3 -34Z', w.down('#FFE9A8', oldGold)),
  ) +
  mistBand(w, 420, 372, 560, 90, '#FFF8EA', 0.95) +
  island(w, 500, 352, 62, 3) +
  house(w, 'realmsGate', 500, 354, 0.42) +
  steps(w, 330, 436, 452, 366) +
  island(w, 262, 450, 74, 5) +
  pine(w, 232, 452, 0.62) +
  rock(w, 300, 452, 0.4) +
  mistBand(w, 560, 500, 560, 80, '#FFF8EA', 0.8) +
  steps(w, 512, 566, 318, 466) +
  dot(584, 530, 170, w.glow('#FFE08A', 0.95)) +
  island(w, 584, 580, 112, 2) +
  house(w, 'starPavilion', 584, 582, 0.62) +
  cloud(w, 640, 606, 120, 26, 3) +
  cloud(w, 452, 612, 110, 22, 3) +
  mistBand(w, 160, 640, 560, 90, '#FFF8EA', 0.75) +
  slope(w, 'M0 742C110 690 230 672 350 688C470 704 600 748 750 716', '#A9D6A0', '#5FA98A') +
  steps(w, 376, 706, 540, 602) +
  pine(w, 70, 712, 1.2) +
  pine(w, 300, 700, 1) +
  pavilion(w) +
  pine(w, 704, 738, 0.9) +
  slope(w, 'M0 846C140 800 330 806 460 824C580 838 680 826 750 806', '#8CC79A', '#3F8F82') +
  rock(w, 690, 838, 0.9) +
  fill('M0 820H750V1334H0Z', w.fadeDown('#12404A', 0, 0.7));
