/*
 * Holds the cards for sharing and picks them by kind and by the game's own appID: one at random
 * for the game club, one by position for the boss cave.
 */
import { oneOf, record, TplTable } from '#game';
import { LoginInfo } from '#src/game/orv/login/business/LoginInfo';

/** A picture and title to share. */
export class FenXiangTuPianTpl extends record('mydb_fenxiangtupian_tbl', {
  id: 'id|d',
  type: '类型|d',
  title: '分享标题|s',
  imageUrl: '图片地址|s',
  imageUrlId: '图片编号|s',
  gameid: 'gameid|s',
}) {
  static readonly shareType = { gameClub: 1, bossCave: 2 } as const;

  private static _of(kind: number): readonly FenXiangTuPianTpl[] {
    return TplTable.getTbl(FenXiangTuPianTpl)
      .getAll()
      .filter(({ gameid, type }) => type === kind && gameid === LoginInfo.appID);
  }

  /** Any of them; null when the game has none. */
  static randomFenXiangTuPianTpl(): FenXiangTuPianTpl | null {
    const cards = FenXiangTuPianTpl._of(FenXiangTuPianTpl.shareType.gameClub);
    return oneOf(cards) ?? null;
  }

  /**
   * The index counts within the filtered rows and has nothing to do with their ids: with two such
   * rows, 1 gives the second and 2 gives null.
   */
  static bossCaveShare(index = 0): FenXiangTuPianTpl | null {
    return FenXiangTuPianTpl._of(FenXiangTuPianTpl.shareType.bossCave)[index] ?? null;
  }
}
