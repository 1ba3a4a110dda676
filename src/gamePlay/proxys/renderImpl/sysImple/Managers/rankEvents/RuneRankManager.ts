import { SysRef } from '#game';
import { RankPage } from './RankPage';
import { runes } from './raceLooks';

/** Ranks by improvements of runes. */
export class RuneRankManager extends RankPage {
  readonly rankType = 67402013;
  readonly rankRes = 'tx_fwb.png';
  readonly introId = 67402006;
  protected readonly texts = 67402010;
  protected readonly look = runes;

  protected stoneClick(): void {
    SysRef.runeForge.openMe();
  }
}
