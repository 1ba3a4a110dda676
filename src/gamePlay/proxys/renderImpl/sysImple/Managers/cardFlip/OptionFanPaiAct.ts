/*
 * Joins the card flip to the activity window: it hands itself to the manager, which later reports
 * its tip back through it.
 */
import { ActFrameManager, ActivityType, BtnID, RDType } from '#game';
import { xianshizhuUI } from '#views';
import { OptionFanPaiManager } from './OptionFanPaiManager';

/** The window of the card flip. */
export class OptionFanPaiAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.OPTION_FANPAI];
  readonly ButtonID = BtnID.OPTION_FANPAI;
  readonly RdType = RDType.OPTION_FANPAI;
  readonly cards: OptionFanPaiManager;

  constructor() {
    super(xianshizhuUI);
    this.cards = new OptionFanPaiManager(this);
  }
}
