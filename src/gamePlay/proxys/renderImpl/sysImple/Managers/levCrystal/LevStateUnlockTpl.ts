import { record, TplTable, VCus } from '#game';

/** A place in the realm resonance of a camp. */
export class LevStateUnlockTpl extends record('mydb_jingjiegongming_tbl', {
  /** 1, the camp's tab and the place in two digits. */
  id: 'id|d',
  /** Opens it. */
  reqItem: ['消耗|s', VCus.splitAsItems],
  /** Of heroes that may stand there. */
  starnum: '放入英最低星级|d',
  index: '位置id|d',
  camp: '种族|d',
}) {
  /** The row of the place that comes after so many open ones. */
  static nextOf(tab: number, opened: number): LevStateUnlockTpl | null {
    return TplTable.getTbl(LevStateUnlockTpl).getTplInfo(Number(`1${tab}${`${opened + 1}`.padStart(2, '0')}`));
  }

  /** The row that says who may stand in an open place: that of the next one, or the last one once all are open. */
  static limitOf(tab: number, opened: number): LevStateUnlockTpl | null {
    return this.nextOf(tab, opened) ?? this.nextOf(tab, opened - 1);
  }
}
