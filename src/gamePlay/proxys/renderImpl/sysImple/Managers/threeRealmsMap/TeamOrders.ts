import { ThreeRealmsCmd as Cmd, SendMsgTools, StrTools, SysRef, TeamStatus, ThreeRealmsInfo } from '#game';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { Logger } from '#src/kelto/tools/log/Logger';
import type { xianmengditu1UI } from '#views';
import type { FortData } from './FortData';
import type { OwnTeams, TeamEntry } from './OwnTeams';
import { ThreeRealmsSendMsgTools as Notices } from './ThreeRealmsSendMsgTools';

const CANT_GO = 1014; // 该队伍现在无法派遣&0&
const WHO_GOES = 68212003; // 派谁去&0&？
/** To the operators: somebody is sent to a fort while nobody chooses. */
const LOST_CHOICE = '错误日志:".fortId" is null of ThreeRealmsMap:\t 真有这种情况';
const Refusal = { OVER: 6, OUT_OF_REACH: 8, TIRED: 17 } as const;

interface Battlefield {
  readonly isOpen: boolean;
  readonly isGameOver: boolean;
  moveToFort(fortId: number): void;
}

/** The list of the player's teams, and who of them goes where: the goal is chosen first. */
export class TeamOrders {
  private _isChoosing = false;
  private _goal: FortData | null = null;
  /** The number of a team that was fed, until it is known to be rested. */
  private _fed = -1;

  constructor(
    private readonly _ui: Pick<xianmengditu1UI, 'labChoose' | 'listMask' | 'listTeam'>,
    private readonly _teams: OwnTeams,
    private readonly _map: Battlefield,
  ) {
    _teams.blackZheZhaoVis = () => this._isChoosing;
    _ui.listTeam.selectEnabled = true;
    _ui.listTeam.on('select', this, this._tap);
  }

  get isChoosing(): boolean {
    return this._isChoosing;
  }

  /** Who goes there? False when nobody can. */
  ask(fort: FortData): boolean {
    if (!ThreeRealmsInfo.isArriveByFortId(fort.fortId)) {
      SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, Refusal.OUT_OF_REACH);
      return false;
    }
    this._goal = fort;
    this._isChoosing = true;
    this.refresh();
    return true;
  }

  clear(): void {
    this._isChoosing = false;
    this._goal = null;
    if (this._map.isOpen) this.refresh();
  }

  refresh(): void {
    const { labChoose, listMask, listTeam } = this._ui;
    const teams = this._teams.getMapTeamArr();
    listTeam.array = [...teams];
    listMask.visible = this._isChoosing;
    // The latest of those who come for one of them.
    const coming = teams.flatMap(({ qiangDiLaiXiArr }) => qiangDiLaiXiArr);
    const { _goal } = this;
    labChoose.text = _goal ? StrTools.getLocalText(WHO_GOES, [_goal.tpl.fortName]) : (coming.at(-1)?.sectName ?? '');
    labChoose.visible = this._isChoosing || coming.length > 0;
  }

  /** The player has fed a team that was too tired: now it goes where it was to go. */
  fed(): void {
    const team = SysRef.threeRealmsFeedTip.selectMapTeamInfo;
    this._fed = team?.index ?? -1;
    if (team) this._sendFed();
    else Logger.getMe().warn('5.29没有小队信息', this);
  }

  /** The server has told of the teams. */
  teamsTold(): void {
    this.refresh();
    this._sendFed();
  }

  private _sendFed(): void {
    const team = this._teams.getMapTeamArr()[this._fed];
    if (!team || !this._teams.isHaveEnoughStamByTeamInfo(team)) return;
    this._fed = -1;
    this._order(team);
  }

  /** A team that isn't sent is found, or brought back. */
  private _tap(index: number): void {
    const entry = this._teams.getMapTeamArr()[index];
    this._ui.listTeam.selectedIndex = -1;
    if (!entry) return;
    Notices.clearAllMessage();
    if (entry.status === TeamStatus.TS_DEAD) this._teams.openRevival(entry);
    else if (this._isChoosing) this._order(entry);
    else this._map.moveToFort(entry.strongholdID);
  }

  private _order(entry: TeamEntry): void {
    if (this._map.isGameOver) SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, Refusal.OVER);
    else if (!this._teams.mapTeamCanSelected(entry.status)) SendMsgTools.messageLocalText(CANT_GO, ['!']);
    else if (!this._teams.isHaveEnoughStamByTeamInfo(entry)) {
      this._teams.openThreeRealmsRecoverTips(entry);
      SendMsgTools.msgByOper(Cmd.RET_MAIN_INFO, Refusal.TIRED);
    } else {
      if (this._goal && !this._isChoosing) NetUtils.submitErrorInfo(LOST_CHOICE);
      const { fortId = 0 } = (this._isChoosing && this._goal) || {};
      if (fortId) SysRef.sendRpcNotice(Cmd.REQ_MOVETO_STRONGHOLD, { strongholdID: fortId, teamID: [entry.index] });
      this.clear();
    }
  }
}
