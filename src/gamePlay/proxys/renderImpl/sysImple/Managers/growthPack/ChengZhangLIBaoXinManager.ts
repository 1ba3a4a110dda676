import { ActFrameManager, ActivityType, BtnID } from '#game';
import { chengzhanglibaoxinUI } from '#views';
import { SanXiLiBaoManager } from './SanXiLiBaoManager';
import { ShengRenLiBaoManager } from './ShengRenLiBaoManager';

const SHEN_MO = 144;
const SHENG_REN = 186;

/** The window around packs for growing heroes. Others show their tabs here, too. */
export class ChengZhangLIBaoXinManager extends ActFrameManager<chengzhanglibaoxinUI> {
  readonly MainID = [ActivityType.CHENGZHANGLIBAO];
  readonly ButtonID = BtnID.DAILY_ACT;
  readonly RdType = 67632001;

  constructor() {
    super(chengzhanglibaoxinUI);
    new SanXiLiBaoManager(SHEN_MO, this);
    new ShengRenLiBaoManager(SHENG_REN, this);
  }
}
