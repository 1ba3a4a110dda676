/*
 * Paints two tall street pictures as SVG strings, one by night and one by morning. Both painters
 * join their shapes with +, and SVG lays later shapes over earlier ones, so the order runs broadly
 * from the sky and peaks to the houses, the glow on the ground and what drifts in front. The
 * washes object passed in is handed on to the helpers that need gradients. House, stall and
 * firework draw around a local origin, then move and scale the result, which lets one drawing
 * serve at several distances.
 */
import { cinnabar, cream, gold } from '../palette';
import { front, lantern, roof } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { flags, flanked, garland, sprinkle } from './parts';

/** A house at the side of the street: red paper on its doors, snow on its tiles. */
const house = (w: Washes, x: number, foot: number, size: number, tiles: string): string =>
  place(
    at`translate(${x} ${foot}) scale(${size})`,
    front(w, 0, 0, 62, 76, 3),
    roof(w, 0, -76, 78, 46, tiles),
    fill('M-36 -122H36L44 -112C20 -116 -20 -116 -44 -112Z', '#F4F8FF', 0.9),
    [-18, 18].map((door) => fill(`M${door - 6} -56H${door + 6}V-22H${door - 6}Z`, cinnabar)).join(''),
    [-18, 18].map((door) => line(`M${door} -52V-26`, gold, 2)).join(''),
    lantern(w, -44, -56, 1.2),
    lantern(w, 44, -56, 1.2),
  );

/** A string of firecrackers on its pole. */
const crackers = (x: number, y: number, count: number): string =>
  line(at`M${x} ${y - 30}V${y + count * 15}`, '#6B3A2A', 3) +
  Array.from({ length: count }, (_, i) =>
    place(
      at`translate(${x} ${y + i * 15}) rotate(${i % 2 ? 28 : -28})`,
      fill('M-15 -5H15V5H-15Z', i % 3 ? cinnabar : '#E4572E'),
      line('M-11 -5V5M11 -5V5', gold, 2.4),
    ),
  ).join('');

/** Sparks in the sky. */
const firework = (x: number, y: number, size: number, colour: string): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    ...Array.from({ length: 14 }, (_, i) =>
      place(
        at`rotate(${(i * 360) / 14})`,
        line('M0 -16V-52', colour, 3, 0.8) + dot(0, -64, i % 2 ? 3 : 5, i % 2 ? cream : colour),
      ),
    ),
  );

/** The last night of the year: the street is lit from end to end, and something comes along it. */
const yearStreet: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#0E1230', '#2A2456', '#6B3560', '#C2604E', '#4A2A3E', '#1C1428')) +
  sprinkle('year', 60, 10, 420, 2, cream) +
  firework(490, 300, 0.9, gold) +
  firework(610, 150, 1.3, '#FF8A7A') +
  firework(420, 96, 0.8, '#8FE3C4') +
  peak(w, 90, 640, 360, 300, '#33285A', '#8A5A78', 4) +
  peak(w, 680, 640, 380, 340, '#2C2452', '#8A5A78', 7) +
  dot(375, 560, 320, w.glow('#FFD08A', 0.85)) +
  flags(w, 640, '#2E2440', '#8E6A78', '#F3D9B8') +
  flanked(house(w, 232, 640, 0.9, '#3C4668') + house(w, 150, 690, 1.35, '#465276') + house(w, 34, 770, 2, '#37426A')) +
  garland(w, 360, 60, 9) +
  garland(w, 470, 90, 7) +
  oval(375, 790, 300, 60, w.glow('#FFC98A', 0.8)) +
  mistBand(w, 375, 660, 500, 50, '#F3C9A4', 0.4) +
  flanked(crackers(44, 400, 13)) +
  // Taller phones see more of the dark below.
  fill('M0 980H750V1240H0Z', w.fadeDown('#1C1428', 0, 1)) +
  fill('M0 1240H750V1334H0Z', '#1C1428') +
  sprinkle('snow', 70, 60, 1200, 4, '#FFFFFF');

/** A stall with sugar figures on sticks. */
const stall = (w: Washes, x: number, foot: number, size: number, silk: string): string =>
  place(
    at`translate(${x} ${foot}) scale(${size})`,
    line('M-62 0V-120M62 0V-120', '#8A5236', 7),
    fill('M-84 -112L-62 -156H62L84 -112Z', w.down(silk, cream)),
    ...[-63, -21, 21, 63].map((edge, i) =>
      fill(
        at`M${edge - 21} -112H${edge + 21}C${edge + 21} -92 ${edge - 21} -92 ${edge - 21} -112Z`,
        i % 2 ? cream : silk,
      ),
    ),
    fill('M-70 -50H70V0H-70Z', w.down('#C98A5A', '#7A4630')),
    line('M-70 -50H70', gold, 4),
    ...[-46, -16, 14, 44].map(
      (stick, i) =>
        line(at`M${stick} -50V-78`, '#E8D2A8', 2.4) +
        dot(stick, -82, 9, i % 2 ? '#F0A03C' : '#D8433B') +
        dot(stick - 3, -85, 2.6, '#FFFFFF', 0.8),
    ),
  );

/** The morning after: stalls with sugar, and a guest who follows its nose. */
const sugarFair: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#9ED6E8', '#FBE9C8', '#F7C9A0', '#E8A27A', '#8A5A56', '#3A2A3A')) +
  dot(375, 420, 300, w.glow('#FFF6DA', 0.95)) +
  peak(w, 100, 640, 360, 320, '#8FB8B4', '#E6E2C8', 5) +
  peak(w, 670, 640, 360, 360, '#86B0B0', '#E6E2C8', 8) +
  mistBand(w, 375, 620, 980, 110, '#FFF3DC', 0.8) +
  flags(w, 640, '#7A4E4A', '#F3D6AE', '#FFF6E0') +
  flanked(house(w, 236, 640, 0.85, '#5B8F88') + stall(w, 130, 716, 1.1, '#E4686A') + stall(w, 6, 800, 1.5, '#F2B35E')) +
  garland(w, 330, 60, 9) +
  garland(w, 440, 90, 7) +
  oval(375, 790, 300, 58, w.glow('#FFF0C8', 0.9)) +
  sprinkle('confetti', 60, 60, 1180, 6, '#F08A8A') +
  sprinkle('confetti gold', 40, 60, 1180, 5, gold);

/**
 * Pairs a painter with its canvas of 750 by 1334; the sky paths in both painters spell out those
 * numbers, so a new size has to be changed there too. Within a flanked group the houses and stalls
 * are listed from far to near: in yearStreet the feet stand at 640, 690 and 770 with sizes 0.9,
 * 1.35 and 2, and swapping them would put a far house over a near one. The thirteen firecrackers
 * hang 15 apart from y 400, so the last sits at 580 and the pole ends at 595.
 */
export const yearPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  yearStreet: [[750, 1334], yearStreet],
  sugarFair: [[750, 1334], sugarFair],
};
