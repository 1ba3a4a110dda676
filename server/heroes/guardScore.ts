import type { Person, Player } from '../Player';

/** Global parameter: the lowest star of a guard. */
const STAR = 1001; // 守护评分计入英雄的最低星级
/** Global parameter: how many heroes count. */
const COUNT = 1002; // 守护评分每组计入的英雄数

/** The power of a player's strongest heroes, wherever they are. */
export function guardScore(player: Player): number {
  const lowest = player.setting(STAR);
  return Math.round(
    [...player.heroes.values()]
      .filter((hero) => (player.row('mydb_cardobj_tbl', player.lifted(hero).cardid)?.['星级|d'] ?? 0) >= lowest)
      .map(({ cardonlyid }) => player.powerOf(cardonlyid))
      .sort((a, b) => b - a)
      .slice(0, player.setting(COUNT))
      .reduce((sum, power) => sum + power, 0),
  );
}

/** Robots have a few heroes at home who are stronger than some in the line-up. */
const MORE_AT_HOME = 1.04;

/** The same for who has no heroes but those of the line-up. */
export const guardsOf = ({ power }: Pick<Person, 'power'>): number => Math.round(power * MORE_AT_HOME);
