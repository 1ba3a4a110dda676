import { feature } from '#game';
import { CardArriveAct } from './CardArriveAct';
import { RecDeliManager } from './RecDeliManager';
import { ZhouMoFuLiManager } from './ZhouMoFuLiManager';

/** Events: gifts for the weekend (周末福利), and for the arrival of a hero. */
export default feature({
  managers: { weekendWelfare: ZhouMoFuLiManager, cardArrive: CardArriveAct, recDeliManager: RecDeliManager },
  redDots: ['CARD_ARRIVE', 'REC_DELI'],
});
