import type { Being } from '../hero/look';
import { Seed } from '../seed';
import { fill } from '../svg';
import type { Washes } from '../wash';

const W = 678;
const H = 208;

/** Where an event takes place. */
export interface BannerPlace {
  /** The scene's own dark: it carries the text on the left. */
  shade: string;
  /** Who stands there unless somebody else is named. */
  host: readonly [id: string, camp: number, being: Being];
  /** `hero` puts whoever it is into the picture, the eyes at x, y. */
  draw: (w: Washes, hero: (x: number, y: number, size: number) => string) => string;
}

export const sky = (w: Washes, ...colours: string[]) => fill(`M0 0H${W}V${H}H0Z`, w.down(...colours));
export const scatter = (kind: string, count: number, draw: (seed: Seed, i: number) => string) => {
  const seed = new Seed('banner', kind);
  return Array.from({ length: count }, (_, i) => draw(seed, i)).join('');
};
export const spin = (seed: Seed) => Math.round(seed.between(0, 360));
