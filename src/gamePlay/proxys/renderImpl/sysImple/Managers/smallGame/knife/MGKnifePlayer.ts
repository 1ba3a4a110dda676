/*
 * Turns the joystick's direction into speed and ends the run as lost when the player falls. The
 * player object outlives a single field, so its starting knives are given out once.
 */
import { Character } from './Character';
import type { KnifeField } from './KnifeField';
import { MGknifeNpcTpl } from './MGknifeNpcTpl';

/** The player keeps knives and strength from pass to pass. */
export class MGKnifePlayer extends Character {
  private _isInitKnife = false;

  constructor(field: KnifeField) {
    super('player', MGknifeNpcTpl.getNpcById(field.passTpl.playerId)!, field);
  }

  /** Both from -1 to 1. */
  moveTo(x: number, y: number): void {
    if (this.master.isGameOver || this.isDying) return;
    this._speedX = x * this.tpl.speed;
    this._speedY = y * this.tpl.speed;
  }

  protected override initKnife(): void {
    // Later calls change nothing: knives won or lost so far stay as they are.
    if (!this._isInitKnife) super.initKnife();
    this._isInitKnife = true;
  }

  protected override drop(): void {}

  protected fallen(): void {
    this.master.over(false);
  }
}
