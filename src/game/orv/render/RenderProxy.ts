import { report } from '#engine';
import { TotemNotice } from '#src/kelto/framework/TotemNotice';
import type { INoticeFollower } from './INoticeFollower';
import type { Notice } from './Notices';
import type { NoticeWatcher } from './NoticeWatcher';

type Type = TotemNotice['type'];

/** Who follows one name. */
class Followers {
  private readonly _all = new Set<INoticeFollower>();
  /** The same, as a list that stays as it is while a notice goes round. */
  private _listed: readonly INoticeFollower[] | null = null;
  /** Whether any of them hears some types only. */
  private _isNarrowed: boolean | null = null;
  /** By type, those whose watchers let it through. */
  private readonly _watching = new Map<Type, readonly INoticeFollower[]>();

  constructor(private readonly _name: string) {}

  add(follower: INoticeFollower): void {
    if (this._all.has(follower)) return;
    this._all.add(follower);
    this.changed();
  }

  remove(follower: INoticeFollower): void {
    if (this._all.delete(follower)) this.changed();
  }

  changed(): void {
    if (this._watching.size) this._watching.clear();
    this._isNarrowed = null;
    this._listed = null;
  }

  of(type: Type): readonly INoticeFollower[] {
    this._listed ??= [...this._all];
    this._isNarrowed ??= this._listed.some((follower) => follower.getNoticeWatcher(this._name)?.data);
    if (!this._isNarrowed) return this._listed;
    let found = this._watching.get(type);
    if (!found) {
      found = this._listed.filter((follower) => {
        const watcher = follower.getNoticeWatcher(this._name);
        return !watcher || (type !== null && watcher.watching(type)) || !watcher.data;
      });
      this._watching.set(type, found);
    }
    return found;
  }
}

/** Hands notices and local calls to the managers and components that follow them: each costs only those. */
export class RenderProxy {
  private readonly _followers = new Map<string, Followers>();

  /** Takes its lists as they are now; names that come later are registered one by one. */
  addFollower(follower: INoticeFollower): void {
    for (const name of [...follower.getNoticeList(), ...follower.getCallList()]) this.registerNotice(name, follower);
  }

  removeFollower(follower: INoticeFollower): void {
    for (const list of this._followers.values()) list.remove(follower);
  }

  registerNotice(name: string, follower: INoticeFollower): void {
    const followers = this._followers.get(name) ?? new Followers(name);
    this._followers.set(name, followers);
    followers.add(follower);
  }

  unregisterNotice(name: string, follower: INoticeFollower): void {
    this._followers.get(name)?.remove(follower);
  }

  // Who follows a name hears it, whichever way it comes.
  registerCall(name: string, follower: INoticeFollower): void {
    this.registerNotice(name, follower);
  }

  unregisterCall(name: string, follower: INoticeFollower): void {
    this.unregisterNotice(name, follower);
  }

  /** Its keys are others now. */
  watcherChanged({ cmd }: NoticeWatcher): void {
    this._followers.get(cmd)?.changed();
  }

  execute(notice: TotemNotice): void {
    deliver(this._followers.get(notice.name), notice);
  }

  commandHandler(cmd: string, body: unknown, type: Type = null): void {
    if (this._followers.has(cmd)) this.execute(new TotemNotice(cmd, body, type));
  }
}

function deliver(followers: Followers | undefined, notice: TotemNotice): void {
  for (const follower of followers?.of(notice.type) ?? []) {
    try {
      follower.exeNotice(notice as Notice);
    } catch (error) {
      report(`${follower.constructor.name}: "${notice.name}" failed`, error);
    }
  }
}
