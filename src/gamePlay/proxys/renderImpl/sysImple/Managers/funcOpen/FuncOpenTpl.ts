import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';

/** When a function opens. */
export class FuncOpenTpl extends record('mydb_FunctionOpen_tbl', {
  funcID: '功能ID|d',
  funcName: '功能名称|s',
  dwOpenLevel: '开启等级|d',
}) {
  static queryByID(id: number): FuncOpenTpl | null {
    return TplTable.getTbl(FuncOpenTpl).getTplInfo(id);
  }
}
