import type { ItemEntry } from '#game';
import { record, TplTable, VCus } from '#game';

/** What chieftains leave for the auction, by the days since the server opened. */
export class ClanLeaderRwdTpl extends record('mydb_paimaihang_tbl', {
  day: '开服天数|d',
  showRwd: ['掉落预览|s', VCus.splitAsItems],
}) {
  static getRwdByDay(day: number): readonly ItemEntry[] {
    const rows = TplTable.getTbl(ClanLeaderRwdTpl).getFlattenList();
    return (rows.findLast((row) => row.day <= day - 1) ?? rows[0])?.showRwd ?? [];
  }
}
