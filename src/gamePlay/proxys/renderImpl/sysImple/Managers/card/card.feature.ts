import { feature } from '#game';
import { CardBagManager } from './CardBagManager';

export default feature({ managers: { cardBagManager: CardBagManager } });
