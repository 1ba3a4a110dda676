/*
 * Paints the inside of a tower: a round window with evening light, a gallery and a bell above, and
 * a round wooden floor on which the duel takes place. The pieces are joined from back to front, so
 * the wall and window come first, the floor covers the wall's foot, and the pillars and the dark
 * foreground come near the end. The helpers return finished strings, and the positions of window,
 * gallery and floor are tuned to one another.
 */
import { cinnabar, gold, oldGold } from '../../palette';
import { lantern } from '../../scene/architecture';
import { at, dot, fill, line, oval, place, ring } from '../../svg';
import type { Washes } from '../../wash';
import type { Painter } from '../parts';
import { flanked } from '../parts';
import { duelRing, many, sky } from './field';

/**
 * The origin lies inside the bell, with the mouth at 64 to 80 below it. The rope goes up 360, so
 * at y 196 and size 1 it starts at -164, beyond the picture's upper edge at -146.
 */
const greatBell = (w: Washes, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    line('M0 -360V-96', '#4A2C26', 9) + line('M0 -360V-96', gold, 2.4, 0.7),
    fill('M-20 -92C-20 -116 20 -116 20 -92L14 -84H-14Z', oldGold),
    fill(
      'M-46 -78C-30 -92 30 -92 46 -78C62 -40 58 20 82 66H-82C-58 20 -62 -40 -46 -78Z',
      w.across('#6A4420', '#F0C45A', '#C08A2E', '#5A3618'),
    ),
    fill('M-90 64H90V80H-90Z', w.across('#7A5020', '#FFE08A', '#7A5020')),
    line('M-54 -52H54M-58 -40H58M-66 22H66M-71 36H71M-20 -40L-24 22M20 -40L24 22', '#5A3618', 2.6, 0.65),
    dot(0, -8, 15, '#8A5A20') + ring(0, -8, 15, '#FFE9A0', 2.4),
    oval(0, 84, 14, 9, '#5A3618'),
  );

/** A gallery that runs around the wall; its middle, farthest away, hangs lowest. */
const gallery = (w: Washes, y: number, sag: number, high: number) => {
  // A quadratic curve reaches only halfway to its control point, hence sag * 2 to make the middle
  // hang by sag. With turn the curve runs back from right to left and starts with L, so that it
  // can close a band begun by the plain form.
  const curve = (dy: number, turn = false) =>
    turn
      ? at`L750 ${y + dy}Q375 ${y + sag * 2 + dy} 0 ${y + dy}Z`
      : at`M0 ${y + dy}Q375 ${y + sag * 2 + dy} 750 ${y + dy}`;
  const posts = Array.from({ length: 25 }, (_, i) => {
    const x = (i + 0.5) * 30;
    const share = x / 750;
    // The parabola 4 * share * (1 - share) is the same curve as the rail's, so each post starts
    // exactly on it. The middle post, i = 12, has x 375 and share 0.5; with y 18, sag 46 and high
    // 44 it runs from 64 down to 108, where the band begins.
    return at`M${x} ${y + sag * 4 * share * (1 - share)}v${high}`;
  });
  return (
    fill(curve(high) + curve(high + 26, true), w.down('#B0683E', '#5A2C30')) +
    line(posts.join(''), '#7A3A34', 4) +
    line(curve(0), '#B5583E', 8) +
    line(curve(-4), gold, 2, 0.9) +
    line(curve(high + 26), gold, 2.4, 0.8) +
    line(curve(high * 0.5), '#8E4638', 3)
  );
};

/**
 * The window's bars end on its circle of radius 150 round (375, 306): at x 275, 100 off centre,
 * half the chord is about 112, hence 194 to 418. The floor's back edge rises to 478 in the middle,
 * just clear of the window's frame. Scrolls lie ten to a shelf, and their rows at 208, 244 and 280
 * rest on the boards 8 units lower.
 */
