/*
 * Paints a single scene: an old tree at dusk hung with red packets. The layers go from the sky
 * over mountains and mist to the ground, then the tree, the packets in front of it, and falling
 * gold on top of everything. The tree is shifted by (60, -96) while the packets are placed in
 * picture coordinates, so moving the tree does not take them along.
 */
import { cinnabar, cream, gold, paleGold } from '../palette';
import { cranes, mistBand, peak } from '../scene/landscape';
import type { Blossom } from '../scene/oldTree';
import { oldTree } from '../scene/oldTree';
import { rock } from '../scene/plants';
import { Seed } from '../seed';
import { at, dot, fill, line, oval, place } from '../svg';
import type { Painter } from './parts';
import { sprinkle } from './parts';

/** A red packet on its thread. */
const packet = (x: number, y: number, size: number, turn: number): string =>
  place(
    at`translate(${x} ${y}) rotate(${turn}) scale(${size})`,
    line('M0 -76V-22', paleGold, 1.6, 0.8),
    fill('M-17 -22H17V26H-17Z', cinnabar),
    fill('M-17 -22H17L0 -2Z', '#A92E2C'),
    dot(0, -3, 6, gold),
    line('M-12 18H12', gold, 2),
  );

/**
 * The position is the point around which a packet turns, not the upper end of its thread, which
 * starts 76 times the size further up. The first one is turned by -6 degrees, so its thread begins
 * near (141, 387). Move the packet by the same amount as the branch it should hang from.
 */
const packets: readonly (readonly [x: number, y: number, size: number, turn: number])[] = [
  [150, 470, 1.1, -6],
  [214, 372, 0.9, 5],
  [290, 520, 1, 3],
  [330, 330, 0.8, -4],
  [418, 420, 1.1, 6],
  [470, 300, 0.8, 4],
  [520, 500, 1, -5],
  [590, 400, 1.2, 4],
  [634, 540, 0.9, -8],
  [104, 600, 0.8, 8],
];

/**
 * Colours for the shared tree painter; they and the seed are what this picture hands over to make
 * the tree its own.
 */
const newYear: Blossom = { near: '#EE7A5C', far: '#A8394A', petal: '#FFE0A0' };

/** An old tree at dusk that grows red packets for the new year. */
const packetTree: Painter = (w) =>
  fill('M0 0H750V1334H0Z', w.down('#3A1636', '#8E2F4A', '#E2684A', '#F7B56A', '#7A3440', '#2A1220')) +
  sprinkle('packet sky', 50, 10, 380, 2, cream) +
  dot(375, 430, 380, w.glow('#FFE3A8', 0.85)) +
  dot(375, 410, 170, w.down('#FFF3CC', '#F9C46E')) +
  peak(w, 70, 860, 340, 340, '#7A2C4A', '#E8946A', 5) +
  peak(w, 690, 860, 330, 400, '#6E2846', '#E8946A', 8) +
  mistBand(w, 375, 820, 980, 130, '#FBD9A6', 0.7) +
  cranes(150, 200, 0.8) +
  fill('M0 880Q375 836 750 880V1334H0Z', w.down('#A84E48', '#5A2434', '#2A1220')) +
  line('M0 880Q375 836 750 880', gold, 2.6) +
  place('translate(60 -96)', oldTree(w, new Seed('packets', 1), newYear)) +
  oval(375, 960, 300, 52, w.glow('#FFE0A0', 0.8)) +
  packets.map((one) => packet(...one)).join('') +
  rock(w, 76, 930, 1.3) +
  rock(w, 684, 934, 1.1) +
  sprinkle('gold leaves', 50, 420, 1180, 6, gold);

export const rainPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  packetTree: [[750, 1334], packetTree],
};
