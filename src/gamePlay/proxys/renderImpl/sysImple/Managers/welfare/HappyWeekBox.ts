import type { PerkLook } from '#game';
import { PerkRow } from '#game';
import type { HappyWeekTpl } from './HappyWeekTpl';

/** A day of a happy week, and who claims it. */
export interface HappyDay {
  readonly tpl: HappyWeekTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  /** Days since it was bought; 0 while it isn't. */
  readonly days: number;
  readonly man: { getPrize(day: HappyDay): void };
}

export class HappyWeekBox extends PerkRow<HappyDay> {
  protected override lookOf({ canGet, days, hasGet, tpl }: HappyDay): PerkLook {
    return {
      text: tpl.desc,
      items: tpl.stageRwd,
      progress: [days, tpl.id],
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: true,
      isUnpaid: days === 0,
    };
  }
  protected override claim(day: HappyDay): void {
    day.man.getPrize(day);
  }
}
