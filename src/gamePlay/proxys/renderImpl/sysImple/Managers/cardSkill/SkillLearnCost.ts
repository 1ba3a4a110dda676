import { Box, Label } from '#engine';
import type { ItemRecord } from '#src/gamePlay/proxys/logicImpl/ItemRecord';
import { IconGrid } from '../grid/IconGrid';

export interface SkillCost extends Pick<ItemRecord, 'dwBaseId' | 'baseInfo'> {
  readonly count: string | number;
  readonly color: string;
}

/** An item that learning a skill takes. */
export class SkillLearnCost extends Box<SkillCost> {
  override get dataSource(): SkillCost | null {
    return super.dataSource;
  }
  override set dataSource(cost: SkillCost | null) {
    super.dataSource = cost;
    if (!cost) return;
    const item = this.getChildByName('ctn', IconGrid);
    if (item) item.dataSource = { dwBaseId: cost.dwBaseId, dwCount: 1 };
    this.getChildByName('labName', Label)!.text = cost.baseInfo.name;
    const box = this.getChildByName('boxCnt')!;
    const count = box.getChildByName('labCnt', Label)!;
    count.text = `${cost.count}`;
    count.color = cost.color;
    // Wider only for longer numbers.
    box.width = Math.max(Number(box.ui.width), Math.ceil(count.textWidth));
    count.width = box.width;
  }
}
