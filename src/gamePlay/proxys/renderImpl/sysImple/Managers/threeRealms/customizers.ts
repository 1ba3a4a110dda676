/*
 * Rewrites the names in three kinds of server messages before they are used, by passing each name
 * and its guild's id through `nameOfSect`. Messages are copied, not changed in place.
 */
import type { Receives } from '#netData';
import { nameOfSect } from './ThreeRealmsTools';

/** Guilds and players with the marks of their servers. Empty lists stay as they are. */
export class QueryBattlefieldRankCus {
  customizeBody(body: Partial<Receives['5.13']>) {
    const { personalRankList, rankList } = body;
    // Spreading `undefined` or 0 adds nothing, so a missing or empty list keeps whatever `body`
    // had. Personal rows get both names marked, with the same `sectID`.
    return {
      ...body,
      ...(rankList?.length && { rankList: rankList.map(marked) }),
      ...(personalRankList?.length && {
        personalRankList: personalRankList.map((row) => ({
          ...marked(row),
          nickName: nameOfSect(row.nickName, row.sectID),
        })),
      }),
    };
  }
}

export class QueryRaceSignUpListCus {
  customizeBody(body: Partial<Receives['5.4']>) {
    return body.sectList?.length ? { ...body, sectList: body.sectList.map(marked) } : body;
  }
}

export class QuerySeasonHonorListCus {
  customizeBody(body: Partial<Receives['5.5']>) {
    const { topPromotedList } = body;
    return topPromotedList?.length ? { ...body, topPromotedList: topPromotedList.map(marked) } : body;
  }
}

/**
 * Defined below its users, which works because they call it only when a message arrives, after the
 * module has loaded.
 */
const marked = <T extends { readonly sectID: number | string; readonly sectName: string }>(row: T): T => ({
  ...row,
  sectName: nameOfSect(row.sectName, row.sectID),
});
