/*
 * Draws the pieces on a hero's shelf and lets the player carry them about, or bring them in from
 * the list. A press starts the carry; while it lasts, the place under the finger is worked out
 * again at each move and kept in _to, which the release then hands to the callback. Nothing is
 * moved here for good: the callback asks for the change, and the pieces are rebuilt by the next
 * show.
 */
import type { Box, List, PointerInput, Sprite } from '#engine';
import { pointer, scenes } from '#engine';
import type { ChipItemGrid } from '#game';
import { Carrier, isWithin } from '#game';
import type { Antique } from './Antique';
import { isShown } from './Antique';
import type { ChipPiece } from './ChipPiece';
import { BAY } from './ChipPiece';
import type { SuitCard } from './SuitCard';
import type { Place } from './shelf';
import { Shelf, shapes } from './shelf';

/** What the page has of the shelf. */
interface BoardView {
  readonly boxGrid: Box;
  /** The model of all pieces. */
  readonly piece: ChipPiece;
  readonly boxLanding: Sprite;
  readonly landing: Sprite;
  readonly blocked: Sprite;
  readonly carried: ChipPiece;
  readonly listBag: List<ChipItemGrid>;
  readonly listSuit: List<SuitCard>;
}

/** How a lifted piece hangs from the finger. */
const TILT = 3;

/** The shelf of a hero: pieces are carried about on it, and to it from the list. */
export class ChipBoard extends Carrier<Antique> {
  private _pieces: readonly ChipPiece[] = [];
  /**
   * The place under the finger at the last move; null when the finger is off the grid.
   */
  private _to: Place | null = null;

  constructor(
    private readonly _ui: BoardView,
    private readonly _tapped: (antique: Antique) => void,
    /** Null is off the shelf. */
    private readonly _put: (antique: Antique, place: Place | null) => void,
  ) {
    super();
    _ui.listBag.on('mousedown', this, ({ target }: PointerInput) => this.press(this._listed(target)));
    _ui.listBag.on('click', this, ({ target }: PointerInput) => {
      const antique = this._listed(target);
      if (antique) this._tapped(antique);
    });
  }

  show(antiques: readonly Antique[]): void {
    // A carry under way must end before the pieces it refers to are destroyed.
    this.drop();
    const { boxGrid, piece: model } = this._ui;
    for (const piece of this._pieces) piece.destroy();
    this._pieces = antiques.map((antique) => {
      // Each piece is a copy built from the model's layout, placed by its bay with a margin of 3.
      const piece = scenes.build(model.uiJSON!) as ChipPiece;
      const { posx, posy } = antique.chipInfo;
      Object.assign(piece, { visible: true, dataSource: antique, x: posx * BAY + 3, y: posy * BAY + 3 });
      piece.on('mousedown', this, () => this.press(antique));
      piece.on('click', this, () => this._tapped(antique));
      boxGrid.addChild(piece);
      return piece;
    });
  }

  /** Whether it can stand there. */
  fits(antique: Antique, place: Place): boolean {
    // The antique itself is left out, so that it may move to a place that overlaps its present
    // one.
    const others = this._pieces.flatMap(({ dataSource }) => (dataSource && dataSource !== antique ? [dataSource] : []));
    const shelf = new Shelf(others.map(({ chipInfo, chipTpl }) => ({ ...chipInfo, shape: chipTpl.gridType })));
    return shelf.fits({ posx: place.posx, posy: place.posy, shape: antique.chipTpl.gridType });
  }

  protected lifted(antique: Antique): void {
    const { carried } = this._ui;
    Object.assign(carried, { dataSource: antique, visible: true, rotation: TILT });
    // The piece stays on the shelf, faded, while its double is carried; ended makes it opaque
    // again.
    for (const piece of this._pieces) if (piece.dataSource === antique) piece.alpha = 0.3;
  }

  protected moved(antique: Antique): void {
    const { blocked, boxGrid, boxLanding, carried, landing } = this._ui;
    const at = carried.parent!.globalToLocal(pointer.x, pointer.y);
    Object.assign(carried, { x: at.x - carried.width / 2, y: at.y - carried.height / 2 });
    // Width and height in bays, by the shape of the antique.
    const [wide, high] = shapes[antique.chipTpl.gridType];
    const cell = boxGrid.globalToLocal(pointer.x, pointer.y);
    const isOver = cell.x >= 0 && cell.y >= 0 && cell.x < boxGrid.width && cell.y < boxGrid.height;
    // The piece is centred on the finger and snapped to the nearest bay: at 2.6 bays a piece 2
    // wide gives 2.6 - 1 = 1.6, so posx 2. Near the edge it can fall outside, as 0.2 - 1 gives -1,
    // so the place must still pass fits.
    this._to = isOver ? { posx: Math.round(cell.x / BAY - wide / 2), posy: Math.round(cell.y / BAY - high / 2) } : null;
    boxLanding.visible = this._to !== null;
    // Lit only while letting go here would work; 0 puts all suits out.
    this._light(this._to && this.fits(antique, this._to) ? antique.chipTpl.suitID : 0);
    if (!this._to) return;
    const { posx, posy } = this._to;
    Object.assign(boxLanding, { x: posx * BAY, y: posy * BAY, width: wide * BAY, height: high * BAY });
    landing.visible = this.fits(antique, this._to);
    blocked.visible = !landing.visible;
  }

  protected ended(): void {
    this._ui.carried.visible = this._ui.boxLanding.visible = false;
    this._light(0);
    for (const piece of this._pieces) piece.alpha = 1;
  }

  protected released(antique: Antique): void {
    // Off the grid, one that stands on a shelf goes on with null, which takes it down; one that
    // stands on none is simply let go.
    if (this._to || isShown(antique)) this._put(antique, this._to);
  }

  /** The suit that it would add to. */
  private _light(suit: number): void {
    for (const card of this._ui.listSuit.cells) card.isLit = suit > 0 && card.dataSource?.id === suit;
  }

  /** The one in the list that was hit. */
  private _listed(target: Sprite | null): Antique | null {
    // The target may be a child deep in a cell, so the cell is sought that contains it.
    const cell = this._ui.listBag.cells.find((each) => isWithin(target, each));
    return (cell?.dataSource as Antique | undefined) ?? null;
  }
}
