import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A stage of the hunt. Yields are for each period of settlement. */
export class AutoHuntingTpl extends record('mydb_maoxianfuben_tbl', {
  id: '序号|d',
  insID: '副本编号|d',
  insName: '副本名称|s',
  chapterID: '所属章节|d',
  chapterName: '章节名称|s',
  dmgSec: ['伤害区间|s', VCus.split2Int('_')], // Idle: each hit of a hunt fells its monster.
  /** The monsters that show up while hunting. */
  monIDs: ['怪物随机id|s', VCus.split2Int('|')],
  expEff: '挂机经验结算|d',
  goldEff: '挂机金币结算|d',
  cardExpEff: '挂机英雄经验结算|d',
  energyEff: '挂机精力结算|d',
  prestEff: '挂机阅历结算|d',
  bossChlgT: '开启挑战所需时间|d', // Idle: no boss lets players wait.
  bossChlgLev: '开启挑战所需等级|d',
  bossRwdID: '通关奖励索引|d',
  huntRwdID: '挂机奖励索引|d', // Idle: the row tells its rewards itself.
  prevPrize: '奖励预览索引|d', // Idle: the row tells its rewards itself.
  mapRes: '地图资源|d',
  /** Whether a line-up must be prepared before the boss is challenged. */
  format: '是否需要备战|d',
  finishGuideID: '完成触发引导组|d',
  /** Whether the panel of its victory closes by itself. */
  jump: '是否自动关闭|d',
  /** The guide before the boss fight; 0 is none. */
  enterGuide: 'enterGuide|d',
}) {
  static queryByID(id: number): AutoHuntingTpl | null {
    return TplTable.getTbl(AutoHuntingTpl).getTplInfo(id);
  }
}
