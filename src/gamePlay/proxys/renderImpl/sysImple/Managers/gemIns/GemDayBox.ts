import type { DayTier, StarGift } from '#game';
import { StarGiftCell, SysRef } from '#game';
import type { GemStarTpl } from './GemStarTpl';
import { GemInfoType } from './gemRules';

/** What so many stars give each day. */
export class GemDayBox extends StarGiftCell<DayTier<{ tpl: GemStarTpl; starLevel: number }>> {
  protected override giftOf({ cot: state, tpl }: DayTier<{ tpl: GemStarTpl; starLevel: number }>): StarGift {
    const { dailyRwd: rwd, desc: words, index: need } = tpl.tpl;
    const claim = () => SysRef.gemInsManager.ask(GemInfoType.REQ_DAILYRWD, need);
    return { words, need, rwd, state, stars: SysRef.gemInsManager.stars, claim };
  }
}
