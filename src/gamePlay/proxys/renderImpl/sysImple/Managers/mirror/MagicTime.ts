import { timer } from '#engine';
import { EventSoundRes, ResGetTools, SkEffect, SysRef, takeOne } from '#game';
import type { xiaoxiaoleUI } from '#views';
import type { BoardEffects } from './BoardEffects';
import type { MirrorClears } from './board/MirrorClears';
import type { Tile } from './board/TileType';
import { TileType } from './board/TileType';
import type { MirrorTpl } from './MirrorTpl';

const MAGIC_POINTS = 67304005;
const BANNER = '1187';
/** Ms between two lights. */
const SHINE_SPEED = 300;
/** Ms between the last flight and the bombs. */
const FUSE = 200;

/** The stage as magic time plays it. */
interface Stage {
  readonly clears: MirrorClears;
  readonly tpl: MirrorTpl;
  /** Steps that are left over. */
  readonly stepsLeft: number;
  useStep(): void;
  /** They burst, and what falls into their places settles; then `checkMagicEff` is next. */
  clearTiles(cells: readonly Tile[]): void;
  log(text: number, value: number): void;
  end(): void;
}

/** After the last goal: specials go off by themselves, and the steps left over become new ones. */
export class MagicTime {
  private _isOn = false;

  constructor(
    private readonly _banner: xiaoxiaoleUI['boxSkeff'],
    private readonly _effects: BoardEffects,
    private readonly _stage: Stage,
  ) {}

  get isOn(): boolean {
    return this._isOn;
  }

  start(): void {
    this._isOn = true;
    this._banner.visible = true;
    SysRef.soundCtrl.playEffectSound(EventSoundRes.STAR_UP, true);
    ResGetTools.playSkEffect(this._banner, BANNER, 'texiao', false, 0, true, () => {
      this._banner.visible = false;
      if (this._isOn) this.checkMagicEff();
    });
  }

  stop(): void {
    this._isOn = false;
    timer.clearAll(this);
    this._banner.visible = false;
    for (const effect of this._banner.children.filter((child) => child instanceof SkEffect)) effect.destroy();
  }

  /** Specials go off one after another; then the steps left over become new ones. */
  checkMagicEff(): void {
    const { clears, stepsLeft } = this._stage;
    const { board } = clears;
    clears.step = 0;
    const special = board.tiles.findLast(({ effType }) => effType);
    if (special) {
      const cells = [...board.getEffCells(special), special];
      if (special.effType === TileType.MAGIC) this._effects.playEff(special);
      this._burst(cells);
    } else if (stepsLeft > 0) this._lightUp(stepsLeft);
    else this._stage.end();
  }

  private _burst(cells: readonly Tile[]): void {
    const points = cells.length * this._stage.tpl.ptmagic2;
    this._stage.clears.point += points;
    this._stage.log(MAGIC_POINTS, points);
    this._stage.clearTiles(cells);
  }

  private _lightUp(steps: number): void {
    const { clears, tpl } = this._stage;
    const tiles = shuffled(clears.board.getAllTiles()).slice(0, steps);
    const { ptMagic } = tpl;
    for (let n = 1; n <= steps; n++) clears.point += ptMagic[n] ?? 0;
    this._flyTo(tiles, 0);
  }

  /** A step becomes a light, and that a bomb. */
  private _flyTo(tiles: readonly Tile[], n: number): void {
    this._stage.useStep();
    const isLast = n === tiles.length - 1;
    this._effects.lightUp(tiles[n], Math.random() < 0.5 ? TileType.COLUMN : TileType.ROW, () => {
      if (isLast) timer.once(FUSE, this, this._burn, [tiles]);
    });
    if (!isLast) timer.once(SHINE_SPEED, this, this._flyTo, [tiles, n + 1]);
  }

  private _burn(tiles: readonly Tile[]): void {
    const { board } = this._stage.clears;
    this._burst([...new Set(tiles.flatMap((tile) => board.getEffCells(tile)))]);
  }
}

function shuffled<T>(list: readonly T[]): T[] {
  const rest = [...list];
  return list.map(() => takeOne(rest));
}
