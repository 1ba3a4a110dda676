/*
 * Paints three layers of equal size, 750 by 640, that are made to lie over one another: a ravine,
 * a split stone and a bright flash. A jagged bolt divides them, and two clip paths built from it
 * keep cold shapes on the left and warm ones on the right. Each painter puts the clip definitions
 * into its own output before it uses half. The flash repeats the shift and turn of the stone's new
 * half, so the two coincide.
 */
import { glyph } from '../item/draft';
import { ridge } from '../mountain';
import { cream, gold } from '../palette';
import { mistBand } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, place, ring } from '../svg';
import type { Painter } from './parts';

/** The bolt that parts old from new. */
const bolt = 'M392 -10L356 74L388 96L362 172L390 214L360 290L394 338L358 410L386 452L368 512L375 600';
/**
 * The slab is centred on 375, 315, the point about which its halves turn and its inner line
 * shrinks.
 */
const slab = 'M375 118L520 196V424L375 512L230 424V196Z';

/**
 * Both clips follow the same bolt and then close along opposite sides, so they meet without
 * overlap. They reach from y -10 to 600, which holds the whole slab, 118 to 512.
 */
const halves = `<clipPath id="old"><path d="${bolt}H0V-10Z"/></clipPath><clipPath id="new"><path d="${bolt}H750V-10Z"/></clipPath>`;
/**
 * The clip is found by its id, so the result shows properly just where halves is part of the same
 * picture.
 */
const half = (side: 'old' | 'new', ...shapes: readonly string[]): string =>
  `<g clip-path="url(#${side})">${shapes.join('')}</g>`;

/** Standing stones: where, how high, and whether they ring. */
const stones = [
  [52, 560, 128, false],
  [142, 574, 92, false],
  [608, 574, 92, true],
  [698, 560, 128, true],
] as const;

/** A ravine, quiet on the one side and full of sound on the other. */
const abyss: Painter = (w) => {
  // Drawn for the left side; the right one is mirrored by x to 750 - x, so the edge at 150 lands
  // on 600. Each line retraces the open edge of the fill before it, so change the two paths
  // together.
  const cliff = (tones: readonly string[], edge: string): string =>
    fill('M-10 0H150C136 70 170 120 140 190C116 250 150 300 120 360C96 420 130 470 104 640H-10Z', w.down(...tones)) +
    line('M150 0C136 70 170 120 140 190C116 250 150 300 120 360C96 420 130 470 104 640', edge, 2.4, 0.7) +
    fill('M-10 120C40 130 70 190 60 260C52 330 84 380 60 460C44 520 60 560 50 640H-10Z', w.down(...tones), 0.8) +
    line('M-10 120C40 130 70 190 60 260C52 330 84 380 60 460C44 520 60 560 50 640', edge, 1.8, 0.4);
  const stone = ([x, y, high, rings]: (typeof stones)[number], i: number): string => {
    // Kept without a leading command so that it can serve twice: inside the closed body and, after
    // an M, as the lit upper edge. For the first stone, 128 high at 52, 560, the tip is at 46.88,
    // 432 and the foot at y 600.
    const top = at`${x - high * 0.24} ${y - high * 0.8}L${x - high * 0.04} ${y - high}L${x + high * 0.2} ${y - high * 0.86}`;
    return (
      (rings ? dot(x, y - high / 2, high * 0.9, w.glow('#FFE08A', 0.8)) : '') +
      fill(
        `${at`M${x - high * 0.2} ${y + 40}L`}${top}${at`L${x + high * 0.22} ${y + 40}Z`}`,
        rings ? w.across('#5E9468', '#2B6A55', '#134038') : w.across('#4A6284', '#2A3C60', '#1A2646'),
      ) +
      line(`M${top}`, rings ? gold : '#9BC8DA', 2, 0.8) +
      glyph(new Seed('stone', i + 20), x, y - high * 0.5, high * 0.32, rings ? '#FFF5C2' : '#7FA6C0', 3.4)
    );
  };
  // Skies come first, then cliffs, sound rings, stones and mist. Each sound ring is drawn once per
  // side and fades outwards: from 0.34 to 0.13 on the old side, from 0.85 to 0.34 on the new.
  return (
    halves +
    half(
      'old',
      fill('M0 0H750V640H0Z', w.down('#0A1026', '#16284E', '#2C5678', '#5F95A8')),
      dot(375, 310, 330, w.glow('#7FC4E6', 0.5)),
      fill(ridge(-20, 330, 420, 220, 21, 4), w.fadeDown('#16304E', 0.95, 0.2)),
    ) +
    half(
      'new',
      fill('M0 0H750V640H0Z', w.down('#0C2A2A', '#17564E', '#48A584', '#E9D48E')),
      dot(375, 310, 360, w.glow('#FFE08A', 0.95)),
      fill(ridge(360, 330, 420, 220, 9, 4), w.fadeDown('#12463F', 0.95, 0.2)),
    ) +
    cliff(['#131D3A', '#223A5E', '#3B6580'], '#9BC8DA') +
    place('translate(750 0) scale(-1 1)', cliff(['#0C2A2A', '#1B5A4E', '#5E9468'], gold)) +
    [190, 236, 286, 340]
      .map(
        (radius, i) =>
          half('old', ring(375, 315, radius, '#BFE3F2', 1.6, 0.34 - i * 0.07)) +
          half('new', ring(375, 315, radius, cream, 3.4 - i * 0.5, 0.85 - i * 0.17)),
      )
      .join('') +
    stones.map(stone).join('') +
    mistBand(w, 160, 600, 560, 130, '#A9CFDC', 0.6) +
    mistBand(w, 600, 600, 560, 130, '#FFF1BE', 0.8)
  );
};

