/*
 * Reveals the goods of a finished floor one by one in a centred grid. showRwds() keeps the goods
 * and opens the panel, afterOpen() sizes the empty list and starts a timer, and each tick adds one
 * until the last is shown. Closing stops the timer.
 */
import { timer } from '#engine';
import type { Gain } from '#game';
import { ItemTool, ManagerBase, UIStage } from '#game';
import type { stReturnFdlRsGoods } from '#netData';
import { dreamland4UI } from '#views';

const SIDE = 134;
const GAP_X = 16;
const GAP_Y = 14;
const COLUMNS = 4;
const ROWS = 2;
const WIDTH = 750;
/** Of the dark band. */
const MIDDLE = 300;
/** Ms between two things. */
const PAUSE = 200;

/** What a floor gives once all are awake: one thing after the other. */
export class FRiftFloorRwdPanel extends ManagerBase<dreamland4UI> {
  private _items: readonly Gain[] = [];

  constructor() {
    super(dreamland4UI);
  }

  showRwds({ infos }: Pick<stReturnFdlRsGoods, 'infos'>): void {
    this._items = ItemTool.srv2Client(infos).map((item) => ({ ...item, aniPlay: true }));
    // An empty answer opens nothing, so the sizes below always reckon with at least one item.
    if (this._items.length) this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.btnConfirm.on('click', this, this.closeMe);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    const { listRwds } = this._ui;
    const count = this._items.length;
    // Six items give 4 columns and 2 rows: 584 wide at x 83, and 282 high at y 159. More than
    // eight keep this size and are reached by scrolling.
    const columns = Math.min(count, COLUMNS);
    const rows = Math.min(ROWS, Math.ceil(count / COLUMNS));
    listRwds.width = columns * SIDE + (columns - 1) * GAP_X;
    listRwds.height = rows * SIDE + (rows - 1) * GAP_Y;
    listRwds.x = (WIDTH - listRwds.width) / 2;
    listRwds.y = MIDDLE - listRwds.height / 2;
    listRwds.array = [];
    timer.loop(PAUSE, this, this._add);
  }

  protected override afterClose(): void {
    super.afterClose();
    timer.clear(this, this._add);
  }

  private _add(): void {
    const { listRwds } = this._ui;
    // The length of the list serves as the counter, which is why it has to be emptied before the
    // loop starts.
    const shown = listRwds.array.length;
    listRwds.array = this._items.slice(0, shown + 1);
    listRwds.scrollTo(shown);
    if (shown + 1 >= this._items.length) timer.clear(this, this._add);
  }
}
