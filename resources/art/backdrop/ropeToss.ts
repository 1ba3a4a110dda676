/*
 * Draws a fair booth with a great wheel, a table for prizes and two coils of rope, and apart from
 * it a plate for the wheel. The booth is laid down from back to front: wall, table, wheel, awning,
 * lanterns, ropes. X, Y and RADIUS fix the wheel, TABLE and HIGH the furniture, and the shapes
 * around them are worked out from these.
 */
import { cream, gold, oldGold, paleGold } from '../palette';
import { lantern } from '../scene/architecture';
import { at, dot, evenTurns, fill, line, oval, place, ring, rosette } from '../svg';
import type { Painter } from './parts';

const X = 339;
const Y = 402;
/**
 * With its rim of 8 the wheel is 330 from middle to edge, which leaves 9 units on either side of
 * the 678.
 */
const RADIUS = 322;

/** An awning in two colours, scalloped at its edge. */
const awning = Array.from({ length: 11 }, (_, i) => {
  // Eleven strips of 64 run from -13 to 691, past both sides.
  const x = i * 64 - 13;
  return fill(at`M${x} 0H${x + 64}V58Q${x + 32} 96 ${x} 58Z`, i % 2 ? '#F3E1C0' : '#B8342E');
}).join('');

/**
 * The loop is two half ellipses, since an SVG arc that ends where it starts draws nothing. The
 * loose end gets no cream strand.
 */
const rope = (x: number, y: number, turn: number, colour: string): string =>
  place(
    at`translate(${x} ${y}) rotate(${turn})`,
    oval(0, 8, 46, 13, '#1A0F14', 0.4),
    line('M-40 0A40 12 0 1 1 40 0A40 12 0 1 1 -40 0M36 4Q58 14 66 4', colour, 7),
    line('M-40 0A40 12 0 1 1 40 0A40 12 0 1 1 -40 0', cream, 1.4, 0.5),
  );

const HIGH = 1500;
const TABLE = { back: 728, front: 1040 };

/** The prizes stand on it: boards, then a cloth that hangs down in folds. */
const table: Painter = (w) =>
  fill(at`M0 ${TABLE.back}H678V${TABLE.front}H0Z`, w.down('#5A2F26', '#7C4632', '#9A5C3E')) +
  line(
    [-60, 90, 216, 339, 462, 588, 738]
      .map((x) => at`M${339 + (x - 339) * 0.86} ${TABLE.back}L${x} ${TABLE.front}`)
      .join(''),
    '#3A1C1C',
    2.4,
    0.6,
  ) +
  fill(at`M0 ${TABLE.back}H678V${TABLE.back + 40}H0Z`, w.fadeDown('#1A0F14', 0.7, 0)) +
  fill(at`M0 ${TABLE.front}H678V${HIGH}H0Z`, w.down('#7A2429', '#4A1A22', '#241017')) +
  Array.from({ length: 8 }, (_, i) => {
    const x = 24 + i * 90;
    return fill(at`M${x} ${TABLE.front}L${x + 26} ${TABLE.front}L${x + 44} ${HIGH}H${x - 12}Z`, '#1A0F14', 0.2);
  }).join('') +
  Array.from({ length: 8 }, (_, i) => {
    // Eight scallops of about 678 / 7, begun half a width outside, so that a half one is cut off
    // at each side.
    const x = i * 96.9 - 48.4;
    const hem = at`M${x} ${TABLE.front}Q${x + 48.4} ${TABLE.front + 62} ${x + 96.9} ${TABLE.front}`;
    // Only the fill is closed; the gold line follows the open curve.
    return fill(`${hem}Z`, i % 2 ? '#F3E1C0' : '#1F5E58') + line(hem, oldGold, 2.4);
  }).join('') +
  fill(at`M0 ${TABLE.front - 8}H678V${TABLE.front + 6}H0Z`, w.down(gold, oldGold));

/** A booth at the fair: a great painted wheel lies in it, and whoever throws a cord gets what it catches. */
const ropeToss: Painter = (w) => {
  // A slice of 30 degrees centred on straight up: 0.259 and 0.966 are the sine and cosine of 15.
  // Twelve of them close the circle, and an even number lets the two colours alternate all the way
  // round.
  const wedge = at`M0 0L${-0.259 * RADIUS} ${-0.966 * RADIUS}A${RADIUS} ${RADIUS} 0 0 1 ${0.259 * RADIUS} ${-0.966 * RADIUS}Z`;
  const turns = evenTurns(12);
  return (
    fill(at`M0 0H678V${TABLE.back}H0Z`, w.down('#3B1F2B', '#5B2C2B', '#43212A', '#2A1623')) +
    table(w) +
    dot(X, Y, 420, w.glow('#FFB25E', 0.35)) +
    dot(X, Y + 10, RADIUS + 10, '#1A0F14', 0.6) +
    dot(X, Y, RADIUS + 8, w.down(gold, oldGold)) +
    place(
      `translate(${X} ${Y})`,
      rosette(
        wedge,
        '#1F5E58',
        turns.filter((_, i) => i % 2 === 0),
      ) +
        rosette(
          wedge,
          '#93302D',
          turns.filter((_, i) => i % 2 === 1),
        ),
    ) +
    [RADIUS, 186, 138].map((r) => ring(X, Y, r, paleGold, 3, 0.8)).join('') +
    dot(X, Y, 136, w.round('#FFF6E0', '#F4E2BA', '#DDBF86')) +
    awning +
    fill('M0 0H678V96H0Z', w.fadeDown('#1A0F14', 0.85, 0.1)) +
    [70, 608].map((x) => lantern(w, x, 690, 2)).join('') +
    rope(60, 846, -8, '#D65A4A') +
    rope(610, 860, 12, '#3FA287')
  );
};

/** A plate on the wheel. */
const tossPlate: Painter = (w) =>
  dot(64, 68, 58, '#1A0F14', 0.45) +
  dot(64, 64, 58, w.down('#F6D78B', '#B98536')) +
  dot(64, 64, 51, w.round('#FFF7E4', '#EAD3A2')) +
  ring(64, 64, 46, '#B98536', 1.6, 0.6);

export const tossPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  ropeToss: [[678, HIGH], ropeToss],
  tossPlate: [[128, 128], tossPlate],
};
