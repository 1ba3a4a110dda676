import type { PointerInput } from '#engine';
import type { Outcome } from '#game';
import { CombatStatisticsPanel, StrTools, TierResult } from '#game';
import { juezhanchongtian14UI } from '#views';
import type { MatchResult } from './customizers';
import { JuezhanTpl } from './JuezhanTpl';

const TOTAL = 1642; // 总积分：&0&

/** How a match ended: points, rank, and the grade, which may be another one now. */
export class JZJCTBattleResult extends TierResult<juezhanchongtian14UI> {
  private _retInfo: MatchResult | null = null;

  constructor() {
    super(juezhanchongtian14UI);
  }

  /** `back` leads to the arena, `leave` doesn't. */
  showRet(result: MatchResult, outcome: Outcome, back: () => void, leave: () => void): void {
    this._retInfo = result;
    const { newId, newTmpVal, newVal, oldId } = result;
    const [old, now] = [oldId, newId].map((id) => JuezhanTpl.queryByID(id));
    const total = StrTools.getLocalText(TOTAL, [newVal]);
    this.showTier({ old, now, share: now ? newTmpVal / now.downPoints : 0, total }, outcome, back, leave);
  }

  protected override mouse_click(event: PointerInput): void {
    if (event.target === this._ui.btnStatistics && this._retInfo)
      CombatStatisticsPanel.getMe().showStatisticses(this._retInfo.fightresult as never);
    else super.mouse_click(event);
  }
}
