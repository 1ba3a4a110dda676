/*
 * Shows an item of a cost with its name and count. The text and colour of the count come ready
 * from the caller, and the cell only fits its width to them. The icon is optional, so scenes
 * without one can use the cell too.
 */
import type { Holds, Label } from '#engine';
import { Box } from '#engine';
import type { IconGrid } from '#game';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';

interface SkillCost extends Pick<ItemRecord, 'dwBaseId' | 'baseInfo'> {
  readonly count: string | number;
  readonly color: string;
}

interface Parts {
  readonly labName: Label;
  readonly boxCnt: Box & Holds<{ readonly labCnt: Label }>;
  readonly ctn?: IconGrid;
}

/** An item that learning a skill takes. */
export class SkillLearnCost extends Box<SkillCost> {
  override get dataSource(): SkillCost | null {
    return super.dataSource;
  }
  override set dataSource(cost: SkillCost | null) {
    super.dataSource = cost;
    if (!cost) return;
    const { boxCnt: box, ctn: item, labName } = this.nodes as Parts;
    if (item) item.dataSource = { dwBaseId: cost.dwBaseId, dwCount: 1 };
    labName.text = cost.baseInfo.name;
    const count = box.nodes.labCnt;
    count.text = `${cost.count}`;
    count.color = cost.color;
    // Wider only for longer numbers.
    box.width = Math.max(Number(box.ui.width), Math.ceil(count.textWidth));
    count.width = box.width;
  }
}
