/*
 * Draws a running game's road: a mist ground, a tile of road that repeats downwards, three gates
 * that differ in colour, and the picture on the game's door. The tile is built in one pass from
 * the verge through the road to bridge, lanterns, rocks and trees, with later things on top. Its
 * curves and the ruts follow the same rhythm over HIGH, so that copies join. The door reuses gate
 * at half size beside a small crowd of wanderers.
 */
import { darker, gold, lighter } from '../palette';
import { blossomTree, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Washes } from '../wash';
import { doorway, sky } from './doors';
import type { Painter } from './parts';
import { wanderer } from './smallGames';

/**
 * Height of one tile, six times the 194 by which the curves' points step. Those steps are written
 * out as numbers, so a new height needs new steps too.
 */
const HIGH = 1164;

/**
 * Three blades from one root, at most 20 high and 11 to the side.
 */
const tuft = (x: number, y: number): string =>
  line(at`M${x} ${y}q-6 -12 -10 -15M${x} ${y}q0 -14 1 -20M${x} ${y}q6 -11 11 -13`, '#4E8F6A', 3, 0.7);

/** A brook under the road, with planks across. */
const bridge = (w: Washes, y: number): string =>
  fill(
    at`M0 ${y + 26}C160 ${y + 6} 560 ${y + 46} 750 ${y + 22}V${y + 122}C560 ${y + 146} 160 ${y + 106} 0 ${y + 126}Z`,
    w.down('#8CC7C4', '#5FA3AB'),
  ) +
  line(at`M10 ${y + 58}q22 -8 44 0M696 ${y + 92}q22 -8 44 0M4 ${y + 96}q16 -6 32 0`, '#E4F3EC', 3, 0.8) +
  fill(at`M58 ${y}H692V${y + 150}H58Z`, '#8A6442') +
  Array.from({ length: 6 }, (_, i) =>
    fill(at`M58 ${y + i * 25 + 2}H692V${y + i * 25 + 23}H58Z`, i % 2 ? '#CFA676' : '#C49A69'),
  ).join('') +
  [50, 684]
    .map(
      (x) =>
        fill(at`M${x} ${y - 12}H${x + 16}V${y + 160}H${x}Z`, w.across('#B0473C', '#7E2E2C')) +
        [y - 14, y + 146].map((top) => fill(at`M${x - 4} ${top}H${x + 20}V${top + 18}H${x - 4}Z`, gold)).join(''),
    )
    .join('');

/** A stone lantern that shows the way through the mist. */
const lantern = (w: Washes, x: number, y: number): string =>
  place(
    at`translate(${x} ${y})`,
    dot(0, -44, 62, w.glow('#FFE9A8', 0.9)) +
      oval(0, 4, 26, 8, '#B39F76', 0.7) +
      fill('M-18 4L-12 -6H12L18 4ZM-7 -6V-28H7V-6Z', '#7C8B8C') +
      fill('M-17 -28H17V-58H-17Z', '#5F7072') +
      fill('M-10 -32H10V-54H-10Z', '#FFD98A') +
      fill('M-28 -56C-14 -62 -8 -70 0 -80C8 -70 14 -62 28 -56Z', '#8FA0A0'),
  );

/** Two wheels have gone here often. */
const ruts = [300, 450]
  .map((x) => at`M${x} 0C${x + 16} 194 ${x - 16} 388 ${x} 582C${x + 16} 776 ${x - 16} 970 ${x} ${HIGH}`)
  .join('');

