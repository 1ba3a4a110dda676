import { ActivityType, SysRef } from '#game';
import type { pbChoukaData } from '#netData';
import { CardTable } from './CardTable';
import type { DrawCounts } from './TableState';

const TAB = 14;

/** Several bells, and a hero behind each: the player turns to the one they want. */
export class CardTableDerive extends CardTable {
  protected override readonly ground = 'ui/common/starChart.webp';

  constructor() {
    super(ActivityType.LIMIT, TAB, SysRef.limitManager);
  }

  protected override countsOf({ oaupchoukatimes: times, oachoukaybtimes2: jade }: pbChoukaData): DrawCounts {
    return { times, jade };
  }
}
