import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** How a hero rises to its next star. */
export class CardStarTpl extends record('mydb_yingxiongshengxing_tbl', {
  /** The hero before, and after. */
  id: '英雄ID|d',
  newID: '升星英雄|d',
  way: '升星方式|d',
  /** Heroes used up: "hero_count", and "camp_star_count". */
  cost1: '升星消耗英雄池1|s',
  cost2: '升星消耗英雄池2|s',
  /** Items. */
  srcCost: '消耗材料|s',
  /** Star tasks: bit i of a hero's `task` tells that the one at i is done. */
  task: ['挂接升星任务|s', VCus.split2Int('|')],
  lev: '水晶等级要求|d',
}) {
  static queryByID(id: number): CardStarTpl | null {
    return TplTable.getTbl(CardStarTpl).getTplInfo(id);
  }
}
