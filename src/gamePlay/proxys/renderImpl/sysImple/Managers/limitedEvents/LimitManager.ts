import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, GameAction, GoalTab, neighboursOf, ownDots, SysRef } from '#game';
import { xianshizhuUI } from '#views';
import { eventWith } from './eventWith';
import { TreasureUp } from './TreasureUp';
import { UpgradeTab } from './UpgradeTab';

const neighbours = neighboursOf<{ readonly juLongBaoZang?: { readonly tip: boolean } }>();
/** What items of events say about where to get them. */
const WAY = 1174;
/** The tab of the dragon's treasure. */
const DRAGON = 197;

/** Lists of goals: all about them stands in their rows. */
const GOALS = [18, 44, 80, 123, 183];
const UPGRADES = [100, 133];
const TREASURES = [49, 78];

/** The time-limited events. Each has a tab; those of other features name this window as theirs. */
export class LimitManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [ActivityType.LIMIT];
  readonly ButtonID = 7;
  readonly RdType = 319;

  constructor() {
    super(xianshizhuUI);
    for (const subType of GOALS) new GoalTab(ActivityType.LIMIT, subType, this);
    for (const subType of UPGRADES) new UpgradeTab(subType, this);
    for (const subType of TREASURES) new TreasureUp(subType, this);
  }

  protected override initManager(): void {
    super.initManager();
    // Items lead to the event that has them, which may be another window's.
    GameAction.bind(
      WAY,
      (item) => {
        const event = eventWith(Number(item));
        return (!!event && SysRef.bottomViewManager.showActivityViewByMainID(event.mainID, true)) || this.openMe();
      },
      (item) => (eventWith(Number(item)) ? '' : this.whyClosed),
    );
  }

  /** Whether the dragon calls is up to what the player has. */
  override get tipConfig(): TipConfig {
    return ownDots(ActivityType.LIMIT, true, [[DRAGON, !!neighbours.juLongBaoZang?.tip, false]]);
  }

  /** Its entries may be blocked one by one, never all together. */
  protected override get isBlocked(): boolean {
    return false;
  }

  /** Most of them sell something. */
  override get needsMoney(): boolean {
    return true;
  }
}
