/*
 * Paints a marsh with a rounded way around its water, and reckons where the stones on that way
 * lie. The drawn way and the places of the stones come from the same middle, half sides and corner
 * radius, so both move together when one of these changes. The places are worked out once, when
 * the module loads, and exported apart from the pictures. Plants, island and house have fixed
 * positions and do not follow.
 */
import { cloudBank, cloudLine } from '../cloud';
import { cream, darker, gold, jade, oldGold, paleGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { blossomTree, pine, rock } from '../scene/plants';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

const WIDE = 678;
const HIGH = 1206;
/**
 * The other lists of 26 in this module, ripples and sprinkles, are not tied to this number.
 */
const CELLS = 26;
/** The middle of the way around the water. */
const MIDDLE_X = 339;
const MIDDLE_Y = 454;
/** Half its sides. */
const HALF_X = 286;
const HALF_Y = 334;
/** How round its corners are. */
const CORNER = 140;

/** Corners in the order of the way, each by its side of the middle. */
const corners = [
  [-1, 1],
  [-1, -1],
  [1, -1],
  [1, 1],
] as const;
/**
 * Length of a quarter circle, about 219.9. With the sides of 388 and 292 the way is about 2239.6
 * long, so 26 stones lie about 86 apart along it. The corner radius must not exceed either half
 * side, or a side would become negative.
 */
const BEND = (Math.PI / 2) * CORNER;
const sides = [2 * (HALF_Y - CORNER), 2 * (HALF_X - CORNER)] as const;

/** A point of the way, so far from its beginning below the lower left corner. */
function pointAt(far: number): readonly [x: number, y: number] {
  let rest = far;
  // Each round covers one bend and the straight side after it. Sides after even corners are
  // upright, after odd ones level, hence `i % 2`.
  for (const [i, [x, y]] of corners.entries()) {
    const side = sides[i % 2]!;
    // The angle stops growing at the end of the bend; what is left of the distance then goes along
    // the tangent. The first stone, 43.07 along, is turned about 0.31 past a quarter circle and
    // lands on 151, 781.
    const turn = (Math.PI / 2) * (i + 1) + Math.min(rest, BEND) / CORNER;
    const straight = Math.max(0, rest - BEND);
    // Must come after the two lines above, which need the distance still counted from the start of
    // this corner.
    rest -= BEND + side;
    if (rest > 0) continue;
    return [
      Math.round(MIDDLE_X + x * (HALF_X - CORNER) + Math.cos(turn) * CORNER - Math.sin(turn) * straight),
      Math.round(MIDDLE_Y + y * (HALF_Y - CORNER) + Math.sin(turn) * CORNER + Math.cos(turn) * straight),
    ];
  }
  // Reached when the distance is longer than the whole way, and gives the beginning. The stones
  // stop at 25.5 of 26 parts and do not come here.
  return pointAt(0);
}

/** Where the stones lie, by their middles: from the jetty below clockwise around the water. */
export const marshCells = Array.from({ length: CELLS }, (_, i) =>
  pointAt(((i + 0.5) / CELLS) * (4 * BEND + 2 * sides[0] + 2 * sides[1])),
);

const lily = (x: number, y: number, size: number): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    oval(0, 0, 30, 13, '#4FA583'),
    fill('M0 0L30 -9V4Z', '#1D6E73'),
    oval(-4, -2, 18, 6, '#7CC79E', 0.6),
  );

const reeds = (x: number, y: number, size: number): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    line(
      'M-14 0C-14 -30 -20 -50 -26 -62M-4 0C-4 -40 -6 -62 -4 -84M6 0C8 -30 14 -54 22 -70M14 0C18 -20 26 -34 34 -42',
      '#3F8F66',
      4,
    ),
    line('M-26 -62L-24 -46M-4 -84V-64M22 -70L18 -54', '#8A5A3E', 8),
  );

/** A tea house on the island in the middle. */
const house = (w: Washes, x: number, y: number): string =>
  place(
    at`translate(${x} ${y})`,
    fill('M-46 0V-48H46V0Z', w.down('#D9C3A0', '#F7E9C8')),
    fill('M-12 0V-34H12V0ZM-38 -14V-36H-20V-14ZM20 -14V-36H38V-14Z', '#5A3A34'),
    roof(w, 0, -46, 62, 34, '#2F6F63'),
    lantern(w, -52, -30, 0.7),
    lantern(w, 52, -30, 0.7),
  );

