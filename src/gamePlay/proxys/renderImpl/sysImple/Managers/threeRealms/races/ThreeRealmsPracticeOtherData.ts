import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { allRaces, RaceDays } from './RaceDays';
import { SaiChengType } from './SaiChengType';
import type { ThreeRealmsBaseTpl } from './ThreeRealmsBaseTpl';

/** The practice between seasons: one race, open to all. */
export class ThreeRealmsPracticeOtherData extends RaceDays {
  /** The phase for which the server was asked once more. */
  static reqOverSignUpOverTimeNum = 0;

  static override get tpls(): readonly ThreeRealmsBaseTpl[] {
    return allRaces().filter(({ id }) => id === SaiChengType.LIANXISAI);
  }
  static override startDayOf(row: ThreeRealmsBaseTpl): number {
    return ThreeRealmsInfo.queryStartTimeDay(row);
  }
  static override signUpDayOf(row: ThreeRealmsBaseTpl): number {
    return ThreeRealmsInfo.querySignUptimeDay(row);
  }
  static override get openRace(): number {
    return SaiChengType.LIANXISAI;
  }
  static override get upcomingTime(): number {
    return 0;
  }
}
