import type { Borders } from '../display/Brush';
import type { Sprite } from '../display/Sprite';
import { loader } from '../load/Loader';
import type { Texture } from '../load/Texture';
import { timer } from '../time/Timer';
import { readBorders } from './readBorders';

/** Ms until a file that could not be had is asked for again, while its control shows. */
const REST = 30_000;

/** The picture file that a control shows: taken from the cache, else loaded while the control is on the stage. */
export class Skin {
  texture: Texture | null = null;
  /** Those that keep their size when it stretches. */
  borders: Borders | null = null;
  private _sizeGrid = '';
  private _path = '';
  private _waits = false;

  constructor(
    private readonly _owner: Sprite,
    /** Runs when another texture, or none, is to be shown. */
    private readonly _changed: () => void,
  ) {}

  get path(): string {
    return this._path;
  }

  set path(path: string) {
    if (path === this._path) return;
    this._leave();
    this._path = path;
    const before = this.texture;
    // Nothing rather than the old picture: a reused cell would show another one's face.
    this.texture = null;
    this.load();
    if (before && !this.texture) this._changed();
  }

  /** "top,right,bottom,left" of the borders. */
  get sizeGrid(): string {
    return this._sizeGrid;
  }

  set sizeGrid(grid: string) {
    this._sizeGrid = grid;
    this.borders = readBorders(grid);
  }

  /** Shows a texture that comes from elsewhere. */
  use(texture: Texture | null): void {
    this._leave();
    this._path = '';
    this.texture = texture;
    this._changed();
  }

  /** To be called also when the owner comes onto the stage. */
  load(): void {
    if (!this._path || this.texture || this._waits) return;
    this.texture = loader.get(this._path, 'image');
    if (this.texture) this._changed();
    else if (this._owner.onStage) {
      this._waits = true;
      loader.load(this._path, 'image', this, this._answer);
    }
  }

  private _answer(texture: Texture | null): void {
    this._waits = false;
    if (this._owner.destroyed) return;
    if (!texture) {
      timer.once(REST, this, this.load);
      return;
    }
    this.texture = texture;
    this._changed();
  }

  private _leave(): void {
    if (this._waits) loader.cancel(this._path, this);
    this._waits = false;
    timer.clear(this, this.load);
  }
}
