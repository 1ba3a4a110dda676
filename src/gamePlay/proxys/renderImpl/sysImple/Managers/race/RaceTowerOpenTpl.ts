import { record, TplTable, VCus } from '#game';

/** On which days a camp's tower is open. */
export class RaceTowerOpenTpl extends record('mydb_zhongzutakaiqi_tbl', {
  race: '种族|d',
  campRes: '阵营图标|s', // Idle: camps have their emblems everywhere.
  desc: '开放说明|s',
  /** Days of the week; 0 is Sunday. */
  time: ['开放时间|s', VCus.split2Int('_')],
}) {
  static getAll(): readonly RaceTowerOpenTpl[] {
    return TplTable.getTbl(RaceTowerOpenTpl).getFlattenList();
  }
}
