/*
 * Paints the court of a city, wider than a phone, and small islands that each carry one town. The
 * places for the guards are exported and also used to paint the discs under them, so figures and
 * discs stay together. They lie evenly about the middle: 267, 443, 657 and 833 in each row, round
 * 550.
 */
import { gold, oldGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { island, peak } from '../scene/landscape';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { house } from './ladder';
import type { Painter } from './parts';

/** The court of a city, where its guards stand. */
const WIDE = 1100;
const HIGH = 1800;
/** What a phone shows of it: all who stand in a row are in sight at once. */
const LEFT = 175;
/** Where they stand: five rows of four, two on each side of the carpet. */
export const posts: readonly (readonly [x: number, y: number])[] = Array.from(
  { length: 20 },
  (_, i) => [LEFT + 92 + (i % 4) * 176 + (i % 4 > 1 ? 38 : 0), 640 + Math.floor(i / 4) * 190] as const,
);

const MIDDLE = WIDE / 2;
/** The court narrows towards the palace. */
const at3 = (x: number, y: number): string => at`${MIDDLE + x * (0.5 + (y - 440) / 1800)} ${y}`;

/**
 * Cross lines lie 50 apart at the palace and 210 apart at the front, which gives depth.
 */
const paving = line(
  [470, 520, 590, 680, 790, 920, 1070, 1240, 1430, 1640].map((y) => at`M0 ${y}H${WIDE}`).join('') +
    [-7, -5, -3, 3, 5, 7].map((i) => `M${at3(i * 90, 450)}L${at3(i * 90, HIGH)}`).join(''),
  '#A98C66',
  2,
  0.28,
);

/**
 * Corners go through at3, so a half width of 70 becomes 35 at y = 440 and about 88 at 1800.
 */
const carpet = (w: Washes): string =>
  fill(
    `M${at3(-70, 440)}L${at3(70, 440)}L${at3(70, HIGH)}L${at3(-70, HIGH)}Z`,
    w.down('#B5413E', '#8E2F2A', '#6E2430'),
  ) + line(`M${at3(-62, 440)}L${at3(-62, HIGH)}M${at3(62, 440)}L${at3(62, HIGH)}`, gold, 3, 0.9);

/** Galleries close it to both sides. */
const gallery = (w: Washes): string =>
  fill(at`M0 430H${WIDE}V330H0Z`, w.down('#E9DCC0', '#B99A78')) +
  Array.from({ length: 14 }, (_, i) =>
    fill(at`M${30 + i * 80} 330H${44 + i * 80}V430H${30 + i * 80}Z`, '#A6403C'),
  ).join('') +
  roof(w, 190, 336, 300, 60) +
  roof(w, 910, 336, 300, 60);

/**
 * The palace comes after the carpet and hides its far end.
 */
const court: Painter = (w) =>
  fill(`M0 0H${WIDE}V${HIGH}H0Z`, w.down('#7FB8B4', '#CFE0C8', '#F4E6C6', '#E4D3AC', '#C9B48C', '#A88F6A')) +
  peak(w, 300, 360, 420, 260, '#5FA39A', '#E9E0C0', 3) +
  peak(w, 820, 360, 460, 300, '#4F978F', '#E9E0C0', 9) +
  gallery(w) +
  fill(`M0 430H${WIDE}V${HIGH}H0Z`, w.down('#F2E4C4', '#DCC69A', '#B79D74')) +
  paving +
  carpet(w) +
  house(w, 'palace', MIDDLE, 470, 1.55) +
  posts
    .map(
      ([x, y]) =>
        oval(x, y + 7, 80, 22, '#6E5A44', 0.3) +
        oval(x, y, 78, 20, w.down('#FFFBEE', '#DCC8A0')) +
        place(at`translate(${x} ${y}) scale(1 .26)`, ring(0, 0, 72, gold, 3)),
    )
    .join('') +
  [LEFT + 250, LEFT + 500].map((x) => lantern(w, x, 470, 2)).join('');

const town =
  (name: string, kind: number): Painter =>
  (w) =>
    dot(110, 100, 90, w.glow('#FFF3C8', 0.5)) +
    island(w, 110, 142, 98, kind) +
    house(w, name, 110, 146, 0.56) +
    line('M12 142A98 22 0 0 0 208 142', oldGold, 2);

/**
 * The order sets the names, warTown1 to warTown7, and the shape of each island.
 */
const towns = ['skyHarbour', 'tower', 'flowerPavilion', 'realmsGate', 'forge', 'weaponStore', 'palace'];

export const nationPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  warCourt: [[WIDE, HIGH], court],
  ...Object.fromEntries(towns.map((name, i) => [`warTown${i + 1}`, [[220, 210], town(name, i + 11)] as const])),
};
