import type { Keeper } from '../Keeper';
import type { Hero } from './Roster';
import type { Stars } from './Stars';

const CAMPS = [0, 1, 2, 3, 4, 5, 6];
/** Below that the keeper makes room. */
const LITTLE = 40;
const VERY_LITTLE = 25;
const FULL = 15;
const MOST_PLACES = 200;
/** Plain heroes of each camp that stay as food for stars. */
const KEPT = 4;
const PLAIN = 4;
const READY = 5;
/** At once. */
const RAISED = 6;
const RESOLVED = 25;

/** Room for new heroes: spare ones become one with more stars, as food for later; the plainest go. */
export class Room {
  constructor(
    private readonly _keeper: Keeper,
    private readonly _stars: Stars,
  ) {}

  make(): void {
    const { heroes } = this._keeper;
    if (heroes.room < LITTLE) this._merge();
    if (heroes.room < FULL && this._keeper.role.heroPlaces.size < MOST_PLACES) this._keeper.ask('3.36');
    if (heroes.room < VERY_LITTLE) this._resolve();
  }

  private _merge(): void {
    const { heroes, role, spares } = this._keeper;
    const next = (): Hero | undefined =>
      CAMPS.flatMap((camp) => spares.of(camp, READY)).find(
        (hero) => role.heroes.has(hero.cardonlyid) && heroes.copiesOf(hero) > 1 && this._stars.raise(hero),
      );
    for (let i = 0; i < RAISED && next(); i++);
  }

  private _resolve(): void {
    const extra = CAMPS.flatMap((camp) => this._keeper.spares.of(camp, PLAIN).slice(KEPT));
    const cardonlyid = extra.slice(0, RESOLVED).map((hero) => hero.cardonlyid);
    if (cardonlyid.length) this._keeper.ask('3.79', { cardonlyid });
  }
}
