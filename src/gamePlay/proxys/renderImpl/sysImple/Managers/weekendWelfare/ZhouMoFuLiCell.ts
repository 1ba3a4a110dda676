import { Box } from '#engine';
import { ItemTool, StrTools, SysRef, UITools } from '#game';
import type { ZhouMoFuLiTpl } from './ZhouMoFuLiTpl';

/** Localized names of the days, by type. */
const days: Readonly<Record<number, number>> = {
  1: 750, // 周五礼
  2: 751, // 周六礼
  3: 752, // 周日礼
};
const CLAIMED = 'ylq';
const MISSED = 'ygq';

/** A gift for a day of the weekend. */
export interface WeekendGift {
  readonly tpl: ZhouMoFuLiTpl;
  readonly type: number;
  /** Today's type; 0 on a weekday. */
  readonly openType: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

/** A gift for a day of the weekend: a tap claims it. */
export class ZhouMoFuLiCell extends Box<WeekendGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.bg.on('click', this, () => SysRef.sendRpcNotice('2.198', { rewardType: this.dataSource.tpl.type }));
  }

  override set dataSource(gift: WeekendGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { canGet, hasGet, openType, tpl, type } = gift;
    const isMissed = !hasGet && !canGet && tpl.type < openType;
    const bg = this.nodes.bg;
    bg.nodes.day.text = days[type] ? StrTools.getLocalText(days[type]) : '';
    this.nodes.listGift.array = ItemTool.splitAsItems(tpl.award);
    this.nodes.dot.visible = this.nodes.get.visible = canGet && !hasGet;
    bg.gray = hasGet || isMissed;
    bg.mouseEnabled = !isMissed;
    this.mouseEnabled = !hasGet;
    const state = this.nodes.boxState;
    state.visible = hasGet || isMissed;
    if (state.visible) UITools.showViewSwitcherByName(state, hasGet ? CLAIMED : MISSED);
  }
}
