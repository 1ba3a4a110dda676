import { ActFrameManager, ActivityType, BtnID } from '#game';
import { xianshizhuUI } from '#views';
import { KoiManagerAct } from './KoiManagerAct';

const TAB = 1;

/** The pond of the lucky fish. */
export class KoiNewManager extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.KOI];
  readonly ButtonID = BtnID.KOI;
  readonly RdType = 357;
  readonly koi: KoiManagerAct;

  constructor() {
    super(xianshizhuUI, null, null, false);
    this.koi = new KoiManagerAct(ActivityType.KOI, TAB, this);
  }
}
