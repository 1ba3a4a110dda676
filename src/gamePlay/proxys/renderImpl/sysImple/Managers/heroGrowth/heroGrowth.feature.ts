import { feature } from '#game';
import { CardGrowthGiftAct } from './CardGrowthGiftAct';

/** Events: gifts and packs for one hero on its way up (名将之路). */
export default feature({ managers: { cardGrowthGift: CardGrowthGiftAct } });
