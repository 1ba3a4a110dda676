/*
 * Paints a mirror game: a moonlit hall, a lake map with its stages, and the cells, ice and tokens
 * of a board. The map moves its stops by 65 and 70, which brings the rings and stepping stones
 * near the middle of mirrors 130 across. Tokens come from one function that stacks shadow, dark
 * rim, face, inner line, sign and gloss, each shrunk round 50, 50, so a new token needs just an
 * outline, a colour and a sign.
 */
import { ridge } from '../mountain';
import { cream, darker, deepJade, gold, lighter, oldGold } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { cloud, sprinkle } from './parts';

/** The water that the mirrors are made of, under a moon. */
const mirrorHall: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#101C38', '#1D4258', '#2B6A70', '#1B4450', '#0E2430')) +
  sprinkle('mirror', 46, 10, 380, 2.2, '#FFFFFF') +
  dot(375, 190, 230, w.glow('#BFF0E4', 0.5)) +
  ring(375, 190, 168, '#DDF6EC', 1.6, 0.3) +
  dot(375, 190, 132, w.down('#FFFDEB', '#D5EFE2')) +
  fill(ridge(-20, 420, 800, 120, 31, 5), w.fadeDown('#1F5666', 0.9, 0.3)) +
  fill(ridge(-20, 470, 800, 90, 12, 4), w.fadeDown('#17404E', 1, 0.6)) +
  cloud(w, 60, 400, 190, 30, 4, 0.35) +
  cloud(w, 560, 380, 210, 30, 4, 0.35) +
  [540, 690, 860, 1040, 1230].map((y, i) => ring(375, y, 330 + i * 34, '#CFF3E6', 1.6, 0.1)).join('');

/** Where the stages lie on a chapter's map. */
const stops = [
  [120, 760],
  [330, 640],
  [210, 500],
  [420, 360],
  [300, 200],
].map(([x, y]) => [x! + 65, y! + 70] as const);

/** A lake from above: stepping stones lead from mirror to mirror. */
const mirrorLake: Painter = (w) => {
  const seed = new Seed('mirrorLake', 3);
  // Dropping the first stop makes i point at the stop before the current one, so five stops give
  // four paths.
  const stones = stops.slice(1).flatMap(([x, y], i) => {
    const [fromX, fromY] = stops[i]!;
    // Shares begin at 0.3 and end at 0.78, which keeps the stones clear of the mirrors' middles.
    return [0.3, 0.42, 0.54, 0.66, 0.78].map((share, n) => {
      // Stones step 7 to the left and right in turn. From 185, 830 to 395, 710 the first lies at
      // 241, 794 and the second at about 280, 780.
      const cx = fromX + (x - fromX) * share + (n % 2 ? 7 : -7);
      const cy = fromY + (y - fromY) * share;
      // The dark oval, 4 lower, has to come first to be a shadow.
      return oval(cx, cy + 4, 15, 8, '#0B2F38', 0.5) + oval(cx, cy, 15, 8, w.down('#F4F0DC', '#A9BFB4'));
    });
  });
  const leaves = Array.from({ length: 22 }, (_, i) => {
    // Leaves keep to the two sides, so the path between the mirrors stays open.
    const x = i % 2 ? seed.between(570, 690) : seed.between(-20, 90);
    const y = seed.between(90, 1100);
    const size = seed.between(18, 40);
    const leaf = at`M${x} ${y}L${x + size} ${y - size * 0.3}A${size} ${size} 0 1 1 ${x + size * 0.7} ${y - size * 0.7}Z`;
    return fill(leaf, i % 3 ? '#2F8A70' : '#56AE86') + (i % 4 ? '' : dot(x, y, 9, '#F7D0D8') + dot(x, y, 4, '#FFE9A8'));
  });
  return (
    fill('M0 0H678V1206H0Z', w.down('#17324E', '#1F5A66', '#1D5560', '#123A48')) +
    stops.map(([x, y]) => ring(x, y, 92, '#CFF3E6', 2, 0.22) + ring(x, y, 120, '#CFF3E6', 1.4, 0.14)).join('') +
    stones.join('') +
    leaves.join('')
  );
};

/** A round mirror on its stand, 130 across. */
const mirrorStage: Painter = (w) =>
  oval(65, 116, 52, 12, '#0B2430', 0.5) +
  fill('M44 96H86L94 116H36Z', w.down(oldGold, '#6E4A16')) +
  dot(65, 58, 54, w.slant('#FFF0B8', oldGold, '#8A5A1C')) +
  dot(65, 58, 44, '#123A44') +
  dot(65, 58, 41, w.down('#EFFFF8', '#8FD8CC', '#3F8F96')) +
  fill('M34 44C46 24 66 20 84 26C64 30 48 42 42 62Z', '#FFFFFF', 0.6);

/**
 * Shares its 78 x 78 canvas and its inset of 2 with the ice, so the ice fits over it.
 */
const cell: Painter = (w) =>
  fill('M2 8Q2 2 8 2H70Q76 2 76 8V70Q76 76 70 76H8Q2 76 2 70Z', w.down('#0F2C3C', '#17424E'), 0.86) +
  line('M2 8Q2 2 8 2H70Q76 2 76 8V70Q76 76 70 76H8Q2 76 2 70Z', '#7FC8BE', 1.2, 0.35);

