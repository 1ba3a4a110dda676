import { record, TplTable, VCus } from '#game';

/** What a place among those who hurt a boss brings. */
export class ClanSecretRankTpl extends record('mydb_mijingpaihang_tbl', {
  id: 'ID|d',
  /** The last place that the row is for. */
  rank: '名次|d',
  city: '章节|d',
  rankRwds: ['奖励内容|s', VCus.splitAsItems],
}) {
  static ofRealm(realm: number): ClanSecretRankTpl[] {
    return TplTable.getTbl(ClanSecretRankTpl)
      .getFlattenList()
      .filter(({ city }) => city === realm);
  }
}
