import type { pbBuildingInfo } from '#netData';
import type { Row } from '#sample';
import { draw, numbers } from '#sample';
import { findChances } from '../homeRules';

const HOUR = 3600;

/** How a building works just now: what is added to what it makes, and to the chance of its finds, is in ten-thousandths. */
export interface Pace {
  readonly row: Row<'mydb_jiayuan_tbl'>;
  readonly output: number;
  readonly finds: number;
  /** Seconds until its store is full. */
  readonly most: number;
}

/** What gathers in a building while its level, and who works there, change: each counts for as long as it lasts. */
export class Store {
  private _seen = this._building.start;
  /** What a minute made, once for each second, in ten-thousandths. */
  private _made = 0;
  /** Seconds of an hour that has not passed for its finds. */
  private _spare = 0;
  private _found: (readonly [item: number, count: number])[] = [];

  constructor(
    private readonly _building: pbBuildingInfo,
    private _pace: Pace,
  ) {}

  /** Until that second it went on as before. */
  goOn(until: number, pace: Pace): void {
    const { _building: building, _pace: before } = this;
    this._pace = pace;
    if (until <= this._seen) return;
    const end = Math.max(this._seen, Math.min(until, building.start + before.most));
    const seconds = end - this._seen;
    this._seen = until;
    // Full, it waits.
    building.start += until - end;
    this._made += amountOf(before) * (10_000 + before.output) * seconds;
    for (this._spare += seconds; this._spare >= HOUR; this._spare -= HOUR) this._find(before);
  }

  /** Whole minutes are given, with at most so many finds; null where there are none yet. */
  take(room: number): string | null {
    const stored = this._seen - this._building.start;
    const minutes = Math.floor(stored / 60);
    const [[item] = []] = numbers(this._pace.row['基础固定产出|s']);
    if (!item || minutes < 1) return null;
    const made = Math.floor((this._made * minutes) / (stored * 10_000));
    // What is less than a minute stays, unless the store was full.
    const stays = stored < this._pace.most ? stored % 60 : 0;
    this._seen -= stays;
    this._building.start = this._seen;
    this._spare -= stays;
    this._made = 0;
    const found = new Map<number, number>();
    for (const [what, count] of this._found.splice(0).slice(0, room)) found.set(what, (found.get(what) ?? 0) + count);
    return [[item, made], ...found].map(([what, count]) => `${what}_${count}`).join('|');
  }

  /** One throw for each hour. */
  private _find({ finds, row }: Pace): void {
    const pool = findChances(numbers(row['特殊产出库|s']), finds);
    const sum = pool.reduce((all, [, , chance]) => all + chance, 0);
    if (!sum) return;
    const chances = pool.map(([item, count, weight]) => ({ item, count, weight }));
    if (sum < 10_000) chances.push({ item: 0, count: 0, weight: 10_000 - sum });
    const { count, item } = draw(chances, Math.random());
    if (item) this._found.push([item, count]);
  }
}

const amountOf = ({ row }: Pace): number => numbers(row['基础固定产出|s'])[0]?.[1] ?? 0;
