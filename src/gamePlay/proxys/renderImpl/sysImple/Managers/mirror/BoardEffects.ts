/*
 * Puts effects, floating words and hints into the `boxEff` layer, placed by the list cells of the
 * tiles they belong to. The list must therefore hold the board before any of them is asked for.
 * The hint alone is kept in a field, as it stays until `hideHint`; the words and the flying light
 * remove themselves when their tweens end.
 */
import { Ease, Label, Tween } from '#engine';
import type { SkEffect } from '#game';
import { ResGetTools, StrTools, SysRef } from '#game';
import type { xiaoxiaoleUI } from '#views';
import type { Tile } from './board/TileType';
import { TileType } from './board/TileType';
import type { TileGrid } from './TileGrid';
import { MIDDLE } from './TileGrid';

const TRIGGERED = 708; // 触发&0&
/** Ms that a light flies from the step counter to its tile. */
const FLIGHT = 300;
const Eff = {
  FLIGHT: '1175',
  LIT: '1176',
  SQUARE: '1179',
  LINE: '1180',
  SAME: '1182',
  HINT: '1183',
} as const;
const BLAST = 'hit_magic.mp3';

/** What flashes, flies and floats above the board. */
export class BoardEffects {
  private _hint: SkEffect | null = null;

  constructor(private readonly _view: Pick<xiaoxiaoleUI, 'boxEff' | 'labStep' | 'listMirror'>) {}

  clear(): void {
    this.hideHint();
    // Goes over a copy, because destroying a child takes it out of the list that is being walked.
    for (const effect of [...this._view.boxEff.children]) effect.destroy();
  }

  /** A special tile goes off. */
  playEff(tile: Tile): void {
    // A plain tile has no `effType`: it makes no sound and matches none of the cases below.
    if (tile.effType) SysRef.soundCtrl.playEffectSound(BLAST, true);
    if (tile.effType === TileType.SQUARE) this._play(Eff.SQUARE, tile);
    else if (tile.effType === TileType.ROW) this._play(Eff.LINE, tile);
    else if (tile.effType === TileType.COLUMN) this._play(Eff.LINE, tile, 90);
    else if (tile.effType === TileType.MAGIC) this._play(Eff.SAME, tile);
  }

  /** Floats up from the tile, so that the board stays in sight. */
  tellTriggered(tile: Tile): void {
    const { x, y } = this._cell(tile);
    const words = this._view.boxEff.addChild(new Label());
    words.text = StrTools.getLocalText(TRIGGERED, [TileType.getEffName(tile.effType)]);
    Object.assign(words, { fontSize: 26, bold: true, color: '#ffd16d', stroke: 4, strokeColor: '#242424' });
    Object.assign(words, { anchorX: 0.5, x: x + MIDDLE, y, zOrder: 1 });
    Tween.to(words, { y: y - 46 }, 900, { ease: Ease.quadOut });
    // Fading begins at 650 and takes 250, so it ends with the rise at 900; only then is the label
    // destroyed.
    Tween.to(words, { alpha: 0 }, 250, { delay: 650, complete: () => words.destroy() });
  }

  /** A light leaves the step counter and turns the tile into a special one. */
  lightUp(tile: Tile, kind: number, lit: () => void): void {
    const { boxEff, labStep } = this._view;
    const { x, y } = this._cell(tile);
    const to = { x: x + MIDDLE, y: y + MIDDLE };
    const from = labStep.localToLocal(60, 60, boxEff);
    const light = ResGetTools.playSkEffect(boxEff, Eff.FLIGHT, 'texiao', true, 0, false)!;
    // The tilt from the vertical: a tile 100 to the right and 100 below gives -45 degrees, one
    // straight below gives 0.
    const rotation = (-180 / Math.PI) * Math.atan((to.x - from.x) / (to.y - from.y));
    Object.assign(light, { x: from.x, y: from.y, scaleX: 0.3, scaleY: 0.3, rotation });
    const complete = (): void => {
      light.destroy();
      this._play(Eff.LIT, tile);
      // The kind is set only on arrival, and before `lit`, so that whoever is called back finds
      // the cell already changed.
      this._cell(tile).effType = kind;
      lit();
    };
    Tween.to(light, { ...to, scaleX: 0.6, scaleY: 0.7 }, FLIGHT, { ease: Ease.cubicIn, complete });
  }

  /** Between both cells of a move. */
  showHint(from: TileGrid, to: TileGrid): void {
    // Overwrites the field without destroying an older hint, so `hideHint` has to come first.
    this._hint = ResGetTools.playSkEffect(this._view.boxEff, Eff.HINT, 'texiao', true, 0, false);
    const { spaceX, spaceY } = this._view.listMirror;
    const isLevel = from.y === to.y;
    // For cells side by side the larger x is the left edge of the right one, which puts the hint
    // at their border; for cells above each other the same is done with y.
    const x = isLevel ? Math.max(from.x, to.x) - spaceX : to.x + to.width / 2;
    const y = isLevel ? to.y + to.height / 2 : Math.max(from.y, to.y) - spaceY;
    Object.assign(this._hint!, { x, y, rotation: isLevel ? 90 : 0 });
  }

  hideHint(): void {
    this._hint?.destroy();
    this._hint = null;
  }

  private _cell({ index }: Tile): TileGrid {
    return this._view.listMirror.getCell(index)!;
  }

  private _play(id: string, tile: Tile, rotation = 0): void {
    const { x, y } = this._cell(tile);
    const effect = ResGetTools.playSkEffect(this._view.boxEff, id, 'texiao', false, 0, false);
    // Where no effect comes back, there is nothing to place.
    if (effect) Object.assign(effect, { x: x + MIDDLE, y: y + MIDDLE, rotation });
  }
}
