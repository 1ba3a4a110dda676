/*
 * Draws a festival square around a great drum as one SVG string for a BannerPlace. Crowd, floor,
 * flags and drum come first, then the hero, then a dark front row and gold flakes that lie over
 * the figure. The people stand at fixed steps with a small seeded shift, which spreads them evenly
 * without lining them up.
 */
import { ridge } from '../mountain';
import { cinnabar, cream, darker, gold, lighter } from '../palette';
import { sun } from '../scene/landscape';
import { at, dot, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { BannerPlace } from './BannerPlace';
import { scatter, sky, spin } from './BannerPlace';

/**
 * The foot of the pole is at x, y. For 300, 172 and 112 high the pole ends at y 60, the cloth
 * hangs from about 64 to 116, and the sign is centred at 323, 90; an empty sign adds nothing.
 */
const flag = (w: Washes, x: number, y: number, high: number, tint: string, sign = '') =>
  line(at`M${x} ${y}V${y - high}`, '#5A2A1E', 4.4) +
  dot(x, y - high - 4, 5, gold) +
  fill(
    at`M${x + 2} ${y - high + 4}C${x + 18} ${y - high - 4} ${x + 30} ${y - high + 12} ${x + 50} ${y - high + 4}L${x + 42} ${y - high + 30}L${x + 50} ${y - high + 56}C${x + 32} ${y - high + 62} ${x + 18} ${y - high + 48} ${x + 2} ${y - high + 56}Z`,
    w.across(lighter(tint, 0.2), tint, darker(tint, 0.25)),
  ) +
  (sign ? place(at`translate(${x + 23} ${y - high + 30})`, sign) : '');

export const drums: BannerPlace = {
  shade: '#561218',
  host: ['9001-11', 0, 'man'],
  draw: (w, hero) =>
    sky(w, '#C93A30', '#EE8250', '#FBD49A') +
    sun(w, 424, 96, 70, '#FFE9B0') +
    fill(ridge(-60, 70, 800, 90, 41, 11), w.fadeDown('#A83A38', 0.7, 0.2)) +
    // Who came to watch: heads along the rail.
    scatter('crowd', 26, (s, i) => {
      // Heads stand 17 apart, and the bodies run down to y 176 so that the floor, painted next
      // from 168, covers their lower edge.
      const x = 262 + i * 17;
      const y = 148 + s.between(-5, 5);
      return (
        dot(x, y, 8, '#6E2228') +
        dot(x + 1, y - 7, 4, '#6E2228') +
        fill(at`M${x - 13} 176C${x - 12} ${y + 6} ${x + 12} ${y + 6} ${x + 13} 176Z`, '#6E2228')
      );
    }) +
    fill('M0 168H678V208H0Z', w.down('#E2A15E', '#9A5030')) +
    line('M0 168H678', gold, 3) +
    flag(w, 300, 172, 112, '#F2B43A', line('M-9 -7H9M-9 0H9M-9 7H9', '#8E2424', 3)) +
    flag(w, 626, 176, 156, '#2F6E8A', line('M-9 8L0 -10L9 8', cream, 3.4)) +
    // The great drum on its stand.
    fill('M386 208L402 150H450L466 208H450L440 176H412L402 208Z', '#5A1E1E') +
    dot(426, 112, 66, w.across('#F0604A', '#B52E2C', '#6E1A20')) +
    Array.from({ length: 24 }, (_, i) => {
      // Twenty-four studs at steps of 15 degrees close the circle; radius 59 is midway between the
      // skin at 52 and the rim at 66. Stud 6 lands at 426, 171.
      const t = (i * Math.PI) / 12;
      return dot(426 + Math.cos(t) * 59, 112 + Math.sin(t) * 59, 3.2, gold);
    }).join('') +
    dot(426, 112, 52, w.round('#FFFDF0', '#FBE9C4', '#E0B478')) +
    ring(426, 112, 52, '#7A2A22', 2.4) +
    place(
      'translate(426 112) scale(1.15)',
      line('M0 0C8 -8 16 2 8 10C-4 20 -20 8 -16 -8C-10 -26 16 -28 24 -8C30 10 18 28 -2 29', cinnabar, 4.6),
    ) +
    dot(558, 92, 104, w.glow('#FFF1C0', 0.75)) +
    hero(560, 86, 0.7) +
    // The front row, one of them with a flag of his own.
    scatter('row', 13, (s, i) => {
      const x = 300 + i * 31 + s.between(-6, 6);
      // The row dips in front of the hero: i = 8 has its base x at 548 and y 204, while i = 0
      // rises to 191.2, before the seeded 3 either way.
      const y = 204 - Math.abs(i - 8) * 1.6 + s.between(-3, 3);
      return (
        fill(
          at`M${x - 21} 212C${x - 20} ${y + 6} ${x - 8} ${y + 4} ${x} ${y + 4}C${x + 8} ${y + 4} ${x + 20} ${y + 6} ${x + 21} 212Z`,
          '#3A0D14',
        ) +
        dot(x, y - 3, 10, '#3A0D14') +
        dot(x + 2, y - 13, 4.6, '#3A0D14')
      );
    }) +
    line('M486 204L498 160', '#3A0D14', 3) +
    fill('M498 160L524 166L495 178Z', gold) +
    scatter('gold', 30, (s, i) =>
      place(
        at`translate(${i % 3 ? s.between(290, 516) : s.between(600, 670)} ${s.between(6, 150)}) rotate(${spin(s)})`,
        fill('M-3 -2H4V2H-3Z', s.pick([gold, cream, '#FFFFFF'])),
      ),
    ),
};
