import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A level of a skill that heroes can learn. */
export class CardSkillTpl extends record('mydb_juexue_tbl', {
  index: '索引|d',
  id: '技能ID|d',
  quality: '技能品质|d',
  lev: '技能等级|d',
  rawitemCost: ['升级消耗道具|s', VCus.cusCompAttr('itemCost')],
  /** Currency and amount. */
  srcCost: ['重置消耗资源|s', VCus.split('_')],
  /** What a reset gives back, and what a hero's rollback does. */
  rawitemReturn: ['重置返还道具|s', VCus.cusCompAttr('itemReturn')],
  rawitemRecovery: ['回退返还|s', VCus.cusCompAttr('itemRecovery')],
}) {
  static queryByIDNLevel(id: number, lev: number): CardSkillTpl | null {
    return TplTable.getTbl(CardSkillTpl).getFirstTplInfo({ id, lev });
  }
}
