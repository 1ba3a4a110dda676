import { RDType, RewardType } from '#game';
import { ChoiceReward } from './ChoiceReward';

const LOCK_FIRST = 2171;

/** The pass where the player chooses a hero. */
export class OptionReward extends ChoiceReward {
  readonly type = RewardType.OP_REWARD;
  readonly mainType = 40;
  readonly RdType = RDType.OP_REWARD;
  readonly tipAwardType = RDType.OP_AWARD;
  readonly tipDailyType = RDType.OP_DAILY;
  readonly tipWeekType = RDType.OP_WEEKLY;
  private _pointItem: ChoiceReward['pointItem'] = null;

  protected override get lockFirst(): number {
    return LOCK_FIRST;
  }

  /** It stays the same for as long as the game runs. */
  protected override get pointItem(): ChoiceReward['pointItem'] {
    this._pointItem ??= super.pointItem;
    return this._pointItem;
  }

  // --- For tasks that other windows show
  getTipType(type: number, taskID: number): number {
    return RDType.genType(this.type, taskID, 3 + type);
  }
  taskGot(_type: number, taskID: number): boolean {
    return this.tasks.stateOf(taskID).hasGet;
  }
}
