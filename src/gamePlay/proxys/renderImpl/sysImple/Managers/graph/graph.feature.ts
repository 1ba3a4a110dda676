import { feature } from '#game';
import { GraphManager } from './GraphManager';

declare module '#game' {
  interface LocalNotices {
    /** Inscriptions or their pages changed. */
    refreshgraph: null;
  }
}

export default feature({ managers: { graphMan: GraphManager } });
