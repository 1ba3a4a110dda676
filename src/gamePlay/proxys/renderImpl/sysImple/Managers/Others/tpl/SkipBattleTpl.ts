import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** Who may skip the battles of a mode, and from when. */
export class SkipBattleTpl extends record('mydb_tiaoguozhandou_tbl', {
  /** Of `MapActType`. */
  id: '序号|d',
  priv: '是否可由特权跳过|d',
  cretLev: '玩家等级|d',
  vipLev: 'VIP等级|d',
  /** Speeds 2 and 3 need a privilege. */
  speedPriv: '是否由特权解锁2倍3倍速度|d',
  isYue: '是否月卡跳过|d',
  skipRound: '第几回合跳过|d',
}) {
  static queryByID(mode: number): SkipBattleTpl | null {
    return TplTable.getTbl(SkipBattleTpl).getTplInfo(mode);
  }

  /** Only a privilege skips all battles so far: later everybody can. */
  static isEarly(level: number): boolean {
    return TplTable.getTbl(SkipBattleTpl)
      .getAll()
      .some(({ cretLev }) => cretLev > level);
  }
}
