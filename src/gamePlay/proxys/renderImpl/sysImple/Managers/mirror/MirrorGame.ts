/*
 * Runs a stage of a match-three game from the player's swap to the final result. A swap that
 * counts leads through `clearTiles`, `_fall`, `Falling` and `landed` to `_settle`, which repeats
 * this while new lines appear and then picks magic time, the end, the next move or a new board.
 * The stages of this chain are joined by timers, and input stays shut from the swap until
 * `_await`. `initGame` has to come first, since it sets the template, the board and the clears
 * that the rest relies on.
 */
import type { Box, PointerInput } from '#engine';
import { Ease, pointer, Rectangle, Tween, timer } from '#engine';
import { EventSoundRes, GamePlayTpl, SendMsgTools, StrTools, SysRef, Texts, TimerCountMode, TimerServer } from '#game';
import type { xiaoxiaoleUI } from '#views';
import { BoardEffects } from './BoardEffects';
import type { Goal } from './board/goals';
import { MirrorBoard, SIDE } from './board/MirrorBoard';
import { Condi, MirrorClears } from './board/MirrorClears';
import { comboOf } from './board/pairCombos';
import type { Tile } from './board/TileType';
import { TileType } from './board/TileType';
import { Falling } from './Falling';
import { MagicTime } from './MagicTime';
import type { MirrorTpl } from './MirrorTpl';
import type { TileGrid } from './TileGrid';
import { CELL, MIDDLE } from './TileGrid';

const BASE_WEIGHT = 647; // 观镜消除时补格的基础权重
const SWAPPED = 67302001; // 换位 &0&
const NO_MOVE = 67302002; // 镜面无路可走，换一面再照
/** Ms without a move until a hint shows. */
const PATIENCE = 10_000;
/** Ms that a tile takes to burst. */
const BURST = 200;
/** Ms between the last tile's landing and whatever comes next. */
const BREATH = 120;
/** Ms before ready lines of a new board burst. */
const OPENING = 600;

const { CARD_ROTATE, PICK_UP_ITEM } = EventSoundRes;
const sound = (name: string): void => void SysRef.soundCtrl.playEffectSound(name, true);

/** A stage of the mirror game on its screen: what the player taps, and everything that moves. */
export class MirrorGame {
  static readonly ROW = SIDE;
  static readonly COL = SIDE;
  static readonly SWAP_SPEED = 200;
  /** Ms for a cell. */
  static readonly DOWN_SPEED = 90;
  /** Steps that are used. */
  totalStep = 0;
  /** The stage is over; `missing` is what its goals still ask for. */
  onOver: (missing: number, point: number) => void = () => {};

  private _tpl!: MirrorTpl;
  private _board!: MirrorBoard;
  private _clears!: MirrorClears;
  private _goals: readonly Goal[] = [];
  /**
   * The tile picked first for a swap, or -1 while none is.
   */
  private _prevIndex = -1;
  /** Below the player's finger. */
  private _held = -1;
  private readonly _effects: BoardEffects;
  private readonly _magic: MagicTime;
  private readonly _weight = GamePlayTpl.queryValueByID(BASE_WEIGHT);
  private readonly _tipTimer = new TimerServer(TimerCountMode.COUNT_DOWN, false, '');
  /**
   * The game itself is the faller: `fallOn` is called for each cell of the way, `landed` once at
   * the end.
   */
  private readonly _falling = new Falling(MirrorGame.DOWN_SPEED, this);

  constructor(private readonly _view: xiaoxiaoleUI) {
    this._effects = new BoardEffects(_view);
    // It is also the stage that magic time plays on, through `clears`, `tpl`, `stepsLeft`,
    // `useStep`, `clearTiles`, `log` and `end`.
    this._magic = new MagicTime(_view.boxSkeff, this._effects, this);
    _view.listMirror.selectEnabled = true;
    _view.listMirror.on('select', this, this.onListSelect);
    _view.listMirror.on('mousedown', this, this._hold);
    _view.listMirror.on('mousemove', this, this._push);
    _view.listGround.onRender(this, this._renderGround);
    _view.listGoal.onRender(this, this._renderGoal);
    this._tipTimer.timerListener = (rest) => this.tipLoop(rest);
  }

