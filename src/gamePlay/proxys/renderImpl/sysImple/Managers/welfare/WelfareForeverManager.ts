/*
 * Frames the pages of lasting welfare and shows or hides their entrance icon as the function's
 * availability changes; the paging itself is inherited from PageFrame.
 */
import { BtnID, PageFrame, RDType, SysRef } from '#game';
import { yongjiufuliUI } from '#views';

/** The window around welfare that never ends. */
export class WelfareForeverManager extends PageFrame<yongjiufuliUI> {
  static override readonly FUN_ID = 187;
  protected override readonly bar = 'tabForeverfuli';

  /** The dot of its icon. */
  get RdType(): number {
    return RDType.WELFARE_FOREVER;
  }

  constructor() {
    super(yongjiufuliUI);
  }

  protected override get entryDot(): number {
    return this.RdType;
  }

  protected override initManager(): void {
    // Availability is checked once the conditions are ready and again on each change, so the icon
    // can also appear during play.
    this.follow({ funcConditionInited: this._showIcon, funcConditionChange: this._showIcon });
  }

  get view(): yongjiufuliUI {
    return this._ui;
  }

  private _showIcon(): void {
    const { actEntranceManager, funcopenManager } = SysRef;
    actEntranceManager.setBtnState(BtnID.WELFARE_FOREVER, funcopenManager.sysAvailable(this.FUN_ID), this);
  }
}
