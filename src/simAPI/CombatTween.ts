import type { Timer } from '#engine';
import { Tween } from '#engine';
import { SimAPI } from './SimAPI';

/** A tween on the clock of battles: it follows their speed and pauses with them. */
export class CombatTween extends Tween {
  protected static override get timer(): Timer {
    return SimAPI.combatTimer;
  }
}
