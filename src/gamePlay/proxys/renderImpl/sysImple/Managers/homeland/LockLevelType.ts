import { StrTools } from '#game';
import { HomeLandBuildTpl } from './HomeLandBuildTpl';
import { HomeLandBuildType } from './HomeLandBuildType';
import { Lock } from './homeRules';

const MAIN_BUILDING = 1927; // 主殿

/** What a level of a building asks for. */
export class LockLevelType {
  static readonly PLAYER_LEVEL = Lock.PLAYER_LEVEL;
  static readonly MAIN_BUILDING_LEVEL = Lock.MAIN_BUILDING_LEVEL;
  static readonly OPEN_DAY = Lock.OPEN_DAY;

  static queryShowName(kind: number): string {
    if (kind !== Lock.MAIN_BUILDING_LEVEL) return '';
    return HomeLandBuildTpl.lastOf(HomeLandBuildType.MAIN_BUILD_TYPE)?.name ?? StrTools.getLocalText(MAIN_BUILDING);
  }
}
