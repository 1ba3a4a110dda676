/*
 * Describes light effects as plain data: a colour, a length in frames, and a function that draws
 * the parts and lists their key frames. Nothing is drawn until a caller hands that function its
 * washes and a colour. Key times run from 0 to the plan's frame count, so the two must change
 * together. In lineSign, ringSign, swap and spark the last pose looks like the first, so they can
 * repeat without a jump, while beam ends with its parts at opacity 0.
 */
import { cream, gold } from '../palette';
import { dot, fill, line, place, ring } from '../svg';
import type { Plan } from './plan';

const arrow = 'M0 -37L12 -23H5V-16H-5V-23H-12Z';
/**
 * Drawn around the origin and alike after each quarter turn, so it can be scaled and turned in
 * place. The turns by 90 and 180 degrees below end on the same picture for that reason.
 */
const star = 'M0 -16C1.6 -4 4 -1.6 16 0C4 1.6 1.6 4 0 16C-1.6 4 -4 1.6 -16 0C-4 -1.6 -1.6 -4 0 -16Z';

/** Two arrows, up and down: a tile that clears its line. */
const lineSign: Plan = {
  colour: cream,
  frames: 30,
  pieces: (w, colour) => ({
    glow: {
      drawing: fill('M-8 -36H8V36H-8Z', w.across('#FFFFFF', colour, '#FFFFFF'), 0.5),
      glows: true,
      keys: [
        { at: 0, opacity: 0.35 },
        { at: 15, opacity: 0.9 },
        { at: 30, opacity: 0.35 },
      ],
    },
    up: {
      drawing: fill(arrow, '#FFFFFF') + line(arrow, '#7A4A12', 2),
      keys: [{ at: 0 }, { at: 15, y: -4 }, { at: 30 }],
    },
    down: {
      drawing: place('scale(1 -1)', fill(arrow, '#FFFFFF'), line(arrow, '#7A4A12', 2)),
      keys: [{ at: 0 }, { at: 15, y: 4 }, { at: 30 }],
    },
  }),
};

/** Light turns around a tile, or around an icon that is new. */
const ringSign: Plan = {
  colour: gold,
  frames: 60,
  pieces: (_, colour) => ({
    ring: {
      drawing: ring(0, 0, 37, '#7A4A12', 7, 0.5) + ring(0, 0, 37, '#FFFFFF', 4) + ring(0, 0, 31, colour, 2),
      keys: [{ at: 0 }, { at: 30, wide: 1.07, high: 1.07 }, { at: 60 }],
    },
    sparks: {
      drawing: [0, 90, 180, 270]
        .map((turn) => place(`rotate(${turn}) translate(37 0) scale(.7)`, fill(star, '#FFFFFF')))
        .join(''),
      glows: true,
      keys: [{ at: 0 }, { at: 30, turn: 90 }, { at: 60, turn: 180 }],
    },
  }),
};

/** Light runs from the middle to both ends of a row. */
const beam: Plan = {
  colour: '#BFF6FF',
  frames: 15,
  pieces: (w, colour) => {
    // Half of the beam, 330 long, with its blunt end at the origin, so widening it pushes only the
    // tip outwards: 0.1 gives 33, 2 gives 660. The left half reuses it through a flip inside the
    // drawing. That flip does not reach the keys, which is why x is 160 on one side and -160 on
    // the other.
    const dart = fill('M0 -22C120 -20 240 -10 330 0C240 10 120 20 0 22Z', w.across('#FFFFFF', colour));
    return {
      flash: {
        drawing: dot(0, 0, 66, w.glow('#FFFFFF', 1)),
        glows: true,
        keys: [
          { at: 0, wide: 0.4, high: 0.4 },
          { at: 4, wide: 1.2, high: 1.2 },
          { at: 15, opacity: 0 },
        ],
      },
      right: {
        drawing: dart,
        glows: true,
        keys: [
          { at: 0, wide: 0.1 },
          { at: 6, wide: 2 },
          { at: 15, x: 160, wide: 2.2, high: 0.1, opacity: 0 },
        ],
      },
      left: {
        drawing: place('scale(-1 1)', dart),
        glows: true,
        keys: [
          { at: 0, wide: 0.1 },
          { at: 6, wide: 2 },
          { at: 15, x: -160, wide: 2.2, high: 0.1, opacity: 0 },
        ],
      },
    };
  },
};

/** Two tiles that could change places. */
const swap: Plan = {
  colour: gold,
  frames: 36,
  // The colour argument is not taken: the washes name gold and a pale yellow themselves.
  pieces: (w) => ({
    glow: {
      drawing: dot(0, 0, 62, w.glow('#FFF3C4', 0.8)),
      glows: true,
      keys: [
        { at: 0, opacity: 0.3 },
        { at: 18, opacity: 1 },
        { at: 36, opacity: 0.3 },
      ],
    },
    arrows: {
      drawing:
        fill('M0 -46L20 -22H8V22H20L0 46L-20 22H-8V-22H-20Z', w.down('#FFFFFF', gold)) +
        line('M0 -46L20 -22H8V22H20L0 46L-20 22H-8V-22H-20Z', '#7A4A12', 2.4),
      keys: [
        { at: 0, high: 0.86 },
        { at: 18, high: 1.12 },
        { at: 36, high: 0.86 },
      ],
    },
  }),
};

/** A spark with a tail, pointing down. */
const spark: Plan = {
  colour: '#FFE9A8',
  frames: 12,
  // The tail's root lies on the origin, under the head, so stretching it by 1.15 moves its tip
  // from -150 to -172.5 and opens no gap.
  pieces: (w, colour) => ({
    tail: {
      drawing: fill('M-18 0C-14 -70 -6 -120 0 -150C6 -120 14 -70 18 0Z', w.fadeDown(colour, 0, 0.9)),
      glows: true,
      keys: [{ at: 0 }, { at: 6, high: 1.15 }, { at: 12 }],
    },
    head: {
      drawing: dot(0, 0, 40, w.glow('#FFFFFF', 1)) + place('scale(1.6)', fill(star, '#FFFFFF')),
      glows: true,
      keys: [{ at: 0 }, { at: 6, wide: 1.15, high: 1.15, turn: 45 }, { at: 12, turn: 90 }],
    },
  }),
};

/**
 * The constants' names become the keys, so renaming a constant renames its effect.
 */
export const mirrorEffects: Readonly<Record<string, Plan>> = { lineSign, ringSign, beam, swap, spark };
