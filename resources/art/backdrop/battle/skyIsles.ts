/*
 * Builds one string of drawing pieces for a battleground of floating islands. Later pieces cover
 * earlier ones, so the sum runs from the sky at the back, through the small distant islands and a
 * band of mist, to the big island of the duel, and ends with clouds and petals in front. Gradients
 * come from the washes in w, and shapes may reach beyond 0 to 750, where they run off the picture.
 */
import { cloudBank } from '../../cloud';
import { gold } from '../../palette';
import { cranes, island, mistBand, sun, waterfall } from '../../scene/landscape';
import { blossomTree, pine } from '../../scene/plants';
import { at, dot, ellipse, fill, line, oval, place, ring } from '../../svg';
import type { Painter } from '../parts';
import { cloud } from '../parts';
import { duelRing, landmark, many, sky } from './field';

/**
 * The big island is a stack of ovals round (375, 800). Its first stone oval sits at y 812 with the
 * same radii as the next at 800, so a sliver 12 units high shows at the bottom as the rim's
 * thickness. The lawn's 318 against 346 then leaves 28 units of stone below the grass. The rock
 * begins with a flat edge at y 800 and needs those ovals after it to cover that edge. Each
 * waterfall comes before its island, so that the rock lies over the water.
 */
export const skyIsles: Painter = (w) =>
  sky(w, 1480, '#2468A8', '#5FB0D8', '#CDECE6', '#FFF3D2', '#BFE3E6', '#6FB0D0', '#3F7FB0') +
  dot(180, 150, 240, w.glow('#FFF3C8', 0.85)) +
  sun(w, 180, 160, 54, '#FFE08A') +
  ring(180, 160, 76, gold, 1.6, 0.7) +
  fill(cloudBank(420, 120, 240, 46, 5), '#FFFFFF', 0.5) +
  fill(cloudBank(-60, 300, 260, 54, 5), '#FFFFFF', 0.55) +
  island(w, 380, 236, 46, 11) +
  pine(w, 376, 236, 0.5) +
  island(w, 270, 330, 30, 14) +
  waterfall(w, 628, 300, 20, 190) +
  island(w, 600, 290, 122, 5) +
  landmark(w, 'flowerPavilion', 590, 296, 0.66) +
  blossomTree(w, 688, 292, 0.62) +
  pine(w, 500, 292, 0.6) +
  waterfall(w, 66, 398, 14, 120) +
  island(w, 92, 390, 92, 8) +
  landmark(w, 'starPavilion', 96, 396, 0.5) +
  pine(w, 32, 392, 0.62) +
  cranes(400, 130, 0.7) +
  cloud(w, 250, 446, 250, 50, 5, 0.95) +
  cloud(w, -60, 500, 260, 60, 5) +
  cloud(w, 560, 506, 250, 64, 5) +
  mistBand(w, 375, 490, 900, 110, '#FFFFFF', 0.8) +
  // The island of the fight: its rock, its rim of stone, its lawn.
  fill(
    'M-90 800C-90 1010 60 1130 190 1150L214 1200L250 1160L300 1236L340 1170L392 1262L430 1172L486 1226L520 1160L552 1196L570 1150C700 1130 840 1010 840 800Z',
    w.down('#6F9A92', '#4F7F8E', '#355F80'),
  ) +
  line('M250 1150l14 40M340 1160l8 46M430 1160l-6 50M516 1150l-8 36M150 1120l10 26M610 1120l-12 26', gold, 2, 0.5) +
  oval(375, 812, 474, 346, '#8A7F6A') +
  oval(375, 800, 474, 346, w.down('#FFFBEA', '#E5DAC0', '#C9BC9E')) +
  ellipse(375, 800, 474, 346, gold, 3, 0.9) +
  oval(375, 800, 440, 318, w.down('#CDEBB8', '#9AD0A4', '#6FB592')) +
  ellipse(375, 800, 440, 318, '#4F9A80', 3, 0.5) +
  duelRing('#F7FFE6', gold, 0.55) +
  line(
    'M120 620q8 -14 14 0q8 -12 14 0M600 640q8 -14 14 0q8 -12 14 0M340 1070q8 -14 14 0q8 -12 14 0M180 1040q8 -14 14 0M560 1030q8 -14 14 0M340 540q6 -10 12 0',
    '#4F9A80',
    2.6,
    0.6,
  ) +
  cloud(w, -80, 1146, 240, 66, 5) +
  cloud(w, 590, 1150, 250, 70, 5) +
  many('petals', 22, (seed) =>
    place(
      at`translate(${seed.between(20, 730)} ${seed.between(480, 1100)}) rotate(${seed.between(0, 180)})`,
      fill('M-5 0C-2 -4 4 -3 6 0C3 3 -2 3 -5 0Z', '#FFD3DA', 0.85),
    ),
  );
