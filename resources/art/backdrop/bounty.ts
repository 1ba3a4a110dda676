/*
 * Paints two full-height scenes, a street with a notice board and a passage under rock, and the
 * small pieces that go with them. The sheet and the gate have one common size, and each has an
 * outline of that size with nothing painted inside it, so it can lie on top and mark a choice.
 * Scenes are built back to front. Torn edges and rock slabs take their numbers from a Seed made
 * anew in each call, so one drawing does not continue another's sequence.
 */
import { cinnabar, cream, gold, ink, oldGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { flags, garland, sprinkle } from './parts';

/** The board under its own roof, where whoever is wanted hangs. */
const stand: Painter = (w) => {
  // Seams run from x 44 to 649 and stop 6 short of the board's top and bottom.
  const planks = Array.from({ length: 12 }, (_, i) => line(at`M${44 + i * 55} 268V980`, '#5A2E22', 2, 0.45));
  // Takes the left edge of a post 24 wide. The stone foot sticks out 6 on both sides and is
  // painted second, so it hides the post's lower end. Posts at 14 and 712 cover the board's edges
  // at 30 and 720.
  const post = (x: number): string =>
    fill(at`M${x} 232H${x + 24}V1064H${x}Z`, w.across('#D9584E', '#8E2430', '#4E1826')) +
    fill(at`M${x - 6} 1046H${x + 30}V1072H${x - 6}Z`, w.down('#C8C2AE', '#6C7068'));
  return (
    fill('M30 262H720V986H30Z', w.down('#8E5A3C', '#6E4030', '#4E2C26')) +
    planks.join('') +
    line('M40 272H710V976H40Z', gold, 3, 0.7) +
    post(14) +
    post(712) +
    roof(w, 375, 262, 400, 96)
  );
};

/** A street at night before the office, where names change quickly. */
const street: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#0C1A34', '#1E3A5C', '#3C6A78', '#24404A')) +
  sprinkle('bounty', 60, 10, 300, 2.2, '#FFFFFF') +
  dot(590, 120, 120, w.glow('#FFF1BE', 0.6)) +
  dot(590, 120, 46, '#FFF6D6') +
  peak(w, 120, 460, 300, 300, '#1A3A50', '#2E5E6C', 4) +
  peak(w, 650, 460, 280, 260, '#1A3A50', '#2E5E6C', 8) +
  flags(w, 960, '#1C2A34', '#54707A', '#0E1A22') +
  garland(w, 96, 34, 7) +
  stand(w) +
  lantern(w, 40, 330, 2.2) +
  lantern(w, 710, 330, 2.2) +
  mistBand(w, 375, 1030, 820, 90, '#BFE0DC', 0.35) +
  fill('M0 1060H750V1334H0Z', w.fadeDown(ink, 0, 1));

/** A sheet that somebody has torn down before. */
const sheet: Painter = (w) => {
  const seed = new Seed('sheet', 3);
  // Runs right to left, from x 184 down to 8, because it continues a path that has just come down
  // the right side. It is made once and used for both shadow and paper, so the two tear along the
  // same line; new draws for each would leave them mismatched.
  const torn = Array.from({ length: 12 }, (_, i) => at`L${184 - i * 16} ${306 - seed.between(0, 10)}`).join('');
  return (
    fill(`M8 12H188V308${torn}Z`, '#1A0E12', 0.4) +
    fill(`M4 6H184V304${torn}Z`, w.down('#FBF0D2', '#EBD7A6', '#D8BC84')) +
    fill('M12 14H176V52H12Z', w.down('#C9423C', '#9A2630')) +
    line('M12 58H176M12 236H176', '#9C6A3C', 1.6, 0.5) +
    dot(94, 8, 7, w.round('#FFE9B0', gold, oldGold)) +
    fill('M146 200H174V228H146Z', cinnabar, 0.42) +
    line('M150 204H170V224H150ZM155 210H165M155 214H165M155 218H165', '#FBF0D2', 1.8, 0.8)
  );
};

/**
 * Strokes one outline twice, wide and faint under narrow and solid, for a soft rim. Even the wide
 * stroke stays inside the picture, from 3.5 to 190.5 across.
 */
const frame =
  (colour: string): Painter =>
  () =>
    line('M8 8H186V308H8Z', colour, 9, 0.35) + line('M8 8H186V308H8Z', colour, 4);

/**
 * Slabs may reach past the picture's edge, and at 0.4 opacity they build up where they overlap.
 * The draws must stay in the order x, y, r, or the whole wall changes.
 */
const rock = (w: Washes, kind: string, colours: readonly [string, string]): string => {
  const seed = new Seed('passage', kind);
  return Array.from({ length: 26 }, () => {
    const x = seed.between(0, 750);
    const y = seed.between(120, 1300);
    const r = seed.between(40, 120);
    // Five corners around x y, lopsided on purpose of the factors: with r 100 at 300 500 they are
    // 200 500, 260 420, 360 440, 400 520 and 300 570.
    const d = at`M${x - r} ${y}L${x - r * 0.4} ${y - r * 0.8}L${x + r * 0.6} ${y - r * 0.6}L${x + r} ${y + r * 0.2}L${x} ${y + r * 0.7}Z`;
    return fill(d, w.slant(...colours), 0.4) + line(d, '#8FA8B4', 1, 0.12);
  }).join('');
};

/** Below the office: beams that hold the rock, and a light far off. */
const passage: Painter = (w) => {
  // Index 0 is the nearest frame. Depth comes from the numbers alone: frame 0 spans 23 to 727 with
  // its top at 196 and posts 26 wide, frame 3 spans 197 to 553 with its top at 328 and posts 14
  // wide.
  const beam = (i: number): string => {
    const half = 352 - i * 58;
    const top = 196 + i * 44;
    const wide = 26 - i * 4;
    const left = 375 - half;
    const right = 375 + half;
    // The right post swaps the two colours of the left one, which makes the pair symmetrical.
    return (
      fill(at`M${left} ${top}H${left + wide}V1334H${left}Z`, w.across('#8A5C3C', '#4A2E26')) +
      fill(at`M${right - wide} ${top}H${right}V1334H${right - wide}Z`, w.across('#4A2E26', '#8A5C3C')) +
      fill(at`M${left - 14} ${top - wide}H${right + 14}V${top}H${left - 14}Z`, w.down('#A8764C', '#5A3828'))
    );
  };
  // Frames go from 3 to 0 so that nearer ones cover farther ones, and the glow goes before them so
  // that they stand against it.
  return (
    fill('M0 0H750V1334H0Z', w.down('#0A0E1A', '#1E2A3A', '#2E3C48', '#121A26')) +
    rock(w, 'wall', ['#4A5E6C', '#1A2632']) +
    dot(375, 470, 330, w.glow('#FFCF7A', 0.75)) +
    [3, 2, 1, 0].map(beam).join('') +
    lantern(w, 100, 290, 2) +
    lantern(w, 650, 290, 2) +
    fill('M0 1020H750V1334H0Z', w.fadeDown(ink, 0, 1))
  );
};

/** A shut gate in the rock. */
const gate: Painter = (w) =>
  fill('M6 310V92A88 84 0 0 1 184 92V310Z', w.down('#8FA0A4', '#5A6C74', '#34424C')) +
  fill('M22 304V96A73 70 0 0 1 168 96V304Z', w.down('#1E2834', '#2E3A46')) +
  line('M22 304V96A73 70 0 0 1 168 96V304', gold, 2.4, 0.8) +
  fill('M22 228H168V304H22Z', w.down('#3A4854', '#232E3A')) +
  oval(95, 310, 88, 6, '#0A0E16', 0.5) +
  line('M14 250H22M168 250H176M10 200H20M170 200H180M10 150H20M170 150H180', '#2A3640', 3, 0.6);

const arch =
  (colour: string): Painter =>
  () =>
    line('M8 308V92A87 84 0 0 1 182 92V308Z', colour, 9, 0.35) + line('M8 308V92A87 84 0 0 1 182 92V308Z', colour, 4);

/**
 * The const assertion keeps this a pair; a plain array would be number[] and would not fit the
 * table below.
 */
const size = [194, 316] as const;

export const bountyPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  bountyStreet: [[750, 1334], street],
  bountySheet: [size, sheet],
  bountyChosen: [size, frame(gold)],
  passageRock: [[750, 1334], passage],
  passageGate: [size, gate],
  passageChosen: [size, arch(cream)],
};
