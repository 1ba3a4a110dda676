/*
 * Paints a market street on fire. Sky, glow and smoke come first, then the burning roofs, the
 * gate, the ground, the stalls and the embers. Fire is usually painted just before the thing it
 * burns, so it rises from behind roofs, gate and awnings; the flames on the gate's ends and along
 * the lower edge come afterwards and stand in front. `flame` supplies every one of them, and
 * `burningStall` combines three with a stall that is scaled as a whole.
 */
import { cloudLine } from '../../cloud';
import { ridge } from '../../mountain';
import { darker, gold } from '../../palette';
import { roof } from '../../scene/architecture';
import { at, dot, fade, fill, line, oval, place } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked } from '../parts';
import { duelRing, many, sky } from './field';

/**
 * Three nested shapes share a foot at the origin, 110, 74 and 38 high. `lean` is a skew in degrees
 * that leaves the foot where it is; because up is negative, a positive value tips the flame to the
 * left. At (428, 304) with size 1.2 and lean 8 the tip comes to about (402, 172).
 */
const flame = (w: Washes, x: number, y: number, size: number, lean = 0) =>
  place(
    at`translate(${x} ${y}) skewX(${lean}) scale(${size})`,
    fill(
      'M0 0C-34 0 -44 -26 -32 -50C-28 -40 -22 -38 -20 -40C-26 -66 -8 -80 -6 -110C14 -92 16 -72 14 -58C20 -60 24 -68 24 -76C42 -52 42 0 0 0Z',
      w.down('#FF7A3A', '#F0502E', '#C2302E'),
    ),
    fill(
      'M0 0C-22 0 -28 -18 -20 -34C-16 -28 -12 -28 -10 -30C-12 -48 0 -56 0 -74C12 -60 12 -46 10 -38C14 -40 16 -44 16 -48C28 -30 26 0 0 0Z',
      w.down('#FFD05A', '#FF9A3A'),
    ),
    fill('M0 0C-12 0 -14 -12 -8 -22C-4 -18 0 -30 2 -38C10 -26 14 0 0 0Z', '#FFF3C0'),
  );

/** A stall whose awning has caught fire. */
const burningStall = (w: Washes, x: number, foot: number, size: number, silk: string) =>
  place(
    at`translate(${x} ${foot}) scale(${size})`,
    flame(w, -44, -118, 1, -6) + flame(w, 20, -128, 1.3, 5) + flame(w, 66, -106, 0.8, 8),
    line('M-66 0V-118M66 0L58 -112', '#3A1A22', 8),
    fill('M-92 -106L-66 -146L70 -138L94 -96Z', w.down(darker(silk, 0.15), darker(silk, 0.5))),
    fill(
      'M-92 -106L-66 -104L-70 -82L-84 -92ZM-66 -104H-30V-78C-42 -66 -56 -70 -66 -84ZM-30 -104H10L4 -82L-10 -90L-22 -74ZM10 -102H50V-74C40 -64 22 -66 10 -80ZM50 -100L94 -96L80 -70Z',
      darker(silk, 0.3),
    ),
    line('M-92 -106L-66 -104H10L94 -96', '#FFC05A', 3),
    fill('M-76 -46H74V0H-76Z', w.down('#7A3A34', '#2E1420')),
    line('M-76 -46H74', '#FFB05A', 3.4),
    [-54, -24, 8, 40].map((px, i) => dot(px, -54, 11, ['#D9703A', '#A83A34', '#D9A04A', '#8A3A4A'][i]!)).join(''),
  );

/**
 * Each puff of smoke is two discs, the reddish one 8 lower, so that only its lower edge shows as
 * light from the fire. The puffs are painted in the order of the list, and later ones cover the
 * rims of earlier ones. The ground starts near y 490 and hides the feet of the gate's posts, which
 * end at 500. The dark strip along the bottom precedes the three flames that burn on it.
 */
