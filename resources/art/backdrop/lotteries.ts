import { cloudLine } from '../cloud';
import { cream, darkCinnabar, darker, deepJade, gold, ink, oldGold, paleGold } from '../palette';
import { lantern, roof } from '../scene/architecture';
import { dot, fill, line, mirrored, oval, place, ring } from '../svg';
import type { Painter } from './parts';

/** A jade shop by night: behind the counter a round window on the moon. What is drawn stands on y = 640. */
const jadeCounter: Painter = (w) =>
  fill('M0 0H678V1206H0Z', w.down('#1E1A33', '#2B2440', '#171528')) +
  line(Array.from({ length: 12 }, (_, i) => `M${i * 62} 0V640`).join(''), ink, 3, 0.35) +
  dot(339, 380, 248, oldGold) +
  dot(339, 380, 240, w.down('#16324F', '#2A5E74', '#7FB6A8')) +
  dot(420, 290, 120, w.glow('#FFF1BF', 0.8)) +
  dot(420, 290, 44, w.round('#FFFFFF', cream, gold)) +
  fill(
    'M139 512C200 470 280 520 339 480C400 440 470 520 540 512C500 580 430 620 339 620C248 620 178 580 139 512Z',
    '#12354A',
  ) +
  ring(339, 380, 244, darkCinnabar, 14) +
  ring(339, 380, 252, gold, 2.4) +
  line('M339 136V226M95 380H185M493 380H583', darkCinnabar, 8) +
  place(
    'translate(339 0)',
    mirrored(
      line('M-296 60V560', darker(darkCinnabar, 0.4), 26) +
        line('M-296 60V560', darkCinnabar, 18) +
        lantern(w, -244, 250, 2.4) +
        fill('M-282 566H-212V640H-282Z', w.down('#2FA584', '#0F543D')) +
        line('M-276 584H-218M-276 604H-218M-276 624H-218', gold, 2, 0.6),
    ),
  ) +
  roof(w, 339, 96, 330, 80, deepJade) +
  fill('M-10 640C180 616 498 616 688 640V700H-10Z', w.down('#9A5A44', '#6A3A2C')) +
  line('M-10 640C180 616 498 616 688 640', paleGold, 4) +
  fill('M0 690H678V1206H0Z', w.down('#5A2F2A', '#34191C', '#1B1018')) +
  line(Array.from({ length: 5 }, (_, i) => `M${68 + i * 136} 700V1206`).join(''), ink, 3, 0.4) +
  place(
    'translate(339 0)',
    mirrored(cloudLine(-200, 776, 46, oldGold, 2.4, 0.45) + cloudLine(-80, 800, 34, oldGold, 2, 0.35)),
  ) +
  oval(339, 644, 190, 26, ink, 0.35);

export const lotteryPictures = {
  jadeCounter: [[678, 1206], jadeCounter],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
