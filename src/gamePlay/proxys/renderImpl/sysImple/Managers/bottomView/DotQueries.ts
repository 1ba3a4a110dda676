import type { stLeftRedDot } from '#netData';
import { SysRef } from '../../SysRef';

/** Asks the server for the red dots of activities, once for each type while their frame is open. */
export class DotQueries {
  /** What came back; null until it does. */
  private readonly _isSendMsg = new Map<number, stLeftRedDot | null>();

  ask(types: Iterable<number>): void {
    for (const mainid of types) {
      if (this._isSendMsg.has(mainid)) continue;
      this._isSendMsg.set(mainid, null);
      SysRef.sendRpcNotice('28.11', { mainid });
    }
  }

  keep(reply: stLeftRedDot): void {
    this._isSendMsg.set(reply.mainid, reply);
  }

  has(type: number): boolean {
    return !!this._isSendMsg.get(type);
  }

  forget(): void {
    this._isSendMsg.clear();
  }
}
