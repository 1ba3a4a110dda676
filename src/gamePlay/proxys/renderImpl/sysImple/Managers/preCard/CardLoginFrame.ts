/*
 * Sets up the window for the logins after a presale. It holds a single tab, which gets the
 * activity type, its sub type and this frame as master.
 */
import { ActFrameManager, ActivityType, BtnID } from '#game';
import { xianshizhuUI } from '#views';
import { CardLoginAct } from './CardLoginAct';

const TAB = 350;

/** The window of the days with a new hero. */
export class CardLoginFrame extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.CARD_LOGIN];
  readonly ButtonID = BtnID.CARD_LOGIN;
  readonly RdType = 67636001;
  readonly cardLogin: CardLoginAct;

  constructor() {
    super(xianshizhuUI);
    this.cardLogin = new CardLoginAct(ActivityType.CARD_LOGIN, TAB, this);
  }
}
