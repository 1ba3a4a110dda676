import { record, VCus } from '#game';

/** A city of the nation war. */
export class CountryWarTpl extends record('mydb_NationalWarcity_tbl', {
  id: '城池ID|d',
  name: '城池名称|s',
  /** At the beginning. */
  camp: '阵营|d',
  type: '城池类型|d',
  pos: '位置|d',
  border: ['相邻城池|s', VCus.split('|')],
  peopleCnt: '守城人数|d',
  defBuff: ['守城buff|s', VCus.split('_')],
  atkBuff: ['攻城buff|s', VCus.split('_')],
  campBuff: ['阵营buff|s', VCus.split('_')],
  desc: '城池属性描述|s',
  /** What it brings in an hour. */
  rwd: ['占领收益|s', VCus.split2Int('_')],
  randomRwd: ['随机事件|s', VCus.splitAsItems],
  res: '城池资源|s',
  myShop: '是否可触发神秘商店|d',
  score: ['占领积分|s', VCus.split2Int('_')],
  extralScore: '额外积分|d',
}) {}
