/*
 * Decodes the answer that brings a recorded battle, passing the battle through `pbFightResultCus`
 * and copying the other fields.
 */
import type { FightResult, ICmdCustomizer } from '#game';
import { pbFightResultCus } from '#game';
import type { pbClQueryFightRecord } from '#netData';

export type FightRecordRet = Omit<pbClQueryFightRecord, 'fightrecord'> & { readonly fightrecord: FightResult | null };

/** The battle gets names to read. */
export class RecordRetCus implements ICmdCustomizer {
  customizeBody(answer: pbClQueryFightRecord): FightRecordRet {
    const { fightrecord } = answer;
    // A missing battle stays as it is and isn't decoded.
    return { ...answer, fightrecord: fightrecord && new pbFightResultCus().customizeBody(fightrecord) };
  }
}
