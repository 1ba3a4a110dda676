import type { Sprite } from '../display/Sprite';
import { TextSprite } from './TextSprite';

/** Measures and draws all texts below anew: another font has come. */
export function refreshTexts(below: Sprite): void {
  if (below instanceof TextSprite) below.fontChanged();
  for (const list of [below.parts, below.children, below.partsAbove]) for (const sprite of list) refreshTexts(sprite);
}
