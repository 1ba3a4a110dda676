import { event, postOf, sample } from '#sample';

const WINDOW = 62;
const GROWTH = 1;
/** Results of "28.159". */
const Ret = {
  ER_SUCC: 0,
  ER_GET: 1,
  ER_CANT: 2,
  ER_OPEN: 3,
  ER_NONE: 4,
} as const;

/** Rewards the stars of certain heroes while its event runs. */
export default sample((player) => {
  const rows = player.table('mydb_shenmilaikechengzhang_tbl');
  const types = [...new Set(rows.map((row) => row['英雄类型|d']))];
  /** Each star is rewarded once, however often the event comes. */
  const taken = new Set<number>();
  const bought = new Map<number, number>();
  const starOf = (form: number): number => player.row('mydb_cardobj_tbl', form)?.['星级|d'] ?? 0;
  const signOf = (form: number): number => Math.floor(form / 100);
  const ofType = (type: number) => rows.filter((row) => row['英雄类型|d'] === type);
  /** The highest star of each type while the event runs: a hero who leaves takes no gift along. */
  const best = new Map<number, number>();
  const bestOf = (type: number): number => {
    const sign = signOf(ofType(type)[0]['英雄ID|d']);
    const forms = [...player.heroes.values()].map(({ cardid }) => cardid).filter((form) => signOf(form) === sign);
    const star = Math.max(best.get(type) ?? 0, ...forms.map(starOf));
    if (growth.id) best.set(type, star);
    return star;
  };
  const reached = (type: number) => ofType(type).filter((row) => starOf(row['英雄ID|d']) <= bestOf(type));
  const open = (type: number) => reached(type).filter((row) => !taken.has(row['序号|d']));
  const timesOf = (row: (typeof rows)[number]): number => bought.get(row['序号|d']) ?? 0;
  const isLeft = (row: (typeof rows)[number]): boolean => timesOf(row) < row['限购次数|d'];
  const isFree = (row: (typeof rows)[number]): boolean =>
    player.row('mydb_recharge_tbl', row['充值档位|d'])?.['需要金额|d'] === 0;
  const growth = event(player, WINDOW, GROWTH, {
    waits: () => types.some((type) => open(type).length > 0 || reached(type).some((row) => isFree(row) && isLeft(row))),
    over: () => {
      const left = growth.isKnown ? types.flatMap(open) : [];
      for (const row of left) taken.add(row['序号|d']);
      if (left.length)
        postOf(player).send(player, {
          title: '名将之路',
          text: '活动过去了，还没领的成长礼随信送到。',
          items: left.map((row) => row['免费奖励|s']).join('|'),
        });
      for (const record of [bought, best]) record.clear();
    },
  });
  const tell = () =>
    player.send('28.160', {
      typeinfo: types.map((herotype) => ({
        herotype,
        maxstar: bestOf(herotype),
        infos: reached(herotype).map((row) => ({
          val1: row['英雄ID|d'],
          val2: Number(taken.has(row['序号|d'])),
          val3: timesOf(row),
        })),
      })),
    });
  const claim = (type: number): number => {
    if (!growth.id) return Ret.ER_OPEN;
    if (!types.includes(type)) return Ret.ER_NONE;
    const gifts = open(type);
    if (!gifts.length) return reached(type).length ? Ret.ER_GET : Ret.ER_CANT;
    for (const row of gifts) taken.add(row['序号|d']);
    player.award(gifts.map((row) => row['免费奖励|s']).join('|'));
    return Ret.ER_SUCC;
  };
  /** The stage whose pack a payment buys now. */
  const sold = (recharge: number) =>
    growth.id ? types.flatMap(reached).find((row) => row['充值档位|d'] === recharge && isLeft(row)) : undefined;
  return {
    opensWith: growth,
    login: tell,
    newDay: tell,
    heroChanged: tell,
    sells: (recharge) => !rows.some((row) => row['充值档位|d'] === recharge) || !!sold(recharge),
    paid: (recharge) => {
      const row = sold(recharge);
      if (!row) return;
      bought.set(row['序号|d'], timesOf(row) + 1);
      player.award(row['付费奖励|s']);
      tell();
    },
    '28.159': ({ heroid, herotype }) => {
      player.send('28.159', { heroid, herotype, errcode: claim(herotype) });
      tell();
    },
  };
});
