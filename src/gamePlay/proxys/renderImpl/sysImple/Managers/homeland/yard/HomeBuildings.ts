import type { pbBuildingInfo } from '#netData';
import type { Player } from '#sample';
import { numbers, Yard } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { BuildingType } from '../BuildingType';
import { HelpCalls } from '../HelpCalls';
import type { Standing } from '../homeRules';
import { isIdle, isUnmet, outputPrivilege } from '../homeRules';
import type { HomeWorkers } from './HomeWorkers';
import type { Pace } from './Store';
import { Store } from './Store';

/** What has gathered when a building opens: the first visit brings something. */
const HEAD_START = 1800;
/** Of who begins at a higher level, from this one on. */
const OPENS = 41;
const GIFT =
  '661020_800|661021_12|661022_6|661023_2|661140_9|661141_6|661142_3|661143_1|661144_1|661160_16|661161_900|701010_3000';

/** What stands in the homeland, and what it brings. */
export class HomeBuildings {
  private readonly _yard = Yard.of(this._player);
  readonly calls = HelpCalls.of(this._player);
  private readonly _eggs = this._player.table('mydb_jiayuanyishou_tbl').map((row) => row['异兽蛋id|d']);
  private readonly _stores = new Map<number, Store>();
  private readonly _opened = new Set<number>();

  constructor(
    private readonly _player: Player,
    private readonly _workers: HomeWorkers,
  ) {}

  /** Whether the player has come far enough for it. */
  isOpen(building: pbBuildingInfo): boolean {
    return !isIdle(this._locksOf(building), this._standing);
  }

  /** Whether something else must come before its next level. */
  isHeldBack(building: pbBuildingInfo): boolean {
    return this._locksOf(building).some((lock) => isUnmet(lock, this._standing));
  }

  /** Who begins at a higher level has built already. */
  beginAt(level: number): void {
    if (level < OPENS) return;
    this._player.gain(GIFT);
    const main = Math.min(8, 1 + Math.floor((level - OPENS) / 4));
    let risen = 0;
    for (const building of this._yard.buildings) {
      if (!this.isOpen(building)) continue;
      const most = building.buildid === BuildingType.MAIN ? main : main - 1;
      while (building.level < most && !this.isHeldBack(building) && this._rise(building)) risen++;
    }
    this._built(risen);
  }

  /** Whether one of them has reached its next level. */
  finish(): boolean {
    const done = this._yard.buildings.filter(({ time }) => time && time <= this._player.now);
    this._built(done.filter((building) => this._rise(building)).length);
    return done.length > 0;
  }

  /** Buildings that the player has just reached begin to work. */
  open(): boolean {
    const before = this._opened.size;
    for (const building of this._yard.buildings) {
      if (!this.isOpen(building)) building.start = this._player.now;
      else if (!this._opened.has(building.buildid)) {
        this._opened.add(building.buildid);
        building.start = this._player.now - HEAD_START;
        this._stores.delete(building.buildid);
      }
    }
    this._built(this._opened.size - before);
    return this._opened.size > before;
  }

  /** Levels, workers, their stars and privileges may have changed: they count from now on. */
  goOn(): void {
    for (const building of this._yard.buildings) if (this.isOpen(building)) this._storeOf(building);
  }

  /** What a building has brought since somebody was last there. */
  collect(building: pbBuildingInfo): { items: string } | null {
    const items = this._storeOf(building).take(building.buildid === BuildingType.NEST ? this._nestRoom : Infinity);
    return items === null ? null : { items };
  }

  /** What waits in all buildings, or in the first one that has something. */
  collectAll(all: boolean): string | undefined {
    const items: string[] = [];
    for (const building of this._yard.buildings) {
      if ((items.length && !all) || !this.isOpen(building)) continue;
      const found = this.collect(building);
      if (found) items.push(found.items);
    }
    this.tell();
    return items.join('|') || undefined;
  }

  tell(): void {
    this._player.send('2.207', {
      buildings: [...this._yard.buildings],
      applytimes: this.calls.asked,
      helpgain: this.calls.gained,
    });
  }

  private get _standing(): Standing {
    return {
      level: this._player.level,
      day: this._player.serverDay,
      main: this._yard.at(BuildingType.MAIN)?.level,
    };
  }

  private _locksOf(building: pbBuildingInfo): number[][] {
    return numbers(this._yard.rowOf(building)?.['开放等级|s']);
  }

  /** All features look what that has changed: once, however much was done together. */
  private _built(count: number): void {
    if (count) this._player.did('home', count);
  }

  /** False at the last one. */
  private _rise(building: pbBuildingInfo): boolean {
    const { time } = building;
    building.time = 0;
    if (!this._yard.rowOf(building, 1)) return false;
    building.level++;
    if (time) this._storeOf(building, time);
    return true;
  }

  /** As it is at that second. */
  private _storeOf(building: pbBuildingInfo, at = this._player.now): Store {
    const pace = this._paceOf(building);
    const store = this._stores.get(building.buildid) ?? new Store(building, pace);
    this._stores.set(building.buildid, store);
    store.goOn(at, pace);
    return store;
  }

  private _paceOf(building: pbBuildingInfo): Pace {
    const player = this._player;
    const row = this._yard.rowOf(building)!;
    const { finds, output } = this._workers.ratesOf(building);
    return {
      row,
      output: output + row['建筑等级加成效率|d'] + player.privilege(outputPrivilege(building.buildid)),
      finds: finds + player.privilege(outputPrivilege(building.buildid, true)),
      most: row['资源存储时间上限|d'] + player.privilege(eTeQuanType.JIAYUAN_TIME_AWARD),
    };
  }

  /** How many more eggs the nest lays. */
  private get _nestRoom(): number {
    const most = this._yard.rowOf(this._yard.at(BuildingType.NEST)!)!['特殊产出限制|d'];
    const held = this._eggs.reduce((all, egg) => all + this._player.count(egg), 0);
    return Math.max(0, most + this._player.privilege(eTeQuanType.JIAYUAN_DANGHUN) - held);
  }
}
