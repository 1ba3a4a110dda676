/*
 * Draws what surrounds a gained star: two night skies with a great moon, the mist before it, a
 * level step, a burst and the falling star itself. In both skies the glow and rings come before
 * the pale disc, and the cloud banks after it, so that they cover its foot. The rings, disc and
 * glow share one centre, (510, 290) in risenSky and (375, 230) in gloryNight, which has to be
 * moved in all of them at once. In risenPictures each painter stands beside its width and height.
 */
import { cloudBank, cloudLine } from '../cloud';
import { cream, gold, paleGold } from '../palette';
import { dot, ellipse, evenTurns, fill, line, oval, place, ring } from '../svg';
import type { Washes } from '../wash';
import { stars } from './lights';
import type { Painter } from './parts';

/**
 * Draws the same cloud outline twice: a cream one 4 units higher, then the shaded one over it, so
 * that a thin light edge remains along the top. Both calls need equal arguments, or the edge would
 * no longer follow the cloud. Where a flat strip continues a bank, it repeats the bank's low
 * colour: in risenSky the first bank ends in #4A3C82, and so is the strip from y 494 to 560.
 */
const bank = (w: Washes, x: number, y: number, wide: number, high: number, bumps: number, top: string, low: string) =>
  place('translate(0 -4)', fill(cloudBank(x, y, wide, high, bumps), '#FFE3C0')) +
  fill(cloudBank(x, y, wide, high, bumps), w.down(top, low));

/**
 * A five-pointed star around (0, 0), with tips about 20 from the middle and inner corners a little
 * over 9. In risenStar it is scaled by 2.1, so a tip reaches about 42 from the head at (60, 240).
 * The darker facets there are triangles from the middle to a tip and an inner corner, with these
 * same coordinates written out again; a corner moved here must be moved there as well.
 */
const point = 'M0 -20L5.6 -7.4L19 -6.2L8.8 2.8L11.8 16.2L0 9.2L-11.8 16.2L-8.8 2.8L-19 -6.2L-5.6 -7.4Z';

/** Where somebody gets another star. */
export const risenPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  risenSky: [
    [750, 560],
    (w) =>
      fill('M0 0H750V560H0Z', w.down('#0E1536', '#2B2E6E', '#6A5AA0', '#C99AC0')) +
      stars('risen', 120, 430) +
      dot(510, 290, 330, w.glow('#FFE2A0', 0.75)) +
      ring(510, 290, 246, gold, 2.4, 0.85) +
      ring(510, 290, 226, paleGold, 1.2, 0.6) +
      dot(510, 290, 214, w.down('#FFF8DC', '#FFDDB0', '#F2A79C')) +
      line('M0 3H750', gold, 3) +
      bank(w, -70, 496, 500, 80, 6, '#A98AC8', '#4A3C82') +
      fill('M0 494H480V560H0Z', '#4A3C82') +
      bank(w, 360, 536, 460, 56, 6, '#8A74B8', '#3A3074') +
      bank(w, -60, 540, 520, 50, 6, '#6A5AA0', '#2A2358') +
      fill('M0 534H750V560H0Z', w.down('#2A2358', '#101425')) +
      cloudLine(128, 462, 34, gold, 1.8, 0.8),
  ],
  /** The same around something that is new. */
  gloryNight: [
    [750, 480],
    (w) =>
      fill('M0 0H750V480H0Z', w.down('#0E1536', '#2B2E6E', '#6A5AA0', '#C99AC0')) +
      stars('glory', 110, 380) +
      evenTurns(16)
        .map((turn) =>
          place(`translate(375 230) rotate(${turn})`, fill('M-7 -200L-30 -560H30L7 -200Z', '#FFE2A0', 0.1)),
        )
        .join('') +
      dot(375, 230, 320, w.glow('#FFE2A0', 0.75)) +
      ring(375, 230, 206, gold, 2.4, 0.85) +
      ring(375, 230, 190, paleGold, 1.2, 0.6) +
      dot(375, 230, 178, w.down('#FFF8DC', '#FFDDB0', '#F2A79C')) +
      bank(w, -70, 430, 430, 74, 6, '#A98AC8', '#4A3C82') +
      bank(w, 400, 440, 440, 80, 6, '#8A74B8', '#4A3C82') +
      fill('M0 436H750V480H0Z', '#4A3C82') +
      bank(w, 150, 462, 460, 50, 7, '#8A74B8', '#4A3C82') +
      fill('M0 400H750V480H0Z', w.fadeDown('#101425', 0, 1)) +
      cloudLine(110, 400, 32, gold, 1.8, 0.8) +
      line('M0 2H750', gold, 4),
  ],
  /** Before whoever stands in the moon. */
  risenMist: [
    [750, 122],
    (w) =>
      bank(w, 250, 74, 250, 44, 4, '#C3A6DA', '#6A5AA0') +
      bank(w, 480, 84, 330, 56, 5, '#A98AC8', '#4A3C82') +
      bank(w, -60, 96, 520, 44, 6, '#8A74B8', '#2A2358') +
      fill('M0 88H750V122H0Z', w.down('#2A2358', '#101425')) +
      bank(w, 330, 104, 470, 36, 7, '#6A5AA0', '#1F1B46') +
      fill('M0 104H750V122H0Z', w.down('#1F1B46', '#101425')) +
      cloudLine(600, 44, 26, gold, 1.6, 0.8),
  ],
  /** A level. */
  levelStep: [
    [80, 40],
    (w) =>
      dot(40, 16, 38, w.glow('#FFF5C2', 0.6)) +
      oval(40, 25, 36, 11, '#B07A1E') +
      oval(40, 18, 36, 11, w.down('#FFF8D8', '#FFC850')) +
      ellipse(40, 18, 26, 7.4, '#FFFBEA', 1.8, 0.85) +
      ellipse(40, 18, 36, 11, gold, 2, 1),
  ],
  /** Where it lands. */
  risenBurst: [
    [220, 220],
    (w) =>
      dot(110, 110, 104, w.glow('#FFF5C2', 1)) +
      [42, 62, 84].map((r, i) => ring(110, 110, r, i ? gold : '#FFFFFF', 3 - i * 0.7, 0.9 - i * 0.22)).join('') +
      [0, 45, 90, 135, 180, 225, 270, 315]
        .map((turn) => place(`translate(110 110) rotate(${turn + 10})`, line('M0 -56V-92', '#FFFBEA', 3, 0.9)))
        .join(''),
  ],
  /** Its head lies at (60, 240): it comes from the upper right. */
  risenStar: [
    [300, 300],
    (w) =>
      fill('M40 224L300 0L84 262Z', '#FFD98A', 0.5) +
      line('M60 240L290 14', '#FFFFFF', 5, 0.8) +
      line('M86 252L250 96M48 212L196 60', cream, 2, 0.6) +
      dot(60, 240, 58, w.glow('#FFF5C2', 1)) +
      place(
        'translate(60 240) scale(2.1)',
        `<g stroke="#8A4A12" stroke-width="2">${fill(point, w.down('#FFF8D0', '#FFC23A'))}</g>`,
        fill(
          'M0 -20L0 0L19 -6.2L5.6 -7.4ZM0 0L11.8 16.2L8.8 2.8ZM0 0L-11.8 16.2L0 9.2ZM0 0L-19 -6.2L-8.8 2.8Z',
          '#E08A1E',
          0.5,
        ),
      ),
  ],
};
