import { Box } from '#engine';
import { StrTools } from '#game';
import type { Candidate } from './CostSlot';

const BUSY = 62532003; // 忙碌中
/** What lies on a busy hero, by its duty. */
const words: Readonly<Record<number, number>> = {
  1: 62532001, // 上阵中
  2: 62532002, // 已锁定
};

/** A hero or an item that can be used up. What is busy is dark, and says why. */
export class PickCell extends Box<Candidate> {
  override set dataSource(entry: Candidate | null) {
    super.dataSource = entry;
    if (!entry) return;
    const { hero, isPicked, item } = entry;
    const icon = this.nodes.ctn;
    icon.canOperate = false;
    icon.dataSource = hero ? { dwBaseId: 0, dwCount: 1, card: hero } : { dwBaseId: item!.dwBaseId, dwCount: 1 };
    const duty = hero?.disOper() ?? 0;
    icon.gray = duty !== 0;
    this.nodes.labName.text = hero?.Name ?? item?.baseInfo.name ?? '';
    const state = this.nodes.labState;
    state.visible = duty !== 0;
    state.text = StrTools.getLocalText(words[duty] ?? BUSY);
    this.nodes.picked.visible = isPicked;
  }
}
