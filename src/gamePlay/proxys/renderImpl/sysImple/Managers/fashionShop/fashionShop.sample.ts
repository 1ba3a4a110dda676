/*
 * Plays the server's side of the skin shop: it tells how often each offer was bought, says whether
 * a recharge can be sold now, and delivers what was paid for.
 */
import type { Row } from '#sample';
import { asList, Counter, mondayOf, ownsSkin, Sale, sample } from '#sample';

const DAY = 86_400;

/** Delivers skins that were paid for. */
export default sample((player) => {
  const counter = new Counter(player);
  const rows = player.table('mydb_shizhuangshop_tbl');
  // Both prices of a skin lead to the same row.
  const soldFor = (recharge: number) => rows.find((row) => [row['折扣档位id|d'], row['充值档位|d']].includes(recharge));
  const offerOf = (row: Row<'mydb_shizhuangshop_tbl'>) => ({
    id: row['序号|d'],
    price: '',
    goods: row['奖励道具|s'],
    limit: row['限购次数|d'],
    period: 0,
  });
  const tell = () => player.send('50.41', { offers: counter.log.map(({ count, id }) => ({ id, buys: count })) });
  return {
    login: tell,
    sells: (recharge) => {
      const row = soldFor(recharge);
      if (!row) return true;
      const isLeft = row['限购次数|d'] === -1 || counter.bought(row['序号|d']) < row['限购次数|d'];
      // Seconds from the start of Monday: 172800 ends as Wednesday begins. A full price without a
      // time of its own lasts the whole week.
      const time = recharge === row['折扣档位id|d'] ? row['折扣持续时间|d'] : row['礼包持续时间|d'] || 7 * DAY;
      const until = player.beginOf(mondayOf(player.today)) + time;
      return (
        isLeft && player.now < until && !ownsSkin(player, row['奖励道具|s']) && { until, items: row['奖励道具|s'] }
      );
    },
    paid: (recharge) => {
      const row = soldFor(recharge);
      // A sale that the counter turns down delivers nothing. After a good one `tell` sends the new
      // count, which disables the button.
      if (!row || counter.sell(offerOf(row), 1) !== Sale.DONE) return;
      player.send('28.43', { infos: asList(row['奖励道具|s']) });
      tell();
    },
  };
});
