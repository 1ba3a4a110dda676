import { record } from '#game';

/** What can be made of other things, by panel and tab. */
export class CombineTpl extends record('mydb_hecheng_tbl', {
  index: '索引|d',
  panelType: '面板类型|d',
  type: '道具类型|d',
  mainRes: '主页签状态1|s', // Idle: tabs are written.
  mainRes2: '主页签状态2|s', // Idle: tabs are written.
  txt: '子页签文字|s',
  name: '获得物品|s',
  subType: '物品类型|d',
  /** What the player holds now. */
  prevID: '当前物品ID|d', // Idle: the costs name all that goes in.
  id: '获得物品ID|d',
  cnt: '获得物品数量|s',
  cost: '消耗材料|s',
  lev: '合成等级|d',
  reddotCost: '合成消耗材料|s', // Idle: the costs name all that goes in.
  maxCnt: '可使用数量|d',
}) {}
