import { ridge } from '../mountain';
import { darker, gold } from '../palette';
import { cranes, mistBand, peak, sun, waterfall } from '../scene/landscape';
import { bamboo, blossomTree, pine, rock } from '../scene/plants';
import { dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/** A lawn with a gold rim over a low wall. */
const lawn = (w: Washes, edge: string, top: string, foot: string): string =>
  place('translate(0 -18)', fill(`${edge}V1334H0Z`, w.down('#EFE3C0', '#C9BC9A'))) +
  fill(`${edge}V1334H0Z`, w.down(top, foot)) +
  line(edge, gold, 2.4, 0.9);

const path = (way: string): string => line(way, '#C9BC8E', 54, 0.55) + line(way, '#F1E7C4', 44, 0.85);

const lamp = (w: Washes, x: number, y: number): string =>
  dot(x, y - 40, 44, w.glow('#FFD98A', 0.6)) +
  line(`M${x} ${y}V${y - 34}`, '#7A4B36', 5) +
  fill(`M${x - 10} ${y - 34}H${x + 10}L${x + 7} ${y - 54}H${x - 7}Z`, w.down('#FFF5C2', '#F0A050')) +
  line(`M${x - 13} ${y - 54}H${x + 13}`, gold, 4);

/** Empty sites on a hillside in the mist: the buildings of a player's home stand on it. */
const homeGround: Painter = (w) =>
  fill('M0 0H750V640H0Z', w.down('#5FA6B0', '#A9D4CE', '#F3EBC8', '#F6E2B8')) +
  sun(w, 142, 226, 56, '#FFE0A0') +
  fill(ridge(0, 110, 750, 330, 19, 4), w.fadeDown('#4F9A94', 0.6, 0)) +
  peak(w, 40, 520, 300, 300, '#3A8F86', '#DCEBD4', 41) +
  peak(w, 712, 520, 320, 340, '#2E7F8E', '#E8E6C4', 42) +
  waterfall(w, 668, 330, 16, 170) +
  mistBand(w, 375, 430, 1000, 150, '#FBF3D6') +
  cranes(560, 226, 0.7) +
  lawn(w, 'M0 470C150 420 250 392 375 392C500 392 610 420 750 470', '#B4DBA6', '#86C49A') +
  path('M375 410C372 470 420 500 392 560C372 610 330 640 372 706') +
  lawn(w, 'M0 690C150 640 260 628 375 628C490 628 610 640 750 690', '#BCDFA4', '#86C598') +
  path('M384 640C400 700 344 740 378 800C404 850 352 880 372 930') +
  pine(w, 300, 668, 0.8) +
  blossomTree(w, 470, 664, 0.7) +
  lawn(w, 'M0 910C150 866 270 862 375 862C480 862 610 866 750 910', '#AED79E', '#5FA98A') +
  path('M372 880C392 940 344 980 380 1040C420 1100 300 1120 376 1210') +
  lamp(w, 318, 924) +
  lamp(w, 438, 900) +
  rock(w, 300, 1120, 0.8) +
  rock(w, 30, 700, 0.8) +
  oval(486, 1140, 74, 22, w.down('#A9DCE4', '#6FB2CC')) +
  line('M412 1140C420 1166 552 1166 560 1140', gold, 2, 0.7) +
  dot(470, 1134, 9, '#5FAE7A') +
  dot(505, 1144, 8, '#5FAE7A') +
  dot(508, 1140, 4, '#F0A0B0') +
  bamboo(742, 760, 150) +
  bamboo(8, 800, 130) +
  blossomTree(w, 300, 1090, 0.6) +
  cloud(w, -40, 1180, 260, 46, 4) +
  cloud(w, 560, 1186, 260, 48, 4) +
  mistBand(w, 375, 1230, 1100, 160, '#EAF3DE') +
  fill('M0 1140H750V1334H0Z', w.fadeDown(darker('#5FA98A', 0.2), 0, 0.7));

/** The same hillside from near: one building stands on its lawn, with room for those who work there. */
const homeSite: Painter = (w) =>
  fill('M0 0H750V640H0Z', w.down('#4F94A4', '#A9D4CE', '#F3EBC8', '#F6E2B8')) +
  sun(w, 590, 170, 62, '#FFE0A0') +
  fill(ridge(0, 60, 750, 330, 23, 4), w.fadeDown('#4F9A94', 0.6, 0)) +
  peak(w, 70, 470, 360, 320, '#3A8F86', '#DCEBD4', 51) +
  peak(w, 706, 470, 300, 250, '#2E7F8E', '#E8E6C4', 52) +
  mistBand(w, 375, 410, 1000, 150, '#FBF3D6') +
  cranes(210, 170, 0.8) +
  lawn(w, 'M0 480C150 446 250 438 375 438C500 438 600 446 750 480', '#BCDFA4', '#7FBF92') +
  oval(375, 566, 330, 62, '#DDE8B8', 0.55) +
  oval(375, 562, 280, 46, w.round('#F6EFCF', '#E0DBA8'), 0.8) +
  pine(w, 56, 566, 1.4) +
  blossomTree(w, 702, 560, 1.2) +
  rock(w, 118, 590, 0.9) +
  lamp(w, 150, 560) +
  lamp(w, 610, 556);

/** Inside the warm cliff: a nest of twigs, lit from below. */
const homeHollow: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#241A2C', '#4A2E34', '#6B4438', '#2E2028')) +
  dot(375, 560, 430, w.glow('#FFB868', 0.75)) +
  fill('M0 0H250C170 120 190 260 110 380C40 480 90 640 0 760Z', w.across('#2A1E28', '#4A3236')) +
  fill('M750 0H500C580 120 560 260 640 380C710 480 660 640 750 760Z', w.across('#4A3236', '#2A1E28')) +
  line(
    'M250 0C170 120 190 260 110 380C40 480 90 640 0 760M500 0C580 120 560 260 640 380C710 480 660 640 750 760',
    gold,
    2,
    0.35,
  ) +
  [90, 660].map((x, i) => lamp(w, x, 720 + i * 12)).join('') +
  oval(375, 720, 330, 60, '#1E1418', 0.5) +
  fill('M96 596C120 760 630 760 654 596C560 668 190 668 96 596Z', w.down('#C09A58', '#7A5232', '#4A3024')) +
  Array.from({ length: 17 }, (_, i) => {
    const x = 120 + i * 32;
    const y = 622 + 62 * Math.sin(((i + 0.5) / 17) * Math.PI);
    return line(
      `M${x - 30} ${y - 14}Q${x} ${y + 10} ${x + 34} ${y - 8 + (i % 3) * 9}`,
      i % 2 ? '#E3C07A' : '#8A5F38',
      5,
      0.85,
    );
  }).join('') +
  line('M96 596C120 760 630 760 654 596', '#E3C07A', 4, 0.6) +
  place(
    'translate(200 640) rotate(-24)',
    fill('M0 0C20 -16 60 -16 84 0C60 10 20 10 0 0Z', '#F5EEDB', 0.9),
    line('M0 0H84', '#C9B08C', 2),
  ) +
  place(
    'translate(500 632) rotate(16)',
    fill('M0 0C16 -13 48 -13 68 0C48 8 16 8 0 0Z', '#BFE3D4', 0.9),
    line('M0 0H68', '#7FB8A4', 2),
  ) +
  fill('M0 900H750V1334H0Z', w.fadeDown('#1A1420', 0, 0.85));

/** A night over the roof of the tower, and a pool that holds its stars. They stand in `sign`, and again in the water. */
function starPool(w: Washes, colours: readonly string[], glow: string, sign: readonly (readonly [number, number])[]) {
  const sky = Array.from({ length: 70 }, (_, i) => {
    const x = (i * 197 + 31) % 750;
    const y = (i * 131 + 60) % 560;
    return dot(x, y, 1 + (i % 4) * 0.6, '#FFFFFF', 0.35 + (i % 3) * 0.2);
  }).join('');
  const way = `M${sign.map(([x, y]) => `${x} ${y}`).join('L')}`;
  const stars = (size: number) =>
    sign.map(([x, y]) => dot(x, y, 16 * size, w.glow(glow, 0.9)) + dot(x, y, 4.4 * size, '#FFFFFF')).join('');
  return (
    fill('M0 0H750V1334H0Z', w.down(...colours)) +
    sky +
    line(way, gold, 1.6, 0.6) +
    stars(1.2) +
    fill(ridge(0, 420, 750, 240, 31, 4), w.fadeDown(darker(colours[1], 0.4), 0.9, 0.2)) +
    mistBand(w, 375, 640, 1000, 150, glow, 0.35) +
    fill('M0 660C180 628 570 628 750 660V1334H0Z', w.down('#5E6C8E', '#3A4668', '#1B2238')) +
    line('M0 660C180 628 570 628 750 660', gold, 3, 0.8) +
    [40, 132, 618, 710]
      .map(
        (x) =>
          fill(`M${x - 12} 590H${x + 12}V668H${x - 12}Z`, w.across('#CDD3E0', '#7E88A4')) +
          dot(x, 578, 12, w.round('#FFFFFF', glow)) +
          dot(x, 578, 34, w.glow(glow, 0.6)),
      )
      .join('') +
    oval(375, 822, 344, 132, '#141A30', 0.6) +
    oval(375, 806, 340, 130, w.down('#E4E8F2', '#8D97B4')) +
    oval(375, 800, 304, 110, w.down(colours[0], darker(colours[1], 0.2), colours[1])) +
    oval(375, 800, 304, 110, w.glow(glow, 0.5)) +
    place('translate(90 652) scale(.76 .42)', line(way, gold, 2.4, 0.7), stars(1.5)) +
    [200, 262]
      .map(
        (wide) =>
          `<ellipse cx="375" cy="800" rx="${wide}" ry="${wide * 0.36}" fill="none" stroke="#FFFFFF" stroke-opacity="0.25" stroke-width="1.6"/>`,
      )
      .join('')
  );
}

const starsSouth: Painter = (w) =>
  starPool(w, ['#0E2038', '#1F4A6B', '#2F6E84', '#6FA8A8'], '#8FE3E8', [
    [190, 330],
    [262, 250],
    [350, 286],
    [440, 236],
    [560, 268],
    [478, 340],
    [392, 372],
    [350, 286],
  ]);

/** The ladle. */
const starsNorth: Painter = (w) =>
  starPool(w, ['#160F33', '#38286A', '#5A4590', '#9A80B8'], '#D9B8FF', [
    [170, 236],
    [262, 262],
    [340, 300],
    [420, 330],
    [440, 420],
    [556, 400],
    [560, 306],
    [420, 330],
  ]);

export const homesteadPictures = {
  homeGround: [[750, 1334], homeGround],
  homeSite: [[750, 640], homeSite],
  homeHollow: [[750, 1334], homeHollow],
  starsSouth: [[750, 1334], starsSouth],
  starsNorth: [[750, 1334], starsNorth],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
