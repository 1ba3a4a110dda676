import { report } from '#engine';
import type { ILeader } from './ILeader';
import type { TotemNotice } from './TotemNotice';

/** The notice bus. All leaders hear of one notice before anyone hears of the next. */
export class TotemNoticeController {
  private readonly _leaders = new Set<ILeader>();
  private readonly _waiting: TotemNotice[] = [];
  private _sending = false;

  register(leader: ILeader): void {
    this._leaders.add(leader);
  }

  unregister(leader: ILeader): void {
    this._leaders.delete(leader);
  }

  /** Delivers it at once, unless another notice is on its way: then right after that one. */
  send(notice: TotemNotice): void {
    this._waiting.push(notice);
    if (this._sending) return;
    this._sending = true;
    for (let next = this._waiting.shift(); next; next = this._waiting.shift()) this._deliver(next);
    this._sending = false;
  }

  private _deliver(notice: TotemNotice): void {
    for (const leader of [...this._leaders]) {
      try {
        if (leader.follows(notice.name)) leader.execute(notice);
      } catch (error) {
        report(`${leader.constructor.name}: notice "${notice.name}" failed`, error);
      }
    }
  }
}
