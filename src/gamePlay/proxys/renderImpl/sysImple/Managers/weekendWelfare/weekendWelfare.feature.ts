import { feature } from '#game';
import { CardArriveAct } from './CardArriveAct';
import { RecDeliManager } from './RecDeliManager';
import { ZhouMoFuLiManager } from './ZhouMoFuLiManager';

export default feature({
  managers: { weekendWelfare: ZhouMoFuLiManager, cardArrive: CardArriveAct, recDeliManager: RecDeliManager },
  redDots: ['CARD_ARRIVE', 'REC_DELI'],
});
