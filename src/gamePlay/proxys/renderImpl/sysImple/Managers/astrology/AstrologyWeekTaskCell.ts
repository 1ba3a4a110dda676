/*
 * Turns a night into a perk row and sends its claim. The claim carries the night's `days`, not the
 * row's `index`, and a claimed night shows as 'got' even while `canGet` is still true.
 */
import type { PerkLook } from '#game';
import { PerkRow, SysRef } from '#game';
import type { StarNight } from './AstrologyWeekCard';
import { StarOperation } from './StarOperation';

/** What a night of the week card brings. */
export class AstrologyWeekTaskCell extends PerkRow<StarNight> {
  protected override lookOf({ canGet, day, hasGet, isLit, tpl }: StarNight): PerkLook {
    return {
      text: tpl.desc,
      items: tpl.rwd,
      progress: [day, tpl.days],
      unit: '夜',
      state: hasGet ? 'got' : canGet ? 'ready' : 'open',
      hasNoWay: true,
      isUnpaid: !isLit,
    };
  }
  protected override claim({ tpl }: StarNight): void {
    SysRef.sendRpcNotice('28.139', { optype: StarOperation.WEEK_CARD, index: tpl.days });
  }
}
