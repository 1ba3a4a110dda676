/*
 * Holds the server's last report of artifacts, suits and total treasure level, and joins it with
 * the config tables to answer what is open, what can be refined and which attributes result.
 * update replaces the whole report, and nothing else changes it. The shelves of the page come from
 * grades, which asks the other methods about each tier and builds new entries on every read.
 */
import type { AttrEntry, TierEntry } from '#game';
import { AttrType, MyLogicData, StrTools, TplTable } from '#game';
import type { pbLianQiSync } from '#netData';
import { LianQiTaoZhuangTpl } from './LianQiTaoZhuangTpl';
import { LianQiTpl } from './LianQiTpl';

const OPENS = 1579; // 异宝总等级达到[0]级解锁
const NONE: pbLianQiSync = { fabaolev: 0, xqinfos: [], tzinfos: [] };
/**
 * 0 is a real job, so the mark for no filter has to be negative.
 */
const ANY_JOB = -1;

/** An artifact in its grade. */
export interface ArtifactEntry {
  /** At its present level. */
  readonly tpl: LianQiTpl;
  readonly maxLv: number;
  /** Its next step can be taken now. */
  readonly isTip: boolean;
  readonly isUnlock: boolean;
}

/** The main character's artifacts and their suits, as the server last told them. */
export class Artifacts {
  private _state = NONE;
  private readonly _needed = new Map<number, number>();

  update(state: pbLianQiSync): void {
    this._state = state;
  }

  getLvBySign(sign: number): number {
    return this._state.xqinfos.find(({ id }) => id === sign)?.lev ?? 0;
  }

  /** What opens a grade; -1 when there is none. */
  getNeedLvByGrade(grade: number): number {
    const known = this._needed.get(grade);
    if (known !== undefined) return known;
    // The highest requirement among the rows of the grade counts. Starting from -1 keeps Math.max
    // from giving -Infinity for a grade without rows.
    const needed = Math.max(-1, ...LianQiTpl.getlistByGrade(grade).map(({ unlcokLv }) => unlcokLv));
    this._needed.set(grade, needed);
    return needed;
  }

  isActUp(tpl: LianQiTpl): boolean {
    const isOpen = this._state.fabaolev >= this.getNeedLvByGrade(tpl.grade);
    // UpedLv is 0 at the top level, so a finished artifact never asks for attention, even when its
    // cost could be paid.
    return isOpen && tpl.UpedLv > 0 && !MyLogicData.isNotEnough(tpl.lvCostArr);
  }

  getSuitDataByGrade(grade: number): ArtifactEntry[] {
    // The grade lists a row per level, so the Set brings each artifact down to one entry.
    const signs = new Set(LianQiTpl.getlistByGrade(grade).map(({ sign }) => sign));
    return [...signs].flatMap((sign) => {
      const tpl = LianQiTpl.getlistByLvSign(this.getLvBySign(sign), sign);
      const maxLv = LianQiTpl.getlistBySign(sign).at(-1)?.lv ?? 0;
      return tpl ? { tpl, maxLv, isTip: this.isActUp(tpl), isUnlock: this.getLvBySign(sign) > 0 } : [];
    });
  }

  /** The level that a suit has reached. */
  getSuitByGrade(grade: number): LianQiTaoZhuangTpl | null {
    const suit = this._state.tzinfos.find(({ id }) => id === grade);
    return suit ? LianQiTaoZhuangTpl.getlistByLvSign(suit.lev, suit.id) : null;
  }

  get grades(): TierEntry<ArtifactEntry>[] {
    const grades = new Set(
      TplTable.getTbl(LianQiTpl)
        .getFlattenList()
        .map(({ grade }) => grade),
    );
    return [...grades]
      .sort((a, b) => a - b)
      .map((tier) => {
        // The neighbours are looked up as tier - 1 and tier + 1, so a grade at either end gets -1
        // on its outer side.
        const needed = this.getNeedLvByGrade(tier);
        return {
          tier,
          needed,
          above: this.getNeedLvByGrade(tier - 1),
          below: this.getNeedLvByGrade(tier + 1),
          now: this._state.fabaolev,
          cells: this.getSuitDataByGrade(tier),
          closed: StrTools.toStr(OPENS, [needed]),
        };
      });
  }

  get canRaiseAny(): boolean {
    return this.grades.some(({ cells }) => cells.some(({ isTip }) => isTip));
  }

  /** What heroes of a job have of them; without one, all that there is. */
  getAttrByJob(job = ANY_JOB): AttrEntry[] {
    const { tzinfos, xqinfos } = this._state;
    const own = xqinfos.flatMap(({ id, lev }) => {
      const tpl = LianQiTpl.getlistByLvSign(lev, id);
      return tpl && (job === ANY_JOB || tpl.effectJob.includes(job)) ? tpl.attrArr : [];
    });
    // Suits strengthen heroes of every job, so unlike the artifacts they aren't filtered.
    const suits = tzinfos.flatMap(({ id, lev }) => LianQiTaoZhuangTpl.getlistByLvSign(lev, id)?.attrArr ?? []);
    return AttrType.combineAttrs([], [...own, ...suits]);
  }
}
