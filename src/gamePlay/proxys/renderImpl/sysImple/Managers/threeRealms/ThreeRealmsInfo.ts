import { onReset } from '#engine';
import type { ThreeRealmsFortTpl } from './forts/ThreeRealmsFortTpl';
import type { Entry, GameOver, MainInfo } from './messages';
import { neighbours } from './neighbours';
import { SaiChengType } from './races/SaiChengType';
import type { ThreeRealmsBaseTpl } from './races/ThreeRealmsBaseTpl';
import { ThreeRealmsSeason } from './seasons/ThreeRealmsSeason';

/** What all screens of the map war know of it. */
export class ThreeRealmsInfo {
  static mainInfo: MainInfo | null = null;
  static enterBattleInfo: Entry | null = null;
  static gameOverInfo: GameOver | null = null;
  static clanID = 0;
  /** By their ids. */
  static fortTpl: ReadonlyMap<number, ThreeRealmsFortTpl> = new Map();
  static fuHuoCount = 0;

  /** Practice runs in place of a season. */
  static get isPractice(): boolean {
    return ThreeRealmsInfo.raceID === SaiChengType.LIANXISAI;
  }
  static get raceID(): number {
    return ThreeRealmsInfo.mainInfo?.raceID ?? 0;
  }
  /** Ms, in the first week of the season; 0 without one. */
  static get raceStartTime(): number {
    return 1000 * (ThreeRealmsInfo.mainInfo?.raceStartTime ?? 0);
  }
  static get seasonID(): number {
    return ThreeRealmsInfo.mainInfo?.seasonID ?? 0;
  }
  static get seasonFeatureID(): number {
    return ThreeRealmsInfo.mainInfo?.seasonFeatureID ?? ThreeRealmsSeason.SEASON_NONE;
  }
  /** The parameter that holds in each week, from 1. */
  static get seasonBuffOrderObj(): Readonly<Record<number, number>> {
    return Object.fromEntries((ThreeRealmsInfo.mainInfo?.buffOrder ?? []).map((id, i) => [i + 1, id]));
  }

  static getFortTplById(fortId: number): ThreeRealmsFortTpl | null {
    return ThreeRealmsInfo.fortTpl.get(fortId) ?? null;
  }

  /** The weekday of practice, 1 Monday to 7 Sunday: the server may move it. */
  static queryStartTimeDay({ startTimeDay }: ThreeRealmsBaseTpl): number {
    return ThreeRealmsInfo.mainInfo?.practiceDay || startTimeDay;
  }
  static querySignUptimeDay({ signUptimeDay }: ThreeRealmsBaseTpl): number {
    return ThreeRealmsInfo.mainInfo?.practiceDay || signUptimeDay;
  }

  /** Whether teams may go there: to own forts and to those beside them, unless they are protected. */
  static isArriveByFortId(fortId: number): boolean {
    const { threeRealmsMap } = neighbours;
    if (!threeRealmsMap || threeRealmsMap.getProtectForts().includes(fortId)) return false;
    const { ownForts } = threeRealmsMap;
    const near = ThreeRealmsInfo.getFortTplById(fortId)?.neighborFort ?? [];
    return ownForts.has(fortId) || near.some((id) => ownForts.has(id));
  }
}

onReset(() => {
  ThreeRealmsInfo.mainInfo = ThreeRealmsInfo.enterBattleInfo = ThreeRealmsInfo.gameOverInfo = null;
  ThreeRealmsInfo.clanID = ThreeRealmsInfo.fuHuoCount = 0;
});
