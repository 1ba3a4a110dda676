import { FuncOpenTpl, GameAction, ManagerBase, SendMsgTools, StrTools, UIStage } from '#game';
import { yaoshou3UI } from '#views';

const FUNCTION = 219;
const NUMBER = 2506; // 妖兽巢编号
const NO_INVITATION = 1576; // 这不是有效的妖兽巢信息，请重新粘贴

/** Takes the text by which a friend shares a beast, and leads to it. */
export class BossCaveBP extends ManagerBase<yaoshou3UI> {
  constructor() {
    super(yaoshou3UI);
  }

  showPanel(): void {
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btn_sure.on('click', this, this._read);
  }

  private _read(): void {
    const { inputName } = this._ui;
    const { text } = inputName;
    inputName.text = '';
    const mode = FuncOpenTpl.queryByID(FUNCTION)?.funcName ?? '';
    const [, value] = new RegExp(`${StrTools.getLocalText(NUMBER)}(\\d+)`).exec(text) ?? [];
    if (!value || !text.includes(mode)) {
      SendMsgTools.msgByID(NO_INVITATION);
      return;
    }
    if (GameAction.doAction(GameAction.eActionID.yaoshouShare, { value })) this.closeMe();
  }
}
