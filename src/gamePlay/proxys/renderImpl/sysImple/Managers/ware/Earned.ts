import type { Request, Sends } from '#src/game/orv/netconnection/business/Commands';
import { ManagerBase } from '../../ManagerBase';

/** A time that no request is marked with. */
const NEVER = 0;

/**
 * Claims what the player has earned without the server: in a game that needs none, by a video, or in a window of the host.
 * That may have cost the connection, and a dead line is noticed late: the claim goes out when the server has just been heard.
 */
export class Earned extends ManagerBase {
  private readonly _waiting: (() => void)[] = [];

  protected override initManager(): void {
    this.follow({ '2.47': this._heard, '2.49': this._heard });
  }

  send<K extends keyof Sends>(cmd: K, body: Request<K>): void {
    this._waiting.push(() => this.sendRpcNotice(cmd, body));
    this.sendRpcNotice('2.48', { sendtime: NEVER });
  }

  private _heard(): void {
    for (const claim of this._waiting.splice(0)) claim();
  }
}
