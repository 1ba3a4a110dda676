/*
 * Turns the text of a season parameter into numbers, in a shape that depends on the parameter's
 * id. A table assigns each known id a form: a single number, a list, or a list of one. Readers
 * must therefore expect the shape of the id they ask for, or flatten it themselves.
 */
import { splitAsInt, splitAsInts } from '#src/game/orv/render/sysTools/utils/splitText';

/** A whole number at the start of a text; nothing without one. */
const first = (text: string): number | null => {
  // Whatever follows the leading number is dropped: '15%' gives 15. An empty text would give NaN
  // and becomes null.
  const value = Number.parseInt(text, 10);
  return Number.isNaN(value) ? null : value;
};
/**
 * Wrapped in an array, so that code which accepts only arrays can read these ids as well: '7'
 * gives [7].
 */
const alone = (text: string): (number | null)[] => [first(text)];
const list = (text: string): number[] => splitAsInt(text);

/** A parameter's value, in the form that belongs to its id. */
export type ParamValue = number | null | readonly (number | null)[] | readonly (readonly number[])[];

/** The numbers that a season changes. */
export class ThreeRealmsSeasonParms {
  static readonly TRFPID_CampBuff = 1;
  static readonly TRFPID_HomelandHP = 2;
  static readonly TRFPID_HomelandPower = 3;
  static readonly TRFPID_TunnelPower = 4;
  static readonly TRFPID_CampGroup1 = 5;
  static readonly TRFPID_CampGroup2 = 6;
  static readonly TRFPID_CampGroup3 = 7;
  static readonly TRFPID_CampGroup4 = 8;
  static readonly TRFPID_KillPoint = 9;
  static readonly TRFPID_HomelandProtection = 10;
  static readonly TRFPID_StationHP = 11;
  static readonly TRFPID_GuessingBuff = 12;
  static readonly TRFPID_StationPower = 13;
  static readonly TRFPID_SpeedUp = 14;
  static readonly TRFPID_ReduceStaminaCost = 15;
  static readonly TRFPID_IsolatedDebuff = 16;
  static readonly TRFPID_SwordBuff = 17;
  static readonly TRFPID_WarriorBuff = 18;
  static readonly TRFPID_SiteDamage = 20;
  static readonly TRFPID_SiteHeal = 21;
  static readonly TRFPID_SitesLevelUp = 22;
  static readonly TRFPID_SiteDamageLimit = 23;
  static readonly TRFPID_SiteHealLimit = 24;
  static readonly TRFPID_BlessedLandPower = 25;
  static readonly TRFPID_AllWarriorBuff = 26;
  static readonly TRFPID_FateAssistBuff = 27;
  static readonly TRFPID_ConfineBuff = 28;

  /**
   * With the text '30', id 14 gives 30 and id 6 gives [30]. An id that the table lacks, such as
   * 18, is split into a list of lists.
   */
  static parse(id: number, text: string): ParamValue {
    return (forms[id] ?? splitAsInts)(text);
  }

  /** Whether it names camps, or what they gain. */
  static isCampBuff(id: number): boolean {
    return camps.includes(id);
  }
}

const P = ThreeRealmsSeasonParms;
/**
 * This and the table of forms are set up after the class, since the constants must exist first.
 * The static methods read both only when called, so they must not be called while this module is
 * still loading.
 */
const camps: readonly number[] = [
  P.TRFPID_CampBuff,
  P.TRFPID_CampGroup1,
  P.TRFPID_CampGroup2,
  P.TRFPID_CampGroup3,
  P.TRFPID_CampGroup4,
];
const formsOf = (form: (text: string) => ParamValue, ids: readonly number[]) =>
  Object.fromEntries(ids.map((id) => [id, form]));
/**
 * If an id stood in two groups, the later one would win, so keep each id in one group.
 */
const forms: Readonly<Record<number, (text: string) => ParamValue>> = {
  ...formsOf(first, [2, 3, 4, 9, 10, 11, 13, 14, 16, 20, 21, 23, 24, 25]),
  ...formsOf(list, [1, 5, 12, 15, 17, 22, 26, 27, 28]),
  ...formsOf(alone, [6, 7, 8]),
};
