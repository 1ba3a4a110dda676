import { ManagerBase } from '#game';

/** Messages of the host that players subscribe to. It has no panel yet. */
export class SubscribeManager extends ManagerBase {
  /** Asks the player for one kind of reminder. */
  openSub(_type: number): void {}
}
