import { glyph } from '../item/draft';
import { ridge } from '../mountain';
import { cinnabar, cream, darker, deepJade, gold, jade, paleGold } from '../palette';
import { lantern } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { crown, ribbon, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud } from './parts';

/** Taller phones show more of the sky: all else stands on the lower edge. */
const [WIDE, HIGH] = [690, 830];
const SKY = HIGH - 548;
const onGround = (drawing: string): string => place(at`translate(0 ${SKY})`, drawing);
const sky = (w: Washes, ...colours: string[]): string => fill(at`M0 0H${WIDE}V${HIGH}H0Z`, w.down(...colours));

/** Where a hero stands. */
const ground = (w: Washes, edge: string, top: string, foot: string, shade: string): string =>
  oval(345, 470, 330, 44, edge) +
  oval(345, 462, 326, 40, w.down(top, foot)) +
  line('M24 462A326 40 0 0 0 666 462', gold, 2, 0.7) +
  oval(345, 452, 120, 13, shade, 0.45);

/** A band of leaves, dark behind and light in front. */
const canopy = (w: Washes, leaf: string): string => {
  const row = (y: number, sag: number, radius: number, count: number, shift: number): [number, number, number][] =>
    Array.from({ length: count }, (_, i) => {
      const x = ((i + shift) / (count - 1)) * 730 - 20;
      return [x, y + Math.abs(x - 345) * sag + ((i * 7) % 5) * 5, radius * (0.8 + ((i * 3) % 4) * 0.12)];
    });
  return (
    crown(w, row(52, 0.075, 34, 17, 0.4), darker(leaf, 0.36)) +
    crown(w, row(26, 0.09, 32, 18, 0), darker(leaf, 0.14)) +
    crown(w, row(0, 0.07, 30, 18, 0.5), leaf) +
    crown(w, row(-34, 0.05, 34, 17, 0.2), darker(leaf, 0.1))
  );
};

/** Charms hang on cords from a wishing tree at moonrise. */
const heroFate: Painter = (w) => {
  const cord = (x: number, top: number, foot: number): string =>
    line(at`M${x} ${top}V${foot}`, darker(cinnabar, 0.35), 5) +
    line(at`M${x} ${top}V${foot}`, '#E8695C', 2.4) +
    dot(x, foot, 5, gold);
  const trunk =
    'M318 452C330 400 326 330 322 270C316 200 250 130 60 96L64 84C200 100 290 120 334 170C344 150 350 120 350 60H372C372 120 366 150 372 172C410 122 500 98 628 82L632 94C470 130 392 190 384 262C378 330 376 400 392 452C368 444 342 444 318 452Z';
  return (
    sky(w, '#0C1428', '#101A30', '#17404C', '#3E8480', '#9CC7B4') +
    onGround(
      dot(345, 218, 330, w.glow('#FFE9B0', 0.5)) +
        dot(345, 218, 138, w.down('#FFF3CC', '#F3D593')) +
        ring(345, 218, 156, paleGold, 1.6, 0.7) +
        fill(ridge(-20, 250, 730, 200, 7, 5), w.fadeDown('#24595F', 0.9, 0.1)) +
        mistBand(w, 140, 430, 520, 90, '#DCEBD4', 0.7) +
        mistBand(w, 560, 440, 520, 90, '#DCEBD4', 0.7) +
        fill(trunk, w.across('#3A2226', '#6B4136', '#3A2226')) +
        canopy(w, '#D0624E') +
        [238, 290, 420, 462, 34, 652]
          .map((x, i) => ribbon(x, 66 + (i % 3) * 8, 44 + (i % 2) * 14, i % 2 ? gold : cinnabar))
          .join('') +
        [60, 170, 520, 630].map((x, i) => cord(x, 70, i % 3 ? 190 : 400)).join('') +
        ground(w, '#1E5B52', '#6FB995', '#2F7A62', '#1B4A45') +
        rock(w, 226, 470, 0.9) +
        rock(w, 482, 476, 0.7) +
        cloud(w, -30, 520, 190, 34, 4, 0.8) +
        cloud(w, 540, 516, 180, 34, 4, 0.8),
    )
  );
};

