import type { Sprite } from '#engine';
import { ActFrameManager, ActivityType, BtnID, SysRef } from '#game';
import type { stNoticeOAInitInfo } from '#netData';
import { panshengjihuaUI } from '#views';

const { RISE_1, RISE_2, RISE_3 } = ActivityType;

/** The window of the climb: seven days of tasks, and gifts for all that is done. Its editions follow each other. */
export class RiseManager extends ActFrameManager<panshengjihuaUI> {
  readonly MainID = [RISE_1, RISE_2, RISE_3];
  readonly ButtonID = BtnID.RISE;
  readonly RdType = 320;
  /** The edition that shows; 0 until one is announced. */
  private _mainId = 0;

  constructor() {
    super(panshengjihuaUI);
  }

  get MainId(): number {
    return this._mainId;
  }

  protected override updateActState(body: stNoticeOAInitInfo): void {
    const listed = body.infos.map(({ mainid }) => mainid);
    this._mainId = listed.findLast((type) => (this.MainID as readonly number[]).includes(type)) ?? this._mainId;
    super.updateActState(body);
  }

  protected override ask(): void {
    this.sendRpcNotice('28.11', { mainid: this._mainId });
  }

  protected override onSubActChange(): void {
    if (this.isOpen && !SysRef.risePanel.isOpen) SysRef.risePanel.openMe();
  }

  protected override boxFor(): Sprite {
    return this._ui.boxContent;
  }
}
