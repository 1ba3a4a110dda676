/*
 * Takes the id of a receiver and a number of roses, and gives them in two steps: 16.69 asks
 * whether there is such a player, and only a fitting 16.70 that says yes sends the gift and closes
 * the panel. `_pending` ties the answer to the question. The count runs from 1 to `_most`, and
 * `_showCount` keeps label and slider in step with it.
 */
import type { ItemRecord } from '#game';
import { QueryTools, SendMsgTools, StrTools, SysRef, TipsBase } from '#game';
import type { Int64, pbCheckCrossHasPlayerRet } from '#netData';
import { huodongzi101UI } from '#views';
import { RoseCmd } from './RoseCmd';
import { RosePalPanel } from './RosePalPanel';

const COUNT = 630; // 持有/赠送：&0&
const NOBODY = 631; // 没有找到这位玩家
const NO_ID = 632; // 请输入玩家编号

/** Whom the roses are for. */
interface Receiver {
  readonly dwOnlyId: Int64;
}

/** Gives roses to another player, who may live on another server: it asks first whether there is one. */
export class RoseUsePanel extends TipsBase<huodongzi101UI, Receiver | null> {
  private _count = 1;
  /** Held when the panel opened. */
  private _most = 1;
  /** Whom the server was asked about; '' is nobody. */
  private _pending = '';

  constructor() {
    super(huodongzi101UI);
  }

  protected override initManager(): void {
    this.follow({ '16.70': this._answered });
  }

  setFriend({ dwOnlyId }: Receiver): void {
    // The input is the only place where the receiver is kept; `_send` reads it from there, whether
    // it was typed or chosen.
    this._ui.inputWords.text = `${dwOnlyId}`;
  }

  protected override initPanel(): void {
    super.initPanel();
    const { _ui } = this;
    _ui.sliderVal.on('change', this, () => this._setCount(_ui.sliderVal.value));
    _ui.btnAdd.on('click', this, () => this._setCount(this._count + 1));
    _ui.btnRec.on('click', this, () => this._setCount(this._count - 1));
    _ui.btn.on('click', this, () => RosePalPanel.getMe().openMe());
    _ui.btnDone.on('click', this, this._send);
  }

  /** What was typed stays when the bag changes. */
  protected override renderInfo(): void {}

  protected override afterOpen(): void {
    const { _info: receiver, _ui } = this;
    const { itemID } = SysRef.roseManager;
    _ui.inputWords.text = '';
    _ui.icon2.dataSource = QueryTools.readItemTemplate({ dwBaseId: itemID, dwCount: 1 }) as ItemRecord;
    // At least 1 even if nothing is held, so that the range of the slider never ends below its
    // start.
    this._most = Math.max(1, this._held);
    _ui.labNumKey.text = `${this._held}`;
    _ui.sliderVal.max = this._most;
    // Not `_setCount`, which skips an unchanged count: the label would then keep the number held
    // at the last opening.
    this._showCount(1);
    if (receiver) this.setFriend(receiver);
    // Used up here; from now on the input alone says who gets the roses.
    this._info = null;
  }

  private get _held(): number {
    return QueryTools.getItemCountByID(SysRef.roseManager.itemID);
  }

  private _setCount(count: number): void {
    // Steps out of range do nothing, such as one down from 1. Skipping an equal count also stops a
    // change event that the slider may raise when `_showCount` sets it.
    if (count >= 1 && count <= this._most && count !== this._count) this._showCount(count);
  }

  private _showCount(count: number): void {
    this._count = count;
    this._ui.labNum.text = StrTools.getLocalText(COUNT, [`${this._held}/${count}`]);
    this._ui.sliderVal.value = count;
  }

  private _send(): void {
    // Spaces around the id don't count, and "007" is asked for as "7".
    const typed = this._ui.inputWords.text.trim();
    if (!typed) {
      SendMsgTools.messageLocalText(NO_ID);
      return;
    }
    // The answer names it without zeros before it.
    this._pending = `${BigInt(typed)}`;
    this.sendRpcNotice('16.69', { targetonlyid: this._pending });
  }

  private _answered({ hasplayer, rargetonlyid }: pbCheckCrossHasPlayerRet): void {
    const target = this._pending;
    // Drops answers that nobody waits for: after asking for 7 and then 8, the one about 7 is
    // ignored.
    if (!target || `${rargetonlyid}` !== target) return;
    // Cleared before the gift is sent, so that a repeated answer can't give the roses twice.
    this._pending = '';
    if (hasplayer) {
      // The count is read now, not when the question was sent, so a change made in between still
      // applies.
      this.sendRpcNotice(RoseCmd.REQ_USE_ROSE, { targetonlyid: target, num: this._count });
      this.closeMe();
    } else SendMsgTools.messageLocalText(NOBODY);
  }
}
