import { eTeQuanType, ManagerBase, SendMsgTools, SysRef } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import type { AdAnswer, AdOutcome, AdUnits } from '#src/pf/GameSide';
import { PfApi } from '#src/pf/PfApi';
import { ADTpl } from './ADTpl';

/** It pays for goods of the shop that takes no money: each of them once a day. */
const SHOP_AD = 6;

/** Advertisements that players watch for a reward. */
export class AdManager extends ManagerBase {
  private readonly _counts = new Map<number, number>();

  protected override initManager(): void {
    this.follow({
      '2.241': ({ counts }) => {
        this._counts.clear();
        for (const { adid, count } of counts) this._counts.set(adid, count);
      },
    });
  }

  isADPrivilege(): boolean {
    return SysRef.foreverCard.isOwned || SysRef.spMallManager.isPrivilegeActivated(eTeQuanType.AD);
  }

  /** Whether there are any on this channel. */
  get isShow(): boolean {
    return PfApi.getMe().playsAds;
  }

  /** Whether there is a shop for those who watch. */
  get hasShop(): boolean {
    return PfApi.getMe().canPlayAd(SHOP_AD) || this.isADPrivilege();
  }

  /** For goods of that shop. */
  watchFor(goods: number): void {
    this.watch(SHOP_AD, goods);
  }

  /** All that the shop still has for today, for those who need not watch. */
  oneKeyRecShop(goods: readonly number[]): void {
    if (!this.isADPrivilege()) SendMsgTools.message('有了免看特权，就能一次领完');
    else for (const id of goods) this.watchFor(id);
  }

  /** Whether one can be watched now. */
  canWatch(adId: number): boolean {
    const total = ADTpl.queryByID(adId)?.recTotal ?? 0;
    return (PfApi.getMe().canPlayAd(adId) || this.isADPrivilege()) && (this._counts.get(adId) ?? 0) < total;
  }

  /** Plays it and gets its reward; `subId` says which. */
  watch(adId: number, subId = 0): void {
    if (this.canWatch(adId)) PfApi.getMe().playAD(adId, subId);
  }

  /** Numbers at the host: those of the launch arguments stand before the table's. */
  unitsOf(adId: number): AdUnits | null {
    const row = ADTpl.queryByID(adId);
    if (!row) return null;
    const unit = `${GameArgs.args.adUnits ?? ''}`.split(',')[adId - 1];
    const { adUnitId, ksAdUnitId, ttAdUnitId } = row;
    return unit ? { adUnitId: unit, ksAdUnitId: unit, ttAdUnitId: unit } : { adUnitId, ksAdUnitId, ttAdUnitId };
  }

  /** It has played, or need not. */
  playADCall(outcome: AdOutcome, answer?: AdAnswer): void {
    const { adId: adid, ret, subId: subid } = outcome;
    if (ret) SysRef.earned.send('2.240', { adid, subid });
    answer?.(outcome);
  }
}