export const towerInside: Painter = (w) =>
  sky(w, 560, '#1E1228', '#4A2636', '#8A4A40', '#C98252') +
  fill('M0 -146H750V540H0Z', w.across('#1A1024', '#5A2C34', '#F0B070', '#5A2C34', '#1A1024'), 0.6) +
  // Shelves and scrolls between the posts.
  flanked(
    fill('M14 180H126V330L14 320Z', '#2A1626', 0.8) +
      line('M14 216H126M14 252H126M14 288H126', '#8A4A3A', 4) +
      many('scrolls', 30, (seed, i) =>
        dot(
          24 + (i % 10) * 10.4,
          208 + Math.floor(i / 10) * 36,
          4.8,
          seed.pick(['#F3E2BC', '#D9B88A', cinnabar, '#5FA793']),
        ),
      ),
  ) +
  // The round window and the evening outside.
  dot(375, 306, 290, w.glow('#FFE0A0', 0.9)) +
  dot(375, 306, 150, w.down('#F0905A', '#FFD08A', '#FFF3C8')) +
  dot(420, 300, 34, '#FFFBE6') +
  fill(
    'M232 350C262 300 290 340 312 318C344 290 360 350 398 336C430 320 452 350 518 350C496 416 440 456 375 456C310 456 254 416 232 350Z',
    w.down('#B5607A', '#E8A07A'),
  ) +
  fill(
    'M240 372C290 350 330 384 380 370C430 356 470 384 511 372C488 424 436 456 375 456C314 456 262 424 240 372Z',
    w.down('#7A4468', '#B5607A'),
  ) +
  line('M275 194V418M325 165V447M425 165V447M475 194V418M233 256H517M225 306H525M233 356H517', '#5A2A2E', 5, 0.85) +
  ring(375, 306, 152, '#6A2E30', 15) +
  ring(375, 306, 160, gold, 3) +
  ring(375, 306, 144, gold, 1.8, 0.7) +
  flanked(
    fill('M156 60H184V508H156Z', w.across('#5A2028', '#C2503E', '#5A2028')) +
      line('M156 120H184M156 470H184', gold, 3) +
      lantern(w, 204, 300, 1.8),
  ) +
  gallery(w, 18, 46, 44) +
  greatBell(w, 375, 196, 1) +
  fill('M0 540Q375 416 750 540V1480H0Z', w.down('#F0C48C', '#D39A6C', '#9A6250', '#5E3A42')) +
  line('M0 540Q375 416 750 540', '#6A2E30', 12) +
  line('M0 534Q375 410 750 534', gold, 2.4) +
  // Boards, laid in circles; the lattice of the window lies on them as light.
  place(
    'translate(375 790) scale(1 .56)',
    [420, 500].map((radius) => ring(0, 0, radius, '#6A3F3E', 2.4, 0.28)).join('') +
      line('M-590 0A590 590 0 0 0 590 0M-690 0A690 690 0 0 0 690 0', '#6A3F3E', 2.4, 0.28) +
      line(
        Array.from({ length: 24 }, (_, i) => {
          const turn = (i * Math.PI) / 12;
          // Spokes that point up the picture stop at 530, or they would climb the wall: straight
          // up, 530 * 0.56 is about 297, which ends at y 493, short of the floor's edge at 478.
          // Level ones keep 900, as their sine is about 0. The outer two circles are drawn as
          // lower halves for the same reason.
          const reach = Math.sin(turn) < -0.05 ? 530 : 900;
          return at`M${Math.cos(turn) * 340} ${Math.sin(turn) * 340}L${Math.cos(turn) * reach} ${Math.sin(turn) * reach}`;
        }).join(''),
        '#6A3F3E',
        2,
        0.25,
      ),
  ) +
  fill('M300 486H450L560 980C500 1050 250 1050 190 980Z', w.fadeDown('#FFF3C0', 0.5, 0.05)) +
  duelRing('#8A4A2E', '#FFE9A0', 0.55) +
  flanked(
    fill('M-10 -146H52V566H-10Z', w.across('#4A1A24', '#B5483A', '#5A2028')) +
      fill('M-14 540H62L72 584H-14Z', w.down('#F0DDB8', '#9A8468')) +
      line('M-10 470H52M-10 482H52', gold, 3),
  ) +
  fill('M0 1480V1140Q375 1090 750 1140V1480Z', w.fadeDown('#2A1626', 0.35, 0.9)) +
  many('dust', 26, (seed) =>
    dot(seed.between(210, 560), seed.between(380, 1000), seed.between(1.4, 3), '#FFF3C8', 0.7),
  );
