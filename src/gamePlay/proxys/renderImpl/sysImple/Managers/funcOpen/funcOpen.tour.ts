import { MyLogicData, SysRef } from '#game';
import { until } from '#test/walk/waiting';

/** Those of the city take turns. */
const seeNotice = (box: 'boxYuGao' | 'boxNextDoor'): Promise<void> =>
  until(() => SysRef.actEntranceManager.uiLoader!.view![box].parent!.visible);

export default {
  LevChangePanel: () => {
    // It waits while the player hunts or fights.
    SysRef.funEntranceManager.changeUI2HomeMode(true);
    SysRef.sendCall('playerLevelChange', { oldLv: 9, curLv: 200 });
    SysRef.levChange.checkOpen();
  },
  LimitFunPanel: async () => {
    const { bagManager, investManager, limitFunPanel } = SysRef;
    limitFunPanel.setVis(true, bagManager, 101, MyLogicData.data.srvSysSec + 5000);
    limitFunPanel.setVis(true, investManager, 31, 0);
    await until(() => limitFunPanel.isOpen);
    limitFunPanel.setListVis(true);
  },
  UpcomingManager: async () => {
    SysRef.upcomingManager.setBeginTimeByFunc(101, 1, MyLogicData.data.srvSysMS + 600_000);
    await seeNotice('boxYuGao');
  },
  NextDoorManager: () => seeNotice('boxNextDoor'),
};
