import { localStore } from '#engine';
import { EventBridge, MyLogicData, SendMsgTools } from '#game';
import type { Request, Sends } from '#src/game/orv/netconnection/business/Commands';
import type { ShareCard } from '#src/pf/GameSide';
import { PfApi } from '#src/pf/PfApi';
import { ManagerBase } from '../../ManagerBase';

/** A time that no request is marked with. */
const NEVER = 0;

interface Claim<K extends keyof Sends = keyof Sends> {
  readonly cmd: K;
  readonly body: Request<K>;
}

/**
 * Claims what the player has earned without the server: in a game that needs none, by a video, or in a window of the host.
 * That may have cost the connection, and a dead line is noticed late: the claim goes out when the server has just been heard.
 * Until then the device keeps it: the page may begin anew meanwhile.
 */
export class Earned extends ManagerBase {
  private _waiting: readonly Claim[] = [];

  protected override initManager(): void {
    EventBridge.getMe().on('sceneChange', this, this._returned);
    this.follow({
      '2.47': () => {
        this._waiting = this._kept();
        this._returned();
        this._heard();
      },
      '2.49': this._heard,
    });
  }

  send<K extends keyof Sends>(cmd: K, body: Request<K>): void {
    this._waiting = [...this._waiting, { cmd, body } as Claim];
    localStore.setJSON(this._key, this._waiting);
    this.sendRpcNotice('2.48', { sendtime: NEVER });
  }

  /** Invites others by the host's own window, and claims what that earns when the player is back from there. */
  share<K extends keyof Sends>(card: ShareCard | null, cmd: K, body: Request<K>): void {
    if (PfApi.getMe().shareGame(card)) localStore.setJSON(this._tripKey, [{ cmd, body }]);
    else SendMsgTools.message('当前平台无法分享');
  }

  private get _key(): string {
    return `${MyLogicData.roleOnlyId}earned`;
  }
  private get _tripKey(): string {
    return `${MyLogicData.roleOnlyId}earnsOnReturn`;
  }

  private _kept(key = this._key): readonly Claim[] {
    const claims = localStore.getJSON(key);
    return Array.isArray(claims) ? claims.filter((claim) => claim?.cmd) : [];
  }

  private _returned(): void {
    const claims = this._kept(this._tripKey);
    if (claims.length) localStore.remove(this._tripKey);
    for (const { body, cmd } of claims) this.send(cmd, body);
  }

  private _heard(): void {
    if (!this._waiting.length) return;
    const claims = this._waiting;
    this._waiting = [];
    localStore.remove(this._key);
    for (const { body, cmd } of claims) this.sendRpcNotice(cmd, body);
  }
}
