import { SysRef } from '#game';
import { RankPage } from './RankPage';

/** Ranks by nights spent stargazing, which brings pets. */
export class PetRankNewManager extends RankPage {
  readonly rankType = 59;
  readonly rankRes = 'tx_lcb.png';
  readonly introId = 1586;
  protected readonly texts = 2624;
  protected override readonly about = 1587;

  protected stoneClick(): void {
    SysRef.stargazingTower.openMe();
  }
}
