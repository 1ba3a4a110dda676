import type { FightResult, ICmdCustomizer } from '#game';
import { FightRetCus } from '#game';
import type { pbLeiTaiFightResult, pbLeiTaiSingleFightResult } from '#netData';

/** One fight of a series; a side without a line-up has lost without one. */
export interface Bouted extends Omit<pbLeiTaiFightResult, 'fresult'> {
  readonly fresult: { readonly resulttype: number; readonly fightresult: FightResult | null } | null;
}

export class FightResCus implements ICmdCustomizer {
  customizeBody({ fresult, resultid }: pbLeiTaiFightResult): Bouted {
    return { resultid, fresult: fresult && new FightRetCus<pbLeiTaiSingleFightResult>().customizeBody(fresult) };
  }
}
