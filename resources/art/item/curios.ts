/*
 * Draws twelve old objects as strings of SVG markup and hands them out by name through `curio`.
 * Each painter works in a box of its own size, asks the washes it is given for shaded fills and
 * joins its shapes into one string. SVG paints in document order, so the order of the joined parts
 * decides what covers what. The table pairs each painter with the size of its box, and `curio`
 * uses that size to shrink the drawing into a square of 100. The signs on the bell, the ink stick
 * and the bone stone come from fixed seeds, not from a caller.
 */
import { cinnabar, cream, gold, ink, jade, mist, oldGold } from '../palette';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import { edged, glyph } from './draft';

/**
 * A painter neither learns nor checks the size of its box. Whoever moves shapes past the edge must
 * also change the size beside it in the table, or `curio` will scale and centre by the wrong
 * numbers.
 */
type Painter = (washes: Washes) => string;

/**
 * Centres of the flowers in the vase's own box of 100 x 200, set by hand to go with the twigs. The
 * place in the list also decides the colour, so a new entry in the middle recolours those after
 * it.
 */
const blossoms = [
  [34, 16],
  [20, 44],
  [44, 44],
  [76, 28],
  [80, 52],
  [62, 68],
  [36, 60],
  [56, 88],
  [70, 44],
  [28, 30],
] as const;

/** A vase with a long neck, and plum twigs in it. */
const vase: Painter = (w) =>
  line(
    'M50 108C48 84 58 70 44 50C38 38 40 26 34 14M50 84C62 72 66 60 78 52M46 58C34 54 26 54 18 46M66 64C72 50 70 40 74 28',
    '#5A342A',
    5,
  ) +
  blossoms
    .map(([x, y], i) => {
      // The petal is centred 5.4 above the origin and is 5.4 high to each side, so its lower end
      // touches (0, 0) and it can be turned about that point. Indexes 0, 3, 6 and 9 leave no
      // remainder and get the pale colour, the other six the pink one.
      const petal = oval(0, -5.4, 4.4, 5.4, i % 3 ? '#F6A6AE' : '#FFE3DF');
      // Five turns, 72 degrees apart, close the circle: 5 x 72 = 360. One petal string serves for
      // all of them.
      const petals = [0, 72, 144, 216, 288].map((turn) => place(`rotate(${turn})`, petal));
      // The flower is built about (0, 0) and only then moved to its place on the twig. The gold
      // dot comes last because it has to cover the point where the petals meet.
      return place(at`translate(${x} ${y})`, ...petals, dot(0, 0, 2.6, gold));
    })
    .join('') +
  edged(
    fill(
      'M36 104H64L60 120C84 130 86 156 74 176L66 192H34L26 176C14 156 16 130 40 120Z',
      w.slant('#FFFFFF', '#BFE3E4', '#5E9EB0'),
    ),
    fill('M32 100H68V108H32Z', mist),
  ) +
  line(
    'M26 142C36 134 44 150 54 142C64 134 70 144 78 140M26 158C38 152 50 168 62 158C70 152 74 158 77 156',
    mist,
    2.8,
  ) +
  line('M34 130C28 142 28 156 34 170', '#FFFFFF', 3.4, 0.9);

/** A bronze crane that carries a lamp in its beak. */
const lamp: Painter = (w) =>
  dot(62, 34, 34, w.glow('#FFE28A', 0.9)) +
  edged(
    fill('M22 180H80V192H22Z', w.down(gold, oldGold)),
    fill('M44 130L40 182H46L50 132ZM56 130L60 182H66L60 130Z', oldGold),
    fill(
      'M20 96C30 78 52 82 66 92C82 104 84 124 64 134C46 142 26 136 16 118L2 120L14 106Z',
      w.slant('#D8B070', '#9A6A3A', '#5A3A28'),
    ),
    fill(
      'M58 96C74 78 74 60 56 52C42 46 40 30 52 24C58 20 66 24 68 30L60 32C54 32 52 40 62 46C84 56 86 82 70 104Z',
      w.down('#E8C98A', '#A0744A'),
    ),
    fill('M66 26L84 34L66 33Z', cinnabar),
    fill('M74 36H96L92 50H78Z', w.down(gold, oldGold)),
  ) +
  fill('M85 34C78 28 82 18 86 10C90 18 94 28 85 34Z', '#FFF5C2') +
  line('M24 106C38 100 54 106 62 118M28 116C40 112 50 118 56 126', cream, 2.4, 0.7) +
  dot(60, 27, 2, ink);

