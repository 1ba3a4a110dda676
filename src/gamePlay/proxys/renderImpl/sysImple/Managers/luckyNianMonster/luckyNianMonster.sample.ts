import type { stBaseItemInfo } from '#netData';
import { asList, BeastHunt, cashIn, event, oneOf, postOf, rankBy, sample, sendPrize } from '#sample';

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
  /** Draws that were paid for; yuan of the day, and draws that these brought. */
  let draws = 0;
  let paid = 0;
  let earned = 0;
  const song = event(player, TYPE, GIFTS, {
    waits: () => draws > 0,
    over: () => {
      const items = Array.from({ length: draws }, draw).flat().filter(Boolean).join('|');
      const text = '它走之前数了数，还欠你几份，随信送到。';
      if (items) postOf(player).send(player, { title: song.name, text, items });
      won = [];
      draws = 0;
    },
  });
  const rowNow = () => {
    const rows = player.table('mydb_furuichoujiang_tbl');
    return rows.find((row) => row['活动主id|d'] === song.id) ?? rows[0];
  };
  /** Boxes that are still full; the last one held the grand prize, too. */
  const left = () => Math.max(0, asList(rowNow()['随机池1|s']).length - won.length);
  const isLastDay = () => player.now >= song.endtime - 86_400;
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
    islottery: earned > 0 && !draws,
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
      [paid, earned] = [0, 0];
      // Letters may bring tokens when the shelf has closed.
      if (!shelf.id) cashIn(player, TOKEN);
      tell();
    },
    paid: (recharge) => {
      const money = player.row('mydb_recharge_tbl', recharge)?.['需要金额|d'] ?? 0;
      if (!song.id || !money) return;
      paid += money / FEN;
      const [ordinary, last] = rowNow()['每日抽奖累充金额|s'].split('|').map(Number);
      const now = isLastDay() ? Math.floor(paid / last) : Number(paid >= ordinary);
      draws = Math.min(left(), draws + Math.max(0, now - earned));
      earned = Math.max(earned, now);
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
