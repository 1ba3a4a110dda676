/*
 * Paints one battlefield twice, as a tall night scene and as a low strip at sunrise. Both build up
 * from sky and light through ridge and peaks to the ground, with rings of light lying flat on it.
 * In the sunrise the rays start 120 from the centre and are painted before the sun, whose radius
 * of 122 hides their inner ends.
 */
import { ridge } from '../mountain';
import { cranes, mistBand, peak } from '../scene/landscape';
import { dot, ellipse, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/**
 * Each row holds x, y and lean: the sword runs from x, y + 110 up to x + lean, y. The first goes
 * from 40, 670 to 26, 560, with its crossbar at y = 586. The dark stroke of 9 lies under the light
 * one of 4 and leaves an edge of 2.5 on both sides.
 */
const shards = [
  [40, 560, -14],
  [112, 470, 10],
  [690, 520, 12],
  [736, 440, -8],
] as const;

/** A battlefield at night that somebody else holds: all its light is behind him. */
const lostField: Painter = (w) =>
  fill('M0 0H750V900H0Z', w.down('#0D1230', '#232B5C', '#56639C', '#A4B2D6', '#38457C', '#141A3C')) +
  sprinkle('lost', 34, 10, 260, 2, '#DCE4FF') +
  dot(500, 330, 400, w.glow('#D8E4FF', 0.9)) +
  dot(500, 330, 190, w.down('#EEF3FF', '#AEBEE6')) +
  fill(ridge(-20, 420, 800, 190, 8, 6), w.fadeDown('#3A477E', 0.9, 0.2)) +
  peak(w, 30, 600, 280, 420, '#1D2552', '#8C9BCB', 5) +
  peak(w, 728, 600, 240, 330, '#1D2552', '#8C9BCB', 2) +
  mistBand(w, 420, 560, 980, 130, '#C6D1F0', 0.75) +
  fill('M0 590C160 560 330 570 470 566C600 562 690 574 750 586V900H0Z', w.down('#6B79B0', '#2F3A70', '#141A3C')) +
  [150, 230, 310].map((wide, i) => ellipse(500, 640, wide, wide * 0.16, '#DCE4FF', 4 - i, 0.6 - i * 0.15)).join('') +
  oval(500, 640, 140, 20, '#10153A', 0.5) +
  // Swords that nobody has picked up yet.
  shards
    .map(
      ([x, y, lean]) =>
        line(`M${x} ${y + 110}L${x + lean} ${y}`, '#141A3C', 9) +
        line(`M${x} ${y + 110}L${x + lean} ${y}`, '#9FAEDB', 4) +
        line(`M${x + lean - 16} ${y + 26}H${x + lean + 14}`, '#DEC580', 5),
    )
    .join('') +
  mistBand(w, 160, 720, 800, 90, '#8C9BCB', 0.5);

/** The same field at sunrise, for who has won it. */
const wonField: Painter = (w) =>
  fill('M0 0H750V330H0Z', w.down('#1F5E66', '#5FA596', '#F3C88A', '#FBE3A8')) +
  dot(375, 176, 330, w.glow('#FFE9A8', 0.9)) +
  evenTurns(18)
    .map((turn) => place(`translate(375 176) rotate(${turn})`, fill('M-9 -120L-26 -460H26L9 -120Z', '#FFF8DC', 0.2)))
    .join('') +
  dot(375, 176, 122, w.down('#FFF8DC', '#FFC98A', '#F2946A')) +
  ring(375, 176, 140, '#DEC580', 2, 0.8) +
  fill(ridge(-20, 262, 800, 90, 8, 4), w.fadeDown('#2E6A66', 0.75, 0.2)) +
  peak(w, 40, 300, 230, 230, '#1E5552', '#BFE0C6', 5) +
  peak(w, 714, 300, 240, 200, '#1E5552', '#BFE0C6', 2) +
  cranes(150, 62, 0.5) +
  mistBand(w, 375, 246, 900, 70, '#FFF8EA', 0.75) +
  fill('M0 252C160 236 330 244 470 240C600 238 690 246 750 254V330H0Z', w.down('#8FB98E', '#2F6A5A', '#14302F')) +
  [190, 290].map((wide, i) => ellipse(375, 274, wide, wide * 0.1, '#FFF5C2', 3 - i, 0.6 - i * 0.2)).join('') +
  line('M0 2H750', '#DEC580', 4);

/**
 * Each size repeats the area its painter fills, so the two have to change together.
 */
export const lostPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  lostField: [[750, 900], lostField],
  wonField: [[750, 330], wonField],
};
