import { record } from '#game';

/** Somebody of the ring whom no player stands behind. Their ids are below 0. */
export class CSArenaBotTpl extends record('mydb_kflt_jiqiren_tbl_utf8', {
  id: '机器人id|d',
  name: '名字_su8|s',
  level: '等级|d',
  head: '头像id|d',
  body: '形象id|d',
  cp1: '阵容1战力|d',
  cp2: '阵容2战力|d',
  cp3: '阵容3战力|d',
  cp: '总战力|d',
  rank: '积分|d',
  fmt1: '阵容1|s',
  fmt2: '阵容2|s',
  fmt3: '阵容3|s',
  typeName: '类型名称|s',
}) {}
