import type { INoticeFollower } from '#src/game/orv/render/INoticeFollower';
import type { Followed, Notice } from '#src/game/orv/render/Notices';
import { NoticeWatcher } from '#src/game/orv/render/NoticeWatcher';
import { OrvRender } from '#src/game/orv/render/OrvRender';

type Heard = (body: unknown, notice: Notice) => void;
type Methods = Map<string, Heard[]>;

/** Hears notices and calls by methods of its own. */
export abstract class Follower implements INoticeFollower {
  readonly #methods: Methods = new Map();
  readonly #openMethods: Methods = new Map();
  /** Few panels narrow what they hear. */
  #watchers: Map<string, NoticeWatcher> | null = null;
  #registered = false;

  abstract get isOpen(): boolean;

  /** Methods are called on this manager; those of base classes run first. */
  protected follow(methods: Followed): void {
    this.#add(this.#methods, methods);
  }

  /** Only while the panel is open, after those of `follow`. */
  protected followOpen(methods: Followed): void {
    this.#add(this.#openMethods, methods);
  }

  // --- Narrow these three to what the panel shows; each close clears them.
  /** Template ids. */
  protected get notice_items(): NoticeWatcher {
    return this.#narrow('itemCmdUpdateBagItem');
  }
  /** Types of currencies. */
  protected get notice_wealth(): NoticeWatcher {
    return this.#narrow('updateBagWealth');
  }
  /** Types of ranks. */
  protected get notice_rank(): NoticeWatcher {
    return this.#narrow('rankinfoChanged');
  }

  /** Calls the methods that follow the notice. */
  exeNotice(notice: Notice): void {
    const always = this.#methods.get(notice.name);
    if (always) for (const method of always) method.call(this, notice.body, notice);
    const open = this.#openMethods.get(notice.name);
    if (open) for (const method of open) if (this.isOpen) method.call(this, notice.body, notice);
  }

  getNoticeList(): string[] {
    return [...new Set([...this.#methods.keys(), ...this.#openMethods.keys()])];
  }

  /** Notices of the leaders and calls among features are heard alike. */
  getCallList(): string[] {
    return [];
  }

  getNoticeWatcher(name: string, autoCreate = false): NoticeWatcher | null {
    const known = this.#watchers?.get(name);
    if (known || !autoCreate) return known ?? null;
    const watcher = new NoticeWatcher(this, name);
    this.#watchers ??= new Map();
    this.#watchers.set(name, watcher);
    return watcher;
  }

  registerNotice(name: string): void {
    OrvRender.proxy?.registerNotice(name, this);
  }
  unregisterNotice(name: string): void {
    OrvRender.proxy?.unregisterNotice(name, this);
  }
  registerCall(name: string): void {
    OrvRender.proxy?.registerCall(name, this);
  }
  unregisterCall(name: string): void {
    OrvRender.proxy?.unregisterCall(name, this);
  }

  /** From now on it hears. */
  protected startFollowing(): void {
    this.#registered = true;
    OrvRender.proxy?.addFollower(this);
  }

  /** What was only heard through a watcher is no longer heard. */
  protected clearWatchers(): void {
    if (!this.#watchers) return;
    const names = this.getNoticeList();
    for (const [name, watcher] of this.#watchers) {
      watcher.clear();
      if (!names.includes(name)) this.unregisterNotice(name);
    }
  }

  #add(to: Methods, methods: Followed): void {
    for (const [name, method] of Object.entries(methods)) {
      to.set(name, [...(to.get(name) ?? []), method as Heard]);
      if (this.#registered) this.registerNotice(name);
    }
  }

  #narrow(name: string): NoticeWatcher {
    this.registerNotice(name);
    return this.getNoticeWatcher(name, true)!;
  }
}
