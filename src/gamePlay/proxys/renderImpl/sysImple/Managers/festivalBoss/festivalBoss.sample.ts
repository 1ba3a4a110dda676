/*
 * Plays the server's part for the fair's boss. A request "28.150" buys or fights, and "28.151"
 * then tells the state. The player's best blow is kept here for the ranking, while the number of
 * battles is shared between servers and raises the level for everyone.
 */
import { event, numbers, rankBy, sample, sendPrize, Tries } from '#sample';
import { levelFor, RANKING, tries as rule } from './fairRules';

const WINDOW = 34;
const TAB = 110;
/** What "28.150" asks for. */
const Operation = { BUY: 0, FIGHT: 1 } as const;
/**
 * Sent as `errcode`; a purchase that succeeds sends 0.
 */
const Refusal = { CLOSED: 1, NO_BUYS: 2, NONE_LEFT: 3, POOR: 4 } as const;
/** Experience for each battle. */
const EACH = 10;
/** What all other players bring in a day. */
const DAILY = 1250;
const DAY = 86_400;
const LOOT = '400001_10|207006_1';

/** The boss of the lantern fair: battles of the players of all servers make everybody stronger, and the hardest blow counts. */
export default sample((player) => {
  const levels = player.table('mydb_xinyingxiongbuffboss_tbl');
  const tries = new Tries(player, rule);
  let best = 0;
  const run = event(player, WINDOW, TAB, {
    invites: () => tries.left > 0,
    // The prizes go out before `best` is reset, because the ranking reads it.
    over: () => {
      sendPrize(player, RANKING, run.name);
      if (best) player.did('bubble6');
      best = 0;
    },
  });
  rankBy(player, RANKING, () => best, { isBetweenServers: true });

  /** Battles of all players since the fair began, which may be on another day elsewhere. */
  const fair = () => player.everywhere.shared(`lanternFair ${run.begintime}`, () => ({ battles: 0 }));
  // Grows with time and with battles: half a day in, after 3 battles, it is 625 + 30 = 655. Times
  // are in seconds.
  const exp = (): number => Math.floor((DAILY * (player.now - run.begintime)) / DAY) + EACH * fair().battles;
  const level = (): number =>
    levelFor(
      exp(),
      levels.map((row) => ({ exp: row['累计经验值目标|d'], buffLev: row['增益等级|d'] })),
    );
  const tell = (): void => {
    // No event is running, so there is no state to tell.
    if (!run.id) return;
    player.send('28.151', {
      nowtimes: tries.used,
      buytimes: tries.bought,
      exp: exp(),
      bufflevel: level(),
      damage: best,
    });
  };
  const buy = (): number => {
    const bought = tries.buy();
    return { done: 0, none: Refusal.NO_BUYS, poor: Refusal.POOR }[bought];
  };
  const fight = (): void => {
    const row = levels.find((each) => each['增益等级|d'] === level());
    // The row is checked first, so a missing level costs no challenge.
    if (!row || !tries.take()) {
      player.send('28.150', { optype: Operation.FIGHT, errcode: Refusal.NONE_LEFT });
      return;
    }
    // Pairs of id and level; a missing level counts as 1.
    const statuses = numbers(row['增益状态赋予|s']).map(([id, lev = 1]) => [id, lev] as const);
    const { harm, record } = player.battle({ insid: row['生效副本ID|d'], statuses });
    player.send('28.150', { optype: Operation.FIGHT, damage: harm });
    // Made before the fight is played and asked after it; the blow and the battle count just if it
    // agrees, but the loot is given either way.
    const isCounted = run.watch();
    player.play(record, () => {
      if (isCounted()) {
        best = Math.max(best, harm);
        fair().battles++;
      }
      return { items: LOOT, result: { win: true }, tell };
    });
    // Tells the used challenge at once; the `tell` returned above is for the state after the
    // fight.
    tell();
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    '28.150': ({ optype }) => {
      if (!run.id) player.send('28.150', { optype, errcode: Refusal.CLOSED });
      else if (optype === Operation.FIGHT) fight();
      else if (optype === Operation.BUY) {
        // The answer goes first, then the new counts, also after a refusal.
        player.send('28.150', { optype, errcode: buy() });
        tell();
      }
    },
  };
});
