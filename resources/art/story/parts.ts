import { lock } from '../brush';
import { cloudBank, cloudLine } from '../cloud';
import { cream, gold, oldGold } from '../palette';
import { lantern } from '../scene/architecture';
import type { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';

export const WIDE = 750;
export const HIGH = 1334;
/** Where the water begins. */
export const SHORE = 878;
/** All pictures end in it, above and below. */
export const NIGHT = '#070B16';
const LIGHT = '#FFE9A8';

// --- Ground
export const sky = (w: Washes, ...colours: string[]) =>
  fill(`M0 0H${WIDE}V${SHORE + 22}H0Z`, w.down(NIGHT, ...colours));

export const stars = (seed: Seed, count = 40) =>
  Array.from({ length: count }, () =>
    dot(
      seed.between(0, WIDE),
      seed.between(10, 420),
      seed.between(0.8, 2.2),
      cream,
      Number(seed.between(0.2, 0.8).toFixed(2)),
    ),
  ).join('');

export const fen = (w: Washes, near = '#6FA596', deep = '#23595B') =>
  fill(`M0 ${SHORE}H${WIDE}V${HIGH}H0Z`, w.down(near, deep, '#10313A', '#0B1724', NIGHT, NIGHT));

/** Clouds that lie on both ends of the shore. */
export const banks = (w: Washes, far = '#A9CDBB', near = '#F4FAEC', shade = '#C6DDCB') =>
  fill(cloudBank(-50, SHORE + 4, 270, 60, 4), far, 0.8) +
  fill(cloudBank(500, SHORE + 4, 300, 66, 4), far, 0.8) +
  fill(cloudBank(-90, SHORE + 14, 250, 40, 4), w.down(near, shade)) +
  fill(cloudBank(600, SHORE + 16, 240, 46, 4), w.down(near, shade)) +
  cloudLine(70, SHORE - 6, 26, oldGold, 1.4, 0.7) +
  cloudLine(694, SHORE - 6, 28, oldGold, 1.4, 0.7);

/** The calm ground of the words. */
export const dusk = (w: Washes) =>
  fill(`M0 980H${WIDE}V1110H0Z`, w.fadeDown(NIGHT, 0, 0.92)) + fill(`M0 1109.5H${WIDE}V${HIGH}H0Z`, NIGHT, 0.92);

/** Light on the water below x. */
export function glints(w: Washes, seed: Seed, x: number, colour = '#FFE3A0'): string {
  const pool = oval(x, SHORE + 70, 260, 120, w.glow(colour, 0.6));
  const strokes = Array.from({ length: 56 }, (_, i) => {
    const half = seed.between(14, 74) * (0.8 + i / 110);
    const shift = seed.between(-70, 70) * (0.5 + i / 60);
    const strength = Number((seed.between(0.35, 0.95) * (1 - i / 72)).toFixed(2));
    return oval(x + shift, SHORE + 6 + i * 3.6, half, seed.between(1.2, 3), i % 3 ? colour : '#FFFBEA', strength);
  });
  return `<clipPath id="water"><path d="M0 ${SHORE}H${WIDE}V${HIGH}H0Z"/></clipPath><g clip-path="url(#water)">${pool}${strokes.join('')}</g>`;
}

export const reeds = (w: Washes, seed: Seed) =>
  [-1, 1]
    .flatMap((side) =>
      Array.from({ length: 12 }, (_, i) => {
        const x = side < 0 ? i * 13 - 30 : 780 - i * 14;
        const top = 1360 - 470 + i * 30 + seed.between(-40, 30);
        const lean = -side * seed.between(20, 90);
        const foot = 1360;
        const blade = lock(x, foot, x + lean * 0.2, foot - (foot - top) * 0.6, x + lean, top, 11);
        const ear = lock(x + lean * 0.9, top + 52, x + lean, top + 16, x + lean * 1.3, top - 28, 16);
        return fill(blade, i % 3 ? '#060E18' : '#0B1D26') + (i % 2 ? '' : fill(ear, w.down('#8A7440', '#1E2A2A')));
      }),
    )
    .join('');

export const waves = (x: number, y: number, radii: readonly number[], colour = gold) =>
  radii
    .map((r, i) =>
      ring(x, y, r, colour, 2.2 - i * 0.3, Number((0.6 - i * 0.1).toFixed(2))).replace(
        '/>',
        ` stroke-dasharray="${Math.round(r * 0.8)} ${Math.round(r * 0.12)} ${Math.round(r * 0.3)} ${Math.round(r * 0.2)}"/>`,
      ),
    )
    .join('');

/** Rings where something has gone under. */
export const ripples = (x: number, y: number, size: number, colour = LIGHT) =>
  [1, 0.66, 0.34]
    .map((share, i) =>
      at`<ellipse cx="${x}" cy="${y}" rx="${size * share}" ry="${size * share * 0.22}" `.concat(
        `fill="none" stroke="${colour}" stroke-width="${2 + i * 0.6}" stroke-opacity="${0.4 + i * 0.25}"/>`,
      ),
    )
    .join('');

// --- The bell
const body =
  'M-112 60C-104 12 -60 -4 0 -4C60 -4 104 12 112 60C122 170 138 290 158 380C170 434 196 486 222 520A222 36 0 0 1 -222 520C-196 486 -170 434 -158 380C-138 290 -122 170 -112 60Z';
const bow = (y: number, half: number) => `M${-half} ${y}Q0 ${y - half * 0.16} ${half} ${y}`;
const rift =
  'M24 556L2 470L40 420L-14 348L30 296L-22 226L14 176L-10 120L26 174L2 226L62 292L34 346L92 414L74 470L112 552Z';

/** Its handle is at 0, 0, and it is 560 high. */
export function bell(w: Washes, isBroken: boolean): string {
  const knobs = [-1, 1].flatMap((side) =>
    [0, 1, 2].flatMap((row) =>
      [0, 1].map((column) =>
        dot(side * (66 + column * 26 + row * 3), 150 + row * 34, 7, w.slant('#D9B566', '#5C4416')),
      ),
    ),
  );
  return (
    line('M-44 4C-64 -34 -44 -66 0 -66C44 -66 64 -34 44 4', '#081820', 28) +
    line('M-52 -22C-46 -52 -24 -66 0 -66C26 -66 46 -50 50 -24', oldGold, 2.4, 0.8) +
    fill(body, w.across('#0A1C26', '#14403F', '#2A6A60', '#123A3B', '#0A1C26', '#071219')) +
    line(bow(70, 112) + bow(84, 115) + bow(270, 137) + bow(284, 139) + bow(452, 182) + bow(468, 189), gold, 2.2, 0.65) +
    knobs.join('') +
    line('M-112 60C-122 170 -138 290 -158 380C-170 434 -196 486 -222 520', LIGHT, 3.4, 0.9) +
    line('M112 60C122 170 138 290 158 380', gold, 2, 0.4) +
    (isBroken
      ? dot(34, 350, 230, w.glow('#FFC46A', 0.75)) +
        fill(rift, w.down(LIGHT, '#FFFBEA', '#FFFFFF')) +
        line(rift, gold, 3) +
        line(
          'M40 420L112 398L140 416M-14 348L-70 360L-92 338M62 292L104 272M-22 226L-62 214M92 414L150 440',
          '#FFD98A',
          3.2,
        )
      : '')
  );
}

const pieces = [
  'M-30 -18L8 -34L34 -6L12 30L-20 22Z',
  'M-16 -36L20 -20L26 16L-6 38L-24 4Z',
  'M-34 4L-6 -20L36 -10L20 16L-14 20Z',
  'M-8 -30L16 -8L6 32L-18 8Z',
];

/** One of its pieces; `lit` ones shine by themselves. */
export function piece(w: Washes, x: number, y: number, size: number, turn: number, kind: number, lit = false): string {
  const shape = pieces[kind % pieces.length]!;
  return (
    (lit ? dot(x, y, size * 90, w.glow('#FFD98A', 0.8)) : '') +
    place(
      `${at`translate(${x} ${y}) rotate(${turn})`} scale(${size})`,
      place('translate(-4 4)', fill(shape, LIGHT)),
      fill(shape, lit ? w.slant('#FFFFFF', '#FFD16D') : w.slant('#2F6F64', '#0D292C')),
      line(shape, gold, 1.6, 0.9),
    )
  );
}

// --- People
const coat =
  'M-62 -2C-60 -34 -52 -58 -34 -68C-26 -72 -16 -72 -8 -68C4 -60 12 -44 24 -38L30 -30C20 -28 8 -30 4 -28C6 -18 6 -10 6 -2Z';
const hat = 'M-66 -74C-50 -84 -34 -102 -22 -110C-12 -102 0 -86 18 -76C-4 -66 -44 -64 -66 -74Z';

/** The keeper in a straw coat, afloat; with a piece of the bell in both hands or a bare boat. */
export const boat = (w: Washes, x: number, y: number, size: number, holds = true) =>
  place(
    `translate(${x} ${y}) scale(${size})`,
    fill('M-112 -22C-70 4 56 6 112 -30C102 10 62 24 0 24C-58 24 -98 12 -112 -22Z', '#050B14') +
      line('M-112 -22C-70 4 56 6 112 -30', gold, 2.4) +
      (holds ? dot(48, -34, 74, w.glow('#FFD98A', 0.9)) : '') +
      fill(coat, '#07111C') +
      line('M-8 -68C4 -60 12 -44 24 -38L30 -30', '#FFD98A', 2.6) +
      fill(hat, '#0C1D27') +
      line('M-22 -110C-12 -102 0 -86 18 -76', LIGHT, 2.8) +
      line('M-56 -12L-50 -44M-42 -8L-38 -50M-26 -8L-24 -48M-10 -10L-10 -44', '#1B3A42', 1.6) +
      (holds ? piece(w, 50, -36, 0.8, -14, 0, true) : '') +
      oval(0, 34, 118, 7, '#050A12', 0.55),
  );

const robe =
  'M-16 -146C-34 -138 -40 -112 -42 -84C-46 -52 -52 -24 -58 0C-30 8 30 8 56 0C50 -26 44 -54 42 -84C40 -112 34 -138 16 -146Z';
const heads = {
  hat: (dark: string) =>
    fill('M-58 -158C-30 -170 -12 -194 0 -204C12 -194 30 -170 58 -158C30 -150 -30 -150 -58 -158Z', dark),
  knot: (dark: string) => dot(0, -166, 19, dark) + fill('M-8 -182C-12 -204 12 -204 8 -182Z', dark),
  long: (dark: string) =>
    dot(0, -166, 20, dark) +
    fill(
      'M-20 -170C-20 -196 20 -196 20 -170C24 -130 30 -104 38 -80C14 -92 -14 -92 -38 -80C-30 -104 -24 -130 -20 -170Z',
      dark,
    ) +
    line('M-26 -192L20 -182', dark, 4),
  ears: (dark: string) =>
    dot(0, -166, 20, dark) +
    fill('M-19 -172L-24 -206L-3 -184ZM19 -172L24 -206L3 -184Z', dark) +
    fill('M40 -34C74 -36 92 -64 84 -96C104 -66 96 -18 46 -10Z', dark),
} as const;

export interface Figure {
  readonly head?: keyof typeof heads;
  /** What it is drawn in, and the light on its edge. */
  readonly dark?: string;
  readonly rim?: string;
  readonly lamp?: boolean;
  readonly blade?: boolean;
  readonly flipped?: boolean;
}

/** Somebody in the mist: 200 high, standing on x, y. */
export function figure(w: Washes, x: number, y: number, size: number, look: Figure = {}): string {
  const { head = 'hat', dark = '#0B1D2A', rim = gold, lamp, blade, flipped } = look;
  return place(
    `translate(${x} ${y}) scale(${flipped ? -size : size} ${size})`,
    oval(0, 4, 66, 8, '#050A12', 0.4) +
      (blade ? line('M-34 -150L40 -56', dark, 7) + line('M-40 -158L-28 -143', rim, 5) : '') +
      heads[head](dark) +
      fill(robe, dark) +
      line('M16 -146C34 -138 40 -112 42 -84C44 -54 50 -26 56 0', rim, 3, 0.9) +
      line('M-12 -130C-16 -90 -22 -40 -24 -4M10 -120C12 -84 14 -40 20 -4', rim, 1.4, 0.25) +
      (lamp
        ? line('M30 -112L70 -122', dark, 13) +
          line('M66 -128V-96', dark, 3) +
          dot(66, -72, 76, w.glow('#FFC46A', 0.85)) +
          lantern(w, 66, -96, 0.8)
        : ''),
  );
}
