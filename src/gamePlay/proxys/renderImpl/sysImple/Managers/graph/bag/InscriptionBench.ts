/*
 * Upgrades inscriptions and turns unwanted ones into material. Each action looks up its pieces and
 * refuses before it touches the bag. After that it edits the bag and the pages together, sends the
 * whole state and reports heroes with a page as changed.
 */
import type { Int64 } from '#netData';
import type { Player } from '#sample';
import { once } from '#sample';
import type { InscriptionBag } from './InscriptionBag';
import { levelOf } from './InscriptionBag';
import type { InscriptionPages } from './InscriptionPages';
import { InscriptionRefusal } from './InscriptionRefusal';

/** By level: what the next one costs, and what resolving gives. */
const COSTS = ['206015_10|701001_12000', '206015_30|701001_48000', '206015_90|701001_180000'];
const YIELDS = [4, 20, 80, 260];
const DUST = 206015;
/** Further ones of it that an upgrade takes. */
const COPIES = 2;

/** Where inscriptions are raised and resolved. Both return the code of a refusal, or 0. */
export class InscriptionBench {
  constructor(
    private readonly _player: Player,
    private readonly _bag: InscriptionBag,
    private readonly _pages: InscriptionPages,
  ) {}

  tell(): void {
    this._player.send('3.161', { packageData: this._bag.all, pageData: this._pages.all });
  }

  raise(id: Int64): number {
    const one = this._bag.find(id);
    if (!one) return InscriptionRefusal.NOT_FOUND;
    // There are three costs for four levels, so the last level finds none and is refused.
    const cost = COSTS[levelOf(one)];
    if (!cost) return InscriptionRefusal.HIGHEST;
    const copies = this._bag.all.filter(
      (other) => other !== one && other.baseId === one.baseId && !this._pages.hasOn(other.onlyId),
    );
    // Copies are counted first, so nothing is paid when they are lacking.
    if (copies.length < COPIES || !this._player.pay(cost)) return InscriptionRefusal.TOO_FEW;
    for (const { onlyId } of copies.slice(0, COPIES)) this._remove(onlyId);
    this._bag.raise(one);
    this._player.did('graphUp');
    this._changed();
    return 0;
  }

  resolve(ids: readonly Int64[]): number {
    // All ids are looked up before anything is removed, so an id left in twice would be awarded
    // twice. Unknown ids drop out.
    const gone = once(ids).flatMap((id) => this._bag.find(id) ?? []);
    if (!gone.length) return InscriptionRefusal.NOT_FOUND;
    for (const { onlyId } of gone) this._remove(onlyId);
    // Two of the first level and one of the third give 4 + 4 + 80 = 88, so "206015_88".
    this._player.award(`${DUST}_${gone.reduce((sum, one) => sum + YIELDS[levelOf(one)], 0)}`);
    this._changed();
    return 0;
  }

  /**
   * A page that kept the id would point at a piece that the bag no longer finds.
   */
  private _remove(id: Int64): void {
    this._bag.remove(id);
    this._pages.takeOff(id);
  }

  private _changed(): void {
    this.tell();
    this._pages.strengthen();
  }
}
