/*
 * Runs a second pass on the logic of TimeZLManager, with other ids and with info2 of the task
 * messages in place of info. The ids have to stay getters: the base class reads several of them
 * while it is being constructed, before fields of this class would be set.
 */
import { ActivityType, BtnID, RDType, RewardType, WealthType } from '#game';
import type { pbPassTaskSync } from '#netData';
import { TimeZLManager } from './TimeZLManager';

/** The second pass of its kind. */
export class TimeZLDerive extends TimeZLManager {
  override get actType(): number {
    return ActivityType.TIME_ZL1;
  }
  override get type(): number {
    return RewardType.LIMIT2;
  }
  override get ButtonID(): number {
    return BtnID.TIME_ZL1;
  }
  override get wealthType(): number {
    return WealthType.TIME_ZL_POINT1;
  }
  override get tipEntrance(): number {
    return RDType.TIME_ZL1;
  }
  override get rwdTipType(): number {
    return RDType.TIME_ZL_RWD1;
  }
  override get tipDailyType(): number {
    return RDType.TIME_ZL_DAILY1;
  }
  override get tipWeekType(): number {
    return RDType.TIME_ZL_WEEKLY1;
  }
  protected override groupsOf({ info2 }: pbPassTaskSync): pbPassTaskSync['info2'] {
    return info2;
  }
}
