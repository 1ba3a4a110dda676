/*
 * Draws a forge on a jetty at sunset, and two shelves that share one outline in different colours.
 * Small helpers return markup for reeds, boats, hanging goods, the hearth and the figure beside
 * it, and `artifactShed` lists them from the farthest to the nearest. That order also hides joins:
 * the deck covers the feet of the reeds, and the beam covers the tops of the posts. The shelves
 * come from a function that takes the colours first and gives back a painter.
 */
import { edged } from '../item/draft';
import { ridge } from '../mountain';
import { cream, darker, gold } from '../palette';
import { lantern } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/**
 * Sets stalks 11 apart from `from` onwards and rounds their number: -6 to 130 gives 12 stalks, the
 * last at 115, and 640 to 756 gives 11, the last at 750. `kind` goes into the seed, so each bank
 * has a sequence of its own.
 */
const reeds = (kind: string, from: number, to: number, high: number): string => {
  const seed = new Seed('shed', kind);
  const tint = '#2A3A62';
  return Array.from({ length: Math.round((to - from) / 11) }, (_, i) => {
    const x = from + i * 11;
    // A stalk has at least 0.55 of the full height; with `high` at 150 that is 82.5 to 150.
    const up = high * seed.between(0.55, 1);
    // The range is lopsided, so the clump as a whole bends to the right.
    const lean = seed.between(-8, 16);
    // The foot stands at 480, ten below the edge of the deck, which is painted later and covers
    // it.
    const stalk = at`M${x} 480C${x} ${480 - up * 0.5} ${x + lean * 0.4} ${480 - up * 0.8} ${x + lean} ${480 - up}`;
    // Every third stalk, beginning with the first, carries a head. Its centre is 8 above the tip
    // and it is 13 high each way, so it overlaps the stalk by 5 and no gap shows.
    return line(stalk, tint, 2.6) + (i % 3 ? '' : oval(x + lean, 472 - up, 4, 13, darker(tint, 0.3)));
  }).join('');
};

/** A fishing boat far out, with its light. */
const boat = (w: Washes, x: number, y: number, size: number): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    dot(0, -14, 30, w.glow('#FFD26A', 0.9)),
    fill('M-34 0C-20 8 20 8 34 0C28 14 -28 14 -34 0Z', '#1E2244'),
    line('M14 2V-24', '#1E2244', 3),
    dot(14, -18, 5, '#FFE9A8'),
    fill('M-20 0L-14 -16H-6L-2 0Z', '#1E2244'),
  );

/**
 * It starts at y 100, behind the beam that fills 96 to 124, so the beam has to be painted after
 * it. The three cords stick out 2 on either side.
 */
const post = (w: Washes, x: number): string =>
  fill(`M${x} 100H${x + 32}V500H${x}Z`, w.across('#8A5240', '#5A3028', '#33191C')) +
  line(`M${x - 2} 420H${x + 34}M${x - 2} 428H${x + 34}M${x - 2} 436H${x + 34}`, '#D9B078', 3);

/**
 * `drop` lengthens the string and lowers the fish by the same amount. The quarter turn sends the
 * fish's own x axis downwards, so the head is on top: its end at -24, scaled by 0.8, comes to
 * 134.8 + drop, right where the string stops.
 */
const fish = (w: Washes, x: number, drop: number): string =>
  line(`M${x} 124V${134 + drop}`, '#D9B078', 2) +
  place(
    at`translate(${x} ${154 + drop}) rotate(90) scale(.8)`,
    fill('M-24 0C-12 -11 10 -10 22 0C10 10 -12 11 -24 0ZM18 0L34 -9V9Z', w.down('#B9D0DC', '#5E7E96')),
    dot(-15, -2, 1.8, '#1E2244'),
  );
/**
 * Here `y` is the absolute end of the string, unlike the `drop` of a fish. The two balls overlap
 * by 4 to read as one body: for y 152 they fill 151 to 167 and 163 to 187.
 */
const gourd = (w: Washes, x: number, y: number): string =>
  line(`M${x} 124V${y}`, '#D9B078', 2) +
  dot(x, y + 7, 8, w.round('#FFE9A8', '#C9853A')) +
  dot(x, y + 23, 12, w.round('#FFE9A8', '#C9853A'));