/** Ice over a tile, in one or two layers. */
const ice =
  (layers: number): Painter =>
  (w) =>
    fill('M2 6L8 2H70L76 8V70L70 76H8L2 70Z', w.slant('#FFFFFF', '#BDEBFF', '#7FC4EA'), layers > 1 ? 0.62 : 0.4) +
    line('M2 6L8 2H70L76 8V70L70 76H8L2 70Z', '#FFFFFF', 3, 0.9) +
    line('M8 26L24 14L30 4M76 50L60 58L54 76M10 66L22 58', '#FFFFFF', 2, 0.85) +
    (layers > 1 ? line('M30 76L38 52L22 38M76 24L56 30L46 14M38 52L56 46L60 58', '#FFFFFF', 2.6, 0.95) : '');

/** A lacquered token, 100 x 100 with room around it. */
const token =
  (outline: string, colour: string, sign: string, light = cream): Painter =>
  (w) =>
    place('translate(0 4)', fill(outline, '#0B1E2A', 0.45)) +
    fill(outline, darker(colour, 0.45)) +
    place(
      'translate(50 50) scale(.92) translate(-50 -50)',
      fill(outline, w.down(lighter(colour, 0.4), colour, darker(colour, 0.18))),
    ) +
    place('translate(50 50) scale(.76) translate(-50 -50)', line(outline, lighter(colour, 0.65), 2, 0.65)) +
    place('translate(50 51) scale(.78) translate(-32 -32)', fill(sign, light)) +
    fill('M30 32C36 22 50 18 62 22C50 24 38 30 34 40Z', '#FFFFFF', 0.5);

/**
 * Ends at 49.9 and not at 50: an SVG arc whose two ends are the same point draws nothing.
 */
const round = 'M50 15A35 35 0 1 1 49.9 15Z';
const drop = 'M50 10C62 26 82 40 82 58A32 28 0 0 1 18 58C18 40 38 26 50 10Z';
/**
 * The constant of the same name inside mirrorLake hides this one there.
 */
const leaf = 'M50 13L82 32Q86 50 82 68L50 87L18 68Q14 50 18 32Z';
const slab = 'M26 17H74Q83 17 83 26V74Q83 83 74 83H26Q17 83 17 74V26Q17 17 26 17Z';

// The signs of the camps.
const flame =
  'M32 8c7 8 4 13 1 17 8-1 10-7 10-11 8 9 8 22 0 29-4 4-8 5-11 5s-8-1-12-5c-7-7-6-17 1-24 0 4 1 6 4 8 0-8 1-13 7-19z';
/**
 * Signs are drawn round 32, 32, the point that token moves to 50, 51. This tip at 32, 8 lands at
 * about 50, 32.
 */
const sword = 'M32 8l5 8v20h8l-3 6h-7v12h-6v-12h-7l-3-6h8v-20z';
const fox = 'M12 10c7 2 12 6 15 11h10c3-5 8-9 15-11 2 12 1 20-4 27-4 8-10 13-16 17-6-4-12-9-16-17-5-7-6-15-4-27z';
const bolt = 'M36 6L15 36h13l-5 21 25-32H34z';

/**
 * Five wedges of 72 degrees fill the circle. The end point 75.7, 41.7 is 72 degrees round from the
 * top at radius 27, so another number of colours needs new turns and a new end point.
 */
const magic: Painter = (w) =>
  dot(50, 50, 46, w.glow('#FFF0B8', 0.9)) +
  dot(50, 50, 36, w.slant('#FFF3C4', gold, oldGold)) +
  dot(50, 50, 29, deepJade) +
  [
    ['#FF8A72', 0],
    ['#FFD16D', 72],
    ['#6FE0A0', 144],
    ['#6FC8FF', 216],
    ['#D69BFF', 288],
  ]
    .map(([colour, turn]) =>
      place(`rotate(${turn} 50 50)`, fill('M50 50L50 23A27 27 0 0 1 75.7 41.7Z', String(colour))),
    )
    .join('') +
  dot(50, 50, 11, w.round('#FFFFFF', cream)) +
  fill('M32 34C40 24 54 22 64 28C52 28 40 36 36 46Z', '#FFFFFF', 0.65);

const small = [100, 100] as const;

/**
 * The number given to ice is its count of layers: 2 makes it denser and adds a second set of
 * cracks.
 */
export const mirrorPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  mirrorHall: [[750, 1334], mirrorHall],
  mirrorLake: [[678, 1206], mirrorLake],
  mirrorStage: [[130, 130], mirrorStage],
  mirrorCell: [[78, 78], cell],
  mirrorIce1: [[78, 78], ice(1)],
  mirrorIce2: [[78, 78], ice(2)],
  img_job0_xiaoxiaole: [small, token(round, '#E8503F', flame)],
  img_job1_xiaoxiaole: [small, token(drop, '#2F8FE0', sword)],
  img_job2_xiaoxiaole: [small, token(leaf, '#2FA868', fox)],
  img_job3_xiaoxiaole: [small, token(slab, '#E9A92E', bolt, '#FFFDEB')],
  img_job5_xiaoxiaole: [small, magic],
};
