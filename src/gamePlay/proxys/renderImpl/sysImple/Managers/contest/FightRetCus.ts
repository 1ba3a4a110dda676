/*
 * Swaps the raw `fightresult` of an answer for the `FightResult` that `pbFightResultCus` makes of
 * it, and passes the other fields on as they are.
 */
import type { pbFightResult } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import type { FightResult } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';
import { pbFightResultCus } from '#src/gamePlay/proxys/logicImpl/cmd/pbFightResultCus';

type Carrier = { readonly fightresult: pbFightResult | null };
type Carried<T extends Carrier> = Omit<T, 'fightresult'> & { readonly fightresult: FightResult | null };

/** The battle in an answer gets names to read. */
export class FightRetCus<T extends Carrier> implements ICmdCustomizer {
  customizeBody(body: T): Carried<T> {
    const { fightresult } = body;
    // Null stays null, as `&&` stops there; the spread makes a new object, so `body` keeps its raw
    // battle.
    return { ...body, fightresult: fightresult && new pbFightResultCus().customizeBody(fightresult) };
  }
}
