/*
 * Runs one shop panel for the gift packs of several modes. The server tells each shop's end in
 * "4.55", and the map of ends decides whether a shop is offered, can be opened or may show a red
 * dot. showPanel notes the function whose shop is wanted, and the rendering and the countdown then
 * work from that id.
 */
import { ManagerBase, RmbTpl, SysRef, Time, TimerCountMode, TimerServer, UIStage } from '#game';
import { xianshixiangouUI } from '#views';
import { LimitedTpl } from './LimitedTpl';

/** The gift shops of modes, each open for the first days of its mode. */
export class LimitedShopManager extends ManagerBase<xianshixiangouUI> {
  /** Server seconds, by function. */
  private readonly _ends = new Map<number, number>();
  private _funId = 0;
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_DOWN, true, '');

  constructor() {
    super(xianshixiangouUI);
    this._timer.timerListener = (ms) => {
      if (this.isOpen) this._ui.labTime.text = TimerServer.getDownStrBySec2(ms);
    };
  }

  protected override initManager(): void {
    this.follow({ '4.55': ({ endtime, type }) => this._ends.set(type, Number(endtime)) });
    this.followOpen({ rechargechanged: this._render, '28.29': this._render });
  }

  showPanel(funId: number): void {
    // A shop that has ended, or whose end was never told, doesn't open.
    if (!this.isOffered(funId)) return;
    this._funId = funId;
    this.openMe();
  }

  /** Whether it still sells. */
  isOffered(funId: number): boolean {
    // Ends are in seconds and the clock in milliseconds. An unknown function counts as 0, which is
    // long past.
    return (this._ends.get(funId) ?? 0) > Time.nowMs / 1000;
  }

  /** Something in it costs nothing today. */
  getRed(funId: number): boolean {
    return this.isOffered(funId) && packsOf(funId).some(({ id }) => SysRef.activityMan.getRechargeTip(id));
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._render();
    this._timer.startCount(Time.until(this._ends.get(this._funId) ?? 0));
  }

  protected override afterClose(): void {
    super.afterClose();
    // Otherwise the countdown would run on behind a closed panel.
    this._timer.stopCount();
  }

  private _render(): void {
    const { imgBanner, labName, listGift } = this._ui;
    const shop = LimitedTpl.queryByFunId(this._funId);
    // It renders again on messages while open, so a shop that ended meanwhile closes at the next
    // one.
    if (!shop || !this.isOffered(this._funId)) {
      this.closeMe();
      return;
    }
    imgBanner.skin = `ui/code/${shop.iconUrl}`;
    labName.text = `${shop.funName}限购`;
    listGift.array = packsOf(this._funId).map((tpl) => ({ tpl }));
  }
}

/**
 * Takes the pack id from each pair; a function without a shop gives an empty list.
 */
const packsOf = (funId: number): readonly RmbTpl[] =>
  RmbTpl.onOffer((LimitedTpl.queryByFunId(funId)?.giftBagIdArr ?? []).map(([id]) => id));
