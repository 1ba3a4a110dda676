/*
 * Paints a ship flying among clouds as one string of SVG. Later pieces cover earlier ones, so the
 * order of the sum is the depth of the picture: sky, sun and peak, then the ship, then the hero,
 * then the nearest clouds. The sails are built around their own mast foot and moved into place,
 * and the whole ship is tilted as one group.
 */
import { cloudBank, cloudLine } from '../cloud';
import { cinnabar, darker, gold, lighter, oldGold } from '../palette';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { at, dot, fill, line, place } from '../svg';
import type { Washes } from '../wash';
import type { BannerPlace } from './BannerPlace';
import { sky } from './BannerPlace';

/** A ribbed sail, its mast at x = 0, its foot at y = 0. */
const sail = (w: Washes, x: number, y: number, wide: number, high: number, tint: string) =>
  place(
    at`translate(${x} ${y})`,
    fill(
      at`M${-wide * 0.3} 0C${-wide * 0.5} ${-high * 0.5} ${-wide * 0.34} ${-high * 0.9} ${-wide * 0.1} ${-high}C${wide * 0.5} ${-high * 0.96} ${wide * 0.86} ${-high * 0.5} ${wide * 0.7} 0Z`,
      w.across(lighter(tint, 0.25), tint, darker(tint, 0.25)),
    ),
    // Ribs from edge to edge: both edges are the curves above, read at t.
    ...[0.16, 0.32, 0.48, 0.64, 0.8].map((t) => {
      // A cubic Bézier read at t, one coordinate at a time. The outline runs down the right edge,
      // so its four numbers are given backwards here, which makes t = 0 the foot on both sides.
      // For a sail 66 by 92, t = 0.16 gives a rib from about (-24.4, -21.3) to (48.7, -21.7).
      // Change a curve in the outline and these numbers must follow, or the ribs miss the edge.
      const on = (a: number, b: number, c: number, d: number) =>
        a * (1 - t) ** 3 + 3 * b * t * (1 - t) ** 2 + 3 * c * t * t * (1 - t) + d * t ** 3;
      return line(
        at`M${wide * on(-0.3, -0.5, -0.34, -0.1)} ${-high * on(0, 0.5, 0.9, 1)}L${wide * on(0.7, 0.86, 0.5, -0.1)} ${-high * on(0, 0.5, 0.96, 1)}`,
        gold,
        1.8,
        0.9,
      );
    }),
    line(at`M0 8V${-high - 8}`, '#5A342A', 3.4),
  );

export const skySail: BannerPlace = {
  shade: '#123A70',
  host: ['1003-17', 1, 'woman'],
  // The hull is painted after the sails to cover the mast ends, which reach 8 below each sail's
  // foot. Lists need join(''), since adding a bare array to a string would put commas into the
  // markup.
  draw: (w, hero) =>
    sky(w, '#3E8AD6', '#86C6EE', '#E9F7FA') +
    sun(w, 330, 40, 22, '#FFFBE6') +
    peak(w, 640, 220, 150, 150, '#4E8AB8', '#D9EEF6', 4) +
    mistBand(w, 560, 150, 560, 90, '#FFFFFF', 0.95) +
    fill(cloudBank(240, 176, 180, 56, 4), w.down('#FFFFFF', '#BFE0F2'), 0.95) +
    cranes(514, 34, 0.3) +
    // She runs before the wind, no water under her.
    place(
      'rotate(-5 410 130)',
      sail(w, 370, 112, 52, 66, '#E0563E') +
        sail(w, 418, 110, 66, 92, '#E0563E') +
        sail(w, 466, 112, 36, 46, '#F2A53E') +
        fill(
          'M330 108C350 120 460 122 504 100C500 132 482 146 462 150H374C350 146 336 130 330 108Z',
          w.down('#A8623E', '#5A2E26'),
        ) +
        line('M332 112C352 124 460 126 503 104', gold, 3) +
        line('M344 130C370 138 460 138 494 124', '#E9B47A', 2, 0.7) +
        fill('M330 108L318 92L338 100Z', gold) +
        [372, 396, 420, 444].map((x) => dot(x, 134, 3.2, '#FFE9A8')).join('') +
        line('M418 10C430 4 440 14 454 6', cinnabar, 4),
    ) +
    dot(570, 92, 108, w.glow('#FFFFFF', 0.85)) +
    fill(cloudBank(330, 190, 200, 48, 5), w.down('#FFFFFF', '#CDE7F4')) +
    hero(574, 86, 0.7) +
    fill(cloudBank(450, 220, 120, 44, 3), w.down('#FFFFFF', '#D6ECF6')) +
    fill(cloudBank(590, 222, 130, 50, 3), w.down('#FFFFFF', '#D6ECF6')) +
    fill(cloudBank(280, 222, 170, 40, 4), w.down('#FFFFFF', '#D6ECF6')) +
    cloudLine(640, 190, 26, oldGold, 1.4, 0.6) +
    cloudLine(500, 196, 22, oldGold, 1.4, 0.6),
};
