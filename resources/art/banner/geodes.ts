/*
 * Draws a cave of crystals around a bright opening as one SVG string for a BannerPlace. One shard
 * helper makes the crystals on the walls, in the foreground and inside the broken stone, from a
 * set of three tones. The distant light comes first and dark rock is laid over it; the hero is
 * drawn before the floor and the opened stone, which therefore lie in front.
 */
import { at, dot, fill, place } from '../svg';
import type { Washes } from '../wash';
import type { BannerPlace } from './BannerPlace';
import { scatter, sky } from './BannerPlace';

/** A cut stone that grows from (0, 0) upwards. */
const shard = (
  w: Washes,
  x: number,
  y: number,
  wide: number,
  high: number,
  turn: number,
  [pale, main, deep]: readonly [string, string, string],
) =>
  place(
    at`translate(${x} ${y}) rotate(${turn})`,
    fill(at`M${-wide / 2} 0V${-high * 0.74}L${-wide * 0.1} ${-high}L${wide / 2} ${-high * 0.7}V0Z`, w.down(main, deep)),
    fill(at`M${-wide / 2} 0V${-high * 0.74}L${-wide * 0.1} ${-high}V0Z`, w.down(pale, main)),
    fill(at`M${-wide * 0.1} 0V${-high}L${wide * 0.14} ${-high * 0.78}V0Z`, w.down('#FFFFFF', pale, main), 0.75),
  );
/**
 * Shard unpacks a set by position, as pale, main and deep, so swapping two tones would upset the
 * shading of its faces.
 */
const rose = ['#FFD3DE', '#F0678E', '#8A2454'] as const;
const amber = ['#FFF1BE', '#F7A84A', '#A0522A'] as const;

export const geodes: BannerPlace = {
  shade: '#160D1A',
  host: ['8034-17', 0, 'man'],
  // A shard is drawn upwards from its base and turned around it: 30 wide and 92 high gives a tip
  // at -3, -92 before the turn. The five in the broken stone fan out with turns from -35 to 35,
  // and their heights 19, 23, 27, 23, 19 keep the middle one tallest.
  draw: (w, hero) =>
    sky(w, '#1E1222', '#3A1B34', '#5E2A44') +
    // The way out, far behind.
    dot(438, 74, 130, w.glow('#FFC9A0', 0.75)) +
    fill(
      'M366 196C392 160 380 76 424 50C462 32 488 84 492 130C496 160 520 180 540 196Z',
      w.down('#FFE9CC', '#F9B48A', '#8A4456'),
    ) +
    fill(
      'M391 116C402 112 410 88 420 88C430 88 432 104 442 106C452 94 460 100 468 110C478 116 484 116 490 118L498 196H376Z',
      w.fadeDown('#B8607A', 0.75, 0),
    ) +
    fill(
      'M0 0H678V34C650 30 646 66 632 34C616 20 606 54 592 26C574 14 560 24 546 12C520 20 512 52 498 22C470 12 452 16 436 26C418 18 410 46 396 30C378 22 366 74 350 40C334 24 318 40 300 30C280 60 260 40 220 36C150 60 60 30 0 50Z',
      w.down('#0F0812', '#2A1428'),
    ) +
    fill('M678 0V208H620C640 170 616 130 640 100C656 76 640 40 678 0Z', '#22101F') +
    shard(w, 350, 176, 30, 92, -16, rose) +
    shard(w, 386, 180, 24, 64, 10, rose) +
    shard(w, 322, 182, 24, 60, -34, amber) +
    shard(w, 652, 190, 34, 128, 12, rose) +
    shard(w, 618, 190, 24, 84, -8, amber) +
    shard(w, 676, 190, 26, 86, 28, rose) +
    dot(350, 130, 70, w.glow('#FF8FB0', 0.5)) +
    dot(650, 100, 84, w.glow('#FF8FB0', 0.55)) +
    dot(540, 94, 104, w.glow('#FFD9B0', 0.7)) +
    hero(540, 90, 0.68) +
    fill(
      'M0 208V196C120 200 300 172 390 180C440 186 470 196 520 192C580 186 640 178 678 184V208Z',
      w.down('#4A2038', '#1A0C18'),
    ) +
    // What he has broken open: dull outside, all light inside.
    place(
      'translate(442 182)',
      dot(0, -8, 62, w.glow('#FFB0C8', 0.9)),
      fill('M-42 6C-48 -22 -20 -42 6 -38C34 -34 48 -14 42 8C30 24 -28 24 -42 6Z', '#6A5460'),
      fill(
        'M-33 3C-37 -17 -16 -32 5 -29C27 -26 38 -10 33 5C24 16 -22 16 -33 3Z',
        w.round('#FFFFFF', '#FFB9CC', '#D94A7C'),
      ),
      ...[-50, -25, 0, 25, 50].map((t, i) =>
        shard(w, t * 0.36, 9, 11, 27 - Math.abs(i - 2) * 4, t * 0.7, i % 2 ? amber : rose),
      ),
    ) +
    shard(w, 588, 206, 20, 42, -14, rose) +
    shard(w, 606, 208, 16, 30, 18, amber) +
    shard(w, 376, 208, 16, 34, -10, amber) +
    scatter('glints', 24, (s, i) => {
      // Two of three glints go left of the figure and the rest to the right, which keeps their
      // centres out of x 496 to 612, around the hero at 540.
      const x = i % 3 ? s.between(300, 496) : s.between(612, 672);
      const y = s.between(36, 176);
      const r = s.between(2, 5);
      // Four points at distance r with inner corners at 0.3 r make a star; for r = 4 the corners
      // lie 1.2 off the centre both ways.
      return fill(
        at`M${x} ${y - r}L${x + r * 0.3} ${y - r * 0.3}L${x + r} ${y}L${x + r * 0.3} ${y + r * 0.3}L${x} ${y + r}L${x - r * 0.3} ${y + r * 0.3}L${x - r} ${y}L${x - r * 0.3} ${y - r * 0.3}Z`,
        '#FFF1E0',
        0.9,
      );
    }),
};
