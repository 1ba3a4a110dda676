import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A step on the way to a hero's next star. */
export class CardStarTask extends record('mydb_shengxingrenwu_tbl', {
  id: '任务ID|d',
  /** Copies of the hero itself. */
  selfCnt: '消耗本体|d',
  itemCost1: '道具目标1|s',
  itemCost2: '道具目标2|s',
  /** Any of these items, so many together. */
  itemCost3: '道具目标3|s',
  itemCost3Num: '道具目标3数量|d',
  /** "hero_count", and "camp_star_count". */
  cardCost1: '英雄目标1|s',
  cardCost2: '英雄目标2|s',
  rwd1: '奖励1|s',
  rwd2: '奖励2|s',
  attr: '任务属性|s',
  fixAttr: '任务固定属性|s',
  /** Levels that it adds to the hero's cap. */
  levMax: '英雄等级上限|d',
  desc: '升星任务说明|s',
  riseSkill: '仙术技能|s',
  riseAttr: '仙术属性|s',
}) {
  static queryByID(id: number): CardStarTask | null {
    return TplTable.getTbl(CardStarTask).getTplInfo(id);
  }
}
