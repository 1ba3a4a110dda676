/*
 * Tells the tour how to open both panels of the event, the second one on its tab of heroes.
 */
import { SysRef } from '#game';
import { until } from '#test/walk/waiting';

export default {
  HundredAlterManager: () => SysRef.hundredAlterManager.openMe(),
  /** At its heroes. */
  HundredManager: async () => {
    const { hundredManager: manager } = SysRef;
    manager.openMe();
    // The view is there only once the panel is open.
    await until(() => manager.isOpen);
    manager.uiLoader!.view!.tabBnt.selectedIndex = 1;
  },
};