  // --- The stage
  initGame(tpl: MirrorTpl): void {
    // Stops whatever an earlier stage still has under way. On the first call the board and the
    // clears aren't set yet, so `gameOver` mustn't read them.
    this.gameOver();
    this._tpl = tpl;
    this._goals = tpl.goals;
    this.totalStep = 0;
    const { _view } = this;
    _view.labRoundNum.text =
      StrTools.getLocalText(Texts.CHAPTER, [StrTools.num2Char(tpl.chapter)]) +
      StrTools.getLocalText(Texts.STAGE, [tpl.stage]);
    const board = new MirrorBoard(tpl.map);
    this._clears = new MirrorClears(board, tpl, {
      blast: (tile) => this._effects.playEff(tile),
      triggered: (tile) => this._effects.tellTriggered(tile),
    });
    // Comes after the clears are made, because `_show` hands them the board.
    this._show(board);
    _view.listLog.array = [];
    [_view.labGoal1, _view.labGoal2, _view.labGoal3].forEach((label, i) => {
      label.text = `${[tpl.goal1, tpl.goal2, tpl.goal3][i]}`;
    });
    this._showScore();
    this._input(false);
    timer.once(OPENING, this, this._settle);
  }

  /** Nothing moves any more. */
  gameOver(): void {
    // Drops the waiting steps of the chain. `Falling` and `MagicTime` run timers of their own and
    // are stopped separately.
    timer.clearAll(this);
    this._falling.stop();
    this._tipTimer.stopCount();
    this._effects.clear();
    this._magic.stop();
    this._prevIndex = this._view.listMirror.selectedIndex = -1;
  }

  /** Builds the board from the stage's map. */
  initMap(): void {
    this._show(new MirrorBoard(this._tpl.map));
  }

  private _show(board: MirrorBoard): void {
    // The game and its clears must share one board, or points and lines would be reckoned on tiles
    // that are no longer shown.
    this._board = this._clears.board = board;
    this._view.listGround.array = this._view.listMirror.array = board.tiles;
    timer.callLater(this, this._frame);
  }

  /** Tiles that fall in show only from the edge of the board on. */
  private _frame(): void {
    for (const tile of this._board.tiles) this._cut(this._cell(tile));
  }
  private _cut(cell: TileGrid): void {
    // Looks at the cell straight above. In the top row the index is negative and finds no tile, so
    // those cells are clipped, like any below a hole in the board.
    const isInside = !!this._board.tiles[cell.index - SIDE]?.grid;
    cell.clip = isInside ? null : new Rectangle(0, 0, cell.width, cell.height);
  }

  private _cell({ index }: Pick<Tile, 'index'>): TileGrid {
    return this._view.listMirror.getCell(index)!;
  }
  private _input(isOpen: boolean): void {
    this._view.listMirror.mouseEnabled = isOpen;
    // A finger that comes down meanwhile isn't heard.
    this._held = -1;
  }

  // --- A move
  onListSelect(index: number): void {
    // -1 means that nothing is selected, as after the reset below, and mustn't count as a tap.
    if (index < 0) return;
    const before = this._prevIndex;
    // The first tap is remembered, the second uses it up. If the two aren't neighbours, both are
    // forgotten and the next tap starts a new pair.
    this._prevIndex = before < 0 ? index : -1;
    if (before < 0) return;
    this._view.listMirror.selectedIndex = -1;
    if (this._board.areNeighbours(before, index)) this.swapBox(this._cell({ index }), this._cell({ index: before }));
  }

  private _hold({ stageX, stageY }: PointerInput): void {
    const { x, y } = this._view.boxBoard.globalToLocal(stageX, stageY);
    // Row times `SIDE` plus column: the third cell of the second row is `SIDE` + 2.
    this._held = SIDE * Math.floor(y / CELL) + Math.floor(x / CELL);
  }

  /** A tile can also be pushed out of its cell, towards a neighbour. */
  private _push({ stageX, stageY }: PointerInput): void {
    const held = this._held;
    if (!pointer.pressed || held < 0) return;
    const { x, y } = this._cell({ index: held }).globalToLocal(stageX, stageY);
    const right = x - MIDDLE;
    const down = y - MIDDLE;
    // Until the finger is at least `MIDDLE` away from the cell's middle on one axis, it isn't a
    // push.
    if (Math.max(Math.abs(right), Math.abs(down)) < MIDDLE) return;
    // One press gives one push at most; further moves are ignored until the next press.
    this._held = -1;
    // Otherwise letting go could count as a tap as well and pick a tile.
    pointer.cancelClick();
    // The longer way decides: 50 right and 20 up gives `held` + 1, 10 right and 60 up gives `held`
    // - `SIDE`. Whether the target really adjoins is left to `areNeighbours`.
    const to = held + (Math.abs(right) > Math.abs(down) ? Math.sign(right) : SIDE * Math.sign(down));
    // Over the upper edge there is nothing to change places with.
    if (to < 0) return;
    // Makes the held tile the first of the pair, in place of one tapped earlier, so that the call
    // below acts as the second tap.
    this._prevIndex = held;
    this.onListSelect(to);
  }

