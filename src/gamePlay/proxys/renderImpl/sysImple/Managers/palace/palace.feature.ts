import { feature } from '#game';
import { CardPalaceManager } from './CardPalaceManager';

export default feature({ managers: { cardPalaceMan: CardPalaceManager } });
