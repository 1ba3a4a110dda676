/*
 * Paints a yard with a round moon gate, through which a landscape shows, and a mat and a bowl in
 * the foreground. The wall comes first, then the view clipped to the gate, then the rings, roof
 * and plants, and last the ground with what lies on it. Heights on the ground are given relative
 * to one constant, so they move together, while the wall and the gate stay where they are. The
 * ground has to reach above y = 618, where the gate ends, because it hides the gate's foot.
 */
import { cream, deepJade, gold, oldGold, paleGold } from '../palette';
import { roof } from '../scene/architecture';
import { cranes, mistBand, peak } from '../scene/landscape';
import { bamboo, crown, rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/** Where the ground begins. */
const GROUND = 610;

/** The yard where pets live: a moon gate in the wall, bamboo, and a rush mat for whoever is called. */
const petYard: Painter = (w) => {
  const seed = new Seed('petYard', 3);
  // Each tuft is three blades from one root, and all tufts share a single path. Roots stay between
  // 640 and 890, inside the ground.
  const tufts = Array.from({ length: 26 }, () => {
    const x = seed.between(0, 750);
    const y = seed.between(GROUND + 30, 890);
    return at`M${x} ${y}q-4 -10 -8 -14M${x} ${y}q0 -12 2 -18M${x} ${y}q5 -9 10 -12`;
  });
  // Odd rows move by 30 to break the bond. Some dashes run into the gate, such as the one from x =
  // 130 to 164 at y = 410, where the gate begins at 132; the view is painted later and hides them.
  const bricks = [170, 250, 330, 410, 490, 570].flatMap((y, row) =>
    [20, 100, 610, 690].map((x) => at`M${x + (row % 2) * 30} ${y}h34`),
  );
  // The position is the middle of the rim; the shadow lies 22 below it.
  const bowl = (x: number, y: number): string =>
    place(
      at`translate(${x} ${y})`,
      oval(0, 22, 40, 9, '#173B33', 0.5),
      fill('M-36 0C-34 18 -22 24 0 24C22 24 34 18 36 0Z', w.down('#F2EEDC', '#8DB7B4')),
      oval(0, 0, 36, 9, '#E9DDBE'),
      oval(0, 1, 28, 6, '#B9683E'),
      line('M-33 8C-20 16 20 16 33 8', '#3F7E93', 3, 0.8),
    );
  // The clip has a radius of 246, and the pale ring, 6 wide at 248, covers its edge. The group has
  // to be closed before the rings, or they would be cut off as well. The rings of the mat are
  // flattened by 0.205, close to the mat's own 47 / 226, so a half width of 208 gives a height of
  // 43.
  return (
    fill('M0 0H750V900H0Z', w.down('#1E3A48', '#2F5660', '#3E6C6C', '#2C5A50')) +
    line(bricks.join(''), cream, 2, 0.12) +
    `<clipPath id="gate"><circle cx="375" cy="372" r="246"/></clipPath><g clip-path="url(#gate)">` +
    fill('M120 110H630V640H120Z', w.down('#8FC7CF', '#CDE8D6', '#F8F0CB', '#F3D9A0')) +
    dot(448, 270, 150, w.glow('#FFFBE0', 0.9)) +
    dot(448, 270, 56, '#FFFBE6') +
    peak(w, 230, 620, 240, 300, '#4C8F8C', '#E2EFCF', 2) +
    peak(w, 560, 620, 260, 350, '#3E7F86', '#E2EFCF', 6) +
    mistBand(w, 375, 560, 620, 170, '#FBF7DF') +
    cranes(300, 236, 0.6) +
    '</g>' +
    ring(375, 372, 252, '#173B33', 16, 0.55) +
    ring(375, 372, 248, paleGold, 6) +
    ring(375, 372, 262, gold, 1.6, 0.7) +
    roof(w, 375, 118, 470, 80, deepJade) +
    bamboo(34, GROUND + 20, 360) +
    bamboo(74, GROUND + 34, 290) +
    bamboo(112, GROUND + 16, 230) +
    bamboo(716, GROUND + 20, 380) +
    bamboo(676, GROUND + 36, 300) +
    bamboo(642, GROUND + 14, 220) +
    fill(
      at`M0 ${GROUND}C140 ${GROUND - 26} 250 ${GROUND - 12} 375 ${GROUND - 16}C510 ${GROUND - 20} 620 ${GROUND - 30} 750 ${GROUND}V900H0Z`,
      w.down('#7FC08F', '#4E9A7A', '#2C6A5A'),
    ) +
    line(tufts.join(''), '#C4E3A4', 2.4, 0.5) +
    crown(
      w,
      [
        [16, GROUND + 22, 30],
        [60, GROUND + 34, 24],
        [-14, GROUND + 40, 28],
      ],
      '#E8A0A4',
    ) +
    crown(
      w,
      [
        [742, GROUND + 20, 32],
        [700, GROUND + 36, 22],
      ],
      '#E8C07A',
    ) +
    rock(w, 610, GROUND + 44, 1.3) +
    bowl(148, GROUND + 74) +
    oval(375, GROUND + 84, 232, 50, '#1F4E42', 0.45) +
    oval(375, GROUND + 74, 226, 47, w.down('#E9D39A', '#C59A5C')) +
    [208, 176, 142, 106, 68, 30]
      .map(
        (half) =>
          `<ellipse cx="375" cy="${GROUND + 74}" rx="${half}" ry="${Math.round(half * 0.205)}" fill="none" stroke="${oldGold}" stroke-width="2" stroke-opacity=".45"/>`,
      )
      .join('')
  );
};

export const petPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  petYard: [[750, 900], petYard],
};
