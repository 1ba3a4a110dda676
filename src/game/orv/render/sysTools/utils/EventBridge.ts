import { EventDispatcher } from '#engine';
import { single } from '#src/kelto/framework/single';

/** What the host tells whoever wants to know, also while the player is not logged in. */
export class EventBridge extends EventDispatcher<{
  /** The host shows the game again, or something of the player's there has changed. */
  sceneChange: [];
  /** Payment has opened or closed. */
  canPayChange: [];
}> {
  static getMe(): EventBridge {
    return single(EventBridge);
  }
}
