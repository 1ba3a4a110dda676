/*
 * Tells from a battle's record whether a side has monsters, and which companion, guardian or VIP
 * skill a `tmpID` stands for. The helpers come as pairs of items: `itemid` is who it is, and
 * `itemcount` holds the `tmpID`, converted by `Number` before it is compared. Each method takes
 * just the part of the record that it reads, and an id that isn't found gives 0 or false.
 */
import type { stBaseItemInfo } from '#netData';
import { CretType } from '#src/gamePlay/proxys/logicImpl/types/CretType';
import type { FightRecord } from './FightRecord';

type Helpers = readonly Pick<stBaseItemInfo, 'itemid' | 'itemcount'>[];
type Part<K extends keyof FightRecord> = Pick<FightRecord, K>;
/** Companions of each side. */
const BEAUTIES = 3;

/** Numbers of battles, and who it is that a record names by `tmpID`. */
export class CombatConst {
  static readonly TROOPS_NUM = 6;
  /** Ms to a target or back. */
  static readonly MOVE_TIME = 160;
  /** Ms between numbers over one fighter. */
  static readonly FLY_NUM_FREQ = 200;

  /**
   * One monster on the side is enough; a side without fighters gives false.
   */
  static leftIsMon({ carobjs }: Part<'carobjs'>): boolean {
    return carobjs.some(({ isplayerteam, cardid }) => isplayerteam && CretType.isMonster(cardid));
  }
  static rightIsMon({ carobjs }: Part<'carobjs'>): boolean {
    return carobjs.some(({ isplayerteam, cardid }) => !isplayerteam && CretType.isMonster(cardid));
  }

  static isBeauty({ beautys }: Part<'beautys'>, tmpID: number): boolean {
    return beautys.some((each) => isBeauty(each, tmpID));
  }
  static isFoeBeauty({ beautys }: Part<'beautys'>, tmpID: number): boolean {
    // The first three places belong to the left side, those from index 3 on to the foe. Index 4
    // gives true, index 1 false, and so does -1 for an id not found. The search runs from the end,
    // so an id present on both sides counts as the foe's.
    return beautys.findLastIndex((each) => isBeauty(each, tmpID)) >= BEAUTIES;
  }
  static getBeautyBaseID({ beautys }: Part<'beautys'>, tmpID: number): number {
    return beautys.find((each) => isBeauty(each, tmpID))?.itemid ?? 0;
  }

  /**
   * Takes a position, not a `tmpID` like the methods around it.
   */
  static isRelic(cardpos: number): boolean {
    return CretType.isDaofa(cardpos);
  }

  static isLeftGuardian({ leftgs }: Part<'leftgs'>, tmpID: number): boolean {
    return helperID(leftgs, tmpID) > 0;
  }
  static isRightGuardian({ rightgs }: Part<'rightgs'>, tmpID: number): boolean {
    return helperID(rightgs, tmpID) > 0;
  }
  static isGuardian(info: Part<'leftgs' | 'rightgs'>, tmpID: number): boolean {
    return CombatConst.getGuardianId(info, tmpID) > 0;
  }
  static getGuardianId({ leftgs, rightgs }: Part<'leftgs' | 'rightgs'>, tmpID: number): number {
    // The left side goes first; the right one is asked only when that gives 0.
    return helperID(leftgs, tmpID) || helperID(rightgs, tmpID);
  }

  static isLeftVipSkill({ leftvip }: Part<'leftvip'>, tmpID: number): boolean {
    return helperID(leftvip, tmpID) > 0;
  }
  static isRightVipSkill({ rightvip }: Part<'rightvip'>, tmpID: number): boolean {
    return helperID(rightvip, tmpID) > 0;
  }
  static isVipSkill(info: Part<'leftvip' | 'rightvip'>, tmpID: number): boolean {
    return CombatConst.getVipSkillId(info, tmpID) > 0;
  }
  static getVipSkillId({ leftvip, rightvip }: Part<'leftvip' | 'rightvip'>, tmpID: number): number {
    return helperID(leftvip, tmpID) || helperID(rightvip, tmpID);
  }
}

/**
 * An `itemid` of 0 marks an empty place, which must not match even if its count equals the
 * `tmpID`.
 */
const isBeauty = ({ itemid, itemcount }: Helpers[number], tmpID: number): boolean =>
  itemid !== 0 && Number(itemcount) === tmpID;

const helperID = (helpers: Helpers, tmpID: number): number =>
  helpers.find(({ itemid, itemcount }) => itemid > 0 && Number(itemcount) === tmpID)?.itemid ?? 0;
