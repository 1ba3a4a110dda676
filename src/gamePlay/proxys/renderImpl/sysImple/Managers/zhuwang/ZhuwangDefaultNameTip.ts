/*
 * Asks for a name, checks it, and hands it with its page to the neighbour that keeps it. `_info`
 * tells which page and which kind of line-up is being named.
 */
import { neighboursOf, SendMsgTools, StrTools, TipsBase } from '#game';
import { mingwen1UI } from '#views';

interface Named {
  /** "overlord" is a page of the overlord's tower. */
  readonly type: string;
  readonly page: number;
}

const ASK = 1701; // 请输入阵容名称
const EMPTY = 1702; // 名称不能为空
const LONG = 1703; // 名称最多5个字
const MOST = 5;
const neighbours = neighboursOf<{ readonly overlordDefault?: { setVal(page: number, name: string): void } }>();

/** Gives a prepared line-up a name. */
export class ZhuwangDefaultNameTip extends TipsBase<mingwen1UI, Named> {
  constructor() {
    super(mingwen1UI);
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnCancel, btnDone, textName } = this._ui;
    textName.prompt = StrTools.getLocalText(ASK);
    btnCancel.on('click', this, this.closeMe);
    btnDone.on('click', this, this._done);
  }

  protected override renderInfo(): void {}

  protected override afterClose(): void {
    super.afterClose();
    this._ui.textName.text = '';
  }

  private _done(): void {
    const { text } = this._ui.textName;
    // Spreading counts code points, so a character stored as a surrogate pair counts as one, where
    // `text.length` would give two. A refused name leaves the dialog open to be corrected.
    if (!text || [...text].length > MOST) {
      SendMsgTools.messageLocalText(text ? LONG : EMPTY);
      return;
    }
    const { page, type } = this._info;
    // Only this type is handed on.
    if (type === 'overlord') neighbours.overlordDefault?.setVal(page, text);
    this.closeMe();
  }
}
