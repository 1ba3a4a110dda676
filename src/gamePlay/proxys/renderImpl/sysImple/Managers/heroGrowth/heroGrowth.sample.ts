import { event, postOf, StepGifts, sample } from '#sample';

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
  /** Each star is rewarded once, however often the event comes. */
  const gifts = new StepGifts(
    player,
    rows,
    (row) => row['充值档位|d'],
    () => (growth.id ? types.flatMap(reached) : []),
  );
  const isFree = (row: (typeof rows)[number]): boolean =>
    player.row('mydb_recharge_tbl', row['充值档位|d'])?.['需要金额|d'] === 0;
  const growth = event(player, WINDOW, GROWTH, {
    waits: () => types.flatMap(reached).some((row) => !gifts.isTaken(row) || (isFree(row) && gifts.isForSale(row))),
    over: () => {
      const items = growth.isKnown ? gifts.take(types.flatMap(reached)) : '';
      const text = '活动过去了，还没领的成长礼随信送到。';
      if (items) postOf(player).send(player, { title: '名将之路', text, items });
      gifts.restock();
      best.clear();
    },
  });
  const tell = () =>
    player.send('28.160', {
      typeinfo: types.map((herotype) => ({
        herotype,
        maxstar: bestOf(herotype),
        infos: reached(herotype).map((row) => ({
          val1: row['英雄ID|d'],
          val2: Number(gifts.isTaken(row)),
          val3: gifts.timesBought(row),
        })),
      })),
    });
  const claim = (type: number): number => {
    if (!growth.id) return Ret.ER_OPEN;
    if (!types.includes(type)) return Ret.ER_NONE;
    if (gifts.claim(reached(type))) return Ret.ER_SUCC;
    return reached(type).length ? Ret.ER_GET : Ret.ER_CANT;
  };
  return {
    opensWith: growth,
    login: tell,
    newDay: tell,
    heroChanged: tell,
    sells: (recharge) => gifts.sells(recharge, growth.endtime),
    paid: (recharge) => {
      if (gifts.paid(recharge)) tell();
    },
    '28.159': ({ heroid, herotype }) => {
      player.send('28.159', { heroid, herotype, errcode: claim(herotype) });
      tell();
    },
  };
});
