import { sample } from '#sample';

const DAY = 86_400;

/** Opens the gift shop of each mode with the mode, and closes it after its days. */
export default sample((player) => {
  const shops = player.table('mydb_qitianxiangou_tbl');
  /** Server seconds, by function. */
  const ends = new Map<number, number>();
  const packsOf = (packs: string) => packs.split('|').map((pack) => Number(pack.split('_')[0]));

  const tell = (type: number) => player.send('4.55', { type, endtime: ends.get(type) });
  const look = () => {
    for (const { '功能ID|d': id, '持续天数|d': days } of shops) {
      const gate = player.row('mydb_FunctionOpen_tbl', id);
      if (ends.has(id) || !gate) continue;
      if (player.level < gate['开启等级|d'] || player.serverDay <= gate['开服天数|d']) continue;
      // Its days are those of the calendar.
      ends.set(id, player.beginOf(player.today) + days * DAY);
      tell(id);
    }
  };

  return {
    login: () => {
      for (const id of ends.keys()) tell(id);
      look();
    },
    newDay: look,
    did: (what) => {
      if (what === 'roleLevel') look();
    },
    sells: (recharge) => {
      const shop = shops.find((row) => packsOf(row['礼包id|s']).includes(recharge));
      return !shop || (ends.get(shop['功能ID|d']) ?? 0) > player.now;
    },
  };
});
