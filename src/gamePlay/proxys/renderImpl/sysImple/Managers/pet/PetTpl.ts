import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';
import { VCus } from '../../../../../../game/resource/pattern/resource/templates/VCus';

/** A pet at one of its stars. */
export class PetTpl extends record('mydb_pet_tbl', {
  index: '索引|d',
  id: '战灵ID|d',
  sign: '战灵标识|d',
  name: ['战灵名称|s', VCus.splitNameWith_],
  icon: '头像|s',
  sceneModel: '战斗模型|d',
  uiModel: '展示模型|d',
  quality: '品质|d',
  star: '星级|d',
}) {
  static queryByID(id: number): PetTpl | null {
    return TplTable.getTbl(PetTpl).getFirstTplInfo({ id });
  }
}
