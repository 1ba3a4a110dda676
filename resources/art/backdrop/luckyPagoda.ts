/*
 * Paints a night sky and the storeys of a pagoda that go before it. One function makes the three
 * kinds of storey, which differ in colours and light but not in shape, so one can take the place
 * of another without a jump.
 */
import { gold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { peak } from '../scene/landscape';
import { dot, fill, line, ring } from '../svg';
import { stars } from './lights';
import type { Painter } from './parts';
import { cloud } from './parts';

/**
 * Takes the look first and returns the painter that waits for the washes. Being lit softens the
 * lattice from 0.5 to 0.35 and enlarges the lanterns from 2 to 2.6; the warm wall itself comes
 * from the colours passed in.
 */
const storey =
  (wall: string[], lattice: string, tiles: string, lit: boolean): Painter =>
  (w) =>
    fill('M112 66H638V262H112Z', w.down(...wall)) +
    line(
      `${[150, 225, 300, 375, 450, 525, 600].map((x) => `M${x} 74V236`).join('')}M112 112H638M112 196H638`,
      lattice,
      2.4,
      lit ? 0.35 : 0.5,
    ) +
    [112, 638]
      .map(
        (x) =>
          fill(`M${x - 13} 62H${x + 13}V262H${x - 13}Z`, w.across('#7A2432', '#D9483E', '#7A2432')) +
          line(`M${x - 13} 92H${x + 13}M${x - 13} 100H${x + 13}`, gold, 3),
      )
      .join('') +
    fill('M84 234H666V262H84Z', w.down('#C23A3A', '#6B1E30')) +
    line('M84 234H666M84 260H666', gold, 3.4) +
    Array.from({ length: 12 }, (_, i) => line(`M${108 + i * 48.5} 240V255`, '#FFB080', 3, 0.6)).join('') +
    roof(w, 375, 66, 300, 62, tiles) +
    [70, 680].map((x) => lantern(w, x, 88, lit ? 2.6 : 2)).join('');

/**
 * A storey fills no ground behind itself, so whatever lies beneath shows beside its walls.
 */
export const pagodaEaves: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  eavesNight: [
    [750, 1334],
    (w) =>
      fill('M0 0H750V1334H0Z', w.down('#0E1238', '#2A2566', '#5A3A80', '#A8567E', '#E8907A')) +
      stars('eaves', 90, 800) +
      dot(640, 300, 220, w.glow('#FFF1D0', 0.6)) +
      dot(640, 300, 74, w.down('#FFFFFF', '#FFE9C4')) +
      ring(640, 300, 96, '#FFFFFF', 1.6, 0.4) +
      peak(w, 20, 1200, 260, 420, '#33296E', '#C06A84', 4) +
      peak(w, 740, 1200, 260, 500, '#2E2566', '#C06A84', 7) +
      cloud(w, -60, 1130, 190, 50, 4) +
      cloud(w, 630, 1110, 190, 46, 4) +
      cloud(w, -90, 640, 150, 36, 3) +
      cloud(w, 690, 760, 150, 36, 3),
  ],
  eavesStorey: [[750, 300], storey(['#14284A', '#27477A', '#1A3058'], '#6FA0D0', '#1C4A66', false)],
  eavesStoreyLit: [[750, 300], storey(['#FFE9B8', '#FFD08A', '#F0A05A'], '#A8502E', '#1F7A62', true)],
  eavesStoreyDone: [[750, 300], storey(['#3A2C4E', '#57406A', '#33264A'], '#A888B8', '#4A3C64', false)],
};
