import { event, postOf, StepGifts, sample, wishDraws } from '#sample';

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
  /** Each star is rewarded once, however often the event comes. */
  const gifts = new StepGifts(
    player,
    rows,
    (row) => row['充值档位id|d'],
    () => (growth.id ? signs.flatMap(reached) : []),
  );
  const growth = event(player, TYPE, GROWTH, {
    waits: () => signs.flatMap(reached).some((row) => !gifts.isTaken(row)),
    over: () => {
      const items = growth.isKnown ? gifts.take(signs.flatMap(reached)) : '';
      const text = '客人已经住下。还没领的同行礼，随信送到。';
      if (items) postOf(player).send(player, { title: '同行礼', text, items });
      gifts.restock();
      best.clear();
    },
  });
  const tell = (): void =>
    player.send('119.1', {
      heroes: signs.map((herosign) => ({
        herosign,
        starinfo: [
          ...reached(herosign).map((row) => ({
            cardid: row['英雄id|d'],
            freeget: gifts.isTaken(row),
            buytimes: gifts.timesBought(row),
          })),
          // The steps begin above its first stars, and end below its last.
          ...[bestOf(herosign)]
            .filter((form) => form && !rows.some((row) => row['英雄id|d'] === form))
            .map((cardid) => ({ cardid, freeget: true, buytimes: 0 })),
        ],
      })),
    });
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
    sells: (recharge) => gifts.sells(recharge, growth.endtime),
    paid: (recharge) => {
      if (gifts.paid(recharge)) tell();
    },
    '119.2': ({ herosign }) => {
      const isDone = growth.id > 0 && gifts.claim(reached(herosign));
      player.send('119.2', { herosign, errcode: isDone ? 0 : NOTHING });
      tell();
    },
  };
});
