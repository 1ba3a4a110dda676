import { Coin, GOLD, JADE, sample } from '#sample';
import { levelAt, priceOf } from './worshipRules';

const FUNCTION = 87;
const Refusal = { UNKNOWN: 1, TAKEN: 2, POOR: 3 } as const;
const coins = { [Coin.GOLD]: GOLD, [Coin.JADE]: JADE } as const;
const jobs = [0, 1, 2, 3];

/** Takes offerings to the war god. */
export default sample((player) => {
  const rows = player.table('mydb_wushengongfeng_tbl');
  const levels = player.table('mydb_wushengongfengshuxing_tbl');
  const needed = player.row('mydb_FunctionOpen_tbl', FUNCTION)!['开启等级|d'];
  const progress = jobs.map(() => 0);
  const offered = { [Coin.GOLD]: new Set<number>(), [Coin.JADE]: new Set<number>() };

  const tell = (): void =>
    player.send('31.230', { progress, goldrows: [...offered[Coin.GOLD]], jaderows: [...offered[Coin.JADE]] });
  const attrsOf = (job: number): string => {
    const steps = levels.filter((row) => row['职业|d'] === job);
    const { lev } = levelAt(
      steps.map((row) => row['升级所需进度|d']),
      progress[job] ?? 0,
    );
    return steps[lev]?.['属性|s'] ?? '';
  };
  const jobOf = (cardid: number): number => player.row('mydb_cardobj_tbl', cardid)?.['职业|d'] ?? -1;

  const offer = (index: number, coin: number): { code: number; items?: string } => {
    const row = rows.find((each) => each['主键|d'] === index);
    if (!row || player.level < needed || (coin !== Coin.GOLD && coin !== Coin.JADE)) return { code: Refusal.UNKNOWN };
    if (offered[coin].has(index)) return { code: Refusal.TAKEN };
    const [items, price, percent, prog] =
      coin === Coin.GOLD
        ? [row['金币商品|s'], row['金币价格|s'], row['金币折扣|d'], row['金币进度|d']]
        : [row['元宝商品|s'], row['元宝价格|s'], row['元宝折扣|d'], row['元宝进度|d']];
    if (!player.pay(`${coins[coin]}_${priceOf(price, percent)}`, true)) return { code: Refusal.POOR };
    offered[coin].add(index);
    const job = row['职业|d'];
    const before = attrsOf(job);
    progress[job] += prog;
    if (attrsOf(job) !== before)
      for (const { cardid, cardonlyid } of player.heroes.values())
        if (jobOf(cardid) === job) player.strengthChanged(cardonlyid);
    return { code: 0, items };
  };

  return {
    login: tell,
    newDay: () => {
      for (const each of Object.values(offered)) each.clear();
      tell();
    },
    adds: ({ cardid }) => ({ attrs: attrsOf(jobOf(cardid)) }),
    '31.231': ({ cointype, index }) => {
      const { code: thecode, items } = offer(index, cointype);
      player.send('31.231', { index, cointype, thecode, prizes: items ? player.gain(items) : [] });
      if (!thecode) tell();
    },
  };
});
