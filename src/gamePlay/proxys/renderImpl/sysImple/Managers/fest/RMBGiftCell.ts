/*
 * Draws a paid pack and buys it at a click. The look hangs on two things: whether purchases are
 * left, and whether the pack costs anything. Its data has the shape that `FestShopAct` puts into
 * its list.
 */
import { Box } from '#engine';
import type { PriceButton, RmbTpl } from '#game';
import { EconomySrv, ReChargeTpl, StrTools, Texts } from '#game';
import { PfApi } from '#src/pf/PfApi';

/** How often purchases begin anew. */
const Renewal = { DAILY: 1, WEEKLY: 4 } as const;
/**
 * Text ids by the `reset` of a pack; any other value falls back to `LIMITED`.
 */
const limits: Readonly<Record<number, number>> = {
  [Renewal.DAILY]: 561, // 每日限购
  [Renewal.WEEKLY]: 635, // 每周限购
};
const LIMITED = 562; // 限购
/** Packs with more purchases than these don't count them. */
const MANY = 99;

interface FestPack {
  readonly tpl: RmbTpl;
  readonly data: { readonly time: number };
}

/** A paid pack of a festival. */
export class RMBGiftCell extends Box<FestPack> {
  protected override onAwake(): void {
    super.onAwake();
    this._done.on('click', this, this._buy);
  }

  override set dataSource(pack: FestPack) {
    super.dataSource = pack;
    if (!pack) return;
    const { data, tpl } = pack;
    // With a limit of 3, 2 purchases leave one more; the third disables the button and puts "sold
    // out" in place of the price.
    const isLeft = tpl.limitCnt - data.time > 0;
    // No price means free, and so does a missing record: the button says so, and the dot shows as
    // long as purchases are left.
    const money = ReChargeTpl.queryByID(tpl.id)?.needMoney ?? 0;
    this.nodes.rwds.array = tpl.rwd;
    this.nodes.tip.visible = isLeft && !money;
    this._done.disabled = !isLeft;
    if (!isLeft) this._done.label = StrTools.getLocalText(Texts.SOLD_OUT);
    else this._done.label = money ? PfApi.getMe().rmb2PFMoneyDesc(money) : StrTools.getLocalText(Texts.FREE);
    this.nodes.name.innerHTML = StrTools.formatHTML(tpl.name);
    const group = this.nodes.labGroup;
    // `MANY` itself hides the count, too: a limit of 98 shows it, 99 doesn't.
    group.visible = tpl.limitCnt < MANY;
    group.nodes.labLimit.text = StrTools.getLocalText(limits[tpl.reset] ?? LIMITED);
    group.nodes.labCurrent.text = `${data.time}/${tpl.limitCnt}`;
  }

  private get _done(): PriceButton {
    return this.nodes.done;
  }

  private _buy(): void {
    EconomySrv.rechargeGoods(this.dataSource.tpl.id);
  }
}
