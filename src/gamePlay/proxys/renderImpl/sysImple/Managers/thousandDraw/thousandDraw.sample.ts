import type { Chance } from '#sample';
import { chancesOf, draw, event, postOf, sample } from '#sample';
import { QianChouOperate } from './QianChouOperate';

const { LOTTERY, RECEIVE, RESET, TIHUAN } = QianChouOperate;
const TYPE = 73;
const DRAWS = 194;
const TASKS = 195;
const PRICE = 67206001; // 递出一叠千帖要用的千帖分
const OFFER = 67206002; // 领走一组之后，礼包还卖多少秒
const POINTS = 701178;
const GIFT = 67206061;
/** The pool of the bell that answers. */
const BELL = 3;
const HERO = 7;
const RARE = 3;
const SLOTS = 4;
const TEN = 10;
const NOBODY = -1;
const Ret = { CLOSED: 1, SHORT: 2, EARLY: 3, FULL: 4, OVER: 5 } as const;
type Ten = readonly Chance[];

/** Ten draws at a time for four slots, one of which the player keeps. */
export default sample((player) => {
  const chances = chancesOf(player, BELL);
  const qualityOf = ({ item }: Chance): number => {
    const row = player.row('mydb_item_base_tbl_utf8', item);
    return row?.['type|d'] === HERO ? row['quality|d'] + 1 : 0;
  };
  /** One of them is among each ten. */
  const heroes = chances.filter((chance) => qualityOf(chance) > RARE);
  let slots: Ten[] = [];
  let waiting: Ten | null = null;
  let kept = NOBODY;
  let hasGift = false;
  /** The second until which the gift is sold, once a slot was kept. */
  let offerEnds = 0;

  const mayKeep = (): boolean => slots.length === SLOTS && (kept === NOBODY || hasGift);
  const empty = (): void => {
    slots = [];
    waiting = null;
    kept = NOBODY;
    hasGift = false;
    offerEnds = 0;
  };
  const itemsOf = (ten: Ten): string => ten.map(({ count, item }) => `${item}_${count}`).join('|');
  const bestTen = (): Ten => {
    const worth = (ten: Ten): number => ten.reduce((sum, prize) => sum + 10 ** qualityOf(prize), 0);
    return [...slots, ...(waiting ? [waiting] : [])].sort((a, b) => worth(b) - worth(a))[0] ?? [];
  };
  const run = event(player, TYPE, DRAWS, {
    waits: mayKeep,
    invites: () => kept === NOBODY && player.count(POINTS) >= player.setting(PRICE),
    over: () => {
      // Who forgot to choose gets the best, however few there are, and once more for the gift: it may be the same one again.
      const best = bestTen();
      const text = '千帖已经收摊。你没来得及选，掌柜替你挑了最好的一组。';
      const choices = best.length ? Number(kept === NOBODY) + Number(hasGift) : 0;
      for (let i = 0; i < choices; i++) postOf(player).send(player, { title: run.name, text, items: itemsOf(best) });
      empty();
    },
  });
  event(player, TYPE, TASKS);

  const told = (ten: Ten) => ({ item: ten.map(({ item }) => item), operItems: ten.map(({ count }) => count) });
  const tell = (): void =>
    player.send('28.241', {
      infos: slots.map(told),
      newinfo: waiting ? told(waiting) : undefined,
      receive: kept,
      count: slots.length,
      time: offerEnds,
      buygift: hasGift,
    });

  const drawTen = (): number => {
    if (kept !== NOBODY) return Ret.OVER;
    if (!player.pay(`${POINTS}_${player.setting(PRICE)}`)) return Ret.SHORT;
    const ten = Array.from({ length: TEN }, (_, i) => draw(i ? chances : heroes, Math.random()));
    if (slots.length < SLOTS) slots.push(ten);
    else waiting = ten;
    return 0;
  };
  const replace = (pos: number): number => {
    if (!waiting || !slots[pos]) return Ret.EARLY;
    slots[pos] = waiting;
    waiting = null;
    return 0;
  };
  const keep = (pos: number): number => {
    const ten = slots[pos];
    if (!ten || slots.length < SLOTS) return Ret.EARLY;
    if (!mayKeep()) return Ret.OVER;
    const places = player.heroPlaces.size - player.heroes.size;
    if (places < ten.filter(qualityOf).length || !ten.every(({ count, item }) => player.hasRoom(item, count)))
      return Ret.FULL;
    if (kept !== NOBODY) hasGift = false;
    kept = pos;
    waiting = null;
    // Nobody waits for a gift that was bought already.
    offerEnds = player.sells(GIFT) ? Math.min(run.endtime, player.now + player.setting(OFFER)) : 0;
    player.award(itemsOf(ten));
    return 0;
  };
  const reset = (): number => {
    if (!hasGift || kept === NOBODY) return Ret.OVER;
    empty();
    return 0;
  };
  const act = (operate: number, pos: number): number => {
    if (!run.id) return Ret.CLOSED;
    if (operate === LOTTERY) return drawTen();
    if (operate === TIHUAN) return replace(pos);
    if (operate === RECEIVE) return keep(pos);
    return operate === RESET ? reset() : Ret.CLOSED;
  };

  return {
    opensWith: run,
    login: tell,
    newDay: tell,
    sells: (recharge) => {
      if (recharge !== GIFT) return true;
      if (!run.id || hasGift || (offerEnds && player.now >= offerEnds)) return false;
      return { until: offerEnds || run.endtime, items: itemsOf(bestTen()) };
    },
    paid: (recharge) => {
      if (recharge !== GIFT) return;
      hasGift = true;
      tell();
    },
    '28.240': ({ operate, pos }) => {
      const thecode = act(operate, pos);
      tell();
      player.send('28.242', { operate, pos, thecode });
    },
  };
});
