import { fenOf, postOf, sample } from '#sample';

const BY_ITSELF = 1;
const OF_DAY = 2;
const Result = { DONE: 0, TOO_LITTLE: 2, CLAIMED: 3, UNKNOWN: 4 } as const;
/** Fen. */
const YUAN = 100;

/** Gives back of what was paid today, and of all that was paid. */
export default sample((player) => {
  const rows = player.table('mydb_chongzhifanli_tbl');
  const claimed = new Set<number>();
  let rmbday = 0;
  let rmball = 0;
  const tell = () => {
    const prizelog = [...claimed].reduce((bits, id) => bits | (1 << id), 0);
    player.send('28.133', { rmbday, rmball, prizelog, isopen: true });
  };
  const moneyOf = (recharge: number): number => fenOf(player, recharge) / YUAN;
  const paidFor = (type: number): number => (type <= OF_DAY ? rmbday : rmball);
  const give = (row: (typeof rows)[number]) => {
    claimed.add(row['序号|d']);
    return player.gain(row['返利奖励|s']);
  };
  /** What today's payments have earned and nobody has claimed. */
  const mailRest = () => {
    const left = rows.filter(
      (row) => row['类型|d'] === OF_DAY && rmbday >= row['返利金额需求|d'] && !claimed.has(row['序号|d']),
    );
    const items = left.map((row) => row['返利奖励|s']).join('|');
    if (items) postOf(player).send(player, { title: '充值返利', text: '充值那天的返利还没领，随信送到。', items });
  };
  return {
    login: tell,
    newDay: () => {
      mailRest();
      rmbday = 0;
      for (const row of rows) if (row['类型|d'] <= OF_DAY) claimed.delete(row['序号|d']);
      tell();
    },
    lacks: () =>
      rows
        .filter((row) => row['类型|d'] <= OF_DAY)
        .map((row) => ({ fen: (row['返利金额需求|d'] - rmbday) * YUAN, items: row['返利奖励|s'] })),
    paid: (recharge, _, ordered) => {
      const money = moneyOf(recharge);
      if (ordered >= player.beginOf(player.today)) rmbday += money;
      rmball += money;
      for (const row of rows) {
        if (row['类型|d'] !== BY_ITSELF || rmbday < row['返利金额需求|d'] || claimed.has(row['序号|d'])) continue;
        claimed.add(row['序号|d']);
        const text = `今日充值满${row['返利金额需求|d']}元，这一份随信送到。`;
        postOf(player).send(player, { title: '充值返利', text, items: row['返利奖励|s'] });
      }
      tell();
    },
    '28.132': ({ order, type }) => {
      const row = rows.find((each) => each['类型|d'] === type && each['类型内排序|d'] === order);
      let errcode: number = Result.DONE;
      if (!row || type === BY_ITSELF) errcode = Result.UNKNOWN;
      else if (claimed.has(row['序号|d'])) errcode = Result.CLAIMED;
      else if (paidFor(type) < row['返利金额需求|d']) errcode = Result.TOO_LITTLE;
      else player.send('28.43', { infos: give(row) });
      player.send('28.132', { type, order, errcode });
      if (errcode === Result.DONE) tell();
    },
  };
});
