import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { Texts } from '#src/game/orv/render/sysTools/utils/Texts';
import type { ItemEntry } from '#src/game/resource/pattern/resource/templates/ItemEntry';
import { zhuangbeichushou1UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { UITools } from '../../UITools';

type Answer = ((sure: boolean) => void) | null;

/** Asks about an item. Several can be open at once. */
export class MessageBoxItem extends ManagerBase<zhuangbeichushou1UI> {
  private _item: ItemEntry | null = null;
  private _title = '';
  private _sureStr = '';
  private _sureCallBack: Answer = null;
  private _cancelStr = '';
  private _cancelCallBack: Answer = null;
  private _onlyBtn = false;
  private _msg = '';
  private _tip = '';
  private _sureCanClick = true;
  private _cancelCanClick = true;

  constructor() {
    super(zhuangbeichushou1UI);
  }

  /** The message is plain text, the tip is markup. */
  static showMsg(...question: Parameters<MessageBoxItem['ask']>): MessageBoxItem {
    const box = new MessageBoxItem();
    box.ask(...question);
    return box;
  }

  ask(
    item: ItemEntry,
    msg: string,
    sureCallBack: Answer = null,
    tip = '',
    onlyBtn = false,
    cancelCallBack: Answer = null,
    title = StrTools.getLocalText(Texts.HINT),
    sureStr = StrTools.getLocalText(Texts.CONFIRM),
    cancelStr = StrTools.getLocalText(Texts.CANCEL),
    sureCanClick = true,
    cancelCanClick = true,
  ): void {
    this._item = item;
    this._title = title;
    this._sureStr = sureStr;
    this._sureCallBack = sureCallBack;
    this._cancelStr = cancelStr;
    this._cancelCallBack = cancelCallBack;
    this._onlyBtn = onlyBtn;
    this._msg = msg;
    this._tip = tip;
    this._sureCanClick = sureCanClick;
    this._cancelCanClick = cancelCanClick;
    this.openMe();
  }

  protected override initPanel(): void {
    const { btnCancel, btnSell } = this._ui;
    UIStage.getMe().setFree(this);
    UIStage.getMe().setStagePosConfig(this._ui, { strict4Close: true });
    btnCancel.visible = !this._onlyBtn;
    btnSell.on('click', this, () => this._answer(true));
    btnCancel.on('click', this, () => this._answer(false));
  }

  protected override afterOpen(): void {
    const { _item, _tip, _ui } = this;
    _ui.labTitle.text = this._title;
    _ui.labDesc.text = this._msg;
    _ui.labTip.innerHTML = _tip;
    _ui.labTip.visible = _tip !== '';
    _ui.boxGold.visible = false;
    _ui.imgIcon.visible = _item !== null;
    if (_item) UITools.fillIcon2Ctn(_item.dwBaseId, _ui.imgIcon, _item.dwCount);
    Object.assign(_ui.btnSell, { label: this._sureStr, disabled: !this._sureCanClick });
    Object.assign(_ui.btnCancel, { label: this._cancelStr, disabled: !this._cancelCanClick });
  }

  private _answer(sure: boolean): void {
    (sure ? this._sureCallBack : this._cancelCallBack)?.(sure);
    this.closeMe();
  }
}
