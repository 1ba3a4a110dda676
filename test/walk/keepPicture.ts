import { stage } from '#engine';
import type { Drawn } from '../../src/engine/render/Drawn';
import { shownSprites } from './findSprite';

/** Draws what scenes call so once, and its picture from then on: it stays as it is now. */
export function keepPicture(name: string): void {
  for (const sprite of shownSprites(stage)) {
    if (sprite.ui?.var !== name) continue;
    sprite.renderGroup = true;
    (sprite.drawn as Drawn).node.cacheAsTexture({ resolution: stage.clientWidth / stage.width });
    return;
  }
}
