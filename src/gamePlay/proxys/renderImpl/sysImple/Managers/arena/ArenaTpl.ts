import { record, TplTable } from '#game';

/** What ranks of the arena get; the last one of each bracket is named. */
export class ArenaTpl extends record('mydb_jingjichangjiangli_tbl', {
  id: 'ID|d',
  rwd4Daily: '每日奖励|s',
  rwd4Version: '赛季奖励|s',
  rwd4Suc: '挑战成功奖励|s',
  rwd4Lose: '挑战失败奖励|s',
}) {
  /** The bracket of a rank; who has none belongs to the last one. */
  static at(rank: number): ArenaTpl | null {
    const rows = ArenaTpl.all;
    return (rank > 0 && rows.find(({ id }) => id >= rank)) || (rows.at(-1) ?? null);
  }

  static get all(): readonly ArenaTpl[] {
    return TplTable.getTbl(ArenaTpl).getAll();
  }
}
