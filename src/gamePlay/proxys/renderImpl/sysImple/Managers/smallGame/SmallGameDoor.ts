import type { Door } from '#game';
import { ModeDoor } from '#game';
import type { SmallGame } from './MGCenterView';
import { MGCenterView } from './MGCenterView';

/** The door to a small game. */
export class SmallGameDoor extends ModeDoor<SmallGame> {
  protected override doorOf(game: SmallGame): Door {
    return { ...game, funID: MGCenterView.FUN_ID };
  }
}
