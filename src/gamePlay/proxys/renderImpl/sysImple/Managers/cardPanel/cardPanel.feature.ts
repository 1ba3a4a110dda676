import { feature } from '#game';
import { CardPanel } from './CardPanel';

declare module '#game' {
  interface LocalNotices {
    /** A hero's dao rhyme changed. */
    daoyun_refresh: null;
  }
}

/** Heroes: the window of one hero, in which all pages about its growth show. */
export default feature({ managers: { cardMain: CardPanel } });
