/*
 * Draws one great prize with its lock, its stock and its tick box, and reports a tick to
 * OptionFanPaiPanel. The panel keeps the choice, not the cell, because a cell may get another
 * prize when the list scrolls. Setting the data restores the tick from there and registers the box
 * again.
 */
import type { CheckBox } from '#engine';
import { Box } from '#engine';
import type { IconGrid } from '#game';
import { UITools } from '#game';
import type { PrizeChoice } from './OptionFanPaiBox';
import { OptionFanPaiPanel } from './OptionFanPaiPanel';

/** A great prize that can be chosen, while there is one left of it. */
export class OptionFanPaiBoxGrid extends Box<PrizeChoice> {
  private _icon: IconGrid | null = null;

  protected override onAwake(): void {
    super.onAwake();
    this._check.on('click', this, this._choose);
  }

  override set dataSource(prize: PrizeChoice) {
    super.dataSource = prize;
    if (!prize) return;
    const { bigprize, currLoop, dwBaseId, existprize, idx, loop, total } = prize;
    const { _check } = this;
    const isLater = loop > currLoop;
    // `index` holds how many are left, so 0 hides the box; a prize without an entry counts as
    // untouched and gets its full total.
    const left = existprize.find((each) => each.prize?.itemid === dwBaseId)?.index ?? total;
    this.nodes.imgLock.visible = isLater;
    _check.visible = loop === currLoop && left > 0;
    this.nodes.labLoop.text = isLater ? '' : `${left}/${total}`;
    this._icon = UITools.refreshIcon(this.nodes.imgIcon, this._icon, prize);
    // The list fills its cells again when it scrolls.
    const chosen = OptionFanPaiPanel.getMe().chosen ?? bigprize;
    _check.selected = loop === currLoop && chosen?.itemid === dwBaseId;
    if (_check.selected) this._register(idx);
  }

  private get _check(): CheckBox {
    return this.nodes.check;
  }

  private _choose(): void {
    // The registered boxes of all rounds are unticked first, so that the new tick stands alone.
    for (const box of OptionFanPaiPanel.getMe().getAllCheckState()) box.selected = false;
    this._check.selected = true;
    this._register(this.dataSource.idx);
  }

  private _register(idx: number): void {
    const { dwBaseId: itemid, dwCount: itemcount } = this.dataSource;
    const panel = OptionFanPaiPanel.getMe();
    panel.setCheckState(idx, this._check);
    panel.setBigprize({ itemid, itemcount });
  }
}
