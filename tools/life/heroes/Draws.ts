import { FRIENDSHIP, JADE, PLAIN_TICKET, RARE_TICKET, TICKET } from '#src/gamePlay/proxys/logicImpl/types/coins';
import { DrawCount } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/summon/DrawCount';
import type { Keeper } from '../Keeper';

const FRIENDS = 1;
const PLAIN = 2;
const RARE = 3;
/** The pools of camps begin there: the keeper calls heroes of the camp that lacks copies. */
const WISHES = 13;
const FAIRIES = 18;
const WISH_TICKET = 207013; // 祈愿笺
/** Pool, what pays, how many for one draw, and the camps that can be called. */
const pools = [
  [PLAIN, PLAIN_TICKET, 1, 0],
  [RARE, TICKET, 1, 0],
  [FAIRIES, RARE_TICKET, 5, 5],
  [WISHES, WISH_TICKET, 1, 4],
] as const;
/** Ten draws for jade leave enough for what is only sold for it. */
const SPARE_JADE = 4000;
const TEN_FRIENDS = 1000;
const ROOM = 12;

/** 鸣钟: every ticket at once, and jade that is left over. Most copies come from here. */
export class Draws {
  constructor(private readonly _keeper: Keeper) {}

  ring(): void {
    const { heroes } = this._keeper;
    for (const [pool, ticket, price, camps] of pools) {
      const choukatype = pool + Math.min(this._camp, camps);
      // The first one of a day is free.
      this._keeper.ask('3.62', { choukatype, counttype: DrawCount.ONE });
      const countNow = () => (this._keeper.count(ticket) >= 10 * price ? DrawCount.TEN : DrawCount.ONE);
      while (this._keeper.count(ticket) >= price && heroes.room > ROOM)
        if (!this._keeper.ask('3.62', { choukatype, counttype: countNow() })) break;
    }
    this._drawWith(RARE, JADE, SPARE_JADE);
    this._drawWith(FRIENDS, FRIENDSHIP, TEN_FRIENDS);
  }

  private _drawWith(choukatype: number, coin: number, least: number): void {
    while (this._keeper.count(coin) >= least && this._keeper.heroes.room > ROOM)
      if (!this._keeper.ask('3.62', { choukatype, counttype: DrawCount.TEN })) break;
  }

  private get _camp(): number {
    const { heroes, team } = this._keeper;
    team.choose();
    const ranked = [...team.favourites].sort((a, b) => heroes.starOf(b) - heroes.starOf(a));
    const wanted = ranked.find((hero) => heroes.copiesOf(hero) < 2) ?? ranked[0];
    return wanted ? heroes.campOf(wanted) : 0;
  }
}
