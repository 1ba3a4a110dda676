import type { FightResult } from '#game';
import { pbFightResultCus } from '#game';
import type { pbMultiFightRet } from '#netData';

/** Battles of several teams, each as a single one comes. */
export class pbMultiFightCus {
  customizeBody({ fights, thecode }: pbMultiFightRet): {
    readonly thecode: number;
    readonly fights: readonly FightResult[];
  } {
    const cus = new pbFightResultCus();
    return { thecode, fights: fights.map((fight) => cus.customizeBody(fight)) };
  }
}
