/*
 * Turns presses on four arrows into steps on a StoneBoard and shows them with sprites. A press
 * runs from mousedown through mouseup to onCtrol, which turns the role or asks the board for a
 * step. The board changes at once; the stone and then the role follow on the screen, and the
 * role's walking flag keeps further presses out until they have caught up. At the gate the court
 * is reported and the transition shown, from which _nextGame loads the next court.
 */
import type { Sprite } from '#engine';
import { Ease, Picture, Tween } from '#engine';
import { SysRef } from '#game';
import type { miniGameUI } from '#views';
import { levels } from './MiniGameCnf';
import { MiniGameRole } from './MiniGameRole';
import type { RoleCoordinate } from './StoneBoard';
import { Direct, isExit, StoneBoard } from './StoneBoard';

/**
 * Ms of a slide. The role sets out only after it, so a push locks the arrows for 500 + 240 ms.
 */
const SLIDE = 500;
const PUSH = 'push_box.mp3';
const AGAIN = 'push_replay.mp3';
const DONE = 'ty_sxcg.mp3';
/** Of stones, by what the board holds. */
const looks = ['', 'icon/crate_3.png', 'icon/crate_2.png', 'icon/crate_2.png'] as const;

/** Stones are pushed aside until the way to the gate is free, court after court. */
export class MiniGamePlay {
  /** The court, from 0. */
  private _level = 0;
  private _board = new StoneBoard(levels[0]);
  /**
   * By cell, as keyOf writes it: "4_1" is row 4, column 1. The keys must follow each push on the
   * board, or the next push finds no picture.
   */
  private readonly _stones = new Map<string, Picture>();
  private readonly _role: MiniGameRole;
  /** The arrow that is held; 0 is none. */
  private _keyDownDirect: Direct | 0 = 0;

  constructor(
    private readonly _ui: miniGameUI,
    private readonly _passed: (court: number) => void,
    /** All courts are behind the player. */
    public cb: () => void,
  ) {
    this._role = new MiniGameRole(_ui.role);
    this._initGameEvent();
    this._load();
  }

  /** Stones that were pushed already stay where they are. */
  goTo(court: number): void {
    if (court === this._level) return;
    this._level = court;
    this._load();
  }

  private _initGameEvent(): void {
    const { _ui } = this;
    const arrows = [
      [_ui.aLeft, _ui.leftLight, Direct.LEFT],
      [_ui.aUp, _ui.upLight, Direct.UP],
      [_ui.aRight, _ui.rightLight, Direct.RIGHT],
      [_ui.aDown, _ui.downLight, Direct.DOWN],
    ] as const;
    // Puts out all four lights, as the arrow that is let go need not be the one that was pressed.
    const dim = (): void => {
      for (const [, light] of arrows) light.visible = false;
    };
    dim();
    for (const [arrow, light, direct] of arrows) {
      arrow.on('mousedown', this, () => {
        this._keyDownDirect = direct;
        light.visible = true;
      });
      arrow.on('mouseup', this, () => {
        dim();
        this.onCtrol(direct);
      });
      // Only the light goes out: the arrow stays noted, so coming back and letting go over it
      // still counts.
      arrow.on('mouseout', this, dim);
    }
    _ui.replay.on('click', this, this.replay);
    _ui.play.on('click', this, this._begin);
    _ui.Skip.on('click', this, this._begin);
    _ui.nextBtn.on('click', this, this._nextGame);
    _ui.replay.visible = false;
  }

  private _begin(): void {
    this._ui.welcom.visible = false;
    this._ui.replay.visible = true;
  }

  private get _isLast(): boolean {
    return this._level === levels.length - 1;
  }

