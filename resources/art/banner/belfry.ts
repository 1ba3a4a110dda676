/*
 * Describes one banner scene: a shade, a default figure and a draw function that returns a bell in
 * its frame as one SVG string. The hero callback is called after the bell and before the beam and
 * clouds, so those lie in front of the figure. Rays, rings and bell share the axis x 424, and
 * moving the bell means moving the others as well.
 */
import { cloudBank } from '../cloud';
import { ridge } from '../mountain';
import { cream, gold, oldGold } from '../palette';
import { mistBand } from '../scene/landscape';
import { dot, fill, line, place, ring } from '../svg';
import type { BannerPlace } from './BannerPlace';
import { sky } from './BannerPlace';

export const belfry: BannerPlace = {
  shade: '#38300F',
  host: ['1007-101', 1, 'elder'],
  // Twelve rays 30 degrees apart make a full turn, tilted by 8; the three rings fade from 0.75 to
  // 0.55 and 0.35. The gold end of the beam starts at x 486, just beside the bell's flank at 484,
  // so the two nearly touch.
  draw: (w, hero) =>
    sky(w, '#F0B92E', '#FBDD76', '#FFF6CF') +
    Array.from({ length: 12 }, (_, i) =>
      place(`translate(424 110) rotate(${i * 30 + 8})`, fill('M0 0L-18 -420H18Z', '#FFFBE0', 0.28)),
    ).join('') +
    fill(ridge(-60, 90, 800, 100, 19, 9), w.fadeDown('#B8962E', 0.6, 0.1)) +
    mistBand(w, 470, 168, 560, 60, '#FFFBE8', 0.9) +
    [104, 134, 166].map((r, i) => ring(424, 108, r, '#FFFFFF', 2.6, 0.75 - i * 0.2)).join('') +
    // The frame, and the bell that gives the place its name.
    fill('M322 0H338V208H322ZM512 0H528V208H512Z', w.across('#E4604A', '#A12A2A', '#6E1A22')) +
    fill('M296 14H566V32H296Z', w.down('#E4604A', '#8E2424')) +
    line('M296 33H566M296 14H566', gold, 2.4) +
    line('M322 150H338M512 150H528', gold, 5) +
    line('M424 32V46', '#5A3A1E', 7) +
    fill('M410 46C412 36 436 36 438 46Z', oldGold) +
    fill(
      'M390 54C396 42 452 42 458 54C470 82 470 116 484 142C486 150 480 154 474 154H374C368 154 362 150 364 142C378 116 378 82 390 54Z',
      w.across('#2F7A6A', '#7FD0B4', '#3E9A84', '#14483E'),
    ) +
    line('M385 70H463M381 92H467M376 122H472', gold, 2.6) +
    line('M366 146C390 152 458 152 482 146', gold, 4) +
    [396, 410, 424, 438, 452].map((x) => dot(x, 81, 3.4, gold)).join('') +
    dot(424, 136, 9, w.round(cream, oldGold)) +
    line('M402 104q8 -8 16 0t14 0t14 0', cream, 2.2, 0.85) +
    line('M398 60C390 90 392 116 384 138', '#E4FFF4', 4, 0.55) +
    dot(606, 92, 96, w.glow('#FFFFFF', 0.85)) +
    hero(606, 84, 0.68) +
    // The beam that strikes it.
    line('M496 32V128M544 32V128', '#7A5A2E', 2.6) +
    fill('M488 124H560V144H488Z', w.down('#C98A4E', '#6A3A22')) +
    fill('M486 122H500V146H486Z', w.down(gold, oldGold)) +
    fill(cloudBank(300, 216, 130, 34, 4), '#FFFDF0', 0.9) +
    fill(cloudBank(450, 216, 180, 32, 5), '#FFFDF0', 0.8),
};