  /** The tiles change places. A swap that isn't a move is taken back: then `succ` is false. */
  swapBox(tile1: TileGrid, tile2: TileGrid, succ = true): void {
    const [a, b] = [tile1, tile2].map(({ index }) => this._board.tiles[index]);
    const { effType, type } = a;
    // Only type and special kind are exchanged; tiles and cells keep their index. From here on `a`
    // holds what was in `b`.
    Object.assign(a, { type: b.type, effType: b.effType });
    Object.assign(b, { type, effType });
    for (const cell of [tile1, tile2]) cell.refresh();
    // Each cell already shows its new content and slides in from the other's place, which looks
    // like an exchange.
    tile1.slideFrom(tile2, MirrorGame.SWAP_SPEED);
    tile2.slideFrom(tile1, MirrorGame.SWAP_SPEED);
    this._input(false);
    this._hideHint();
    sound(CARD_ROTATE);
    if (succ) this.log(SWAPPED, `${a.type}**${b.type}`);
    timer.once(MirrorGame.SWAP_SPEED, this, this._swapped, [tile1, tile2, succ]);
  }

  private _swapped(tile1: TileGrid, tile2: TileGrid, succ: boolean): void {
    for (const cell of [tile1, tile2]) {
      cell.refresh();
      this._cut(cell);
    }
    const [a, b] = [tile1, tile2].map(({ index }) => this._board.tiles[index]);
    // A swap that was taken back costs no step. It goes back with `succ` false, so it isn't
    // checked again and can't go to and fro for ever.
    if (!succ) this._await();
    else if (this.checkCommand(a, b)) this.useStep();
    else this.swapBox(tile1, tile2, false);
  }

  /** Whether the swap is a move; then it is under way. */
  checkCommand(a: Tile, b: Tile): boolean {
    this._clears.step = 0;
    // Pairs of specials are tried first, since the search for a single magic tile below would also
    // catch a pair that contains one.
    if (this.checkTrigger(a, b)) return true;
    const magic = [a, b].find(({ effType }) => effType === TileType.MAGIC);
    if (magic) {
      this._clearSame(magic, magic === a ? b : a);
      return true;
    }
    // Two tiles of one type leave every line as it was when they change places.
    if (a.type === b.type) return false;
    for (const tile of [a, b]) this._clears.checkLine(tile);
    const isMove = this._clears.hasLines;
    if (isMove) this.checkPoint();
    return isMove;
  }

  /** Two specials together. */
  checkTrigger(a: Tile, b: Tile): boolean {
    const combo = comboOf(this._board, a, b);
    if (!combo) return false;
    // Must precede the next line, as `playEff` chooses sound and effect by `effType`.
    for (const tile of [a, b]) this._effects.playEff(tile);
    a.effType = b.effType = TileType.NONE;
    const points = this._clears.calCombo(combo.cells);
    if (combo.log) this.log(combo.log, points);
    this.clearTiles(combo.cells, true);
    return true;
  }

  private _clearSame(magic: Tile, other: Tile): void {
    // Everything of the type that the magic tile was swapped with, and the magic tile itself.
    const cells = [...this._board.getTilesByType(other.type), magic];
    this._effects.playEff(magic);
    this._clears.calPt(cells, Condi.SAME);
    this.clearTiles(cells);
  }

  // --- What follows
  checkPoint(): void {
    this.clearTiles(this._clears.takeLines());
  }

  /** They burst, and others fall into their places. A combo shakes the board. */
  clearTiles(cells: readonly Tile[], isCombo = false): void {
    const { born, gone } = this._clears.clearTiles(cells);
    // The tiles in `gone` burst now and are drawn anew only in `_fall`, after `BURST` ms; those in
    // `born` are drawn anew at once.
    for (const tile of gone) {
      this._cell(tile).refreshGrid();
      this._cell(tile).burst(BURST);
    }
    sound(PICK_UP_ITEM);
    // `from` starts the board 14 lower and lets it spring back to where it was.
    if (isCombo) Tween.from(this._view.boxBoard, { y: this._view.boxBoard.y + 14 }, 420, { ease: Ease.elasticOut });
    for (const tile of born) this._cell(tile).refresh();
    this._showScore();
    timer.once(BURST, this, this._fall, [gone]);
  }

  private _fall(gone: readonly Tile[]): void {
    for (const tile of gone) this._cell(tile).refresh();
    this._falling.start();
  }

  /** One more cell down; for `Falling`. */
  fallOn(): TileGrid[] {
    // An empty result tells `Falling` that nothing moves any more, and it then calls `landed`.
    return this._board.fall((tile) => this.fillTile(tile)).map((tile) => this._cell(tile));
  }

