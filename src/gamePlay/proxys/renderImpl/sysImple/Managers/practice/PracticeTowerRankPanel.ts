/*
 * Adapts the shared climber ranking to the trial tower: the player's own floor comes from the
 * tower manager, which also sends the request for data.
 */
import { CardFormatType, ClimberRanking, SysRef } from '#game';

/** The best climbers of the trial tower. */
export class PracticeTowerRankPanel extends ClimberRanking {
  protected override get ownFloor(): number {
    return SysRef.practiceTower.topfloor;
  }
  protected override get fmtType(): number {
    return CardFormatType.CARD_FT_BABEL_ATK_1;
  }
  protected override get rewardType(): number {
    return 2;
  }
  protected override ask(): void {
    SysRef.practiceTower.requestUIInfo();
  }
}
