/*
 * Paints a snowy house front at night as one string of SVG shapes. The parts are joined in the
 * order they are painted, so a later part of the sum lies over the earlier ones. The dark doorway
 * goes down before the two leaves, which start at 154 and 288 and are 128 wide, so a dark strip of
 * 6 stays between them. Snow for eaves, lanterns and steps comes from one helper that takes an
 * edge and a height.
 */
import { darkCinnabar, gold, oldGold } from '../palette';
import { lantern } from '../scene/architecture';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

const SNOW = '#F7FAFF';
const SHADE = '#C9D8EA';

/** Snow that lies along an edge, in heaps of different breadth. */
function heaps(kind: string, left: number, right: number, y: number, high: number): string {
  // Both lantern caps pass the same kind and a breadth of 32, less than the shortest step of 46,
  // so each is a single heap.
  const seed = new Seed('heaps', kind);
  let path = at`M${left} ${y + 8}V${y}`;
  for (let x = left; x < right; ) {
    // Cutting the last heap off at the right end also ends the loop, since x then equals `right`.
    const next = Math.min(right, x + seed.between(46, 96));
    const top = y - high * seed.between(0.5, 1);
    path += at`C${x + 10} ${top} ${next - 10} ${top} ${next} ${y}`;
    x = next;
  }
  // The shade drops to y + 8 at the right end before it closes. The white path closes straight
  // from y at the right to y + 8 at the left, so the shade shows below it as a wedge that grows
  // from nothing to 8.
  return fill(`${path}V${y + 8}Z`, SHADE) + fill(`${path}Z`, SNOW);
}

/** A leaf of the door, 128 x 286, its ring at the side where they meet. */
const leaf = (w: Washes, x: number, handle: number): string =>
  place(
    at`translate(${x} 156)`,
    fill('M0 0H128V286H0Z', w.down('#C43C36', '#8E2422')),
    line('M4 2V284M124 2V284', '#6B1818', 3),
    [0, 1, 2, 3, 4].map((row) => [0, 1, 2, 3].map((i) => dot(22 + i * 28, 30 + row * 28, 5, gold)).join('')).join(''),
    fill('M16 196H112V268H16Z', '#7C1E1E'),
    line('M16 196H112V268H16ZM30 232C44 210 58 254 72 232S98 214 100 232', oldGold, 2.4),
    dot(handle, 172, 14, w.round('#FFE9A8', '#B8862C')),
    ring(handle, 184, 12, gold, 4),
  );

/** A house front on the last night of the year: lanterns are lit, and snow lies on its tiles. Its pillars and lintel wait for red paper. */
const coupletDoor: Painter = (w) =>
  fill('M0 0H570V480H0Z', w.down('#1B2350', '#4A3B70', '#A8607A')) +
  // The wall in the light of the lanterns.
  fill('M0 66H570V446H0Z', w.down('#8C6A58', '#E9CFA2', '#CFA97C')) +
  dot(122, 170, 170, w.glow('#FFE0A0', 0.8)) +
  dot(448, 170, 170, w.glow('#FFE0A0', 0.8)) +
  [0, 478].map((x) => fill(at`M${x} 66h92v380h-92Z`, w.across('#5A2A22', '#8C4636', '#54261F'))).join('') +
  fill('M142 142H428V446H142Z', '#4A1A18') +
  leaf(w, 154, 108) +
  leaf(w, 288, 20) +
  fill('M92 66H478V142H92Z', w.down('#3C2230', '#5E3430')) +
  line('M92 142H478', oldGold, 3) +
  // The eaves.
  fill('M0 0H570V50H0Z', w.down('#33406A', '#27304F')) +
  Array.from({ length: 20 }, (_, i) => line(at`M${i * 30 + 15} 6V50`, '#1C2440', 3, 0.8)).join('') +
  Array.from({ length: 19 }, (_, i) => dot(i * 30 + 30, 54, 9, w.round('#6C7FA8', '#2C3860'))).join('') +
  line('M0 68H570', darkCinnabar, 7) +
  line('M0 74H570', gold, 2) +
  heaps('eaves', 0, 570, 26, 30) +
  [60, 214, 330, 512]
    .map((x, i) => fill(at`M${x} 60l4 ${16 + (i % 2) * 8}l4 ${-16 - (i % 2) * 8}Z`, SNOW, 0.8))
    .join('') +
  lantern(w, 118, 190, 3.6) +
  lantern(w, 452, 190, 3.6) +
  heaps('lanterns', 102, 134, 168, 8) +
  heaps('lanterns', 436, 468, 168, 8) +
  // The steps.
  fill('M0 442H570V480H0Z', w.down('#B9B3B8', '#7A7488')) +
  line('M0 442H570M0 460H570', '#F1ECE4', 2, 0.6) +
  oval(285, 462, 190, 14, w.glow('#FFD9A0', 0.7)) +
  heaps('left', 0, 170, 474, 36) +
  heaps('right', 400, 570, 474, 36) +
  fill('M0 472H570V480H0Z', SNOW) +
  Array.from({ length: 46 }, (_, i) => {
    // The seed comes from the flake's own index, so a flake does not depend on how many are drawn
    // before it.
    const seed = new Seed('flakes', `${i}`);
    return dot(seed.between(4, 566), seed.between(60, 450), seed.between(1.2, 3.6), '#FFFFFF', 0.85);
  }).join('');

export const coupletPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  coupletDoor: [[570, 480], coupletDoor],
};
