/*
 * Paints a crystal, the bowl it rests in and the hall around both, as three separate pictures.
 * Hall and bowl are both 750 wide and read the same list of bearers, so the glows in the hall and
 * the coloured lights on the bowl have the same x and tone. The crystal is put together from
 * prisms that one function cuts to measure. In each picture the order of the sum is the order of
 * the layers.
 */
import { cloudLine } from '../cloud';
import { cream, gold, lighter, oldGold, paleGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/** Where the five who bear the bowl stand, with the colours of their tones. */
const bearers = [
  { x: 80, feet: 706, size: 0.96, tone: '#F4E6B8' },
  { x: 224, feet: 732, size: 1, tone: '#FFE36E' },
  { x: 375, feet: 748, size: 1.06, tone: '#FF8F74' },
  { x: 526, feet: 732, size: 1, tone: '#7CF0C4' },
  { x: 670, feet: 706, size: 0.96, tone: '#6FE3FF' },
] as const;

const hall: Painter = (w) => {
  // One seed serves all stars, and each star takes four numbers in the order x, y, radius,
  // opacity. A further draw in between would move every star after it.
  const seed = new Seed('crystal', 3);
  const stars = Array.from({ length: 46 }, () =>
    dot(seed.between(0, 750), seed.between(90, 520), seed.between(0.8, 2.4), '#FFF5C2', seed.between(0.3, 0.9)),
  );
  // The rings are flattened to 0.16 of their breadth to lie on the floor, and grow thinner and
  // fainter outwards: width 2.6 to 1.4, opacity 0.85 to 0.37. The widest, 420, runs past both
  // edges of the picture.
  const ripples = [150, 232, 322, 420].map((r, i) =>
    ellipse(375, 700, r, r * 0.16, i % 2 ? cream : gold, 2.6 - i * 0.4, 0.85 - i * 0.16),
  );
  // The glow sits above the feet by a height that follows the bearer's size: for the middle one
  // 748 - 132 * 1.06, about 608.
  const glows = bearers.map(({ feet, size, tone, x }) => dot(x, feet - 132 * size, 118, w.glow(tone, 0.7)));
  return (
    fill('M0 0H750V900H0Z', w.down('#0D1026', '#1B2450', '#35518A', '#6FA3B4', '#CFE4D2')) +
    dot(375, 320, 470, w.glow('#BFF7E6', 0.7)) +
    stars.join('') +
    ring(375, 310, 236, gold, 2, 0.55) +
    ring(375, 310, 292, paleGold, 1.6, 0.4) +
    ring(375, 310, 356, cream, 1.4, 0.25) +
    peak(w, 60, 760, 300, 470, '#274477', '#9CC7C4', 4) +
    peak(w, 700, 760, 320, 520, '#233C70', '#9CC7C4', 7) +
    peak(w, -20, 780, 230, 330, '#1C3160', '#8FB9BC', 2) +
    peak(w, 770, 780, 220, 300, '#1C3160', '#8FB9BC', 9) +
    mistBand(w, 120, 640, 600, 190, '#E4F4EC', 0.9) +
    mistBand(w, 640, 640, 600, 190, '#E4F4EC', 0.9) +
    fill('M0 668Q375 612 750 668V900H0Z', w.down('#7DB8AE', '#2F6F78', '#14304A')) +
    ripples.join('') +
    cloudLine(86, 640, 34, oldGold, 1.6, 0.7) +
    cloudLine(676, 636, 34, oldGold, 1.6, 0.7) +
    glows.join('')
  );
};

/** A piece of the first bell's rim, lit from below in the heroes' colours. */
const bowl: Painter = (w) => {
  // Left open on purpose of use: the body adds a top edge and closes it, while the last line
  // strokes it alone, so the gold runs along the lower edge and not across the top.
  const lip = 'M14 40C18 86 120 128 375 130C630 128 732 86 736 40';
  const bosses = Array.from({ length: 15 }, (_, i) => {
    // Runs from about -0.92 to 0.92. The bosses so keep clear of the ends, from x 53 to 697, and
    // hang on a parabola: y is 93 in the middle and about 73 at the outermost.
    const t = (i - 7) / 7.6;
    const x = 375 + t * 350;
    const y = 93 - t * t * 24;
    return dot(x + 1, y + 2, 8, '#0B2226', 0.6) + dot(x, y, 7, w.slant('#FFF1BE', oldGold));
  });
  // The power binds before the product, so the lights stand at 84, 105, 112, 105 and 84 and follow
  // the curve of the rim.
  const lights = bearers.map(({ tone, x }, i) => oval(x, 112 - Math.abs(i - 2) ** 2 * 7, 70, 16, w.glow(tone, 1)));
  // The tones run inwards and meet under the stone.
  const tones = bearers.map(({ tone, x }, i) => {
    const y = 66 - Math.abs(i - 2) * 7;
    const path = at`M${x} ${y}Q${(x + 375) / 2} ${y - 4} 375 36`;
    // The same path is stroked three times, from broad and faint to narrow and white, which makes
    // it look like a beam with a bright core.
    return (
      line(path, tone, 20, 0.4) +
      line(path, lighter(tone, 0.2), 8, 0.95) +
      line(path, '#FFFFFF', 2.4) +
      oval(x, y, 13, 5, '#FFFFFF') +
      ellipse(x, y, 18, 7, tone, 3)
    );
  });
  return (
    fill(
      `${lip}C700 12 560 0 375 0C190 0 50 12 14 40Z`,
      w.across('#0B2429', '#1C4E4B', '#3F8474', '#6FB09A', '#3F8474', '#1C4E4B', '#0B2429'),
    ) +
    lights.join('') +
    oval(375, 38, 361, 36, w.round('#FFFFFF', '#D9FFF2', '#7CCFC0', '#2F7F84')) +
    ellipse(375, 38, 361, 36, gold, 4) +
    ellipse(375, 38, 330, 29, cream, 1.8, 0.7) +
    tones.join('') +
    line('M20 62C60 104 200 116 375 118C550 116 690 104 730 62', gold, 2, 0.8) +
    bosses.join('') +
    line(lip, gold, 4)
  );
};

type Tones = readonly [string, string, string, string];

/**
 * Draws one crystal with its origin near the foot, so `turn` tilts it about the foot and not about
 * its middle. Heights are negative because y grows downwards.
 */
function prism(w: Washes, [x, y, turn]: readonly number[], half: number, high: number, [a, b, c, d]: Tones): string {
  const cut = half * 0.42;
  // The slopes depend on the breadth alone, so a taller prism gets longer sides, not a longer tip.
  // `high` must stay above 2.125 times `half`, or the sides would run upside down. With 104 and
  // 456, the shoulder is 130, the side edges begin at -326 and the front face at -293.5.
  const shoulder = half * 1.25;
  const top = -high + shoulder;
  const ridge = -high + shoulder * 1.25;
  const foot = shoulder * 0.22;
  const edge = at`M0 ${-high}L${-half} ${top}V${-shoulder * 0.7}L${-cut} 0L0 ${foot}L${cut} 0L${half} ${-shoulder * 0.7}V${top}Z`;
  const isLarge = half > 60;
  // The whole outline is filled first, so no background shines through the seams between the three
  // faces. The lines come last, over all faces.
  return place(
    at`translate(${x} ${y}) rotate(${turn})`,
    fill(edge, c),
    fill(at`M0 ${-high}L${-half} ${top}V${-shoulder * 0.7}L${-cut} 0V${ridge}Z`, w.down(b, c)),
    fill(at`M0 ${-high}L${-cut} ${ridge}V0L0 ${foot}L${cut} 0V${ridge}Z`, w.down(a, b, c)),
    fill(at`M0 ${-high}L${half} ${top}V${-shoulder * 0.7}L${cut} 0V${ridge}Z`, w.down(c, d)),
    line(edge, gold, isLarge ? 3.4 : 2.4),
    line(
      at`M${-cut} 0V${ridge}L0 ${-high}L${cut} ${ridge}V0M${-half} ${top}L${-cut} ${ridge}H${cut}L${half} ${top}`,
      '#FFFFFF',
      isLarge ? 2.4 : 1.6,
      0.85,
    ),
  );
}

const stone: Painter = (w) => {
  const ice: Tones = ['#FFFFFF', '#C8FBEA', '#5FCDB6', '#1F7F86'];
  const deep: Tones = ['#EAF6FF', '#9CCBEF', '#4B82C4', '#2A4B8C'];
  const rose: Tones = ['#FFF7E0', '#F4D9A0', '#D9A25A', '#8A5A3A'];
  // The tilted prisms at the back come first, then the great one with its inner glow, then the
  // small ones that stand before its foot.
  return (
    dot(230, 280, 230, w.glow('#D9FFF2', 1)) +
    prism(w, [126, 440, -24], 36, 236, deep) +
    prism(w, [334, 440, 24], 36, 250, deep) +
    prism(w, [230, 494, 0], 104, 456, ice) +
    oval(230, 330, 88, 170, w.glow('#FFE9A8', 0.85)) +
    prism(w, [104, 474, -38], 22, 140, rose) +
    prism(w, [150, 486, -15], 30, 150, ice) +
    prism(w, [356, 474, 38], 22, 140, rose) +
    prism(w, [312, 486, 16], 30, 138, ice) +
    place('translate(178 150) rotate(8)', fill('M0 -30L6 -6L30 0L6 6L0 30L-6 6L-30 0L-6 -6Z', '#FFFFFF'))
  );
};

/** The stone whose tone five heroes hold up. */
export const crystalPictures = {
  crystalHall: [[750, 900], hall],
  crystalBowl: [[750, 160], bowl],
  crystalStone: [[460, 560], stone],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
