import {
  checkWords,
  HTMLColor,
  ManagerBase,
  MessageBox,
  MyLogicData,
  RTTool,
  SendMsgTools,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { nameFault } from '#src/game/orv/login/business/nameFault';
import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { gaimingUI } from '#views';
import { SetingCmd } from './SetingCmd';

/** Names the item that a new name costs. */
const CARD = 103; // 改名用的道具
const ROLE_NAME = 2;
const REFUSED = 1533; // 名称中含有不合适的字词，请换一个

/** Gives the role another name. */
export class RenamePanel extends ManagerBase<gaimingUI> {
  /** Width of the longest name, in pixels. */
  private _maxTxtWidth = 0;

  constructor() {
    super(gaimingUI);
  }

  /** The next new name costs nothing. */
  get First(): boolean {
    return MyLogicData.data.RenameTime <= 0;
  }
  set First(isFree: boolean) {
    MyLogicData.data.RenameTime = isFree ? 0 : 1;
  }

  override beforeOpen(): boolean {
    const { forbidRename } = GameArgs.args;
    if (forbidRename) SendMsgTools.message(forbidRename);
    return !forbidRename && super.beforeOpen();
  }

  protected override initPanel(): void {
    const { btnCancel, btnDone, txtName } = this._ui;
    UIStage.getMe().setFree(this);
    txtName.text = StrTools.getLocalText(2210 /* 一二三四五六七 */);
    this._maxTxtWidth = txtName.textWidth;
    txtName.text = '';
    btnDone.on('click', this, this._rename);
    btnCancel.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    this._ui.txtName.text = '';
    this._ui.txtName.prompt = StrTools.getLocalText(2211 /* 请输入新名字 */);
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { boxCost, labFree } = this._ui;
    labFree.visible = this.First;
    boxCost.visible = !this.First;
    boxCost.setItem({ dwBaseId: this._card, dwCount: 1 });
  }

  /** The player has no card left. */
  buyRenameTool(): void {
    const { getLocalText } = StrTools;
    const text = RTTool.cStr(getLocalText(2215 /* 改名玉牒不足，是否前往购买？ */), HTMLColor.WORD_BROWN);
    MessageBox.ask(text, { sure: () => SysRef.goodTips.openByID(this._card), sureLabel: getLocalText(Texts.GO) });
  }

  private get _card(): number {
    return TplParser.getMe().getGpV(CARD);
  }

  private _rename(): void {
    const { text: typed, textWidth } = this._ui.txtName;
    const text = typed.trim();
    const fault = nameFault(text, textWidth, this._maxTxtWidth);
    if (fault) {
      SendMsgTools.messageLocalText(fault);
      return;
    }
    const rename = (newname: string): void => this.sendRpcNotice(SetingCmd.REQ_RENAME, { newname });
    checkWords(this, text, REFUSED, rename, { type: ROLE_NAME });
  }
}
