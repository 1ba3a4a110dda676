/*
 * Paints one night scene: a large moon between two mountains, water below it, and lanterns afloat
 * in the air. The moon and its rings share the centre (375, 430). Mist covers the feet of the
 * mountains, and the water is laid from y = 770 over the lower edge of the mist. The lanterns come
 * last and so hang in front of everything else.
 */
import { cream, gold, oldGold, paleGold } from '../palette';
import { mistBand, peak } from '../scene/landscape';
import { at, dot, ellipse, fill, line, place, ring } from '../svg';
import type { Washes } from '../wash';
import type { Painter } from './parts';

/** Lanterns that rise in the night: where, and how large. */
const afloat = [
  ...([
    [52, 560, 1.5],
    [140, 486, 0.7],
    [36, 690, 0.8],
    [118, 640, 1],
    [174, 130, 0.5],
    [214, 176, 0.34],
  ] as const),
  ...([
    [120, 166, 0.4],
    [560, 150, 0.45],
    [602, 190, 0.6],
    [520, 128, 0.3],
    [706, 640, 1.4],
    [636, 600, 0.7],
  ] as const),
  ...([
    [620, 690, 0.9],
    [138, 330, 0.5],
    [150, 410, 0.36],
    [620, 330, 0.4],
    [612, 470, 0.5],
  ] as const),
] as const;

/**
 * Drawn around its own middle, so x and y place the body's centre, and the size scales glow and
 * strokes too.
 */
const lantern = (w: Washes, x: number, y: number, size: number): string =>
  place(
    at`translate(${x} ${y}) scale(${size})`,
    dot(0, 2, 46, w.glow('#FFB45A', 0.85)),
    fill(
      'M-15 -20C-19 -4 -18 10 -12 20H12C18 10 19 -4 15 -20C8 -25 -8 -25 -15 -20Z',
      w.down('#F08A5A', '#FFC878', '#FFF5C2'),
    ),
    line('M-12 20H12M-15 -20C-8 -15 8 -15 15 -20', oldGold, 1.8),
    line('M-5 -18V18M5 -18V18', '#C8603A', 1.2, 0.5),
  );

/**
 * Each ring is flattened to 0.15 of its width and grows thinner and fainter: the first has opacity
 * 0.8, the fourth 0.35. A seventh entry would fall below zero.
 */
const ripples = [180, 260, 350, 450];

/** Before this moon heroes try on what they own. */
const night: Painter = (w) =>
  fill('M0 0H750V1000H0Z', w.down('#120F2A', '#2A2450', '#5A3A6A', '#B8605E', '#F2B074')) +
  dot(375, 420, 470, w.glow('#FFD08A', 0.75)) +
  peak(w, 70, 780, 320, 380, '#3A3260', '#D08A78', 4) +
  peak(w, 690, 780, 320, 420, '#352D5A', '#D08A78', 7) +
  dot(375, 430, 286, w.down('#FFF6DA', '#FFE0A0', '#F7B878')) +
  ring(375, 430, 302, gold, 3) +
  ring(375, 430, 322, paleGold, 1.6, 0.7) +
  mistBand(w, 120, 740, 560, 140, '#FFE9D0', 0.8) +
  mistBand(w, 640, 740, 560, 140, '#FFE9D0', 0.8) +
  fill('M0 770H750V1000H0Z', w.down('#C8766A', '#5A3A62', '#241E40')) +
  ripples.map((r, i) => ellipse(375, 846, r, r * 0.15, i % 2 ? cream : gold, 2.4 - i * 0.3, 0.8 - i * 0.15)).join('') +
  afloat.map(([x, y, size]) => lantern(w, x, y, size)).join('');

export const wardrobePictures = {
  wardrobeNight: [[750, 1000], night],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
