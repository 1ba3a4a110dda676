import type { ActivitySubTpl, PerkLook } from '#game';
import { HTMLColor, PerkRow, StrTools, SysRef } from '#game';

export interface PointReward {
  readonly tpl: ActivitySubTpl;
  readonly subType: number;
  readonly canGet: boolean;
  readonly hasGet: boolean;
}

const POINTS = 2324; // 全泽已解：&0&
const PAID = 2325; // 我的充值：&0&
const { NORMAL_COFFEE, NUM1_ENOUGH_NOT } = HTMLColor;
/** Premium currency for a yuan, in which rows count payments. */
const RATE = 10;
/** Both conditions fit a line. */
const SIZE = 20;

/** A reward for everybody's bags, with both that it asks for. */
export class LuckyWelfareBagSvrPointBox extends PerkRow<PointReward> {
  override set dataSource(reward: PointReward) {
    super.dataSource = reward;
    if (!reward) return;
    const { desc, labFar } = this.nodes;
    desc.innerHTML = StrTools.formatHTML(this._wordsOf(reward), NORMAL_COFFEE, SIZE);
    // The words say it, and need all the room.
    desc.width = this.width - 2 * desc.x;
    labFar.visible = false;
  }

  protected override lookOf(reward: PointReward): PerkLook {
    const { canGet, hasGet, tpl } = reward;
    const { paid, points } = this._both(tpl);
    const isForMoney = this._isForMoney(tpl);
    return {
      text: this._wordsOf(reward),
      items: tpl.rwd0,
      progress: isForMoney ? paid : points,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: !isForMoney || SysRef.rechargeManager.isShut,
    };
  }
  protected override go(): void {
    SysRef.rechargeManager.openMe();
  }
  protected override claim({ tpl }: PointReward): void {
    SysRef.sendRpcNotice('28.12', { mainid: tpl.mainID, subid: tpl.subID });
  }

  private _wordsOf({ canGet, hasGet, tpl }: PointReward): string {
    const { paid, points } = this._both(tpl);
    const words = (text: number, [held, need]: readonly [number, number]): string =>
      StrTools.getLocalText(text, [`${held}/${need}`, canGet || held >= need ? NORMAL_COFFEE : NUM1_ENOUGH_NOT]);
    // What is claimed has little room.
    return hasGet ? words(POINTS, points) : `${words(POINTS, points)}　${words(PAID, paid)}`;
  }
  private _both({ param1, param2 }: ActivitySubTpl) {
    const { luckyWelfareBagManager: bags } = SysRef;
    return { points: [bags.getSvrPoint(), param2], paid: [bags.getYB(), param1 / RATE] } as const;
  }
  /** Only the player's own payment is missing. */
  private _isForMoney(tpl: ActivitySubTpl): boolean {
    const [held, need] = this._both(tpl).points;
    return held >= need;
  }
}
