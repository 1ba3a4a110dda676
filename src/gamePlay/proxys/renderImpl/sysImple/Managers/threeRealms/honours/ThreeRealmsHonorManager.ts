/*
 * Shows three places of honour above the reward tiers of the race whose id is `FINAL`. Opening
 * empties the places, fills the rewards from the table and then keeps asking the server; each
 * '5.5' message redraws the places through `_show`.
 */
import { itemTiers, ManagerBase, TplTable, UIStage } from '#game';
import type { Receives } from '#netData';
import { xianmengliansai3UI } from '#views';
import { ThreeRealmsCmd as Cmd } from '../ThreeRealmsCmd';
import { ThreeRealmsRwdGHTpl } from './ThreeRealmsRwdGHTpl';

export type HonouredSect = Receives['5.5']['topPromotedList'][number];

/** The race that ends a season. */
const FINAL = 4;

/** The guilds that stood first in the last final, with their masters, and what its places bring. */
export class ThreeRealmsHonorManager extends ManagerBase<xianmengliansai3UI> {
  constructor() {
    super(xianmengliansai3UI);
  }

  protected override initManager(): void {
    this.followOpen({ '5.5': ({ topPromotedList }) => this._show(topPromotedList) });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    // Clears the guilds of an earlier opening until the next message arrives.
    this._show([]);
    const prizes = TplTable.getTbl(ThreeRealmsRwdGHTpl)
      .getFlattenList()
      .filter(({ id }) => id === FINAL);
    this._ui.listRwd.array = itemTiers(prizes.map(({ rank, rwdArr }) => ({ rank, rwds: rwdArr })));
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice(Cmd.REQ_SEASON_HONOR_LIST);
  }

  private _show(sects: readonly HonouredSect[]): void {
    const { box0, box1, box2 } = this._ui;
    // Fills all three boxes whatever the length: with one guild, `box0` gets it and the other two
    // get null; a fourth guild would be ignored.
    for (const [i, box] of [box0, box1, box2].entries()) box.dataSource = { name: '', player: sects[i] ?? null };
  }
}
