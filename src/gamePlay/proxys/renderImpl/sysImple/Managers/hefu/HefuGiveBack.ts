/*
 * Shows the gift that belongs to the current day of the event, and sends the claim for it. Message
 * 28.104 brings the day and the sum paid, which are kept even while the panel is closed. Drawing,
 * the tip and the claim all find their row through that day, so they agree on the gift.
 */
import type { PointerInput } from '#engine';
import type { ActFrameManager, ActivitySubTpl } from '#game';
import { ActivityImpl, ItemTool, StrTools, SysRef, Texts } from '#game';
import type { stHeFuGiveBackSync } from '#netData';
import { hefuzi5UI } from '#views';

const WORDS = '#EDEEF0';
const SIZE = 24;

/** A gift for what was paid today: each day has its own. */
export class HefuGiveBack extends ActivityImpl<hefuzi5UI> {
  /** In yuan, and which day of the event it is. */
  private _paid: Pick<stHeFuGiveBackSync, 'day' | 'rmbnum'> = { day: 1, rmbnum: 0 };

  constructor(type: number, subType: number, master: ActFrameManager) {
    super(type, subType, master, hefuzi5UI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '28.104': this._told });
  }

  private _told(paid: stHeFuGiveBackSync): void {
    this._paid = paid;
    if (this.isOpen) this.renderPanel();
  }

  private get _today(): ActivitySubTpl | undefined {
    // Without a row for the day this is undefined: the panel stays as it was, the tip goes off and
    // a claim sends nothing.
    return this._subTpls.find(({ subID }) => subID === this._paid.day);
  }

  protected override renderPanel(): void {
    const { _today: gift, _ui } = this;
    if (!gift) return;
    const isReached = this.isCanGet(gift.subID);
    const isGot = this.isGot(gift.subID);
    _ui.htmlStr.innerHTML = StrTools.formatHTML(gift.desc, WORDS, SIZE);
    _ui.labRmb.text = `${this._paid.rmbnum}`;
    _ui.labRmbTotle.text = `/${StrTools.getLocalText(Texts.YUAN, [gift.param1])}`;
    _ui.Listitem.array = ItemTool.splitAsItems(gift.rwd0);
    _ui.btnGet.visible = isReached;
    // Shown only while the gift is neither ready nor claimed, so it doesn't stand beside the other
    // two.
    _ui.btnGo.visible = !isReached && !isGot;
    _ui.btnGot.visible = isGot;
  }

  protected override checkTip(): void {
    const { _today } = this;
    this.Master.updateSubActTip(this.MAIN_TYPE, this.SUB_TYPE, !!_today && this.isCanGet(_today.subID));
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { _today } = this;
    // Paying happens in another window; the new sum comes back through _told.
    if (target === this._ui.btnGo) SysRef.rechargeManager.openMe();
    else if (target === this._ui.btnGet && _today)
      this.sendRpcNotice('28.12', { mainid: _today.mainID, subid: _today.subID });
  }
}