/** Stones that sound over the abyss. */
const heroRune: Painter = (w) => {
  const stone = (x: number, foot: number, high: number, i: number): string =>
    dot(x, foot - high / 2, high * 0.7, w.glow('#6FD9F2', 0.35)) +
    fill(
      at`M${x - high * 0.2} ${foot}L${x - high * 0.24} ${foot - high * 0.8}L${x - high * 0.04} ${foot - high}L${x + high * 0.2} ${foot - high * 0.86}L${x + high * 0.22} ${foot}Z`,
      w.across('#5A6C8C', '#33415F', '#222C48'),
    ) +
    glyph(new Seed('stone', i), x, foot - high * 0.48, high * 0.3, '#9BEBFA', 3);
  const arc = (r: number): string => at`M${345 - r} 290A${r} ${r * 0.75} 0 0 1 ${345 + r} 290`;
  const stones = [
    [60, 452, 96],
    [156, 440, 120],
    [534, 440, 120],
    [630, 452, 96],
    [236, 430, 80],
    [454, 430, 80],
  ] as const;
  return (
    sky(w, '#0A1026', '#0D1430', '#1C3560', '#37728E', '#8CC4C4') +
    onGround(
      dot(345, 230, 300, w.glow('#7FDDF0', 0.55)) +
        fill(ridge(-20, 210, 730, 240, 21, 4), w.fadeDown('#1A3A5C', 0.95, 0.15)) +
        line('M96 40L120 96L104 102L138 168M604 30L584 84L602 92L574 150', '#D8F6FF', 2.4, 0.7) +
        line(arc(262), '#9BEBFA', 10, 0.2) +
        line(arc(262), paleGold, 2.4) +
        line(arc(236) + arc(288), paleGold, 1.2, 0.5) +
        stones.map(([x, y, high], i) => stone(x, y, high, i)).join('') +
        mistBand(w, 130, 446, 520, 80, '#BFE3E6', 0.6) +
        mistBand(w, 560, 446, 520, 80, '#BFE3E6', 0.6) +
        ground(w, '#1B3C5C', '#6E9FB4', '#2A5474', '#122A44'),
    )
  );
};

/** The drill ground at dusk, a standard for each deputy. */
const heroDeputies: Painter = (w) => {
  const standard = (x: number, foot: number, size: number, cloth: string, side: 1 | -1): string =>
    place(
      at`translate(${x} ${foot}) scale(${size * side} ${size})`,
      line('M0 0V-250', '#5A3626', 8) +
        line('M-1 0V-250', '#9A6A44', 3) +
        dot(0, -256, 8, gold) +
        fill('M4 -240C40 -250 66 -224 104 -236V-120C70 -108 44 -134 4 -122Z', w.down(cloth, darker(cloth, 0.35))) +
        line('M4 -230C40 -240 66 -214 104 -226M4 -132C44 -144 70 -118 104 -130', paleGold, 3, 0.9) +
        ring(54, -180, 20, cream, 3, 0.9),
    );
  return (
    sky(w, '#1B1A38', '#2A2450', '#6A4668', '#D07A62', '#F6C890') +
    onGround(
      dot(345, 260, 320, w.glow('#FFD9A0', 0.6)) +
        dot(345, 250, 110, w.down('#FFF0CC', '#F7B87A')) +
        peak(w, 80, 430, 230, 260, '#4A3A60', '#E0A088', 3) +
        peak(w, 620, 430, 230, 290, '#433458', '#E0A088', 6) +
        mistBand(w, 130, 420, 520, 90, '#FFE4C8', 0.7) +
        mistBand(w, 560, 430, 520, 90, '#FFE4C8', 0.7) +
        standard(92, 448, 1.1, cinnabar, 1) +
        standard(598, 448, 1.1, cinnabar, -1) +
        standard(206, 440, 0.8, jade, 1) +
        standard(484, 440, 0.8, deepJade, -1) +
        ground(w, '#6A4A46', '#E0B088', '#9A6A5A', '#5A3A40') +
        lantern(w, 40, 470, 0.9) +
        lantern(w, 650, 470, 0.9),
    )
  );
};

/** Behind heroes, one for each way in which they grow. */
export const heroPlaces = {
  heroFate: [[WIDE, HIGH], heroFate],
  heroRune: [[WIDE, HIGH], heroRune],
  heroDeputies: [[WIDE, HIGH], heroDeputies],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
