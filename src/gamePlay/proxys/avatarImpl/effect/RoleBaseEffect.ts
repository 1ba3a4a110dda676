import type { ActorBase } from '../role/ActorBase';
import { MovableEffect } from './MovableEffect';

/** Plays where an actor stands, and may go with it. */
export class RoleBaseEffect extends MovableEffect {
  private _role: ActorBase | null;

  constructor(role: ActorBase, mainId: string, motionId: string, follow: boolean, loop = false) {
    super();
    this._role = follow ? role : null;
    this.changeSkin(mainId, motionId);
    this.play(0, loop);
    this.place(role);
  }

  /** Goes with another from now on. */
  changeRole(role: ActorBase): void {
    this._role = role;
  }

  override move(): void {
    const role = this._role;
    if (role?.parent) this.place(role);
    else if (role) this.dispose();
  }

  protected place({ x, y }: ActorBase): void {
    this.x = x;
    this.y = y;
  }
}
