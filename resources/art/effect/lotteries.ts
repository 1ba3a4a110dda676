/*
 * Animates the scenes that go with a lottery: splashing water, a win in gold, a pulsing star,
 * light that gathers and bursts, a box that opens, and smoke. Drops, coins, sparks and streaks get
 * their place and timing from index arithmetic with remainders, so they look scattered yet come
 * out the same every time. Each piece's own start is added to its key times, and the largest start
 * must still leave room for the later fixed keys. The box is the only plan that also has a loop
 * for when it is at rest.
 */
import { cloudLine } from '../cloud';
import { cream, gold, jade, lighter, oldGold, paleGold } from '../palette';
import { dot, ellipse, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Piece, Plan } from './plan';

/** Water leaps from the wheels to both sides. */
const splash: Plan = {
  colour: '#9FEBE0',
  frames: 18,
  // Drop 3 as an example: side 1, far 25, high 139, start 1. It leaves from x = 233, is half way
  // up at frame 3 and at its top at 6, then falls to y = 10 by frame 17, 25 further out.
  pieces: (_, colour) =>
    Object.fromEntries(
      Array.from({ length: 14 }, (_, i): [string, Piece] => {
        // Even drops go left and odd ones right; the sign also turns the drift outwards on both
        // sides.
        const side = i % 2 ? 1 : -1;
        const far = 16 + ((i * 17) % 42);
        const high = 90 + ((i * 53) % 110);
        // Runs from 0 to 6, so the top of the leap comes at 11 at the latest and the keys stay in
        // order before 17. Where it is 0, two keys share frame 0, and they agree.
        const start = (i * 5) % 7;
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
  // Halo and rays swell in the first frames while the coins are thrown up, and all are gone by 54.
  // Every other ray is wider at its far end, 48 instead of 32, to keep the ring from looking
  // regular.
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
        // Sideways reach from -260 to 259, so the coins go to both sides without a separate sign.
        const far = ((i * 71) % 520) - 260;
        const high = 180 + ((i * 47) % 150);
        // Only 0, 3, 6 or 9 come out of this, so the coins rise in four waves. The last lands at 9
        // + 34 = 43, before the closing key at 54.
        const start = (i * 3) % 12;
        // Coin 1 has far -189, high 227 and start 3: it is at its top at frame 15, 132 to the
        // left, and has fallen to y = 260 at 37. Narrowing to 0.2 at the top shows it edge on, as
        // if it spun.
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
  // Glow and rays work against each other: at frame 60 the glow is largest and brightest while the
  // rays have shrunk to 0.9. The heart stays still and gives the eye a fixed middle.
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
  // Timed so that the parts hand over: the last streak reaches the middle at 47, the light shrinks
  // at 51 as if to draw breath, and bursts at 56. The wave breaks out between, from 50 on.
  pieces: (w, colour) => ({
    ...Object.fromEntries(
      Array.from({ length: 16 }, (_, i): [string, Piece] => {
        const turn = (i * 360) / 16;
        // The point at this angle on a circle of radius 300, cosine first and sine second. The map
        // returns a plain list of numbers, so the cast states that there are exactly two.
        const [x, y] = [Math.cos, Math.sin].map((way) => way((turn * Math.PI) / 180) * 300) as [number, number];
        // At most 21, reached by streak 3, which therefore arrives at 47.
        const start = (i * 7) % 22;
        // The streak is drawn from its origin outwards, so its head is the point that travels and
        // its tail trails behind. Streak 4 comes from straight below: it starts at frame 6 at y =
        // 300, is at 210 by 14 and in the middle at 32.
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

/** A jade box that is shaken, and opens. At rest it gleams now and then. It stands on (0, 0). */
const treasure: Plan = {
  colour: '#9FF0D2',
  frames: 54,
  idle: 90,
  // Frame 20 divides the scene: until then the box shakes shut, and afterwards the lid flies off,
  // the inside appears and the beam and sparks come out. At rest only the halo and the gleam move.
  pieces: (w, colour) => {
    const box = w.down('#4FD3A8', jade, '#14755C', '#0B4A3E');
    // Shared by body and lid, so that they shake as one. The body keeps the whole list, while the
    // lid takes the first five keys, up to frame 16, and then goes its own way. A key put in
    // before frame 16 would change which five the lid gets.
    const shake = [
      { at: 0 },
      { at: 4, turn: -5 },
      { at: 8, turn: 5 },
      { at: 12, turn: -6 },
      { at: 16, turn: 6 },
      { at: 20 },
      { at: 54 },
    ];
    // A single key that keeps a piece unseen throughout. What belongs to the opening uses it at
    // rest, and the gleam, which belongs to rest, uses it during the opening.
    const hidden = [{ at: 0, opacity: 0 }];
    // Inside and beam are listed before the body, and the lid after it. The idle keys run to 90,
    // the idle length of the plan, and end as they began so that the loop has no seam.
    return {
      halo: {
        y: -120,
        drawing: dot(0, 0, 210, w.glow(lighter(colour, 0.4), 0.9)),
        glows: true,
        keys: [
          { at: 0, wide: 0.6, high: 0.6, opacity: 0.4 },
          { at: 20, wide: 0.7, high: 0.7, opacity: 0.6 },
          { at: 30, wide: 1.5, high: 1.5, opacity: 1 },
          { at: 54, wide: 1.9, high: 1.9, opacity: 0 },
        ],
        idle: [
          { at: 0, wide: 0.7, high: 0.7, opacity: 0.4 },
          { at: 45, wide: 0.85, high: 0.85, opacity: 0.75 },
          { at: 90, wide: 0.7, high: 0.7, opacity: 0.4 },
        ],
      },
      inside: {
        drawing: oval(0, -134, 132, 24, w.down('#FFFFFF', cream, gold)) + ellipse(0, -134, 132, 24, oldGold, 4),
        keys: [{ at: 0, opacity: 0 }, { at: 20, opacity: 0 }, { at: 22 }, { at: 54 }],
        idle: hidden,
      },
      beam: {
        drawing: fill('M-120 -130L-210 -460H210L120 -130Z', w.fadeDown(cream, 0, 0.9)),
        glows: true,
        keys: [
          { at: 0, opacity: 0 },
          { at: 20, high: 0.6, opacity: 0 },
          { at: 28, opacity: 1 },
          { at: 44, opacity: 0.8 },
          { at: 54, wide: 1.2, opacity: 0 },
        ],
        idle: hidden,
      },
      body: {
        drawing:
          oval(0, 0, 150, 20, '#08272B', 0.5) +
          fill('M-140 -134C-146 -80 -136 -30 -118 2H118C136 -30 146 -80 140 -134C90 -112 -90 -112 -140 -134Z', box) +
          line('M-141 -128C-90 -106 90 -106 141 -128M-126 -16C-60 -2 60 -2 126 -16', gold, 5) +
          line('M-84 -108C-88 -70 -84 -40 -76 -8M84 -108C88 -70 84 -40 76 -8', paleGold, 3, 0.7) +
          fill('M-22 -112H22V-66L0 -50L-22 -66Z', w.down(cream, gold, oldGold)) +
          dot(0, -84, 7, '#0B4A3E') +
          cloudLine(-46, -58, 22, cream, 2, 0.6) +
          cloudLine(48, -58, 22, cream, 2, 0.6),
        keys: shake,
        idle: [{ at: 0 }, { at: 90 }],
      },
      lid: {
        drawing:
          fill('M-148 -132C-146 -196 -84 -222 0 -222C84 -222 146 -196 148 -132C90 -108 -90 -108 -148 -132Z', box) +
          line('M-148 -132C-90 -108 90 -108 148 -132', gold, 7) +
          line('M-124 -158C-70 -138 70 -138 124 -158', paleGold, 2.5, 0.7) +
          oval(-54, -188, 34, 9, '#FFFFFF', 0.35) +
          dot(0, -226, 15, w.round('#FFFFFF', gold, oldGold)),
        keys: [
          ...shake.slice(0, 5),
          { at: 20 },
          { at: 26, x: 10, y: -70, turn: 10 },
          { at: 34, x: 70, y: -90, turn: 28 },
          { at: 54, x: 84, y: -80, turn: 32 },
        ],
        idle: [{ at: 0 }, { at: 90 }],
      },
      gleam: {
        x: -70,
        y: -180,
        drawing: fill('M0 -26C3 -6 6 -3 26 0C6 3 3 6 0 26C-3 6 -6 3 -26 0C-6 -3 -3 -6 0 -26Z', '#FFFFFF'),
        glows: true,
        keys: hidden,
        idle: [
          { at: 0, opacity: 0, wide: 0.2, high: 0.2 },
          { at: 50, opacity: 0, wide: 0.2, high: 0.2 },
          { at: 62, opacity: 1, turn: 20 },
          { at: 76, opacity: 0, wide: 0.2, high: 0.2, turn: 45 },
          { at: 90, opacity: 0, wide: 0.2, high: 0.2 },
        ],
      },
      ...Object.fromEntries(
        Array.from({ length: 12 }, (_, i): [string, Piece] => {
          // From -150 to 149, to both sides of the box.
          const far = ((i * 67) % 300) - 150;
          // Sparks wait for the lid: they start between 21 and 25 and are bright 5 frames later.
          // Spark 1 sets out at 22, is 25 to the left and 60 up at 27, and fades at frame 54, 83
          // to the left and 241 up.
          return [
            `spark${i}`,
            {
              y: -130,
              drawing: oval(0, 0, 5 + (i % 3) * 2, 9 + (i % 3) * 3, i % 3 ? cream : colour),
              glows: true,
              keys: [
                { at: 0, opacity: 0 },
                { at: 21 + (i % 5), opacity: 0 },
                { at: 26 + (i % 5), x: far * 0.3, y: -60, opacity: 1 },
                { at: 54, x: far, y: -200 - ((i * 41) % 120), opacity: 0 },
              ],
              idle: hidden,
            },
          ];
        }),
      ),
    };
  },
};

/** Smoke drifts in from the left, turns around the middle, and light comes through it. */
const incense: Plan = {
  colour: '#FFE9C2',
  frames: 54,
  // The light begins at 32, behind smoke that is already turning, and is brightest at 44, just
  // before the puffs close in at 48.
  pieces: (w, colour) => ({
    ...Object.fromEntries(
      Array.from({ length: 10 }, (_, i): [string, Piece] => {
        const turn = (i * Math.PI) / 5;
        // At most 17, so the last puff reaches its place at 39, before the shared key at 48.
        const start = (i * 5) % 18;
        // Ten places 36 degrees apart on a flat ring, 130 wide and 90 high to each side of the
        // middle.
        const x = Math.cos(turn) * 130;
        const y = Math.sin(turn) * 90;
        // Puff 5 starts at frame 7 from the lower left, passes (-120, 40) at 17, takes its place
        // at (-130, 0) at 29, has drawn in to (-52, 0) by 48 and fades at (0, -40).
        return [
          `puff${i}`,
          {
            drawing: dot(0, 0, 46 + (i % 3) * 14, w.glow('#FFFFFF', 0.75)),
            keys: [
              { at: 0, x: -230, y: 190, wide: 0.3, high: 0.3, opacity: 0 },
              { at: start, x: -230, y: 190, wide: 0.3, high: 0.3, opacity: 0 },
              { at: start + 10, x: -120, y: 60 - (i % 4) * 20, opacity: 0.8 },
              { at: start + 22, x, y, wide: 1.3, high: 1.3, opacity: 0.9 },
              { at: 48, x: x * 0.4, y: y * 0.4, wide: 1.6, high: 1.6, opacity: 0.5 },
              { at: 54, x: 0, y: -40, wide: 2, high: 2, opacity: 0 },
            ],
          },
        ];
      }),
    ),
    light: {
      drawing: dot(0, 0, 190, w.glow(colour, 1)),
      glows: true,
      keys: [
        { at: 0, opacity: 0 },
        { at: 32, wide: 0.4, high: 0.4, opacity: 0 },
        { at: 44, wide: 1.1, high: 1.1, opacity: 1 },
        { at: 54, wide: 1.7, high: 1.7, opacity: 0 },
      ],
    },
  }),
};

export const lotteryEffects: Readonly<Record<string, Plan>> = { splash, jackpot, pulse, gather, treasure, incense };
