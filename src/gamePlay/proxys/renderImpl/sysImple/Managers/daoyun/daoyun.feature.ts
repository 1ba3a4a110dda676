import { feature } from '#game';
import { DaoyunManager } from './DaoyunManager';

declare module '#game' {
  interface LocalNotices {
    /** The server has changed, raised or reset a talent. */
    daoyun_upgrade: { readonly operate: number };
  }
}

/** Heroes: talents (道韵) of ascended heroes, one each. */
export default feature({ managers: { daoyunManager: DaoyunManager } });
