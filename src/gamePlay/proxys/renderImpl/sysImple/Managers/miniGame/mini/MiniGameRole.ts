/*
 * Turns and moves the sprite of the role, and remembers where it looks and whether it is on its
 * way. It knows places on the screen only: MiniGamePlay decides on the moves, asks canCtrl first
 * and hears through a callback when a walk is over.
 */
import type { Sprite } from '#engine';
import { Tween } from '#engine';
import { UITools } from '#game';
import { Direct } from './StoneBoard';

const STEP_TIME = 240;
const HOP = 10;

const faces: Readonly<Record<Direct, string>> = {
  [Direct.LEFT]: 'rleft',
  [Direct.UP]: 'rback',
  [Direct.RIGHT]: 'rright',
  [Direct.DOWN]: 'rfront',
};

/** Who walks through the court. */
export class MiniGameRole {
  private _direct: Direct = Direct.UP;
  private _isWalking = false;

  constructor(private readonly _node: Sprite) {}

  /** False while it walks. */
  canCtrl(): boolean {
    return !this._isWalking;
  }

  changeRoleStatus(isWalking: boolean): void {
    this._isWalking = isWalking;
  }

  /** Turns; false when it looks there already. */
  roleChangeDirect(direct: Direct): boolean {
    const turns = this._direct !== direct;
    this._direct = direct;
    // Runs without a turn, too: _direct starts as UP, so addRole needs it to show the right face
    // the first time.
    UITools.showViewSwitcherByName(this._node, faces[direct]);
    return turns;
  }

  /** Stands at a place of the screen, looking at the gate. */
  addRole(x: number, y: number): void {
    Tween.clearAll(this._node);
    this._isWalking = false;
    Object.assign(this._node, { x, y, visible: true, alpha: 1 });
    this.roleChangeDirect(Direct.UP);
  }

  MoveRole(x: number, y: number, done: () => void): void {
    this._isWalking = true;
    const node = this._node;
    const from = { x: node.x, y: node.y };
    const way = { share: 0 };
    const update = (): void => {
      node.x = from.x + (x - from.x) * way.share;
      // Two hops a step: at a share of 0.25 the sine is 1 and the role is 10 higher, at 0.5 it is
      // back on the ground.
      node.y = from.y + (y - from.y) * way.share - Math.abs(Math.sin(way.share * Math.PI * 2)) * HOP;
    };
    const complete = (): void => {
      // Cleared before done, so that the callback finds the role free.
      this._isWalking = false;
      done();
    };
    Tween.to(way, { share: 1 }, STEP_TIME, { update, complete });
  }
}
