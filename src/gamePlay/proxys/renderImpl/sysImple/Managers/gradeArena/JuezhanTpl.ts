import { record, TplTable, VCus } from '#game';

/** A grade of the arena. */
export class JuezhanTpl extends record('mydb_mijingduanwei_tbl', {
  id: '段位ID|d',
  name: '段位名称|s',
  icon: '段位图标|s',
  /** Effects behind its badge and before it. */
  bgEff: '段位大图标|d',
  fgEff: '段位图标特效|d',
  /** Season points at its top, and those from its bottom to there. */
  totalPoints: '段位总积分|d',
  reqPoints: '段位积分|d',
  /** What defeats take first. */
  downPoints: '缓冲积分|d',
  levRwd: ['首达奖励|s', VCus.splitAsItems],
  seasonRwd: ['赛季奖励|s', VCus.splitAsItems],
  /** Victories of the series that leads on, and its fights: "2_3". */
  upGrade: ['升段赛胜利场数|s', VCus.split2Int('_')],
}) {
  static queryByID(id: number): JuezhanTpl | null {
    return TplTable.getTbl(JuezhanTpl).getTplInfo(id);
  }

  /** Where somebody with so many points stands; null above all grades. */
  static at(points: number): JuezhanTpl | null {
    return (
      TplTable.getTbl(JuezhanTpl)
        .getAll()
        .find(({ totalPoints }) => totalPoints > points) ?? null
    );
  }

  static nameOf(id: number): string {
    return JuezhanTpl.queryByID(id)?.name ?? '';
  }

  /** Season points below its bottom. */
  get base(): number {
    return JuezhanTpl.queryByID(this.id - 1)?.totalPoints ?? 0;
  }
}
