import type { stSingleCardInfo } from '#netData';
import { JADE, numbers, sample, shelfLocksOf } from '#sample';

/** The first of the items that stand for points, a camp each. */
const POINTS = 701165;
const CAMPS = 7;
const CLAIMED = 1 << 16;
/** Codes of "3.231". */
const Refusal = { NOT_MET: 1, HAD: 2 } as const;
const TOO_FEW = 1;
const ALL_CLAIMED = 3;
/** The shelf of the camps' heroes. */
const SHELF = 10;

/** Remembers whom the player ever had, and gives what each of them and their camps bring, once. */
export default sample((player) => {
  const rewards = player.table('mydb_tujianjiangli_tbl');
  /** The best star of each hero, by sign. */
  const stars = new Map<number, number>();
  const claimed = new Set<number>();
  const claimedTo = Array<number>(CAMPS).fill(0);

  const entryOf = (itemid: number) => ({
    itemid,
    itemcount: (stars.get(itemid) ?? 0) | (claimed.has(itemid) ? CLAIMED : 0),
  });
  /** The hero's sign, if it is one to remember. */
  const note = ({ cardid }: stSingleCardInfo): number[] => {
    const form = player.row('mydb_cardobj_tbl', cardid);
    if (!form) return [];
    const { '星级|d': star, '英雄标识|d': sign } = form;
    if (star <= (stars.get(sign) ?? 0)) return [];
    stars.set(sign, star);
    return [sign];
  };

  /** Supreme heroes ask for points of their camp until the player has had them. */
  shelfLocksOf(player)[SHELF] = (sign) => {
    const row = player.row('mydb_HeroMap_tbl', sign);
    if (!row?.['是否为至尊卡|d'] || stars.has(sign)) return false;
    const [[, camp, points] = []] = numbers(row['解锁条件|s']);
    return camp !== undefined && player.count(POINTS + camp) < points;
  };

  return {
    login: () => {
      for (const hero of player.heroes.values()) note(hero);
      player.send('3.230', { log: [...stars.keys()].map(entryOf), campCurGotPointRewardTo: claimedTo });
    },
    heroChanged: (hero) => {
      const news = note(hero);
      if (news.length) player.send('3.230', { log: news.map(entryOf) });
    },
    '3.231': ({ heroId }) => {
      const row = player.row('mydb_HeroMap_tbl', heroId);
      if (!row || !stars.has(heroId)) return player.result('3.231', Refusal.NOT_MET);
      if (claimed.has(heroId)) return player.result('3.231', Refusal.HAD);
      claimed.add(heroId);
      player.send('3.231', { heroId });
      const points = POINTS + row['所属阵营|d'];
      player.gain(`${JADE}_${row['奖励元宝|d']}|${points}_${row['积分点|d']}`);
    },
    '3.232': ({ camp }) => {
      const ofCamp = rewards.filter((row) => row['阵营|d'] === camp);
      const next = ofCamp.find((row) => row['积分|d'] > claimedTo[camp]);
      if (!next) return player.send('3.232', { camp, code: ALL_CLAIMED });
      const score = next['积分|d'];
      if (player.count(POINTS + camp) < score) return player.send('3.232', { camp, code: TOO_FEW });
      claimedTo[camp] = score;
      player.gain(next['奖励|s']);
      player.send('3.232', { camp, curTo: score });
    },
  };
});
