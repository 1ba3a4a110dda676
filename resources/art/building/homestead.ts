/*
 * Draws the buildings of a home, each by a function that takes the washes and returns one string
 * of SVG. Most are composed around the middle line x = 140, with y growing downwards, so a
 * building is stacked by giving its upper parts smaller y. What is added later covers what came
 * before, and that order alone decides what stands in front. The small helpers draw trees, eggs
 * and bells at a given place and size, and the buildings combine them with shared scenery.
 */
import { cinnabar, cream, darkCinnabar, gold, jade, lighter, lightJade, oldGold, paleGold } from '../palette';
import { board, front, lantern, roof, terrace } from '../scene/architecture';
import { blossomTree, crown, orb, rock } from '../scene/plants';
import { at, dot, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Builder } from './parts';
import { flag, mirroredAt, pillar, stone } from './parts';

/**
 * One wood colour for the cedar trunks, the cords of the bells, the garden's beam and the log
 * ends.
 */
const timber = '#7A4B36';

/** A cedar in layers, standing on (x, y). */
function cedar(w: Washes, x: number, y: number, size: number, colour = '#2F7F68'): string {
  // One skirt of branches: its tip is at top, its corners 44 lower at half to either side, and its
  // hem sags to about top + 50. The extra line lights the right edge only and must repeat the
  // first curve of the fill to lie on it.
  const layer = (top: number, half: number) =>
    fill(
      at`M0 ${top}C${half * 0.2} ${top + 22} ${half * 0.6} ${top + 38} ${half} ${top + 44}C${half * 0.5} ${top + 52} ${-half * 0.5} ${top + 52} ${-half} ${top + 44}C${-half * 0.6} ${top + 38} ${-half * 0.2} ${top + 22} 0 ${top}Z`,
      w.down(lighter(colour, 0.45), colour),
    ) + line(at`M0 ${top}C${half * 0.2} ${top + 22} ${half * 0.6} ${top + 38} ${half} ${top + 44}`, paleGold, 1.2, 0.6);
  // Painted from the lowest skirt up, so each hem hangs over the tip beneath: the second reaches
  // -50 and hides the tip at -70. Scaling happens about the foot, so a cedar of any size keeps
  // standing on (x, y). At size 1.3 on y = 240 its top is near 42.
  return place(
    at`translate(${x} ${y}) scale(${size})`,
    fill('M-5 2L-3 -40H3L5 2Z', w.across(timber, '#4A2C26')),
    layer(-70, 42),
    layer(-100, 34),
    layer(-128, 25),
    layer(-152, 16),
  );
}

/**
 * The origin is near the middle, not at the foot: the shell reaches 17 up and 15 down before
 * scaling. To rest an egg on a line, set y to that line less 15 times size.
 */
const egg = (w: Washes, x: number, y: number, size: number, colour: string): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    fill('M0 -17C9 -17 14 -4 13 4C12 12 6 15 0 15C-6 15 -12 12 -13 4C-14 -4 -9 -17 0 -17Z', w.round(cream, colour)),
    dot(-4, -2, 2.2, '#FFFFFF', 0.8),
    line('M-11 6Q0 0 11 6', gold, 1.4),
  );

/** A stone bell on its cord. */
const chime = (x: number, y: number, size: number): string =>
  line(at`M${x} ${y - 16 * size}V${y}`, timber, 1.6) +
  fill(
    at`M${x - 8 * size} ${y + 16 * size}C${x - 8 * size} ${y + 4 * size} ${x - 5 * size} ${y} ${x} ${y}C${x + 5 * size} ${y} ${x + 8 * size} ${y + 4 * size} ${x + 8 * size} ${y + 16 * size}Z`,
    lightJade,
  ) +
  line(at`M${x - 8 * size} ${y + 16 * size}H${x + 8 * size}`, gold, 2);

