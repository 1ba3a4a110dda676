/*
 * Plays the server's side of the draw for one player. A '28.125' request either turns cards, which
 * pays the cost and puts the prizes into `waiting`, or claims them, which empties that entry and
 * awards them. `log` remembers what was drawn, whether claimed or not. After each success `tell`
 * sends the state of all pools as '28.126', as it does at login and when the event ends.
 */
import type { Chance, Row } from '#sample';
import { asList, draw, event, numbers, postOf, sample } from '#sample';
import { cardChances } from './cardChances';

type Pool = Row<'mydb_jieriduobao_tbl'>;
type Prize = Pick<Chance, 'count' | 'item'>;

const FEST = 11;
const DRAWS = 101;
const Oper = { DRAW: 0, CLAIM: 1 } as const;
const Ret = { DONE: 0, CLOSED: 1, WAITS: 2, SHORT: 3, NOTHING: 4, ERROR: 5, CLAIMED: 6, FULL: 7 } as const;
/** Cards on the table. */
const CARDS = 8;
const REMEMBERED = 50;

const prizesIn = (text: string): Prize[] => numbers(text).map(([item, count]) => ({ item, count }));
const listed = (prizes: readonly Prize[]): string => prizes.map(({ count, item }) => `${item}_${count}`).join('|');

/**
 * The classes go in best first, because `cardChances` weighs them by position: four prizes in the
 * second class get 8 / 4 = 2 each.
 */
const chancesOf = (pool: Pool): Chance[] =>
  cardChances([pool['一等奖展示|s'], pool['二等奖展示|s'], pool['三等奖展示|s'], pool['普通奖励展示|s']]);

/** Cards that are turned for lanterns; what they show waits until the player takes it. */
export default sample((player) => {
  const pools = player.table('mydb_jieriduobao_tbl');
  // Both maps go by the pool's type. An entry here means unclaimed prizes, and it blocks the next
  // draw from that pool.
  const waiting = new Map<number, Prize[]>();
  const log = new Map<number, Prize[]>();
  const waitsIn = (type: number): Prize[] => waiting.get(type) ?? [];

  const run = event(player, FEST, DRAWS, {
    waits: () => pools.some((pool) => waitsIn(pool['类型|d']).length > 0),
    // Uses `run` and `tell`, which are set only after `event` has returned, so it can't be called
    // during that call. The letter is put together before the maps are cleared, and without
    // leftovers none is sent.
    over: () => {
      const items = listed([...waiting.values()].flat());
      if (items)
        postOf(player).send(player, { title: run.name, text: '灯会散了，水上还漂着你的东西，随信送到。', items });
      waiting.clear();
      log.clear();
      tell();
    },
  });
  const tell = (): void =>
    player.send('28.126', {
      openday: run.day,
      syncInfos: pools.map((pool) => {
        const type = pool['类型|d'];
        const [rewardinfos, loginfos] = [waitsIn(type), log.get(type) ?? []].map((list) => asList(listed(list)));
        return { qxzqtype: type, rewardinfos, loginfos };
      }),
    });

  const turn = (pool: Pool): number => {
    const type = pool['类型|d'];
    // Comes before the payment: a second draw would overwrite prizes that nobody has taken yet.
    if (waitsIn(type).length) return Ret.WAITS;
    const [cost] = prizesIn(pool['单次开奖消耗|s']);
    // The smallest limit wins: with 9 items at a cost of 2 and a pool maximum of 10, min(8, 10, 4)
    // gives 4 cards for 8 items.
    const cards = Math.min(CARDS, pool['一次性最大开奖数量|d'], Math.floor(player.count(cost.item) / cost.count));
    if (!cards || !player.pay(`${cost.item}_${cost.count * cards}`)) return Ret.SHORT;
    const chances = chancesOf(pool);
    const prizes = Array.from({ length: cards }, () => draw(chances, Math.random()));
    waiting.set(type, prizes);
    // Drops the oldest beyond 50: 46 entries and 8 new ones make 54, so the first 4 go.
    log.set(type, [...(log.get(type) ?? []), ...prizes].slice(-REMEMBERED));
    return Ret.DONE;
  };
  const claim = (type: number): number => {
    const prizes = waitsIn(type);
    if (!prizes.length) return Ret.NOTHING;
    const items = listed(prizes);
    // Checked before anything is removed, so with a full bag the prizes go on waiting and can be
    // claimed later.
    if (!player.hasRoomFor(items)) return Ret.FULL;
    waiting.delete(type);
    player.award(items);
    return Ret.CLAIMED;
  };

  return {
    opensWith: run,
    login: tell,
    '28.125': ({ opttype, qxzqtype }) => {
      const pool = pools.find((row) => row['类型|d'] === qxzqtype);
      const isKnown = pool && (opttype === Oper.DRAW || opttype === Oper.CLAIM);
      // A closed event is answered first, even if the pool or operation is unknown as well.
      const code = !run.id ? Ret.CLOSED : !isKnown ? Ret.ERROR : opttype === Oper.DRAW ? turn(pool) : claim(qxzqtype);
      const items = code === Ret.DONE ? asList(listed(waitsIn(qxzqtype))) : [];
      if (code === Ret.CLAIMED) tell();
      player.result('28.125', code, { parm1: opttype, parm2: qxzqtype, items });
      if (code === Ret.DONE) tell();
    },
  };
});
