/*
 * Draws a chest in a boat at three stages of fullness, along with a small bell and a bank of mist.
 * One number, the share, sets the height of the heap, the count of coins, the strength of the glow
 * and whether gems appear, so a further stage needs only another entry with its own share.
 */
import { gold, oldGold } from '../palette';
import { mistBand } from '../scene/landscape';
import { at, dot, ellipse, fill, line, oval } from '../svg';
import type { Painter } from './parts';
import { cloud } from './parts';

/** A little boat with a chest in it; what the troop earns piles up there. */
const hold =
  (share: number): Painter =>
  (w) => {
    // The y of the heap's top, which falls as the heap grows: 86.8 at a share of 0.3 and 56 at 1.
    const heap = 100 - share * 44;
    // Fixed arithmetic in place of chance, so a stage looks the same each time: 4, 9 and 13 coins
    // for the three shares in use.
    const coins = Array.from({ length: Math.round(share * 13) }, (_, i) => {
      // Steps of 47, wrapped at 116, spread neighbouring coins apart: 0, 47, 94, 25, 72 and so on.
      const x = (i * 47) % 116;
      // How high coins may lie here, most at the middle of 58 and less towards the sides. The
      // floor of 8 also keeps the remainder below from dividing by zero when the share is tiny.
      const high = Math.max(8, Math.round(share * 44 * (1 - Math.abs(x - 58) / 76)));
      // With a share of 1 the second coin has x = 47 and high = 38, so it lies at (121, 73).
      return [74 + x, 104 - ((i * 31) % high)] as const;
    });
    // Placed relative to the heap's top so that they rise with it; they are drawn only above a
    // share of 0.4, so the first stage has none.
    const gems =
      fill(at`M150 ${heap + 8}L166 ${heap - 14}L184 ${heap + 6}L170 ${heap + 26}Z`, w.slant('#BFF5E0', '#2CB48B')) +
      fill(at`M78 ${heap + 22}L90 ${heap + 2}L106 ${heap + 18}L94 ${heap + 36}Z`, w.slant('#CFE7FF', '#5A8FD0'));
    // The order makes the depth: the chest's front covers the foot of the heap and the lower
    // coins, and the hull then covers the bottom of the chest.
    return (
      dot(130, 100, 124, w.glow('#FFD98A', 0.4 + share * 0.45)) +
      oval(130, 196, 122, 16, '#0B1A28', 0.5) +
      // The open lid behind the heap.
      fill('M58 92L70 26C72 18 80 14 88 14H172C180 14 188 18 190 26L202 92Z', w.down('#A8663C', '#6E3B2A')) +
      line('M58 92L70 26C72 18 80 14 88 14H172C180 14 188 18 190 26L202 92', gold, 4) +
      line('M104 16L98 90M156 16L162 90', gold, 5) +
      fill('M66 90L78 34H182L194 90Z', '#2A1A22', 0.55) +
      fill(
        at`M56 116C62 ${heap + 22} 96 ${heap} 130 ${heap - 4}C164 ${heap} 198 ${heap + 22} 204 116Z`,
        w.down('#FFF0B0', '#FFC24A', '#D98F2A'),
      ) +
      coins.map(([x, y]) => oval(x, y, 13, 8, '#FFE79A') + ellipse(x, y, 13, 8, oldGold, 2, 0.9)).join('') +
      (share > 0.4 ? gems : '') +
      // The chest.
      fill('M48 104H212L204 172H56Z', w.down('#C07A48', '#7A452E')) +
      line('M48 104H212L204 172H56Z', gold, 4) +
      line('M94 106L98 170M166 106L162 170', gold, 6) +
      line('M52 136H208', '#5A2F22', 2.4, 0.6) +
      fill('M114 96H146V128L130 142L114 128Z', w.down('#FFF0B0', oldGold)) +
      dot(130, 116, 6, '#5A2F22') +
      // The boat.
      fill(
        'M4 150C50 172 210 172 256 146C250 184 222 206 198 206H62C38 206 12 186 4 150Z',
        w.down('#5F8F86', '#1D4A50'),
      ) +
      line('M4 150C50 172 210 172 256 146', gold, 3.4) +
      line('M18 178C70 192 190 192 242 176', '#A9D6C0', 2, 0.6)
    );
  };

/**
 * An entry gives the size first, and its painter draws in those units.
 */
export const huntPictures: Readonly<Record<string, readonly [readonly [number, number], Painter]>> = {
  huntHold1: [[260, 220], hold(0.3)],
  huntHold2: [[260, 220], hold(0.66)],
  huntHold3: [[260, 220], hold(1)],
  /** The tone that somebody has back. */
  huntTone: [
    [84, 84],
    (w) =>
      dot(42, 42, 41, w.glow('#FFF0B0', 0.8)) +
      ellipse(42, 42, 30, 30, '#FFF5D8', 2, 0.9) +
      fill(
        'M42 22C53 22 55 32 55 42C55 49 57 52 61 55H23C27 52 29 49 29 42C29 32 31 22 42 22Z',
        w.down('#FFF0B0', gold),
      ) +
      line('M42 22C53 22 55 32 55 42C55 49 57 52 61 55H23C27 52 29 49 29 42C29 32 31 22 42 22Z', oldGold, 2) +
      dot(42, 59, 4.5, oldGold) +
      line('M38 18C38 14 46 14 46 18', oldGold, 3),
  ],
  /** In front of who is still to be met. */
  huntVeil: [
    [500, 300],
    (w) =>
      mistBand(w, 250, 200, 500, 130, '#FFF3DC', 0.95) +
      cloud(w, 40, 226, 150, 30, 3, 0.85) +
      cloud(w, 300, 236, 150, 26, 3, 0.85),
  ],
};
