/*
 * Draws a night scene beneath long eaves, the pole for a row of bags, and a bag in two states. The
 * scene is built from the sky forwards, with the roof and its beam last, so they cover whatever
 * reaches up to them. Both bags begin with the same thread and shadow on the same area, so a
 * closed one can be exchanged for an open one without a jump.
 */
import { cinnabar, cream, darkCinnabar, gold, oldGold, paleGold } from '../palette';
import { roof } from '../scene/architecture';
import { mistBand, peak } from '../scene/landscape';
import { dot, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { garland, sprinkle } from './parts';

/** Below long eaves at night, where the bags hang. */
const bagEaves: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#152344', '#2A3F6B', '#7B5568', '#3B2A44', '#171A30')) +
  sprinkle('bagStars', 60, 130, 520, 2, cream) +
  dot(600, 330, 230, w.glow('#FBE2A8', 0.5)) +
  dot(600, 330, 74, w.down('#FFF6DC', '#F5DDA6')) +
  ring(600, 330, 92, paleGold, 1.4, 0.6) +
  peak(w, 110, 900, 300, 330, '#2F3F68', '#9A7C94', 3) +
  peak(w, 620, 920, 320, 260, '#2A375E', '#9A7C94', 8) +
  mistBand(w, 120, 860, 620, 120, '#D8B9BE', 0.5) +
  mistBand(w, 640, 900, 620, 120, '#D8B9BE', 0.5) +
  garland(w, 1080, 24, 9) +
  fill('M0 1180Q375 1140 750 1180V1334H0Z', w.down('#3A2C42', '#15162A')) +
  roof(w, 375, 176, 420, 130, '#1C4A4E') +
  fill('M0 176H750V192H0Z', w.down(darkCinnabar, '#5A1E26')) +
  line('M0 193H750', gold, 1.6, 0.8);

/** The pole from which a row hangs. */
const bagPole: Painter = (w) =>
  fill('M4 3H686V15H4Z', w.down('#C98A4E', '#8A5430', '#5B3420')) +
  [110, 226, 345, 464, 580].map((x) => line(`M${x} 3V15`, '#5B3420', 2, 0.7)).join('') +
  fill('M0 0H16V18H0ZM674 0H690V18H674Z', w.down(gold, oldGold));

/**
 * Runs from the top edge at x 36, the middle of the 72 wide picture, so a bag placed directly
 * below a pole appears to hang from it.
 */
const thread = line('M36 0V26', paleGold, 2);
/**
 * Both cords start at (36, 30), on the neck of the tied bag. It has to be painted last there, or
 * the body would cover it; the open bag does without it.
 */
const tassel = line('M36 30L24 46M36 30L47 47', gold, 2.6) + dot(24, 47, 3, gold) + dot(47, 48, 3, gold);

/** A bag that is tied. */
const bagTied: Painter = (w) =>
  thread +
  oval(36, 91, 24, 4, '#0B1020', 0.35) +
  fill('M26 34C8 48 2 62 6 76C10 92 62 92 66 76C70 62 64 48 46 34Z', w.down('#F0695A', cinnabar, darkCinnabar)) +
  fill(
    'M24 20C28 25 32 24 36 21C40 24 44 25 48 20C49 27 47 31 44 35H28C25 31 23 27 24 20Z',
    w.down('#F58A74', cinnabar),
  ) +
  ring(36, 64, 14, gold, 2.2) +
  line('M36 54V74M28 60H44M29 68H43', gold, 2.4) +
  tassel;

/** One that was opened: its mouth is wide, and there is light in it. */
const bagLoose: Painter = (w) =>
  thread +
  oval(36, 91, 24, 4, '#0B1020', 0.35) +
  fill('M12 40C2 54 2 66 6 76C10 92 62 92 66 76C70 66 70 54 60 40Z', w.down('#D9574C', darkCinnabar, '#6E1C24')) +
  oval(36, 40, 26, 9, '#4A141C') +
  oval(36, 41, 20, 6, w.glow('#FFE7A0', 1)) +
  place('translate(0 6)', line('M12 34Q36 50 60 34', gold, 2.4));

/**
 * Bags are 72 by 96 in either state and must stay equal for the exchange to work. The pole's 690
 * by 18 matches the end caps, which run from 0 to 16 and from 674 to 690.
 */
export const bagPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  bagEaves: [[750, 1334], bagEaves],
  bagPole: [[690, 18], bagPole],
  bagTied: [[72, 96], bagTied],
  bagLoose: [[72, 96], bagLoose],
};
