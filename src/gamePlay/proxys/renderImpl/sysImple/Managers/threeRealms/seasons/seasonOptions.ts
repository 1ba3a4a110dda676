/*
 * Builds the options of a season from two texts of its row, one with wording and one with
 * conditions, joined by the option's number. The result feeds the panel where the player chooses.
 * A season without a row gives an empty list, and an option without conditions gets no limit and
 * no order.
 */
import { StrTools } from '#game';
import type { Entry } from '../messages';
import { ThreeRealmsOtherData } from '../races/ThreeRealmsOtherData';
import { ThreeRealmsInfo } from '../ThreeRealmsInfo';
import { ThreeRealmsSeason } from './ThreeRealmsSeason';

const NEEDS = 1069; // 占领&1&座&0&后可选
const QUALITY = 3;
const { SEASON_3, SEASON_5, SEASON_6 } = ThreeRealmsSeason;
/**
 * Only these seasons show the texts of their options; in others name and description stay empty.
 */
const told: readonly number[] = [SEASON_3, SEASON_5, SEASON_6];

/** Something that a season lets players choose, or its master order. */
export interface SeasonOption {
  readonly type: number;
  readonly quality: number;
  readonly innerHTML: string;
  readonly name: string;
  /** Its number. */
  readonly enumNum: number;
  /** So many forts of a kind are needed; -1 is no kind. */
  readonly takeFortType: number;
  /**
   * Stays 0 when no number is given, which the panel takes as no limit.
   */
  readonly takeNeedNum: number;
  /** The order that it gives; -1 is none. */
  readonly takeSeasonParam: number;
  readonly limitedStr: string;
  /**
   * Filled only in season 6, with the orders already given, so that a cell can mark its own as
   * used.
   */
  readonly showOtherBoxInfo: { readonly usedSkills: Entry['usedSkills'] } | null;
}

export function seasonOptions(feature: number): SeasonOption[] {
  const season = ThreeRealmsOtherData.getSeasonInfoById(feature);
  const isTold = told.includes(feature);
  // Keys are texts, so they are turned back into numbers below. The first field is skipped; the
  // second is the description and the third the name.
  return Object.entries(season?.specialContentObj ?? {}).map(([key, [, text = '', name = '']]) => {
    // Fields ['2', '3', '4', '17'] mean four forts of type 3 and order 17.
    const [, kind, count, order] = season?.specialParamsObj[Number(key)] ?? [];
    // Zero, an empty field or one that isn't a number all become -1, no kind.
    const takeFortType = Number(kind) || -1;
    const takeNeedNum = Number(count) || 0;
    return {
      type: feature,
      quality: QUALITY,
      enumNum: Number(key),
      takeFortType,
      takeNeedNum,
      innerHTML: isTold ? StrTools.formatHTML(text) : '',
      name: isTold ? name : '',
      takeSeasonParam: Number(order) || -1,
      limitedStr: takeFortType === -1 ? '' : StrTools.getLocalText(NEEDS, [kindOf(takeFortType), takeNeedNum]),
      showOtherBoxInfo: feature === SEASON_6 ? { usedSkills: ThreeRealmsInfo.enterBattleInfo?.usedSkills ?? [] } : null,
    };
  });
}

/**
 * The first fort row of that type gives the name; an unknown type gives an empty one.
 */
const kindOf = (type: number): string =>
  ThreeRealmsOtherData.juDiantpls.find(({ fortType }) => fortType === type)?.fortNameNoNumber ?? '';
