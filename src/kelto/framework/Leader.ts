/*
 * Extends a bundle with what it needs to lead a totem: a level, the notices it wants, a tick and a
 * list of followers. Subclasses override the empty hooks, while `send` wraps a name and body in a
 * notice and passes it to the context. Changes to the followers are told to the leader listeners
 * through `_tell`.
 */
import { Bundle } from './Bundle';
import type { BundleContext } from './BundleContext';
import { Caster } from './Caster';
import type { ILeader, ILeaderHandler, LeaderEvent } from './ILeader';
import type { NoticeOf } from './TotemNotice';
import { TotemNotice } from './TotemNotice';

/** Base of all leaders. `T` gives the bodies of the notices that it sends and gets, by name. */
export abstract class Leader<T extends object = Record<string, unknown>> extends Bundle implements ILeader {
  private readonly _followers: Bundle[] = [];
  private readonly _leaderListeners = new Caster<LeaderEvent>();

  constructor(
    context: BundleContext,
    /** The highest of its totem leads. */
    readonly level = 0,
  ) {
    super(context);
  }

  /** Once, when the bundle starts: the leaders that it requires are there. */
  initializeLeader(): void {}

  getLeaderNoticeList(): readonly string[] {
    return [];
  }

  follows(name: string): boolean {
    // Compares whole names, and asks for the list anew each time, so an override may return a list
    // that changes.
    return this.getLeaderNoticeList().includes(name);
  }

  execute(_notice: NoticeOf<T>): void {}

  /** Every 30 ms. */
  update(): void {}

  send<K extends keyof T & string>(name: K, body: T[K], type: string | number | null = null, level?: number): void {
    // The notice carries the sender's own totem, which the caller can't choose.
    this.context.sendNotice(new TotemNotice(name, body, type, this.getTotem(), level));
  }

  addFollower(bundle: Bundle): void {
    // There is no check for duplicates: a bundle added twice is listed twice, and one removal
    // takes out the first entry.
    this._followers.push(bundle);
    this._tell('followerAdded', bundle);
  }

  removeFollower(bundle: Bundle): Bundle {
    const index = this._followers.indexOf(bundle);
    if (index >= 0) {
      this._followers.splice(index, 1);
      this._tell('followerRemoved', bundle);
    }
    // Returned even when it wasn't a follower; in that case no event is sent.
    return bundle;
  }

  getFollowers(): readonly Bundle[] {
    // The live array, so it changes under a caller who keeps it or removes followers while looping
    // over it.
    return this._followers;
  }

  addLeaderListener(handler: ILeaderHandler): void {
    this._leaderListeners.addListener(handler, handler.leaderHandle);
  }

  getContext(): BundleContext {
    return this.context;
  }

  getLevel(): number {
    return this.level;
  }

  override isLeader(): boolean {
    return true;
  }

  protected override initializeBundle(): void {
    // Comes first, so the bundle is already ACTIVE in `initializeLeader`. Listeners hear "STARTED"
    // before that hook has run.
    super.initializeBundle();
    this.initializeLeader();
  }

  private _tell(type: LeaderEvent['type'], follower: Bundle): void {
    this._leaderListeners.dispatch({ type, leader: this, follower });
  }
}
