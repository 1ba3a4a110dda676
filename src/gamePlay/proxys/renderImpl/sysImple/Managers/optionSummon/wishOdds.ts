import type { Odds } from '../odds/OddsPanel';
import { sureWithin } from '../odds/sureWithin';
import { SummonProTpl } from '../summon/SummonProTpl';
import { OptionTpl } from './OptionTpl';

/** What else comes from pools that bring a hero of the player's choice. */
const ADVANCE = 3;

/** Of such a pool; `wished` is the hero's item, or 0 before there is one, and `since` the draws since one came. */
export function wishOdds(pool: number, wished: number, since: number): Odds {
  const wish = OptionTpl.queryByPool(pool).find(({ id }) => id === wished);
  const others = SummonProTpl.chancesOf(ADVANCE);
  if (!wish) return { chances: others };
  const chances = [...others, { item: wish.id, count: 1, weight: wish.gaiLvAdd }];
  return { chances, sure: sureWithin('心愿英雄', wish.reqCnt, since) };
}
