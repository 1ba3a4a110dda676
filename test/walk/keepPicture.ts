import { stage, timer } from '#engine';
import type { Drawn } from '#src/engine/render/Drawn';
import { shownSprites } from './findSprite';

/** Draws what scenes call so once, and its picture from then on: it stays as it is now. */
export function keepPicture(name: string): void {
  for (const sprite of shownSprites(stage)) {
    if (sprite.ui?.var !== name) continue;
    sprite.renderGroup = true;
    const { node } = sprite.drawn as Drawn;
    node.cacheAsTexture({ resolution: stage.clientWidth / stage.width });
    // Another screen shows more of it, or less.
    stage.on('resize', node, () => timer.callLater(node, node.updateCacheTexture));
    return;
  }
}
