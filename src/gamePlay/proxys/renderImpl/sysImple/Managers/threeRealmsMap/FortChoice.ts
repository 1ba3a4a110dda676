import { ThreeRealmsTools } from '#game';
import type { xianmengditu1UI } from '#views';
import type { FortBox } from './FortBox';
import type { FortData } from './FortData';
import { FortOptView } from './FortOptView';
import type { MapViewport } from './MapViewport';

/** Above the picture of a fort, where its options open. */
const ABOVE = -20;
/** So large they are on the screen at least, however far away the map is. */
const SMALLEST = 0.9;

/** The fort that the player has tapped, and what can be done there. */
export class FortChoice {
  private _cell: FortBox | null = null;
  private _options: FortOptView | null = null;

  constructor(
    private readonly _map: xianmengditu1UI['imgMap'],
    private readonly _viewport: MapViewport,
  ) {}

  /** A second tap on the same fort hides its options, a third one shows them again. */
  tap(cell: FortBox): void {
    const last = this._cell;
    const options = this._options;
    if (last) ThreeRealmsTools.logErrorByTpl(last.dataSource, 'logErrorByTpl_clickFortBox');
    ThreeRealmsTools.logErrorByTpl(cell.dataSource, 'logErrorByTpl_box');
    if (last === cell && options) {
      options.visible = !options.visible;
      options.updateOptionType();
      return;
    }
    if (last) last.chosen = false;
    this.clear();
    this._cell = cell;
    cell.chosen = true;
    if (cell.dataSource) this._open(cell, cell.dataSource);
  }

  /** Its protection ends, or somebody takes it, while the player looks. */
  refresh(): void {
    this._options?.updateOptionType();
  }

  /** They would lie below a question. */
  hideOptions(): void {
    if (this._options) this._options.visible = false;
  }

  clear(): void {
    this._cell = null;
    this._options?.destroy();
    this._options = null;
  }

  private _open(cell: FortBox, fort: FortData): void {
    const view = new FortOptView(fort);
    view.zOrder = 9;
    const size = Math.max(1, SMALLEST / this._map.scaleX);
    Object.assign(view, { scaleX: size, scaleY: size });
    view.x = cell.x + (cell.width - view.width * size) / 2;
    view.y = cell.y + cell.height + ABOVE;
    this._options = this._map.addChild(view);
    this._viewport.reveal(cell.x + cell.width / 2, cell.y + cell.height);
  }
}