/** An inkstone in the shape of a lying ox. */
const inkstone: Painter = (w) =>
  edged(
    fill('M8 84H192V94H8Z', w.down('#7A4B36', '#4A2C26')),
    fill(
      'M18 82C14 58 32 40 64 38C98 34 128 40 146 46C150 34 162 28 176 32C190 36 194 50 186 60C182 70 172 74 164 74C162 80 158 84 150 84H24Z',
      w.down('#6E8296', '#3A4C66', '#222E48'),
    ),
    fill('M154 36C148 26 152 16 162 14C158 22 160 28 166 32ZM182 34C190 28 190 18 184 12C184 20 180 26 174 30Z', cream),
    oval(84, 58, 44, 13, w.down('#141C34', '#2A3C60')),
  ) +
  oval(92, 58, 22, 6, '#5E86B0', 0.5) +
  line('M24 74C20 84 10 80 8 70M30 50C24 56 22 64 24 72', '#9FB8CC', 2.6, 0.7) +
  dot(176, 48, 2.6, gold) +
  line('M182 58C178 62 172 62 168 60', cream, 2);

/** A zither whose string has broken. */
const zither: Painter = (w) =>
  edged(
    fill(
      'M10 40C14 28 40 30 60 30C90 30 100 36 130 32C156 28 182 26 190 38C196 50 194 66 186 72C160 82 130 70 100 74C70 78 30 80 16 72C6 64 6 50 10 40Z',
      w.down('#9A5A3E', '#5C2E2A', '#3A1E24'),
    ),
    fill('M28 32H38V78H28ZM164 28H172V76H164Z', w.down(gold, oldGold)),
  ) +
  line('M38 42H164M38 48H164M38 60H164M38 66H164M38 54H92C104 54 104 42 116 44C126 46 124 58 114 60', cream, 1.3, 0.9) +
  [56, 76, 96, 116, 136, 152].map((x) => dot(x, 37, 2, gold)).join('') +
  line('M14 66C10 78 18 86 14 96M186 68C192 80 184 86 188 96', cinnabar, 4);

/** A lacquered board with a game that nobody ended. */
const board: Painter = (w) => {
  // Each step gives one upright and one level line. For i = 1 that is `M60 40V160M40 60H160`; the
  // seven steps run from 40 to 160, which makes a square grid with gaps of 20.
  const lines = [0, 1, 2, 3, 4, 5, 6].map((i) => `M${40 + i * 20} 40V160M40 ${40 + i * 20}H160`);
  // Each entry holds x, y and 1 for a dark stone or 0 for a light one. The places must be
  // multiples of 20 between 40 and 160 to sit on crossings of the grid. Nothing checks this, so a
  // change to the grid has to be repeated here.
  const stones = [
    [60, 60, 1],
    [80, 60, 0],
    [80, 80, 1],
    [100, 80, 0],
    [100, 100, 1],
    [120, 100, 0],
    [120, 80, 1],
    [60, 120, 0],
    [80, 140, 1],
    [140, 120, 0],
    [140, 60, 1],
  ] as const;
  // Feet, frame, playing face, gold border, grid and stones are laid on in that order, each over
  // the one before. With a radius of 9 on a grid of 20, neighbouring stones keep a gap of 2.
  return (
    edged(
      fill('M18 178H52L46 196H24ZM148 178H182L176 196H154Z', w.down('#7A2F34', '#4A1E28')),
      fill('M10 12H190V182H10Z', w.down('#8E3A3A', '#4E2028')),
      fill('M24 26H176V170H24Z', w.down('#E9C98E', '#C08E52')),
    ) +
    line('M16 18H184V176H16Z', gold, 2) +
    line(lines.join(''), '#6B4136', 2) +
    stones
      .map(([x, y, isDark]) => dot(x, y, 9, w.slant(...(isDark ? ['#5A6480', '#141C34'] : ['#FFFFFF', '#D8D2C0']))))
      .join('')
  );
};

/** A bell in its frame, without the hammer that rang it. */
const chime: Painter = (w) =>
  edged(
    fill('M20 34H34V186H20ZM166 34H180V186H166Z', w.across('#8E2F3C', '#C9574C', '#6A2430')),
    fill('M8 180H46V192H8ZM154 180H192V192H154Z', w.down(gold, oldGold)),
    fill('M4 26C40 12 160 12 196 26L190 42H10Z', w.down('#C9574C', '#7A2A34')),
  ) +
  line('M6 27C40 14 160 14 194 27', gold, 3) +
  edged(
    dot(100, 50, 8, gold),
    fill(
      'M100 56C136 56 140 84 142 112C144 136 154 146 158 160H42C46 146 56 136 58 112C60 84 64 56 100 56Z',
      w.across('#E9C877', '#C09223', '#7A5A1E'),
    ),
    fill('M38 158H162V170H38Z', w.down(gold, oldGold)),
  ) +
  line('M60 104H140M56 128H144', cream, 2.4, 0.8) +
  glyph(new Seed('chime', 1), 100, 84, 26, jade, 3) +
  [76, 92, 108, 124].map((x) => dot(x, 116, 4, cream)).join('') +
  line('M76 74C70 88 70 100 68 120', '#FFFFFF', 4, 0.6);

