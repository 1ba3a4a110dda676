/*
 * Draws a cell of the mirror board from its data source: the ice, the icon and the glow of special
 * tiles. Setting the data source refreshes all three, while the effType setter and changeType
 * write into that same object and redraw only what they touch. Movements animate the icon inside
 * the cell, never the cell itself, and refreshIcon brings it back to rest.
 */
import type { Picture } from '#engine';
import { Box, Ease, Tween, timer } from '#engine';
import type { SkEffect } from '#game';
import { ResGetTools } from '#game';
import type { Goal } from './board/goals';
import type { Tile } from './board/TileType';
import { EMPTY, TileType, typeOf } from './board/TileType';

const pictures: Readonly<Record<number, string>> = {
  0: 'ui/code/img_job0_xiaoxiaole.png',
  1: 'ui/code/img_job1_xiaoxiaole.png',
  2: 'ui/code/img_job2_xiaoxiaole.png',
  3: 'ui/code/img_job3_xiaoxiaole.png',
  5: 'ui/code/img_job5_xiaoxiaole.png',
};
/** By layers. */
const ice = ['', 'ui/mirror/mirrorIce1.webp', 'ui/mirror/mirrorIce2.webp'];
/** Around specials, as long as they lie there. */
const idle: Readonly<Record<number, string>> = { 1: '1184', 2: '1184', 4: '1178', 8: '1181' };
const { COLUMN, MAGIC, ROW } = TileType;
export const CELL = 78;
export const MIDDLE = CELL / 2;
const SWOLLEN = 1.18;
/** The cells beside it. */
const ABOVE = 2;

/** A cell of the board with its tile; goals are drawn the same way. */
export class TileGrid extends Box<Tile | Goal> {
  private _eff: SkEffect | null = null;

  /** The tile itself. What shines around a special one lies in it, and moves with it. */
  get icon(): Picture {
    return this.nodes.icon;
  }
  get grid(): number {
    return this.dataSource?.grid ?? 0;
  }
  get valid(): boolean {
    return this.grid !== 0;
  }
  get type(): number {
    return this.dataSource ? typeOf(this.dataSource) : EMPTY;
  }
  get index(): number {
    return this.dataSource?.index ?? -1;
  }
  get effType(): number {
    return this.dataSource?.effType ?? TileType.NONE;
  }
  /**
   * Without a data source the new kind is dropped.
   */
  set effType(kind: number) {
    if (!this.dataSource) return;
    this.dataSource.effType = kind;
    this.refreshEff();
  }
  set vis(shown: boolean) {
    this.icon.visible = shown;
  }

  override set dataSource(tile: Tile | Goal) {
    super.dataSource = tile;
    if (tile) this.refresh();
  }

  refresh(): void {
    this.refreshGrid();
    this.refreshIcon();
    this.refreshEff();
  }

  refreshGrid(): void {
    const { grid } = this;
    // A grid of 0 is a hole and hides the whole cell, 1 is bare, and anything above carries ice.
    this.visible = this.valid;
    const cover = this.nodes.ctn;
    cover.visible = grid > 1;
    // Grid 2 takes the first ice picture and grid 3 the second; thicker ice keeps the second.
    if (grid > 1) cover.skin = ice[Math.min(grid, ice.length) - 1];
  }

  /** The tile of the cell, at rest. */
  refreshIcon(): void {
    // A tween still running would overwrite the resting values set next.
    Tween.clearAll(this.icon);
    Object.assign(this.icon, { x: MIDDLE, y: MIDDLE, scaleX: 1, scaleY: 1, alpha: 1, visible: true });
    this.icon.skin = pictures[this.type] ?? '';
  }

  refreshEff(): void {
    const { effType } = this;
    const isLine = effType === COLUMN || effType === ROW;
    // Lines lie above ordinary cells. This also takes back the higher order that slideFrom leaves
    // behind.
    this.zOrder = Number(isLine);
    // The effect is created once, then hidden and reused with another resID, which is why the
    // rotation below is set each time.
    if (this._eff) this._eff.visible = !!idle[effType];
    if (!idle[effType]) return;
    if (this._eff) this._eff.resID = idle[effType];
    else this._eff = ResGetTools.playSkEffect(this.icon, idle[effType], 'texiao', true);
    this._eff!.changeMotion('texiao', true);
    this._eff!.rotation = effType === ROW ? 90 : 0;
    // The effType setter redraws only the effect, so a tile that turns magic gets its new icon
    // here. That also ends any tween of the icon.
    if (effType === MAGIC) this.refreshIcon();
  }

  // --- How it moves
  /** Comes from another cell's place. */
  slideFrom(other: TileGrid, ms: number): void {
    // The icon starts outside its own cell, where a clip would cut it off.
    this.clip = null;
    this.zOrder = ABOVE;
    // Runs from the given offset to the present place: coming from a cell 78 to the left, x goes
    // from 39 - 78 = -39 to 39.
    Tween.from(this.icon, { x: MIDDLE + other.x - this.x, y: MIDDLE + other.y - this.y }, ms);
  }

  /** Swells and is gone. */
  burst(ms: number): void {
    // With 200 ms it swells for 80 and shrinks for 120. The icon then stays at scale 0 until
    // refreshIcon restores it.
    Tween.to(this.icon, { scaleX: SWOLLEN, scaleY: SWOLLEN }, ms * 0.4, { ease: Ease.quadOut });
    Tween.to(this.icon, { scaleX: 0, scaleY: 0, alpha: 0 }, ms * 0.6, { delay: ms * 0.4 });
  }

  /** So many cells above its own. */
  hang(cells: number): void {
    // One cell up at a height of 78 puts y at -39. Nothing falls by itself from here.
    this.icon.y = MIDDLE - cells * this.height;
  }

  /**
   * Squashes for 60 ms and springs back for 90, so the icon rests after 150.
   */
  land(): void {
    this.icon.y = MIDDLE;
    Tween.to(this.icon, { scaleY: 0.88, y: MIDDLE + 5 }, 60, { ease: Ease.quadOut });
    Tween.to(this.icon, { scaleY: 1, y: MIDDLE }, 90, { delay: 60 });
  }

  changeType(type: number): void {
    if (!this.dataSource) return;
    this.dataSource.type = type;
    // The data changes at once but the picture only later, so until then type already answers with
    // the new value.
    timer.callLater(this, this.refreshIcon);
  }
}
