import { record } from '#game';

/** The tabs of the list of stored battles. */
export class VideoTpl extends record('mydb_vedio_tbl', {
  index: '索引|d',
  desc: '页签|s',
  /** "0" for all, "50" or "10_20", joined by "|". */
  con: '筛选条件|s',
  /** Of `FightType`. */
  type: '战斗类型|d',
}) {}
