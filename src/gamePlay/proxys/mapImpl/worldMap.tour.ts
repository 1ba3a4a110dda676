import { localStore } from '#engine';
import { MyLogicData, SysRef } from '#game';
import { pause } from '#test/walk/waiting';

/** Ms until the map and who stands there can be seen. */
const LOADING = 3000;

export default {
  /** The square at the ferry. */
  WorldMapManager: async () => {
    // What newcomers see there would hide it.
    localStore.set(`${MyLogicData.roleOnlyId}.plots`, '1_2');
    SysRef.worldMap.openMe();
    await pause(LOADING);
  },
};
