import type { stSingleCardInfo } from '#netData';
import type { Player } from '../Player';
import { Investment } from './Investment';
import { less } from './receipts';

/** A hero that goes back to an earlier star and level, and all that comes back for it; null when it never had that form. */
export function fallBack(player: Player, hero: stSingleCardInfo, star: number, level: number) {
  const sign = player.row('mydb_cardobj_tbl', hero.cardid)?.['英雄标识|d'];
  const form = player.rowWith('mydb_cardobj_tbl', { '英雄标识|d': sign, '星级|d': star });
  if (!form) return null;
  const invested = new Investment(player);
  const returned = player.returnsOf(hero);
  const lev = Math.min(hero.lev, level);
  const rank = player.row('mydb_yingxiongshengji_tbl', lev)?.['升级所需阶数|d'] ?? 0;
  const own = { cardid: form['英雄ID|d'], lev, insqua: Math.min(hero.insqua, rank), task: 0 };
  const after = { ...hero, ...returned.hero, ...own };
  const growth = less(invested.growthOf(hero), invested.growthOf(after));
  // Its star tasks begin anew.
  return { after, items: [growth, invested.tasksOf(hero), returned.items].filter(Boolean).join('|') };
}

/** A hero with no more than a level, and what its growth beyond that cost. */
export function growthBeyond(player: Player, hero: stSingleCardInfo, level: number) {
  const after = { ...hero, ...grownTo(player, hero, level) };
  const invested = new Investment(player);
  return { after, items: less(invested.growthOf(hero), invested.growthOf(after)) };
}

const grownTo = (player: Player, hero: stSingleCardInfo, level: number) => {
  const lev = Math.min(hero.lev, level);
  const rank = player.row('mydb_yingxiongshengji_tbl', lev)?.['升级所需阶数|d'] ?? 0;
  return { lev, insqua: lev < hero.lev ? Math.min(hero.insqua, rank) : hero.insqua };
};
