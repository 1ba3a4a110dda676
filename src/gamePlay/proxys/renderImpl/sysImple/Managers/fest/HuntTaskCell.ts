import { SysRef } from '#game';
import { FestTombRewardCell } from './FestTombRewardCell';

/** A chest for so much of what there is to do around the marsh. */
export class HuntTaskCell extends FestTombRewardCell {
  protected override preview(subID: number): void {
    const { festActManager, festBAct } = SysRef;
    (festActManager.isOpen ? festActManager : festBAct)._huntTask.renderSelectBox({ subID });
  }
}
