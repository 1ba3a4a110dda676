/*
 * Tracks gifts for days with enough payment within the current round. Each record from the server
 * replaces the last one, sets the dot and redraws the open panel. Progress is counted anew for
 * each gift, since each has its own minimum.
 */
import { ManagerBase, RDBinder, RDType, StrTools } from '#game';
import type { pbRechargeDaysInfo } from '#netData';
import { chongzhitianshuUI } from '#views';
import type { WealLeap } from './WealLeapBox';
import { WealLeapTpl } from './WealLeapTpl';

const DAYS = 67606004; // 本轮已充值[0]天

/** Gifts for days with a payment, round after round. */
export class WealLeapManager extends ManagerBase<chongzhitianshuUI> {
  private _info: pbRechargeDaysInfo = { round: 1, yb: [], got: [] };

  constructor() {
    super(chongzhitianshuUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    this.follow({
      '50.38': (info) => {
        this._info = info;
        const waits = this._gifts.some(({ config, days, hasGet }) => days >= config.days && !hasGet);
        RDBinder.sendTip(this, RDType.RECHARGE_DAYS, waits);
      },
    });
    this.followOpen({ '50.38': this._render });
  }

  protected override afterOpen(): void {
    this._render();
  }

  private get _gifts(): WealLeap[] {
    const { got, round, yb } = this._info;
    // Payments of 30, 100 and 60 against a minimum of 60 count as 2 days, against 30 as 3.
    return WealLeapTpl.queryByRound(round).map((config) => ({
      config,
      days: yb.filter((paid) => paid >= config.minYb).length,
      hasGet: got.includes(config.type),
    }));
  }

  private _render(): void {
    // Counts every entry of the record, whatever the minimum of a gift, so it can exceed a gift's
    // progress.
    this._ui.labDays.text = StrTools.toStr(DAYS, [this._info.yb.length]);
    this._ui.listRwd.array = this._gifts;
  }
}
