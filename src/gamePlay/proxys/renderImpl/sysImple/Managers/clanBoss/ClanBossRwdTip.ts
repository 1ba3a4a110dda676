import { itemTiers, StrTools, Texts, TipsBase } from '#game';
import { guildboss2UI } from '#views';
import { tierOf } from './bossRules';
import type { ClanBossRwdTpl } from './ClanBossRwdTpl';

interface Rewards {
  /** The tiers of a boss, the first places first. */
  readonly arr: readonly Pick<ClanBossRwdTpl, 'rank' | 'rwds'>[];
  /** The player's place; 0 without one. */
  readonly rank: number;
}

/** What the places in a boss's ranking bring. */
export class ClanBossRwdTip extends TipsBase<guildboss2UI, Rewards> {
  constructor() {
    super(guildboss2UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe });
  }

  protected override renderInfo(): void {
    const { arr, rank } = this._info;
    const { labMyRank, listMyRwd, listRwd } = this._ui;
    listRwd.array = itemTiers(arr, rank);
    const own =
      arr[
        tierOf(
          rank,
          arr.map((tier) => tier.rank),
        )
      ];
    labMyRank.text = own ? `第${rank}名` : StrTools.getLocalText(Texts.UNRANKED);
    listMyRwd.array = (own?.rwds ?? []).map((item) => ({ item }));
  }
}
