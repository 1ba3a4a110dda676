import { SysRef } from '#game';

/** Ms until the map and who stands there can be seen. */
const LOADING = 3000;

export default {
  /** The square at the ferry. */
  WorldMapManager: async () => {
    SysRef.worldMap.openMe();
    await new Promise((done) => setTimeout(done, LOADING));
  },
};
