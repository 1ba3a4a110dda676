/*
 * Plays the server's part for the daily gifts: it adds up what is paid, answers claims and starts
 * over on a new day. The sum, the table's day and the claimed indexes live in this closure, and
 * tell sends them after each change.
 */
import { fenOf, postOf, sample } from '#sample';
import { dayOf } from './dayOf';

const Claim = { ER_SUCC: 0, ER_EXIST: 1, ER_DAY: 2, ER_RMB: 3, ER_GET: 4 } as const;

/** Gifts for what is paid on a day. */
export default sample((player) => {
  const gifts = player.table('mydb_meirileichong_tbl');
  const giftDays = gifts.map((row) => row['开服时间|d']);
  let rmb = 0;
  /** That of the table. */
  let day = dayOf(player.serverDay, giftDays);
  const claimed = new Set<number>();

  const tell = () =>
    player.send('28.147', { infos: [...claimed], day: player.serverDay, rmb, dailyrechargeyb: rmb / 10 });
  const claim = (index: number): number => {
    // A hidden row counts as one that does not exist.
    const row = gifts.find((each) => each['序号|d'] === index && !each['是否屏蔽|d']);
    if (!row) return Claim.ER_EXIST;
    if (row['开服时间|d'] !== day) return Claim.ER_DAY;
    if (rmb < row['目标累充金额|d']) return Claim.ER_RMB;
    if (claimed.has(index)) return Claim.ER_GET;
    claimed.add(index);
    player.award(row['奖励|s']);
    return Claim.ER_SUCC;
  };
  const today = () => gifts.filter((row) => row['开服时间|d'] === day && !row['是否屏蔽|d']);
  const mailRest = (): void => {
    const left = today().filter((row) => rmb >= row['目标累充金额|d'] && !claimed.has(row['序号|d']));
    const items = left.map((row) => row['奖励|s']).join('|');
    // Nothing is posted when no reached gift was left unclaimed.
    if (items) postOf(player).send(player, { title: '每日累充', text: '充值那天的累充礼还没领，随信送到。', items });
  };
  return {
    login: tell,
    newDay: () => {
      // Has to come before the resets, because it reads the old day, sum and claims.
      mailRest();
      day = dayOf(player.serverDay, giftDays);
      rmb = 0;
      claimed.clear();
      tell();
    },
    // What is missing for each gift; zero or less once its sum is reached.
    lacks: () => today().map((row) => ({ fen: row['目标累充金额|d'] - rmb, items: row['奖励|s'] })),
    paid: (recharge, _, ordered) => {
      // A purchase ordered before today began does not count towards today.
      if (ordered < player.beginOf(player.today)) return;
      rmb += fenOf(player, recharge);
      tell();
    },
    '28.146': ({ index }) => {
      const errcode = claim(index);
      // The state goes out ahead of the answer, and after a refused claim as well.
      tell();
      player.send('28.146', { index, errcode });
    },
  };
});
