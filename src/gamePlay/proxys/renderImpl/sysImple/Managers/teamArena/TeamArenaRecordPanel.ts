/*
 * Lists the matches of the team with the latest on top. openPanel stores the answer first, since
 * afterOpen fills the list from it.
 */
import { ManagerBase, UIStage, UITools } from '#game';
import type { pbTeamRaceReturnRecordsData } from '#netData';
import { zudui2UI } from '#views';

/** The matches of the player's team. */
export class TeamArenaRecordPanel extends ManagerBase<zudui2UI> {
  private _info: pbTeamRaceReturnRecordsData | null = null;

  constructor() {
    super(zudui2UI);
  }

  openPanel(info: pbTeamRaceReturnRecordsData): void {
    this._info = info;
    if (this.isOpen) this.afterOpen();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listRecs, this._ui.imgArrow, null, true);
  }

  protected override afterOpen(): void {
    // Sorting works in place, so a copy is sorted and the stored answer keeps its order.
    this._ui.listRecs.array = [...(this._info?.infos ?? [])].sort((a, b) => b.doTime - a.doTime);
  }
}
