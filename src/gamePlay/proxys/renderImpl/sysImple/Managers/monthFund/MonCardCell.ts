import { Box } from '#engine';
import type { ReChargeTpl } from '#game';
import { EconomySrv, ReChargeData, StrTools, SysRef, Texts } from '#game';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { PfApi } from '#src/pf/PfApi';

export interface MonthCard {
  /** As the server numbers it. */
  readonly type: number;
  readonly name: string;
  readonly icon: string;
  readonly atOnce: readonly ItemEntry[];
  readonly daily: readonly ItemEntry[];
  /** Days that it still pays. */
  readonly left: number;
  /** Today's is claimed. */
  readonly isTaken: boolean;
  /** What sells it; null for a card that comes with `money` yuan paid in all. */
  readonly goods: ReChargeTpl | null;
  readonly money: number;
}

const LEFT = 64616000; // 还可领[0]天
const BUY = 64616001; // 30天，每日可领
const EARN = 64616002; // 累计充值 [0]/[1] 元
const OVER = 64616003; // 已经领完

/** A card that pays every day. */
export class MonCardCell extends Box<MonthCard> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, () => SysRef.sendRpcNotice('13.20', { type: this.dataSource?.type }));
    this.nodes.btnBuy.on('click', this, () => {
      const { goods } = this.dataSource ?? {};
      if (goods) EconomySrv.gotoPrepay(goods);
    });
  }

  override set dataSource(card: MonthCard) {
    super.dataSource = card;
    if (!card) return;
    const { atOnce, daily, goods, icon, isTaken, left, name } = card;
    const claim = this.nodes.btnGet;
    const buy = this.nodes.btnBuy;
    this.nodes.icon.resID = icon;
    this.nodes.labName.text = name;
    this.nodes.labState.text = wordsOf(card);
    this.nodes.listDaily.array = daily;
    this.nodes.listRwd.array = atOnce;
    this.nodes.labRwd.visible = atOnce.length > 0;
    claim.visible = left > 0;
    claim.disabled = isTaken;
    claim.label = StrTools.getLocalText(isTaken ? Texts.CLAIMED : Texts.CLAIM);
    buy.visible = !!goods && left <= 0;
    buy.priceLabel = goods ? PfApi.getMe().rmb2PFMoneyDesc(goods.needMoney) : '';
  }
}

function wordsOf({ goods, isTaken, left, money }: MonthCard): string {
  if (left > 0) return StrTools.toStr(LEFT, [left - Number(isTaken)]);
  if (goods) return StrTools.toStr(BUY);
  const paid = SysRef.reChargeData.Total / ReChargeData.PfYBRate;
  return paid < money ? StrTools.toStr(EARN, [Math.floor(paid), money]) : StrTools.toStr(OVER);
}
