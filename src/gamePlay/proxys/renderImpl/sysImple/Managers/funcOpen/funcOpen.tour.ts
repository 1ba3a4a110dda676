import { SysRef } from '#game';

export default {
  LevChangePanel: () => {
    SysRef.sendCall('playerLevelChange', { oldLv: 9, curLv: 200 });
    SysRef.levChange.checkOpen();
  },
};
