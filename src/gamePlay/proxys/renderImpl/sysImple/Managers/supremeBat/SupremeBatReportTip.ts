/*
 * Tells the result of a single fight and closes after five seconds. `renderInfo` takes the first
 * battle it is given, fills both sides and splits the status into a result for each.
 * `SupremeBattle.showWinTip` opens it once an awaited fight has ended.
 */
import { timer } from '#engine';
import { TipsBase } from '#game';
import type { stCampSupremeBattleInfo } from '#netData';
import { zhenyingzhizun10UI } from '#views';
import { resultsOf } from './resultsOf';
import { SupremeCourseTpl } from './SupremeCourseTpl';

const STAYS = 5000;

/** How a fight has ended. It goes by itself. */
export class SupremeBatReportTip extends TipsBase<
  zhenyingzhizun10UI,
  { readonly battleinfo: readonly stCampSupremeBattleInfo[] }
> {
  constructor() {
    super(zhenyingzhizun10UI);
  }

  protected override renderInfo(): void {
    // Further battles in the list are ignored, and an empty list leaves the view as it is.
    const [battle] = this._info.battleinfo;
    if (!battle) return;
    const { briefing, fightstatus, round, stage } = battle;
    const { boxLeft, boxRight, lblRound, lblStage } = this._ui;
    lblRound.text = `${round}`;
    lblStage.text = SupremeCourseTpl.nameOf(stage);
    boxLeft.dataSource = briefing?.leftPlayer ?? null;
    boxRight.dataSource = briefing?.rightPlayer ?? null;
    const [left, right] = resultsOf(fightstatus);
    boxLeft.setRst(left);
    boxRight.setRst(right);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    timer.once(STAYS, this, this.closeMe);
  }

  protected override afterClose(): void {
    super.afterClose();
    // Closed early by hand, the timer would still run and could shut a tip opened in the meantime.
    timer.clear(this, this.closeMe);
  }
}
