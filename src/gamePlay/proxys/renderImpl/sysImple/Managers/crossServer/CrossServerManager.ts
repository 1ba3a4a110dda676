import type { Sprite } from '#engine';
import { beginAtRed, GameAction, ManagerBase, neighboursOf, SendMsgTools, SysRef, UITools, waitBehind } from '#game';
import { kuafuUI } from '#views';
import { CrossModeTpl } from './CrossModeTpl';
import { CSCmd } from './CSCmd';

/** The grade arena tells how it stands only when somebody asks. */
const neighbours = neighboursOf<{
  readonly jzjctManager?: {
    isCanOpen?(tip: boolean): boolean;
    reqAll?(): void;
    checkTips?(): void;
  };
}>();

/** Doors to all modes in which players meet. */
export class CrossServerManager extends ManagerBase<kuafuUI> {
  static override readonly FUN_ID = 68;
  private _rifts: readonly CrossModeTpl[] = [];

  constructor() {
    super(kuafuUI);
  }

  protected override initManager(): void {
    this.follow({ [CSCmd.RET_REC]: ({ thecode }) => SendMsgTools.msgByOper(CSCmd.RET_REC, thecode) });
    const redraw = (): void => this._ui.listRifts.refresh();
    this.followOpen({ '28.29': redraw, masterLevelChange: redraw, vipLevChange: redraw, funcConditionInited: redraw });
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(CrossServerManager.FUN_ID);
  }

  protected override initPanel(): void {
    const { listRifts } = this._ui;
    this._rifts = CrossModeTpl.inOrder;
    UITools.bindListScrollTip(listRifts, this._ui.imgArrow, null, true);
    listRifts.on('select', this, this._enter);
    // Guides point at a mode by its name.
    listRifts.onRender(this, (cell, i) => {
      Object.assign(this._ui, { [`rift${this._rifts[i]?.id}`]: cell satisfies Sprite });
    });
    listRifts.array = this._rifts;
    waitBehind(this, this._rifts);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listRifts.refresh();
    beginAtRed(this._ui.listRifts, this._rifts, (funID) => 1000 * funID);
    const { jzjctManager } = neighbours;
    if (!jzjctManager?.isCanOpen?.(false)) return;
    jzjctManager.reqAll?.();
    jzjctManager.checkTips?.();
  }

  private _enter(index: number): void {
    const mode = this._rifts[index];
    // The same door can be tapped again.
    this._ui.listRifts.selectedIndex = -1;
    if (mode && SysRef.funcopenManager.panelCanOpen(mode.funID)) GameAction.doAction(mode.chosenAct);
  }
}
