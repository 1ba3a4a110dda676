import type { stBaseItemInfo } from '#netData';
import { asList, BeastHunt, cashIn, dayOf, event, fenOf, oneOf, postOf, rankBy, sample, sendPrize } from '#sample';

const TYPE = 75;
const BEAST = 207;
const DAMAGE = 208;
const SHELF = 209;
const TOKEN = 673400;
const GIFTS = 212;
const PASS = 27;
const RANKING = 67342001;
/** Codes of "28.222". */
const Ret = { CLOSED: 1, NONE_LEFT: 2, ALL_GONE: 3 } as const;
const FEN = 100;

/** A beast that wants sugar: it is chased for luck, and gives something back to those who recharge. */
export default sample((player) => {
  const shelf = event(player, TYPE, SHELF, { over: () => cashIn(player, TOKEN) });
  event(player, TYPE, DAMAGE, { waits: () => hunt.waits, invites: () => hunt.invites });
  const beast = event(player, TYPE, BEAST, {
    waits: () => hunt.waits,
    invites: () => hunt.invites,
    over: () => {
      sendPrize(player, RANKING, beast.name);
      hunt.over();
    },
  });
  const hunt = new BeastHunt(player, beast, {
    name: 'luck',
    answers: '16.102',
    pass: PASS,
    levels: player.table('mydb_furuinianshou_tbl'),
    tiers: player.table('mydb_furuinianshoushanghai_tbl'),
  });
  rankBy(player, RANKING, () => hunt.harm);

  let won: stBaseItemInfo[] = [];
  /** Draws that were paid for. */
  let draws = 0;
  /** Fen by days. */
  const paid = new Map<number, number>();
  const song = event(player, TYPE, GIFTS, {
    waits: () => draws > 0,
    over: () => {
      mailRest();
      won = [];
      paid.clear();
    },
  });
  const rowNow = () => {
    const rows = player.table('mydb_furuichoujiang_tbl');
    return rows.find((row) => row['活动主id|d'] === song.id) ?? rows[0];
  };
  /** Boxes that are still full; the last one held the grand prize, too. */
  const left = () => Math.max(0, asList(rowNow()['随机池1|s']).length - won.length);
  const isLastDay = (day = player.today) => player.beginOf(day + 1) >= song.endtime;
  /** How many draws that day's money has brought, and what the next one asks for. */
  const earnedOn = (day: number): number => {
    const fen = paid.get(day) ?? 0;
    const [ordinary, last] = prices();
    return isLastDay(day) ? Math.floor(fen / last) : Number(fen >= ordinary);
  };
  const prices = () =>
    rowNow()
      ['每日抽奖累充金额|s'].split('|')
      .map((yuan) => Number(yuan) * FEN);
  const mailRest = (): void => {
    const items = Array.from({ length: draws }, draw).filter(Boolean).join('|');
    const text = '它走之前数了数，还欠你几份，随信送到。';
    if (items) postOf(player).send(player, { title: song.name, text, items });
    draws = 0;
  };
  /** Gives what came out of a box; '' when all are empty. */
  function draw(): string {
    const pool = asList(rowNow()['随机池1|s']);
    // There may be two of a kind.
    for (const { itemcount, itemid } of won) {
      const at = pool.findIndex((prize) => prize.itemid === itemid && prize.itemcount === itemcount);
      if (at >= 0) pool.splice(at, 1);
    }
    const prize = oneOf(pool);
    if (!prize) return '';
    const prizes = pool.length > 1 ? [prize] : [prize, ...asList(rowNow()['终极大奖|s'])];
    won.push(...prizes);
    return prizes.map(({ itemcount, itemid }) => `${itemid}_${itemcount}`).join('|');
  }
  const state = () => ({
    islastday: isLastDay(),
    lotterycount: draws,
    // One left over from another day doesn't use up that of today.
    islottery: earnedOn(player.today) > 0 && !draws,
    jilu: { playerPrize: [...won] },
  });
  const tell = () => {
    hunt.tell();
    if (song.id) player.send('28.223', state());
  };
  return {
    opensWith: { '16.101': beast, '28.222': song },
    login: tell,
    newDay: () => {
      // Letters may bring tokens when the shelf has closed.
      if (!shelf.id) cashIn(player, TOKEN);
      tell();
    },
    lacks: () => {
      if (!song.isEnding) return [];
      // What is in the boxes that are still full then.
      mailRest();
      const day = dayOf(song.endtime) - 1;
      const [, price] = prices();
      return Array.from({ length: left() }, (_, i) => ({
        fen: price * (earnedOn(day) + i + 1) - (paid.get(day) ?? 0),
        items: draw(),
      }));
    },
    paid: (recharge, _, ordered) => {
      const money = fenOf(player, recharge);
      if (!song.id || !money || ordered < song.begintime) return;
      const day = dayOf(ordered);
      const before = earnedOn(day);
      paid.set(day, (paid.get(day) ?? 0) + money);
      draws = Math.min(left(), draws + earnedOn(day) - before);
      player.send('28.223', state());
    },
    '16.101': (request) => hunt.answer(request),
    '28.222': () => {
      const errcode = !song.id ? Ret.CLOSED : !left() ? Ret.ALL_GONE : draws ? 0 : Ret.NONE_LEFT;
      if (!errcode) {
        draws--;
        player.gain(draw());
      }
      player.send('28.222', errcode ? { errcode } : state());
    },
  };
});
