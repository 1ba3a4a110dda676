import { gold, oldGold } from '../palette';
import { island, mistBand } from '../scene/landscape';
import { blossomTree, pine } from '../scene/plants';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import { house } from './ladder';
import type { Painter } from './parts';

/** The court of a city, where its guards stand. */
const WIDE = 1100;
const HIGH = 1800;
/** Where they stand: five rows of four. */
export const posts: readonly (readonly [x: number, y: number])[] = Array.from(
  { length: 20 },
  (_, i) => [170 + (i % 4) * 253 + (Math.floor(i / 4) % 2) * 20, 650 + Math.floor(i / 4) * 190] as const,
);

const court: Painter = (w) =>
  fill(`M0 0H${WIDE}V${HIGH}H0Z`, w.down('#9FC6C0', '#E9E0C0', '#D9C8A0', '#B9A27A')) +
  house(w, 'palace', 550, 420, 1.5) +
  house(w, 'guildHall', 160, 400, 0.9) +
  house(w, 'warCamp', 950, 400, 0.9) +
  mistBand(w, 550, 430, 1300, 100, '#FFF8E0', 0.7) +
  line(
    Array.from({ length: 8 }, (_, i) => `M0 ${500 + i * 140}H${WIDE}`).join('') +
      Array.from({ length: 7 }, (_, i) => `M${550 + (i - 3) * 90} 470L${550 + (i - 3) * 320} ${HIGH}`).join(''),
    '#8A6A4A',
    2,
    0.25,
  ) +
  posts
    .map(
      ([x, y]) =>
        oval(x, y + 8, 92, 26, '#6E5A44', 0.3) +
        oval(x, y, 90, 24, w.down('#FFFBEE', '#DCC8A0')) +
        place(at`translate(${x} ${y}) scale(1 .27)`, ring(0, 0, 84, gold, 3)),
    )
    .join('') +
  [0, 1, 2, 3, 4].map((i) => pine(w, 40, 640 + i * 200, 0.8) + blossomTree(w, 1060, 720 + i * 190, 0.7)).join('');

const town =
  (name: string, kind: number): Painter =>
  (w) =>
    dot(110, 100, 90, w.glow('#FFF3C8', 0.5)) +
    island(w, 110, 142, 98, kind) +
    house(w, name, 110, 146, 0.56) +
    line('M12 142A98 22 0 0 0 208 142', oldGold, 2);

const towns = ['skyHarbour', 'tower', 'flowerPavilion', 'realmsGate', 'forge', 'weaponStore', 'palace'];

export const nationPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  warCourt: [[WIDE, HIGH], court],
  ...Object.fromEntries(towns.map((name, i) => [`warTown${i + 1}`, [[220, 210], town(name, i + 11)] as const])),
};
