import { cinnabar, cream, darkCinnabar, gold, jade, oldGold, paleGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { mistBand } from '../scene/landscape';
import { blossomTree, crown, pine, rock } from '../scene/plants';
import { at, dot, ellipse, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { house } from './ladder';

/** Something to see in an area: it stands on (0, 0), up to 120 wide and 100 high. */
type Sight = (washes: Washes) => string;

const dark = '#3A2A2A';
const wood = '#8A5A3E';
const pale = '#FFFBEA';

const posts = (xs: readonly number[], top: number, foot = 0): string =>
  line(xs.map((x) => `M${x} ${foot}V${top}`).join(''), wood, 5);

/** A boat with a mast if it has a sail. */
function boat(w: Washes, x: number, y: number, size: number, sail = ''): string {
  return place(
    at`translate(${x} ${y}) scale(${size})`,
    sail && line('M4 -10V-72', dark, 3) + fill('M7 -70C36 -56 40 -30 34 -16H7Z', w.across(sail, cream)),
    sail && line('M7 -56H28M7 -42H36M7 -28H37', oldGold, 1.4),
    fill('M-46 -14C-30 -8 30 -8 50 -18C44 2 30 8 0 8C-26 8 -40 2 -46 -14Z', w.down('#A0694A', '#4A2C26')),
    line('M-46 -14C-30 -8 30 -8 50 -18', gold, 2.2),
  );
}

const hut = (w: Washes, x: number, size: number, tiles: string): string =>
  place(
    at`translate(${x} 0) scale(${size})`,
    fill('M-30 0V-34H30V0Z', w.down('#D9C3A0', '#F7E9C8')),
    fill('M-8 0V-24H8V0Z', dark),
    fill('M14 -12V-24H24V-12ZM-24 -12V-24H-14V-12Z', gold),
    roof(w, 0, -32, 34, 22, tiles),
  );

const waves = (y: number, colour: string, wide = 50): string =>
  line(at`M${-wide} ${y}q8 -7 16 0t16 0t16 0t16 0t16 0t16 0`, colour, 2.4, 0.8);

const fish = (x: number, y: number, size: number, colour: string): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    fill('M-20 0C-8 -14 12 -12 20 0C12 12 -8 14 -20 0ZM-16 0L-32 -10V10Z', colour),
    dot(10, -3, 2.4, dark),
  );

const coral = (x: number, size: number, colour: string): string =>
  place(
    at`translate(${x} 0) scale(${size})`,
    line('M0 0V-52M0 -18L-18 -40M0 -28L18 -50M-10 -30V-46M10 -39L8 -58', colour, 7),
  );

const sheep = (x: number, y: number, size: number): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    line('M-10 0V-8M10 0V-8', dark, 3.4),
    [-14, -4, 8, 16].map((dx, i) => dot(dx, -16 - (i % 2) * 5, 11, pale)).join(''),
    oval(22, -18, 7, 6, dark),
  );

const willow = (w: Washes, x: number, size: number): string =>
  place(
    at`translate(${x} 0) scale(${size})`,
    fill('M-6 0C-2 -30 -8 -50 -2 -76H6C4 -50 4 -26 8 0Z', w.across('#7A5A3E', '#4A3426')),
    line(
      'M0 -76C-30 -92 -44 -60 -42 -26M0 -78C-16 -98 -28 -60 -26 -16M0 -78C12 -98 24 -60 22 -18M2 -76C34 -94 44 -60 40 -30M0 -78V-40',
      '#5FA97A',
      5,
    ),
  );

const spiral = 'M0 0C8 -8 20 2 12 12C2 22 -18 12 -12 -6C-4 -26 30 -22 30 6C30 34 -14 42 -30 18';

