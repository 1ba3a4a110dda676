import { cream, gold, lighter } from '../palette';
import { dot, evenTurns, fill, oval, place, ring } from '../svg';
import type { Piece, Plan } from './plan';

/** Water leaps from the wheels to both sides. */
const splash: Plan = {
  colour: '#9FEBE0',
  frames: 18,
  pieces: (_, colour) =>
    Object.fromEntries(
      Array.from({ length: 14 }, (_, i): [string, Piece] => {
        const side = i % 2 ? 1 : -1;
        const [far, high, start] = [16 + ((i * 17) % 42), 90 + ((i * 53) % 110), (i * 5) % 7];
        return [
          `drop${i}`,
          {
            x: side * (270 - ((i * 29) % 50)),
            y: 190,
            drawing: oval(0, 0, 5 + (i % 3) * 2, 8 + (i % 3) * 3, i % 3 ? colour : '#FFFFFF'),
            keys: [
              { at: 0, opacity: 0 },
              { at: start, opacity: 0 },
              { at: start + 2, opacity: 0.9, x: side * far * 0.2, y: -high * 0.5 },
              { at: start + 5, opacity: 0.9, x: side * far * 0.6, y: -high },
              { at: 17, opacity: 0, x: side * far, y: 10 },
              { at: 18, opacity: 0 },
            ],
          },
        ];
      }),
    ),
};

/** The best of all: light turns, and gold leaps up and rains down. */
const jackpot: Plan = {
  colour: gold,
  frames: 54,
  pieces: (w, colour) => ({
    halo: {
      drawing: dot(0, 0, 300, w.glow(lighter(colour, 0.4), 1)),
      glows: true,
      keys: [
        { at: 0, wide: 0.1, high: 0.1, opacity: 0 },
        { at: 6, wide: 1, high: 1, opacity: 0.9 },
        { at: 42, wide: 1.1, high: 1.1, opacity: 0.8 },
        { at: 54, wide: 1.4, high: 1.4, opacity: 0 },
      ],
    },
    rays: {
      drawing: evenTurns(16)
        .map((turn, i) =>
          place(
            `rotate(${turn})`,
            fill(`M-4 -40L${-16 - (i % 2) * 8} -340H${16 + (i % 2) * 8}L4 -40Z`, w.fadeDown(cream, 0, 0.75)),
          ),
        )
        .join(''),
      glows: true,
      keys: [
        { at: 0, wide: 0.2, high: 0.2, opacity: 0 },
        { at: 8, opacity: 1, turn: 10 },
        { at: 44, opacity: 0.9, turn: 50 },
        { at: 54, opacity: 0, turn: 60, wide: 1.3, high: 1.3 },
      ],
    },
    ...Object.fromEntries(
      Array.from({ length: 18 }, (_, i): [string, Piece] => {
        const [far, high, start] = [((i * 71) % 520) - 260, 180 + ((i * 47) % 150), (i * 3) % 12];
        return [
          `coin${i}`,
          {
            drawing:
              dot(0, 0, 13, '#A8741A') +
              dot(0, -1, 11, colour) +
              ring(0, -1, 7, cream, 2) +
              fill('M-3 -4H3V2H-3Z', '#A8741A'),
            keys: [
              { at: 0, opacity: 0 },
              { at: start, opacity: 0, wide: 0.4, high: 0.4 },
              { at: start + 4, opacity: 1, x: far * 0.3, y: -high * 0.7 },
              { at: start + 12, opacity: 1, x: far * 0.7, y: -high, wide: 0.2 },
              { at: start + 20, opacity: 1, x: far * 0.9, y: -high * 0.5 },
              { at: start + 34, opacity: 0, x: far, y: 260, wide: 0.3 },
              { at: 54, opacity: 0 },
            ],
          },
        ];
      }),
    ),
  }),
};

/** A star that breathes, with rays that turn slowly. */
const pulse: Plan = {
  colour: '#CFE3FF',
  frames: 120,
  pieces: (w, colour) => ({
    glow: {
      drawing: dot(0, 0, 96, w.glow(colour, 0.9)),
      glows: true,
      keys: [
        { at: 0, opacity: 0.7 },
        { at: 60, wide: 1.2, high: 1.2, opacity: 1 },
        { at: 120, opacity: 0.7 },
      ],
    },
    rays: {
      drawing: evenTurns(8)
        .map((turn, i) =>
          place(`rotate(${turn})`, fill(`M-7 0L0 ${i % 2 ? -58 : -84}L7 0Z`, i % 2 ? cream : '#FFFFFF', 0.9)),
        )
        .join(''),
      glows: true,
      keys: [{ at: 0 }, { at: 60, turn: 22.5, wide: 0.9, high: 0.9 }, { at: 120, turn: 45 }],
    },
    heart: { drawing: dot(0, 0, 20, w.round('#FFFFFF', cream, gold)), keys: [{ at: 0 }, { at: 120 }] },
  }),
};

/** Light runs into the middle, and breaks out of it. */
const gather: Plan = {
  colour: '#BFD8FF',
  frames: 66,
  pieces: (w, colour) => ({
    ...Object.fromEntries(
      Array.from({ length: 16 }, (_, i): [string, Piece] => {
        const turn = (i * 360) / 16;
        const [x, y] = [Math.cos, Math.sin].map((way) => way((turn * Math.PI) / 180) * 300) as [number, number];
        const start = (i * 7) % 22;
        return [
          `streak${i}`,
          {
            drawing: place(`rotate(${turn})`, fill('M0 0C30 -5 80 -4 130 0C80 4 30 5 0 0Z', i % 3 ? colour : cream)),
            glows: true,
            keys: [
              { at: 0, x, y, opacity: 0 },
              { at: start, x, y, opacity: 0 },
              { at: start + 8, x: x * 0.7, y: y * 0.7, opacity: 0.9 },
              { at: start + 26, x: 0, y: 0, wide: 0.2, high: 0.2, opacity: 0 },
              { at: 66, opacity: 0 },
            ],
          },
        ];
      }),
    ),
    light: {
      drawing: dot(0, 0, 170, w.glow('#FFFFFF', 1)),
      glows: true,
      keys: [
        { at: 0, wide: 0.1, high: 0.1, opacity: 0 },
        { at: 46, wide: 0.7, high: 0.7, opacity: 0.9 },
        { at: 51, wide: 0.3, high: 0.3, opacity: 1 },
        { at: 56, wide: 2.4, high: 2.4, opacity: 1 },
        { at: 66, wide: 3, high: 3, opacity: 0 },
      ],
    },
    wave: {
      drawing: ring(0, 0, 120, cream, 7) + ring(0, 0, 132, colour, 3),
      keys: [
        { at: 0, wide: 0.1, high: 0.1, opacity: 0 },
        { at: 50, wide: 0.1, high: 0.1, opacity: 0 },
        { at: 53, wide: 0.7, high: 0.7, opacity: 1 },
        { at: 66, wide: 2.6, high: 2.6, opacity: 0 },
      ],
    },
  }),
};

export const lotteryEffects: Readonly<Record<string, Plan>> = { splash, jackpot, pulse, gather };
