import { GOLD, JADE, ROLE_EXPERIENCE } from './coins';
import { WealthType } from './WealthType';

/** Older numbers of currencies, which some tables still use for costs. */
export class NewWealthType {
  static readonly GOLD = 1;
  static readonly YB = 2;
  static readonly NEIGONG = 3;
  static readonly EXP = 4;
  static readonly WINGITEM = 5;
  static readonly BINDYB = 7;
  static readonly WEIWANG = 8;
  static readonly XIUWEI = 9;
  static readonly REPUTATION = 10;
  static readonly BLOOD = 11;
  static readonly SHIELD = 12;
  static readonly PREST = 13;
  static readonly MIANJIA = 14;
  static readonly WINGSTONE = 15;
  static readonly JUEWEI_EXP = 16;
  static readonly TUJIAN = 17;
  static readonly ARCANEDIRT = 18;
  static readonly MAX = 100;

  /** Its number in `WealthType`; -1 when the player has no such currency. */
  static getWealth(old: number): number | undefined {
    return today[old];
  }

  /** The item that stands for it, else 0. */
  static getCurrencyId(old: number): number {
    return items[old] ?? 0;
  }
}

const NONE = -1;
const today: readonly number[] = [
  WealthType.ALL,
  WealthType.GOLD,
  WealthType.YB,
  WealthType.EXPERIENCE,
  WealthType.FRIEND_POINT,
  WealthType.YB,
  WealthType.CONTRIBUTE,
  WealthType.JJ_POINTS,
  WealthType.HERO_EXP,
  WealthType.ORDER_ENERGY,
  NONE,
  NONE,
  NONE,
  WealthType.PREST,
  NONE,
];

const items: Readonly<Record<number, number>> = {
  [NewWealthType.GOLD]: GOLD,
  [NewWealthType.YB]: JADE,
  [NewWealthType.EXP]: ROLE_EXPERIENCE,
};
