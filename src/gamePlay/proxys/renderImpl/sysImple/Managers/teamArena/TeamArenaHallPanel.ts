/*
 * Keeps the recommended members and the invitations, and draws them on two tabs. openPanel takes
 * either a whole hall or just news of invitations, and keeps whatever the message doesn't bring.
 * While open, the panel asks for the hall again from time to time, except after a search by name.
 */
import type { PointerInput } from '#engine';
import { ManagerBase, SendMsgTools, SysRef, UIStage } from '#game';
import type { pbTeamRaceMemberInfo, pbTeamRaceNewInvitations, pbTeamRaceReturnRecoAndInvite } from '#netData';
import { zudui4UI } from '#views';
import { TeamQuery } from './teamRules';

const INVITATIONS = 1;
const NO_NAME = 1368; // 请输入玩家名字

/** Where companions are found: those whom the server recommends, and those who ask. */
export class TeamArenaHallPanel extends ManagerBase<zudui4UI> {
  private _recos: readonly pbTeamRaceMemberInfo[] = [];
  private _invites: readonly pbTeamRaceMemberInfo[] = [];
  /** Those whom the player has looked for by name are listed. */
  private _isSearch = false;

  constructor() {
    super(zudui4UI);
  }

  openPanel(hall: pbTeamRaceReturnRecoAndInvite | null, news?: pbTeamRaceNewInvitations): void {
    if (hall) this._recos = hall.recos;
    // News goes before the hall; with neither, the old invitations stay.
    this._invites = (news ?? hall)?.invites ?? this._invites;
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    // Who asks waits for an answer.
    const tab = Number(this._invites.length > 0);
    // A new index draws through 'select'. An unchanged one needs the direct call.
    if (this._ui.tabType.selectedIndex === tab) this._render();
    else this._ui.tabType.selectedIndex = tab;
    this._isSearch = false;
    this.keepAsking(this._renew);
  }

  /**
   * A fresh hall would replace the members found by name, so renewal rests until the player
   * refreshes.
   */
  private _renew(): void {
    if (!this._isSearch) this._ask();
  }

  private _ask(): void {
    this._isSearch = false;
    SysRef.teamArenaManager.query(TeamQuery.HALL);
  }

  protected override mouse_click({ target }: PointerInput): void {
    const { btnAdd, btnRefresh, btnRefuseAll, inputName } = this._ui;
    if (target === btnAdd) {
      // An empty name ends the search, and renewal goes on.
      this._isSearch = !!inputName.text;
      if (inputName.text) this.sendRpcNotice('31.157', { szName: inputName.text });
      else SendMsgTools.messageLocalText(NO_NAME);
    }
    if (target === btnRefresh) this._ask();
    if (target !== btnRefuseAll) return;
    // There is one refusal for each invitation, since each needs the ids of its sender; the hall
    // is asked for afterwards.
    for (const { onlyId: parm1, svrPlantId: parm2 } of this._invites)
      this.sendRpcNotice('31.140', { eType: TeamQuery.REFUSE, parm1, parm2 });
    this._ask();
  }

  private _render(): void {
    const { _invites, _recos, _ui } = this;
    const showsInvitations = _ui.tabType.selectedIndex === INVITATIONS;
    _ui.boxTeam.visible = !showsInvitations;
    _ui.boxInvite.visible = showsInvitations;
    _ui.imgTipInvite.visible = _invites.length > 0;
    _ui.listTeam.array = [..._recos];
    _ui.listInvite.array = [..._invites];
  }
}
