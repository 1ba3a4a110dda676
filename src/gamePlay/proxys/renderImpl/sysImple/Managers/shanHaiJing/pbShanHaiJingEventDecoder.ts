/*
 * Copies the message into a new object whose reward is turned into client item records; the other
 * fields pass through as they came.
 */
import type { ICmdCustomizer, ItemRecord } from '#game';
import { QueryTools } from '#game';
import type { pbShanHaiJingEvent } from '#netData';

/** Its reward as the client knows items. */
export type TravelNews = Omit<pbShanHaiJingEvent, 'reward'> & { readonly reward: readonly ItemRecord[] };

export class pbShanHaiJingEventDecoder implements ICmdCustomizer {
  customizeBody(body: pbShanHaiJingEvent): TravelNews {
    return { ...body, reward: QueryTools.genItemFromServer(body.reward) };
  }
}
