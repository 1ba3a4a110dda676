import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';
import { VCus } from '#src/game/resource/pattern/resource/templates/VCus';

/** A hero's skin. */
export class FashionTpl extends record('mydb_fashion_tbl', {
  id: '索引|d',
  name: '皮肤名称|s',
  /** Of its hero, and its own. */
  sign: '英雄标识|d',
  featureSign: '时装标识|d',
  /** In battles, and in panels. */
  modelScene: '战斗模型|d',
  modelUI: '展示模型|d',
  attrs: '属性|s',
  /** The item that gives it. */
  itemID: '对应道具|d',
  iconEff: ['皮肤立绘特效|s', VCus.split('_')],
  /** The third is the ground behind the figure. */
  iconName: ['皮肤立绘名称资源|s', VCus.split('|')],
  /** Stands before the models that statuses give. */
  modelOff: '变身资源偏移|d',
}) {
  static queryByID(id: number): FashionTpl | null {
    return TplTable.getTbl(FashionTpl).getTplInfo(id);
  }

  static queryByItem(itemID: number): FashionTpl | null {
    return TplTable.getTbl(FashionTpl).getFirstTplInfo({ itemID });
  }
}