  fillTile(tile: Tile): number {
    return this._board.drawType(tile, { weight: this._weight, diff2: this._tpl.diff2, diff3: this._tpl.diff3 });
  }

  landed(): void {
    // Counts the falls since the move, as `checkCommand` set it to 0. It goes up before `_settle`
    // looks for the next lines.
    this._clears.step++;
    timer.once(BREATH, this, this._settle);
  }

  /** Lines that have come about burst, too. */
  private _settle(): void {
    // The order matters: lines burst before anything is judged, and goals come before steps, so
    // that a goal reached with the last step still leads to magic time. Once that is on, it
    // decides what follows. A stage without goals counts as fulfilled.
    if (this._clears.checkAll()) this.checkPoint();
    else if (this._magic.isOn) this._magic.checkMagicEff();
    else if (this._goals.every((goal) => this._leftOf(goal) === 0)) {
      this._input(false);
      this._magic.start();
    } else if (this.stepsLeft <= 0) this.end();
    else if (this._board.findMove()) this._await();
    else this.checkCanClear();
  }

  /** For the player's next move. */
  private _await(): void {
    this._input(true);
    // When this runs out, `tipLoop` has a move shown.
    this._tipTimer.startCount(PATIENCE);
  }

  end(): void {
    this._input(false);
    const missing = this._goals.reduce((sum, goal) => sum + this._leftOf(goal), 0);
    this.onOver(missing, Math.round(this._clears.point));
  }

  /** How much is still to do. */
  private _leftOf({ goalType, goalValue }: Goal): number {
    // Never below 0, so a surplus in one goal can't make up for another: with 15 of 20 and 12 of
    // 10 done, `end` reports 5 + 0 = 5 missing.
    return Math.max(0, goalValue - this._clears.getGoalValue(goalType));
  }

  // --- Hints
  tipLoop(rest: number): void {
    if (rest === 0) this.checkCanClear();
  }

  /** Shows a move; where there is none, the board is built anew. */
  checkCanClear(): void {
    const move = this._board.findMove();
    if (move) {
      // Removes an older hint, which `showHint` would lose, and stops the countdown. It starts
      // again only with `_await`, so this hint stays until the next swap.
      this._hideHint();
      this._effects.showHint(this._cell(move.from), this._cell(move.to));
      return;
    }
    SendMsgTools.messageLocalText(NO_MOVE);
    // Only the board is new: points, used steps and goals carry on. It may hold ready lines, so it
    // goes through `_settle` like the first one.
    this.initMap();
    this._input(false);
    timer.once(OPENING, this, this._settle);
  }

  private _hideHint(): void {
    this._effects.hideHint();
    this._tipTimer.stopCount();
  }

  // --- Steps and goals
  get clears(): MirrorClears {
    return this._clears;
  }
  get tpl(): MirrorTpl {
    return this._tpl;
  }
  get stepsLeft(): number {
    return this._tpl.steps - this.totalStep;
  }

  useStep(): void {
    // Magic time calls this for each light it sends, so the counter runs down as the lights leave
    // it.
    this.totalStep++;
    this._showScore();
  }

  private _showScore(): void {
    const { _view } = this;
    const { point } = this._clears;
    const { goal1, goal2, goal3, steps } = this._tpl;
    _view.labPt.text = `${Math.round(point)}`;
    _view.labStep.text = `${steps - this.totalStep}`;
    // Ends a tween still under way, which would otherwise pull the bar towards an older value.
    Tween.clearAll(_view.barPt);
    // The third goal fills the bar: 1500 points of 2000 give 0.75, and anything beyond stays at 1.
    Tween.to(_view.barPt, { value: Math.min(1, point / goal3) }, 300, { ease: Ease.quadOut });
    [goal1, goal2, goal3].forEach((goal, i) => {
      [_view.imgStar1, _view.imgStar2, _view.imgStar3][i].gray = point < goal;
    });
    // Set again, though it is the same array, to have the goals drawn with their new counts.
    _view.listGoal.array = this._goals;
  }

  private _renderGround(cell: Box, index: number): void {
    cell.visible = !!this._board.tiles[index].grid;
  }

  private _renderGoal(cell: TileGrid, index: number): void {
    const left = this._leftOf(this._goals[index]);
    const label = cell.nodes.labLeft!;
    label.text = `${left}`;
    label.visible = left > 0;
    cell.nodes.done!.visible = left === 0;
  }

  /** For developers. */
  log(text: number, value: number | string): void {
    const { listLog } = this._view;
    // The newest line stands on top; nothing is gathered while the list is hidden.
    if (listLog.visible) listLog.array = [StrTools.getLocalText(text, [value]), ...listLog.array];
  }
}
