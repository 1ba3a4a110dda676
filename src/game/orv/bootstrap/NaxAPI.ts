import { host } from '#engine';
import { GameArgs } from '#src/kelto/tools/GameArgs';
import { LoginInfo } from '../login/business/LoginInfo';

/** Messages to the page around ours, on one video platform. */
export class NaxAPI {
  static sendRecharge({ money, extra }: { readonly money: unknown; readonly extra: unknown }): void {
    const { appID, qid, sid } = LoginInfo;
    NaxAPI.sendRequest(`game_id=${appID}&user_id=${qid}&server_id=${sid}&money=${money}&extra_param=${extra}`);
  }

  static sendSelectSrv(): void {
    NaxAPI.sendRequest({ type: 'dataCount', msg: 'server' });
  }

  static sendCreateRole(): void {
    NaxAPI.sendRequest({ type: 'dataCount', msg: 'role' });
  }

  static sendEnterMap(): void {
    NaxAPI.sendRequest({ type: 'dataCount', msg: 'start' });
  }

  static sendCollect(): void {
    NaxAPI.sendRequest({ position: 'game_collect', data: 'show' });
  }

  static sendShare(): void {
    NaxAPI.sendRequest({ position: 'game_share', data: 'show' });
  }

  /** Only pages of the platform get it: the launch setting `parentOrigins` names them. */
  static sendRequest(data: unknown): void {
    const { parentOrigins } = GameArgs.args;
    if (!Array.isArray(parentOrigins)) return;
    for (const origin of parentOrigins) host.tellParent(data, `${origin}`);
  }
}
