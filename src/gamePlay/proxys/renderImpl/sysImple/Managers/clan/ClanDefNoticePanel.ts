import { checkWords, ManagerBase, SendMsgTools, StrTools, SysRef, UIStage } from '#game';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { guild11UI } from '#views';
import { closeToMembers } from './forOfficers';

const CONTENT = 4;
const REFUSED = 1539; // 公告中含有不合适的字词，请修改
const UNCHANGED = 1540; // 公告没有变化

/** Officers write the guild's notice here. */
export class ClanDefNoticePanel extends ManagerBase<guild11UI> {
  private _before = '';

  constructor() {
    super(guild11UI);
  }

  protected override initManager(): void {
    this.follow({ '6.1': this.closeMe });
    this.followOpen({ clanupdated: () => closeToMembers(this) });
  }

  override beforeOpen(): boolean {
    const { forbidRename } = GameArgs.args;
    if (forbidRename) SendMsgTools.message(forbidRename);
    return !forbidRename && super.beforeOpen();
  }

  protected override initPanel(): void {
    const { btnCancel, btnEnter, inputMsg } = this._ui;
    UIStage.getMe().setFriend(this, SysRef.clanManager);
    inputMsg.on('change', this, this._count);
    btnEnter.on('click', this, this._enter);
    btnCancel.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    this._before = StrTools.typedText(SysRef.myClanData.ClanDB?.szNotice ?? '');
    this._ui.inputMsg.text = this._before;
    this._count();
  }

  private _count(): void {
    const { inputMsg, labNum } = this._ui;
    labNum.text = `(${inputMsg.text.length}/${inputMsg.maxChars})`;
  }

  private _enter(): void {
    const { text } = this._ui.inputMsg;
    if (text === this._before) {
      SendMsgTools.messageLocalText(UNCHANGED);
      return;
    }
    const { ClanId: guildid, ClanName: guildname } = SysRef.myClanData;
    const send = (checked: string): void => this.sendRpcNotice('6.13', { szNotice: StrTools.replaceEscape(checked) });
    checkWords(this, text, REFUSED, send, { type: CONTENT, about: { guildid, guildname } });
  }
}
