import { record } from '#game';

/** A robot in the rankings of the tower and its contest. */
export class OverlordRotTpl extends record('mydb_bazhezhitajiqiren_tbl', {
  id: '索引|d',
  name: '名字_utf8|s',
  sex: '性别|d',
  lev: '等级|d',
  cp: '战斗力|d',
  card: '阵容|s',
  head: '头像ID|s',
}) {}
