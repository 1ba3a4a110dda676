import { ActFrameManager, ActivityType, BtnID } from '#game';
import { kaifuzhuUI } from '#views';
import { CSPayRankManager } from './CSPayRankManager';

const TYPE = ActivityType.CS_PAY_RANK;
/** Rankings, and from which sub type to which they are shown. */
const RANKINGS = [
  [41, 140, 140],
  [41, 147, 152],
  [44, 153, 159],
  [45, 160, 166],
  [46, 167, 175],
];

/** The ranking of spending across servers: one of them runs for each. */
export class CSPayRankFrameManager extends ActFrameManager<kaifuzhuUI> {
  readonly MainID = [TYPE];
  readonly ButtonID = BtnID.CS_PAY_RANK;
  readonly RdType = 0;

  constructor() {
    super(kaifuzhuUI);
    for (const [rankType, first, last] of RANKINGS)
      for (let subType = first; subType <= last; subType++) new CSPayRankManager(subType, rankType, this);
  }

  protected override bottomViewOnTabSelect(): void {
    this.openSub();
  }

  /** Shows the first one that is open here, and no other. */
  openSub(): void {
    const subTypes = Object.keys(this.id2Open[TYPE]).map(Number);
    const subType = subTypes.find((each) => this.isSubOpen(TYPE, each));
    const row = subType && this.getFindOpenActivityInfo(TYPE, subType);
    if (row) this.openActivityView(row);
    else this.closeMan();
  }
}
