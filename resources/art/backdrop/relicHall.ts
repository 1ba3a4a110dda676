/*
 * Paints one hall as a single SVG string, from the back to the front: dark walls with ribs and
 * bands, a bright landscape seen through the crack, then motes, hanging banners, the floor and a
 * pedestal. The crack's outline is used as the clip for the landscape and again for its glowing
 * rim, so both follow the same edge. Dust comes from a fixed seed, and the other shapes have set
 * places.
 */
import { cream, gold, oldGold, paleGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/** Where the bell has split: the fen's light falls in. */
const CRACK =
  'M375 96C470 190 560 300 566 470C568 560 548 640 520 706H230C202 640 182 560 184 470C190 300 280 190 375 96Z';

/** Inside the first bell, which lies broken in the fen: relics stand in the light of its crack. */
const relicHall: Painter = (w) => {
  const seed = new Seed('relicHall', 2);
  // The ribs start from one point above the picture and bend at 0.7 of their spread: for x 40 the
  // first control point is at 140.5.
  const rib = (x: number): string => at`M375 -60C${375 + (x - 375) * 0.7} 120 ${x} 380 ${x} 760`;
  const ribs = [-70, 40, 710, 820].map(rib).join('');
  // A positive sag lifts the middle by half its value, as the curve goes halfway to its control
  // point: band(150, 60) peaks at y 120.
  const band = (y: number, sag: number): string => at`M-10 ${y}Q375 ${y - sag} 760 ${y}`;
  const motes = Array.from({ length: 30 }, () =>
    dot(seed.between(200, 550), seed.between(150, 690), seed.between(1, 3.2), cream, seed.between(0.3, 0.9)),
  );
  // The cloth starts where the cord ends. With a length of 96 its tips reach y 160 and the notch
  // between them y 150.
  const chain = (x: number, length: number): string =>
    line(at`M${x} -10V${length}`, oldGold, 3, 0.8) +
    fill(
      at`M${x - 13} ${length}H${x + 13}L${x + 10} ${length + 64}L${x} ${length + 54}L${x - 10} ${length + 64}Z`,
      '#A83A3A',
    ) +
    line(at`M${x} ${length + 12}V${length + 40}M${x - 6} ${length + 22}H${x + 6}`, gold, 2, 0.9);
  // The clipped group is opened and closed by hand, so what belongs behind the crack must stay
  // before the closing tag. The floor comes after the crack's rim and hides its foot: the floor
  // rises to y 665 in the middle, while the crack goes down to 706. The pedestal follows, so that
  // it stands on the floor.
  return (
    fill('M0 0H750V900H0Z', w.down('#2A1A28', '#54342F', '#7A4F38', '#3A2430')) +
    line(ribs, '#E8B878', 3, 0.28) +
    line([band(150, 60), band(176, 60), band(520, 40), band(546, 40)].join(''), '#F0C98A', 2.4, 0.42) +
    `<clipPath id="crack">${`<path d="${CRACK}"/>`}</clipPath><g clip-path="url(#crack)">` +
    fill('M150 60H600V720H150Z', w.down('#1F4560', '#3F8A94', '#A6D8C2', '#F4EFC8')) +
    dot(375, 380, 330, w.glow('#FFF6CF', 0.9)) +
    dot(375, 330, 118, '#FFF8DC', 0.9) +
    peak(w, 236, 720, 170, 250, '#3B7C86', '#D8EFD8', 3) +
    peak(w, 520, 720, 190, 300, '#34707E', '#D8EFD8', 8) +
    mistBand(w, 375, 640, 420, 150, '#F4FBEF', 0.95) +
    '</g>' +
    line(CRACK, '#FFE3A0', 5, 0.9) +
    place('translate(375 0) scale(1.05 1) translate(-375 -4)', line(CRACK, paleGold, 1.6, 0.5)) +
    motes.join('') +
    chain(128, 96) +
    chain(622, 96) +
    fill('M0 690Q375 640 750 690V900H0Z', w.down('#5A3B34', '#2A1A26')) +
    [330, 250, 180].map((r, i) => ellipse(375, 716, r, r * 0.16, gold, 2.2, 0.7 - i * 0.12)).join('') +
    oval(375, 712, 250, 40, w.glow('#FFF0BE', 0.9)) +
    fill('M262 668H488L506 716H244Z', w.down('#E9E2C6', '#A79C86', '#6E6460')) +
    oval(375, 668, 113, 17, w.across('#FFF8DC', '#D6CBA8')) +
    ring(375, 694, 11, oldGold, 2.4, 0.9) +
    line('M300 694H356M394 694H450', oldGold, 2, 0.7)
  );
};

/**
 * The size matches the 750 by 900 ground that the painter fills, so change both together.
 */
export const relicPictures = {
  relicHall: [[750, 900], relicHall],
} as const;
