import type { MainIconStatus, stLeftRedDot } from '#netData';
import { NetUtils } from '#src/game/orv/render/sysTools/utils/NetUtils';
import { SysRef } from '../../SysRef';
import { ActivityMainTpl } from './ActivityMainTpl';
import { isTooYoungFor } from './BegunEvents';
import { EventDot } from './EventDot';

/** One that the server lists. */
interface Entry {
  readonly type: number;
  readonly subType: number;
  /** Its row. */
  readonly subid: number;
  readonly isopen: boolean;
  /** Something can be claimed. */
  readonly hasdot: boolean;
  /** There is something to do or to buy. */
  readonly invites: boolean;
}

/** A tab of a window of activities. */
export interface ActivityTab {
  readonly tpl: ActivityMainTpl;
  readonly dot: boolean;
}

/** How activities stand: main types, and in them one entry for each sub type. */
export class ActivityEntries {
  types: readonly MainIconStatus[] = [];
  private readonly _dots = new Set<number>();
  private readonly _hosts = new Set<number>();
  /** By main type, then by sub type. */
  private readonly _entries = new Map<number, Map<number, Entry>>();

  announce(types: readonly MainIconStatus[]): void {
    this.types = types;
    this._dots.clear();
    this._hosts.clear();
    for (const { mainid, reddot } of types)
      if (reddot) (reddot === EventDot.INVITES ? this._hosts : this._dots).add(mainid);
  }

  /** The server lists the entries of a main type. */
  list({ infos, mainid: type }: stLeftRedDot): void {
    this._entries.set(type, new Map());
    for (const { hasdot, isopen, subid } of infos) {
      const row = ActivityMainTpl.queryByID(subid);
      if (!row) NetUtils.submitErrorInfo(`updateSubActState ${subid}`);
      else if (!SysRef.activityMan.isBlock(subid))
        this._put({
          type,
          subType: row.subType,
          subid,
          isopen: isopen !== 0,
          hasdot: hasdot === EventDot.WAITS,
          invites: hasdot === EventDot.INVITES,
        });
    }
    for (const { hasdot, subid } of this.listOf([type])) {
      const target = ActivityMainTpl.queryByID(ActivityMainTpl.queryByID(subid)?.hook ?? 0);
      if (!target || !hasdot) continue;
      const { mainID, subType } = target;
      this._put({ type, subType, subid: mainID, isopen: false, invites: false, ...this.get(type, subType), hasdot });
    }
    this._countDots(type);
  }

  get(type: number, subType: number): Entry | null {
    return this._entries.get(type)?.get(subType) ?? null;
  }

  listOf(types: readonly number[]): readonly Entry[] {
    return types.flatMap((type) => [...(this._entries.get(type)?.values() ?? [])]);
  }

  setDot(type: number, subType: number, hasdot: boolean, invites: boolean): void {
    const entry = this.get(type, subType);
    if (!entry) return;
    this._put({ ...entry, hasdot, invites });
    this._countDots(type);
  }

  /** Whether the player has something to claim in a main type. */
  hasDot(type: number): boolean {
    return this._dots.has(type);
  }
  /** Whether there is something to do in it. */
  invites(type: number): boolean {
    return this._hosts.has(type);
  }
  addDot(type: number): void {
    this._dots.add(type);
  }

  /** The tabs that the player sees, of these rows. An entry may hang on the tab of another one. */
  tabsOf(rows: readonly ActivityMainTpl[]): readonly ActivityTab[] {
    const tabs = new Map<ActivityMainTpl, boolean>();
    for (const row of rows) {
      const entry = this.get(row.type, row.subType);
      if (!entry?.isopen || isTooYoungFor(row)) continue;
      const tpl = ActivityMainTpl.queryByID(row.hook) ?? row;
      tabs.set(tpl, entry.hasdot || !!tabs.get(tpl));
    }
    return [...tabs].map(([tpl, dot]) => ({ tpl, dot })).sort((a, b) => a.tpl.rankID - b.tpl.rankID);
  }

  private _put(entry: Entry): void {
    this._entries.get(entry.type)?.set(entry.subType, entry);
  }

  private _countDots(type: number): void {
    // Some may be over since they were listed.
    const running = this.types.find(({ mainid }) => mainid === type)?.subid ?? [];
    const entries = this.listOf([type]).filter(({ subid }) => running.includes(subid));
    if (entries.some(({ hasdot }) => hasdot)) this._dots.add(type);
    else this._dots.delete(type);
    if (entries.some(({ invites }) => invites)) this._hosts.add(type);
    else this._hosts.delete(type);
  }
}
