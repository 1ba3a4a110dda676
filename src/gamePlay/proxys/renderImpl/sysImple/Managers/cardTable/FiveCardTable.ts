import { ActivityType, SysRef } from '#game';
import { CardTable } from './CardTable';

const TAB = 76;

/** Five heroes to wish for, one of each camp. */
export class FiveCardTable extends CardTable {
  protected override readonly ground: string = 'ui/common/islands.webp';

  constructor(type: number = ActivityType.LIMIT, master = SysRef.limitManager as CardTable['Master']) {
    super(type, TAB, master);
  }
}