/**
 * The foot lies at the origin and the tip at -74, so scaling makes a flame grow upwards and leaves
 * its foot in place.
 */
const FLAME =
  'M0 0C-26 0 -30 -24 -16 -40C-14 -30 -8 -30 -8 -34C-10 -52 0 -62 6 -74C8 -58 24 -46 24 -24C24 -8 16 0 0 0Z';
/**
 * Shares the foot of the outer flame and is only 42 high, which leaves a coloured border all round
 * the tip.
 */
const HEART = 'M2 0C-12 0 -14 -14 -6 -22C-4 -30 2 -36 4 -42C8 -32 14 -24 13 -14C12 -4 8 0 2 0Z';
/**
 * Every flame stands on y 502, within the bed of coals around 496. At size 1.3 the tip reaches
 * about 406.
 */
const flame = (w: Washes, x: number, size: number): string =>
  place(
    at`translate(${x} 502) scale(${size})`,
    fill(FLAME, w.down('#FF8A3C', '#FFB04A', '#FFE27A')),
    fill(HEART, '#FFFBE0'),
  );

/** A ring of fen stones with fire in it. */
const hearth = (w: Washes): string =>
  [
    oval(375, 546, 190, 26, '#1A0E1A', 0.45),
    fill('M206 494C216 552 534 552 544 494Z', w.across('#6E7A90', '#A9A6B0', '#5A5A74', '#2E3450')),
    line(
      'M258 520H492M262 508V519M318 514V519M374 516V519M432 514V519M488 508V519M290 520V527M346 520V534M404 520V534M460 520V527',
      '#2A2A42',
      2.4,
      0.6,
    ),
    oval(375, 494, 170, 26, w.across('#8A90A4', '#D9CFC8', '#8A90A4')),
    oval(375, 494, 146, 19, '#4A1E22'),
    oval(375, 496, 136, 15, w.round('#FFFBE0', '#FFC24A', '#E0562E')),
    flame(w, 286, 0.7),
    flame(w, 328, 1.05),
    flame(w, 375, 1.3),
    flame(w, 424, 1),
    flame(w, 464, 0.68),
  ].join('');

/** The seed of the fire sleeps in the bellows: thirty pulls wake it, not one fewer. */
const ember = (w: Washes): string => {
  const wood = w.across('#C08A5A', '#8E5A3A', '#5A342A');
  const bronze = w.slant('#FFE9A8', '#D9A23E', '#8A5A1E');
  // The lower edge of the cap and the top of the body do not follow one another; the pale band
  // painted over both hides the join.
  const cap =
    'M84 84C92 50 120 34 148 40C176 44 194 66 198 92C186 80 172 74 158 78C154 84 152 88 152 92C130 82 106 82 84 92Z';
  const body =
    'M120 164C74 164 58 130 72 98C78 106 84 106 86 100C82 70 104 58 112 26C124 50 150 58 156 88C160 92 166 90 168 82C188 118 172 164 120 164Z';
  // The glow is painted before the body, so it shines from behind it. The bright belly goes over
  // the body but under the cap, and the face comes last. One eye is a mere curve, which reads as
  // shut, while the other is a dark oval with a glint.
  return [
    oval(120, 226, 108, 10, '#1A0E1A', 0.4),
    edged(fill('M30 168H210V224H30Z', wood), fill('M22 158H218V172H22Z', w.down('#D9A066', '#7A4636'))),
    line('M30 190H210M30 206H210', '#4A2A22', 2, 0.7),
    edged(fill('M0 186H30V196H0ZM-2 174H8V208H-2Z', bronze)),
    dot(120, 104, 100, w.glow('#FFB85A', 0.85)),
    edged(fill(body, w.down('#FF7A3A', '#FFA53E', '#FFD35E'))),
    fill('M120 160C88 160 80 136 92 116C104 98 134 96 148 114C162 136 152 160 120 160Z', '#FFF1B0'),
    edged(fill(cap, w.slant('#7FA8E0', '#3E62A8', '#243E78')), dot(198, 98, 9, '#FFFBEE')),
    edged(fill('M78 88C100 74 134 74 158 88L156 100C134 88 102 88 80 100Z', '#FFFBEE')),
    line('M96 124C100 130 108 130 112 124', '#5A2418', 4),
    oval(140, 124, 6.4, 7, '#5A2418'),
    dot(142, 121, 2.2, '#FFFFFF'),
    oval(120, 144, 7, 8, '#8E2E22'),
    dot(92, 138, 7, '#FF9A6A', 0.7),
    dot(150, 138, 7, '#FF9A6A', 0.7),
  ].join('');
};

