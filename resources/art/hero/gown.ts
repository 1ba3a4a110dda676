/*
 * Draws a full-length figure in a long dress as one SVG picture. The helpers return pieces of
 * markup, and gowned joins them from back to front, since SVG paints later elements over earlier
 * ones. One Washes object is passed to the drawing helpers, and its define method is called on the
 * joined markup once they have all run. The parts share one coordinate system with x = 0 down the
 * middle of the body, so a shift in one part must be matched in those that touch it.
 */
import { cloudLine } from '../cloud';
import { darker, gold, lighter, mix, oldGold } from '../palette';
import { at, dot, fill, line, picture, place } from '../svg';
import { Washes } from '../wash';
import { hairBehind, hairOverRobe } from './hair';
import { head } from './head';
import type { Being, Look } from './look';
import { lookOf } from './look';
import { posture } from './pose';
import { breadth, shoulderwear, torso } from './robe';

/** The dress from the belt to the ground, in the measures of the card's hero: the waist at y = 190, the hem at 560. */
function fullGown(look: Look, w: Washes, sprig: (colour: string) => string): string {
  const { cloth, trim, under, sash } = look.outfit;
  // Scales the skirt along x only, so the waist and hem keep their heights whatever the figure's
  // breadth.
  const wide = breadth(look) * 1.02;
  // A path fragment, not a whole path: it must follow a point at -182 548, and it ends at 186 548,
  // where the outline climbs back to the waist. The hem bands further down repeat these curves as
  // literal numbers, so a new hem line has to be carried over there too.
  const hem = 'C-150 566 -96 588 -40 582C-10 590 30 590 52 582C100 588 150 566 186 548';
  const outer = `M-62 188C-84 280 -118 430 -182 548${hem}C122 430 86 280 64 188Z`;
  // Each row is x, y, size and turn. SVG applies the transforms from right to left, so a sprig is
  // sized and turned about its own origin before it is moved. The signs of the turns lean the
  // sprigs outwards with the slope of the skirt on either side.
  const sprigs = (
    [
      [-122, 500, 1.15, -14],
      [-76, 526, 0.95, -6],
      [-98, 430, 0.9, -12],
      [-60, 456, 0.7, -4],
      [-84, 384, 0.7, -8],
      [124, 500, 1.15, 14],
      [82, 526, 0.95, 6],
      [100, 430, 0.9, 12],
      [64, 456, 0.7, 4],
      [86, 384, 0.7, 8],
    ] as const
  )
    .map(([x, y, size, turn]) => place(at`translate(${x} ${y}) rotate(${turn}) scale(${size})`, sprig(trim)))
    .join('');
  // The train comes first, so the skirt hides where it starts. The opening in front is not cut out
  // of the skirt: the inner skirt is painted over it, then edged with trim, and the sash hangs
  // over both. The upper skirt takes its outline from the surrounding g element by inheritance.
  return place(
    at`scale(${wide} 1)`,
    fill(
      'M-70 520C-130 560 -230 584 -262 566C-200 560 -160 500 -120 420ZM76 520C130 560 236 586 270 566C206 560 164 500 126 420Z',
      w.across(darker(cloth, 0.35), darker(cloth, 0.15), darker(cloth, 0.35)),
    ),
    fill(outer, w.down(darker(cloth, 0.1), cloth, lighter(cloth, 0.08), darker(cloth, 0.16))),
    line(
      'M-44 210C-62 320 -92 440 -128 548M-30 220C-44 330 -62 450 -84 566M46 210C64 320 94 440 132 548M32 220C46 330 66 450 88 566',
      darker(cloth, 0.5),
      2,
      0.35,
    ),
    sprigs,
    // The hem: a broad band and a thin one.
    fill(
      'M-182 548C-174 532 -166 518 -158 504C-130 530 -90 546 -42 544L-40 582C-96 588 -150 566 -182 548ZM186 548C178 532 170 518 162 504C134 530 94 546 52 544L52 582C100 588 150 566 186 548Z',
      w.down(trim, mix(trim, oldGold, 0.35)),
      0.95,
    ),
    line('M-154 496C-126 522 -90 536 -42 534M158 496C130 522 94 536 52 534', trim, 2.4),
    // Waves along the hem, and a short upper skirt whose edge is cut like a cloud.
    line(
      [-160, -138, -114, -88, -62]
        .map((x, i) => at`M${x - 12} ${546 + i * 6}a12 10 0 0 1 24 5M${x - 6} ${549 + i * 6}a6 5 0 0 1 12 3`)
        .join('') +
        [166, 144, 120, 94, 70]
          .map((x, i) => at`M${x - 12} ${551 + i * 6}a12 10 0 0 1 24 -5M${x - 6} ${552 + i * 6}a6 5 0 0 1 12 -3`)
          .join(''),
      darker(cloth, 0.1),
      2,
      0.8,
    ),
    `<g stroke="${trim}" stroke-width="3">${fill('M-62 188C-76 232 -96 280 -116 326C-104 342 -88 340 -80 328C-76 348 -56 350 -48 334C-40 346 -26 342 -24 328C-18 280 -8 236 4 200ZM64 188C78 232 98 280 118 326C106 342 90 340 82 328C78 348 58 350 50 334C44 346 34 342 32 328C28 280 20 236 12 200Z', w.down(darker(cloth, 0.28), darker(cloth, 0.12), lighter(cloth, 0.1)))}</g>`,
    line(
      'M-84 306c-3 -14 18 -17 19 -5c10 -4 16 10 6 13M86 306c3 -14 -18 -17 -19 -5c-10 -4 -16 10 -6 13',
      trim,
      2.2,
      0.95,
    ),
    // Two layers of the inner skirt in the opening.
    fill(
      'M6 200C-24 300 -44 440 -52 580C-20 592 34 592 64 580C54 440 36 300 12 200Z',
      w.down(darker(under, 0.16), under, under),
    ),
    line(
      'M4 260C-8 360 -18 470 -22 584M8 250C8 360 6 470 6 588M14 260C24 360 32 470 36 584',
      darker(under, 0.35),
      1.8,
      0.4,
    ),
    line('M6 200C-24 300 -44 440 -52 580M12 200C36 300 54 440 64 580', trim, 6),
    line('M-50 556C-20 566 34 566 62 556', look.accent, 4, 0.8),
    fill('M-10 200L-34 400L-18 424L0 402L6 200ZM8 200L30 350L46 366L54 344L22 200Z', w.down(sash, lighter(sash, 0.22))),
    line('M-31 388L-2 390M27 340L52 334', trim, 3),
    dot(-18, 436, 5, gold) + line('M-18 440V470M-22 442L-25 466M-14 442L-11 466', trim, 2),
  );
}
/** Two long ribbons that the wind lifts behind the dress. */
function streamers(look: Look, w: Washes): string {
  const { trim, cloth } = look.outfit;
  const silk = w.down('#FFF3DC', mix(trim, cloth, 0.35), cloth);
  // Draws the ribbon on the right; side -1 flips it to the left. A larger lift raises some of the
  // points, among them the free end: 366 becomes 330 with a lift of 36.
  const one = (side: number, lift: number) => {
    // Kept as an open path because it serves twice: the fill continues it back along the lower
    // edge and closes it, while the trim line follows the upper edge alone.
    const upper = at`M50 186C130 ${140 - lift} 214 ${210 - lift} 196 310C182 392 232 440 292 ${366 - lift}`;
    return place(
      at`scale(${side} 1)`,
      fill(upper + at`C256 466 150 452 158 350C166 262 132 214 44 212Z`, silk, 0.82),
      line(upper, trim, 2.6),
      line(
        at`M60 200C130 ${176 - lift} 190 ${230 - lift} 178 322C168 400 216 440 262 ${402 - lift}`,
        '#FFFFFF',
        1.6,
        0.5,
      ),
    );
  };
  // The different lifts keep the two ribbons from being exact mirror images.
  return one(1, 0) + one(-1, 36);
}

