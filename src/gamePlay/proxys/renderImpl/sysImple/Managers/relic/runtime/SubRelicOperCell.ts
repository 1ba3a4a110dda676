import type { RelicChoice } from '../RelicOperPanel';
import { RelicTips } from '../RelicTips';
import { skillText } from '../relicText';
import { SubRelicOperPanel } from '../SubRelicOperPanel';
import { RelicOperCell } from './RelicOperCell';

/** A relic that can go into another one. */
export class SubRelicOperCell extends RelicOperCell {
  protected override getSkill(entry: RelicChoice): string {
    return skillText(entry, true, 1, true, '#5A5A5A', 20);
  }
  protected override onActClick(): void {
    SubRelicOperPanel.getMe().fuse(this.dataSource!.tpl.id);
  }
  protected override onDropClick(): void {
    SubRelicOperPanel.getMe().fuse(0);
  }
  protected override onTipClick(): void {
    RelicTips.getMe().open({ ...this.dataSource!, sub: true });
  }
}
