/*
 * Paints a great pillar in a landscape, a small view of two such pillars, and a flat stone to
 * stand on. The large scene is built from far to near: sky and mountains, the distant pillar,
 * mist, the near pillar with its bands and cracks, and then the ground. That order lets the mist
 * cover the foot of the distant pillar, and the base cover the ends of what runs down the near
 * one.
 */
import { ridge } from '../mountain';
import { cinnabar, cream, gold, ink, oldGold } from '../palette';
import { cranes, mistBand, peak, sun } from '../scene/landscape';
import { Seed } from '../seed';
import { at, dot, fill, line, oval } from '../svg';
import type { Painter } from './parts';
import { cloud, sprinkle } from './parts';

/**
 * Lower end of the shaft. The two slabs of the base hang on it, from 46 above to 40 below; the
 * ground further down has its own fixed heights.
 */
const FOOT = 760;

/** What holds the sky up: a pillar as wide as a house, with a dragon of cloud around it, and its sister far away. */
const hall: Painter = (w) => {
  const seed = new Seed('divine pillar', 3);
  // Each band is one curve drawn three times, lifted by 6 each time: shadow, red body, gold edge.
  // It climbs from 236 on the left to 514 on the right, 4 past the shaft on either side, so it
  // seems to go around. The lowest band starts at 746, behind the base that begins at 714.
  const bands = Array.from({ length: 7 }, (_, i) => {
    const y = 40 + i * 108;
    return (
      line(at`M236 ${y + 58}C300 ${y + 96} 440 ${y + 70} 514 ${y}`, '#7A2430', 30, 0.4) +
      line(at`M236 ${y + 52}C300 ${y + 90} 440 ${y + 64} 514 ${y - 6}`, cinnabar, 22) +
      line(at`M236 ${y + 46}C300 ${y + 84} 440 ${y + 58} 514 ${y - 12}`, gold, 3)
    );
  });
  const flutes = [286, 330, 375, 420, 464].map((x) => line(at`M${x} 0V${FOOT}`, '#7A5A2A', 2.4, 0.35));
  const cracks = Array.from({ length: 6 }, () => {
    const x = seed.between(256, 490);
    // A crack is 70 high, so one that starts near 700 runs on behind the base, which is painted
    // later. The range of x keeps all its corners within the shaft.
    const y = seed.between(120, 700);
    return line(at`M${x} ${y}L${x + 12} ${y + 24}L${x - 4} ${y + 44}L${x + 10} ${y + 70}`, '#FFF5C2', 2.4, 0.9);
  });
  return (
    fill('M0 0H750V1334H0Z', w.down('#16305A', '#3F7F9C', '#A9D6C8', '#F3E8C0', '#6FA08E', '#17363E', '#101425')) +
    sprinkle('pillar', 44, 10, 320, 2.2, '#FFFFFF') +
    sun(w, 606, 270, 62, '#FFE0A0') +
    fill(ridge(-20, 560, 800, 180, 17, 6), w.fadeDown('#4F8F96', 0.8, 0.2)) +
    peak(w, 120, 800, 170, 300, '#3B7A80', '#C9E0C0', 5) +
    peak(w, 650, 800, 160, 240, '#3B7A80', '#C9E0C0', 9) +
    // The other one.
    fill('M92 0H128V640H92Z', w.across('#8A7A5A', '#E8DCB0', '#7A6A4A'), 0.6) +
    cranes(560, 420, 0.7) +
    mistBand(w, 110, 640, 300, 90, '#FFFFFF', 0.9) +
    // This one.
    dot(375, 380, 330, w.glow('#FFF1BE', 0.8)) +
    fill(at`M240 0H510V${FOOT}H240Z`, w.across('#6A4A22', '#C99A52', '#FBEBB8', '#D9AE62', '#5A3C1C')) +
    flutes.join('') +
    bands.join('') +
    cracks.join('') +
    fill(at`M214 ${FOOT - 46}H536V${FOOT}H214Z`, w.down('#FBF3DC', '#B9AD8E')) +
    fill(at`M190 ${FOOT}H560V${FOOT + 40}H190Z`, w.down('#E3D8B8', '#8A8068')) +
    line(at`M214 ${FOOT - 46}H536M190 ${FOOT}H560`, gold, 3) +
    cloud(w, -30, 190, 250, 40, 4, 0.85) +
    cloud(w, 520, 120, 260, 44, 4, 0.85) +
    // Where people stand.
    oval(375, 860, 520, 120, w.down('#C9D6BE', '#5F8F80')) +
    fill('M0 850C150 790 600 790 750 850V1334H0Z', w.down('#8FB59A', '#2F6660', '#122A34', '#101425')) +
    line('M0 850C150 790 600 790 750 850', oldGold, 3, 0.8) +
    mistBand(w, 375, 800, 900, 70, cream, 0.7) +
    fill('M0 980H750V1334H0Z', w.fadeDown(ink, 0, 0.9))
  );
};

/** A flat stone to stand on. */
const step: Painter = (w) =>
  oval(110, 48, 106, 28, '#17363E', 0.7) +
  oval(110, 40, 102, 26, w.down('#FBF3DC', '#A99D86')) +
  line('M8 40A102 26 0 0 0 212 40', gold, 3) +
  oval(110, 38, 76, 17, w.down('#E8DCB0', '#C9BC96'));

/** Both pillars above the clouds, with room before each for who holds it. */
const pair: Painter = (w) => {
  // One wash is made here and used for both shafts.
  const stone = w.across('#6A4A22', '#C99A52', '#FBEBB8', '#D9AE62', '#5A3C1C');
  // Takes the middle of the pillar. The base starts at 154, 4 above the end of the shaft, so no
  // gap can show. The two calls with 72 and 254 lie 91 to either side of the middle of the
  // picture.
  const pillar = (x: number): string =>
    fill(at`M${x - 30} 0H${x + 30}V158H${x - 30}Z`, stone) +
    [20, 66, 112]
      .map((y) => line(at`M${x - 33} ${y + 16}C${x - 14} ${y + 30} ${x + 16} ${y + 22} ${x + 33} ${y}`, cinnabar, 7))
      .join('') +
    fill(at`M${x - 42} 154H${x + 42}V168H${x - 42}Z`, w.down('#FBF3DC', '#B9AD8E'));
  // The frame is set in by 1.5, half its thickness, so that the whole line stays inside the
  // picture.
  return (
    fill('M0 0H326V200H0Z', w.down('#234A72', '#5C9DA8', '#CFE3C4', '#F3E0B0')) +
    sun(w, 163, 84, 24, '#FFE0A0') +
    fill(ridge(-10, 128, 346, 72, 5, 6), w.fadeDown('#4F8F96', 0.9, 0.4)) +
    pillar(72) +
    pillar(254) +
    mistBand(w, 163, 176, 400, 44, cream, 0.9) +
    fill('M0 140H326V200H0Z', w.fadeDown(ink, 0, 0.75)) +
    line('M1.5 1.5H324.5V198.5H1.5Z', gold, 3)
  );
};

/** The pillar that holds the sky up, and the stones before it. */
export const pillarPictures = {
  pillarHall: [[750, 1334], hall],
  pillarPair: [[326, 200], pair],
  pillarStep: [[220, 80], step],
} satisfies Record<string, readonly [readonly [number, number], Painter]>;
