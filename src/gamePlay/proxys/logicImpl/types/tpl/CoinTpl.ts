import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** The currencies. */
export class CoinTpl extends record('mydb_ziyuanmeiju_tbl', {
  id: 'ID|d',
  name: '资源说明|s',
  /** Stands for it: with its icon, name and tips. */
  item: '对应物品|d',
}) {
  static queryByID(id: number): CoinTpl | null {
    return TplTable.getTbl(CoinTpl).getTplInfo(id);
  }

  static queryByItem(item: number): CoinTpl | null {
    return TplTable.getTbl(CoinTpl).getFirstTplInfo({ item });
  }
}
