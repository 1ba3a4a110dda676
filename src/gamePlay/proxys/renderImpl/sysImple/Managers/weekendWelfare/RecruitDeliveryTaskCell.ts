import { GameAction, GoalCell } from '#game';

/** So many draws, and what they bring. */
export class RecruitDeliveryTaskCell extends GoalCell {
  protected override leads(): boolean {
    return true;
  }
  protected override go(): void {
    GameAction.doAction(GameAction.eActionID.summonAdvance);
  }
}
