import { event, JADE, sample } from '#sample';
import { BossAsk } from './BossAsk';
import { triesOfBoss } from './triesOfBoss';

const TYPE = 18;
const BOSS = 1;
const STORE = 199;
const PASS = 'pass21';
const Refusal = { CLOSED: 1, NO_BUYS: 2, NONE_LEFT: 3, POOR: 4 } as const;
/** Points that any battle brings. */
const LEAST = 40;
/** Points for each time that the harm doubles. */
const EACH = 12;
/** Points of a battle at most. */
const MOST = 220;
/** The mark of what each battle brings, in the list that players see before it. */
const EACH_BATTLE = '0';

/** The boss of the world: harm brings points, which fill a pass and open shelves; each battle brings trophies to pay there. */
export default sample((player) => {
  const row = player.row('mydb_shijieshouling_tbl', TYPE)!;
  const rule = {
    freeNum: row['免费次数|d'],
    buyNum: row['购买上限|d'],
    baseCost: row['购买消耗基础值|d'],
    bonusCost: row['购买消耗增加值|d'],
  };
  const spoils = row['奖励展示|s']
    .split('|')
    .map((prize) => prize.split('_'))
    .filter(([, , from]) => from === EACH_BATTLE)
    .map(([item, count]) => `${item}_${count}`)
    .join('|');
  let used = 0;
  let bought = 0;
  let best = 0;
  let score = 0;
  const boss = event(player, TYPE, BOSS, {
    invites: () => triesOfBoss(rule, used, bought).left > 0,
    over: () => {
      best = score = 0;
      tell();
    },
  });
  event(player, TYPE, STORE, {
    price: (item) => `${item['关键字3|d']}_${item['关键字1|d']}`,
    allows: (item) => score >= item['关键字4|d'],
  });
  const tell = (): void => player.send('28.251', { nowtimes: used, buytimes: bought, damage: best, score });

  const buy = (): number => {
    const { buys, price } = triesOfBoss(rule, used, bought);
    if (!buys) return Refusal.NO_BUYS;
    if (!player.pay(`${JADE}_${price}`)) return Refusal.POOR;
    bought++;
    return 0;
  };
  const fight = (): number => {
    if (!triesOfBoss(rule, used, bought).left) return Refusal.NONE_LEFT;
    used++;
    const { harm, record } = player.battle({ insid: row['副本ID|d'] });
    const isCounted = boss.watch();
    player.play(record, () => {
      const points = Math.min(MOST, LEAST + Math.floor(EACH * Math.log2(1 + harm / 1000)));
      if (isCounted()) {
        best = Math.max(best, harm);
        score += points;
        player.did(PASS, points);
      }
      player.did('worldBoss');
      return { items: spoils, result: { win: true }, tell };
    });
    return 0;
  };

  return {
    opensWith: boss,
    login: tell,
    newDay: () => {
      used = bought = 0;
      tell();
    },
    '28.250': ({ optype }) => {
      const acts: Readonly<Record<number, () => number>> = { [BossAsk.BUY]: buy, [BossAsk.FIGHT]: fight };
      const errcode = boss.id ? (acts[optype]?.() ?? Refusal.CLOSED) : Refusal.CLOSED;
      player.send('28.250', { optype, errcode });
      tell();
    },
  };
});
