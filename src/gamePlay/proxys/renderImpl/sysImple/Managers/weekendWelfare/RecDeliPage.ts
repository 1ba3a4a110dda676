import type { ActFrameManager } from '#game';
import { GoalTab, SysRef } from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { zhaohuansongliUI } from '#views';

/** What so many draws bring, above the bell. */
export class RecDeliPage extends GoalTab<zhaohuansongliUI> {
  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, zhaohuansongliUI);
  }

  override updateInfo(info: stQueryDetailOAInfo_RET): void {
    super.updateInfo(info);
    if (this._info === info) SysRef.recDeliManager.tell(this.goals);
  }
}
