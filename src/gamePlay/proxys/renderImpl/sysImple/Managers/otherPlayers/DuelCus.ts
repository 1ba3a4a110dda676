/*
 * Converts the answer to a duel query: the record goes through pbFightResultCus, the other
 * player's display through DisInfoCus, and the remaining fields pass unchanged.
 */
import type { FightResult, ICmdCustomizer } from '#game';
import { pbFightResultCus } from '#game';
import type { pbQueryPlayFightRet } from '#netData';
import type { DisInfo } from './DisInfoCus';
import { DisInfoCus } from './DisInfoCus';

/** A duel between two players, with names to read. */
export interface Duel extends Omit<pbQueryPlayFightRet, 'fightrecord' | 'tardisplayinfo'> {
  /**
   * Null when the message brings no record, as the converter is then skipped.
   */
  readonly fightrecord: FightResult | null;
  readonly tardisplayinfo: DisInfo | null;
}

export class DuelCus implements ICmdCustomizer {
  customizeBody({ fightrecord, tardisplayinfo, ...duel }: pbQueryPlayFightRet): Duel {
    return {
      ...duel,
      fightrecord: fightrecord && new pbFightResultCus().customizeBody(fightrecord),
      tardisplayinfo: tardisplayinfo && new DisInfoCus().customizeBody(tardisplayinfo),
    };
  }
}
