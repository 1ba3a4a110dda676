import type { pbFightResult } from '#netData';
import type { ICmdCustomizer } from '#src/game/orv/netconnection/business/ICmdCustomizer';
import { nameOf } from './nameOf';

/** A battle with names to read. The message itself stays as it came: it can be sent again. */
export type FightResult = Omit<pbFightResult, 'attackername' | 'targetname'> & {
  readonly attackername: string;
  readonly targetname: string;
};

export class pbFightResultCus implements ICmdCustomizer {
  customizeBody(result: pbFightResult): FightResult {
    const { attackername, leftonlyid, targetname, rightonlyid } = result;
    return {
      ...result,
      attackername: nameOf(attackername, leftonlyid),
      targetname: nameOf(targetname, rightonlyid),
    };
  }
}
