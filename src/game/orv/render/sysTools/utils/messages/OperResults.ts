import { report } from '#engine';
import type { Reply } from '#src/game/orv/netconnection/business/Commands';
import type { INoticeFollower } from '#src/game/orv/render/INoticeFollower';
import type { Notice } from '#src/game/orv/render/Notices';
import { OrvRender } from '#src/game/orv/render/OrvRender';

export type OperHandler = (cmd: string, code: number, result: Reply<'2.6'>) => void;

/** Hands each result of a request to the features that sent it. */
export class OperResults implements INoticeFollower {
  private readonly _operMsgHandler = new Map<string, OperHandler[]>();
  private _followed: object | null = null;

  /** `show` comes first: it shows the text of a result. */
  constructor(private readonly _show: (cmd: string, code: number) => void) {}

  add(cmd: string, handler: OperHandler): void {
    const handlers = this._operMsgHandler.get(cmd);
    if (handlers) handlers.push(handler);
    else this._operMsgHandler.set(cmd, [handler]);
    this.follow();
  }

  /** Once the features can hear the server. */
  follow(): void {
    const { proxy } = OrvRender;
    if (!proxy || proxy === this._followed) return;
    this._followed = proxy;
    proxy.addFollower(this);
  }

  getNoticeList(): string[] {
    return ['2.6'];
  }

  getCallList(): string[] {
    return [];
  }

  getNoticeWatcher(): null {
    return null;
  }

  exeNotice(notice: Notice): void {
    if (notice.name !== '2.6') return;
    const { szCmdID, dwRet } = notice.body;
    this._show(szCmdID, dwRet);
    for (const handler of this._operMsgHandler.get(szCmdID) ?? []) {
      try {
        handler(szCmdID, dwRet, notice.body);
      } catch (error) {
        report(`A result of "${szCmdID}" was not taken`, error);
      }
    }
  }
}
