import { feature } from '#game';
import { CardTableDerive } from './CardTableDerive';
import { FiveCardTable } from './FiveCardTable';
import { LimitCardTable } from './LimitCardTable';
import { NewCardFrame } from './NewCardFrame';
import { NewFiveCardTable } from './NewFiveCardTable';

/** Draws: bells for new heroes, with a hero to wish for and the window of all about them. */
export default feature({
  managers: {
    newCardFrame: NewCardFrame,
    limitCardTable: LimitCardTable,
    cardTableDerive: CardTableDerive,
    fiveCardTable: FiveCardTable,
    newFiveCardTable: NewFiveCardTable,
  },
  redDots: ['NEW_CARD'],
});
