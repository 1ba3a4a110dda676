import { timer } from '#engine';
import type { Request, Sends } from '#src/game/orv/netconnection/business/Commands';
import { SendMsgTools } from '#src/game/orv/render/sysTools/utils/SendMsgTools';
import { ManagerBase } from '../../ManagerBase';

/** Ms until the player hears that the answer takes long. */
const SLOW = 3000;
/** Ms until the answer is given up. */
const LOST = 15_000;

/**
 * Lets one purchase out at a time: it goes out once, and the next one waits for its answer.
 * What was bought, and how often, comes from the server alone, also after an answer that was lost.
 */
export class Purchases extends ManagerBase {
  /** The command that is under way, and the one that answers it. */
  private _awaited: readonly string[] = [];
  /** Answers that were ever awaited. */
  private readonly _heard = new Set<string>();

  protected override initManager(): void {
    this.follow({
      '2.6': ({ szCmdID }) => this._answered(szCmdID),
      // After a new login the server has told all that there is.
      '2.47': this._reconnected,
    });
  }

  /** False when another one is still under way. `answer` is the command that ends it; a result of either ends it, too. */
  send<K extends keyof Sends>(cmd: K, body: Request<K>, answer: string = cmd): boolean {
    if (this._awaited.length) {
      SendMsgTools.message('上一笔还在等答复');
      return false;
    }
    this._awaited = [cmd, answer];
    if (!this._heard.has(answer)) this.follow({ [answer]: () => this._answered(answer) });
    this._heard.add(answer);
    timer.once(SLOW, this, this._tellSlow);
    timer.once(LOST, this, this._giveUp);
    this.sendRpcNotice(cmd, body);
    return true;
  }

  private _answered(cmd: string): void {
    if (this._awaited.includes(cmd)) this._end();
  }

  private _tellSlow(): void {
    SendMsgTools.message('还没有得到答复，买到的东西会自动到账');
  }

  private _giveUp(): void {
    this._end();
    SendMsgTools.message('这一笔没有得到答复，以货架上的次数为准');
  }

  private _reconnected(): void {
    if (!this._awaited.length) return;
    this._end();
    SendMsgTools.message('已重新连上，上一笔以货架上的次数为准');
  }

  private _end(): void {
    this._awaited = [];
    timer.clear(this, this._tellSlow);
    timer.clear(this, this._giveUp);
  }
}
