import type { PointerInput } from '#engine';
import { stage, timer } from '#engine';
import { BarrageTpl, checkWords, ManagerBase, MyLogicData, SendMsgTools, StrTools, UIStage } from '#game';
import type { stCretChat } from '#netData';
import { kuafuguanjunsai6UI } from '#views';

const texts = {
  prompt: 1824, // 说点什么，最多&0&个字
  tooLong: 1825,
  tooSoon: 1826,
  banned: 1508, // 内容中含有不合适的字词
  empty: 1827,
  most: 1828,
  vip: 1397, // 达到VIP&0&开放
} as const;
const MOST = 20;
/** Ms between two lines. */
const PAUSE = 5000;
/** Seconds by which the clock of the server may differ. */
const CLOCKS = 2;

/** A short line that rolls over a tournament. */
export class CsChpionBarrage extends ManagerBase<kuafuguanjunsai6UI> {
  /** The channel of the tournament. */
  private _type = 0;
  private _sent = Number.NEGATIVE_INFINITY;
  /** The last line, until it rolls: one that was lost with the connection, or refused, stands there again. */
  private _unheard = '';
  /** By the server's clock, in s. */
  private _sentAt = 0;

  constructor() {
    super(kuafuguanjunsai6UI);
  }

  protected override initManager(): void {
    this.follow({
      '2.9': this._heard,
      '2.76': ({ infos }) => {
        for (const line of infos) this._heard(line);
      },
    });
  }

  /** After a login, older lines are told again. */
  private _heard({ btChatType, dwSendTime, dwSrcOnlyId }: stCretChat): void {
    const isOwn = btChatType === this._type && `${dwSrcOnlyId}` === `${MyLogicData.roleOnlyId}`;
    if (isOwn && dwSendTime >= this._sentAt - CLOCKS) this._unheard = '';
  }

  showType(type: number): void {
    this._type = type;
    this.openMe();
  }

  /** Who may speak, by their VIP level. */
  override beforeOpen(): boolean {
    const { reqVip } = BarrageTpl.rules;
    const isAllowed = MyLogicData.VipLev >= reqVip;
    if (!isAllowed) SendMsgTools.messageLocalText(texts.vip, [reqVip]);
    return isAllowed && super.beforeOpen();
  }

  /** The tournament of this channel is over: nobody hears it any more. */
  rest(type: number): void {
    if (type === this._type) this.closeMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.labTip.text = StrTools.getLocalText(texts.prompt, [BarrageTpl.rules.limit]);
  }

  protected override afterOpen(): void {
    this._ui.inputMsg.text = this._unheard;
  }

  protected override mouse_click({ target }: PointerInput): void {
    if (target === this._ui.btnEnter) this.checkCode();
  }

  checkCode(): void {
    const { text } = this._ui.inputMsg;
    const refusal = this._refusalOf([...text].length);
    if (refusal) SendMsgTools.messageLocalText(refusal);
    else checkWords(this, text, texts.banned, (checked) => this._send(checked));
    stage.focus = null;
  }

  /** Why a line of this length can't go now; 0 when it can. */
  private _refusalOf(length: number): number {
    if (length > BarrageTpl.rules.limit) return texts.tooLong;
    if (timer.now - this._sent < PAUSE) return texts.tooSoon;
    if (!length) return texts.empty;
    return length > MOST ? texts.most : 0;
  }

  private _send(text: string): void {
    if (StrTools.hasBannedWords(text)) SendMsgTools.messageLocalText(texts.banned);
    const szChatMsg = StrTools.replaceEscape(StrTools.filtBannedWords(text));
    this.sendRpcNotice('2.9', { btChatType: this._type, szChatMsg });
    this._sent = timer.now;
    this._sentAt = MyLogicData.data.srvSysSec;
    this._unheard = this._ui.inputMsg.text;
    this.closeMe();
  }
}
