import { SysRef } from '#game';
import { RankPage } from './RankPage';
import { jewels } from './raceLooks';

/** Ranks by improvements of exotic treasures. */
export class TreasureRankNewManager extends RankPage {
  readonly rankType = 67402005;
  readonly rankRes = 'tx_ybb.png';
  readonly introId = 67402002;
  protected readonly texts = 325;
  protected readonly look = jewels;

  protected stoneClick(): void {
    SysRef.jewCombMan.openMe();
  }
}
