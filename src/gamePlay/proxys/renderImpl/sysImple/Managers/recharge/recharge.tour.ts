import { SysRef } from '#game';
import { opened } from '#test/walk/opened';

export default {
  /** On a day on which the player has paid. */
  RebateManager: async () => {
    Object.assign(SysRef.rebateManager, { _info: { isopen: true, prizelog: 0, rmball: 60, rmbday: 60 } });
    await opened(SysRef.rebateManager);
  },
};
