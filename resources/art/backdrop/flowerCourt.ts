import { cream, gold, oldGold, paleGold } from '../palette';
import { roof } from '../scene/architecture';
import { cranes, island, mistBand, peak, steps } from '../scene/landscape';
import { blossomTree, pine, rock } from '../scene/plants';
import { dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** The court of the flower pavilion at moonrise. */
const court: Painter = (w) =>
  fill('M0 0H750V1500H0Z', w.down('#2A1B3D', '#5B3557', '#A8607A', '#F0B5A0', '#F7DDB8', '#8C5468')) +
  sprinkle('court', 50, 20, 420, 2, cream) +
  dot(375, 440, 470, w.glow('#FFE7C0', 0.75)) +
  peak(w, 80, 850, 300, 380, '#7B4A6B', '#F3CDB4', 3) +
  peak(w, 680, 850, 320, 430, '#6E4165', '#F3CDB4', 8) +
  dot(375, 440, 258, w.down('#FFFDF0', '#FFF0CC', '#FAD3AC')) +
  ring(375, 440, 276, gold, 2.6) +
  ring(375, 440, 316, paleGold, 1.6, 0.6) +
  mistBand(w, 120, 790, 640, 150, '#FBE6D0', 0.85) +
  mistBand(w, 640, 800, 640, 150, '#FBE6D0', 0.85) +
  blossomTree(w, 40, 850, 5.4, '#EE8FA0') +
  blossomTree(w, 726, 856, 4.8, '#F4A9A0') +
  fill('M0 842Q375 806 750 842V1500H0Z', w.down('#E9B3A2', '#A4667A', '#5A3454', '#38223F', '#38223F')) +
  line('M0 842Q375 806 750 842', gold, 3) +
  line('M0 854Q375 818 750 854', oldGold, 1.6, 0.8) +
  oval(375, 900, 310, 62, w.glow('#FFF5DC', 0.9)) +
  [170, 250, 340].map((r, i) => ellipse(375, 900, r, r * 0.15, i % 2 ? cream : gold, 2.6 - i * 0.5, 0.8)).join('') +
  rock(w, 60, 880, 1.2) +
  rock(w, 700, 886, 1) +
  sprinkle('petals', 46, 480, 1000, 6, '#F7B4B4');

/** Where outings lead, from the ferry upwards. */
export const outings = [
  ...[[190, 1000] as const, [560, 880] as const, [196, 740] as const],
  ...[[556, 612] as const, [200, 470] as const, [548, 340] as const],
] as const;

/** Six islands over the evening fen, with a way from one to the next. */
const fen: Painter = (w) =>
  fill('M0 0H750V1500H0Z', w.down('#35506E', '#6E9AA0', '#CFE0C0', '#F5E7C0', '#A9CDB8', '#5E9A94', '#2F6A6C')) +
  dot(600, 170, 260, w.glow('#FFE9B0', 0.9)) +
  dot(600, 170, 74, w.down('#FFFBEA', '#FBDDA0')) +
  peak(w, 130, 560, 300, 380, '#4F8A8C', '#D9E8CC', 2) +
  peak(w, 640, 620, 300, 300, '#5B9690', '#D9E8CC', 6) +
  peak(w, 380, 700, 260, 240, '#6FA89C', '#E4EDD0', 4) +
  [420, 640, 860, 1080].map((y, i) => mistBand(w, i % 2 ? 560 : 180, y, 700, 130, '#F7F3DC', 0.75)).join('') +
  cranes(330, 230, 0.8) +
  outings
    .slice(1)
    .map(([x, y], i) => steps(w, outings[i][0], outings[i][1] + 20, x, y + 20))
    .join('') +
  outings.map(([x, y], i) => island(w, x, y, 128, i)).join('') +
  outings.map(([x, y], i) => (i % 3 === 2 ? pine : blossomTree)(w, x + (i % 2 ? 84 : -84), y - 6, 0.9)).join('') +
  [1, 3, 5]
    .map((i) =>
      place(
        `translate(${outings[i][0] - 62} ${outings[i][1] - 4})`,
        fill('M-30 0H30V-34H-30Z', w.down('#F7EBD0', '#CDB795')),
        fill('M-8 0V-22H8V0Z', '#5A342C'),
        roof(w, 0, -32, 42, 30),
      ),
    )
    .join('');

/** Home of the beauties, and where they like to go. */
export const courtPictures = {
  flowerCourt: [[750, 1500], court],
  outingFen: [[750, 1500], fen],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
