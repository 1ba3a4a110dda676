import { record, TplTable, VCus } from '#game';

/** A pool at one of its levels. */
export class StargazingTowerTpl extends record('mydb_jiayuanxingxiu_tbl', {
  id: '索引|d',
  name: '名称|s',
  /** 0 south, 1 north. */
  type: '卡池类型|d',
  level: '卡池等级|d',
  /** Pairs of a kind (0 day of the server, 1 level, 2 level of the tower) and its value. */
  lock: ['解锁条件|s', VCus.splitAsInts()],
  /** The item of a draw, and how many. */
  cost: ['抽奖道具消耗|s', VCus.split2Int('_')],
  /** At the latest after so many draws the best comes. */
  minimum: '保底次数|d',
  /** The pack that it comes from. */
  burstification: ['保底组包|s', VCus.int],
  /** Draws for jade a day; 0 is none. */
  balanceNum: '元宝抽奖次数|d',
  /** Packs, with their weights. */
  reward: ['奖励组包|s', VCus.splitAsInts()],
  showRwd: '概率展示|s', // Idle: the odds are those that are rolled.
  costyb: '元宝抽奖消耗|d',
}) {
  static of(type: number, level: number): StargazingTowerTpl | null {
    return TplTable.getTbl(StargazingTowerTpl).getFirstTplInfo({ type, level });
  }
}
