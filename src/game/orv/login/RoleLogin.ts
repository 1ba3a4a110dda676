import type { Receives, stLoginRole } from '#netData';
import { Global } from '#src/kelto/framework/Global';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { PfApi } from '#src/pf/PfApi';
import { SimAPI } from '#src/simAPI/SimAPI';
import { GamePlay } from '../../GamePlay';
import type { Bodies } from '../render/Notices';
import { startText } from '../render/sysTools/utils/startText';
import { AvatarAssign } from './business/AvatarAssign';
import { ipText } from './business/ipText';
import { LoginInfo } from './business/LoginInfo';
import { getCreateErrorInfo, getSelectErrorInfo } from './business/loginErrors';
import { isNewPlayer } from './business/ServerRecord';
import { postLoggedSrv } from './business/serverList';
import type { LoginLeader } from './LoginLeader';
import { CreateRolePanel } from './view/CreateRolePanel';
import { LoginMessage } from './view/LoginMessage';
import { TokenLoginView } from './view/TokenLoginView';

/** The server finds out the address by itself. */
const ANY_IP = 255;
/** Somebody has the name. */
const TAKEN = 246;
/** The server refuses the name: another one may do. After all else, only another server or a later login helps. */
const NAME_FAULTS: readonly number[] = [TAKEN, 245, 244, 243, 242, 241, 240];
/** Of the saved data: when the role was created. */
const CREATED = 31;

/** From the account to the game server: one of its roles, or a new one. */
export class RoleLogin {
  readonly assign = new AvatarAssign();

  constructor(private readonly _leader: LoginLeader) {}

  /** The role that the account plays on the chosen server. */
  get next(): stLoginRole | null {
    return this.assign.roleOf(LoginInfo.sid);
  }

  /** One that is not in the list yet is known by its name. */
  chooseAvatar(data?: { readonly szName: string } | null): void {
    const role = data ? null : (this.next ?? this.assign.roles[0]);
    const szName = data?.szName ?? role?.szName;
    if (!szName) return;
    const ignoreforzen = GameArgs.args.ignFrozen ?? false;
    this._leader.request('1.6', { szName, ...(role && { onlyId: role.i64OnlyID }), ignoreforzen });
    this._leader.send('throwStatistics', { event: 12 });
  }

  selectAvatarBack(reply: Receives['1.7']): void {
    const { nErrorCode, dwUserOnlyId, gamesvr_id_type, szName } = reply;
    this._leader.send('debugInfo', `sendSessionToServer:0105${nErrorCode}`, null, 0);
    if (nErrorCode) {
      this._leader.refuse(getSelectErrorInfo(nErrorCode));
      return;
    }
    if (this._leader.platToken) postLoggedSrv();
    Object.assign(this.assign.avatarLoginVO, {
      btReloginType: 0,
      dwUserOnlyId,
      gamesvr_id_type,
      fclientver: Global.CLIENT_VERSION,
      ip_type: ANY_IP,
      szAccount: this._leader.username,
      szPlayerName: szName,
    });
    LoginInfo.loginRole = szName;
    LoginInfo.loginOnlyID = dwUserOnlyId;
    this.restartLinkGameServer(null);
    this._relogin();
    PfApi.tell((channel) => channel.onRoleSelected(reply));
  }

  /** Connects to the game server of the chosen server, or to the one that the role was sent to. */
  restartLinkGameServer(change: Bodies['2.10x'] | null): void {
    const { isHttps, server, srvCfg } = LoginInfo;
    const { platToken } = this._leader;
    let target = { ip: server, port: srvCfg?.gamePort2 ?? 0 };
    if (change && (change.bCSAffair || !platToken))
      target =
        platToken && isHttps
          ? { ip: change.szCSHost, port: change.dwCSPort }
          : { ip: ipText(change.ip), port: change.port };
    this._leader.send('tryConnectServer', { ...target, btNeedPreLogin: false });
  }

  /** The role goes to another game server. */
  handleServerChange(body: Bodies['2.10x']): void {
    this.restartLinkGameServer(body);
    const { dwGameSrvId } = body;
    Object.assign(this.assign.avatarLoginVO, { btReloginType: 1, gamesvr_id_type: dwGameSrvId, ip_type: ANY_IP });
    this._relogin();
    const desc = `&nbsp;${startText(2532 /* 正在进入主城 */)}`;
    this._leader.send('showProgress', { progress: 0, desc, curDoor: 1, maxDoor: 1 });
  }

  createAvatarBack(reply: Receives['1.10']): void {
    const { errorcode, szPlayerName } = reply;
    if (!errorcode) this._created(reply);
    else {
      const panel = CreateRolePanel.getMe();
      panel.refused();
      if (GameArgs.args.autoCreateRole && panel.getAutoRoleNum() >= 0) panel.autoCreateRole();
      else if (errorcode !== TAKEN || !panel.offerNext()) this._tellFault(errorcode);
      this._leader.send('throwStatistics', { event: 20, role: szPlayerName, level: errorcode });
    }
  }

  private _tellFault(errorcode: number): void {
    const text = getCreateErrorInfo(errorcode);
    if (NAME_FAULTS.includes(errorcode)) LoginMessage.show(text);
    else this._leader.refuse(text);
  }

  private _created({ szPlayerName, dwOnlyId, createtime }: Receives['1.10']): void {
    const { imei, clientIP, sid, appID } = LoginInfo;
    LoginInfo.loginRole = szPlayerName;
    LoginInfo.loginOnlyID = dwOnlyId;
    LoginInfo.changeData([{ type: CREATED, data: { time: createtime } }]);
    const report = { imei, ip: clientIP, serverid: sid, appid: appID };
    if (GameArgs.urlSendRoleInfo) SimAPI.POST(GameArgs.urlSendRoleInfo, JSON.stringify(report));
    this._leader.send('throwStatistics', { event: 11, role: szPlayerName, level: 1 });
    if (GameArgs.needSDKReport) PfApi.tell((channel) => channel.sendCreateRole(szPlayerName, dwOnlyId, createtime));
    const { loginHis } = TokenLoginView;
    GamePlay.code?.loginScreens.reporter?.createRole(!!loginHis && !isNewPlayer(loginHis));
    CreateRolePanel.getMe().close();
    this._leader.chooseAvatar({ szName: szPlayerName });
  }

  private _relogin(): void {
    this._leader.request('1.4', { ...this.assign.avatarLoginVO });
  }
}
