/*
 * Turns a small game into a door: its gifts become text such as "101_5|102_1", which replaces the
 * `gifts` spread before it.
 */
import type { Door } from '#game';
import { ModeDoor } from '#game';
import type { SmallGame } from './MGCenterView';
import { MGCenterView } from './MGCenterView';

/** The door to a small game. */
export class SmallGameDoor extends ModeDoor<SmallGame> {
  protected override doorOf(game: SmallGame): Door {
    const gifts = game.gifts.map(({ dwBaseId, dwCount }) => `${dwBaseId}_${dwCount}`).join('|');
    return { ...game, gifts, funID: MGCenterView.FUN_ID };
  }
}
