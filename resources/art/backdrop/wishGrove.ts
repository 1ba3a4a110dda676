/*
 * Paints a moonlit grove with one old tree, lanterns hung about it and rings of light at its foot.
 * The ground is filled after the mountains and the mist, and so hides their feet; the tree, the
 * glow and the rocks then stand on it. Lanterns follow the tree in order to hang before its
 * branches, and the petals come last, drifting over all of it. The seeds are fixed, so the scene
 * comes out alike each time.
 */
import { cream, gold, paleGold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import type { Blossom } from '../scene/oldTree';
import { oldTree } from '../scene/oldTree';
import { rock } from '../scene/plants';
import { Seed } from '../seed';
import { dot, ellipse, fill, line, oval, place, ring } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** A paper lantern on its thread. */
const lantern = (x: number, y: number, size: number, colour: string): string =>
  place(
    `translate(${x} ${y}) scale(${size})`,
    line('M0 -70V-16', paleGold, 1.4, 0.7),
    fill('M-13 -14Q0 -20 13 -14Q20 2 12 18Q0 24 -12 18Q-20 2 -13 -14Z', colour),
    line('M-13 -14H13M-12 18H12M0 20V36', gold, 2),
  );

/**
 * Colours for oldTree, handed over with the seed: they change how the blossoms look, while the
 * lanterns bring their own colours.
 */
const wishes: Blossom = { near: '#EFB0C4', far: '#9C6F9E', petal: '#FFF4F2' };

/** The tree that wishes hang in, and the altar at its foot. */
export const wishGrove: Painter = (w) =>
  fill('M0 0H750V1500H0Z', w.down('#0F1B3A', '#233A63', '#4E5F8E', '#B08AA6', '#35486E', '#14203F')) +
  sprinkle('wishes', 90, 20, 560, 2, cream) +
  dot(375, 430, 430, w.glow('#F6DDB8', 0.6)) +
  dot(375, 400, 190, w.down('#FFF8E4', '#F6DFB6')) +
  ring(375, 400, 214, paleGold, 1.6, 0.7) +
  peak(w, 90, 860, 330, 360, '#2C4169', '#8F93B5', 4) +
  peak(w, 660, 860, 320, 420, '#283C64', '#8F93B5', 7) +
  mistBand(w, 160, 800, 660, 140, '#C9C4DC', 0.7) +
  mistBand(w, 620, 820, 640, 140, '#C9C4DC', 0.7) +
  cranes(150, 240, 0.8) +
  fill('M0 880Q375 838 750 880V1500H0Z', w.down('#5C6E93', '#2B3B62', '#17223F', '#131C35')) +
  line('M0 880Q375 838 750 880', gold, 2.4) +
  place('translate(60 -96)', oldTree(w, new Seed('wish', 1), wishes)) +
  oval(375, 990, 300, 66, w.glow('#FFE9B8', 0.9)) +
  [150, 220, 300].map((r, i) => ellipse(375, 990, r, r * 0.2, i % 2 ? cream : gold, 2.4 - i * 0.4, 0.8)).join('') +
  rock(w, 70, 930, 1.3) +
  rock(w, 690, 934, 1.1) +
  [
    lantern(150, 500, 1.1, '#F2B35E'),
    lantern(262, 360, 0.9, '#E57C62'),
    lantern(486, 380, 1, '#F2B35E'),
    lantern(602, 520, 1.2, '#E57C62'),
    lantern(560, 300, 0.7, '#F7CF8A'),
  ].join('') +
  sprinkle('petals', 40, 520, 1080, 6, '#F3BFCB');
