import { Box } from '#engine';
import { StrTools } from '#game';
import type { JuLongBaoZangTpl } from './JuLongBaoZangTpl';

const TIMES = 640; // ×&0&
const RECHARGED = 641; // 本轮充值&0&元
const YUAN = 100;

interface Milestone {
  readonly tpl: Pick<JuLongBaoZangTpl, 'count' | 'costMoney'>;
  /** Reached. */
  readonly gray: boolean;
}

/** A recharge that opens the next investment. */
export class JuLongBaoZangBox extends Box<Milestone> {
  override set dataSource(milestone: Milestone) {
    super.dataSource = milestone;
    if (!milestone) return;
    const { gray, tpl } = milestone;
    this.nodes.bg.nodes.bgNum.text = StrTools.getLocalText(TIMES, [tpl.count]);
    this.nodes.num.text = StrTools.getLocalText(RECHARGED, [tpl.costMoney / YUAN]);
    this.gray = gray;
  }
}
