import { Box } from '#engine';
import { StrTools, VIPTpl } from '#game';

export interface VipState {
  readonly level: number;
  /** Premium currency paid for so far. */
  readonly exp: number;
}

const UNITS = 64610000; // 再充 [0] 鸣玉升一级
const TOP = 64610001; // 已是最高一级

/** The player's VIP level, and how far the next one is. */
export class VipFace extends Box<VipState> {
  override set dataSource(state: VipState) {
    super.dataSource = state;
    if (!state) return;
    const { exp, level } = state;
    const next = VIPTpl.queryByLev(level + 1);
    const bar = this.nodes.bar;
    this.nodes.level.text = StrTools.getVIPStr(level);
    this.nodes.more.text = next ? StrTools.toStr(UNITS, [next.recharge - exp]) : StrTools.toStr(TOP);
    bar.value = next ? exp / next.recharge : 1;
    bar.nodes.exp.text = next ? `${exp}/${next.recharge}` : `${exp}`;
  }
}