export const burningMarket: Painter = (w) =>
  sky(w, 560, '#1C0C1E', '#5A1C2A', '#C2442E', '#FF9A4A', '#FFD98A') +
  dot(375, 420, 400, w.glow('#FFE08A', 0.85)) +
  fill(ridge(0, 260, 750, 220, 44, 5), w.fadeDown('#8A2C34', 0.7, 0.2)) +
  // Smoke, lit from below, drifts to the right.
  [
    [-20, 60, 120],
    [110, 20, 130],
    [60, 130, 74],
    [250, -20, 140],
    [200, 70, 66],
    [400, -40, 150],
    [560, -10, 130],
    [500, 60, 60],
    [690, 30, 130],
    [660, 120, 80],
    [770, 110, 90],
  ]
    .map(([x, y, size]) => dot(x!, y! + 8, size!, '#A83A34', 0.45) + dot(x!, y!, size!, w.down('#180A1A', '#4A1C2C')))
    .join('') +
  cloudLine(150, 66, 56, '#FF9A5A', 2, 0.55) +
  cloudLine(610, 50, 60, '#FF9A5A', 2, 0.55) +
  // Roofs of the quarter behind.
  flanked(
    fade(0.62, flame(w, 196, 392, 1.1, 6), flame(w, 150, 384, 1.4, -4)) +
      roof(w, 176, 420, 84, 44, '#4A1C2C') +
      fill('M112 420H240V500H112Z', '#3A1424') +
      fill('M130 436H156V470H130ZM172 436H198V470H172Z', '#FFC05A'),
  ) +
  // The gate of the market, one arm already down.
  flame(w, 326, 300, 0.9, -7) +
  flame(w, 428, 304, 1.2, 8) +
  flame(w, 384, 292, 1.45, 3) +
  fill('M286 500V330H308V500ZM442 500V330H464V500Z', w.across('#3A1220', '#A8342E', '#3A1220')) +
  fill('M262 344H488V366H262Z', w.down('#A8342E', '#5A1A24')) +
  fill('M330 366H420V396H330Z', '#1B1228') +
  line('M330 366H420V396H330Z', gold, 2.4) +
  line('M346 382h14m8 -5v10m10 -8h18v6', gold, 3) +
  roof(w, 375, 338, 128, 46, '#3A2034') +
  flame(w, 268, 338, 0.55, -8) +
  flame(w, 480, 338, 0.65, 8) +
  fill(
    'M0 498C150 478 250 500 375 490C500 500 620 478 750 498V1480H0Z',
    w.down('#FFC07A', '#D9805A', '#98504E', '#5A3040', '#34202E'),
  ) +
  oval(375, 540, 330, 80, w.glow('#FFF0B0', 0.8)) +
  flanked(burningStall(w, 54, 566, 1.12, '#D9503E')) +
  line(
    'M0 640H60M120 604H220M520 612H640M700 660H750M60 720H140M600 740H700M30 1040H150M580 1060H720M300 1090H420',
    '#5A2A34',
    2.4,
    0.25,
  ) +
  duelRing('#4A2030', '#FFD08A', 0.5) +
  // Embers in the joints, and what was left behind.
  line(
    'M20 880l30 14l16 -10l26 18M690 920l-26 10l-8 18l-24 4M340 1104l26 -8l20 12l30 -6M250 600l18 6l12 -6',
    '#FFB05A',
    3,
    0.65,
  ) +
  fill('M0 1480V1110C130 1086 250 1140 375 1134C500 1140 630 1086 750 1110V1480Z', w.down('#3E2030', '#180C1A')) +
  line('M0 1110C130 1086 250 1140 375 1134C500 1140 630 1086 750 1110', '#FF8A4A', 2.4, 0.6) +
  flame(w, 30, 1128, 0.9, 4) +
  flame(w, 84, 1134, 0.5, -4) +
  flame(w, 720, 1126, 0.8, -4) +
  many('embers', 70, (seed) => {
    // Drawn ahead of position and colour. Moving this line would hand the seed's numbers to other
    // properties and rearrange the embers.
    const size = seed.between(1.4, 4);
    // Heights start at -100, so sparks also fill the part of the drawing above zero. They come
    // last and float in front of everything.
    return dot(
      seed.between(0, 750),
      seed.between(-100, 1100),
      size,
      seed.pick(['#FFD98A', '#FF9A4A', '#FFF3C0']),
      0.85,
    );
  });
