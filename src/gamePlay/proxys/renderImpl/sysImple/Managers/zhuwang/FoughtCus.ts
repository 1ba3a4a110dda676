import type { FightResult } from '#game';
import { pbFightResultCus } from '#game';
import type { pbZhuwangResult } from '#netData';

/** The fights of a series get names to read. */
export class FoughtCus {
  customizeBody(body: pbZhuwangResult) {
    const fights = body.fights.map((fight): FightResult => new pbFightResultCus().customizeBody(fight));
    return { ...body, fights };
  }
}

export type Fought = ReturnType<FoughtCus['customizeBody']>;
