import { GamePlayTpl, ManagerBase } from '#game';
import type { pbAdventureInfo } from '#netData';
import { zhandou1UI } from '#views';
import { PfApi } from '../../../../../../pf/PfApi';

/** Where heroes hunt when no battle goes on. */
export class AutoHuntingManager extends ManagerBase<zhandou1UI> {
  /** The stage that is hunted. */
  stageID = 0;
  private _huntInfo: pbAdventureInfo | null = null;
  private _usedAdCnt = 0;

  constructor() {
    super(zhandou1UI);
  }

  protected override initManager(): void {
    this.follow({
      '7.16': this._changed,
      '28.29': () => (this._usedAdCnt = 0),
    });
  }

  /** Claims doubled by an advertisement: of today, and how many are allowed in a day. */
  get usedCnt(): number {
    return this._usedAdCnt;
  }
  get totalCnt(): number {
    return GamePlayTpl.queryValueByID(545);
  }

  private _changed(info: pbAdventureInfo): void {
    if (this._huntInfo) PfApi.getMe().onAdventureInfoChanged(this._huntInfo);
    this._huntInfo = info;
    this._usedAdCnt = info.ggtimeused;
    this.stageID = info.curroundindex;
  }
}
