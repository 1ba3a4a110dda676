/*
 * Finds charms by id, wherever they are. Those in the bag are kept here under their id as text,
 * and set replaces them all at once. Worn ones are read from the cards at each call, so a change
 * of a hero needs no update here.
 */
import type { Card } from '#game';
import { CardTool } from '#game';
import type { Int64, pbFateInfo } from '#netData';
import type { Charm } from './Charm';
import { readCharm, readCharms } from './Charm';

/** All charms: those in their bag, and those that heroes wear. */
export class FateStore {
  private _bag: ReadonlyMap<string, Charm> = new Map();

  set(infos: readonly pbFateInfo[]): void {
    this._bag = new Map(readCharms(infos).map((charm) => [`${charm.onlyId}`, charm]));
  }

  get bag(): readonly Charm[] {
    return [...this._bag.values()];
  }

  wearerOf(id: Int64): Card | null {
    return CardTool.getCards().find(({ Data }) => Data.fates?.some(({ onlyId }) => `${onlyId}` === `${id}`)) ?? null;
  }

  get worn(): readonly Charm[] {
    return CardTool.getCards().flatMap(({ Data }) => readCharms(Data.fates));
  }

  /** As it is now; null when it is gone. */
  find(id: Int64): Charm | null {
    // The bag is asked first, and heroes are searched only when it lacks the id.
    const inBag = this._bag.get(`${id}`);
    const worn = inBag ? null : this.wearerOf(id)?.Data.fates?.find(({ onlyId }) => `${onlyId}` === `${id}`);
    return inBag ?? (worn ? readCharm(worn) : null);
  }
}
