import type { RmbTpl } from '#game';
import { ActivityGiftListPanel, ActivityType, EconomySrv, ReChargeTpl, SysRef } from '#game';
import { zixuanlibaoUI } from '#views';
import { OptBoxTip } from './OptBoxTip';
import { poolsOf } from './pools';

const OPTIONS = 19;

/** Packs whose contents the player chooses in part. */
export class OptBoxManager extends ActivityGiftListPanel {
  /** By pack: what was chosen of each pool, from 1. */
  private readonly _chosen = new Map<number, readonly number[]>();

  constructor() {
    super(ActivityType.LIMIT, OPTIONS, SysRef.limitManager, zixuanlibaoUI);
  }

  getVal(pack: number): readonly number[] {
    return this._chosen.get(pack) ?? [];
  }
  setVal(pack: number, choices: readonly number[]): void {
    this._chosen.set(pack, choices);
    this.refreshData();
  }

  protected override afterClose(): void {
    OptBoxTip.getMe().closeMe();
  }

  choose(pack: RmbTpl, pool: number): void {
    OptBoxTip.getMe().openIndex({ man: this, rTpl: pack }, pool);
  }

  /** Pays once all is chosen; before that it asks for what is missing. */
  buy(pack: RmbTpl): void {
    const choices = this.getVal(pack.id);
    const missing = poolsOf(pack).findIndex((_, i) => !choices[i]);
    const goods = ReChargeTpl.queryByID(pack.id);
    if (missing >= 0) this.choose(pack, missing);
    else if (goods) EconomySrv.gotoPrepay(goods, { exts: choices.join('_') });
  }
}
