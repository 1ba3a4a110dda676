import { ActFrameManager, ActivityType, BtnID, RDType, RewardType } from '#game';
import { xianshizhuUI } from '#views';
import { MirrorMap } from './MirrorMap';
import { MirrorPass } from './MirrorPass';

/** The window of the mirror game, with its stages and its pass. */
export class MirrorAct extends ActFrameManager<xianshizhuUI> {
  readonly MainID: readonly number[] = [ActivityType.MIRROR];
  readonly ButtonID = BtnID.MIRROR;
  readonly RdType = RDType.MIRROR;
  readonly map: MirrorMap;
  readonly pass: MirrorPass;

  constructor() {
    super(xianshizhuUI, null, null, false);
    this.map = new MirrorMap(this);
    this.pass = new MirrorPass(ActivityType.MIRROR_ZL, this.RdType, RewardType.MIRROR, this);
  }
}