/** Splinters: where, how large and how turned. */
const splinters = [
  [566, 176, 1.8, 20],
  [598, 262, 1.2, 60],
  [574, 402, 1.5, -20],
  [548, 480, 1, 10],
] as const;

/** The sounding stone, struck in two. */
const stone: Painter = (w) => {
  // Moving the centre to the origin and back makes the outline shrink in place: the right edge
  // goes from 520 to 499.7.
  const inner = (colour: string): string =>
    place('translate(375 315) scale(.86) translate(-375 -315)', line(slab, colour, 3));
  // Links are 34 high but 30 apart, so they overlap by 4, and wide ones alternate with narrow
  // ones. The last is centred at y 174, about where the slab's upper edge runs, and the slab is
  // painted over it.
  const chain = (x: number, tone: string): string =>
    Array.from(
      { length: 7 },
      (_, i) =>
        `<ellipse cx="${x}" cy="${i * 30 - 6}" rx="${i % 2 ? 4 : 9}" ry="17" fill="none" stroke="${tone}" stroke-width="5"/>`,
    ).join('');
  const seed = new Seed('struck', 1);
  // The sparks share one seed and take five values each, so an added or reordered draw changes the
  // sparks after it.
  const spark = (): string =>
    dot(
      seed.between(400, 640),
      seed.between(90, 560),
      seed.between(1, 3.6),
      seed.pick(['#FFF5C2', '#FFD16D', '#FFFFFF', '#FF9A5A']),
      Number(seed.between(0.4, 1).toFixed(1)),
    );
  // The clip sits inside the moved group, so each half takes its broken edge along and a gap opens
  // between them. The three bolt lines, 22, 12 and 5 wide, then fill it from a soft glow to a
  // white core. On the new half the same glyph is drawn 24 wide and then 14, which leaves a dark
  // rim of 5.
  return (
    halves +
    chain(270, '#6F8298') +
    chain(480, '#E3B552') +
    place(
      'translate(-9 6) rotate(-1.6 375 315)',
      half(
        'old',
        fill(slab, w.slant('#7D8CA6', '#46546F', '#232E4A')),
        fill('M230 196L262 214V408L230 424Z', '#1A2440', 0.5),
        inner('#9FB8CC'),
        fill('M230 424L375 512V496L230 408Z', '#141C34', 0.6),
        glyph(new Seed('stone', 4), 375, 315, 196, '#C7DCE8', 15),
        line('M250 250L282 272L270 300M246 372L280 360L300 384L296 412', '#1A2440', 3, 0.8),
        line(slab, '#BFD4E2', 3),
      ),
    ) +
    place(
      'translate(9 -4) rotate(1.6 375 315)',
      half(
        'new',
        dot(420, 315, 220, w.glow('#FFF5C2', 0.9)),
        fill(slab, w.slant('#FFF5C2', '#FFC85A', '#E0802E')),
        fill('M520 196L488 214V408L520 424Z', '#A8501E', 0.35),
        inner('#FFFBEA'),
        fill('M520 424L375 512V496L520 408Z', '#8E3A1E', 0.4),
        glyph(new Seed('stone', 11), 375, 315, 196, '#A8441E', 24),
        glyph(new Seed('stone', 11), 375, 315, 196, '#FFFFFF', 14),
        line(slab, '#FFFBEA', 4),
      ),
    ) +
    line(bolt, '#FFE08A', 22, 0.45) +
    line(bolt, '#FFF5C2', 12) +
    line(bolt, '#FFFFFF', 5) +
    line('M388 96L436 70L448 28M390 214L446 190M394 338L452 356L470 402M358 410L318 434', '#FFF5C2', 4, 0.9) +
    Array.from({ length: 70 }, spark).join('') +
    splinters
      .map(([x, y, size, turn]) =>
        place(
          `translate(${x} ${y}) rotate(${turn}) scale(${size})`,
          fill('M-8 -4L2 -10L9 0L3 9L-7 6Z', w.slant('#FFF5C2', '#FFB95E')) +
            line('M-8 -4L2 -10L9 0L3 9L-7 6Z', '#A8501E', 1.4),
        ),
      )
      .join('')
  );
};

/** The new half, alight. */
const flash: Painter = (w) =>
  halves +
  place(
    'translate(9 -4) rotate(1.6 375 315)',
    half('new', dot(420, 315, 300, w.glow('#FFF5C2', 1)), fill(slab, w.slant('#FFFFFF', '#FFFBEA', '#FFE9A8'))),
  );

/** Where runes are rolled again: old on the left, new on the right. */
export const reforgePictures = {
  reforgeAbyss: [[750, 640], abyss],
  reforgeStone: [[750, 640], stone],
  reforgeFlash: [[750, 640], flash],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
