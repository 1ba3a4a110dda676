/*
 * Paints a stage before a crowd in three colourings, and a hanging lamp lit or unlit. One function
 * holds all the geometry and takes only colours, so the three stages match point for point and a
 * new one needs just another set. It paints sky, peaks and hall first, then banners and crowd,
 * then the ground and the round stage in front of them.
 */
import { cream, gold, oldGold } from '../palette';
import { front, lantern, roof } from '../scene/architecture';
import { cranes, mistBand, peak } from '../scene/landscape';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/**
 * Holds colours alone; a position added here would let the stages drift apart.
 */
interface Evening {
  /**
   * Spread into a downward wash, so the first colour is the top one and the number of colours is
   * free.
   */
  readonly sky: readonly string[];
  /**
   * Tints both the glow and the lower part of the disc behind the hall.
   */
  readonly light: string;
  readonly far: string;
  /**
   * The crowd's colour, while the peaks take the one before it.
   */
  readonly near: string;
  readonly cloth: readonly [string, string];
  /** Of the ground in front of the stage. */
  readonly ground: readonly [string, string];
}

/**
 * Used for the size, the sky, the ground and the rope along the top. The middle is written out as
 * 339, so it has to follow by hand.
 */
const WIDE = 678;
const HIGH = 560;

/**
 * x is the middle of the pole. The cloth reaches 34 to both sides and is notched from 352 up to
 * 326; at x 156 it spans 122 to 190. The gold trim is left open at the top.
 */
const banner =
  (x: number, colours: readonly [string, string]): Painter =>
  (w) =>
    fill(at`M${x - 3} 150H${x + 3}V452H${x - 3}Z`, '#5A3326') +
    dot(x, 148, 7, gold) +
    fill(at`M${x - 34} 168H${x + 34}V352L${x} 326L${x - 34} 352Z`, w.down(...colours)) +
    line(at`M${x - 27} 174V338L${x} 316L${x + 27} 338V174`, gold, 1.6, 0.8) +
    ring(x, 228, 17, gold, 2.4) +
    line(at`M${x - 17} 228H${x + 17}M${x} 211V245`, gold, 1.6, 0.7);

/** The stage on which champions are made, high above the crowd. */
const champions =
  ({ cloth, far, ground, light, near, sky }: Evening): Painter =>
  (w) =>
    fill(at`M0 0H${WIDE}V${HIGH}H0Z`, w.down(...sky)) +
    dot(339, 236, 250, w.glow(light, 0.85)) +
    dot(339, 236, 112, w.down('#FFFBE6', light)) +
    ring(339, 236, 128, gold, 1.8, 0.8) +
    ring(339, 236, 156, cream, 1.3, 0.5) +
    peak(w, 70, 480, 250, 300, far, '#F6E6CF', 3) +
    peak(w, 620, 480, 240, 330, far, '#F6E6CF', 8) +
    cranes(486, 120, 0.5) +
    mistBand(w, 339, 420, 700, 110, '#FFF8EA', 0.7) +
    place('translate(339 428) scale(.66)', front(w, 0, 0, 150, 96), roof(w, 0, -92, 214, 78)) +
    // Near the middle: taller phones cut off the sides.
    [156, 522].map((x) => banner(x, cloth)(w)).join('') +
    // The crowd, row behind row.
    [0, 1, 2]
      .map((row) => {
        // Rows stand at 424, 439 and 454, and the later, lower ones are more opaque: 0.55, 0.75,
        // 0.95.
        const y = 424 + 15 * row;
        return Array.from({ length: 24 }, (_, i) => {
          // The odd row moves by 14, about half a step, so its heads fill the gaps of its
          // neighbours. Each head is also lowered by 0, 2, 4, 1, 3 in turn, which looks uneven
          // without random draws and stays the same in each call.
          const x = 14 + i * 28.4 + (row % 2) * 14;
          return dot(x, y + ((i * 7) % 5), 10, near, 0.55 + 0.2 * row);
        }).join('');
      })
      .join('') +
    fill(at`M0 466H${WIDE}V${HIGH}H0Z`, w.down(...ground)) +
    fill('M79 466V506A260 50 0 0 0 599 506V466Z', w.down('#A33A34', '#5E1F26')) +
    line('M79 480A260 50 0 0 0 599 480M79 500A260 50 0 0 0 599 500', gold, 2, 0.75) +
    oval(339, 466, 260, 50, gold) +
    oval(339, 464, 254, 46, w.down('#F8E6BC', '#D9A868')) +
    oval(339, 464, 190, 33, '#B5504A', 0.32) +
    oval(339, 464, 182, 31, '#F1D3A0') +
    fill(
      'M157 464A182 31 0 0 1 339 433A91 15 0 0 1 339 464A91 15 0 0 0 339 495A182 31 0 0 1 157 464Z',
      '#C98A5A',
      0.5,
    ) +
    line(at`M0 34Q339 92 ${WIDE} 34`, '#7A4B36', 3);

/**
 * Both states hang from the middle of the top edge, so swapping them does not move the lamp. The
 * glow's radius of 45 is half the picture's width and just reaches its sides.
 */
const lamp =
  (isLit: boolean): Painter =>
  (w) =>
    isLit
      ? dot(45, 58, 45, w.glow('#FFB36A', 0.95)) + place('translate(45 14)', lantern(w, 0, 44, 4.2))
      : line('M45 0V34', '#5A4636', 3) +
        fill('M28 34H62C74 50 74 68 62 84H28C16 68 16 50 28 34Z', w.down('#6E7F86', '#3A4A54')) +
        line('M28 34H62M28 84H62M45 34V84M36 34C28 50 28 68 36 84M54 34C62 50 62 68 54 84', '#A9B8BC', 1.6, 0.7) +
        line('M45 84V100', oldGold, 2.4, 0.7);

export const championPictures = {
  championStage: [
    [WIDE, HIGH],
    champions({
      sky: ['#5B3A66', '#C56A62', '#F5B27A', '#FBE3B4'],
      light: '#FFD08A',
      far: '#8E5470',
      near: '#5A3050',
      cloth: ['#CF4343', '#8E2530'],
      ground: ['#8A5A4A', '#4A2A32'],
    }),
  ],
  championIsles: [
    [WIDE, HIGH],
    champions({
      sky: ['#0F1A38', '#22406A', '#5E93A8', '#CFE3CF'],
      light: '#F4F0D0',
      far: '#2E5A78',
      near: '#16304A',
      cloth: ['#2C8C9C', '#15495E'],
      ground: ['#3B6470', '#162C3E'],
    }),
  ],
  championTower: [
    [WIDE, HIGH],
    champions({
      sky: ['#1B1236', '#55356E', '#B0688A', '#F6CFA4'],
      light: '#FFC98A',
      far: '#4E3A74',
      near: '#2A1C48',
      cloth: ['#E0A83E', '#8A4A24'],
      ground: ['#5E4470', '#241A3C'],
    }),
  ],
  championLampOn: [[90, 120], lamp(true)],
  championLampOff: [[90, 120], lamp(false)],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
