import { feature } from '#game';
import { GraphManager } from './GraphManager';
import { GraphTips } from './tip/GraphTips';

declare module '#game' {
  interface LocalNotices {
    /** Inscriptions or their pages changed. */
    refreshgraph: null;
  }
}

/** Gear: inscriptions (铭文) on pages, one page for each hero. */
export default feature({ managers: { graphMan: GraphManager, graphTips: GraphTips } });
