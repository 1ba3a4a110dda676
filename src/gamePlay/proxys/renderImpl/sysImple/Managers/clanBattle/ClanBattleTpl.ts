import { record, TplTable } from '#game';

/** Who holds the places that a guild can't fill. */
export class ClanBattleTpl extends record('mydb_guildWar_tbl_utf8', {
  id: '主键|d',
  clanLev: '公会等级|s',
  pos: '位置编号|d',
  cardInfo: '机器人阵容|s',
  robotCP: '机器人战斗力|d',
  robotName: '机器人名字|s',
  /** What a victory brings, by its difficulty. */
  simpleContr: '简单难度功勋|d',
  normalContr: '普通难度功勋|d',
  hardContr: '困难难度功勋|d',
}) {
  static queryById(id: number): ClanBattleTpl | null {
    return TplTable.getTbl(ClanBattleTpl).getTplInfo(id);
  }

  static at(clanLev: number, pos: number): ClanBattleTpl | null {
    return TplTable.getTbl(ClanBattleTpl).getFirstTplInfo({ clanLev: `${clanLev}`, pos });
  }
}
