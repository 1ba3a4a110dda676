import { record, TplTable } from '#game';

/** What it takes to found a guild. The first row holds it all. */
export class ClanTpl extends record('mydb_clan_tbl_utf8', {
  id: 'Index|d',
  reqVip: 'NeedVipLevel|s',
  reqYB: 'NeedYB|d',
  award: 'GivePoint|s',
  /** Manifestos to begin with, joined by "|". */
  notice: '公会宣言|s',
  adv: '发布广告|s',
}) {
  static queryByID(id: number): ClanTpl | null {
    return TplTable.getTbl(ClanTpl).getTplInfo(id);
  }
}
