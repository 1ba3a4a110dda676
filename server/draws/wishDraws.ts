import type { Answers } from '../Answers';
import { event } from '../events/Events';
import type { Player } from '../Player';
import { DrawGoals } from './DrawGoals';
import { chancesOf, tellDraws, tellsOfDraws } from './pools';
import { WishPool } from './WishPool';

/** What else comes from these pools. */
const ADVANCE = 3;

interface DrawRules {
  /** The entry that runs it and has its goals. */
  readonly type: number;
  readonly subType: number;
  readonly pool: number;
  /** The parameter that says how many draws of a day jade may pay; 0 for none. */
  readonly jade?: number;
  drew?(draws: number): void;
}

/** An event with one pool, which brings a hero of the player's choice: all that its sample answers. */
export function wishDraws(
  player: Player,
  { type: window, subType, pool: type, jade = 0, drew }: DrawRules,
): Pick<Answers, 'login' | 'newDay' | '3.221' | '3.62' | '3.81'> {
  const run = event(player, window, subType, {
    waits: () => !draws.free,
    invites: () => draws.hasItems(type),
    over: () => {
      goals.over();
      pool.reset();
    },
  });
  const goals = new DrawGoals(player, run);
  const jadeLeft = (): number => (jade ? player.setting(jade) - draws.jade : 0);
  const pool = new WishPool(player, type, { others: chancesOf(player, ADVANCE), isOpen: () => run.isSeen, jadeLeft });
  const { draws } = pool;

  tellsOfDraws(player, () => ({
    infos: [
      {
        choukatype: type,
        freetimesused: draws.free,
        nextresettime: player.beginOf(player.today + 1),
        looptime: goals.count,
        dayrestime: jadeLeft(),
        oainstime: draws.since,
      },
    ],
    loopprizes: [{ type, ...goals.state }],
  }));

  return {
    login: () => draws.login(),
    newDay: () => {
      draws.newDay();
      tellDraws(player);
    },
    '3.221': ({ choukatype, selectid }) => {
      if (choukatype === type) pool.choose(selectid);
    },
    '3.62': ({ autosacrifice, choukatype, counttype }) => {
      if (choukatype !== type) return;
      draws.draw(type, counttype, autosacrifice, (count) => {
        goals.count += count;
        drew?.(count);
        tellDraws(player);
      });
    },
    '3.81': ({ lev, type: of }) => {
      if (of !== type) return;
      goals.claim(lev);
      tellDraws(player);
    },
  };
}
