import { chancesIn, record, TplTable, VCus } from '#game';

/** A box with pieces of divine weapons. */
export class WeaponStoreTreasureTpl extends record('mydb_shenbingtanbao_tbl', {
  /** From 1 to 4. */
  index: '索引|d',
  /** The day since the server's opening from which on it is sold. */
  openday: '开服天数|d',
  roleLvl: '玩家等级|d',
  /** How much must have been spent on weapons. */
  costCnt: '已消耗资源|d',
  /** The key; each opening takes one. */
  costItem: ['抽奖道具消耗|s', VCus.int],
  /** Weapons that it is known for, and that can be wished for. */
  rwdShow: ['奖励展示|s', VCus.split2Int('|')],
  /** What it is rolled from. */
  rwd: ['奖励内容|s', (_: object, text: string) => chancesIn(text)],
  showRwd: '客户端概率显示|s', // Idle: the odds are those that are rolled.
  /** How many of ten thousand pieces are of the weapon wished for instead. */
  wishRate: ['心愿概率|s', VCus.int],
  boxName: '备注名称|s',
  locked: '敬请期待|d',
}) {
  static get all(): readonly WeaponStoreTreasureTpl[] {
    return TplTable.getTbl(WeaponStoreTreasureTpl).getFlattenList();
  }
}
