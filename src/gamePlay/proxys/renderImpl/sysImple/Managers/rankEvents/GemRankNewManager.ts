import { SysRef } from '#game';
import { RankPage } from './RankPage';
import { gems } from './raceLooks';

/** Ranks by points made with gems. */
export class GemRankNewManager extends RankPage {
  readonly rankType = 67402003;
  readonly rankRes = 'tx_bsb.png';
  readonly introId = 67402001;
  protected readonly texts = 166;
  protected readonly look = gems;

  protected stoneClick(): void {
    SysRef.gemOperPanel.openMe();
  }
}
