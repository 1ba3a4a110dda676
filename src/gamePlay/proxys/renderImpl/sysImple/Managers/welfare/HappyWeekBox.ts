import type { PerkLook } from '#game';
import { PerkRow } from '#game';
import type { HappyWeekTpl } from './HappyWeekTpl';

/** A day of a happy week, and who claims it. */
export interface HappyDay {
  readonly tpl: HappyWeekTpl;
  readonly canGet: boolean;
  readonly hasGet: boolean;
  readonly man: { getPrize(day: HappyDay): void };
}

export class HappyWeekBox extends PerkRow<HappyDay> {
  protected override lookOf({ canGet, hasGet, tpl }: HappyDay): PerkLook {
    return {
      text: tpl.desc,
      items: tpl.stageRwd,
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: true,
    };
  }
  protected override claim(day: HappyDay): void {
    day.man.getPrize(day);
  }
}