/** A sherd of a bowl, painted blue. */
const shard: Painter = (w) =>
  edged(
    fill('M14 62L24 28L46 36L60 16L88 34L78 58L86 74L54 88L40 72Z', w.slant('#FFFFFF', '#DCEBEE', '#9FC0CC')),
    fill('M14 62L40 72L54 88L86 74L88 80L54 96L36 78L12 68Z', '#8FA9B4'),
  ) + line('M28 52C40 40 50 56 62 44C70 36 78 42 80 46M38 62C48 56 58 70 70 62', mist, 4, 0.9);

/** A buckle in the shape of a fish. */
const buckle: Painter = (w) =>
  edged(
    fill(
      'M8 50C20 22 56 20 72 44L92 28C88 44 88 56 92 72L72 56C56 80 20 78 8 50Z',
      w.slant('#BFE9D6', jade, '#1D6A5A'),
    ),
    fill('M40 26C50 12 62 16 64 34Z', '#2F8A74'),
  ) +
  line('M36 34C44 44 44 56 36 66M50 32C58 44 58 56 50 68', cream, 2.4, 0.8) +
  dot(24, 46, 5, cream) +
  dot(24, 46, 2.4, ink);

/** What is left of an ink stick. */
const inkStick: Painter = (w) =>
  place(
    'rotate(-24 50 50)',
    edged(
      fill('M30 10H70V74L62 84L52 76L42 88L30 80Z', w.across('#3A4258', '#1A2034', '#10131F')),
      fill('M30 10H70V20H30Z', w.down(gold, oldGold)),
    ),
    glyph(new Seed('ink', 2), 50, 44, 32, gold, 3.4),
  );

/** A toad on three legs, which likes tea. */
const toad: Painter = (w) =>
  edged(
    fill('M20 70L10 92H30L36 76ZM80 70L90 92H70L64 76ZM44 78L42 94H58L56 78Z', '#7A4B36'),
    fill(
      'M14 62C14 36 32 24 50 24C68 24 86 36 86 62C86 80 68 86 50 86C32 86 14 80 14 62Z',
      w.slant('#C98A5E', '#8E5236', '#54302A'),
    ),
    dot(32, 28, 10, '#A8683F'),
    dot(68, 28, 10, '#A8683F'),
  ) +
  dot(32, 27, 4.5, gold) +
  dot(68, 27, 4.5, gold) +
  line('M28 50C38 60 62 60 72 50', ink, 3) +
  line('M34 70H38M50 74H54M64 68H68', cream, 3, 0.6) +
  dot(50, 64, 6, gold);

/** Stones of a game, cut from bone. */
const stones: Painter = (w) =>
  edged(
    oval(34, 66, 24, 14, w.down('#FFFFFF', '#D8CDB0')),
    oval(66, 70, 24, 14, w.down('#5A6480', '#141C34')),
    oval(52, 44, 24, 14, w.down('#FFF9E3', '#CDBE98')),
  ) +
  glyph(new Seed('bone', 5), 52, 43, 14, cinnabar, 2.4) +
  line('M18 64C22 58 30 56 38 56M50 66C56 60 64 60 72 62', '#FFFFFF', 2.4, 0.7);

/** The tongue of a bell. */
const clapper: Painter = (w) =>
  line('M50 4V40', oldGold, 5) +
  edged(
    fill('M44 32H56L60 66H40Z', w.across('#8FB8A0', '#4F7F6E', '#2A4A48')),
    dot(50, 76, 19, w.slant('#B9D8C0', '#5E8E7A', '#2A4A48')),
  ) +
  line('M37 70C42 62 52 60 60 64', cream, 3, 0.7) +
  line('M50 4C42 10 42 16 50 18C58 16 58 10 50 4', cinnabar, 4);

/** Old things as they stand on a shelf, with their size. */
export const curios = {
  shard: [[100, 100], shard],
  buckle: [[100, 100], buckle],
  ink: [[100, 100], inkStick],
  toad: [[100, 100], toad],
  stones: [[100, 100], stones],
  clapper: [[100, 100], clapper],
  vase: [[100, 200], vase],
  lamp: [[100, 200], lamp],
  inkstone: [[200, 100], inkstone],
  zither: [[200, 100], zither],
  board: [[200, 200], board],
  chime: [[200, 200], chime],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;

/** The same within 100 x 100. */
export function curio(name: keyof typeof curios, washes: Washes): string {
  // The type admits only keys of the table, and there is no fallback: an unknown name that slips
  // past the compiler fails here, as undefined can't be taken apart.
  const [[wide, high], paint] = curios[name];
  // The longer side decides, so the proportions stay and nothing exceeds 96, which leaves a margin
  // of 2 at either end. A side of 100 gives 0.96, one of 200 gives 0.48.
  const size = 96 / Math.max(wide, high);
  // The shift centres the scaled box on (50, 50). The vase, 100 x 200 at 0.48, becomes 48 x 96 and
  // moves by 26 and 2. The shift stands before the scale, so it counts in units of the target
  // square and is not shrunk itself.
  return place(at`translate(${50 - (wide * size) / 2} ${50 - (high * size) / 2}) scale(${size})`, paint(washes));
}
