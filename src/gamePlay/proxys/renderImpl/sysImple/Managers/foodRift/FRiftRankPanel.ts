import { CardFormatType, ClimberRanking } from '#game';
import type { stQueryRank_Ret } from '#netData';

/** Who has come furthest down. */
export class FRiftRankPanel extends ClimberRanking {
  protected override readonly ownFloor = 0;
  protected override readonly rewardType = 0;
  protected override readonly fmtType = CardFormatType.HUNT;

  updateRankInfo({ info }: Pick<stQueryRank_Ret, 'info'>): void {
    this.showPanel(
      info.map(({ dwValue, guid, headFrameId, headId, szName }, i) => ({
        ...{ rank: i + 1, name: szName, onlyid: guid, record: Number(dwValue), headId, headframe: headFrameId },
      })),
    );
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnReward.visible = false;
    this._ui.labTitle.text = '神域排行';
  }
}
