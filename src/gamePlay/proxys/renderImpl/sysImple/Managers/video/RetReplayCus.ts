import type { FightResult, ICmdCustomizer } from '#game';
import { pbFightResultCus } from '#game';
import type { pbFightRecordReplay } from '#netData';

export type Replay = Omit<pbFightRecordReplay, 'fightrecord'> & { readonly fightrecord: FightResult | null };

/** A stored battle gets names to read, as others have them. */
export class RetReplayCus implements ICmdCustomizer {
  customizeBody(replay: pbFightRecordReplay): Replay {
    const { fightrecord } = replay;
    return { ...replay, fightrecord: fightrecord && new pbFightResultCus().customizeBody(fightrecord) };
  }
}