/** The buildings of the player's own home. */
export const homestead: Readonly<Record<string, Builder>> = {
  // Smoke and chimney come first, so the house is painted over them. Each roof is placed just
  // below the top of its wall to close the seam: 222 less 48 is 174, with the roof at 176, and 144
  // less 28 is 116, with the roof at 118. Moving a storey means moving all that rests on it.
  homeHall: (w) =>
    line('M206 96C214 80 200 70 210 52C218 38 206 30 214 16', '#FFFFFF', 7, 0.55) +
    fill('M198 96H216V136H198Z', w.across('#B9AE9A', '#7D7468')) +
    terrace(w, 140, 222, 118, 28) +
    front(w, 140, 222, 102, 48, 7) +
    roof(w, 140, 176, 124, 36) +
    front(w, 140, 144, 56, 28, 3) +
    roof(w, 140, 118, 76, 40) +
    board(140, 186, 50) +
    [58, 222].map((x) => lantern(w, x, 196, 1.2)).join('') +
    [84, 196].map((x) => lantern(w, x, 194, 0.9)).join('') +
    blossomTree(w, 22, 250, 0.62) +
    dot(140, 74, 5, gold),
  // The open book is drawn around its spine at x = 0. The right page mirrors the left, and its two
  // colours are swapped as well, so the shading mirrors along with the shape.
  homeSchool: (w) =>
    terrace(w, 140, 226, 106, 24) +
    front(w, 140, 226, 90, 52, 5, '#6B4630') +
    roof(w, 140, 178, 112, 46, '#41618A') +
    place(
      'translate(140 112)',
      fill('M-42 14C-28 4 -12 4 0 14V-22C-12 -32 -28 -32 -42 -22Z', w.across('#E8DDBC', cream)),
      fill('M42 14C28 4 12 4 0 14V-22C12 -32 28 -32 42 -22Z', w.across(cream, '#E8DDBC')),
      line('M-34 -14Q-20 -20 -7 -13M-34 -4Q-20 -10 -7 -3M34 -14Q20 -20 7 -13M34 -4Q20 -10 7 -3', oldGold, 1.8),
      line('M0 14V-22M-42 14C-28 4 -12 4 0 14C12 4 28 4 42 14', gold, 2.4),
    ) +
    board(140, 190, 50) +
    flag(w, 22, 240, '#41618A') +
    flag(w, 244, 240, jade) +
    place('translate(62 244)', fill('M-18 0L-14 -14H14L18 0Z', timber), fill('M-10 -14H10L7 -20H-7Z', cream)),
  // The rim of the nest dips to about 162 in the middle. The large egg ends at 138 + 15 × 1.5 =
  // 160.5 and the small ones at 162.5, so they seem to sit in it. The gold strands follow the eggs
  // and lie over them.
  homeNest: (w) =>
    fill(
      'M14 250C22 206 44 190 58 158C70 128 92 112 128 108C170 102 206 124 222 164C234 194 258 214 268 250Z',
      w.down('#C9B08C', '#9C7A5C', '#6E5446'),
    ) +
    line(
      'M58 158C84 170 84 196 74 222M128 108C120 140 146 158 140 190M222 164C200 176 206 206 216 230',
      gold,
      1.6,
      0.45,
    ) +
    fill('M58 158C80 126 160 92 222 164C180 150 110 146 58 158Z', w.down('#A9D6A0', '#5FA98A')) +
    dot(140, 150, 74, w.glow('#FFD98A', 0.6)) +
    fill('M76 152C90 184 190 184 204 152C190 166 90 166 76 152Z', w.down('#B98F4A', '#6B4630')) +
    egg(w, 108, 146, 1.1, '#8FD0B0') +
    egg(w, 172, 146, 1.1, '#9CC8FF') +
    egg(w, 140, 138, 1.5, '#F0A080') +
    line(
      'M76 152C90 184 190 184 204 152M84 158L98 172M112 168L124 178M150 178L166 168M182 170L196 158',
      paleGold,
      2.2,
    ) +
    fill('M112 250C112 214 122 204 140 204C158 204 168 214 168 250Z', w.down('#3A2A2E', '#5A3A34')) +
    lantern(w, 100, 222, 1) +
    lantern(w, 180, 222, 1) +
    rock(w, 32, 252, 0.9) +
    rock(w, 246, 252, 0.8),
  // The paler cedars are painted first and so stand behind, the small one last, in front of the
  // house. The logs have radius 9 and lie 18 apart, with the upper two over the gaps at -9 and 9.
  homeCedars: (w) =>
    cedar(w, 60, 236, 1.04, '#4B9A86') +
    cedar(w, 216, 234, 1.1, '#4B9A86') +
    cedar(w, 112, 240, 1.3) +
    cedar(w, 176, 244, 1.16, '#2A7464') +
    front(w, 140, 246, 40, 32, 3, '#6B4630') +
    roof(w, 140, 218, 54, 26, '#8A5A3E') +
    place(
      'translate(222 246)',
      ...[-18, 0, 18].map((x) => dot(x, -7, 9, w.round('#E8C79A', '#A0694A'))),
      ...[-9, 9].map((x) => dot(x, -22, 9, w.round('#E8C79A', '#A0694A'))),
      ...[-18, 0, 18].map((x) => ring(x, -7, 4.5, timber, 1.4)),
    ) +
    cedar(w, 28, 252, 0.66, '#2A7464'),
  // Water first, then trees, then the pavilion. The beam is painted over the posts and the roof
  // over both, hiding the joints; the posts end at 220, the height at which the terrace is placed.
  homeGarden: (w) =>
    oval(140, 234, 126, 22, w.down('#9FD8E0', '#5FA8C4')) +
    oval(140, 234, 126, 22, 'none') +
    line('M16 234C40 254 240 254 264 234', paleGold, 2.4) +
    crown(
      w,
      [
        [40, 178, 22],
        [64, 160, 28],
        [30, 156, 20],
      ],
      '#8CC4A0',
    ) +
    crown(
      w,
      [
        [238, 178, 22],
        [214, 162, 26],
        [250, 156, 20],
      ],
      '#8CC4A0',
    ) +
    terrace(w, 140, 220, 62, 18) +
    [92, 188].map((x) => fill(`M${x - 5} 128H${x + 5}V220H${x - 5}Z`, w.across(cinnabar, darkCinnabar))).join('') +
    fill('M70 138H210V148H70Z', w.down('#A0694A', timber)) +
    roof(w, 140, 132, 86, 38, '#3E8A78') +
    [110, 130, 150, 170].map((x, i) => chime(x, 164 + (i % 2) * 6, 1)).join('') +
    place(
      'translate(140 208)',
      fill('M-34 6C-34 -6 34 -10 36 2C36 10 -34 14 -34 6Z', w.down('#8A5A3E', '#4A2C26')),
      line('M-28 3H30M-28 6H30', gold, 1),
    ) +
    line('M52 112q6 -10 14 -4M226 104q6 -10 14 -4', gold, 2.4),
  // Storeys are stacked as in the hall, and the globe of radius 32 around y = 58 ends at 90, just
  // above the platform placed at 94. Its tilted rings are written out as markup, as each carries
  // its own rotation. The small crosses are 10 wide and centred on their pairs.
  homeTower: (w) =>
    dot(140, 58, 58, w.glow('#9CC8FF', 0.8)) +
    terrace(w, 140, 234, 62, 18) +
    front(w, 140, 234, 48, 42, 3) +
    roof(w, 140, 194, 66, 24, '#3A4F8C') +
    front(w, 140, 174, 36, 32, 3) +
    roof(w, 140, 144, 54, 22, '#3A4F8C') +
    front(w, 140, 126, 26, 24, 3) +
    terrace(w, 140, 94, 38, 10, false) +
    place(
      'translate(140 58)',
      ring(0, 0, 32, gold, 3.2),
      `<ellipse rx="32" ry="10" fill="none" stroke="${oldGold}" stroke-width="3" transform="rotate(-24)"/><ellipse rx="11" ry="32" fill="none" stroke="${paleGold}" stroke-width="2.4" transform="rotate(18)"/>`,
      dot(0, 0, 9, w.round('#FFFFFF', '#6FA8F0')),
      dot(29, -13, 4, cream),
    ) +
    [
      [62, 60],
      [84, 24],
      [214, 40],
      [200, 92],
      [60, 112],
    ]
      .map(([x, y]) => line(at`M${x - 5} ${y}h10M${x} ${y - 5}v10`, gold, 1.8))
      .join(''),
  // A step is its top edge y, half its width there and its height, and its foot is 10 wider on
  // both sides: [212, 120, 30] goes from 20 to 260 above, from 10 to 270 below. The lowest comes
  // first, so each next step covers the edge it stands on. The lines of the stair widen by (y -
  // 178) / 9 to keep pace with its sloping sides: 122 to 158 at the top, 116 to 164 at y = 232.
  homeAltar: (w) =>
    fill('M112 14H168L186 170H94Z', w.fadeDown('#FFE7A8', 0, 0.75)) +
    dot(140, 150, 96, w.glow(gold, 0.7)) +
    mirroredAt(140, pillar(w, -98, 208, 84) + pillar(w, -64, 176, 64)) +
    [
      [212, 120, 30],
      [188, 90, 26],
      [164, 62, 24],
    ]
      .map(
        ([y, half, high]) =>
          fill(
            at`M${140 - half} ${y}H${140 + half}L${140 + half + 10} ${y + high}H${140 - half - 10}Z`,
            w.down(...stone),
          ) + line(at`M${140 - half} ${y}H${140 + half}`, gold, 2.4),
      )
      .join('') +
    fill('M124 164H156L164 242H116Z', w.down('#FFFBEE', '#D8CDB8')) +
    [178, 192, 206, 220, 232]
      .map((y) => line(`M${122 - (y - 178) / 9} ${y}H${158 + (y - 178) / 9}`, '#9B907C', 1.2))
      .join('') +
    place(
      'translate(140 120)',
      ...evenTurns(6).map((turn) => place(`rotate(${turn})`, fill('M0 -36L7 -22H-7Z', gold))),
      ring(0, 0, 22, gold, 3),
      ring(0, 0, 14, cinnabar, 2.4),
    ) +
    orb(w, 140, 120, 8, gold),
};
