/*
 * Draws a chain that hangs from a jetty crane over deep water, and the loose pieces that go with
 * it: links, wheel, open lock, crates and drips. Small helpers return strings for one link, fish,
 * post or weed, and the painters join them back to front. The large scene and the separate strip
 * of links use the same link function at different scales. Scattered things draw their places from
 * a named seed, made anew inside the painter.
 */
import { ridge } from '../mountain';
import { cream, darker, gold, lighter } from '../palette';
import { lantern } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring, short } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** Links of bronze, each hanging in the one before. */
const links = (x: number, y: number, count: number, size = 1) =>
  Array.from({ length: count }, (_, i) => {
    // Links follow at 25 units but are longer than that. At size 1 a ring seen from the front
    // covers 0 to 34, the next link runs from 28 to 56, and the next ring starts at 50, so each
    // joint overlaps by 6 and the chain has no gaps.
    const top = y + i * 25 * size;
    // Odd links are seen from the side, as a bar; even ones from the front, as a rounded frame
    // whose rx is half its width. Both are three strokes on one path, dark, bronze and light, each
    // thinner than the last, so the dark one remains as an outline.
    return i % 2
      ? line(at`M${x} ${top + 3 * size}V${top + 31 * size}`, '#2A1C1A', 11 * size) +
          line(at`M${x} ${top + 3 * size}V${top + 31 * size}`, '#C98F3E', 7 * size) +
          line(at`M${x - 1.4 * size} ${top + 3 * size}V${top + 31 * size}`, '#FFE3A0', 2 * size)
      : `<g fill="none" stroke-linejoin="round">${[
          ['#2A1C1A', 11],
          ['#D9A24A', 7],
          ['#FFE9B4', 1.8],
        ]
          .map(
            ([c, wide]) =>
              at`<rect x="${x - 10 * size}" y="${top}" width="${20 * size}" height="${34 * size}" rx="${10 * size}" ` +
              `stroke="${c}" stroke-width="${short(Number(wide) * size)}"/>`,
          )
          .join('')}</g>`;
  }).join('');
/**
 * The water line of chainWater. Sky, water, light shafts, post feet and the upper bound of the
 * bubbles follow it; jetty, peaks and fish have fixed numbers and would stay behind if it moved.
 */
const SURFACE = 472;
/** A sunken crate; what lies in it stands on its dark middle. */
const crate =
  (wide: number, high: number, wood: readonly [string, string, string], inside: string, rim: string, hangs = false) =>
  (w: Washes) => {
    // The box keeps 4 free at the sides and foot and 30 at the top, where the hanging ring goes:
    // centre at 22, outer edge at 5.5. For 340 by 152 the boards run from 4 30 to 336 148 and the
    // opening from 19 45 to 321 133.
    const x = 4;
    const y = 30;
    const r = wide - 4;
    const b = high - 4;
    const inset = 15;
    // The fitting is drawn once, for the upper left. h and v are 1 or -1 and mirror it into the
    // other corners. Its dark outline reaches 3 beyond the boards, which the margin of 4 still
    // holds.
    const corner = (cx: number, cy: number, h: number, v: number) =>
      place(
        `translate(${cx} ${cy}) scale(${h} ${v})`,
        fill('M-3 -3H42C40 6 34 12 24 13C15 14 14 15 13 24C12 34 6 40 -3 42Z', '#2A1C1A'),
        fill('M0 0H38C36 6 31 9.5 22 10C13 11 11 13 10 22C9.5 31 6 36 0 38Z', w.slant('#FFF1BE', '#D9A24A', '#9A6A24')),
        dot(8, 8, 2.6, '#5B3518'),
        dot(26, 5, 1.8, '#5B3518'),
        dot(5, 26, 1.8, '#5B3518'),
      );
    // The dark opening covers the middle of the boards, so the seams are drawn only across the 15
    // wide frame. The clasp plate comes after the ring and hides its lower part, which makes the
    // ring look fastened.
    return (
      fill(`M${x - 2} ${y - 2}H${r + 2}V${b + 2}H${x - 2}Z`, '#1E1420') +
      fill(`M${x} ${y}H${r}V${b}H${x}Z`, w.down(...wood)) +
      line(`M${x} ${y + 1}H${r}`, lighter(wood[0], 0.5), 2) +
      line(
        `M${x + 70} ${y}V${y + inset}M${x + wide * 0.3} ${y}V${y + inset}M${x + wide * 0.68} ${y}V${y + inset}M${x + 90} ${b - inset}V${b}M${x + wide * 0.44} ${b - inset}V${b}M${x + wide * 0.8} ${b - inset}V${b}`,
        darker(wood[2], 0.35),
        2,
      ) +
      fill(`M${x + inset} ${y + inset}H${r - inset}V${b - inset}H${x + inset}Z`, inside) +
      line(`M${x + inset} ${y + inset}H${r - inset}V${b - inset}H${x + inset}Z`, rim, 2) +
      corner(x, y, 1, 1) +
      corner(r, y, -1, 1) +
      corner(x, b, 1, -1) +
      corner(r, b, -1, -1) +
      (!hangs
        ? ''
        : ring(wide / 2, y - 8, 12, '#2A1C1A', 9) +
          ring(wide / 2, y - 8, 12, '#E0B050', 5) +
          fill(`M${wide / 2 - 24} ${y - 4}H${wide / 2 + 24}V${y + 8}H${wide / 2 - 24}Z`, w.down('#FFE9A8', '#A9772C')))
    );
  };

