import { feature } from '#game';
import { CardBagManager } from './CardBagManager';
import { CardFrame } from './CardFrame';

export default feature({
  managers: { cardBagManager: CardBagManager, cardFrame: CardFrame },
  redDots: ['LC_CAN_LEVUP_SHARELEV'],
});
