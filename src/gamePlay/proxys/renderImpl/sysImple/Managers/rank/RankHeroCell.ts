/*
 * Shows a hero's card and, on a tap, asks the server for that hero by ranking type and player. The
 * answer, 16.13, doesn't come back here: `RankManager` takes it and hands it to the card panel.
 */
import { Box } from '#engine';
import type { CardTpl } from '#game';
import { FellowGrid, SysRef } from '#game';
import type { Int64 } from '#netData';

/** A hero that stands beside its player in a ranking of a camp. */
export class RankHeroCell extends Box<{ readonly tpl: CardTpl; readonly type: number; readonly guid: Int64 }> {
  protected override onAwake(): void {
    super.onAwake();
    this.mouseEnabled = true;
    this.on('click', this, this._ask);
  }

  override set dataSource(hero: { readonly tpl: CardTpl; readonly type: number; readonly guid: Int64 }) {
    super.dataSource = hero;
    // Null clears only the stored data; the grid isn't given a null template.
    if (hero) this.getChildByName('ctn', FellowGrid)!.dataSource = { templateInfo: hero.tpl };
  }
  override get dataSource() {
    return super.dataSource!;
  }

  private _ask(): void {
    const { guid: userOnlyId, type: nType } = this.dataSource;
    SysRef.sendRpcNotice('16.13', { nType, userOnlyId });
  }
}
