/*
 * Paints three terraces that climb to a belfry against a great moon, along with the small pictures
 * that go with the scene: the sky above it, unknown opponents, medals and strands of silk. The
 * main painter stacks its pieces from back to front and draws the lowest terrace first, so that
 * each higher one stands on the face of the one before. Shapes in the helpers are laid out in
 * their own coordinates and then moved and scaled into place. The table at the end pairs each
 * painter with its size.
 */
import { standing } from '../figure';
import type { Being } from '../hero/look';
import { ridge } from '../mountain';
import { cream, darker, gold, lighter, oldGold } from '../palette';
import { roof } from '../scene/architecture';
import { cranes, mistBand, peak } from '../scene/landscape';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

interface Terrace {
  /**
   * Middle of the upper face; its front edge lies deep further down.
   */
  readonly y: number;
  /**
   * Half the width, as a radius, and deep is the matching upright radius. At 480 and 640 the two
   * lower terraces run off both sides of the picture.
   */
  readonly wide: number;
  readonly deep: number;
  /** How high it stands above the one below. */
  readonly wall: number;
  readonly top: readonly string[];
  readonly stone: readonly string[];
  /**
   * Left out, it means no posts and no rail.
   */
  readonly railed?: boolean;
}

/** A round terrace: its upper face, its wall and the rail along the edge. */
function terrace(w: Washes, { deep, railed, stone, top, wall, wide, y }: Terrace): string {
  // Only the front half of the ellipse, from left to right. The wall goes on from its right end,
  // drops by wall and follows the same curve back.
  const edge = at`M${375 - wide} ${y}A${wide} ${deep} 0 0 0 ${375 + wide} ${y}`;
  const posts = Array.from({ length: railed ? 17 : 0 }, (_, i) => {
    // Posts keep 0.06 of the half turn away from either corner. The divisor 16 is one less than
    // the count of 17, so the last lands on 0.94; i = 8 stands in the middle, on the front edge.
    const turn = Math.PI * (0.06 + (i * 0.88) / 16);
    const x = 375 + Math.cos(turn) * wide;
    const foot = y + Math.sin(turn) * deep;
    const post = at`M${x - 5} ${foot + 4}V${foot - 20}H${x + 5}V${foot + 4}Z`;
    return fill(post, w.down('#FFE9C8', '#B98A8A')) + dot(x, foot - 23, 6, w.down('#FFE9A8', oldGold));
  });
  // The face covers the wall's flat upper side, and the gold edge then crosses the feet of the
  // posts. The rail is that same edge lifted by 13, so it keeps the curve, and another copy at
  // 0.42 of the wall's height makes a course in the stone.
  return [
    fill(`${edge}${at`V${y + wall}A${wide} ${deep} 0 0 1 ${375 - wide} ${y + wall}Z`}`, w.down(...stone)),
    oval(375, y, wide, deep, w.down(...top)),
    ellipse(375, y - 4, wide * 0.82, deep * 0.74, '#FFF3D0', 1.8, 0.3),
    ...posts,
    line(edge, gold, 3),
    railed ? place('translate(0 -13)', line(edge, '#F6D0B4', 5, 0.85)) : '',
    place(at`translate(0 ${wall * 0.42})`, line(edge, gold, 1.6, 0.35)),
  ].join('');
}

/**
 * Left open on the side of the pole: the fill adds Z to close it, while the gold hem follows only
 * the three free edges.
 */
const CLOTH = 'M4 -184C34 -198 54 -172 92 -186L80 -158L92 -128C54 -116 34 -142 4 -128';
const flag = (w: Washes, x: number, y: number, tone: string): string =>
  place(
    at`translate(${x} ${y}) scale(.9)`,
    line('M0 0V-190', '#4A2A3A', 7),
    dot(0, -194, 8, w.down('#FFE9A8', oldGold)),
    fill(`${CLOTH}Z`, w.down(lighter(tone, 0.15), darker(tone, 0.25))),
    line(CLOTH, gold, 2.4),
  );

