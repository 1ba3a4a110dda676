/*
 * Plays the server for a deal of six cards, some sold for money and others for the currency in the
 * game. A deal replaces the cards and forgets what was bought. Redeals are held up to three and
 * grow back by one in four hours; `grow` brings that count up to date from the clock, so it runs
 * before the count is used or sent.
 */
import { sample, takeOne } from '#sample';

const CARDS = 6;
const MOST = 3;
const HOURS = 4;
const HOUR = 3600;
const Result = { TOO_DEAR: 3, BOUGHT: 5, HAD: 6, UNKNOWN: 7, WRONG_WAY: 8 } as const;

/** Deals six cards anew each day, and a few times in between. */
export default sample((player) => {
  const rows = player.table('mydb_fanpaizhigou_tbl');
  let cards: number[] = [];
  let bought = new Set<number>();
  let left = MOST;
  /** The second since which the next deal is coming. */
  let since = player.now;
  const log = { rmbLog: 0, ybLog: 0 };
  const deal = () => {
    // Leaves out the cards on the table, so a new deal repeats none of them.
    const rest = rows.filter((row) => !cards.includes(row['主键|d'])).map((row) => row['主键|d']);
    cards = Array.from({ length: CARDS }, () => takeOne(rest));
    bought = new Set();
  };
  const grow = () => {
    const grown = Math.floor((player.now - since) / (HOURS * HOUR));
    left = Math.min(MOST, left + grown);
    // Whole periods are used up and the rest is kept: with 1 left after 5 hours, left becomes 2
    // and the remaining hour counts on, so 3 hours are to go. At the full count the clock starts
    // afresh from now.
    since = left === MOST ? player.now : since + grown * HOURS * HOUR;
  };
  const tell = () => {
    grow();
    const datas = cards.map((itemid) => ({ itemid, itemcount: Number(bought.has(itemid)) }));
    const refreshSec = left === MOST ? 0 : since + HOURS * HOUR - player.now;
    player.send('28.58', { refreshVal: left, refreshSec, datas, ...log });
  };
  const give = (row: (typeof rows)[number]) => {
    bought.add(row['主键|d']);
    player.award(row['道具id|s']);
  };
  const buy = (id: number): number => {
    const row = cards.includes(id) ? player.row('mydb_fanpaizhigou_tbl', id) : undefined;
    if (!row) return Result.UNKNOWN;
    if (row['充值id|d']) return Result.WRONG_WAY;
    if (bought.has(id)) return Result.HAD;
    // Paying comes last, so a refused purchase costs nothing.
    if (!player.pay(row['价格|s'])) return Result.TOO_DEAR;
    log.ybLog++;
    give(row);
    return Result.BOUGHT;
  };
  const forMoney = (recharge: number) =>
    rows.find((row) => row['充值id|d'] === recharge && cards.includes(row['主键|d']) && !bought.has(row['主键|d']));
  deal();
  return {
    login: tell,
    newDay: () => {
      deal();
      tell();
    },
    passes: () => {
      const before = left;
      grow();
      if (left !== before) tell();
    },
    sells: (recharge) => {
      // A recharge that no card uses is not refused here.
      if (!rows.some((row) => row['充值id|d'] === recharge)) return true;
      const row = forMoney(recharge);
      return !!row && { until: player.beginOf(player.today + 1), items: row['道具id|s'] };
    },
    paid: (recharge) => {
      const row = forMoney(recharge);
      if (!row) return;
      log.rmbLog++;
      give(row);
      tell();
    },
    '28.59': () => {
      grow();
      if (left > 0) {
        left--;
        deal();
      }
      tell();
    },
    '28.60': ({ indexVal }) => {
      player.result('28.58', buy(indexVal));
      tell();
    },
  };
});
