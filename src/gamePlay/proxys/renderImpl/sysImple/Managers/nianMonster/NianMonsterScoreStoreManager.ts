import { canPay, EventShop, isSoldOut } from '#game';

/** Where tokens from the beast buy goods for the new year. */
export class NianMonsterScoreStoreManager extends EventShop {
  /** The player can have the best that is left. */
  get tip(): boolean {
    const best = this.wares.findLast((ware) => !isSoldOut(ware));
    return !!best && canPay(best);
  }

  protected override checkTip(): void {
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, this.tip);
  }
}