export const chainPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  chainLinks: [[40, 190], () => links(20, 6, 7)],
  chainWater: [
    [750, 1130],
    (w) => {
      const seed = new Seed('chain', 4);
      const plank = (x: number, y: number, wide: number) =>
        fill(at`M${x} ${y}H${x + wide}V${y + 20}H${x}Z`, w.down('#C98F5A', '#7A4B36')) +
        line(at`M${x} ${y}H${x + wide}`, '#F3CE9A', 3);
      // x is the middle, not the left edge. The posts at 512 and 716 span 502 to 522 and 704 to
      // 728; the two dark washes under the surface repeat those numbers by hand and have to move
      // with them.
      const post = (x: number, top: number, foot: number, half = 10) =>
        fill(at`M${x - half} ${top}H${x + half}V${foot}H${x - half}Z`, w.across('#8A5A42', '#6A4030', '#3A2426'));
      // The fish is drawn with its head to the right. A negative size flips only the x axis, as
      // the y scale uses Math.abs, so -0.5 gives a fish of half size that swims left and stays
      // upright.
      const fish = (x: number, y: number, size: number, body: string, fins: string) =>
        place(
          at`translate(${x} ${y}) scale(${size} ${Math.abs(size)})`,
          fill('M-40 0C-54 -8 -66 -20 -76 -16C-70 -6 -70 6 -76 16C-66 20 -54 8 -40 0Z', fins),
          fill('M-6 -16C-16 -28 -30 -28 -34 -24C-30 -18 -24 -12 -16 -8Z', fins),
          fill('M48 0C42 -14 18 -20 -6 -16C-26 -12 -38 -5 -46 0C-38 6 -26 13 -6 16C18 20 42 12 48 0Z', body),
          fill('M16 -17C28 -12 28 12 14 17C4 8 4 -10 16 -17ZM-22 -13C-12 -10 -12 6 -20 12C-30 6 -32 -6 -22 -13Z', fins),
          dot(34, -4, 3, '#1B2530'),
        );
      // Two blades from one foot: the second stands 12 to the right, bends the other way and
      // reaches 70 percent of the height. With foot 1130 and high 320 the tips are at 810 and 906.
      const weed = (x: number, foot: number, high: number, lean: number) =>
        line(
          at`M${x} ${foot}C${x - lean} ${foot - high * 0.35} ${x + lean} ${foot - high * 0.7} ${x} ${foot - high}`,
          '#1F7A6C',
          9,
          0.8,
        ) +
        line(
          at`M${x + 12} ${foot}C${x + 12 + lean} ${foot - high * 0.3} ${x + 12 - lean} ${foot - high * 0.5} ${x + 14} ${foot - high * 0.7}`,
          '#2F9A80',
          7,
          0.7,
        );
      // The water is filled after the mountains and covers whatever of them lies below the
      // surface; the jetty comes last, in front of both. A light shaft widens on its way down:
      // [210, 90, -30] spans 210 to 300 at the surface and 180 to 333 at y 1000. The closing chain
      // of eight links ends near y 269, still above the water.
      return (
        fill(`M0 0H750V${SURFACE}H0Z`, w.down('#101B36', '#1F3F62', '#4F8A98', '#CFE0BE', '#FFE3A6')) +
        sprinkle('chain', 40, 6, 200, 2.4, cream) +
        dot(214, 236, 260, w.glow('#FFF1BE', 0.9)) +
        dot(214, 236, 96, w.down('#FFFBE6', '#FFDF9A')) +
        ring(214, 236, 112, gold, 1.8, 0.7) +
        ring(214, 236, 146, cream, 1.4, 0.4) +
        fill(ridge(-10, 250, 780, 230, 7, 5), w.fadeDown('#2E6A80', 0.9, 0.2)) +
        peak(w, 40, 480, 240, 230, '#24566E', '#E6DDB0', 4) +
        peak(w, 690, 480, 300, 300, '#1F4C66', '#E6DDB0', 9) +
        mistBand(w, 300, 456, 800, 90, '#FFF3CC', 0.9) +
        // Under the surface: clear first, then dark, with something that shines far down.
        fill(`M0 ${SURFACE}H750V1130H0Z`, w.down('#3FA3A0', '#1F6F7C', '#134A60', '#0E2C48', '#101F3A')) +
        dot(375, 1090, 330, w.glow('#FFD98A', 0.5)) +
        [
          [60, 120, -60],
          [210, 90, -30],
          [420, 130, 20],
          [600, 80, 60],
        ]
          .map(([x, wide, lean]) =>
            fill(
              at`M${x!} ${SURFACE}H${x! + wide!}L${x! + wide! * 1.7 + lean!} 1000H${x! + lean!}Z`,
              w.fadeDown('#D9FFF0', 0.3, 0),
            ),
          )
          .join('') +
        fill(`M502 ${SURFACE}H522V820H502Z`, w.fadeDown('#123C4E', 0.75, 0)) +
        fill(`M704 ${SURFACE}H728V900H704Z`, w.fadeDown('#123C4E', 0.75, 0)) +
        fish(74, 616, 0.6, '#FFF6E4', '#E4572E') +
        fish(688, 676, -0.5, '#F7B53C', '#FFF0C4') +
        fish(690, 800, -0.62, '#FFF6E4', '#E4572E') +
        fish(62, 934, 0.5, '#F7B53C', '#FFF0C4') +
        weed(30, 1130, 260, 26) +
        weed(700, 1130, 320, -28) +
        weed(92, 1130, 150, 18) +
        Array.from({ length: 34 }, () =>
          ring(seed.between(10, 740), seed.between(SURFACE + 30, 1080), seed.between(2, 7), '#D9FFF0', 1.6, 0.6),
        ).join('') +
        oval(375, SURFACE, 420, 12, w.glow('#FFFBEA', 0.9)) +
        line(
          `M0 ${SURFACE}C70 ${SURFACE - 8} 120 ${SURFACE + 8} 190 ${SURFACE}S320 ${SURFACE + 7} 390 ${SURFACE}S530 ${SURFACE + 8} 600 ${SURFACE}S700 ${SURFACE + 6} 750 ${SURFACE}`,
          '#FFFBEA',
          4,
          0.9,
        ) +
        line(`M120 ${SURFACE + 12}h90M330 ${SURFACE + 16}h130M560 ${SURFACE + 12}h70`, '#EFFFF8', 2.4, 0.6) +
        // The jetty, its crane and windlass.
        post(512, 262, SURFACE) +
        post(716, 262, SURFACE, 12) +
        plank(470, 252, 290) +
        line('M490 284L512 330M740 284L716 330', '#5A342C', 8) +
        post(492, 44, 254, 9) +
        line('M492 132L420 64', '#5A342C', 9) +
        fill('M356 42H520V58H352Z', w.down('#C98F5A', '#7A4B36')) +
        line('M354 42H520', '#F3CE9A', 2.6) +
        dot(375, 72, 20, '#3A2426') +
        dot(375, 72, 17, w.slant('#FFE3A0', '#A9772C')) +
        dot(375, 72, 6, '#3A2426') +
        lantern(w, 512, 86, 2.1) +
        line('M390 62L540 214', '#2A1C1A', 7) +
        line('M390 62L540 214', '#D9A24A', 4).replace('/>', ' stroke-dasharray="9 7"/>') +
        line('M528 252L548 204L568 252', '#5A342C', 9) +
        links(375, 92, 8, 0.86)
      );
    },
  ],
  chainWheel: [
    [84, 84],
    (w) =>
      dot(42, 42, 32, w.slant('#C98F5A', '#6A3A2C')) +
      ring(42, 42, 32, gold, 2.6) +
      ring(42, 42, 20, '#3A2426', 5) +
      [0, 45, 90, 135].map((a) => place(`rotate(${a} 42 42)`, line('M4 42H80', '#8A5A42', 6))).join('') +
      dot(42, 42, 8, gold),
  ],
  /** What is left of a lock that has sprung: the shackle stands open. */
  chainLockOpen: [
    [60, 76],
    (w) =>
      line('M18 46V24A14 14 0 0 1 44 14', '#2A1C1A', 12) +
      line('M18 46V24A14 14 0 0 1 44 14', w.across('#FFF1C0', '#C98F3E'), 7) +
      fill('M8 42H52V70A4 4 0 0 1 48 74H12A4 4 0 0 1 8 70Z', '#2A1C1A') +
      fill('M11 45H49V68A3 3 0 0 1 46 71H14A3 3 0 0 1 11 68Z', w.down('#FFE08A', '#D99A3A')) +
      dot(30, 55, 4.4, '#5B3518') +
      line('M30 57V65', '#5B3518', 4),
  ],
  chainCrate: [[340, 152], crate(340, 152, ['#9A6A58', '#6E4644', '#4A2E38'], '#16283A', '#DEC580')],
  chainCrateNow: [[670, 220], crate(670, 220, ['#E0A873', '#B5764A', '#8A4F38'], '#FFF5C2', '#C09223', true)],
  chainDrips: [
    [640, 60],
    (w) => {
      const seed = new Seed('drips', 2);
      return Array.from({ length: 22 }, (_, i) => {
        // Drips stand 28 apart and shift by at most 8, so neighbours keep at least 12 between
        // them. The longest is 40; its drop is centred 10 lower and ends at 54.4, inside the
        // height of 60.
        const x = 16 + i * 28 + seed.between(-8, 8);
        const high = seed.between(8, 40);
        return (
          fill(at`M${x - 3} 0H${x + 3}L${x + 2} ${high}H${x - 2}Z`, w.fadeDown('#EFFFF8', 0.9, 0.2)) +
          oval(x, high + 10, 2.4, 4.4, '#EFFFF8', 0.9)
        );
      }).join('');
    },
  ],
};