/** A piece of road that fits below itself. */
const tile: Painter = (w) => {
  // Tufts and stones draw from this one seed in turn, so another tuft would also shift the stones.
  const seed = new Seed('road', 3);
  // Leaves the top towards x + out and arrives at the bottom from x - out, at the same x and the
  // same slant. A copy below therefore goes on without a kink.
  const edge = (x: number, out: number): string =>
    at`M${x} 0C${x + out} 194 ${x - out} 388 ${x} 582C${x + out} 776 ${x - out} 970 ${x} ${HIGH}`;
  return (
    fill(`M0 0H750V${HIGH}H0Z`, '#7FB58E') +
    Array.from({ length: 26 }, () => {
      const left = seed.between(0, 1) < 0.5;
      // Keeps tufts on the verges, 6 to 40 or 712 to 744, and their roots inside the tile's
      // height.
      return tuft(left ? seed.between(6, 40) : seed.between(712, 744), seed.between(30, HIGH - 10));
    }).join('') +
    line(edge(48, 12) + edge(702, 12), '#56907A', 14, 0.6) +
    fill(`${edge(52, 12)}L698 ${HIGH}C686 970 710 776 698 582C686 388 710 194 698 0Z`, '#E6D6B0') +
    line(edge(52, 12) + edge(698, 12), gold, 3, 0.8) +
    Array.from({ length: 34 }, () =>
      oval(seed.between(90, 660), seed.between(14, HIGH - 14), seed.between(8, 20), seed.between(4, 8), '#CDB98E', 0.6),
    ).join('') +
    line(ruts, '#D3C096', 16, 0.7) +
    bridge(w, 560) +
    lantern(w, 104, 250) +
    lantern(w, 648, 250) +
    lantern(w, 104, 980) +
    lantern(w, 648, 980) +
    place('translate(18 420)', rock(w, 0, 0, 0.9)) +
    place('translate(734 860)', rock(w, 0, 0, 1)) +
    blossomTree(w, 730, 330, 0.7) +
    blossomTree(w, 18, 960, 0.72, '#F0B98A')
  );
};

/**
 * Tints the posts, roof and veil from one colour. The drawing fills 230 by 150, the size held in
 * arch.
 */
const gate =
  (colour: string): Painter =>
  (w) =>
    fill('M22 40H208V140H22Z', w.down(lighter(colour, 0.3), colour), 0.72) +
    fill(
      'M12 22H34V150H12ZM196 22H218V150H196Z',
      w.across(darker(colour, 0.4), lighter(colour, 0.2), darker(colour, 0.4)),
    ) +
    fill('M0 12C60 26 170 26 230 12V32C170 44 60 44 0 32Z', w.down(lighter(colour, 0.25), darker(colour, 0.35))) +
    line('M0 12C60 26 170 26 230 12M22 40H208', gold, 2.4);

/**
 * Four figures in the first row and three in the second, 30 lower and shifted by 17 to stand in
 * the gaps. Number 5 lands at x + 34 + 17 = x + 51.
 */
const crowd = (w: Washes, x: number, y: number): string =>
  [0, 1, 2, 3, 4, 5, 6]
    .map((i) =>
      place(
        `${at`translate(${x + (i % 4) * 34 + (i > 3 ? 17 : 0)} ${y + Math.floor(i / 4) * 30})`} scale(.42)`,
        wanderer('side')(w),
      ),
    )
    .join('');

/**
 * The gate at half size covers x 540 to 655, to the right of the crowd's places, which begin at
 * 370.
 */
const door = doorway(
  'run',
  '#1E3A4A',
  (w) =>
    sky(w, '#3E7A8A', '#A9D6C4', '#F6E9C4') +
    fill('M300 182C380 120 560 110 668 96V182Z', w.down('#F0E0B4', '#CDB98E')) +
    dot(600, 70, 60, w.glow('#FFF6D0', 1)) +
    place('translate(540 40) scale(.5)', gate('#E0A23A')(w)) +
    crowd(w, 370, 84),
);

const arch = [230, 150] as const;

export const runPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  roadMist: [[750, 1334], (w) => fill('M0 0H750V1334H0Z', w.down('#7FB58E', '#56907A'))],
  roadTile: [[750, HIGH], tile],
  gateAdd: [arch, gate('#2CB48B')],
  gateMultiply: [arch, gate('#E0A23A')],
  gateChange: [arch, gate('#8E6AC0')],
  doorRun: [[690, 182], door],
};
