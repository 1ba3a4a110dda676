import { ActivityImpl, ActivityType, StrTools, SysRef } from '#game';
import { huodongzi6UI } from '#views';

const FIRST_AGAIN = 48;

/** Says that first purchases give more once again. */
export class ResetCharge extends ActivityImpl<huodongzi6UI> {
  constructor() {
    super(ActivityType.LIMIT, FIRST_AGAIN, SysRef.limitManager, huodongzi6UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initPanel(): void {
    this._ui.btnCharge.on('click', this, () => SysRef.rechargeManager.openMe());
  }

  protected override renderPanel(): void {
    this._ui.descript.innerHTML = StrTools.formatHTML(this._mainTpl?.desc ?? '', '#242424', 26);
  }
}
