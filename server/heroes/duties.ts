import type { stSingleCardInfo } from '#netData';
import type { Item, Player, Row, Work } from '../Player';

/** It backs another hero. */
export const isDeputy = ({ heroes }: Player, id: number): boolean =>
  [...heroes.values()].some(({ sisterInfos = [] }) => sisterInfos.some(({ itemcount }) => Number(itemcount) === id));

/** It has a pet with it, or a feature has it at work. */
export const isBusy = (player: Player, id: number): boolean => !!player.heroes.get(id)?.petId || player.isHeld(id);

/** A hero that must stay who it is: its player has locked it, it is linked, backs another or is at work. */
export const isBound = (player: Player, id: number): boolean =>
  player.lockedHeroes.has(id) || !!player.heroes.get(id)?.LianJieOnlyid || isDeputy(player, id) || player.isHeld(id);

/** A hero that must not be used up: it is bound, or has a pet with it. */
export const isKept = (player: Player, id: number): boolean => isBound(player, id) || !!player.heroes.get(id)?.petId;

/** What keeps a hero from being used up, for answers that name it. */
export type Duty = Work | 'deputy' | 'linked' | 'locked' | 'pet';

export function dutyOf(player: Player, id: number): Duty | undefined {
  const { LianJieOnlyid, petId } = player.heroes.get(id) ?? {};
  if (player.lockedHeroes.has(id)) return 'locked';
  if (LianJieOnlyid) return 'linked';
  if (isDeputy(player, id)) return 'deputy';
  return player.workOf(id) ?? (petId ? 'pet' : undefined);
}

/** Whether a hero may use one of its places now. What features lend it counts. */
export function isOpenTo(player: Player, hero: stSingleCardInfo, place: Row<'mydb_opengrids_tbl'>): boolean {
  const { cardid, lev } = player.lifted(hero);
  const star = player.row('mydb_cardobj_tbl', cardid)?.['星级|d'] ?? 0;
  return lev >= place['需要等级|d'] && star >= place['需要星级|d'] && player.serverDay >= place['需要开服天数|d'];
}

/** Where heroes stay for good: features that keep some away from home name theirs, and runs take none of them along. */
export const postsOf = (player: Player): Map<string, (cardonlyid: number) => boolean> =>
  player.shared(`posts of ${player.id}`, () => new Map<string, (cardonlyid: number) => boolean>());

/** Why a hero of the player can't wear a thing, by its slot; 0 when it can. Features with a slot of their own say so. */
export const unfitOf = (player: Player): Record<number, (item: Item, hero: stSingleCardInfo) => number> =>
  player.shared(`unfit of ${player.id}`, () => ({}));
