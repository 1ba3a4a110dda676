import type { TipConfig } from '#game';
import { ActFrameManager, ActivityType, GoalTab, neighboursOf, ownDots } from '#game';
import { kaifuzhuUI } from '#views';
import { AfkRwdActManager } from './AfkRwdActManager';

const neighbours = neighboursOf<{ readonly newJuLongBaoZang?: { readonly tip: boolean } }>();
/** The tab of the dragon's treasure. */
const DRAGON = 197;
/** Lists of goals: all about them stands in their rows. */
const GOALS = [18, 123];
const EXCHANGE = 2;

/** The events of the first days of a server. Those of other features name this window as theirs. */
export class NewSerManager extends ActFrameManager<kaifuzhuUI> {
  readonly MainID = [ActivityType.NEWSER];
  readonly ButtonID = 8;
  readonly RdType = 318;
  readonly exchange: AfkRwdActManager;

  constructor() {
    super(kaifuzhuUI);
    for (const subType of GOALS) new GoalTab(ActivityType.NEWSER, subType, this);
    this.exchange = new AfkRwdActManager(ActivityType.NEWSER, EXCHANGE, this);
  }

  /** Whether the dragon calls is up to what the player has. */
  override get tipConfig(): TipConfig {
    return ownDots(ActivityType.NEWSER, true, [[DRAGON, !!neighbours.newJuLongBaoZang?.tip, false]]);
  }

  /** Most of them sell something. */
  override get needsMoney(): boolean {
    return true;
  }
}
