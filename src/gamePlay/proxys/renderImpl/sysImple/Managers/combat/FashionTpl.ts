import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';

/** A hero's skin, as battles show it. */
export class FashionTpl extends record('mydb_fashion_tbl', {
  id: '索引|d',
  modelScene: '战斗模型|d',
  /** Stands before the models that statuses give. */
  modelOff: '变身资源偏移|d',
}) {
  static queryByID(id: number): FashionTpl | null {
    return TplTable.getTbl(FashionTpl).getTplInfo(id);
  }
}
