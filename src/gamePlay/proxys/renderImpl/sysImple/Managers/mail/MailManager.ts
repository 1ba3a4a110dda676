import type { PointerInput } from '#engine';
import { timer } from '#engine';
import { ManagerBase, RDBinder, SendMsgTools, StrTools } from '#game';
import type { stMailInfo } from '#netData';
import { youjianUI } from '#views';
import { MailPanel } from './MailPanel';
import { timeLeft } from './mailTimes';

const UNREAD = 13;
/** Ms between two refusals of the same kind. */
const PAUSE = 1000;
const MINUTE = 60_000;
const COUNT = 66022000; // 共&0&封，未读&1&封
const NOTHING_TO_TAKE = 66022001; // 没有可以领取的附件
const NOTHING_TO_DELETE = 66022002; // 没有可以删除的信

/** The player's mails. One counts as read when nothing is left in it. */
export class MailManager extends ManagerBase<youjianUI> {
  private _mails: readonly stMailInfo[] = [];
  /** The last refusal, until it may be told again. */
  private _refusal = 0;

  constructor() {
    super(youjianUI);
  }

  protected override initManager(): void {
    this.follow({
      '8.1': ({ mails }) => this._received(mails),
      '8.5': ({ thecode }) => this._taken(thecode),
      '8.6': ({ thecode }) => SendMsgTools.msgByOper('8.6', thecode),
    });
  }

  protected override initPanel(): void {
    const { listMail } = this._ui;
    listMail.on('select', this, (index: number) => {
      listMail.selectedIndex = -1;
      if (index >= 0) this._open(this._mails[index]);
    });
  }

  protected override afterOpen(): void {
    this._ask();
    this._render();
    this.every(MINUTE, this._age);
  }

  /** Each mail tells how old it is, and how long it stays. */
  private _age(): void {
    this._ui.listMail.refresh();
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnDel, btnGet, btnReturn } = this._ui;
    if (target === btnReturn) this.closeMe();
    else if (target === btnGet) this._takeAll();
    else if (target === btnDel) this._deleteRead();
  }

  private _open(mail: stMailInfo): void {
    MailPanel.getMe().showDetail(mail);
    // There is nothing to take: it has been read.
    if (!mail.boRead && !mail.stItems.length) this.sendRpcNotice('8.5', { dwMailID: mail.dwMailID });
  }

  private _takeAll(): void {
    const full = this._mails.filter(({ stItems }) => stItems.length);
    for (const { dwMailID } of full) this.sendRpcNotice('8.5', { dwMailID });
    if (!full.length) SendMsgTools.messageLocalText(NOTHING_TO_TAKE);
  }

  /** Many are taken at once: that the bag is full is told once. */
  private _taken(code: number): void {
    if (code && code === this._refusal) return;
    this._refusal = code;
    timer.once(PAUSE, this, () => (this._refusal = 0));
    SendMsgTools.msgByOper('8.5', code);
  }

  private _deleteRead(): void {
    const read = this._mails.filter(({ boRead, stItems }) => boRead && !stItems.length);
    for (const { dwMailID } of read) this.sendRpcNotice('8.6', { dwMailID });
    if (!read.length) SendMsgTools.messageLocalText(NOTHING_TO_DELETE);
  }

  /** Unread ones first, and of each kind the latest. */
  private _received(mails: readonly stMailInfo[]): void {
    this._mails = [...mails].sort((a, b) => Number(a.boRead) - Number(b.boRead) || b.tSendTime - a.tSendTime);
    const unread = mails.filter(({ boRead }) => !boRead);
    const hasGifts = mails.some(({ stItems }) => stItems.length > 0);
    RDBinder.sendTip(this, UNREAD, hasGifts, unread.length || '');
    const letters = unread.filter(({ stItems }) => !stItems.length);
    RDBinder.invite(
      this,
      UNREAD,
      letters.map(({ dwMailID }) => dwMailID),
    );
    this._awaitEnd();
    if (this.isOpen) this._render();
    const panel = MailPanel.getMe();
    if (!panel.isOpen) return;
    const shown = mails.find(({ dwMailID }) => `${dwMailID}` === `${panel.mailId}`);
    if (shown) panel.showDetail(shown);
    else panel.closeMe();
  }

  /** Asks again when the next one is gone: neither the list nor the red dot keeps it. */
  private _awaitEnd(): void {
    timer.clear(this, this._ask);
    const lefts = this._mails.map(timeLeft).filter((left) => left > 0);
    if (lefts.length) timer.once(1000 * (Math.min(...lefts) + 1), this, this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('8.1');
  }

  private _render(): void {
    const { btnGet, imgTipGet, labMailCnt, listMail } = this._ui;
    const unread = this._mails.filter(({ boRead }) => !boRead).length;
    const canTake = this._mails.some(({ stItems }) => stItems.length);
    listMail.array = this._mails;
    labMailCnt.text = StrTools.getLocalText(COUNT, [this._mails.length, unread]);
    imgTipGet.visible = canTake;
    btnGet.disabled = !canTake;
  }
}
