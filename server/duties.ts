import type { stSingleCardInfo } from '#netData';
import type { Player, Row } from './sample';

/** A hero that must not be used up or turned into another: its player has locked it, it is linked, or it backs another. */
export const isKept = ({ heroes, lockedHeroes }: Player, id: number): boolean =>
  lockedHeroes.has(id) ||
  !!heroes.get(id)?.LianJieOnlyid ||
  [...heroes.values()].some(({ sisterInfos = [] }) => sisterInfos.some(({ itemcount }) => Number(itemcount) === id));

/** Whether a hero may use one of its places now. What features lend it counts. */
export function isOpenTo(player: Player, hero: stSingleCardInfo, place: Row<'mydb_opengrids_tbl'>): boolean {
  const { cardid, lev } = player.lifted(hero);
  const star = player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  return lev >= place['需要等级|d'] && star >= place['需要星级|d'] && player.serverDay >= place['需要开服天数|d'];
}
