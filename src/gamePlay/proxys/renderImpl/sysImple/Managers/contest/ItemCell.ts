import { Box } from '#engine';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { GridEntry } from '../grid/GridItem';

/** An item of a preview: the count stands beside it, as `value` or as its own. */
type PreviewItem = (GridEntry | { readonly type: number; readonly dwBaseId?: undefined }) & {
  readonly value?: number;
  /** The player has it already. */
  readonly got?: boolean;
};

const RIM = 10;

export class ItemCell extends Box<PreviewItem> {
  override set dataSource(entry: PreviewItem) {
    super.dataSource = entry;
    if (!entry) return;
    const item: GridEntry = entry.dwBaseId === undefined ? { dwBaseId: entry.type, dwCount: 1 } : entry;
    this.nodes.imgIcon.dataSource = { ...item, dwCount: 1 };
    const count = this.nodes.labCnt;
    count.text = getCurrencyStr(entry.value || item.dwCount || 1);
    this.nodes.imgBG.width = count.textWidth + RIM;
    this.nodes.imgGot.visible = !!entry.got;
  }
}
