import { CardFormatType, ClimberRanking, SysRef } from '#game';
import { PAGODA_RANKING } from './PagodaAsk';

/** The best climbers of the purgatory tower. */
export class LianyuPagodaRankPanel extends ClimberRanking {
  protected override get ownFloor(): number {
    return SysRef.lianyuPagoda.playerInfo?.curfloor ?? 0;
  }
  protected override get fmtType(): number {
    return CardFormatType.CARD_FT_BABEL_ATK_3;
  }
  protected override get rewardType(): number {
    return 2;
  }
  protected override ask(): void {
    this.sendRpcNotice('16.1', { _type: PAGODA_RANKING });
  }
}
