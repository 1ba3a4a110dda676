import { CardTool, MyLogicData, StrTools, SysRef, Texts } from '#game';
import type { Int64 } from '#netData';
import { RankAchTpl } from './RankAchTpl';
import { RankTpl } from './RankTpl';

const POWER = 1;
const LEVEL = 2;
const TOWER = 4;
const STAGE = 6;
const GUARDS = 42;
const GUARDS_ACROSS = 43;
const ARENA = 1000;
/** The rankings of camps begin here. */
const FIRST_CAMP = 7;
const CAMPS = 6;
/** They count so many heroes of a camp, the strongest. */
const HEROES = 3;
const POINTS = 2024; // 积分 &0&
const STAGE_TEXT = 66002000; // 第&0&关

interface Valued {
  readonly dwValue: Int64;
  readonly type?: number;
}

/** What rankings measure, in words. */
export class RankType {
  /** The value of a row, which tells by what it is ranked. */
  static getValStr({ dwValue, type = 0 }: Valued): string {
    const value = Number(dwValue);
    switch (type) {
      case LEVEL:
        return StrTools.getLocalText(Texts.LEVEL, [value]);
      case TOWER:
        return StrTools.getLocalText(Texts.FLOOR, [value]);
      case STAGE:
        return StrTools.getLocalText(STAGE_TEXT, [value]);
      case ARENA:
        return StrTools.getLocalText(POINTS, [value]);
      default:
        return StrTools.getCurrencyStr(value);
    }
  }

  /** How far the player has come, who isn't listed. */
  static getRankValue(type: number): string {
    const values: Readonly<Record<number, () => number>> = {
      [POWER]: MyLogicData.getCP,
      [LEVEL]: MyLogicData.getLevel,
      [TOWER]: () => SysRef.practiceTower.myInfo.topfloor,
      [STAGE]: () => SysRef.stageRwdManager.insInfo?.finishedroundindex ?? 0,
      [GUARDS]: MyLogicData.getWeiShi,
      [GUARDS_ACROSS]: MyLogicData.getWeiShi,
    };
    const camp = type - FIRST_CAMP;
    const value = camp >= 0 && camp < CAMPS ? RankType._campPower(camp) : values[type]?.();
    return value === undefined ? '—' : RankType.getValStr({ dwValue: value, type });
  }

  private static _campPower(camp: number): number {
    const powers = CardTool.getCards().flatMap(({ Camp, Cp }) => (Camp === camp ? [Cp] : []));
    return powers
      .sort((a, b) => b - a)
      .slice(0, HEROES)
      .reduce((sum, power) => sum + power, 0);
  }

  static getRankTextDescByType(type: number): string {
    return RankTpl.queryByType(type)?.achAwardIntro ?? '';
  }

  /** The rewards that belong to a ranking; -1 when there are none. */
  static getAchTypeByRankType(type: number): number {
    return RankAchTpl.typeOf(type);
  }
}
