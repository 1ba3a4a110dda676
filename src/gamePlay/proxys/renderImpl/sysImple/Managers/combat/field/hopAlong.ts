import type { Sprite } from '#engine';
import { CombatTween } from '#src/simAPI/CombatTween';

const HOPS = 3;
const HEIGHT = 26;

/** Figures have no motion for walking: who comes from afar hops for so many ms. */
export function hopAlong(figure: Sprite, ms: number): void {
  const way = { gone: 0 };
  const update = (): void => {
    if (!figure.destroyed) figure.y = -HEIGHT * Math.abs(Math.sin(way.gone * Math.PI * HOPS));
  };
  CombatTween.to(way, { gone: 1 }, ms, { update });
}
