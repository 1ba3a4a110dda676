import type { AttrEntry } from '#game';
import { AttrType, TplTable } from '#game';
import type { pbSaintMonsterCellInfo } from '#netData';
import { SAGradeTpl } from './SAGradeTpl';
import { SALevTpl } from './SALevTpl';

/** A beast as the server knows it. */
export type Beast = Pick<pbSaintMonsterCellInfo, 'curexp' | 'curlevel' | 'currank'>;

const WHOLE = 10_000;
const key = (camp: number, step: number): string => `${camp}_${step}`;

/** The levels and grades of all sacred beasts. */
export class Beasts {
  private _levels: ReadonlyMap<string, SALevTpl> | null = null;
  private _grades: ReadonlyMap<string, SAGradeTpl> | null = null;

  level(camp: number, lev: number): SALevTpl | null {
    const rows = (): readonly SALevTpl[] => TplTable.getTbl(SALevTpl).getFlattenList();
    this._levels ??= new Map(rows().map((row) => [key(row.camp, row.lev), row]));
    return this._levels.get(key(camp, lev)) ?? null;
  }

  grade(camp: number, grade: number): SAGradeTpl | null {
    const rows = (): readonly SAGradeTpl[] => TplTable.getTbl(SAGradeTpl).getFlattenList();
    this._grades ??= new Map(rows().map((row) => [key(row.camp, row.grade), row]));
    return this._grades.get(key(camp, grade)) ?? null;
  }

  /** Without the one before the first. */
  gradesOf(camp: number): SAGradeTpl[] {
    return TplTable.getTbl(SAGradeTpl)
      .getTplInfo(0, { camp })
      .list.filter(({ grade }) => grade > 0);
  }

  /** What it gives to each hero of its camp. */
  attrsOf(camp: number, { curexp, curlevel, currank }: Beast): AttrEntry[] {
    const level = this.level(camp, curlevel);
    if (!level) return [];
    const grade = this.grade(camp, currank);
    const worships = level.unitAttr.map(({ type, value }) => ({ type, value: value * curexp }));
    const boosts = new Map(grade?.perAttr.map(({ type, value }) => [type, value]));
    const grown = AttrType.combineAttrs(worships, level.totalAttr).map(({ type, value }) => ({
      type,
      value: value * (1 + (boosts.get(type) ?? 0) / WHOLE),
    }));
    return [...grown, ...(grade?.fixAttr ?? []).map(({ type, value }) => ({ type, value }))];
  }
}