/** The frame with the bell, 252 wide. */
export const belfry = (w: Washes): string => {
  const post = (x: number): string =>
    fill(`M${x - 10} 316V70H${x + 10}V316Z`, w.across('#E0584E', '#A12A2A', '#7A1F24')) +
    fill(`M${x - 20} 320L${x - 14} 300H${x + 14}L${x + 20} 320Z`, w.down('#F5EEDB', '#B9AE9A'));
  const frame =
    oval(150, 316, 140, 12, '#3A2A44', 0.4) +
    post(40) +
    post(260) +
    fill('M24 92H276V108H24Z', w.down('#E0584E', '#8E2323')) +
    line('M24 92H276M24 108H276', gold, 2) +
    roof(w, 150, 74, 138, 52) +
    line('M150 108V128', gold, 6);
  const bell =
    dot(100, 110, 100, w.glow('#FFE9A8', 0.9)) +
    fill('M82 26C82 8 118 8 118 26H108C108 18 92 18 92 26Z', oldGold) +
    fill(
      'M100 24C144 24 150 66 154 116C157 150 166 166 178 180H22C34 166 43 150 46 116C50 66 56 24 100 24Z',
      w.across('#A8742A', '#FFE08A', '#F0B03A', '#8A5A22'),
    ) +
    line(
      'M51 84C80 92 120 92 149 84M45 124C80 134 120 134 155 124M34 162C80 172 120 172 166 162',
      '#8A5A22',
      2.6,
      0.8,
    ) +
    fill('M22 180H178C174 194 26 194 22 180Z', w.down('#FFE9A8', '#A8742A')) +
    dot(100, 198, 11, w.round('#FFE9A8', '#8A5A22'));
  // Frame and bell are drawn round x 150 and x 100, and both end up centred on the moon's x: 249 +
  // 150 * 0.84 = 375 and 300 + 100 * 0.75 = 375. A new scale needs a new shift. The hook ends at
  // about y 294, just below the top of the bell's handle.
  return place('translate(249 186) scale(.84)', frame) + place('translate(300 278) scale(.75)', bell);
};

/** Three terraces lead up to the bell that the last one may ring. */
const bellTerraces: Painter = (w) => {
  // The first colour is also the last one of terraceSky, so the two skies meet without a seam. The
  // glow there is centred at 1060, which is 760 above the 300 used here, so it continues the same
  // light.
  const tones = ['#1A1C44', '#5A3A7A', '#C86A72', '#F8B67E', '#FBDDA8', '#8A5470', '#4A2F5C', '#2A1F44'];
  return [
    fill('M0 0H750V1334H0Z', w.down(...tones)),
    sprinkle('bracket', 40, 10, 200, 2, cream),
    dot(375, 300, 380, w.glow('#FFE3A0', 0.95)),
    dot(375, 290, 168, w.down('#FFF8DE', '#FFD694')),
    ring(375, 290, 184, gold, 2, 0.8),
    ring(375, 290, 218, cream, 1.5, 0.5),
    fill(ridge(-30, 300, 810, 230, 17, 5), w.fadeDown('#8A4A74', 0.7, 0.1)),
    peak(w, 70, 620, 300, 330, '#6A3A6E', '#F8CFA4', 4),
    peak(w, 690, 620, 300, 370, '#643668', '#F8CFA4', 9),
    cranes(620, 170, 0.6),
    mistBand(w, 375, 520, 1000, 130, '#FFE9CC', 0.95),
    flag(w, 22, 540, '#2C9C86'),
    place('translate(750 0) scale(-1 1)', flag(w, 22, 540, '#C24A44')),
    terrace(w, {
      y: 890,
      wide: 640,
      deep: 116,
      wall: 460,
      top: ['#A46A7E', '#7A4A6C', '#6A3F66'],
      stone: ['#573358', '#33224A', '#1D1736'],
    }),
    terrace(w, {
      y: 708,
      wide: 480,
      deep: 96,
      wall: 86,
      top: ['#D09480', '#A8687A', '#8E5672'],
      stone: ['#7A4666', '#5A355C'],
    }),
    terrace(w, {
      y: 500,
      wide: 352,
      deep: 72,
      wall: 74,
      top: ['#FBDDB0', '#EDB48E', '#D08E80'],
      stone: ['#A8607A', '#7A4468'],
      railed: true,
    }),
    belfry(w),
    fill('M0 960H750V1334H0Z', w.fadeDown('#171230', 0, 0.85)),
  ].join('');
};

/** Goes on above them: a fifth of the size of 750 x 760, as nothing in it has an edge. */
const terraceSky: Painter = (w) =>
  place(
    'scale(.2)',
    fill('M0 0H750V760H0Z', w.down('#0B0D26', '#1A1C44')),
    dot(375, 1060, 380, w.glow('#FFE3A0', 0.95)),
  );

