/*
 * Paints a forge by night as one string of SVG, from the brick wall forward. The furnace stands
 * with its foot on y = 178, where the floor begins, and its fire is three shapes laid over one
 * another, the palest last. The hero comes after the wall and tools but before the anvil, and the
 * sparks fly over everything.
 */
import { oldGold } from '../palette';
import { at, dot, fill, line, oval } from '../svg';
import type { BannerPlace } from './BannerPlace';
import { scatter, sky } from './BannerPlace';

export const smithy: BannerPlace = {
  shade: '#1C0D12',
  host: ['8024-10', 0, 'beast'],
  draw: (w, hero) =>
    sky(w, '#2A141A', '#4A1E1E', '#7A2E1E') +
    line(
      'M240 34H678M240 68H678M240 102H678M240 136H678M240 170H678M270 0V34M330 34V68M270 68V102M330 102V136M500 0V34M620 0V34M560 34V68M660 34V68M620 68V102M560 102V136M660 102V136',
      '#14090E',
      2,
      0.5,
    ) +
    // The mouth of the furnace.
    dot(414, 104, 170, w.glow('#FF8A3C', 0.85)) +
    fill('M324 178V100A90 84 0 0 1 504 100V178Z', w.down('#8A5A4A', '#4A2A2A')) +
    Array.from({ length: 9 }, (_, i) => {
      // Nine joints need i / 8 to reach both ends of the half circle, from π on the left to 2π on
      // the right. As y grows downwards, the sine is negative and the arch rises: i = 4 gives the
      // crown, a line from (414, 38) to (414, 18).
      const t = Math.PI * (1 + i / 8);
      return line(
        at`M${414 + Math.cos(t) * 66} ${100 + Math.sin(t) * 62}L${414 + Math.cos(t) * 88} ${100 + Math.sin(t) * 82}`,
        '#2A1418',
        2.4,
      );
    }).join('') +
    fill('M348 178V102A66 62 0 0 1 480 102V178Z', w.down('#FFB03C', '#FFE27A', '#FFF6CC')) +
    fill(
      'M348 178C346 140 366 136 362 100C384 112 382 132 392 138C396 104 414 96 412 60C440 84 430 116 440 132C448 122 446 108 454 96C476 122 482 146 480 178Z',
      w.down('#E0402A', '#FF7A2E', '#FFC24A'),
    ) +
    fill(
      'M372 178C372 156 388 152 388 134C402 146 400 156 410 158C418 142 412 130 418 118C438 138 444 156 444 178Z',
      w.down('#FFD95A', '#FFFBE0'),
    ) +
    fill('M0 178H678V208H0Z', w.down('#3A1A1A', '#160A0E')) +
    oval(414, 180, 96, 10, w.glow('#FF9A3C', 0.9)) +
    // His tools on the wall.
    line('M596 12V58M622 12V66M648 12V52', '#0F070B', 5) +
    fill('M584 56H608V72H584ZM614 64C606 84 612 92 622 94C632 92 638 84 630 64ZM640 50H656L660 80H636Z', '#0F070B') +
    line('M580 12H664', oldGold, 3, 0.7) +
    dot(562, 100, 110, w.glow('#FFB45A', 0.6)) +
    hero(560, 86, 0.7) +
    // The anvil and what lies on it.
    dot(430, 146, 62, w.glow('#FFE27A', 0.9)) +
    fill(
      'M392 152H512C510 166 488 170 478 172V190H492V208H412V190H426V172C406 172 390 166 380 158Z',
      w.down('#6E7688', '#2E3444', '#161A26'),
    ) +
    line('M382 154H512', '#FFC98A', 2.4) +
    fill('M354 146L374 139H486V151H374Z', w.across('#FFFFFF', '#FFE27A', '#FF7A2E', '#8A2E22')) +
    fill('M486 136H492V154H486Z', oldGold) +
    fill('M492 141H522V149H492Z', '#3A2026') +
    scatter('sparks', 46, (s) => {
      // Angles from -π to 0 keep the sparks above the anvil. Straight up with far = 100 lands on
      // (430, 44); sideways the factor 1.2 widens the spray.
      const t = s.between(-Math.PI, 0),
        far = s.between(26, 120),
        x = 430 + Math.cos(t) * far * 1.2,
        y = 144 + Math.sin(t) * far;
      // The small l is relative, so the dash runs 7 units on from the spark, pointing outwards.
      return line(
        at`M${x} ${y}l${Math.cos(t) * 7} ${Math.sin(t) * 7}`,
        s.pick(['#FFF1A8', '#FFC24A', '#FF8A3C']),
        2.2,
        0.95,
      );
    }),
};
