import { feature } from '#game';
import { CardFukushoGrid } from './CardFukushoGrid';
import { CardFukushoManager } from './CardFukushoManager';

/** Heroes: deputies (副将), heroes who serve another one and strengthen it. */
export default feature({ managers: { cardFukushoGrid: CardFukushoGrid, cardFukushoManager: CardFukushoManager } });