/**
 * Both sprig painters take just a colour, so fullGown can use either without knowing which; gowned
 * picks this one for camp 6 and the clouds for the others.
 */
const spark = (colour: string) => fill('M0 -13L3 -3L13 0L3 3L0 13L-3 3L-13 0L-3 -3Z', colour);
const clouds = (colour: string) => cloudLine(0, 0, 24, colour, 2);

/** A guest, head to hem in a dress with a train: 600 x 760. */
export function gowned(id: string | number, camp: number, being?: Being): string {
  const washes = new Washes();
  // The pose stands after the spread, so it replaces whatever pose lookOf gave. It must be set
  // before posture is called, which reads this look.
  const look: Look = { ...lookOf(id, camp, being), pose: 'casting' };
  // Both parts come from one call but are painted far apart: behind goes under the dress, the arms
  // over the torso and hair.
  const { behind, arms } = posture(look, washes);
  const haired = look.being !== 'beast';
  return picture(
    600,
    760,
    washes.define(
      [
        streamers(look, washes),
        behind,
        haired ? hairBehind(look, washes) : '',
        fullGown(look, washes, camp === 6 ? spark : clouds),
        torso(look, washes, true),
        haired ? hairOverRobe(look, washes) : '',
        arms,
        shoulderwear(look, washes),
        head(look, washes),
      ].join(''),
    ),
    '-300 -150 600 760',
  );
}
