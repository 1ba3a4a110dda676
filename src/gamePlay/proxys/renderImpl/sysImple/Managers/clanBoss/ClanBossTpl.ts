import { record, TplTable, VCus } from '#game';

/** A boss of the guild's tower, in the order in which they come. */
export class ClanBossTpl extends record('mydb_guildboss_tbl', {
  /** Its chapter, from 1. */
  id: 'id|d',
  /** The monster, and the battle against it. */
  bossID: 'BOSSid|d',
  bossName: 'BOSS名称|s',
  desc: '所属章节|s',
  order: '排序|d',
  /** Ten thousandths. */
  modelScale: '面板模型大小|d',
  chlgRwds: ['挑战奖励|s', VCus.splitAsItems],
  killRwds: ['击杀奖励|s', VCus.splitAsItems],
  rawMaxhp: 'boss最大生命值|s',
}) {
  static queryAll(): readonly ClanBossTpl[] {
    return TplTable.getTbl(ClanBossTpl).getFlattenList();
  }

  get maxhp(): number {
    return Number(this.rawMaxhp);
  }
}
