import type { Keeper } from '../Keeper';
import type { Hero } from './Roster';

/** Heroes gain levels and ranks. */
export class Levels {
  constructor(private readonly _keeper: Keeper) {}

  /** A step for whoever is behind, as long as somebody can take one. */
  grow(fighters: readonly Hero[] = this._keeper.team.fighters): void {
    const { role } = this._keeper;
    const levelOf = ({ cardonlyid }: Hero): number => role.heroes.get(cardonlyid)?.lev ?? 0;
    while ([...fighters].sort((a, b) => levelOf(a) - levelOf(b)).some((hero) => this._step(hero)));
  }

  private _step({ cardonlyid }: Hero): boolean {
    const { heroes } = this._keeper.role;
    const { insqua, lev } = heroes.get(cardonlyid)!;
    this._keeper.ask('3.32', { cardonlyid, lev: lev + 1 });
    // Without a level it is the rank that rises.
    this._keeper.ask('3.32', { cardonlyid });
    const now = heroes.get(cardonlyid)!;
    return now.lev > lev || now.insqua > insqua;
  }
}
