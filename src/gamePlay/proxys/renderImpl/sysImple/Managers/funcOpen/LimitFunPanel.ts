import type { PointerInput } from '#engine';
import { Rectangle, stage, timer } from '#engine';
import { GameAction, ManagerBase, SysRef, UIStage } from '#game';
import { zhujiemiantishiUI } from '#views';
import { LimitFuncTpl } from './LimitFuncTpl';
import type { LimitedFunction } from './LimitFunItem';

const ROW = 92;
const MOST_ROWS = 4;
/** What stands around the rows, with the title. */
const FRAME = 64;
/** The whole screen, wherever the button stands. */
const ALL_AROUND = new Rectangle(-5000, -5000, 10_000, 10_000);

/** A button in the city, and the list that it folds out: functions that are open for a while, or will be soon. */
export class LimitFunPanel extends ManagerBase<zhujiemiantishiUI> {
  /** By who told of it. */
  private readonly _funVis = new Map<ManagerBase, { readonly funID: number; readonly time: number }>();

  constructor() {
    super(zhujiemiantishiUI);
  }

  protected override initManager(): void {
    this.follow({
      '2.47': this.hideEntrance,
      // One championship makes room for the other.
      '2.202': () => timer.callLater(this, this.hideEntrance),
      // The level itself changes after this.
      playerLevelChange: () => timer.once(1000, this, this.hideEntrance),
    });
  }

  protected override initPanel(): void {
    const uiStage = SysRef.actEntranceManager.uiLoader!.view!.boxLimit;
    UIStage.getMe().setStagePosConfig(this._ui, { uiStage, fixUI: true });
    this._ui.listFun.on('select', this, this._go);
    this.setListVis(false);
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnLimit) this.setListVis(!this._ui.boxFun.visible);
  }

  /** A function opens at this server second, 0 for now; or it is over. Whoever told of it counts once: another time needs a new start. */
  setVis(show: boolean, sender: ManagerBase, funID: number, time: number): void {
    if (!show) this._funVis.delete(sender);
    else if (!this._funVis.has(sender)) this._funVis.set(sender, { funID, time });
    this.hideEntrance();
  }

  /** The button is there while the player can open any of them. */
  hideEntrance(): void {
    if (!SysRef.actEntranceManager.uiLoader?.view) return;
    const { length } = this._functions;
    if (length && !this.isOpen) this.openMe();
    else if (!length) this.closeMe();
    else if (this._ui.boxFun.visible) this.setListVis(true);
  }

  setListVis(show: boolean): void {
    if (!this.uiLoader?.view) return;
    const { boxFun, listFun } = this._ui;
    boxFun.visible = show;
    // A tap beside the list closes it, and reaches nothing in the city.
    this._ui.hitArea = show ? ALL_AROUND : null;
    timer.clear(this, this.refreshLimitFun);
    stage.off('click', this, this._tappedBeside);
    if (!show) return;
    listFun.selectedIndex = -1;
    this.refreshLimitFun();
    timer.loop(1000, this, this.refreshLimitFun);
    stage.on('click', this, this._tappedBeside);
  }

  refreshLimitFun(): void {
    const { boxFun, listFun } = this._ui;
    listFun.array = this._functions;
    boxFun.height = Math.min(listFun.array.length, MOST_ROWS) * ROW + FRAME;
  }

  protected override afterClose(): void {
    this.setListVis(false);
  }

  private get _functions(): readonly LimitedFunction[] {
    const told = [...this._funVis.values()];
    return LimitFuncTpl.getAll().flatMap((tpl) => {
      const known = told.find(({ funID }) => funID === tpl.id);
      const { funcopenManager: functions } = SysRef;
      const isOpen = functions.panelCanOpen(tpl.id, false) && functions.sysAvailable(tpl.id);
      return known && isOpen ? [{ tpl, time: known.time }] : [];
    });
  }

  private _go(index: number): void {
    const { tpl } = this._functions[index] ?? {};
    if (!tpl) return;
    this.setListVis(false);
    GameAction.doAction(tpl.action);
  }

  private _tappedBeside({ target }: PointerInput): void {
    const { boxFun, btnLimit } = this._ui;
    for (let node = target; node; node = node.parent!) if (node === boxFun || node === btnLimit) return;
    this.setListVis(false);
  }
}
