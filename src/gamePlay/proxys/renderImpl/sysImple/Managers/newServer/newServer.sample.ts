import { event, sample } from '#sample';

const [SIGN_WINDOW, SIGN] = [61, 142];
const [WINDOW, PICK] = [4, 32];
const DAY = 86_400;
/** Exchanges of what hunts bring: window, and sub type of the shelf. */
const SHELVES = [
  [4, 3],
  [2, 3],
] as const;
/** Tokens for a claimed hunt. */
const TOKENS = 30;

/** The eight days open one after another; who buys the pick of the day has a gift on top. */
export default sample((player) => {
  const days = event(player, SIGN_WINDOW, SIGN, { count: () => days.day });
  const owned = new Map<number, number>();
  const picks = event(player, WINDOW, PICK, { need: () => 1, count: (item) => (owned.has(item['关键字1|d']) ? 1 : 0) });
  const shelves = SHELVES.map(([type, subType]) =>
    event(player, type, subType, { price: (item) => `${item['关键字3|d']}_${item['关键字1|d']}` }),
  );
  const tell = (): void =>
    player.send('13.35', { infos: Array.from(owned, ([itemid, endtime]) => ({ itemid, endtime })) });
  const pickOf = (recharge: number) => {
    const row = player.table('mydb_meirijingxuan_tbl').find((pick) => pick['充值档位|d'] === recharge);
    return row && picks.items.some((item) => item['关键字1|d'] === row['序号|d']) ? row : undefined;
  };
  return {
    login: tell,
    did: (what, count) => {
      if (what !== 'huntReward') return;
      for (const { id, items } of shelves) if (id) player.gain(`${items[0]['关键字3|d']}_${TOKENS * count}`);
    },
    newDay: () => {
      owned.clear();
      tell();
    },
    sells: (recharge) => !owned.has(pickOf(recharge)?.['序号|d'] ?? 0),
    paid: (recharge) => {
      const row = pickOf(recharge);
      if (!row) return;
      owned.set(row['序号|d'], player.beginOf(player.today) + DAY);
      player.send('28.43', { infos: player.gain(`${row['礼包奖励|s']}|${row['额外礼包|s']}`) });
      tell();
    },
  };
});
