/*
 * Shows the modes as a gallery of doors in the order of their listRank. beforeOpen decides whether
 * the page may open, initPanel prepares the list, and afterOpen asks the grade arena for its
 * state. The arena is reached through optional members, so the page also works without it.
 */
import type { Sprite } from '#engine';
import { ModeHub, neighboursOf, SendMsgTools, SysRef, UITools } from '#game';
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
export class CrossServerManager extends ModeHub<kuafuUI> {
  static override readonly FUN_ID = 68;

  constructor() {
    super(kuafuUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ [CSCmd.RET_REC]: ({ thecode }) => SendMsgTools.msgByOper(CSCmd.RET_REC, thecode) });
  }

  protected get entries(): readonly CrossModeTpl[] {
    return CrossModeTpl.inOrder;
  }

  override dotOf(funID: number): number {
    return 1000 * funID;
  }

  override beforeOpen(): boolean {
    return SysRef.funcopenManager.panelCanOpen(CrossServerManager.FUN_ID);
  }

  protected override initPanel(): void {
    const { listRifts } = this._ui;
    UITools.bindListScrollTip(listRifts, this._ui.imgArrow, null, true);
    // Guides point at a mode by its name.
    listRifts.onRender(this, (cell, i) => {
      // The name is built from the row's id, not its place: a mode with id 7 becomes rift7
      // wherever listRank puts it.
      Object.assign(this._ui, { [`rift${listRifts.array[i]?.id}`]: cell satisfies Sprite });
    });
    super.initPanel();
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { jzjctManager } = neighbours;
    // A missing manager or method yields undefined here and counts as closed, so nothing is asked.
    if (!jzjctManager?.isCanOpen?.(false)) return;
    jzjctManager.reqAll?.();
    jzjctManager.checkTips?.();
  }
}
