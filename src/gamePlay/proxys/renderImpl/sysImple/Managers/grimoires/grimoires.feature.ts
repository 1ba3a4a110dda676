import { feature } from '#game';
import type { GrimoiresNotices } from './GrimoiresCmd';
import { GrimoiresManager } from './GrimoiresManager';

declare module '#game' {
  interface LocalNotices extends GrimoiresNotices {}
}

export default feature({ managers: { grimoiresManager: GrimoiresManager } });
