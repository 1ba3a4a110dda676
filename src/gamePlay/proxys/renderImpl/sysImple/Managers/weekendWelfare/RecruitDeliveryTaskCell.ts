import { GameAction, GoalCell } from '#game';

/** So many draws, and what they bring. */
export class RecruitDeliveryTaskCell extends GoalCell {
  protected override actionOf(): number {
    return GameAction.eActionID.summonAdvance;
  }
}
