import { timer } from '#engine';
import type { TileGrid } from './TileGrid';

interface Faller {
  /** Everything above a gap goes down by one cell: these are reached. */
  fallOn(): readonly TileGrid[];
  landed(): void;
}

/** Cells fallen after so much time, in units of a cell's: slowly at first. */
const wayAfter = (time: number): number => 0.6 * time + 0.16 * time ** 2;

/** Tiles fall cell by cell, but without a halt between them. */
export class Falling {
  private _begin = 0;
  private _cells = 0;
  private _moving: readonly TileGrid[] = [];

  /** `speed` is ms for a cell. */
  constructor(
    private readonly _speed: number,
    private readonly _faller: Faller,
  ) {}

  start(): void {
    this._begin = timer.now;
    this._cells = 0;
    this._moving = [];
    timer.frameLoop(1, this, this._run);
    this._run();
  }

  stop(): void {
    timer.clear(this, this._run);
  }

  private _run(): void {
    const way = wayAfter((timer.now - this._begin) / this._speed);
    while (way >= this._cells) {
      this._next();
      if (this._moving.length) continue;
      this.stop();
      this._faller.landed();
      return;
    }
    for (const cell of this._moving) cell.hang(this._cells - way);
  }

  private _next(): void {
    const before = this._moving;
    this._moving = this._faller.fallOn();
    this._cells++;
    for (const cell of this._moving) cell.refresh();
    for (const cell of before) if (!this._moving.includes(cell)) cell.land();
  }
}
