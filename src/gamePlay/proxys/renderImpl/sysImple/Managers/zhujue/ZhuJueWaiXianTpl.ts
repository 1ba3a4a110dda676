/*
 * Describes the table of looks, with converters that turn text columns into lists, and finds rows
 * by id or by battle model.
 */
import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** How the main character can look. */
export class ZhuJueWaiXianTpl extends record('mydb_huashenwaixian_tbl', {
  id: 'id|d',
  iconId: '立绘id|d',
  sceneModel: '战斗模型id|d',
  sort: '排序|d',
  name: '名称|s',
  head: '头像id|s',
  attr: ['基础属性|s', VCus.cusSplitAsArr()],
  costItem: ['激活道具ID|s', VCus.split2Int('_')],
  startEff: ['start|s', VCus.splitAsInts()],
  idleEff: ['idle|s', VCus.splitAsInts()],
  castEff: ['cast1|s', VCus.splitAsInts()],
  bgImg: '是否有特殊背景|s',
  card: '卡牌id|s',
  condition: '解锁条件|s',
  type: '激活类型|d',
}) {
  /**
   * The result can be null, so callers have to allow for an id without a row.
   */
  static queryByID(id: number): ZhuJueWaiXianTpl | null {
    return TplTable.getTbl(ZhuJueWaiXianTpl).getTplInfo(id);
  }

  /**
   * Asks by column, with 0 in place of an id, and gives a list since looks may share a model.
   */
  static queryByModelId(sceneModel: number): readonly ZhuJueWaiXianTpl[] {
    return TplTable.getTbl(ZhuJueWaiXianTpl).getTplInfo(0, { sceneModel }).list;
  }
}
