import type { Item, Player } from '../Player';
import { ascensionArt } from './ascension';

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

/** What the artifact brings that was made for the art of a hero's immortal self. */
export function artifactAttrs(player: Player, cardid: number, level: number): readonly string[] {
  const art = level && player.table('mydb_feishengjineng_tbl').find((row) => row['卡牌id|d'] === cardid)?.['BUFID|d'];
  const rows = player.table('mydb_xianqiqianghua_tbl');
  const artifact = art && rows.find((row) => row['远征佩戴|d'] && row['强化效果激活条件|d'] === art)?.['仙器ID|d'];
  const row = artifact && rows.find((each) => each['仙器ID|d'] === artifact && each['强化等级|d'] === level);
  if (!row) return [];
  const [known] = ascensionArt(player, { cardid, task: 0 }) ?? [];
  return [row['强化属性|s'], known === art ? row['强化效果|s'] : ''];
}
