/*
 * Rewrites three server replies so that guild names carry the mark of their server. Each class
 * builds a new body from new rows and leaves the received one unchanged. A null body or a missing
 * list becomes an empty list, and fields other than the lists are not passed on.
 */
import type { Receives } from '#netData';
import { nameOfSect } from './ThreeRealmsTools';

type Named = { readonly sectID: number | string; readonly sectName: string };

/** With the marks of their servers; without any guilds there is nothing to change. */
const marked = <T extends Named>(rows: readonly T[] = []): T[] =>
  rows.map((row) => ({ ...row, sectName: nameOfSect(row.sectName, row.sectID) }));

export class QueryBattlefieldRankCus {
  customizeBody(body: Partial<Receives['5.13']> | null) {
    // A player's row is marked twice: the guild's name here, then the nickname below, with the id
    // of the same guild.
    const personalRankList = marked(body?.personalRankList);
    return {
      rankList: marked(body?.rankList),
      personalRankList: personalRankList.map((row) => ({ ...row, nickName: nameOfSect(row.nickName, row.sectID) })),
    };
  }
}

export class QueryRaceSignUpListCus {
  customizeBody(body: Partial<Receives['5.4']> | null) {
    return { sectList: marked(body?.sectList) };
  }
}

export class QuerySeasonHonorListCus {
  customizeBody(body: Partial<Receives['5.5']> | null) {
    return { topPromotedList: marked(body?.topPromotedList) };
  }
}
