import { Box, Label } from '#engine';
import type { GridEntry, IconGrid } from '#game';
import { QualityType, QueryTools, UITools } from '#game';

/** An item with marks of its own; an entry without `count` shows the ground of a count. */
export type AppraisalEntry = GridEntry & {
  readonly gray?: boolean;
  readonly count?: number;
  readonly first?: boolean;
  readonly lock?: boolean;
  readonly hasGet?: boolean;
};

/** An item that a stone may hold. */
export class AppraisalCell extends Box<AppraisalEntry> {
  private _icon: IconGrid | null = null;

  override set dataSource(entry: AppraisalEntry) {
    super.dataSource = entry;
    if (!entry) return;
    const item = QueryTools.readItemTemplate(entry);
    const slot = this.nodes.imgIcon;
    this._icon = UITools.refreshIcon(slot, this._icon, item);
    slot.gray = entry.gray ?? false;
    const name = this.nodes.labName;
    name.text = item.baseInfo?.name ?? '';
    name.color = QualityType.getPaleColor(item.baseInfo?.quality ?? 0);
    this._show('imgBG', entry.count !== 1);
    this._show('labCnt', entry.count !== 1);
    const count = this.getChildByName('labCnt', Label);
    if (count) count.text = '';
    this._show('imgState', entry.first ?? false);
    if (!this.getChildByName('lock')) return;
    this._show('lock', entry.lock ?? false);
    this._show('act', entry.hasGet ?? false);
    slot.gray = entry.hasGet ?? false;
  }

  private _show(name: string, visible: boolean): void {
    const node = this.getChildByName(name);
    if (node) node.visible = visible;
  }
}
