/*
 * Plays the server for gifts that ask for a number of days with a large enough payment. Payments
 * are summed by day and compared with the rows of the current round. When the round ends, reached
 * but unclaimed gifts go out by mail, and sums and claims start empty.
 */
import { dayOf, event, fenOf, postOf, sample } from '#sample';

/** Premium currency for what the recharge table counts in. */
const RATE = 0.1;
const WELFARE = 1;
const LEVELS = 1;
/** Days that a round runs. */
const ROUND = 30;

/** Gifts for days with a payment, and for levels. */
export default sample((player) => {
  event(player, WELFARE, LEVELS, { count: () => player.level });

  const rows = player.table('mydb_chongzhitianshu_tbl');
  const rounds = Math.max(...rows.map((row) => row['轮数|d']));
  const got = new Set<number>();
  let round = 1;
  let begun = player.today;
  /** What was paid on each day with a payment. */
  const days = new Map<number, number>();
  const ofRound = () => rows.filter((row) => row['轮数|d'] === round);
  // Counts days, not the total: with 60, 60 and 10 paid, a row asking for 60 on 2 days is reached,
  // one asking for 3 days is not.
  const isReached = (row: (typeof rows)[number]): boolean =>
    [...days.values()].filter((paid) => paid >= row['最少充值金额(元宝)|d']).length >= row['累计充值天数|d'];
  const tell = () => player.send('50.38', { round, yb: [...days.values()], got: [...got] });
  const mailRest = () => {
    const left = ofRound().filter((row) => isReached(row) && !got.has(row['类型|d']));
    const items = left.map((row) => row['对应奖励|s']).join('|');
    if (items) postOf(player).send(player, { title: '连日充值', text: '上一轮还没领的礼物，随信送到。', items });
  };
  return {
    login: tell,
    newDay: () => {
      if (player.today - begun >= ROUND || got.size === ofRound().length) {
        // Must come before the round changes, as it reads the current round, its sums and its
        // claims.
        mailRest();
        [round, begun] = [Math.min(round + 1, rounds), player.today];
        days.clear();
        got.clear();
      }
      tell();
    },
    paid: (recharge, _, ordered) => {
      const money = fenOf(player, recharge) * RATE;
      // An order from before this round counts for the round's first day.
      const day = Math.max(begun, dayOf(ordered));
      // A recharge worth 0 makes no entry, so it is no day with a payment.
      if (money) days.set(day, (days.get(day) ?? 0) + money);
      tell();
    },
    '13.23': ({ ntype }) => {
      const row = ofRound().find((each) => each['类型|d'] === ntype);
      if (row && !got.has(ntype) && isReached(row)) {
        got.add(ntype);
        player.award(row['对应奖励|s']);
      }
      tell();
    },
  };
});
