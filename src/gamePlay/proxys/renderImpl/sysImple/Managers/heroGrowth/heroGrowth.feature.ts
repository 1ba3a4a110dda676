import { feature } from '#game';
import { CardGrowthGiftAct } from './CardGrowthGiftAct';

export default feature({ managers: { cardGrowthGift: CardGrowthGiftAct } });
