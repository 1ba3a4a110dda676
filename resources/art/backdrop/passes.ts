/*
 * Paints a backdrop for a reward pass: a bronze bell before a rising sun, between mountains and
 * clouds. The parts of the bell are prepared once when the module loads, in the bell's own large
 * coordinates, and shrunk to 0.44 when it is hung into the scene.
 */
import { cloudBank, cloudLine } from '../cloud';
import { gold, oldGold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import { dot, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

const outline =
  'M-112 60C-104 12 -60 -4 0 -4C60 -4 104 12 112 60C122 170 138 290 158 380C170 434 196 486 222 520A222 36 0 0 1 -222 520C-196 486 -170 434 -158 380C-138 290 -122 170 -112 60Z';
/**
 * Height and half the width of the bell there, so both change with the outline. The middle of a
 * bow rises by 8% of that half: 112 gives about 9.
 */
const bows = [
  [70, 112],
  [84, 115],
  [270, 137],
  [284, 139],
  [452, 182],
  [468, 189],
].map(([y, half]) => `M${-half} ${y}Q0 ${y - half * 0.16} ${half} ${y}`);
/**
 * Nine studs on either side. Each row starts 3 further out than the one above, following the flare
 * of the bell.
 */
const studs = [-1, 1].flatMap((side) =>
  [0, 1, 2].flatMap((row) =>
    [0, 1, 2].map((column) => dot(side * (48 + column * 26 + row * 3), 150 + row * 34, 8, '#FFE9A8')),
  ),
);

/**
 * The body covers the lower ends of rope and loop, and the outline comes last to cover the ends of
 * the bows.
 */
const bell = (w: Washes): string =>
  place(
    'translate(375 116) scale(.44)',
    line('M0 -200V-60', '#5A3A2A', 16),
    line('M-44 4C-64 -34 -44 -66 0 -66C44 -66 64 -34 44 4', oldGold, 24),
    fill(outline, w.across('#134A46', '#3F8474', '#8CCBB0', '#3F8474', '#134A46')),
    line(bows.join(''), gold, 4),
    ...studs,
    line(outline, gold, 5),
  );

/** Themes of reward passes: their upper third shows. */
export const passes: Readonly<Record<string, Painter>> = {
  // The bell is painted after the peaks and before mist and clouds. Below them there is only the
  // gradient.
  dawnBell: (w) =>
    fill('M0 0H750V1334H0Z', w.down('#1E5B62', '#6FAE9E', '#F6D9A2', '#F9C08A', '#F9C08A', '#F3E7CC', '#F3E7CC')) +
    dot(375, 270, 330, w.glow('#FFF1BE', 0.9)) +
    dot(375, 270, 168, w.down('#FFFBE6', '#FBD08A')) +
    ring(375, 270, 190, gold, 2, 0.7) +
    ring(375, 270, 226, gold, 1.4, 0.4) +
    peak(w, 90, 470, 300, 270, '#2A7A72', '#F3DDB0', 4) +
    peak(w, 700, 470, 280, 300, '#2B6E69', '#F3DDB0', 7) +
    peak(w, 250, 470, 200, 150, '#3C9184', '#F8E3B8', 3) +
    cranes(214, 150, 0.7) +
    bell(w) +
    mistBand(w, 375, 460, 1000, 170, '#FFF4D6', 0.9) +
    fill(cloudBank(-40, 440, 360, 56, 5), w.down('#FFFFFF', '#F3E7CC')) +
    cloudLine(96, 412, 34, oldGold, 1.6, 0.6) +
    fill(cloudBank(560, 444, 260, 46, 4), w.down('#FFFFFF', '#F3E7CC')),
};
