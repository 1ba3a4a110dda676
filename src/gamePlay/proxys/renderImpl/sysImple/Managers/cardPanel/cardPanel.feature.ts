import { feature } from '#game';
import { CardPanel } from './CardPanel';

declare module '#game' {
  interface LocalNotices {
    /** A hero's dao rhyme changed. */
    daoyun_refresh: null;
  }
}

export default feature({ managers: { cardMain: CardPanel } });
