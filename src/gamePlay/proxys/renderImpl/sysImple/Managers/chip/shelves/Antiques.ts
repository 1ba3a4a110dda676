import type { Int64 } from '#netData';
import type { Player } from '#sample';
import { once } from '#sample';
import type { Antique } from '../ChipSmith';
import { ChipSmith } from '../ChipSmith';

export type { Antique };
export const FREE = { cardonlyid: 0, posx: -1, posy: -1 };

/** All antiques of a player. */
export class Antiques {
  readonly smith = new ChipSmith(this._player);
  readonly all = new Map<string, Antique>();
  /** Those that heroes have, until something changes: strength asks for them after each request. */
  private _held: readonly Antique[] | null = null;
  lastId = 0;
  // What the exchange of antiques needs.
  readonly offered = {
    held: 0,
    find: (onlyid: number) => this.find(onlyid),
    replace: (onlyid: number, baseid: number | null) => {
      const antique = this.find(onlyid);
      if (!antique) return;
      if (baseid) this.change([this.smith.turned(antique, baseid)]);
      else {
        this.drop([antique]);
        this.tell();
      }
    },
  };

  constructor(private readonly _player: Player) {}

  tell(): void {
    this._player.send('3.178', { iteminfos: [...this.all.values()] });
  }

  /** Changes antiques, tells of them, and counts anew the heroes whom that makes stronger or weaker. */
  change(antiques: readonly Antique[]): void {
    const heroes = new Set<number>();
    this._held = null;
    for (const antique of antiques) {
      for (const each of [antique, this.all.get(`${antique.onlyid}`)])
        if (each?.cardonlyid) heroes.add(each.cardonlyid);
      this.all.set(`${antique.onlyid}`, antique);
    }
    this.tell();
    for (const hero of heroes) this._player.strengthChanged(hero);
  }

  drop(antiques: readonly Antique[]): void {
    this._held = null;
    for (const { onlyid } of antiques) this.all.delete(`${onlyid}`);
  }

  find(id: Int64): Antique | undefined {
    return this.all.get(`${id}`);
  }

  /** All that a request names; undefined when one is missing. */
  findAll(ids: readonly Int64[]): Antique[] | undefined {
    const antiques = once(ids).flatMap((id) => this.find(id) ?? []);
    return antiques.length === ids.length && !antiques.some((each) => this.isHeld(each)) ? antiques : undefined;
  }

  isHeld({ onlyid }: Antique): boolean {
    return this.offered.held !== 0 && Number(onlyid) === this.offered.held;
  }

  heldBy(hero: number): Antique[] {
    this._held ??= [...this.all.values()].filter(({ cardonlyid }) => cardonlyid);
    return this._held.filter(({ cardonlyid }) => hero > 0 && cardonlyid === hero);
  }
}
