import { ridge } from '../mountain';
import { mistBand } from '../scene/landscape';
import { dot, ellipse, fill, line, place } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** Before a boss shows itself: the dark that it stands in, and what is seen of it first. */
export const shadowPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  bossDark: [
    [750, 1625],
    (w) =>
      fill('M0 0H750V1625H0Z', w.down('#080C1E', '#141B46', '#3A4A8C', '#1C2558', '#0A0F28')) +
      dot(440, 700, 420, w.glow('#9FB6F0', 0.75)) +
      dot(440, 640, 230, w.glow('#E6ECFF', 0.55)) +
      sprinkle('boss', 40, 180, 560, 2.2, '#DCE8FF') +
      fill(ridge(-20, 640, 800, 260, 6, 9), w.fadeDown('#1B2356', 0.85, 0.1)) +
      mistBand(w, 375, 1010, 1000, 190, '#6F84C8', 0.85) +
      [150, 240, 340].map((r, i) => ellipse(440, 1090, r, r * 0.18, '#BFD4FF', 4 - i, 0.7 - i * 0.18)).join('') +
      fill('M0 1120H750V1625H0Z', w.fadeDown('#0A0F28', 0, 0.9)),
  ],
  bossLight: [
    [750, 1334],
    (w) =>
      dot(470, 560, 560, w.glow('#8FA9EC', 0.7)) +
      dot(470, 520, 330, w.glow('#E6ECFF', 0.6)) +
      [170, 270, 380].map((r, i) => ellipse(470, 950, r, r * 0.18, '#BFD4FF', 5 - i, 0.8 - i * 0.2)).join(''),
  ],
  bossMist: [
    [750, 300],
    (w) => mistBand(w, 375, 170, 900, 130, '#8FA4E0', 0.85) + mistBand(w, 560, 210, 620, 90, '#B4C4F0', 0.8),
  ],
  bossEyes: [
    [260, 120],
    (w) =>
      [-1, 1].map((side) => dot(130 + side * 52, 60, 56, w.glow('#FFE3A0', 0.9))).join('') +
      place(
        'translate(130 60) scale(2)',
        fill('M-42 -8C-30 -12 -18 -4 -12 7C-26 10 -38 4 -42 -8ZM42 -8C30 -12 18 -4 12 7C26 10 38 4 42 -8Z', '#FFF5C2'),
        line('M-28 -8V8M28 -8V8', '#3A1A10', 4),
      ),
  ],
};
