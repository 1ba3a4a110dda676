import type { View } from '#engine';
import { ManagerBase } from '../../../ManagerBase';
import { coverChat } from '../../tips/coverChat';

/** A panel over a battle. The chat button, which floats above everything there, goes away for it. */
export abstract class BattlePanel<V extends View> extends ManagerBase<V> {
  protected override preOpen(): void {
    coverChat(this, true);
    this.onceClosed(() => coverChat(this, false));
  }
}
