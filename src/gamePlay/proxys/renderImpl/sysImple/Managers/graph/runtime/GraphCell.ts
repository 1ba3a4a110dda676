/*
 * Draws one cell and leads a tap on to the tip or the manager, along with the cell's index. The
 * setter sets its nodes for filled and empty cells alike, so nothing of earlier contents lingers.
 * Grey and the red dot are not part of that data: they change only through showActive() and
 * showTip().
 */
import { Box } from '#engine';
import { SysRef } from '#game';
import type { Inscription } from '../Inscription';
import { GraphTips } from '../tip/GraphTips';

interface CellData {
  readonly index: number;
  readonly info: Inscription | null;
  readonly locked: boolean;
}

/** A cell of a page. A tap explains what stands there, chooses something, or opens the cell. */
export class GraphCell extends Box<CellData> {
  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tap);
  }

  override set dataSource(cell: CellData) {
    super.dataSource = cell;
    const { info, locked } = cell;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.visible = info !== null;
    icon.dataSource = info && { dwBaseId: info.baseId, dwCount: 1 };
    this.nodes.lock.visible = locked;
    this.nodes.lev.text = info ? `${info.tpl.lev}` : '';
  }

  /** Grey, but for its red dot. */
  showActive(isActive: boolean): void {
    for (const child of this.children) child.gray = !isActive && child.name !== 'tip';
  }

  showTip(isOn: boolean): void {
    this.nodes.tip.visible = isOn;
  }

  private _tap(): void {
    const { index, info, locked } = this.dataSource;
    // What stands there comes first, so an occupied cell is explained even when it is marked as
    // locked.
    if (info) GraphTips.getMe().openIndex(info, index);
    else if (locked) SysRef.graphMan.openCell(index);
    else SysRef.graphMan.openOper(null, index);
  }
}
