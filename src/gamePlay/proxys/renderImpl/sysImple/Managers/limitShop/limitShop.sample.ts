import type { Row } from '#sample';
import { asList, Counter, Sale, sample } from '#sample';

/** Hands out packs so often a day, a week or a month. */
export default sample((player) => {
  const counter = new Counter(player);
  const rows = new Map(player.table('mydb_xiangoushop_tbl').map((row) => [row['充值档位|d'], row]));
  const offerOf = (row: Row<'mydb_xiangoushop_tbl'>) => ({
    id: row['充值档位|d'],
    price: '',
    goods: row['奖励道具|s'],
    limit: row['限购次数|d'],
    period: row['类型|d'],
  });
  const tell = () =>
    player.send('13.36', { infos: counter.log.map(({ count, id }) => ({ nrechargeid: id, ntimes: count })) });
  const isOpen = (row: Row<'mydb_xiangoushop_tbl'>) => {
    const [from, until] = row['开启时间段|s'].split('|').map(Number);
    return from <= player.serverDay && (until === -1 || player.serverDay < until);
  };
  const give = (id: number) => {
    const row = rows.get(id);
    if (!row || counter.sell(offerOf(row), 1) !== Sale.DONE) return;
    player.send('28.43', { infos: asList(row['奖励道具|s']) });
    tell();
  };
  return {
    login: tell,
    newDay: tell,
    sells: (id) => {
      const row = rows.get(id);
      if (!row) return true;
      const left = row['限购次数|d'] - counter.bought(id);
      return isOpen(row) && left > 0 && { until: counter.endOf(row['类型|d']), items: row['奖励道具|s'], left };
    },
    paid: give,
    '13.37': ({ nrechargeid: id }) => {
      const row = rows.get(id);
      if (row && id < 0 && isOpen(row)) give(id);
    },
  };
});
