/*
 * Plays the server for login gifts and a paid offer for each day. Logins move the day on; gifts of
 * days already reached can be claimed later in the round, while an offer is sold on its own day
 * alone. The eighth login mails the unclaimed gifts and opens the next round as its day 1.
 */
import type { Row } from '#sample';
import { postOf, sample } from '#sample';

const WEEK = 7;

/** Seven days with a login are a round; what nobody claimed of it comes by mail. The last round comes again and again. */
export default sample((player) => {
  const rows = player.table('mydb_leijidenglu_tbl');
  const rounds = Math.max(...rows.map((row) => row['轮数|d']));
  const got = new Set<number>();
  let round = 1;
  let days = 0;
  /** Offers of this round that were paid for. */
  const bought = new Set<Row<'mydb_leijidenglu_tbl'>>();
  const ofRound = () => rows.filter((row) => row['轮数|d'] === round);
  const rowOf = (day: number) => ofRound().find((row) => row['累计登录天数|d'] === day);
  /** What is sold on one day alone. */
  const offerOf = (recharge: number) => {
    const row = rowOf(days);
    return row?.['充值类型id|d'] === recharge && !bought.has(row) ? row : undefined;
  };
  const tell = () => {
    const today = rowOf(days);
    player.send('50.37', { round, days, got: [...got], bought: !!today && bought.has(today) });
  };
  const mailRest = () => {
    const left = ofRound().filter((row) => !got.has(row['累计登录天数|d']));
    const items = left.map((row) => row['七天登录奖励|s']).join('|');
    if (items) postOf(player).send(player, { title: '登录有礼', text: '这七天还没领的礼物，随信送到。', items });
  };
  return {
    login: tell,
    did: (what) => {
      if (what !== 'loginDays') return;
      // Checked before counting, so day 7 stays open until the next login. The mail must go out
      // while round and claims are still the old ones.
      if (days === WEEK) {
        mailRest();
        round = Math.min(round + 1, rounds);
        days = 0;
        got.clear();
        // The last round repeats with the same rows, so without this its offers would stay sold.
        bought.clear();
      }
      days++;
      tell();
    },
    sells: (recharge) => {
      if (!rows.some((row) => row['充值类型id|d'] === recharge)) return true;
      const row = offerOf(recharge);
      // The sale names its end, the start of tomorrow, and its items, since by then `offerOf`
      // looks at another day.
      return !!row && { until: player.beginOf(player.today + 1), items: row['限时特惠奖励|s'] };
    },
    paid: (recharge) => {
      const row = offerOf(recharge);
      if (!row) return;
      bought.add(row);
      player.award(row['限时特惠奖励|s']);
      tell();
    },
    '50.36': ({ day }) => {
      const row = day <= days && !got.has(day) ? rowOf(day) : undefined;
      if (row) {
        got.add(day);
        player.award(row['七天登录奖励|s']);
      }
      tell();
    },
  };
});
