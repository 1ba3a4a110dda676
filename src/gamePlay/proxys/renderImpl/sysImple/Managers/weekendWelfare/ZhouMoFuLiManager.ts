import { BtnID, ManagerBase, RDBinder, SysRef, Time, TplTable, UIStage } from '#game';
import type { pbWeekendSync } from '#netData';
import { zhoumofuliUI } from '#views';
import { typeOfDay } from './typeOfDay';
import type { WeekendGift } from './ZhouMoFuLiCell';
import { ZhouMoFuLiTpl } from './ZhouMoFuLiTpl';

/** Of its icon. */
const DOT = 67626000;

/** A gift on each day of the weekend. */
export class ZhouMoFuLiManager extends ManagerBase<zhoumofuliUI> {
  private _got: readonly number[] = [];

  constructor() {
    super(zhoumofuliUI);
  }

  protected override initManager(): void {
    this.follow({ '50.61': this._told, '28.29': this.closeMe });
  }

  get gifts(): readonly WeekendGift[] {
    const openType = typeOfDay(Time.now.weekday);
    return TplTable.getTbl(ZhouMoFuLiTpl)
      .getFlattenList()
      .map((tpl) => {
        const hasGet = this._got.includes(tpl.type);
        return { tpl, type: tpl.type, openType, hasGet, canGet: !hasGet && tpl.type === openType };
      });
  }

  override beforeOpen(): boolean {
    return typeOfDay(Time.now.weekday) > 0 && super.beforeOpen();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    const { gifts } = this;
    this._ui.labText.text = gifts.find(({ openType, type }) => type === openType)?.tpl.text ?? '';
    this._ui.listDay.array = gifts;
  }

  private _told({ got }: pbWeekendSync): void {
    this._got = got;
    const { gifts } = this;
    RDBinder.sendTip(
      this,
      DOT,
      gifts.some(({ canGet }) => canGet),
    );
    SysRef.actEntranceManager.setBtnState(BtnID.ZHOUMOFULI, typeOfDay(Time.now.weekday) > 0, this);
    if (this.isOpen) this._ui.listDay.array = gifts;
  }
}
