import { EventSoundRes, SysRef } from '#game';
import { ScoreTip } from './ScoreTip';

/** The guards have become stronger. */
export class WeiShiChangeTip extends ScoreTip {
  constructor() {
    super('护法');
  }

  showWeiShiChange(lastCP: number, curCP: number): void {
    SysRef.soundCtrl.playFollowingSound(EventSoundRes.FUNCTION_UP);
    this.show(lastCP, curCP);
  }
}
