/*
 * Lists the fights of one match, with entryOf turning each detail into an entry for the list.
 * openPanel stores the answer before it opens or refreshes, because afterOpen reads it from _info.
 */
import { ManagerBase, UIStage, UITools } from '#game';
import type { pbTeamRaceReturnRecordDetailData } from '#netData';
import { zudui5UI } from '#views';
import { entryOf } from './TeamArenaRecordDetailBox';

/** The fights of one match. */
export class TeamArenaRecordDetailPanel extends ManagerBase<zudui5UI> {
  private _info: pbTeamRaceReturnRecordDetailData | null = null;

  constructor() {
    super(zudui5UI);
  }

  openPanel(info: pbTeamRaceReturnRecordDetailData): void {
    this._info = info;
    // An open panel is refilled in place.
    if (this.isOpen) this.afterOpen();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    UITools.bindListScrollTip(this._ui.listVideo, this._ui.imgNext, null, true);
  }

  protected override afterOpen(): void {
    this._ui.listVideo.array = (this._info?.infos ?? []).map(entryOf);
  }
}
