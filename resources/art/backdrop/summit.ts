/*
 * Draws a sunlit sky above clouds and the three plinths that go with it. The sky painter works
 * back to front, from wash and sun through peaks and mist to cloud banks and falling petals. The
 * plinths come from one function that takes four colours, so their shape and their 230 by 280
 * frame stay equal.
 */
import { cloudBank, cloudLine } from '../cloud';
import { cream, gold, ink, oldGold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/**
 * The last colour stands twice in the wash, so the lowest stretch keeps one tone. petals() closes
 * the chain and thus falls in front of sun, peaks and clouds.
 */
const terrace: Painter = (w) =>
  fill('M0 0H750V900H0Z', w.down('#17304A', '#2F6A78', '#8FBFA6', '#F6DFA6', '#F8C98A', '#F3E3BE', '#F3E3BE')) +
  dot(375, 320, 420, w.glow('#FFF1BE', 0.9)) +
  dot(375, 320, 188, w.down('#FFFBE6', '#FFD98A')) +
  ring(375, 320, 204, gold, 2.4, 0.9) +
  ring(375, 320, 244, cream, 1.6, 0.6) +
  ring(375, 320, 300, cream, 1.4, 0.4) +
  peak(w, 70, 640, 300, 380, '#2B6E69', '#E6DDB0', 4) +
  peak(w, 690, 640, 320, 420, '#24615F', '#E6DDB0', 7) +
  peak(w, 220, 640, 200, 200, '#4F9488', '#F0E2B4', 2) +
  peak(w, 545, 640, 210, 210, '#4F9488', '#F0E2B4', 9) +
  cranes(590, 190, 0.9) +
  mistBand(w, 375, 600, 1000, 240, '#FFF8E0') +
  fill(cloudBank(-40, 610, 340, 70, 5), w.down('#FFFFFF', '#F8E9C8')) +
  fill(cloudBank(470, 614, 340, 76, 5), w.down('#FFFFFF', '#F8E9C8')) +
  cloudLine(92, 578, 40, oldGold, 1.8, 0.7) +
  cloudLine(664, 580, 40, oldGold, 1.8, 0.7) +
  petals();

function petals(): string {
  const seed = new Seed('petals', 4);
  // A petal draws x, y, turn, scale, outline and colour from the one seed, in that order. An added
  // or dropped draw changes the petals that follow.
  return Array.from({ length: 46 }, () =>
    place(
      at`translate(${seed.between(10, 740)} ${seed.between(110, 560)}) rotate(${seed.between(0, 360)}) scale(${seed.between(0.5, 1.2)})`,
      fill(
        seed.pick(['M0 -9C7 -4 7 5 0 9C-5 4 -5 -4 0 -9Z', 'M-3 -8H3V8H-3Z']),
        seed.pick(['#CF4343', '#FFD16D', '#FFF5C2', '#2CB48B', '#FFB9A0']),
      ),
    ),
  ).join('');
}

/** Its top lies at y = 24. */
const plinth =
  (top: string, face: string, dark: string, cloth: string): Painter =>
  (w) =>
    fill('M14 40H216V280H14Z', w.down(face, dark)) +
    fill('M14 40H216V52H14Z', dark, 0.5) +
    fill('M40 34H190V230L115 262L40 230Z', w.down(cloth, ink)) +
    line('M40 34V230L115 262L190 230V34', gold, 2.6) +
    line('M48 34V224L115 253L182 224V34', gold, 1.2, 0.6) +
    oval(115, 28, 111, 22, dark) +
    oval(115, 22, 113, 21.4, gold) +
    oval(115, 22, 110, 19, w.down('#FFFFFF', top));

/** Where the first three of a ranking stand. */
export const summitPictures = {
  summit: [[750, 900], terrace],
  plinth1: [[230, 280], plinth('#FFF1BE', '#E3B552', '#A8741E', '#CF4343')],
  plinth2: [[230, 280], plinth('#F4F8FA', '#B4C6D0', '#6E8896', '#304C6C')],
  plinth3: [[230, 280], plinth('#F8D8B8', '#CF8E62', '#8A5236', '#7E2F3A')],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
