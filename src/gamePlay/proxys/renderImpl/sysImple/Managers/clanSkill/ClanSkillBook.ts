import type { AttrPair } from '#game';
import { AttrType, fromTables } from '#game';
import type { stSyncClanGuildskill } from '#netData';
import { ClanSkillTpl } from './ClanSkillTpl';
import type { SkillLevels } from './skillRules';
import { GROUPS, refusalOf } from './skillRules';

/** The guild skills of the player, and what the table says of them. */
export class ClanSkillBook implements SkillLevels {
  steps: readonly number[] = [0, 0, 0, 0];
  /** Resets by job. */
  baseResets: readonly number[] = [];
  pvpResets: readonly number[] = [];
  private _levels: ReadonlyMap<string, number> = new Map();
  /** Rows by "job_order", in the order of their levels; base steps under order 0. */
  private readonly _rows = fromTables(() => grouped(ClanSkillTpl.queryAll()));

  sync(info: stSyncClanGuildskill): void {
    this.steps = info.normalskillorders;
    this.baseResets = info.normalskillresetcount;
    this.pvpResets = info.pvpskillresetcount;
    this._levels = new Map(info.pvpskillinfos.map(({ jobtype, level, skillid }) => [`${jobtype}_${skillid}`, level]));
  }

  levelOf(job: number, order: number): number {
    return this._levels.get(`${job}_${order}`) ?? 0;
  }

  /** All of a group; order 0 are the base steps. */
  rowsOf(job: number, order: number): readonly ClanSkillTpl[] {
    return this._rows().get(`${job}_${order}`) ?? [];
  }

  /** What the player has of a group; the base skills' last step. */
  rowOf(job: number, order: number, more = 0): ClanSkillTpl | undefined {
    const level = (order ? this.levelOf(job, order) : (this.steps[job] ?? 0)) + more;
    if (!level) return;
    return order ? this.rowsOf(job, order).find(({ lev }) => lev === level) : this.rowsOf(job, 0)[level - 1];
  }

  nextOf(job: number, order: number): ClanSkillTpl | undefined {
    return this.rowOf(job, order, 1);
  }

  /** Nothing but its price keeps it from the player. */
  isOpen(row: ClanSkillTpl): boolean {
    return this.refusalOf(row) === 0;
  }
  refusalOf({ acton, needAll, needFloor, needJob, type }: ClanSkillTpl): ReturnType<typeof refusalOf> {
    return refusalOf({ job: type, isPvp: acton === 1, floors: needFloor, own: needJob, three: needAll }, this);
  }

  attrsOf(job: number): readonly AttrPair[] {
    return [0, ...GROUPS].reduce<readonly AttrPair[]>(
      (sum, order) => AttrType.combineAttrs(sum, this.rowOf(job, order)?.attrs ?? []),
      [],
    );
  }
}

function grouped(rows: readonly ClanSkillTpl[]): Map<string, ClanSkillTpl[]> {
  const groups = new Map<string, ClanSkillTpl[]>();
  for (const row of rows) {
    const key = `${row.type}_${row.acton ? row.order : 0}`;
    groups.set(key, groups.get(key) ?? []);
    groups.get(key)!.push(row);
  }
  return groups;
}
