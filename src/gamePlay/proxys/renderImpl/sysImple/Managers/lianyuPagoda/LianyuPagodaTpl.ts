import type { FoeTeam } from '#game';
import { record } from '#game';

/** A floor of the purgatory tower. */
export class LianyuPagodaTpl extends record('mydb_lianyuzhitajiangli_tbl', {
  index: '索引|d',
  insID: '副本编号|d',
  recommandCP: '推荐战力|d',
  first4Com: '首通奖励|s',
  rwd4Com: '通关奖励|s',
  /** Heroes that may fight for it. */
  teamNum: '上阵人数|d',
}) {
  readonly openDay = 0;

  get teams(): readonly FoeTeam[] {
    return [{ insID: this.insID, power: this.recommandCP }];
  }
}
