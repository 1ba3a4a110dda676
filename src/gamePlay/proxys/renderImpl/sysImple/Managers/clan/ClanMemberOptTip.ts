import { MessageBox, StrTools, SysRef, TipsBase } from '#game';
import type { simpleClanMember, stCertSendMemberMsgRet } from '#netData';
import { guild10UI } from '#views';
import { ClanJobType } from './ClanJobType';

/** What may be done with another member. */
export class ClanMemberOptTip extends TipsBase<guild10UI, simpleClanMember> {
  private _isGone = false;

  constructor() {
    super(guild10UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '6.1': this.closeMe, '6.27': this._told, clanupdated: this.refresh });
  }

  /** The member or the player may have risen meanwhile, or be gone: it stays open, or a tap on it would meet somebody else. */
  private _told({ msg }: stCertSendMemberMsgRet): void {
    const member = msg.find(({ onlyId }) => `${onlyId}` === `${this._info.onlyId}`);
    this._isGone = !member;
    if (member) this._info = member;
    this.refresh();
  }

  protected override initPanel(): void {
    super.initPanel();
    const { btnExpel, btnInfo, btnLower, btnMaster, btnRaise } = this._ui;
    btnInfo.on('click', this, () => SysRef.othersManager.reqTargetInfo(this._info.onlyId));
    btnRaise.on('click', this, () => this._promote(ClanJobType.VICE));
    btnLower.on('click', this, () => this._promote(ClanJobType.MEMBER));
    btnMaster.on('click', this, () =>
      MessageBox.showMsg(`把宗主之位传给${this._name}吗？`, () => this._promote(ClanJobType.MASTER)),
    );
    btnExpel.on('click', this, () =>
      MessageBox.showMsg(`请${this._name}离开宗门吗？`, () => {
        this.sendRpcNotice('6.18', { onlyId: this._info.onlyId });
        this.closeMe();
      }),
    );
  }

  protected override preOpen(): void {
    this._isGone = false;
    super.preOpen();
  }

  protected override renderInfo(): void {
    const { _info, _ui } = this;
    const isMaster = SysRef.myClanData.isMaster();
    for (const button of [_ui.btnRaise, _ui.btnLower, _ui.btnMaster]) button.disabled = this._isGone;
    _ui.btnExpel.disabled = this._isGone || !SysRef.myClanData.ClanPower;
    _ui.labTitle.text = StrTools.asWritten(_info.cretName);
    _ui.labJob.text = ClanJobType.getJobName(_info.power);
    _ui.btnRaise.visible = isMaster && _info.power === ClanJobType.MEMBER;
    _ui.btnLower.visible = isMaster && _info.power === ClanJobType.VICE;
    _ui.btnMaster.visible = isMaster;
  }

  private get _name(): string {
    return StrTools.foreignText(StrTools.asWritten(this._info.cretName));
  }

  private _promote(btClanPower: number): void {
    this.sendRpcNotice('6.16', { onlyId: this._info.onlyId, btClanPower });
    this.closeMe();
  }
}
