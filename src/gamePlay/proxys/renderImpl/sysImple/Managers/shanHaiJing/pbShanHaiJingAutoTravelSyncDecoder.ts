import type { ICmdCustomizer, ItemRecord } from '#game';
import { QueryTools } from '#game';
import type { pbShanHaiJingAutoTravelSync } from '#netData';

/** What has come together so far as the client knows items. */
export type AutoTravel = Omit<pbShanHaiJingAutoTravelSync, 'rewardsinfo'> & {
  readonly rewardsinfo: readonly ItemRecord[];
};

export class pbShanHaiJingAutoTravelSyncDecoder implements ICmdCustomizer {
  customizeBody(body: pbShanHaiJingAutoTravelSync): AutoTravel {
    return { ...body, rewardsinfo: QueryTools.genItemFromServer(body.rewardsinfo) };
  }
}
