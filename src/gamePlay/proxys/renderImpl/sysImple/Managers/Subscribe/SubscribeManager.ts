import { ManagerBase } from '#game';

/** Messages of the host that players subscribe to. It has no panel yet. */
export class SubscribeManager extends ManagerBase {}
