import { feature } from '#game';
import type { GrimoiresNotices } from './GrimoiresCmd';
import { GrimoiresManager } from './GrimoiresManager';
import { GrimoiresTips } from './GrimoiresTips';

declare module '#game' {
  interface LocalNotices extends GrimoiresNotices {}
}

/** Gear: grimoires (魔典), one that leads and four that support it. */
export default feature({ managers: { grimoiresManager: GrimoiresManager, grimoiresTips: GrimoiresTips } });
