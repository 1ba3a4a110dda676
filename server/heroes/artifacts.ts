import type { Item, Player } from '../sample';

const LEVELS = 100;
const GRADES = 10;

export const artifactLevel = (player: Player, id: number, level = 0) =>
  player.row('mydb_xianqiqianghua_tbl', id * LEVELS + level);
export const artifactGrade = (player: Player, id: number, grade = 0) =>
  player.row('mydb_xianqijinjie_tbl', id * GRADES + grade);

/** What the levels and grades of a fairy artifact have used up: it comes back when the artifact goes. */
export const investedIn = (player: Player, { dwBaseID: id, gemstoneID, nGrade }: Item): string[] =>
  [artifactLevel(player, id, gemstoneID)?.['重铸获得|s'], artifactGrade(player, id, nGrade)?.['返还材料|s']].flatMap(
    (items) => items || [],
  );
