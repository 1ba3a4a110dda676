import { OpeningNotice, SysRef, TplTable } from '#game';
import { WargodBattleTpl } from './WargodBattleTpl';

/** All can bet on the fights of a round. */
export class WbBetOpenPanel extends OpeningNotice {
  protected readonly heading = '武神会';
  protected readonly words = 1134;

  protected get prizes() {
    return TplTable.getTbl(WargodBattleTpl).getTplInfo(1)?.rwd ?? [];
  }

  protected go(): void {
    SysRef.wbInfoManager.openMe();
  }
}
