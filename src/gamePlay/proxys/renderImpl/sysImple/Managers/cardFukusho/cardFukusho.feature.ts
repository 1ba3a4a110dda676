import { feature } from '#game';
import { CardFukushoGrid } from './CardFukushoGrid';
import { CardFukushoManager } from './CardFukushoManager';

export default feature({ managers: { cardFukushoGrid: CardFukushoGrid, cardFukushoManager: CardFukushoManager } });
