import { RDType } from '../../RDType';
import { ActFrameManager } from './ActFrameManager';
import { ActivityType } from './ActivityType';

/** Activities that show in windows of other features. It has none of its own, and only knows how they stand. */
export class SpecialActivityManager extends ActFrameManager {
  readonly MainID = [ActivityType.SPECIAL];
  readonly ButtonID = 0;
  readonly RdType = RDType.SPECIAL_ACTIVITY;

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.4': ({ infos }) => infos.some(({ mainid }) => mainid === ActivityType.SPECIAL) && this.open() });
  }

  getIsOpen(type: number, subType: number): boolean {
    return this.getFindOpenActivityInfo(type, subType) !== null;
  }

  getHasdotBysubType(type: number, subType: number): number {
    return Number(this.getSubTip(type, subType));
  }
}