/** By chapter, then by area. */
export const sights: readonly (readonly [Sight, Sight, Sight, Sight])[] = [
  [
    // Nets that dry
    (w) =>
      posts([-50, 0, 50], -70) +
      fill('M-50 -66Q-25 -40 0 -66Q25 -40 50 -66L44 -12Q22 -2 0 -14Q-22 -2 -44 -12Z', '#F3E2BC', 0.45) +
      line(
        'M-50 -66Q-25 -40 0 -66Q25 -40 50 -66M-48 -48Q-24 -24 0 -46Q24 -24 48 -48M-46 -30Q-23 -8 0 -28Q23 -8 46 -30M-34 -52L-30 -8M-17 -50L-14 -8M17 -50L14 -8M34 -52L30 -8',
        oldGold,
        1.8,
      ) +
      fish(-14, -26, 0.5, '#7FC0D4'),
    // Boats full of lanterns
    (w) =>
      boat(w, -4, 0, 1.05, '#E86F4A') + [-34, -16, 34].map((x) => lantern(w, x, -28, 1.3)).join('') + waves(12, pale),
    // Reefs in the mist
    (w) =>
      rock(w, -30, 2, 1.5) + rock(w, 26, 2, 2.1) + rock(w, 4, 6, 1) + mistBand(w, 0, -6, 130, 36) + waves(12, pale),
    // The gate of the tides
    (w) =>
      fill('M-22 4V-62C-22 -84 22 -84 22 -62V4Z', w.down('#CFF3F4', '#3F9AB8')) +
      posts([-30, 30], -74, 6) +
      roof(w, 0, -74, 46, 22, darkCinnabar) +
      waves(2, pale, 40),
  ],
  [
    // Terraces of tea
    (w) =>
      [0, 1, 2, 3]
        .map((i) =>
          fill(
            at`M${-58 + i * 12} ${-i * 20}C${-30 + i * 6} ${-24 - i * 20} ${30 - i * 6} ${-24 - i * 20} ${58 - i * 12} ${-i * 20}Z`,
            w.down(['#9AD08A', '#7FC07C', '#64AE70', '#4F9A68'][i]!, '#3B7F5C'),
          ),
        )
        .join('') + line('M-46 -6Q0 -24 46 -6M-34 -26Q0 -44 34 -26M-22 -46Q0 -64 22 -46', '#D6F0B0', 2.4, 0.8),
    // The bend that leads back
    (w) =>
      fill('M-56 0C-50 -50 -20 -84 6 -84C34 -84 50 -40 58 0Z', w.down('#7FC07C', '#3F8F66')) +
      line('M-18 0C40 -10 44 -28 6 -34C-26 -40 -18 -58 8 -60', '#F7E9C8', 9) +
      pine(w, 38, -12, 0.4),
    // Trees full of cicadas
    (w) => blossomTree(w, -22, 0, 0.95, '#6FB870') + blossomTree(w, 30, 2, 0.7, '#4F9A68') + dot(-22, -50, 3, gold),
    // A market at the foot of the clouds
    (w) =>
      hut(w, 4, 0.95, jade) +
      fill('M-54 0V-26H-20V0Z', w.down('#F3E2BC', wood)) +
      fill('M-60 -26L-50 -42H-24L-14 -26Z', cinnabar) +
      mistBand(w, 0, 4, 140, 28),
  ],
  [
    // A river without water
    (w) =>
      fill('M-58 0C-40 -30 -10 -34 12 -52C24 -62 34 -66 50 -66C40 -40 34 -20 58 0Z', w.down('#E3B87A', '#C48E54')) +
      line('M-24 0C-8 -14 10 -24 22 -38C28 -46 36 -54 46 -60M-4 -6L8 -2M14 -22L28 -18', '#8A5A3E', 2.4) +
      rock(w, 30, 2, 0.9),
    // The salt well
    (w) =>
      line('M-26 0L0 -88L26 0M-18 -28H18M-11 -52H11', wood, 5) +
      line('M0 -86V-12', dark, 2) +
      oval(0, -4, 22, 8, w.down('#8A6A5A', dark)) +
      fill('M30 0L44 -20L58 0ZM-60 0L-48 -14L-36 0Z', pale),
    // The mirror of sand
    (w) =>
      dot(0, -50, 26, w.down('#FFD98A', '#F3A55A')) +
      fill('M-58 -12C-30 -34 -10 -10 12 -22C30 -32 44 -20 58 -12V0H-58Z', w.down('#F3D49A', '#D9A060')) +
      fill('M-26 0A26 12 0 0 0 26 0Z', '#FFE9B0', 0.9) +
      line('M-40 4H40M-24 10H24', '#FFE9B0', 2, 0.8),
    // Camels with bells
    (w) =>
      fill(
        'M-40 0V-30C-40 -46 -30 -50 -24 -50C-20 -66 -10 -66 -6 -50C-2 -50 0 -50 4 -50C8 -66 18 -66 22 -48C30 -46 32 -56 34 -66C36 -76 52 -76 54 -68L44 -62C44 -46 40 -34 30 -30V0H22V-26H-30V0Z',
        w.down('#D9A06A', '#A06A44'),
      ) +
      fill('M-14 -50H12L8 -34H-10Z', cinnabar) +
      dot(40, -44, 5, gold),
  ],
  [
    // First snow
    (w) =>
      pine(w, -26, 0, 0.9, '#5F9F98') +
      pine(w, 26, 2, 0.66, '#5F9F98') +
      fill('M-56 4C-30 -12 30 -12 56 4Z', pale) +
      [
        [-44, -60],
        [4, -74],
        [44, -56],
        [0, -30],
      ]
        .map(([x, y]) => dot(x!, y!, 3, pale))
        .join(''),
    // The frozen lake
    (w) =>
      oval(0, -10, 56, 20, w.down('#E3F6FF', '#8FC6E0')) +
      ellipse(0, -10, 56, 20, '#FFFFFF', 2.4, 0.9) +
      line('M-30 -12L-10 -6L6 -16L24 -8M-10 -6L-16 4', '#FFFFFF', 2) +
      fill('M22 -22L32 -64L44 -22ZM40 -20L48 -44L56 -20Z', w.down('#F7FDFF', '#8FC6E0')),
    // The village of the long night
    (w) =>
      dot(0, -34, 58, w.glow('#FFD98A', 0.7)) +
      hut(w, -20, 0.86, '#3F6A8E') +
      hut(w, 30, 0.66, '#3F6A8E') +
      fill('M-52 4C-30 -8 40 -8 56 4Z', pale),
    // Where the sky burns
    (w) =>
      line('M-50 -70C-30 -96 -10 -50 10 -76C26 -96 40 -64 52 -84', '#7FF0C4', 9, 0.7) +
      line('M-46 -54C-26 -78 -6 -36 14 -60C30 -78 42 -48 54 -66', '#C9A0F6', 7, 0.6) +
      fill('M-26 0V-14H-18V-26H18V-14H26V0Z', w.down('#F3F8FC', '#9AB8CE')) +
      lantern(w, 0, -38, 1.3),
  ],
  [
    // The bridge of stone
    (w) =>
      fill('M-58 0V-16C-30 -52 30 -52 58 -16V0H34C34 -34 -34 -34 -34 0Z', w.down('#E5DCC8', '#9A9484')) +
      line('M-58 -18C-30 -54 30 -54 58 -18', pale, 4) +
      line('M-40 -30V-40M-20 -40V-52M0 -44V-56M20 -40V-52M40 -30V-40', '#9A9484', 4) +
      waves(4, pale, 40),
    // A tea house on a broken one
    (w) =>
      fill('M-58 0V-20H8L2 -8L12 0H0V-10H-46V0Z', w.down('#E5DCC8', '#9A9484')) +
      fill('M58 0V-20H34L40 -8L30 0Z', w.down('#E5DCC8', '#9A9484')) +
      place('translate(-26 -20)', hut(w, 0, 0.72, jade)),
    // The ferry under the willows
    (w) => willow(w, -24, 0.95) + boat(w, 26, 4, 0.62) + waves(14, pale, 30),
    // The stone at the bridge's head
    (w) =>
      fill('M-20 -6V-70C-20 -88 20 -88 20 -70V-6Z', w.across('#C9C3B0', '#8A8676')) +
      fill('M-30 2L-26 -10H26L30 2Z', '#7A7668') +
      line('M0 -66V-56M-8 -46H8M0 -46V-34M-7 -26H7M0 -26V-16', darkCinnabar, 3.4) +
      fill('M24 2C28 -14 40 -16 46 2Z', '#7FB870'),
  ],
  [
    // A fence of clouds
    (w) =>
      posts([-44, -15, 15, 44], -40) +
      line('M-54 -30H54M-54 -16H54', wood, 4) +
      sheep(4, -38, 0.9) +
      mistBand(w, 0, 2, 140, 34, '#FFFFFF'),
    // The mill of the winds
    (w) =>
      fill('M-14 0L-9 -58H9L14 0Z', w.across('#F7F0D6', '#C9B08A')) +
      place(
        'translate(0 -58) rotate(18)',
        ...evenTurns(4).map((turn) => place(`rotate(${turn})`, fill('M-3 0L-12 -38H6L3 0Z', w.down(cream, jade)))),
      ) +
      dot(0, -58, 6, oldGold) +
      mistBand(w, 0, 4, 130, 28, '#FFFFFF'),
    // The shed of thunder
    (w) =>
      fill(
        'M-40 -56C-46 -76 -20 -84 -12 -74C-4 -92 28 -86 26 -70C44 -74 48 -52 32 -52H-32Z',
        w.down('#8E8EC0', '#5A5A92'),
      ) +
      fill('M4 -54L-12 -26H0L-8 0L18 -34H6L14 -54Z', gold) +
      hut(w, 38, 0.5, '#5A5A92'),
    // A ring of stars
    (w) =>
      dot(0, -44, 50, w.glow('#FFF3C8', 0.8)) +
      ring(0, -44, 36, gold, 2.4) +
      evenTurns(7)
        .map((turn) =>
          place(`translate(0 -44) rotate(${turn})`, fill('M0 -43L2 -38L7 -36L2 -34L0 -29L-2 -34L-7 -36L-2 -38Z', pale)),
        )
        .join('') +
      sheep(0, -26, 0.8),
  ],
  [
    // A lane of coral
    () => coral(-36, 1, '#F0806A') + coral(2, 1.3, '#F3A0C0') + coral(38, 0.9, '#F0B45A') + fish(12, -78, 0.5, gold),
    // The shop in a wreck
    (w) =>
      place('rotate(-9)', boat(w, 0, 2, 1.15, '#8FB8B0')) +
      fill('M-10 -12H14V-30H-10Z', gold) +
      [-30, 30].map((x) => dot(x, -50, 4, '#CFF3F4', 0.8)).join(''),
    // The tower of shells
    (w) =>
      fill('M-34 0C-52 -30 -30 -78 10 -82C40 -84 56 -40 34 0Z', w.down('#FFE3D0', '#E09A8A')) +
      place('translate(4 -40) scale(.9)', line(spiral, '#B5645A', 4)),
    // The street of lantern fish
    (w) =>
      [
        [-26, -26, 1],
        [24, -52, 0.8],
        [28, -14, 0.6],
      ]
        .map(([x, y, s]) => dot(x! + 8, y!, 30 * s!, w.glow(gold, 0.9)) + fish(x!, y!, s!, '#F3A55A'))
        .join('') + line('M-56 0C-50 -20 -60 -34 -52 -52M52 0C58 -16 48 -24 54 -40', '#3F9A8A', 5),
  ],
  [
    // The last inn
    (w) =>
      dot(0, -30, 60, w.glow(gold, 0.6)) +
      hut(w, 0, 1.15, cinnabar) +
      lantern(w, -44, -28, 1.4) +
      lantern(w, 44, -28, 1.4),
    // Where the road ends
    (w) =>
      fill(
        'M-30 0C-10 -20 -26 -34 -4 -50C8 -58 4 -66 10 -72L14 -72C12 -62 18 -56 8 -46C-4 -34 20 -20 26 0Z',
        w.down('#FFF3D0', '#D9B88A'),
      ) +
      posts([34], -46) +
      fill('M22 -46H50L56 -38L50 -30H22Z', wood),
    // The harbour without wind
    (w) => dot(20, -66, 17, cream) + boat(w, 0, 0, 1, '#F3E2E8') + line('M-46 10H46M-30 17H30', pale, 2, 0.8),
    // The gate of mist
    (w) =>
      dot(0, -40, 56, w.glow('#FFFFFF', 0.9)) +
      ring(0, -44, 40, paleGold, 7) +
      ring(0, -44, 31, pale, 2) +
      crown(
        w,
        [
          [-36, -6, 12],
          [-14, -4, 15],
          [14, -4, 15],
          [36, -6, 12],
        ],
        '#E6F1EA',
      ),
  ],
];

/** The largest building of a land. */
export const halls: readonly ((w: Washes, x: number, y: number, size: number) => string)[] = [
  'skyHarbour',
  'flowerPavilion',
  'forge',
  'starPavilion',
  'guildHall',
  'beastGarden',
  'weaponStore',
  'realmsGate',
].map((name) => (w, x, y, size) => house(w, name, x, y, size));
