import { record } from '../../../../../../game/resource/pattern/resource/templates/record';
import { TplTable } from '../../../../../../game/resource/pattern/resource/templates/TplTable';

/** What a role can look like to others. */
export class FeatureTpl extends record('mydb_changeappearance_tbl', {
  id: '索引|d',
  /** Picture of the portrait, without its ending. */
  head: '头像ID|s',
  sceneModel: '场景模型ID|d',
  uiModel: '面板模型ID|d',
  bust: '半身像ID|s',
}) {
  /** An unknown look is the first one. */
  static queryByID(id: number): FeatureTpl | null {
    const looks = TplTable.getTbl(FeatureTpl);
    return looks.getTplInfo(id) ?? looks.getTplInfo(1);
  }
}
