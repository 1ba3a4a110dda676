/*
 * Edits the name of the current page. The field starts with the present name, and confirming sends
 * a request but does not close the dialog. It closes when message 3.169 arrives, or on cancel.
 */
import { SendMsgTools, SysRef, TipsBase } from '#game';
import { mingwen1UI } from '#views';

/** Gives a page another name. */
export class GraphRenameTip extends TipsBase<mingwen1UI, null> {
  constructor() {
    super(mingwen1UI);
  }

  protected override initManager(): void {
    // The page has its new name.
    this.followOpen({ '3.169': this.closeMe });
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.btnCancel.on('click', this, this.closeMe);
    this._ui.btnDone.on('click', this, this._rename);
  }

  /** There is nothing given. */
  protected override afterOpen(): void {
    this.renderInfo();
  }

  protected override renderInfo(): void {
    // Without a current page the field starts empty.
    this._ui.textName.text = SysRef.graphMan.currentPageInfo?.szName ?? '';
  }

  private _rename(): void {
    const { text } = this._ui.textName;
    // An empty name is refused with a message and the dialog stays open.
    if (text) SysRef.graphMan.reqRename(text, this);
    else SendMsgTools.messageLocalText(1702 /* 名称不能为空 */);
  }
}
