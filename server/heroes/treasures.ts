import type { Item, Player } from '../Player';
import { paidFor, receiptFor } from './receipts';

type State = Pick<Item, 'dwBaseID' | 'gemstoneID' | 'nGrade'>;

/** What the tables say that the levels and grades of a treasure take. */
export const treasureCosts = (player: Player, { dwBaseID: id, gemstoneID = 0, nGrade = 0 }: State): string =>
  [
    player.rowWith('mydb_yibaoqianghua_tbl_utf8', { '异宝ID|d': id, '强化等级|d': gemstoneID })?.['返还材料|s'],
    player.rowWith('mydb_yibaojinjie_tbl', { '异宝ID|d': id, '进阶等级|d': nGrade })?.['返还材料|s'],
  ]
    .filter(Boolean)
    .join('|');

/** What one of the bag has really taken: it may have been another treasure then. */
export const paidForTreasure = (player: Player, item: Item): string =>
  paidFor(treasureCosts(player, item), item.swattridpreview);

/** Changes its level or its grade, and keeps in mind what has gone into it. The client reads that there, too. */
export function setTreasure(
  player: Player,
  item: Item,
  change: Partial<Pick<Item, 'gemstoneID' | 'nGrade'>>,
  paid: string,
): void {
  const swattridpreview = receiptFor(paid, treasureCosts(player, { ...item, ...change }));
  player.changeItem(item.i64ItemID, { ...change, swattridpreview });
}
