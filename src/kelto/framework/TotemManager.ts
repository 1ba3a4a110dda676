import type { Bundle } from './Bundle';
import type { Framework } from './Framework';
import type { ILeader } from './ILeader';
import { TotemNoticeController } from './TotemNoticeController';

interface TotemIndex {
  readonly totem: string;
  /** How often bundles require one of this totem. */
  level: number;
}

/** Elects the leader of each totem, and starts the tick when all totems are complete. */
export class TotemManager {
  readonly notices: TotemNoticeController;
  private readonly _leaders = new Map<string, ILeader>();
  private _nonFollowers: Bundle[] = [];
  /** The bundles that have not arrived yet, by totem. */
  private readonly _pending = new Map<string, string[]>();
  private readonly _symbolics = new Map<string, string[]>();
  private readonly _filed = new Map<string, { readonly id: number; readonly level: number }[]>();
  private _index: TotemIndex[] = [];
  private _active = false;

  constructor(private readonly _framework: Framework) {
    this.notices = new TotemNoticeController();
  }

  /** Rebuilds what is known of the totems from the environment file. Elected leaders stay. */
  updateTotemRequire(): void {
    const { symbolics } = this._framework;
    this._active = false;
    this._nonFollowers = [];
    for (const map of [this._pending, this._symbolics, this._filed]) map.clear();
    const records = new Map<string, TotemIndex>();
    const recordOf = (totem: string): TotemIndex => {
      const record = records.get(totem) ?? { totem, level: 0 };
      records.set(totem, record);
      return record;
    };
    this._index = [];
    for (const [name, symbolic] of symbolics) {
      const totem = symbolic.getTotem();
      this._index.push(recordOf(totem));
      for (const required of symbolic.getRequire()) {
        const home = symbolics.get(required)?.getTotem();
        if (home !== undefined) recordOf(home).level++;
      }
      add(this._symbolics, totem, name);
      add(this._pending, totem, name);
    }
    this._index.sort((a, b) => b.level - a.level);
  }

  /** All totems, those that others need most first. */
  get totems(): readonly string[] {
    return [...new Set(this._index.map(({ totem }) => totem))];
  }

  /** Files a bundle that was added. */
  updateTotemBundles(totem: string, bundleID: number): void {
    const bundle = this._framework.bundleManager.getBundleById(bundleID);
    if (!bundle) return;
    if (isLeader(bundle)) {
      add(this._filed, totem, { id: bundleID, level: bundle.getLevel() });
      this.changeTotemLeader(totem, bundle);
    } else {
      const leader = this._leaders.get(totem);
      if (leader) leader.addFollower(bundle);
      else this._nonFollowers.push(bundle);
    }
    const missing = this._pending.get(totem);
    const index = missing?.indexOf(bundle.getSymbolicName()) ?? -1;
    if (index >= 0) missing!.splice(index, 1);
    this.checkTotemReady();
  }

  /** The highest leads; the first one filed wins a tie. */
  changeTotemLeader(totem: string, leader: ILeader): void {
    const old = this._leaders.get(totem);
    if (old && old.getLevel() >= leader.getLevel()) return;
    const title = ({ bundleID }: ILeader, level: number): string => `${bundleID}?${level}`;
    const to = title(leader, leader.getLevel());
    let followers: readonly Bundle[];
    if (old) {
      this._log(`图腾leader改变[${totem}(from:${title(old, old.getLevel())} ,to:${to})]`);
      followers = [...old.getFollowers()];
      for (const follower of followers) old.removeFollower(follower);
      this.notices.unregister(old);
    } else {
      this._log(`图腾leader设置[${totem}(to:${to})]`);
      followers = this._nonFollowers.filter((bundle) => bundle.getTotem() === totem);
      this._nonFollowers = this._nonFollowers.filter((bundle) => bundle.getTotem() !== totem);
    }
    this._leaders.set(totem, leader);
    for (const follower of followers) leader.addFollower(follower);
    this.notices.register(leader);
  }

  /** Totems are told complete in the order of the environment file. */
  checkTotemReady(): void {
    for (const [totem, missing] of this._pending) {
      if (missing.length) return;
      this._log(`图腾[${totem}]已创建完成！`);
      if (!this._leaders.has(totem)) this._framework.logger.info(`图腾[${totem}]没有Leader！`, this);
      this._pending.delete(totem);
    }
    this._active = true;
    this._framework.logger.info('图腾群族准备完成，系统开始运行。', this);
    this._framework.resume();
  }

  getTotemSymbolics(totem: string): readonly string[] {
    return this._symbolics.get(totem) ?? [];
  }

  getLeaderByTotem<L extends ILeader>(totem: string): L | null {
    return (this._leaders.get(totem) as L | undefined) ?? null;
  }

  isTotemAlreadyActived(): boolean {
    return this._active;
  }

  updateLeaders(): void {
    for (const leader of this._leaders.values()) leader.update();
  }

  private _log(text: string): void {
    this._framework.logger.debug(text, this);
  }
}

const isLeader = (bundle: Bundle): bundle is ILeader => bundle.isLeader();

function add<T>(lists: Map<string, T[]>, key: string, value: T): void {
  const list = lists.get(key);
  if (list) list.push(value);
  else lists.set(key, [value]);
}
