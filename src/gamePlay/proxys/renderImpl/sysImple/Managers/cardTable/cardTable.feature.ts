import { feature } from '#game';
import { CardTableDerive } from './CardTableDerive';
import { LimitCardTable } from './LimitCardTable';
import { NewCardFrame } from './NewCardFrame';

export default feature({
  managers: { newCardFrame: NewCardFrame, limitCardTable: LimitCardTable, cardTableDerive: CardTableDerive },
  redDots: ['NEW_CARD'],
});
