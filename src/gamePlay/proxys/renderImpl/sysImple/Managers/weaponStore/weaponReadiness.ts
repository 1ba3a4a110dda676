/*
 * Answers from the armoury, the bag and the heroes what can be done with a weapon now. canActivate
 * concerns weapons the player lacks, while readinessOf concerns owned ones and gives false three
 * times for any other. None of the checks spends anything, so the answer holds only until the
 * stock changes.
 */
import { CardTool, MyLogicData, SysRef } from '#game';
import type { Armoury } from './Armoury';
import { WeaponStoreBasicsTpl } from './WeaponStoreBasicsTpl';
import { WeaponStoreUplvlTpl } from './WeaponStoreUplvlTpl';
import { WeaponStoreUpstarTpl } from './WeaponStoreUpstarTpl';

/** Whether a weapon could be raised now, by the three ways of the growth panel. */
export type Readiness = readonly [level: boolean, star: boolean, awakening: boolean];

export function canActivate(armoury: Armoury, id: number): boolean {
  // Without a template or a cost, needed is 0, and the test for more than 0 keeps such a weapon
  // from counting as ready.
  const [, needed = 0] = WeaponStoreBasicsTpl.queryByID(id)?.activeItem ?? [];
  return !armoury.get(id) && needed > 0 && armoury.piecesOf(id) >= needed;
}

export const readinessOf = (armoury: Armoury, id: number): Readiness => [
  canLevelUp(armoury, id),
  canStarUp(armoury, id),
  canAwake(armoury, id),
];

/** The highest level that a star allows. */
export const levelCapOf = (id: number, star: number): number =>
  WeaponStoreUplvlTpl.queryByIDNStar(id, star).at(-1)?.lvl ?? 0;

function canLevelUp(armoury: Armoury, id: number): boolean {
  const weapon = armoury.get(id);
  const next = weapon && WeaponStoreUplvlTpl.queryByIDNLev(id, weapon.lvl + 1);
  // The next level may have a row that only a higher star opens, so the cap of the present star is
  // checked as well.
  if (!next || levelCapOf(id, weapon.star) <= weapon.lvl) return false;
  const [item = 0, count = 0] = next.upCost;
  return MyLogicData.data.bag.getItemCountByBaseId(item) >= count;
}

function canStarUp(armoury: Armoury, id: number): boolean {
  const weapon = armoury.get(id);
  if (!weapon || weapon.star >= (WeaponStoreUplvlTpl.queryByID(id)?.maxStar ?? 0)) return false;
  // Reads the row of the star to be reached, while awakening reads the present star with 1 as the
  // last key.
  const row = WeaponStoreUpstarTpl.find(id, weapon.star + 1, 0);
  return !!row && hasPieces(armoury, row) && freeHeroes(row) >= (row.cost[2] ?? 0);
}

function canAwake(armoury: Armoury, id: number): boolean {
  const weapon = armoury.get(id);
  if (!weapon || weapon.awake || !WeaponStoreBasicsTpl.queryByID(id)?.awakeDesc) return false;
  // Awakening asks for the highest level of all, not just the cap of the present star.
  if (weapon.lvl < (WeaponStoreUplvlTpl.queryByID(id)?.maxLev ?? 0)) return false;
  const row = WeaponStoreUpstarTpl.find(id, weapon.star, 1);
  if (!row || !hasPieces(armoury, row)) return false;
  const [camp = 0, star = 0, count = 0] = row.cost;
  // Items stand in for heroes here, those that the choice offers.
  return freeHeroes(row) + SysRef.cardupstarMan.getItemNum(camp, star, 0) >= count;
}

const hasPieces = (armoury: Armoury, { id, pieces: [, count = 0] }: WeaponStoreUpstarTpl): boolean =>
  armoury.piecesOf(id) >= count;

/**
 * Cards whose disOper is not 0 are left out, so they never count as material.
 */
const freeHeroes = ({ cost: [camp = 0, star = 0] }: WeaponStoreUpstarTpl): number =>
  CardTool.getCardsByCamp(camp, star, 0, { needChao: true }).filter((card) => card.disOper() === 0).length;
