import type { pbBuildingInfo } from '#netData';
import type { Player, Row } from '#sample';
import { draw, numbers, Yard } from '#sample';
import { eTeQuanType } from '#src/gamePlay/proxys/logicImpl/types/pb/enum/eTeQuanType';
import { BuildingType } from '../BuildingType';
import { HelpCalls } from '../HelpCalls';
import type { Standing } from '../homeRules';
import { findChances, isIdle, isUnmet, outputPrivilege, withRates } from '../homeRules';
import type { HomeWorkers } from './HomeWorkers';

const HOUR = 3600;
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
  /** Seconds of an hour that has not passed for its finds. */
  private readonly _spare = new Map<number, number>();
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
      }
    }
    this._built(this._opened.size - before);
    return this._opened.size > before;
  }

  /** What a building has brought since somebody was last there. */
  collect(building: pbBuildingInfo): { items: string } | null {
    const player = this._player;
    const row = this._yard.rowOf(building)!;
    const [[item, amount] = []] = numbers(row['基础固定产出|s']);
    const most = row['资源存储时间上限|d'] + player.privilege(eTeQuanType.JIAYUAN_TIME_AWARD);
    const stored = Math.min(player.now - building.start, most);
    const minutes = Math.floor(stored / 60);
    if (!item || minutes < 1) return null;
    const { buildid, start } = building;
    const { finds, output } = this._workers.take(building, start, start + stored);
    const raised = player.privilege(outputPrivilege(buildid)) + row['建筑等级加成效率|d'] + output;
    // What is less than a minute stays, unless the store was full.
    const stays = stored < most ? stored % 60 : 0;
    building.start = player.now - stays;
    const hours = (this._spare.get(buildid) ?? 0) + stored - stays;
    this._spare.set(buildid, hours % HOUR);
    const found = this._find(row, Math.floor(hours / HOUR), finds + player.privilege(outputPrivilege(buildid, true)));
    return { items: [`${item}_${withRates(amount * minutes, raised)}`, ...found].join('|') };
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
    building.time = 0;
    if (!this._yard.rowOf(building, 1)) return false;
    building.level++;
    return true;
  }

  /** One throw for each hour. Of eggs there are only as many as the nest has room for. */
  private _find(row: Row<'mydb_jiayuan_tbl'>, hours: number, rate: number): string[] {
    const pool = findChances(numbers(row['特殊产出库|s']), rate);
    const sum = pool.reduce((all, [, , chance]) => all + chance, 0);
    if (!sum) return [];
    const chances = pool.map(([item, count, weight]) => ({ item, count, weight }));
    if (sum < 10_000) chances.push({ item: 0, count: 0, weight: 10_000 - sum });
    const held = this._eggs.reduce((all, egg) => all + this._player.count(egg), 0);
    const room = row['特殊产出限制|d'] + this._player.privilege(eTeQuanType.JIAYUAN_DANGHUN) - held;
    const throws = row['建筑类型|d'] === BuildingType.NEST ? Math.max(0, Math.min(hours, room)) : hours;
    const found = new Map<number, number>();
    for (let i = 0; i < throws; i++) {
      const { count, item } = draw(chances, Math.random());
      if (item) found.set(item, (found.get(item) ?? 0) + count);
    }
    return Array.from(found, ([item, count]) => `${item}_${count}`);
  }
}
