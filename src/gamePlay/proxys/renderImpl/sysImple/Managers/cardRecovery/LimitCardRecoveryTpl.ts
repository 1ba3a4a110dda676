import type { Card } from '#game';
import { CardCamp, record, TplTable, VCus } from '#game';

/** What heroes give back in the limited recovery, by their stars. */
export class LimitCardRecoveryTpl extends record(
  'mydb_xianshihuitui_tbl',
  {
    star: '星级|d',
    /** 1 is the rule for the rare camps. */
    specialCamp: '特殊回退|d',
    zoneCommonCard: ['回退返还同阵营通用卡|s', VCus.splitAsInts()],
    recoveryItem: ['回退返还道具|s', VCus.splitAsInts()],
    needItem: ['消耗道具|s', VCus.splitAsItems],
  },
  { viceKey: 'specialCamp' },
) {
  static all(): readonly LimitCardRecoveryTpl[] {
    return TplTable.getTbl(LimitCardRecoveryTpl).getFlattenList();
  }

  static queryByCard({ Camp, Star: star }: Card): LimitCardRecoveryTpl | null {
    const specialCamp = Number(CardCamp.YINYANGS.includes(Camp));
    return TplTable.getTbl(LimitCardRecoveryTpl).getFirstTplInfo({ star, specialCamp });
  }
}