  /** One press: a turn, or a step of whoever looks there already. */
  onCtrol(direct: Direct): void {
    // A press counts only where it began: down on LEFT and up on RIGHT leaves 37 noted against 39,
    // and nothing moves.
    if (!this._role.canCtrl() || this._keyDownDirect !== direct) return;
    this._keyDownDirect = 0;
    // The turn comes first, so a press in a new direction never reaches the board. On the gate the
    // role can still turn, but takes no step until a court is loaded.
    if (this._role.roleChangeDirect(direct) || isExit(this._board.role)) return;
    const moved = this._board.step(direct);
    if (!moved) return;
    // MoveRole sets this too, but for a push only after the slide; a press in between would take
    // the board ahead of the sprites.
    this._role.changeRoleStatus(true);
    if (moved.pushed) this.MoveStone(moved.to, moved.pushed, () => this._walk(moved.to));
    else this._walk(moved.to);
  }

  /** Slides a stone to the next slab. */
  MoveStone(from: RoleCoordinate, to: RoleCoordinate, done: () => void): void {
    SysRef.soundCtrl.playEffectSound(PUSH);
    // Each stone on the board has its picture under the same key, and the board has just pushed
    // the one that lay here.
    const stone = this._stones.get(keyOf(from))!;
    this._stones.delete(keyOf(from));
    this._stones.set(keyOf(to), stone);
    const { x, y } = this._placeOf(to);
    Tween.to(stone, { x, y }, SLIDE, { ease: Ease.quintOut, complete: done });
  }

  replay(): void {
    // Refused during a move, or the end of the slide would send the role walking across the newly
    // loaded court.
    if (!this._role.canCtrl()) return;
    SysRef.soundCtrl.playEffectSound(AGAIN);
    this._load();
  }

  /** The same as at the start of its court. */
  private _load(): void {
    const { _ui } = this;
    this._board = new StoneBoard(levels[this._level]);
    for (const stone of this._stones.values()) stone.destroy();
    this._stones.clear();
    for (const [i, row] of this._board.mapData.entries())
      for (const [j, type] of row.entries()) if (type) this._addStone(type, { i, j });
    const { x, y } = this._placeOf(this._board.role);
    this._role.addRole(x, y);
    _ui.labLevel.text = `第${this._level + 1}院 · 共${levels.length}院`;
    _ui.transition.visible = false;
  }

  private _addStone(type: number, at: RoleCoordinate): void {
    const stone = new Picture();
    stone.skin = looks[type];
    const { width, height } = this._ui.grid1;
    Object.assign(stone, { ...this._placeOf(at), width, height });
    this._ui.stoneList.addChild(stone);
    this._stones.set(keyOf(at), stone);
  }

  private _walk(to: RoleCoordinate): void {
    const { x, y } = this._placeOf(to);
    this._role.MoveRole(x, y, () => {
      if (isExit(to)) this._showTransition();
    });
  }

  /** The corner of a cell: the first and the last one stand in the scene. */
  private _placeOf({ i, j }: RoleCoordinate): { readonly x: number; readonly y: number } {
    // With grid1.x at 100 and grid2.x at 500, a step is 400 / 4 = 100 and column 2 starts at 300.
    // The gate, in row -1, comes out one step above grid1.
    const { grid1, grid2 } = this._ui;
    const step = (first: Sprite, last: Sprite, axis: 'x' | 'y') => (last[axis] - first[axis]) / LAST;
    return { x: grid1.x + j * step(grid1, grid2, 'x'), y: grid1.y + i * step(grid1, grid2, 'y') };
  }

  private _showTransition(): void {
    SysRef.soundCtrl.playEffectSound(DONE);
    this._passed(this._level);
    const { clearance, nextBtn, transition } = this._ui;
    transition.visible = true;
    clearance.text = this._isLast ? '所有的院子都走通了' : '门开了，外面还有一座院子';
    nextBtn.label = this._isLast ? '回去歇歇' : '下一院';
  }

  private _nextGame(): void {
    // Read before _level changes, since _isLast depends on it. After the last court the first one
    // is loaded, and only then cb runs.
    const isDone = this._isLast;
    this._level = isDone ? 0 : this._level + 1;
    this._load();
    if (isDone) this.cb();
  }
}

/**
 * Index of the last row and column: courts are 5 by 5, so grid1 and grid2 stand 4 steps apart.
 */
const LAST = 4;
const keyOf = ({ i, j }: RoleCoordinate): string => `${i}_${j}`;
