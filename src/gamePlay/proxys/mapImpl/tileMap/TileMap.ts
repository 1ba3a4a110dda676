import type { Texture } from '#engine';
import { Picture, Sprite } from '#engine';
import type { LoaderArgs } from '#src/game/resource/loader/impl/LoadCall';
import { LoaderTask } from '#src/game/resource/loader/impl/LoaderTask';
import type { MapConfig } from '../MapConfig';
import { MapClip } from './MapClip';

/** The whole map, small: it shows where tiles are still to come. */
const BASE = 'base.webp';
const FOLDER = 'tiles/';
/** Tiles around the view that are there already. */
const MARGIN = 1;

/** The map's picture. Only what is near the view is loaded. */
export class TileMap extends Sprite {
  private readonly _task = LoaderTask.getTask('map');
  private readonly _clips = new Map<number, MapClip>();
  /** By file name without the folder: false has failed, and can be asked for again. */
  private readonly _servedClip = new Map<string, boolean>();
  private _base: Picture | null = null;
  private _resID = '';
  /** The tiles that the view covers. */
  private _range = '';

  constructor(private readonly _config: MapConfig) {
    super();
    // The ground can be tapped everywhere.
    this.mouseEnabled = true;
  }

  /** Begins another map, whose settings are read. `ready` comes when there is something to see, or nothing to come. */
  open(resID: string, ready: () => void): void {
    this._clear();
    this._resID = resID;
    const { width, height } = this._config;
    Object.assign(this, { width, height });
    const base = new Picture();
    this._base = this.addChildAt(base, 0);
    const show = (texture: Texture | null): void => {
      if (base.destroyed) return;
      Object.assign(base, { texture, width, height });
      ready();
    };
    if (resID) this._task.run(resID, show, base, { clip: BASE, error: () => show(null) });
    else ready();
  }

  /** The view covers this part of the map. */
  look(x: number, y: number, width: number, height: number): void {
    const { tileWidth, tileHeight, tcols, trows } = this._config;
    if (!this._resID || !tcols) return;
    const left = Math.max(0, Math.floor(x / tileWidth) - MARGIN);
    const top = Math.max(0, Math.floor(y / tileHeight) - MARGIN);
    const right = Math.min(tcols - 1, Math.floor((x + width) / tileWidth) + MARGIN);
    const bottom = Math.min(trows - 1, Math.floor((y + height) / tileHeight) + MARGIN);
    const range = [left, top, right, bottom].join();
    if (range === this._range) return;
    this._range = range;
    for (const clip of this._clips.values()) {
      const column = clip.index % tcols;
      const row = Math.floor(clip.index / tcols);
      if (column < left || column > right || row < top || row > bottom) this._drop(clip);
    }
    for (let row = top; row <= bottom; row++)
      for (let column = left; column <= right; column++) this._serve(column, row);
  }

  /** A tile has come, or not: its name tells which. */
  mapClipLoaded(texture: Texture | null, { resID, resClip = '' }: Pick<LoaderArgs, 'resID' | 'resClip'>): void {
    if (resID !== this._resID) return;
    if (!texture) this._servedClip.set(resClip.replace(FOLDER, ''), false);
    const [row, column] = resClip.split('.')[0].split('_').slice(-2).map(Number);
    const clip = this._clips.get(column + row * this._config.tcols);
    if (clip && texture) clip.texture = texture;
    else if (clip) this._drop(clip);
  }

  private _serve(column: number, row: number): void {
    const { tcols, tileWidth, tileHeight } = this._config;
    const name = `${this._resID}_${row}_${column}.webp`;
    if (this._servedClip.get(name)) return;
    this._servedClip.set(name, true);
    const clip = new MapClip(column + row * tcols, FOLDER + name);
    this._clips.set(clip.index, clip);
    this.addChild(Object.assign(clip, { x: column * tileWidth, y: row * tileHeight }));
    this._task.run(this._resID, this.mapClipLoaded.bind(this), clip, {
      clip: clip.file,
      error: (args) => this.mapClipLoaded(null, args),
    });
  }

  private _drop(clip: MapClip): void {
    this._clips.delete(clip.index);
    this._servedClip.set(clip.file.replace(FOLDER, ''), false);
    this._task.clearRefOnce(clip, this._resID, clip.file);
    clip.destroy();
  }

  private _clear(): void {
    for (const clip of this._clips.values()) this._drop(clip);
    this._servedClip.clear();
    if (this._base) this._task.clearRefOnce(this._base, this._resID, BASE);
    this._base?.destroy();
    this._base = null;
    this._range = '';
  }
}
