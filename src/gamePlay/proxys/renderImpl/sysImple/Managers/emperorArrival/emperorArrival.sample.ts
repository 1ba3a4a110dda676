import { event, postOf, sample, wishDraws } from '#sample';

const TYPE = 70;
const KNOCK = 187;
const GROWTH = 190;
const POOL = 50;
/** Its kind of growth gifts. */
const ARRIVAL = 2;
/** Its kind of reward pass. */
const PASS = 24;
const NOTHING = 1;

/** A hero arrives at the latest after some knocks, and their stars are rewarded while the event runs. */
export default sample((player) => {
  const draws = wishDraws(player, {
    type: TYPE,
    subType: KNOCK,
    pool: POOL,
    drew: (count) => player.did(`pass${PASS}`, count),
  });
  const rows = player.table('mydb_ChengZhangLiBao_tbl').filter((row) => row['成长礼包类型|d'] === ARRIVAL);
  const signs = [...new Set(rows.map((row) => row['类型|d']))];
  /** Each star is rewarded once, however often the event comes. */
  const taken = new Set<number>();
  const bought = new Map<number, number>();
  const timesOf = (row: (typeof rows)[number]): number => bought.get(row['序号|d']) ?? 0;
  const starOf = (form: number): number => player.row('mydb_cardobj_tbl', form)?.['星级|d'] ?? 0;
  /** The highest form of each hero while the event runs: one who leaves takes no gift along. */
  const best = new Map<number, number>();
  const bestOf = (sign: number): number => {
    const forms = [...player.heroes.values()].map(({ cardid }) => cardid).filter((id) => Math.floor(id / 100) === sign);
    const form = Math.max(best.get(sign) ?? 0, ...forms);
    if (growth.id) best.set(sign, form);
    return form;
  };
  const reached = (sign: number) => {
    const form = bestOf(sign);
    const star = form && starOf(form);
    return rows.filter((row) => row['类型|d'] === sign && starOf(row['英雄id|d']) <= star);
  };
  const open = (sign: number) => reached(sign).filter((row) => !taken.has(row['序号|d']));
  const growth = event(player, TYPE, GROWTH, {
    waits: () => signs.some((sign) => open(sign).length > 0),
    over: () => {
      const left = growth.isKnown ? signs.flatMap(open) : [];
      for (const row of left) taken.add(row['序号|d']);
      const items = left.map((row) => row['免费奖励|s']).join('|');
      const text = '客人已经住下。还没领的同行礼，随信送到。';
      if (items) postOf(player).send(player, { title: '同行礼', text, items });
      for (const record of [bought, best]) record.clear();
    },
  });
  const tell = (): void =>
    player.send('119.1', {
      heroes: signs.map((herosign) => ({
        herosign,
        starinfo: [
          ...reached(herosign).map((row) => ({
            cardid: row['英雄id|d'],
            freeget: taken.has(row['序号|d']),
            buytimes: timesOf(row),
          })),
          // The steps begin above its first stars, and end below its last.
          ...[bestOf(herosign)]
            .filter((form) => form && !rows.some((row) => row['英雄id|d'] === form))
            .map((cardid) => ({ cardid, freeget: true, buytimes: 0 })),
        ],
      })),
    });
  /** The step whose pack a payment buys now. */
  const sold = (recharge: number) =>
    growth.id
      ? signs.flatMap(reached).find((row) => row['充值档位id|d'] === recharge && timesOf(row) < row['限购次数|d'])
      : undefined;

  return {
    ...draws,
    login: () => {
      draws.login?.();
      tell();
    },
    newDay: (isNewWeek) => {
      draws.newDay?.(isNewWeek);
      tell();
    },
    heroChanged: tell,
    sells: (recharge) => !rows.some((row) => row['充值档位id|d'] === recharge) || !!sold(recharge),
    paid: (recharge) => {
      const row = sold(recharge);
      if (!row) return;
      bought.set(row['序号|d'], timesOf(row) + 1);
      player.award(row['付费奖励|s']);
      tell();
    },
    '119.2': ({ herosign }) => {
      const gifts = growth.id ? open(herosign) : [];
      for (const row of gifts) taken.add(row['序号|d']);
      if (gifts.length) player.award(gifts.map((row) => row['免费奖励|s']).join('|'));
      player.send('119.2', { herosign, errcode: gifts.length ? 0 : NOTHING });
      tell();
    },
  };
});
