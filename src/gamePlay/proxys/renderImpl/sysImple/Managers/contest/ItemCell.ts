import { Box, Label } from '#engine';
import { getCurrencyStr } from '#src/game/orv/render/sysTools/utils/numberWords';
import type { GridEntry } from '../grid/GridItem';
import { IconGrid } from '../grid/IconGrid';

/** An item of a preview: the count stands beside it, as `value` or as its own. */
export type PreviewItem = (GridEntry | { readonly type: number; readonly dwBaseId?: undefined }) & {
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
    this.getChildByName('imgIcon', IconGrid)!.dataSource = { ...item, dwCount: 1 };
    const count = this.getChildByName('labCnt', Label)!;
    count.text = getCurrencyStr(entry.value || item.dwCount || 1);
    this.getChildByName('imgBG')!.width = count.textWidth + RIM;
    this.getChildByName('imgGot')!.visible = !!entry.got;
  }
}
