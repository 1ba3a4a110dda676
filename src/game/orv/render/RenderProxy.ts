import { report } from '#engine';
import { TotemNotice } from '../../../kelto/framework/TotemNotice';
import type { INoticeFollower } from './INoticeFollower';
import type { Notice } from './Notices';
import type { NoticeWatcher } from './NoticeWatcher';

type Type = TotemNotice['type'];

/** Who follows one name. */
class Followers {
  private _all: readonly INoticeFollower[] = [];
  /** By type, those whose watchers let it through. */
  private readonly _watching = new Map<Type, readonly INoticeFollower[]>();

  constructor(private readonly _name: string) {}

  add(follower: INoticeFollower): void {
    if (this._all.includes(follower)) return;
    this._all = [...this._all, follower];
    this.changed();
  }

  remove(follower: INoticeFollower): void {
    this._all = this._all.filter((other) => other !== follower);
    this.changed();
  }

  changed(): void {
    this._watching.clear();
  }

  of(type: Type): readonly INoticeFollower[] {
    let found = this._watching.get(type);
    if (!found) {
      found = this._all.filter((follower) => {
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
  private readonly _notices = new Map<string, Followers>();
  private readonly _calls = new Map<string, Followers>();

  /** Takes its lists as they are now; names that come later are registered one by one. */
  addFollower(follower: INoticeFollower): void {
    for (const name of follower.getNoticeList()) this.registerNotice(name, follower);
    for (const name of follower.getCallList()) this.registerCall(name, follower);
  }

  removeFollower(follower: INoticeFollower): void {
    for (const lists of [this._notices, this._calls]) for (const list of lists.values()) list.remove(follower);
  }

  registerNotice(name: string, follower: INoticeFollower): void {
    followersOf(this._notices, name).add(follower);
  }

  unregisterNotice(name: string, follower: INoticeFollower): void {
    this._notices.get(name)?.remove(follower);
  }

  registerCall(name: string, follower: INoticeFollower): void {
    followersOf(this._calls, name).add(follower);
  }

  unregisterCall(name: string, follower: INoticeFollower): void {
    this._calls.get(name)?.remove(follower);
  }

  /** Its keys are others now. */
  watcherChanged({ cmd }: NoticeWatcher): void {
    this._notices.get(cmd)?.changed();
    this._calls.get(cmd)?.changed();
  }

  execute(notice: TotemNotice): void {
    deliver(this._notices.get(notice.name), notice);
  }

  commandHandler(cmd: string, body: unknown, type: Type = null): void {
    const followers = this._calls.get(cmd);
    if (followers) deliver(followers, new TotemNotice(cmd, body, type));
  }
}

function followersOf(lists: Map<string, Followers>, name: string): Followers {
  const followers = lists.get(name) ?? new Followers(name);
  lists.set(name, followers);
  return followers;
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
