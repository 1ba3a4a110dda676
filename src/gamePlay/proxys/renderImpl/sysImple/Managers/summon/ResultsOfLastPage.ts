import { timer } from '#engine';
import type { ItemEntry } from '#game';
import { afterTables, HeldResult, ItemGetPanel, ManagerBase, SysRef } from '#game';
import { CardAniPanel } from './CardAniPanel';

/** Ms in which the server tells what got lost with the last connection: that shows by itself. */
const RETOLD = 1000;

/** Shows what came on a page that was closed before it could be seen. */
export class ResultsOfLastPage extends ManagerBase {
  protected override initManager(): void {
    this.follow({ '2.47': () => this._wait() });
  }

  private readonly _wait = afterTables(() => timer.once(RETOLD, this, this._show));

  private _show(): void {
    for (const [kind, items] of HeldResult.takeLeft())
      if (kind === 'bell') ring(items);
      else if (kind === 'battle') SysRef.combatChlgManager.tellBrought(items);
      else ItemGetPanel.showPanel(items);
  }
}

const ring = (items: readonly ItemEntry[]): void =>
  CardAniPanel.getMe().showPanel(
    { item: items.map(({ dwBaseId }) => dwBaseId), operItems: items.map(({ dwCount }) => dwCount) },
    { isSingle: items.length === 1 },
  );
