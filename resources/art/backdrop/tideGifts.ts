/*
 * Paints a sea with a bright stream winding towards the viewer, and what goes with it: a jetty, a
 * leaf, a burst of light and pouches, one of them open and empty. The stream is a list of points
 * with widths; tube turns it into an outline, and the foam is scattered along the same list, so
 * both follow any change to it. The pouches share one body, to which the tied ones add neck, cord,
 * tag and moon. Shapes are joined in paint order, the farthest first.
 */
import { tube } from '../brush';
import { cloudLine } from '../cloud';
import { cinnabar, cream, gold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { scatter, stars } from './lights';
import type { Painter } from './parts';
import { cloud } from './parts';

/**
 * x, y and width, from the horizon down. The rows must keep this order, since foam is placed
 * between neighbours. The last point lies at 1420, below the 1334 high picture, so the stream's
 * end stays out of sight. The list is drawn three times: 1.5 times as wide for a faint halo, as it
 * stands, and at 0.96 for the white outline.
 */
const way: [number, number, number][] = [
  [486, 408, 8],
  [470, 430, 22],
  [392, 470, 42],
  [300, 530, 62],
  [330, 600, 88],
  [470, 672, 112],
  [560, 760, 146],
  [470, 880, 200],
  [300, 1010, 300],
  [330, 1200, 420],
  [420, 1420, 600],
];
/** A bag of brocade; its paper moon is free for what is in it: the middle lies at (100, 132), 76 across. */
const pouch = (w: Washes, tones: readonly string[], full = true) => {
  // The full body opens at y = 66 and the slack one at y = 96. The cord in tied and the rim of
  // hoursPouchEmpty are drawn to those heights, so they have to move together. Three tones are
  // required; the ! hides a shorter list from the compiler.
  const body = full
    ? 'M62 66C20 90 6 132 18 166C28 192 60 200 100 200C140 200 172 192 182 166C194 132 180 90 138 66Z'
    : 'M58 96C30 116 14 150 22 176C34 198 62 200 100 200C138 200 166 198 178 176C186 150 170 116 142 96Z';
  return (
    fill(body, w.slant(tones[0]!, tones[1]!, tones[2]!)) +
    line('M30 108C22 126 20 146 26 162', '#FFFFFF', 6, 0.45) +
    line('M22 172C60 190 140 190 178 172', gold, 4) +
    place('translate(46 176)', cloudLine(0, 0, 14, gold, 2)) +
    place('translate(154 176)', cloudLine(0, 0, 14, gold, 2))
  );
};
/**
 * Light, middle and dark tone of a pouch. The row number is the digit in the hoursPouch names.
 */
const dyes = [
  ['#FF9A7A', '#E0483E', '#8E2030'],
  ['#8FD0FF', '#3A86D8', '#1C3F8E'],
  ['#8FF0BE', '#2CB48B', '#0F5E52'],
  ['#E0A8FF', '#9A58DC', '#4A2488'],
  ['#FFE08A', '#F0A83A', '#A8601E'],
] as const;
/**
 * The neck is painted over the body's opening, and the cord over their joint. The tag's colour
 * depends on tones being the very array dyes[0]; a copy with equal colours would get the cinnabar
 * tag.
 */
const tied =
  (tones: readonly string[]): Painter =>
  (w) =>
    pouch(w, tones) +
    fill(
      'M62 66C50 40 34 34 40 18C54 22 60 10 74 12C82 22 92 6 104 8C112 20 126 8 134 14C142 22 152 18 162 22C164 36 148 44 138 66Z',
      w.down(tones[0], tones[1]),
    ) +
    line(
      'M72 60C70 44 62 36 58 28M92 60C92 44 90 30 90 22M112 60C112 44 116 32 118 22M130 60C132 46 140 38 146 30',
      tones[2],
      2.4,
      0.6,
    ) +
    line('M56 66C80 76 120 76 144 66', gold, 10) +
    line('M56 66C80 76 120 76 144 66', '#FFF5C2', 2.4, 0.8) +
    line('M142 70C162 78 158 96 168 108', gold, 4) +
    fill('M161 106H177L182 136H158Z', tones === dyes[0] ? '#FFE08A' : cinnabar) +
    line('M161 107H177', gold, 5) +
    dot(100, 132, 42, tones[2], 0.5) +
    dot(100, 131, 39, w.down('#FFFDF0', '#F7E6B8')) +
    ring(100, 131, 39, gold, 3.4);

/**
 * Full and empty pouches have the same size, 200 by 214, so one can replace the other in place. In
 * hoursTide the peaks are set at 414 and the water starts at 412, so the water has to come after
 * them to cover their feet.
 */
export const tidePictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  hoursTide: [
    [750, 1334],
    (w) =>
      fill('M0 0H750V412H0Z', w.down('#1B1F52', '#54408A', '#B8689A', '#F59C92', '#FFD3A8')) +
      stars('hours', 54, 210) +
      dot(486, 318, 300, w.glow('#FFF1D0', 0.85)) +
      dot(486, 318, 104, w.down('#FFFFFF', '#FFE9C4')) +
      [130, 168, 216].map((r, i) => ring(486, 318, r, '#FFFFFF', 1.8, 0.5 - i * 0.13)).join('') +
      peak(w, 60, 414, 300, 226, '#5A4A92', '#F2B4A8', 4) +
      peak(w, 240, 414, 180, 120, '#8A6AA0', '#F7C4AC', 5) +
      peak(w, 710, 414, 260, 250, '#4E4288', '#F2B4A8', 7) +
      cranes(640, 176, 0.5) +
      cloud(w, -60, 416, 190, 44, 4) +
      cloud(w, 620, 416, 200, 40, 4) +
      fill('M0 412H750V1334H0Z', w.down('#F7B8A0', '#B878A0', '#5E5296', '#2E3C78', '#17264E', '#0E1A38')) +
      mistBand(w, 375, 414, 900, 46, '#FFF1DC', 0.95) +
      fill(
        tube(way.map(([x, y, wide]) => [x, y, wide * 1.5])),
        w.down('#FFE9C4', '#B8D8E8', '#5FA8C0', '#2C6A90'),
        0.3,
      ) +
      fill(tube(way), w.down('#FFFBEA', '#D0F2EC', '#7FD6CE', '#3A9AA8', '#1F6480'), 0.75) +
      line(tube(way.map(([x, y, wide]) => [x, y, wide * 0.96])).replace('Z', ''), '#FFFFFF', 2.4, 0.65) +
      scatter('foam', 70, (s, i) => {
        // Grows from 0 to 69/70, so later streaks lie nearer and are longer and thicker.
        const t = i / 70;
        // Finds the stretch of the stream: for i = 35, t = 0.5 gives 5 of the 10 stretches, from
        // (470, 672) to (560, 760). The cap keeps at1 + 1 inside the list.
        const at1 = Math.min(way.length - 2, Math.floor(t * (way.length - 1)));
        const [x, y, wide] = way[at1]!;
        const [x2, y2] = way[at1 + 1]!;
        const f = s.between(0, 1);
        // The shift is at most 0.36 of the width, less than the half that would reach the bank.
        const cx = x + (x2 - x) * f + s.between(-0.36, 0.36) * wide;
        const cy = y + (y2 - y) * f;
        return line(at`M${cx} ${cy}q${5 + t * 14} ${-2 - t * 5} ${10 + t * 28} 0`, '#FFFFFF', 1.4 + t * 1.6, 0.6);
      }) +
      scatter('swell', 50, (s, i) => {
        // Rows 17 apart, from 440 down to 1273.
        const y = 440 + i * 17;
        const long = 16 + i * 1.3;
        const x = s.between(-20, 740);
        // The t repeats the curve, so a swell is twice long across.
        return line(at`M${x} ${y}q${long / 2} ${-4 - i * 0.1} ${long} 0t${long} 0`, '#FFD9D0', 1.8, 0.26);
      }),
  ],
  hoursJetty: [
    [420, 330],
    (w) => {
      // x is the middle of a post 22 wide. Its two bands lie 18 and 24 below the top, so it must
      // be taller than that.
      const post = (x: number, top: number, foot: number) =>
        fill(at`M${x - 11} ${top}H${x + 11}V${foot}H${x - 11}Z`, w.across('#9A5E44', '#5E3440', '#2E1C34')) +
        oval(x, top, 11, 4, '#E9B87A') +
        line(at`M${x - 11} ${top + 18}H${x + 11}M${x - 11} ${top + 24}H${x + 11}`, cream, 3);
      // The seams fan out with the deck: the last runs from x = 350 to 386, just inside its right
      // edge, which goes from 352 to 404.
      const planks = Array.from({ length: 9 }, (_, i) => at`M${i * 42 + 14} 60L${i * 46 + 18} 176`).join('');
      // The far post comes first so that the deck hides its foot; the two near ones come after and
      // stand in front.
      return (
        post(330, 24, 120) +
        fill('M0 60H352L404 176H0Z', w.across('#7A4A4E', '#C98A66', '#F2BC86')) +
        line(planks, '#5A3040', 3, 0.6) +
        line('M0 60H352', '#FFE3B0', 3, 0.8) +
        line('M352 60L404 176H0', '#FFE3B0', 3.4) +
        fill('M0 177H404V204H0Z', w.down('#6B3A40', '#2E1C34')) +
        post(50, 204, 330) +
        post(382, 140, 330)
      );
    },
  ],
  hoursPouchEmpty: [
    [200, 214],
    (w) =>
      fill('M58 96C40 80 44 60 62 56C84 48 116 48 138 56C156 60 160 80 142 96Z', '#4A1A2A') +
      pouch(w, ['#D98A7A', '#A85058', '#5E2A40'], false) +
      line('M58 96C80 108 120 108 142 96', '#DEC580', 7) +
      line('M70 146L92 166L132 126', '#FFF5C2', 11),
  ],
  hoursLeaf: [
    [260, 80],
    (w) =>
      oval(130, 50, 122, 24, '#0E1A38', 0.35) +
      oval(130, 42, 118, 26, '#135A50') +
      oval(130, 37, 118, 25, w.across('#2C9A78', '#8FE0A8', '#2CA080')) +
      line('M130 37L20 32M130 37L60 18M130 37L200 18M130 37L240 34M130 37L180 58M130 37L76 58', '#E3FFD9', 2, 0.55) +
      ellipse(130, 37, 118, 25, '#DFFFD0', 2.4, 0.8) +
      oval(130, 38, 64, 10, '#0E3A38', 0.4),
  ],
  hoursGlow: [
    [560, 560],
    (w) =>
      dot(280, 280, 280, w.glow('#FFD16D', 0.95)) +
      Array.from({ length: 16 }, (_, i) =>
        place(
          `rotate(${i * 22.5} 280 280)`,
          fill(i % 2 ? 'M280 280L266 40H294Z' : 'M280 280L258 8H302Z', w.fadeDown('#FFF5C2', 0, 0.85)),
        ),
      ).join('') +
      dot(280, 280, 150, w.glow('#FFFFFF', 0.9)),
  ],
  hoursPouch0: [[200, 214], tied(dyes[0])],
  hoursPouch1: [[200, 214], tied(dyes[1])],
  hoursPouch2: [[200, 214], tied(dyes[2])],
  hoursPouch3: [[200, 214], tied(dyes[3])],
  hoursPouch4: [[200, 214], tied(dyes[4])],
};
