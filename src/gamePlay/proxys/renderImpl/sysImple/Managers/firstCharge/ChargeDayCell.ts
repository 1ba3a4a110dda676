import { Box } from '#engine';
import type { ItemEntry } from '#game';
import { StrTools, SysRef, Texts } from '#game';
import { PfApi } from '#src/pf/PfApi';
import { FChargeCmd } from './FChargeCmd';

/** A day of a seven-day track, as the player stands with it. */
export interface ChargeDay {
  readonly days: number;
  readonly rwds: readonly ItemEntry[];
  /** The track, and what it takes. */
  readonly type: number;
  readonly needyb: number;
  readonly hasGot: boolean;
  /** The player has paid what the track takes. */
  readonly isPaid: boolean;
  /** And the day has come. */
  readonly isReached: boolean;
}

const LATER = 64650000; // 到日登录领取
const UNPAID = 64650001; // 充满&0&后领取
const LAST_DAY = 7;
/** Premium currency for a yuan. */
const RATE = 10;

/** Its gifts. The whole card claims them. */
export class ChargeDayCell extends Box<ChargeDay> {
  protected override onAwake(): void {
    super.onAwake();
    this.nodes.boxBth.on('click', this, this._claim);
  }

  override set dataSource(day: ChargeDay) {
    super.dataSource = day;
    if (!day) return;
    const { days, hasGot, isPaid, isReached, needyb, rwds } = day;
    const price = PfApi.getMe().rmb2PFMoneyDesc(needyb / RATE);
    const state = hasGot ? Texts.CLAIMED : isPaid ? LATER : UNPAID;
    this.nodes.content.nodes.boxDay.nodes.lblDay.text = `${days}`;
    const list = this.nodes.content.nodes.rwds;
    list.width = rwds.length * list.cellWidth - list.spaceX;
    list.array = [...rwds];
    this.nodes.content.nodes.labState.text = StrTools.getLocalText(state, [price]);
    this.nodes.content.gray = hasGot;
    this.nodes.gotted.visible = hasGot;
    const { boxBth, content } = this.nodes;
    boxBth.visible = boxBth.nodes.eff.visible = content.nodes.light.visible = isReached && !hasGot;
  }

  private _claim(): void {
    const { days, needyb, type } = this.dataSource;
    SysRef.sendRpcNotice(FChargeCmd.REQ_LUX_RWD, { logindays: days || LAST_DAY, type, needyb });
  }
}
