import type { View } from '#engine';
import { ManagerBase } from '../../../ManagerBase';
import { showChat } from '../../tips/showChat';

/** A panel over a battle. The chat button, which floats above everything there, goes away for it. */
export abstract class BattlePanel<V extends View> extends ManagerBase<V> {
  protected override preOpen(): void {
    showChat(false);
    this.onceClosed(() => showChat(true));
  }
}
