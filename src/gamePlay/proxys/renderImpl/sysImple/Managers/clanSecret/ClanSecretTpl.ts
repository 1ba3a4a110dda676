import { record, TplTable } from '#game';

/** A place where a guild can wake a boss. */
export class ClanSecretTpl extends record('mydb_jiazumijing_tbl', {
  id: 'ID|d',
  name: '名字|s',
  /** Its figure, a row of looks. */
  pic: '立绘|d',
  city: '地区|s',
  /** What all messages call it. */
  camp: '阵营|d',
  icon: '图标|s',
}) {
  static queryAll(): readonly ClanSecretTpl[] {
    return TplTable.getTbl(ClanSecretTpl).getFlattenList();
  }
}
