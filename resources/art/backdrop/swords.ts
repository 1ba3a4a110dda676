/*
 * Paints a hill of planted swords, the sky above it, a glowing pad and four slabs with a sword on
 * them, as strings of SVG. A painter receives a Washes, asks it for colour washes and joins shapes
 * with +, so the order of the terms is the paint order and later shapes cover earlier ones. One
 * sword drawing serves both the hill and the slabs, moved and scaled around its foot. The sky
 * repeats the hill's glow 760 lower, at 330 + 760 = 1090, so that the light carries on across the
 * join.
 */
import { ridge } from '../mountain';
import { cinnabar, cream, darker, gold, lighter, oldGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { pine, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { cloud, sprinkle } from './parts';
import { roadPart, stops } from './stageRoad';

/**
 * Steel, edge, grip and silk, in the order in which blade unpacks them. The row is kind % 4, so a
 * fifth row would never be picked unless that 4 grows too.
 */
const blades = [
  ['#DCEBE6', '#5F8F92', '#7A4B36', cinnabar],
  ['#F3E3B0', '#A9772C', '#2B3A52', '#2CB48B'],
  ['#A9D8CC', '#2F6F70', '#5A362C', gold],
  ['#D9D2DE', '#6F6890', '#3A2A40', '#B07AE0'],
] as const;
/**
 * There are three guards for four rows of colours: kind 3 takes the last colours but guard 3 % 3 =
 * 0. They lie where the steel ends (-130) and the grip begins (-134), and hide that joint.
 */
const guards = [
  'M-30 -136C-20 -148 20 -148 30 -136L24 -128H-24Z',
  'M-34 -146L-14 -138H14L34 -146L26 -126H-26Z',
  'M0 -150C20 -150 34 -142 30 -130C16 -136 -16 -136 -30 -130C-34 -142 -20 -150 0 -150Z',
] as const;

/** A sword thrust into the ground at (0, 0), 200 high. */
function blade(w: Washes, kind: number): string {
  // The ! relies on a whole kind of zero or more; -1 % 4 is -1, which finds no row.
  const [steel, edge, grip, silk] = blades[kind % 4]!;
  return (
    fill('M-12 4L-13 -130H13L12 4Q0 10 -12 4Z', w.across(lighter(steel, 0.4), steel, edge)) +
    fill('M0 6V-130H13L12 4Q6 8 0 6Z', edge, 0.55) +
    line('M0 -126V-20', darker(edge, 0.2), 2, 0.6) +
    fill('M-6 -184H6V-134H-6Z', grip) +
    line('M-6 -176L6 -170M-6 -164L6 -158M-6 -152L6 -146', gold, 2, 0.8) +
    fill(guards[kind % 3]!, w.down('#FFE9A8', oldGold)) +
    dot(0, -190, 9, w.slant('#FFE9A8', oldGold)) +
    dot(0, -190, 4, silk) +
    fill('M6 -190C22 -186 18 -170 26 -150L20 -152L17 -146L13 -152C14 -168 12 -178 4 -184Z', silk)
  );
}

/**
 * The mound comes last because it has to cover the tip. The turn is applied inside the translate,
 * so the sword pivots on (x, y) and its foot stays in place at any angle.
 */
const stuck = (w: Washes, x: number, y: number, size: number, turn: number, kind: number): string =>
  oval(x, y + 2, 40 * size, 9 * size, '#0B2226', 0.45) +
  place(at`translate(${x} ${y}) rotate(${turn}) scale(${size})`, blade(w, kind)) +
  fill(at`M${x - 28 * size} ${y + 6 * size}Q${x} ${y - 14 * size} ${x + 28 * size} ${y + 6 * size}Z`, '#3F7F74');

/** Grass, broken blades, and the lights that watch over them. */
const growth = (w: Washes): string =>
  Array.from({ length: 44 }, (_, i) => {
    // A Seed for each index keeps the tufts independent: one that is skipped, or that draws an
    // extra number for its turn, does not shift the others.
    const seed = new Seed('tuft', i);
    const x = seed.between(10, 740);
    const y = seed.between(560, 1150);
    // Lower means nearer and so larger: about 0.57 at y = 560 and 1.22 at y = 1150.
    const s = 0.5 + (y - 500) / 900;
    // Leaves a clear circle of radius 84 around a point 10 below each stop.
    if (stops.some(([sx, sy]) => Math.hypot(sx - x, sy + 10 - y) < 84)) return '';
    // Tested before the sevens, so i = 35, which divides by both, becomes a light and not a broken
    // blade.
    if (i % 5 === 0) return dot(x, y - 30, 16, w.glow('#FFE9A8', 0.8)) + dot(x, y - 30, 2.6, '#FFFBEA');
    if (i % 7 === 0)
      return place(
        at`translate(${x} ${y}) rotate(${seed.between(-30, 30)}) scale(${s})`,
        fill('M-6 2L-7 -34L2 -26L7 -40L6 2Z', w.across('#DCEBE6', '#5F8F92')),
      );
    const tuft =
      at`M${x} ${y}q${-6 * s} ${-12 * s} ${-10 * s} ${-16 * s}M${x} ${y}q${s} ${-16 * s} ${3 * s} ${-22 * s}` +
      at`M${x} ${y}q${8 * s} ${-10 * s} ${13 * s} ${-13 * s}`;
    return line(tuft, '#8FC7A8', 2.4, 0.6);
  }).join('');

/** The hill where nobody draws a sword, with a bare road over it. */
const tomb: Painter = (w) => {
  // The path must run from x = 0 to x = 750 and stay open: the fill closes it down to the bottom
  // edge, while the gold line follows the crest alone.
  const hill = (path: string, top: string, foot: string): string =>
    fill(`${path}V1334H0Z`, w.down(top, foot)) + line(path, gold, 2.2, 0.75);
  // A hill covers whatever was painted before it below its crest. The great sword stands at y =
  // 500 behind a crest of 486 and so seems sunk into the ground.
  return (
    fill('M0 0H750V760H0Z', w.down('#0E1B30', '#17384A', '#3B7C80', '#A9CDB4', '#F3E6BE')) +
    dot(392, 330, 380, w.glow('#FFF1BE', 0.7)) +
    dot(392, 320, 196, w.down('#FFFBE6', '#F6DFA2')) +
    ring(392, 320, 214, gold, 1.8, 0.7) +
    ring(392, 320, 256, cream, 1.4, 0.35) +
    sprinkle('tomb', 30, 20, 240, 2.4, cream) +
    fill(ridge(-10, 300, 770, 300, 6, 4), w.fadeDown('#2E6A74', 0.75, 0)) +
    peak(w, 110, 640, 290, 380, '#1F5A62', '#B9D6BE', 4) +
    peak(w, 676, 640, 300, 420, '#1C4F5C', '#B9D6BE', 7) +
    mistBand(w, 392, 560, 900, 150, '#EAF1D8') +
    place('translate(392 500) scale(1.8)', blade(w, 1)) +
    hill('M0 600C110 548 250 492 392 486C540 492 660 540 750 590', '#5E9C8C', '#2F6E6C') +
    stuck(w, 262, 524, 0.62, -12, 0) +
    stuck(w, 520, 522, 0.66, 10, 3) +
    stuck(w, 598, 548, 0.46, -8, 2) +
    stuck(w, 640, 570, 0.7, 14, 0) +
    mistBand(w, 560, 650, 520, 90, '#DDEBD6', 0.8) +
    hill('M0 700C130 640 300 690 440 706C580 722 660 690 750 664', '#4D8F84', '#245C60') +
    stuck(w, 668, 748, 1.05, 9, 1) +
    stuck(w, 36, 742, 0.7, -8, 2) +
    mistBand(w, 160, 850, 520, 100, '#CFE3D2', 0.7) +
    hill('M0 880C120 850 250 900 420 916C560 930 660 870 750 850', '#438479', '#1B4A52') +
    stuck(w, 46, 944, 1.1, -9, 3) +
    stuck(w, 128, 930, 0.6, 7, 0) +
    pine(w, 738, 890, 0.9) +
    hill('M0 1036C140 1000 300 1050 460 1030C590 1014 680 1050 750 1040', '#3A776F', '#0F2C38') +
    rock(w, 690, 1120, 1.2) +
    rock(w, 160, 1060, 0.8) +
    growth(w) +
    stops
      .slice(1)
      .map((_, i) => roadPart(i, false))
      .join('') +
    cloud(w, -50, 660, 150, 34, 3, 0.8) +
    fill('M0 1120H750V1334H0Z', w.fadeDown('#101425', 0, 1))
  );
};

/** Goes on above it: a fifth of the size of 750 x 760, as nothing in it has an edge. */
const sky: Painter = (w) =>
  place(
    'scale(.2)',
    fill('M0 0H750V760H0Z', w.down('#0A1222', '#0E1B30')),
    dot(392, 1090, 380, w.glow('#FFF1BE', 0.7)),
  );

/**
 * Shadow, side and top are ovals stacked upwards from y = 186 to 173; the 7 between the last two
 * is the visible thickness.
 */
const slab = (w: Washes, top: string, foot: string, rim: string): string =>
  oval(70, 186, 62, 20, '#0B2226', 0.4) +
  oval(70, 180, 58, 19, foot) +
  oval(70, 173, 58, 19, w.down(lighter(top, 0.4), top)) +
  `<ellipse cx="70" cy="173" rx="50" ry="15" fill="none" stroke="${rim}" stroke-width="2"/>`;

/**
 * At scale .8 the pommel ends near 174 - 199 * .8 = 15, just inside the 210 high picture.
 */
const grave =
  (kind: number): Painter =>
  (w) =>
    dot(70, 110, 70, w.glow('#FFE9A8', 0.55)) +
    slab(w, '#F3E6BE', '#A9772C', oldGold) +
    place('translate(70 174) scale(.8)', blade(w, kind));

/**
 * The dark oval lies 10 below the light one and shows as the pad's edge.
 */
const pad: Painter = (w) =>
  oval(110, 60, 108, 44, w.glow('#FFF5C2', 1)) +
  oval(110, 68, 74, 25, '#0D6E61') +
  oval(110, 58, 74, 25, w.down('#8FF0CF', '#2CB48B')) +
  '<ellipse cx="110" cy="58" rx="62" ry="19" fill="none" stroke="#FFF5C2" stroke-width="3"/>' +
  `<ellipse cx="110" cy="58" rx="92" ry="34" fill="none" stroke="${gold}" stroke-width="2.4"/>`;

/** The tomb of swords: its hill, and a sword on its slab for each stage. */
export const swordPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  swordHill: [[750, 1334], tomb],
  swordSky: [[150, 152], sky],
  swordPad: [[220, 110], pad],
  ...Object.fromEntries([0, 1, 2, 3].map((kind) => [`swordGrave${kind}`, [[140, 210], grave(kind)] as const])),
};
