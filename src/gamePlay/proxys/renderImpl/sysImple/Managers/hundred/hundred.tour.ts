import { SysRef } from '#game';

export default {
  HundredAlterManager: () => SysRef.hundredAlterManager.openMe(),
  /** At its heroes. */
  HundredManager: async () => {
    const { hundredManager: manager } = SysRef;
    manager.openMe();
    while (!manager.isOpen) await new Promise((done) => setTimeout(done, 100));
    manager.uiLoader!.view!.tabBnt.selectedIndex = 1;
  },
};
