import { ReconnectTip } from '#src/game/orv/login/view/ReconnectTip';
import type { Request, Sends } from '#src/game/orv/netconnection/business/Commands';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { ManagerBase } from '../../ManagerBase';

/**
 * Claims what the player has earned outside of the game, by a video or in a window of the host.
 * That may have cost the connection: the claim goes out when there is one again.
 */
export class Earned extends ManagerBase {
  private readonly _waiting: (() => void)[] = [];

  protected override initManager(): void {
    this.follow({
      '2.47': () => {
        for (const claim of this._waiting.splice(0)) claim();
      },
    });
  }

  send<K extends keyof Sends>(cmd: K, body: Request<K>): void {
    const claim = (): void => this.sendRpcNotice(cmd, body);
    if (OrvRender.net.connected && !ReconnectTip.getMe().isTrying) claim();
    else this._waiting.push(claim);
  }
}
