import { cloudBank, cloudLine } from '../cloud';
import { ridge } from '../mountain';
import { cream, darker, deepJade, gold, oldGold, paleGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { dot, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

const WOOD = '#7A3B32';

/** A water wheel half in the stream, seen from the side. */
const wheel = (x: number, y: number, radius: number): string =>
  place(
    `translate(${x} ${y})`,
    ...evenTurns(12).map((turn) =>
      place(
        `rotate(${turn})`,
        line(`M0 0V${-radius}`, darker(WOOD, 0.25), 7),
        fill(`M-16 ${-radius - 12}H16V${-radius + 16}H-16Z`, darker(WOOD, 0.1)),
      ),
    ),
    ring(0, 0, radius, WOOD, 12),
    ring(0, 0, radius * 0.62, WOOD, 8),
    ring(0, 0, radius + 6, oldGold, 2, 0.8),
    dot(0, 0, 22, darker(WOOD, 0.2)),
    ring(0, 0, 22, gold, 3),
  );

/** The mill by night: the stream turns its wheels, and they decide. */
const mill: Painter = (w) =>
  fill('M0 0H678V900H0Z', w.down('#0C1B33', '#17405A', '#0E3342', '#0A1F2C')) +
  place('translate(-36 0)', sprinkle('mill', 46, 10, 230, 3, cream)) +
  dot(560, 96, 120, w.glow('#FFF1BF', 0.7)) +
  dot(560, 96, 40, w.round('#FFFFFF', cream, gold)) +
  fill(ridge(-40, 120, 780, 190, 4, 6), '#12354A', 0.9) +
  fill(ridge(-60, 190, 820, 300, 7, 5), '#0E2B3C', 0.95) +
  wheel(40, 350, 128) +
  wheel(640, 380, 112) +
  fill('M0 470H678V900H0Z', w.down('#1F6F74', '#0F3E4C', '#0A1F2C')) +
  line(
    Array.from({ length: 30 }, (_, i) => `M${(i * 263) % 640} ${492 + i * 13}q24 -7 48 0t${30 + (i % 4) * 14} 0`).join(
      '',
    ),
    '#BFF3E6',
    2,
    0.32,
  ) +
  fill(cloudBank(-30, 486, 230, 44, 4), '#E6FFF4', 0.28) +
  fill(cloudBank(470, 490, 240, 46, 5), '#E6FFF4', 0.28) +
  cloudLine(90, 60, 40, gold, 2, 0.5);

/** The front of the mill: a roof, and three windows for its wheels. They are 150 wide, 164 apart, and begin at (49, 108). */
const front: Painter = (w) => {
  const windows = [49, 213, 377];
  return (
    fill('M18 70H558V430H18Z', w.down('#8E3F38', '#5A2630')) +
    line('M18 70V430H558V70', '#2E1219', 3) +
    line('M34 86H542V414H34Z', paleGold, 2, 0.8) +
    windows
      .map(
        (x) =>
          fill(`M${x - 6} 102H${x + 156}V408H${x - 6}Z`, oldGold) +
          fill(`M${x - 3} 105H${x + 153}V405H${x - 3}Z`, '#2E1219') +
          fill(`M${x} 108H${x + 150}V402H${x}Z`, w.down('#D9C79A', '#FFF7DC', '#D9C79A')),
      )
      .join('') +
    fill('M0 430H576V452H0Z', w.down(paleGold, oldGold)) +
    fill('M12 452H564V466H12Z', '#2E1219', 0.7) +
    roof(w, 288, 76, 278, 62, deepJade) +
    lantern(w, 24, 118, 1.1) +
    lantern(w, 552, 118, 1.1)
  );
};

/** Shades the rims of a wheel, so that it looks round, and marks the row that counts. */
const glass: Painter = (w) =>
  fill('M0 0H150V96H0Z', w.fadeDown('#2E1219', 0.78, 0)) +
  place('translate(0 294) scale(1 -1)', fill('M0 0H150V96H0Z', w.fadeDown('#2E1219', 0.78, 0))) +
  oval(75, 147, 74, 46, '#FFFFFF', 0.06);

export const millPictures = {
  tideMill: [[678, 900], mill],
  millFront: [[576, 470], front],
  millGlass: [[150, 294], glass],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
