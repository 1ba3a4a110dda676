import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { VCus } from '../../../../../../game/resource/pattern/resource/templates/VCus';

/** A stage of one of the main character's arts. */
export class ZhuJueDaofaTpl extends record('mydb_huashendaofa_tbl', {
  sign: '标识ID|d',
  type: '类型|d',
  quality: '品质|d',
  star: '星级|d',
  stage: '阶段|d',
  useCost: '释放消耗|d',
  skillId: '技能ID|d',
  skillLev: '技能等级|d',
  assHeroType: '关联英雄类型|d',
  assHeroStar: '关联英雄星级|d',
  daofaName: '道法|s',
  attr: ['属性|s', VCus.cusSplitAsArr()],
  daIcon: ['icon|s', VCus.addPngExt],
  xiaoIcon: ['小icon|s', VCus.addPngExt],
  costItem: ['消耗|s', VCus.splitAsItems],
  assHero: ['组合技关联英雄|s', VCus.split2Int('|')],
  otherSkillId: '额外技能|s',
  costRes: ['资源消耗|s', VCus.splitAsInts()],
  restrict: '道法VIP使用限制|d',
}) {}
