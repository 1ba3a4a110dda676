import { record, TplTable } from '#game';

/** A tier of the team arena. */
export class TeamArenaLevelTpl extends record('mydb_zuduiduanwei_tbl', {
  id: '段位ID|d',
  name: '段位名称|s',
  icon: '段位图标|s',
  point: '段位积分|d',
  winPoint: '胜利增加积分|d',
  failPoint: '失败减少积分|d',
}) {
  /** The tier of so many points; the first one for any less. */
  static at(points: number): TeamArenaLevelTpl {
    const tiers = TplTable.getTbl(TeamArenaLevelTpl).getAll();
    return tiers.findLast(({ point }) => points >= point) ?? tiers[0];
  }

  /** Null for the last one. */
  static after({ id }: TeamArenaLevelTpl): TeamArenaLevelTpl | null {
    return TplTable.getTbl(TeamArenaLevelTpl).getTplInfo(id + 1);
  }
}
