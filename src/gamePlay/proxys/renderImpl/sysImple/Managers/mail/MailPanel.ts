import { agoText, ManagerBase, StrTools, SysRef, Texts, UIStage } from '#game';
import type { stMailInfo } from '#netData';
import { youjian2UI } from '#views';
import { mailText } from './mailText';
import { age, longTimeLeft, timeLeft } from './mailTimes';

const DELETE = 1892; // 删除

/** A whole mail. Its button takes what it brings, and then deletes it. */
export class MailPanel extends ManagerBase<youjian2UI> {
  private _mailInfo: stMailInfo | null = null;

  constructor() {
    super(youjian2UI);
  }

  get mailId(): stMailInfo['dwMailID'] | null {
    return this._mailInfo?.dwMailID ?? null;
  }

  showDetail(mail: stMailInfo): void {
    this._mailInfo = mail;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  override beforeOpen(): boolean {
    return this._mailInfo !== null;
  }

  protected override initPanel(): void {
    UIStage.getMe().setFriend(this, SysRef.mailManager);
    this._ui.htmlDesc.leading = 10;
    this._ui.btnGet.on('click', this, this._press);
  }

  protected override afterOpen(): void {
    this._render();
  }

  protected override afterClose(): void {
    this.sendRpcNotice('8.1');
  }

  private _render(): void {
    const { _mailInfo: mail, _ui } = this;
    if (!mail) return;
    const { boRead, gotitems, stItems, szNotice, szTitle } = mail;
    const got = !stItems.length;
    const rewards = got ? gotitems : stItems;
    _ui.labTitle.text = StrTools.asWritten(szTitle);
    _ui.htmlDesc.innerHTML = mailText(szNotice);
    _ui.btnGet.label = StrTools.getLocalText(stItems.length ? Texts.CLAIM : DELETE);
    _ui.zhezhao.visible = rewards.length > 0;
    _ui.listRwd.array = rewards.map(({ dwItemId, dwItemNum }) => ({
      dwBaseId: dwItemId,
      dwCount: Number(dwItemNum),
      got,
    }));
    _ui.imgMailRead.visible = boRead;
    _ui.imgMailUnread.visible = !boRead;
    _ui.labTime.text = agoText(age(mail));
    _ui.labExpire.text = longTimeLeft(timeLeft(mail));
  }

  private _press(): void {
    const { dwMailID, stItems } = this._mailInfo!;
    this.sendRpcNotice(stItems.length ? '8.5' : '8.6', { dwMailID });
  }
}