/** Whoever comes: nothing but a shape against the moon, and two eyes. */
const unknown =
  (id: string, being: Being): Painter =>
  (w) => {
    // Every six-digit colour that ends an attribute becomes one dark tone, which leaves only the
    // outline. The outer svg tags are then cut off, so that the shape can sit in a group together
    // with the eyes.
    const shape = standing(id, 0, being)
      .replace(/#[\dA-Fa-f]{6}"/g, '#2E1D46"')
      .replace(/^<svg[^>]*>|<\/svg>$/g, '');
    const eye = (x: number): string =>
      dot(x, -128, 11, w.glow('#FFD98A', 0.9)) +
      fill(at`M${x - 6} -130Q${x} -134 ${x + 7} -128Q${x} -125 ${x - 6} -130Z`, '#FFF5C2');
    // Only the man gets eyes; the woman stays a plain silhouette.
    return place('translate(120 240)', shape, being === 'man' ? eye(-3) + eye(17) : '');
  };

/** A round shield for a face in its middle, 0.76 of its width. */
const medal =
  (rim: readonly string[], edge: string, ground: readonly string[]): Painter =>
  (w) => {
    const petals = Array.from({ length: 8 }, (_, i) =>
      place(`rotate(${i * 45} 60 60)`, fill('M48 7Q60 -4 72 7L66 14H54Z', w.down(...rim))),
    );
    // The petals come first, so the disc of radius 54 hides their inner ends and only the tips
    // look out. The ground is 92 wide, which leaves the space for the face.
    return [
      ...petals,
      dot(60, 60, 54, w.down(...rim)),
      ring(60, 60, 54, edge, 2.4),
      dot(60, 60, 46, w.down(...ground)),
      ring(60, 60, 46, edge, 1.6, 0.8),
    ].join('');
  };

/**
 * Strands from widest to narrowest, each with its colour and width. They are drawn in this order,
 * so a wide one placed later would hide those before it.
 */
const silks = {
  Gold: [
    ['#7A3A20', 11],
    ['#FFC65A', 7],
    ['#FFF1BE', 2],
  ],
  Lost: [
    ['#2C2444', 7],
    ['#8A84A4', 3.4],
  ],
  Open: [
    ['#3A2C5A', 9],
    ['#BFFFE6', 4],
  ],
} as const;

/** Silk that leads up to the right: `knot` below its end it turns. */
const silk =
  (kind: keyof typeof silks, across: number, high: number, knot: number): Painter =>
  () => {
    // For the four kind the thread climbs from (10, 110) to y 86, rounds the corner to (32, 64),
    // runs right to 104 and goes up to 0. The corner takes 22 units each way, so across should be
    // at least 32 and high at least knot + 22.
    const way = at`M10 ${high}V${knot + 22}Q10 ${knot} 32 ${knot}H${across}V0`;
    const threads = silks[kind].map(([colour, width]) => line(way, colour, width));
    // The second strand becomes a row of dots by adding attributes before its closing mark. It
    // depends on line returning a tag that ends in />, and on the bright strand being second in
    // the list. Round ends lengthen each dash of 2 by the strand's width of 4.
    if (kind === 'Open') threads[1] = threads[1]!.replace('/>', ' stroke-dasharray="2 12" stroke-linecap="round"/>');
    return threads.join('');
  };

/**
 * The width of 60 leaves 7 beyond the thread's centre at 53, enough for half of the widest strand,
 * 5.5. The height equals high, so the silk runs from edge to edge.
 */
const eight = (kind: keyof typeof silks) => [[60, 160], silk(kind, 53, 160, 78)] as const;
const four = (kind: keyof typeof silks) => [[112, 110], silk(kind, 104, 110, 64)] as const;

export const terracePictures = {
  bellTerraces: [[750, 1334], bellTerraces],
  terraceSky: [[150, 152], terraceSky],
  unknownRival: [[240, 260], unknown('9001-11', 'man')],
  unknownBeauty: [[240, 260], unknown('5030', 'woman')],
  medalIn: [[120, 120], medal(['#FFF1BE', '#E3B552', '#A8741E'], '#FFF5C2', ['#2F7470', '#123A3B'])],
  medalOut: [[120, 120], medal(['#8E8AA0', '#5F5A78', '#46415F'], '#A9A4BC', ['#4A4664', '#2C2844'])],
  boutLight: [[240, 240], (w) => oval(120, 120, 120, 120, w.glow('#FFE3A0', 0.75))],
  silkEightGold: eight('Gold'),
  silkEightLost: eight('Lost'),
  silkEightOpen: eight('Open'),
  silkFourGold: four('Gold'),
  silkFourLost: four('Lost'),
  silkFourOpen: four('Open'),
} as const satisfies Record<string, readonly [readonly [number, number], Painter]>;
