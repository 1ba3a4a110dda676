import { CardCamp, CardTpl, StrTools } from '#game';
import { EVENT_LIMIT_TYPE } from '../tpl/ShanHaiJingEventTpl';

const NEEDS = 1191; // 需要上阵：&0&
const OF_CAMP = 1189; // &0&英雄

/** Whom a beast wants to see in the line-up; '' when it doesn't mind. */
export function limitText([type, value]: readonly number[]): string {
  if (!type) return '';
  const { getLocalText } = StrTools;
  const isHero = type === EVENT_LIMIT_TYPE.requireSign;
  const who = isHero
    ? CardTpl.queryFirstBySign(value)?.name
    : getLocalText(OF_CAMP, [CardCamp.getNameTitle(value, false)]);
  return getLocalText(NEEDS, [who ?? '']);
}