/** The marsh at dusk, and the way around it. */
const marsh: Painter = (w) => {
  const left = MIDDLE_X - HALF_X;
  const right = MIDDLE_X + HALF_X;
  const top = MIDDLE_Y - HALF_Y;
  const foot = MIDDLE_Y + HALF_Y;
  const r = CORNER;
  // Runs clockwise from the upper left, along the line on which the stones have their middles. It
  // is stroked three times for the bank and then filled with water, which covers the inner half of
  // the strokes: of the strip 60 wide, 30 show outside the line.
  const way = at`M${left + r} ${top}H${right - r}A${r} ${r} 0 0 1 ${right} ${top + r}V${foot - r}A${r} ${r} 0 0 1 ${right - r} ${foot}H${left + r}A${r} ${r} 0 0 1 ${left} ${foot - r}V${top + r}A${r} ${r} 0 0 1 ${left + r} ${top}Z`;
  // The ripples need no seed: 197 and 380 share no divisor, so the 26 remainders all differ and
  // spread the starts between x 130 and 509.
  return (
    fill(`M0 0H${WIDE}V${HIGH}H0Z`, w.down('#2A6F73', '#2F8C83', '#1C5F68', '#0D3442')) +
    line(way, '#0D3442', 92, 0.35) +
    line(way, '#7FB98A', 78, 0.55) +
    line(way, '#D9CFA0', 60, 0.5) +
    fill(way, w.down('#1F7F86', '#2FA093', '#1B6D78')) +
    line(
      Array.from(
        { length: 26 },
        (_, i) => `M${130 + ((i * 197) % 380)} ${200 + i * 21}q18 -6 36 0t${24 + (i % 4) * 10} 0`,
      ).join(''),
      '#CFF6EA',
      2,
      0.3,
    ) +
    oval(339, 292, 150, 42, '#0F4A55', 0.5) +
    oval(339, 284, 146, 40, w.down('#8CCB93', '#4C9A70')) +
    pine(w, 226, 288, 0.52) +
    blossomTree(w, 446, 290, 0.6) +
    house(w, 338, 284) +
    rock(w, 214, 314, 0.8) +
    [lily(176, 420, 1), lily(214, 440, 0.7), lily(498, 402, 0.9), lily(190, 640, 0.8), lily(486, 668, 1)].join('') +
    [reeds(160, 560, 0.7), reeds(516, 568, 0.7), reeds(650, 60, 0.8), reeds(650, 1010, 1), reeds(34, 1000, 1)].join(
      '',
    ) +
    sprinkle('marsh', 26, 160, 780, 3, '#FFF1BF') +
    fill(cloudBank(-60, 900, 380, 60, 5), '#E6FFF4', 0.16) +
    fill(cloudBank(380, 910, 400, 64, 5), '#E6FFF4', 0.16) +
    cloudLine(70, 884, 34, gold, 2, 0.4) +
    fill(`M0 860H${WIDE}V${HIGH}H0Z`, w.fadeDown('#0A2430', 0, 0.9))
  );
};

/** A stone of the way, seen a little from above; `lit` while somebody stands on it. */
const stone =
  (lit: boolean): Painter =>
  (w) =>
    oval(42, 46, 40, 26, darker('#2E4F52', 0.2)) +
    fill('M2 34H82V42H2Z', darker('#2E4F52', 0.2)) +
    oval(42, 34, 40, 26, lit ? w.round('#FFFFFF', cream, gold) : w.down('#FBF3D8', '#D9CBA4')) +
    place('translate(42 34) scale(1 .65)', ring(0, 0, 33, lit ? jade : oldGold, 2.5, 0.7)) +
    (lit ? dot(42, 34, 3, paleGold) : '');

/**
 * Both stones have the same size and the same top face around 42, 34, so one can replace the other
 * without a jump.
 */
export const marshPictures = {
  diceMarsh: [[WIDE, HIGH], marsh],
  marshStone: [[84, 74], stone(false)],
  marshStoneLit: [[84, 74], stone(true)],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
