import { dianshichengjinUI } from '#views';
import type { ActFrameManager } from './ActFrameManager';
import { GoalTab } from './GoalTab';
import { RankList } from './RankList';
import { RankRewards } from './RankRewards';

/** An event with goals whose players are ranked by the same count. Without a ranking it shows no buttons for it. */
export abstract class RankedGoals extends GoalTab<dianshichengjinUI> {
  readonly rewards: RankRewards | null;
  readonly list: RankList | null;

  constructor(type: number, subType: number, master: ActFrameManager, rankType = 0) {
    super(type, subType, master, dianshichengjinUI);
    this.rewards = rankType ? new RankRewards(rankType, () => this._info?.rank ?? 0) : null;
    this.list = rankType ? new RankList(rankType, () => this.count) : null;
  }

  /** How far the player has come. */
  get count(): number {
    return Math.max(0, ...this.goals.map(({ count }) => count));
  }

  protected override initPanel(): void {
    const { btnRank, btnRwd } = this._ui;
    btnRank.visible = btnRwd.visible = !!this.list;
    btnRank.on('click', this, () => this.rewards?.openMe());
    btnRwd.on('click', this, () => this.list?.openMe());
  }
}
