/*
 * Paints a gate tower on a wall that closes a mountain pass at sunset. The wall runs from y = 740
 * to 950, the tower stands on its upper edge, and the dark passage ends at the wall's foot. The
 * ground begins at 940 and is painted after them, so it covers the seam. A last dark fade lies
 * over everything below 1000, including the clouds and pines.
 */
import { ridge } from '../mountain';
import { darker, gold, oldGold } from '../palette';
import { board, front, lantern, roof, terrace } from '../scene/architecture';
import { cranes, mistBand, peak, steps, sun } from '../scene/landscape';
import { pine, ribbon } from '../scene/plants';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud, sprinkle } from './parts';

const stone = '#6E6A72';
/**
 * The foot of the wall's gradient, and darkened further for its joints.
 */
const shade = '#2E2A3C';
const tiles = '#3A2B4A';

/** A wall across the pass, with battlements. */
function wall(w: Washes, y: number, high: number): string {
  // Battlements 30 wide and 22 high with gaps of 20. They join the path of the wall, so one fill
  // covers both; they can stay open because a fill closes its subpaths by itself.
  const teeth = Array.from({ length: 16 }, (_, i) => at`M${i * 50} ${y}v-22h30v22`).join('');
  // The number of joints is fixed and the last lies 196 below the top, so a wall lower than that
  // would have lines running out of its foot.
  const courses = Array.from({ length: 6 }, (_, i) => at`M0 ${y + 26 + i * 34}H750`).join('');
  return (
    fill(`M0 ${y}H750V${y + high}H0Z${teeth}`, w.down(stone, shade)) +
    line(courses, darker(shade, 0.3), 2, 0.5) +
    line(at`M0 ${y + 4}H750`, oldGold, 3, 0.8)
  );
}

/**
 * Stands on its own origin and grows upwards into negative y, which lets the caller place and
 * scale it by its foot. At 742 and scale 1.9 the upper roof is set at about y = 442. Each roof is
 * painted after the storey below it.
 */
const tower: Painter = (w) =>
  front(w, 0, 0, 92, 76, 5, '#7A2A2E') +
  roof(w, 0, -74, 118, 44, tiles) +
  front(w, 0, -114, 62, 46, 3, '#7A2A2E') +
  roof(w, 0, -158, 86, 40, tiles) +
  board(0, -66, 60);

/** The last gate before the dark: who wants through has to pass whoever stands in it. */
export const passGate: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#2A2244', '#7A3F5E', '#D9795E', '#F3C68A', '#6A4A58')) +
  sun(w, 375, 420, 150, '#FFD08A') +
  sprinkle('pass', 40, 20, 260, 3, '#FFE9C2') +
  fill(ridge(0, 420, 750, 420, 12, 4), w.fadeDown('#6A3F62', 0.8, 0.1)) +
  peak(w, 90, 900, 360, 560, '#3E2A50', '#B9685E', 5) +
  peak(w, 680, 920, 360, 600, '#3E2A50', '#B9685E', 8) +
  steps(w, 420, 520, 330, 640) +
  mistBand(w, 375, 720, 900, 200, '#F6D2AE') +
  cranes(180, 330, 0.7) +
  dot(375, 660, 260, w.glow('#FFB05A', 0.7)) +
  wall(w, 740, 210) +
  place('translate(375 742) scale(1.9)', tower(w)) +
  // The way through.
  fill('M285 950V820C285 760 465 760 465 820V950Z', w.down('#140E1E', '#3A2030')) +
  line('M285 950V820C285 760 465 760 465 820V950', gold, 4) +
  lantern(w, 244, 838, 2.4) +
  lantern(w, 506, 838, 2.4) +
  ribbon(96, 752, 150, '#A12A2A') +
  ribbon(654, 752, 150, '#A12A2A') +
  fill('M0 940H750V1334H0Z', w.down('#8A6A6A', '#4A3848', '#1B1426')) +
  terrace(w, 375, 948, 250, 30) +
  oval(375, 1010, 270, 30, w.glow('#FFC27A', 0.5)) +
  pine(w, 60, 1000, 1.5, '#2E4A4E') +
  pine(w, 700, 990, 1.3, '#2E4A4E') +
  cloud(w, -60, 1010, 210, 40, 4, 0.5) +
  cloud(w, 600, 1020, 210, 40, 4, 0.5) +
  fill('M0 1000H750V1334H0Z', w.fadeDown('#120D1C', 0, 0.9));
