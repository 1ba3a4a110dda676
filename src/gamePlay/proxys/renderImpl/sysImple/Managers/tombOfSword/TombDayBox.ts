/*
 * Turns a daily tier into the gift its cell shows. Progress is the sum of stars over all chapters,
 * not of one, and claiming sends '2.162' with the id of the tier's row.
 */
import type { DayTier, StarGift } from '#game';
import { StarGiftCell, SysRef } from '#game';
import type { TombRewardTpl } from './TombRewardTpl';
import { TombAsk } from './tombRules';

/** What so many stars give each day. */
export class TombDayBox extends StarGiftCell<DayTier<TombRewardTpl>> {
  protected override giftOf({ cot: state, tpl }: DayTier<TombRewardTpl>): StarGift {
    const { drc: hint, id, rwd, starLevel: need, task: words } = tpl;
    const claim = () => SysRef.sendRpcNotice('2.162', { nQuerytype: TombAsk.DAY, nParm1: id });
    return { words, hint, need, rwd, state, stars: SysRef.tombOfSwordManager.stars, claim };
  }
}
