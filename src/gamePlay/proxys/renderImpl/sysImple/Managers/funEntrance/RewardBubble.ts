/*
 * Shows the picture of the festival whose span holds the present second and counts down to its
 * close, when `checkReward` chooses anew.
 */
import type { Picture } from '#engine';
import { afterTables, Time, TimerCountMode, TimerServer, TplTable } from '#game';
import { RewardBubbleTpl } from './RewardBubbleTpl';

/** Tells of the festival that is on. */
export class RewardBubble {
  private readonly _rewardTimer = new TimerServer(TimerCountMode.COUNT_DOWN, false, '');

  constructor(private readonly _imgReward: Picture) {
    this._rewardTimer.timerListener = (rest) => {
      if (!rest) this.checkReward();
    };
    this.checkReward();
  }

  readonly checkReward = afterTables(() => this._check());

  private _check(): void {
    const now = Time.nowMs / 1000;
    const festivals = TplTable.getTbl(RewardBubbleTpl).getAll();
    // The close itself is outside the span, so the check at zero doesn't find the same festival
    // again.
    const current = festivals.find(({ open, close }) => open <= now && now < close);
    this._imgReward.skin = current ? `ui/code/${current.res}.png` : '';
    // Seconds become ms: 60 left give 60000.
    if (current) this._rewardTimer.startCount((current.close - now) * 1000);
    else this._rewardTimer.stopCount();
  }
}
