import { ActFrameManager, ActivityType, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { CardArriveManager } from './CardArriveManager';

const TAB = 1;

/** The window of a hero who arrives. */
export class CardArriveAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [ActivityType.CARD_ARRIVE];
  /** Its icon is that of its tab. */
  readonly ButtonID = 0;
  readonly RdType = RDType.CARD_ARRIVE;
  readonly tasks: CardArriveManager;

  constructor() {
    super(xianshizhuUI);
    this.tasks = new CardArriveManager(ActivityType.CARD_ARRIVE, TAB, this);
  }
}
