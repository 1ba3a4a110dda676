/*
 * Feeds resRecovery two made-up entries as a '50.33' message before opening it, so it has
 * something to list.
 */
import { SysRef, UtilTool } from '#game';

const missed = { total: 6, num: 0, item: '701001_5400|701013_6200' };

export default {
  ResRecovery: () => {
    const infos = [
      { ...missed, type: 1, total: 1 },
      { ...missed, type: 2, num: 2 },
    ];
    UtilTool.fakeReceive('50.33', { infos });
    SysRef.resRecovery.openMe();
  },
};
