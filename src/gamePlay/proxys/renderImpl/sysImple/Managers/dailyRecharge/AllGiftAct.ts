/*
 * Ties the ALLGIFT activity to its button and red dot, and fills the window with one page, which
 * gets this frame as its master to report its dot to.
 */
import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { AllGiftManager } from './AllGiftManager';

const TAB = 1;

/** The window of gifts for purchases. */
export class AllGiftAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID = [ActivityType.ALLGIFT];
  readonly ButtonID = BtnID.ALLGIFT;
  readonly RdType = RDType.ALL_GIFT;
  readonly gifts: AllGiftManager;

  constructor() {
    super(xianshizhuUI);
    this.gifts = new AllGiftManager(ActivityType.ALLGIFT, TAB, this);
  }
}
