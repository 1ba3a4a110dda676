import { feature } from '#game';
import { CardTableDerive } from './CardTableDerive';
import { LimitCardTable } from './LimitCardTable';
import { NewCardFrame } from './NewCardFrame';

/** Draws: bells for new heroes, with a hero to wish for and the window of all about them. */
export default feature({
  managers: { newCardFrame: NewCardFrame, limitCardTable: LimitCardTable, cardTableDerive: CardTableDerive },
  redDots: ['NEW_CARD'],
});
