import { asList, sample } from '#sample';
import { Investment } from './Investment';

const [STAR, LEVEL] = [348, 349];
const Refusal = { NO_HERO: 1, NEVER: 2, TOO_FEW: 3, LOCKED: 4 } as const;
const ALWAYS_PAID = -1;
const FREE_A_DAY = 1;

/** Takes heroes back to their first form. */
export default sample((player) => {
  const invested = new Investment(player);
  let free = FREE_A_DAY;
  const tellFree = (): void => player.send('3.57', { dayfreerollback: free });

  /** What the hero becomes, and what comes back; or why it can't. */
  const recovery = (id: number) => {
    const hero = player.heroes.get(id);
    if (!hero) return Refusal.NO_HERO;
    if (player.lockedHeroes.has(id)) return Refusal.LOCKED;
    const form = player.row('mydb_cardobj_tbl', hero.cardid)!;
    const row = player.table('mydb_yingxionghuitui_tbl').find((each) => each['星级|d'] === form['星级|d']);
    const forms = player.table('mydb_cardobj_tbl').filter((each) => each['英雄标识|d'] === form['英雄标识|d']);
    const first = forms.find((each) => each['星级|d'] === player.setting(STAR));
    if (!row || !first) return Refusal.NEVER;
    const lev = Math.min(hero.lev, player.setting(LEVEL));
    const rank = player.row('mydb_yingxiongshengji_tbl', lev)?.['升级所需阶数|d'] ?? 0;
    const returned = player.returnsOf(hero);
    const after = {
      ...hero,
      ...returned.hero,
      cardid: first['英雄ID|d'],
      lev,
      insqua: Math.min(hero.insqua, rank),
      task: 0,
    };
    const items = [row['返还道具|s'], less(invested.growthOf(hero), invested.growthOf(after)), returned.items];
    return { row, after, items: items.filter(Boolean).join('|') };
  };
  const pay = (row: { '消耗道具|s': string; '消耗资源|s': string; '每天限制次数|d': number }): boolean => {
    if (row['每天限制次数|d'] === ALWAYS_PAID || free <= 0)
      return player.pay(`${row['消耗道具|s']}|${row['消耗资源|s']}`);
    free--;
    tellFree();
    return true;
  };

  return {
    login: tellFree,
    newDay: () => {
      free = FREE_A_DAY;
      tellFree();
    },
    '3.233': ({ cardonlyid }) => {
      const found = recovery(cardonlyid);
      if (typeof found === 'number') return player.result('3.130', found);
      player.result('3.233', 0, { parm1: found.after.cardid, parm2: found.after.lev, items: asList(found.items) });
    },
    '3.130': ({ cardonlyid }) => {
      const found = recovery(cardonlyid);
      if (typeof found === 'number') return player.result('3.130', found);
      if (!pay(found.row)) return player.result('3.130', Refusal.TOO_FEW);
      const { cardid, lev } = found.after;
      player.updateHero(found.after);
      player.strengthChanged(cardonlyid);
      player.result('3.130', 0, { parm1: cardid, parm2: lev, items: player.gain(found.items) });
    },
  };
});

/** What the first list has more than the second. */
function less(all: string, kept: string): string {
  const rest = new Map(asList(kept).map(({ itemid, itemcount }) => [itemid, Number(itemcount)]));
  return asList(all)
    .map(({ itemid, itemcount }) => [itemid, Number(itemcount) - (rest.get(itemid) ?? 0)])
    .filter(([, count]) => count > 0)
    .map((pair) => pair.join('_'))
    .join('|');
}
