import { record, TplTable, VCus } from '#game';

/** A level of a talent that ascended heroes of a job can have. */
export class DaoYunTpl extends record(
  'mydb_cardtianfujineng_tbl',
  {
    skillId: '技能id|d',
    lev: '技能等级|d',
    name: '技能名|s',
    job: '职业限制|d',
    /** Stars that a hero needs for this level, and to wear the talent at all. */
    condition: '激活条件|d',
    itemCost: ['升级消耗|s', VCus.splitAsItems],
    useCondition: '使用星级限制|d',
  },
  { viceKey: 'lev' },
) {
  static getTplBySkill(skillId: number, lev = 1): DaoYunTpl | null {
    return TplTable.getTbl(DaoYunTpl).getTplInfo(skillId)?.[lev] ?? null;
  }

  static getTplByJob(job: number, lev = 1): readonly DaoYunTpl[] {
    return TplTable.getTbl(DaoYunTpl)
      .getFlattenList()
      .filter((row) => row.job === job && row.lev === lev);
  }

  /** What a talent has cost up to a level, each item once. */
  static spentOn(skillId: number, lev: number) {
    const sums = new Map<number, number>();
    for (const row of Object.values(TplTable.getTbl(DaoYunTpl).getTplInfo(skillId) ?? {}))
      if (row.lev <= lev)
        for (const { dwBaseId, dwCount } of row.itemCost) sums.set(dwBaseId, (sums.get(dwBaseId) ?? 0) + dwCount);
    return Array.from(sums, ([dwBaseId, dwCount]) => ({ dwBaseId, dwCount })).sort((a, b) => a.dwBaseId - b.dwBaseId);
  }
}
