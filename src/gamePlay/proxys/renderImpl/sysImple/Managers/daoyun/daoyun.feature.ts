import { feature } from '#game';
import { DaoyunManager } from './DaoyunManager';

declare module '#game' {
  interface LocalNotices {
    /** The server has changed, raised or reset a talent. */
    daoyun_upgrade: { readonly operate: number };
  }
}

export default feature({ managers: { daoyunManager: DaoyunManager } });
