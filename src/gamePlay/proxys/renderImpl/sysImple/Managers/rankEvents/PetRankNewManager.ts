import { SysRef } from '#game';
import { RankPage } from './RankPage';
import { pets } from './raceLooks';

/** Ranks by nights spent stargazing, which brings pets. */
export class PetRankNewManager extends RankPage {
  readonly rankType = 59;
  readonly rankRes = 'tx_lcb.png';
  readonly introId = 1586;
  protected readonly texts = 2624;
  protected readonly look = pets;

  protected stoneClick(): void {
    SysRef.stargazingTower.openMe();
  }
}
