import type { Hero } from '../heroes/Roster';
import type { Keeper } from '../Keeper';

const FREE = 0;

/** 跑商订单: whoever fits runs them, the plainest first. */
export class Errands {
  constructor(private readonly _keeper: Keeper) {}

  play(): void {
    const { role } = this._keeper;
    for (const { nID, nSec } of this._orders) if (nSec && nSec <= role.now) this._keeper.ask('9.17', { nIDs: [nID] });
    for (const { heros, nID } of this._orders) {
      const order = role.row('mydb_waimaidingdan_tbl', nID);
      if (!order || heros.length) continue;
      const cardonlyids = this._runnersFor(order['英雄星级要求|d'], order['伙伴类型要求|s'].split('|').filter(Boolean));
      if (cardonlyids.length) this._keeper.ask('9.16', { nID, cardonlyids });
    }
    this._keeper.ask('9.15', { rType: FREE });
  }

  private get _orders() {
    return this._keeper.heard('9.14')?.infos ?? [];
  }

  /** One for each job that is asked for; anybody if none is. */
  private _runnersFor(star: number, jobs: readonly string[]): number[] {
    const { heroes } = this._keeper;
    const away = new Set(this._orders.flatMap(({ heros }) => heros));
    const free = heroes.all
      .filter((hero) => heroes.starOf(hero) >= star && !away.has(hero.cardonlyid))
      .sort((a, b) => heroes.starOf(a) - heroes.starOf(b));
    const chosen = new Set<Hero>();
    for (const job of jobs) {
      const fit = free.find((hero) => `${heroes.jobOf(hero)}` === job && !chosen.has(hero));
      if (fit) chosen.add(fit);
    }
    const runners = chosen.size ? [...chosen] : free.slice(0, 1);
    return runners.map(({ cardonlyid }) => cardonlyid);
  }
}