/** A shed on the jetty, where the keeper forges what the fen has left over. */
const artifactShed: Painter = (w) => {
  // Eighteen rays at 20 degrees make a full circle, and the extra 7 keeps them off the upright.
  // Since 18 is even, strong and weak rays alternate all the way round without two alike meeting.
  const ray = (i: number): string =>
    place(
      at`translate(375 300) rotate(${i * 20 + 7})`,
      fill('M0 0L-13 -270H13Z', w.fadeDown('#FFF3C4', 0, i % 2 ? 0.3 : 0.6)),
    );
  // The glow and the rays come after the posts, the beam and the hanging goods, so their light
  // falls over all of these, while hearth and figure stay clear in front. The seams of the deck
  // spread towards the viewer, from 120 to 60 on one side and from 630 to 690 on the other.
  return [
    fill('M0 0H750V640H0Z', w.down('#14224A', '#3A4A86', '#B5708A', '#F5B07A', '#FBD9A0')),
    sprinkle('shed', 60, 60, 250, 2, '#E6EEFF'),
    fill(ridge(-40, 240, 830, 150, 14, 7), w.fadeDown('#5A4A86', 0.85, 0.35)),
    fill('M0 372H750V640H0Z', w.down('#F0A878', '#7A5A8A', '#1C2A50')),
    line('M470 386H660M500 398H630M520 410H610M60 392H190M90 408H160', '#FFE9B0', 3, 0.7),
    boat(w, 118, 384, 1),
    boat(w, 214, 376, 0.6),
    boat(w, 646, 380, 0.8),
    reeds('left', -6, 130, 150),
    reeds('right', 640, 756, 140),
    mistBand(w, 375, 430, 900, 80, '#FBD9C0', 0.45),
    fill('M0 470H750V640H0Z', w.down('#9A6448', '#5A342E')),
    line('M0 470H750', '#FFD9A0', 3),
    line(
      'M0 494H750M0 526H750M0 566H750M120 470L60 640M250 470L222 640M375 470V640M500 470L528 640M630 470L690 640',
      '#3A1E20',
      2.2,
      0.6,
    ),
    post(w, 18),
    post(w, 700),
    fill('M0 96H750V124H0Z', w.down('#7A4636', '#3E2022')),
    line('M0 125H750', '#D9A066', 2.4),
    fish(w, 88, 0),
    fish(w, 112, 6),
    gourd(w, 640, 152),
    gourd(w, 662, 164),
    lantern(w, 160, 150, 2.4),
    lantern(w, 596, 150, 2.4),
    dot(375, 320, 290, w.glow('#FFC86A', 0.9)),
    ...Array.from({ length: 18 }, (_, i) => ray(i)),
    ring(375, 290, 172, gold, 2, 0.75),
    ring(375, 290, 186, cream, 1.2, 0.6),
    hearth(w),
    place('translate(550 314) scale(.75)', ember(w)),
  ].join('');
};

/** A shelf of dark silk, with the board that carries the names. */
const shelf =
  (silk: readonly string[], board: readonly string[], edge: string): Painter =>
  (w) =>
    fill('M20 0H670A14 14 0 0 0 684 14V118H6V14A14 14 0 0 0 20 0Z', w.down(...silk)) +
    fill('M0 116H690V154H0Z', w.down(...board)) +
    line('M0 117H690', edge, 3);

/**
 * Both shelves call `shelf` with the same geometry, so one can take the other's place without
 * anything moving. Silk and board overlap by 2, from 116 to 118, and the edge line runs over that
 * seam.
 */
export const shedPictures = {
  artifactShed: [[750, 640], artifactShed],
  artifactShelf: [[690, 156], shelf(['#0C2A2A', '#1C5248'], ['#A8694A', '#6A3A2E'], '#F0C58A')],
  artifactShelfShut: [[690, 156], shelf(['#8FA6A6', '#C2CEC8'], ['#B9BDB4', '#8F988F'], '#D9DDD2')],
} as const satisfies Record<string, readonly [readonly [number, number], Painter]>;
