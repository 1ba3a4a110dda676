import type { Label, Sprite } from '#engine';
import { Box } from '#engine';
import type { GridEntry, IconGrid } from '#game';
import { QualityType, QueryTools, setTexts, setVisible, UITools } from '#game';

/** An item with marks of its own; an entry without `count` shows the ground of a count. */
type AppraisalEntry = GridEntry & {
  readonly gray?: boolean;
  readonly count?: number;
  readonly first?: boolean;
  readonly lock?: boolean;
  readonly hasGet?: boolean;
};

/** Whoever shows the cell decides which marks there are. */
interface Parts {
  readonly imgIcon: Sprite;
  readonly imgBG?: Sprite;
  readonly labCnt?: Label;
  readonly imgState?: Sprite;
  readonly lock?: Sprite;
  readonly act?: Sprite;
}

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
    const parts: Parts = this.nodes;
    setVisible(parts, {
      imgBG: entry.count !== 1,
      labCnt: entry.count !== 1,
      imgState: entry.first ?? false,
      lock: entry.lock ?? false,
      act: entry.hasGet ?? false,
    });
    setTexts(parts, { labCnt: '' });
    if (parts.lock) slot.gray = entry.hasGet ?? false;
  }
}
