import { Box } from '#engine';
import { StrTools, SysRef, Texts } from '#game';
import type { DayChargeTpl } from './DayChargeTpl';

export interface DayGift {
  readonly tpl: DayChargeTpl;
  readonly hasGot: boolean;
  readonly canGet: boolean;
  /** Yuan paid today, or days with a payment. */
  readonly count: number;
  readonly goal: number;
}

const PAY = 64654002; // 去充值

/** A gift for payments: claims it, or leads to where money is paid. */
export class DayChargeCell extends Box<DayGift> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.btnGet.on('click', this, this._tapped);
  }

  override set dataSource(gift: DayGift) {
    super.dataSource = gift;
    if (!gift) return;
    const { canGet, count, goal, hasGot, tpl } = gift;
    this.nodes.labName.text = tpl.word;
    this.nodes.labProgress.text = `${Math.min(count, goal)}/${goal}`;
    this.nodes.rwds.array = [...tpl.rwds];
    const button = this.nodes.btnGet;
    button.label = StrTools.getLocalText(hasGot ? Texts.CLAIMED : canGet ? Texts.CLAIM : PAY);
    button.disabled = hasGot;
    this.nodes.light.visible = canGet && !hasGot;
  }

  private _tapped(): void {
    const { canGet, tpl } = this.dataSource;
    if (canGet) SysRef.sendRpcNotice('13.44', { type: tpl.type, order: tpl.gear });
    else SysRef.rechargeManager.openMe();
  }
}
