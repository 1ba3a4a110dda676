/*
 * Moves a light effect from the middle of one sprite to the middle of another within a second. A
 * single box serves all flights, so start first clears one that is still under way, and a finished
 * flight clears itself.
 */
import type { Sprite } from '#engine';
import { Ease, Sprite as Effect, Tween } from '#engine';
import { ResGetTools } from '#game';
import { OrvRender } from '#src/game/orv/render/OrvRender';

const LIGHT = '1192';

/** A light that carries an item from its cell to the vault's button. */
export class VaultFlight {
  private readonly _box = new Effect();

  start(cell: Sprite, vault: Sprite): void {
    const { _box: box } = this;
    this.clear();
    // Above all panels.
    OrvRender.myTips.addChild(box);
    // Both middles are reckoned in the coordinates of the box's parent, so the box must have been
    // added before this.
    const from = cell.localToLocal(cell.width / 2, cell.height / 2, box.parent!);
    const to = vault.localToLocal(vault.width / 2, vault.height / 2, box.parent!);
    Object.assign(box, { x: from.x, y: from.y });
    ResGetTools.playSkEffect(box, LIGHT, 'texiao', true);
    Tween.to(box, { x: to.x, y: to.y }, 1000, { ease: Ease.cubicIn, complete: () => this.clear() });
  }

  clear(): void {
    Tween.clearAll(this._box);
    this._box.removeSelf();
    // Loops over a copy, because destroying a child can take it out of the list.
    for (const effect of [...this._box.children]) effect.destroy();
  }
}
