/*
 * Paints the ground where two sides meet and the marks their fighters stand on. The ground is
 * built from back to front, with sky, mountains and standards first, then the terrace, its two
 * tinted halves and the way between them, and the belfry last. The marks share one size and one
 * centre, so one can take another's place without a shift.
 */
import { ridge } from '../mountain';
import { cream, darker, gold, lighter, oldGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { belfry } from './bellTerraces';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/**
 * Filled and then outlined from the same path, so cloth and golden hem cannot drift apart.
 */
const CLOTH = 'M10 208H98V440L54 412L10 440Z';
/**
 * A size of -1 mirrors the whole standard about its pole. At 26 the cloth spans 36 to 124, and at
 * 724 with -1 it spans 626 to 714, the same distance from the middle.
 */
const standard = (w: Washes, x: number, tone: string, size: number): string =>
  place(
    at`translate(${x} 0) scale(${size} 1)`,
    line('M0 560V196', '#3A2A44', 9),
    line('M0 202H104', '#3A2A44', 7),
    dot(0, 192, 10, w.down('#FFE9A8', oldGold)),
    fill(CLOTH, w.down(lighter(tone, 0.12), tone, darker(tone, 0.4))),
    line(CLOTH, gold, 3),
    line('M20 218H88V420M20 218V420', gold, 1.4, 0.6),
  );

/**
 * The level joints break off at the edges of the middle way, which widens downwards: 331 to 419 at
 * y = 540, but 302 to 448 at y = 782. Whoever reshapes the way must move these ends too.
 */
const JOINTS =
  'M0 540H331M419 540H750M0 600H324M426 600H750M0 680H314M436 680H750M0 782H302M448 782H750M230 494L40 940M110 498L-160 940M520 494L710 940M640 498L910 940';
/**
 * The gaps grow from 36 to 86 towards the viewer, which makes the way look as if it recedes.
 */
const STEPS = 'M334 520H416M330 556H420M325 600H425M318 654H432M310 718H440M300 794H450M290 880H460';

/** A terrace, half jade, half cinnabar, and between them the way to the bell that both want. */
const versusGround: Painter = (w) =>
  [
    fill('M0 0H750V540H0Z', w.down('#1B1E48', '#4A3A7A', '#A0628A', '#F0A08A', '#FBD9A4')),
    sprinkle('versus', 34, 10, 240, 2, cream),
    dot(375, 300, 320, w.glow('#FFE3A0', 0.85)),
    ring(375, 300, 196, gold, 1.8, 0.6),
    ring(375, 300, 240, cream, 1.4, 0.35),
    fill(ridge(-20, 300, 800, 240, 17, 5), w.fadeDown('#7A4A80', 0.7, 0.1)),
    peak(w, 110, 560, 300, 260, '#5A3F78', '#F6C9A6', 4),
    peak(w, 650, 560, 300, 290, '#643F72', '#F6C9A6', 9),
    mistBand(w, 375, 510, 980, 130, '#FFE6C8', 0.95),
    standard(w, 26, '#1C8A72', 1),
    standard(w, 724, '#B23A3A', -1),
    fill('M0 506C150 488 600 488 750 506V940H0Z', w.down('#F8E4C6', '#EBCBAE', '#C49A9A', '#8A6488')),
    fill('M0 506C120 492 250 490 338 490L290 940H0Z', w.down('#8FE0BE', '#1C8A72'), 0.34),
    fill('M750 506C630 492 500 490 412 490L460 940H750Z', w.down('#FFB09A', '#A12A2A'), 0.3),
    fill('M338 490H412L470 940H280Z', w.down('#FFF3D0', '#F0CF9A', '#C79A7A')),
    line('M338 490L280 940M412 490L470 940', gold, 3, 0.9),
    line(JOINTS, '#FFFBEA', 2, 0.3),
    oval(375, 500, 230, 40, w.glow('#FFE9A8', 0.9)),
    line(STEPS, '#A6745A', 2, 0.6),
    line('M0 506C150 488 600 488 750 506', gold, 3, 0.9),
    place('translate(0 30)', belfry(w)),
  ].join('');

/** A place of the line-up: stone in its side's colour; dashed where nobody stands. */
const spot =
  (tone: string): Painter =>
  (w) =>
    oval(75, 38, 68, 24, darker(tone, 0.55), 0.9) +
    oval(75, 32, 68, 24, w.down(lighter(tone, 0.5), tone)) +
    ellipse(75, 32, 68, 24, gold, 2.6, 1) +
    ellipse(75, 32, 52, 17, '#FFFBEA', 1.6, 0.6);
/**
 * The dashes are put in by replacing the closing of the ellipse's tag, so this rests on ellipse
 * returning a self-closing element. The replacement binds tighter than the plus and leaves the
 * filled oval alone.
 */
const spotFree: Painter = () =>
  oval(75, 32, 62, 22, '#241C3C', 0.28) +
  ellipse(75, 32, 62, 22, '#FFF3D0', 3, 0.9).replace('/>', ' stroke-dasharray="10 9"/>');

export const versusPictures = {
  versusGround: [[750, 940], versusGround],
  spotOwn: [[150, 64], spot('#2CA584')],
  spotFoe: [[150, 64], spot('#C9504A')],
  spotFree: [[150, 64], spotFree],
} as const satisfies Record<string, readonly [readonly [number, number], Painter]>;
