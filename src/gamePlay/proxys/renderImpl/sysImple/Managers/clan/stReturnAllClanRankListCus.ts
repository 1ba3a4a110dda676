/*
 * Rewrites the guild ranking message so that each guild's name carries its zone, worked out from
 * the guild's id.
 */
import type { ICmdCustomizer } from '#game';
import { StrTools } from '#game';
import type { stReturnAllClanRankList } from '#netData';

/** Marks each guild with its server. */
export class stReturnAllClanRankListCus implements ICmdCustomizer {
  /**
   * The answer is built anew from `infos` alone.
   */
  customizeBody({ infos }: stReturnAllClanRankList): stReturnAllClanRankList {
    return {
      infos: infos.map((clan) => ({
        ...clan,
        strClanName: StrTools.nameWithZone(clan.strClanName, 0, String(clan.clanID)),
      })),
    };
  }
}
