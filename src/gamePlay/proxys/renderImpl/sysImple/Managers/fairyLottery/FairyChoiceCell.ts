import { Box } from '#engine';
import type { ItemRecord } from '#game';

interface FairyChoice {
  readonly item: ItemRecord;
  /** Of it in the bag. */
  readonly held: number;
}

/** A fairy artifact that may be given. */
export class FairyChoiceCell extends Box<FairyChoice> {
  override set dataSource(choice: FairyChoice) {
    super.dataSource = choice;
    if (!choice) return;
    const { held, item } = choice;
    const icon = this.nodes.ctn;
    icon.dataSource = item;
    icon.gray = !held;
    this.nodes.labName.text = item.baseInfo?.name ?? '';
    this.nodes.labHeld.text = held ? `持有${held}` : '未持有';
  }
}
