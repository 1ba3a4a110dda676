/*
 * Paints one tall scene, back to front: water and light, a ridge, two rings, the dragon, its hoard
 * and the pool before it. The hoard is worked out first as a list of places, and goes in after the
 * dragon so that it lies in front where they meet.
 */
import { dragon } from '../banner';
import { cloudBank, cloudLine } from '../cloud';
import { jades } from '../jades';
import { ridge } from '../mountain';
import { cream, gold } from '../palette';
import { Seed } from '../seed';
import { dot, fill, line, oval, ring } from '../svg';
import type { Painter } from './parts';

/** The gold dragon asleep over its hoard. */
export const dragonPool: Painter = (w) => {
  const seed = new Seed('dragon', 5);
  const hoard = Array.from({ length: 100 }, (_, i) => {
    // Four rows of 25 pieces.
    const row = Math.floor(i / 25);
    // As 11 and 25 share no factor, each row fills its 25 columns once, but in the mixed order 0,
    // 11, 22, 8, so overlaps do not run evenly from left to right.
    const x = 60 + ((i * 11) % 25) * 26 + seed.between(-8, 8);
    // The heap sinks towards its sides: at x = 60 a piece lies 315 / 7 = 45 lower than in the
    // middle.
    const y = 800 + row * 26 + Math.abs(x - 375) / 7 + seed.between(-6, 6);
    return [Math.round(x), Math.round(y), seed.between(0.8, 1.4), Math.round(seed.between(-50, 50))] as const;
  });
  return (
    fill('M0 0H750V1334H0Z', w.down('#0A2B30', '#17685E', '#0C3A3E', '#08272B')) +
    dot(375, 500, 420, w.glow('#D9FFE9', 0.6)) +
    fill(ridge(-60, 330, 870, 360, 8, 7), w.fadeDown('#145A54', 0.8, 0.2)) +
    ring(375, 500, 262, gold, 3, 0.7) +
    ring(375, 500, 240, cream, 1.6, 0.4) +
    cloudLine(90, 330, 60, gold, 2.4, 0.7) +
    cloudLine(640, 280, 54, gold, 2.4, 0.7) +
    oval(375, 860, 330, 60, '#08272B', 0.5) +
    dragon(w, 392, 836, 2.4) +
    jades(w, hoard, (...shapes) => `<g stroke="#0F5A4C" stroke-width="1.6">${shapes.join('')}</g>`) +
    // The pool, whose other shore only tall phones see.
    oval(375, 984, 350, 64, w.glow('#7FE0C0', 0.34)) +
    line('M96 1000H250M300 1022H470M520 992H664M190 1060H300M410 1074H590', '#BFF3DF', 3, 0.22) +
    fill(cloudBank(-40, 960, 300, 70, 3), w.fadeDown('#E6FFF4', 0.36, 0)) +
    fill(cloudBank(480, 960, 320, 70, 5), w.fadeDown('#E6FFF4', 0.36, 0))
  );
};
