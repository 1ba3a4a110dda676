/*
 * Paints a tea house in falling snow as one string of SVG, from the far ridges to the flakes in
 * front. Snow lies on the roof and the pine as white shapes painted straight after them. The hero
 * stands behind the foreground bank, while the stove is painted after that bank and so stands on
 * it.
 */
import { ridge } from '../mountain';
import { gold } from '../palette';
import { roof } from '../scene/architecture';
import { sun } from '../scene/landscape';
import { pine } from '../scene/plants';
import { at, dot, fill, line, place } from '../svg';
import type { Washes } from '../wash';
import type { BannerPlace } from './BannerPlace';
import { scatter, sky } from './BannerPlace';

/** A kettle on a red clay stove, its steam drawn as a curl. */
const stove = (w: Washes, x: number, y: number, size: number) =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    dot(0, -16, 60, w.glow('#FFB45A', 0.7)),
    fill('M-26 -30H26L20 0H-20Z', w.across('#E0704E', '#A83E30', '#6E2424')),
    fill('M-12 -6C-12 -22 12 -22 12 -6Z', w.down('#FFF1A8', '#FF9A3C')),
    fill('M-28 -35H28V-28H-28Z', w.across('#F09A72', '#8E3A2E')),
    fill('M-22 -36C-30 -62 30 -62 22 -36Z', w.across('#6E7A8A', '#3A4458', '#1E2638')),
    fill('M20 -50C32 -52 34 -62 40 -66L44 -62C40 -50 32 -42 20 -42Z', '#3A4458'),
    line('M-16 -54C-16 -80 16 -80 16 -54', '#2A3244', 3.4),
    dot(0, -60, 4, gold),
    line('M44 -72C38 -82 52 -88 46 -98C42 -106 52 -112 48 -120', '#FFFFFF', 3.4, 0.75),
  );

export const snowfall: BannerPlace = {
  shade: '#1E3350',
  host: ['6001-8', 6, 'woman'],
  // Each row for the pine is x, y and half the width of one cap of snow: [598, 106, 27] runs from
  // (571, 108) over a crest at (598, 92) to (625, 108), then back along a wavy underside. The !
  // only silences the type check, so a row with a number left out would write NaN into the path.
  // The stove's own foot is y = 0, so at scale 0.62 it stands on 190 and its steam, 120 high, ends
  // near 116. The flakes come last and pass in front of the hero too.
  draw: (w, hero) =>
    sky(w, '#6E97C0', '#A9C8DE', '#E9EEF0') +
    sun(w, 470, 52, 24, '#FFF6E0') +
    fill(ridge(-70, 40, 800, 130, 31, 8), w.down('#F4F9FC', '#A9C4DA'), 0.9) +
    fill(ridge(-50, 84, 800, 110, 12, 8), w.down('#DCE9F1', '#8FB0CA'), 0.95) +
    // The tea house, lit from within.
    fill('M352 110H444V160H352Z', w.down('#FFE6A0', '#F2A552')) +
    line('M352 110V160M375 110V160M398 110V160M421 110V160M444 110V160M352 130H444', '#7A2B2B', 3.4) +
    dot(398, 134, 70, w.glow('#FFD98A', 0.55)) +
    roof(w, 398, 108, 62, 30, '#3E5A78') +
    fill(
      'M330 99C346 100 360 92 370 78H426C436 92 450 100 466 99C458 108 446 106 436 110C428 104 420 112 410 107C400 112 392 105 382 110C372 104 362 111 352 106C344 109 336 107 330 99Z',
      '#FFFFFF',
    ) +
    pine(w, 640, 176, 1.5, '#3E7A7A') +
    [
      [598, 106, 27],
      [682, 92, 28],
      [612, 68, 24],
      [658, 46, 28],
    ]
      .map(([x, y, r]) =>
        fill(
          at`M${x! - r!} ${y! + 2}C${x! - r!} ${y! - 8} ${x! - r! * 0.4} ${y! - 17} ${x!} ${y! - 14}C${x! + r! * 0.6} ${y! - 18} ${x! + r!} ${y! - 6} ${x! + r!} ${y! + 2}C${x! + r! * 0.5} ${y! - 4} ${x!} ${y! + 4} ${x! - r!} ${y! + 2}Z`,
          '#FFFFFF',
        ),
      )
      .join('') +
    dot(544, 96, 110, w.glow('#FFFFFF', 0.6)) +
    hero(544, 84, 0.7) +
    fill(
      'M0 208V190C160 196 320 158 404 166C456 172 480 190 530 188C586 184 630 172 678 178V208Z',
      w.down('#FFFFFF', '#BFD6E6'),
    ) +
    stove(w, 446, 190, 0.62) +
    scatter('snow', 70, (s) => dot(s.between(250, 672), s.between(4, 196), s.between(1, 3.2), '#FFFFFF', 0.9)),
};
