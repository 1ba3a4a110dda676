import type { View } from '#engine';
import { Tween } from '#engine';
import { ManagerBase } from '#src/gamePlay/proxys/renderImpl/sysImple/ManagerBase';
import { coverChat } from '../../tips/coverChat';

const FADE = 200;

/** A panel over a battle. The chat button, which floats above everything there, goes away for it. */
export abstract class BattlePanel<V extends View> extends ManagerBase<V> {
  protected override preOpen(): void {
    coverChat(this, true);
    this._ui.alpha = 0;
    Tween.to(this._ui, { alpha: 1 }, FADE, { coverBefore: true });
    this.onceClosed(() => coverChat(this, false));
  }
}
