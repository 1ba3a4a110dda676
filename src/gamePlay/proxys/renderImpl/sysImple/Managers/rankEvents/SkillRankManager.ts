import { GameAction } from '#game';
import { RankPage } from './RankPage';
import { scrolls } from './raceLooks';

/** Where heroes learn. */
const HEROES = 903;

/** Ranks by what heroes have learned. */
export class SkillRankManager extends RankPage {
  readonly rankType = 67402014;
  readonly rankRes = 'tx_jxb.png';
  readonly introId = 67402007;
  protected readonly texts = 67402020;
  protected readonly look = scrolls;

  protected stoneClick(): void {
    GameAction.doAction(HEROES);
  }
}
