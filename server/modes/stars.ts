import type { StarCondition } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/starCondition';
import { meetsCondition } from '#src/gamePlay/proxys/renderImpl/sysImple/Managers/battleModes/starCondition';
import type { Player } from '../Player';

/** Bits of the stars that a victory wins: one for itself, and one for each condition that the line-up meets. */
export function starsFor(player: Player, team: number, asked: readonly StarCondition[]): number {
  const heroes = player.teams[team].infos.flatMap(({ cardonlyid }) => {
    const hero = player.heroes.get(cardonlyid);
    const row = hero && player.row('mydb_cardobj_tbl', hero.cardid);
    return row ? [{ camp: row['阵营|d'], job: row['职业|d'], star: row['星级|d'], level: hero.lev }] : [];
  });
  return asked.reduce((bits, condition, i) => bits | (meetsCondition(condition, heroes) ? 2 << i : 0), 1);
}
