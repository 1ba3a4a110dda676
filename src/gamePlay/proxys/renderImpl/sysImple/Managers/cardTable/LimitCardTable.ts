import { ActivityType, SysRef } from '#game';
import type { pbChoukaData } from '#netData';
import { CardTable } from './CardTable';
import type { DrawCounts } from './TableState';

const TAB = 120;
const RULES = 1211;
const JADE_CAP = 742;

/** The same among the events for a limited time, with counts of its own. */
export class LimitCardTable extends CardTable {
  protected override readonly ground = 'ui/common/summonAltar.webp';
  protected override readonly introId = RULES;
  protected override readonly jadeCap = JADE_CAP;

  constructor() {
    super(ActivityType.LIMIT, TAB, SysRef.limitManager);
  }

  protected override countsOf({ choukatimesgold: times, choukatimesgoldyb: jade }: pbChoukaData): DrawCounts {
    return { times, jade };
  }
}
