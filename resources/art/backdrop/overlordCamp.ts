/*
 * Paints a camp on a hill at dusk and the pieces that go with it: a tower floor in three states, a
 * fire and a dashed marker. The three floors come from one painter and have the same size, so one
 * can take the place of another without moving anything. The hill and what stands on it are drawn
 * higher up and shifted down by 541 as a group, which brings the foot of the hill from 1084 to
 * 1625, the lower edge of the picture. Whatever is to stand on the hill belongs inside that group.
 */
import { cream, gold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { pine, rock } from '../scene/plants';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** A fire on a hill at dusk; the tower stands behind it, floor by floor. */
const camp: Painter = (w) =>
  fill('M0 0H750V1625H0Z', w.down('#0F1030', '#1B1740', '#3D2C66', '#9A4F78', '#EE9A78', '#FFD9A0', '#FFD9A0')) +
  sprinkle('camp', 110, 20, 720, 2.4, '#FFFFFF') +
  dot(375, 760, 400, w.glow('#FFD9A0', 0.75)) +
  fill('M155 720A220 220 0 0 1 595 720A220 220 0 0 1 155 720Z', w.down('#FFEFC4', '#F6A878'), 0.85) +
  ring(375, 720, 244, gold, 1.6, 0.6) +
  ring(375, 720, 286, cream, 1.2, 0.35) +
  peak(w, 70, 1180, 320, 560, '#5A3A70', '#E9A08A', 3) +
  peak(w, 690, 1180, 320, 600, '#5A3A70', '#E9A08A', 9) +
  peak(w, 170, 1180, 240, 320, '#7A4A7A', '#F6B98A', 12) +
  peak(w, 590, 1180, 240, 300, '#7A4A7A', '#F6B98A', 5) +
  place(
    'translate(0 541)',
    mistBand(w, 120, 566, 500, 90, '#FFE6CC', 0.9) +
      mistBand(w, 640, 566, 500, 90, '#FFE6CC', 0.9) +
      fill(
        'M0 600C120 570 240 566 375 566C510 566 630 570 750 600V1084H0Z',
        w.down('#D98A6A', '#8A4A58', '#3A2546', '#17153A', '#17153A'),
      ) +
      line('M0 600C120 570 240 566 375 566C510 566 630 570 750 600', gold, 2.4, 0.8) +
      fill('M330 566H420L470 700H280Z', w.fadeDown('#FFF1CC', 0.8, 0)) +
      oval(375, 716, 340, 70, w.glow('#FFC46A', 0.55)) +
      pine(w, 30, 640, 1.2, '#5A3A66') +
      pine(w, 726, 640, 1.3, '#5A3A66') +
      rock(w, 40, 830, 1.2) +
      rock(w, 712, 836, 1.3),
  );

/** A floor of the tower: dark before the player has been there, open where they stand. */
const storey =
  (state: 'ahead' | 'now' | 'past'): Painter =>
  (w) => {
    // Floors that are 'now' and 'past' share the bright walls, windows and lanterns; the glow
    // behind the floor is what sets 'now' apart.
    const isLit = state !== 'ahead';
    // Here top is where the round part begins, and the crown lies 13 above it: the outer windows,
    // with top = 92, reach up to y = 79. The feet at 146 disappear under the sill, which is
    // painted later from 142 to 150.
    const arch = (x: number, top: number): string => at`M${x - 13} 146V${top}A13 13 0 0 1 ${x + 13} ${top}V146Z`;
    // The glow comes first so that the wall covers its middle and it shows only around the floor.
    return (
      (state === 'now' ? dot(160, 96, 150, w.glow('#FFD88A', 0.7)) : '') +
      fill('M48 44H272V150H48Z', isLit ? w.down('#8A3A3E', '#E0655A') : w.down('#3A2A50', '#5A3A66')) +
      [
        [72, 92],
        [131, 116],
        [189, 116],
        [248, 92],
      ]
        .map(([x, top]) => fill(arch(x, top), isLit ? w.down('#FFFBE6', '#FFC85A') : w.down('#2A1E40', '#1E1630')))
        .join('') +
      fill('M40 142H280V150H40Z', isLit ? w.down('#FFE2A6', '#C98A4A') : w.down('#7A5A8A', '#4A3A68')) +
      roof(w, 160, 46, 152, 46, isLit ? '#A8503A' : '#4A3A68') +
      (isLit ? lantern(w, 20, 62, 1.1) + lantern(w, 300, 62, 1.1) : '')
    );
  };

/**
 * The crossed logs are stroked 12 wide in dark and 7 wide in brown on the same path, which leaves
 * an outline of 2.5 on both sides. The flames follow, the pale one inside the red one, and hide
 * the crossing.
 */
const fire: Painter = (w) =>
  dot(80, 80, 80, w.glow('#FFC46A', 1)) +
  line('M44 132L116 112M44 112L116 132', '#3A1A22', 12) +
  line('M44 132L116 112M44 112L116 132', '#9A5A3C', 7) +
  fill(
    'M80 22C96 48 118 66 112 96C108 116 94 124 80 124C66 124 52 116 48 96C46 80 58 74 62 58C70 66 72 72 72 78C80 64 84 44 80 22Z',
    w.down('#FF8A4A', '#F0583A'),
  ) +
  fill(
    'M82 58C90 76 102 84 98 102C94 116 88 120 80 120C70 120 62 114 62 100C62 88 72 88 74 78C80 84 84 74 82 58Z',
    w.down('#FFF5C2', '#FFB03A'),
  );

/** Where one more hero could stand. */
const spot: Painter = () =>
  oval(60, 25, 58, 22, '#101425', 0.45) +
  Array.from({ length: 14 }, (_, i) => {
    // Start and end of a dash as angles. A dash fills 0.55 of its slot, about 14 of 25.7 degrees,
    // and the rest is the gap.
    const [a, b] = [i / 14, (i + 0.55) / 14].map((turn) => turn * 2 * Math.PI);
    // Takes radians, unlike the callback above, which takes fractions of a full turn. The first
    // dash starts at (114, 25). Dashes are straight chords, short enough to pass for an ellipse.
    const on = (turn: number): readonly [number, number] => [60 + 54 * Math.cos(turn), 25 + 20 * Math.sin(turn)];
    return line(at`M${on(a)[0]} ${on(a)[1]}L${on(b)[0]} ${on(b)[1]}`, gold, 2.6);
  }).join('');

/** The tower that has heroes of its own, and the camp before it. */
export const overlordPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  overlordCamp: [[750, 1625], camp],
  overlordAhead: [[320, 150], storey('ahead')],
  overlordNow: [[320, 150], storey('now')],
  overlordPast: [[320, 150], storey('past')],
  overlordFire: [[160, 160], fire],
  overlordSpot: [[120, 50], spot],
};
