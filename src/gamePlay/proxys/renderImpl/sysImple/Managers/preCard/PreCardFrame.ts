/*
 * Sets up the window of the presale. Its one tab gets the activity type, its sub type and this
 * frame as master, to which it reports its red dots.
 */
import { ActFrameManager, ActivityType, BtnID } from '#game';
import { xianshizhuUI } from '#views';
import { PreCardAct } from './PreCardAct';

const TAB = 330;

/** The window that announces a new hero. */
export class PreCardFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.PRE_CARD];
  readonly ButtonID = BtnID.PRE_CARD;
  readonly RdType = 67636000;
  readonly preCard: PreCardAct;

  constructor() {
    super(xianshizhuUI);
    this.preCard = new PreCardAct(ActivityType.PRE_CARD, TAB, this);
  }
}
